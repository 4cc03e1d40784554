# Sounds and music. Every family is a program of its own; the larger ones are made in parts, so that
# the build makes them side by side.
add_library(sound_kit STATIC
  sound/kit/instruments.cpp sound/kit/loudness.cpp sound/kit/recording.cpp sound/kit/score.cpp sound/kit/signal.cpp sound/kit/sources.cpp sound/kit/tape.cpp sound/kit/voice.cpp)
target_compile_options(sound_kit PUBLIC -O3 -ffast-math)
target_link_options(sound_kit PUBLIC -ffast-math)
target_link_libraries(sound_kit PUBLIC content_kit PkgConfig::VORBIS)

# add_sounds(FAMILY [PARTS...]): sound/FAMILY.cpp and what lies in sound/FAMILY/ become make_FAMILY_sounds, which
# the build runs as `make_FAMILY_sounds build/assets PART` once for each part.
function(add_sounds family)
  set(maker make_${family}_sounds)
  file(GLOB more CONFIGURE_DEPENDS ${CMAKE_CURRENT_SOURCE_DIR}/sound/${family}/*.cpp)
  add_executable(${maker} sound/${family}.cpp ${more})
  target_link_libraries(${maker} PRIVATE sound_kit)
  set(parts ${ARGN})
  if(NOT parts)
    set(parts all)
  endif()
  foreach(part IN LISTS parts)
    set(stamp ${CMAKE_CURRENT_BINARY_DIR}/${family}_sounds_${part}.stamp)
    add_custom_command(OUTPUT ${stamp}
      COMMAND ${maker} ${MADE_ASSETS} ${part}
      COMMAND ${CMAKE_COMMAND} -E touch ${stamp}
      DEPENDS ${maker}
      COMMENT "Making the ${family} sounds (${part})")
    list(APPEND FAMILY_STAMPS ${stamp})
  endforeach()
  set(FAMILY_STAMPS ${FAMILY_STAMPS} PARENT_SCOPE)
endfunction()

add_sounds(arcade_music 1 2 3 4 5 6 7 8 9 10 11 12 L)
add_sounds(creatures)
add_sounds(interface)
add_sounds(player)
add_sounds(story_music
  menus evening mansion works underground graveyard factory hell organ_hall people endings credits)
add_sounds(world)

foreach(tool sound_sheet sound_check)
  add_executable(${tool} sound/check/${tool}.cpp)
  target_link_libraries(${tool} PRIVATE sound_kit)
endforeach()
add_test(NAME sounds_as_written COMMAND sound_check ${MADE_ASSETS})
set_tests_properties(sounds_as_written PROPERTIES LABELS content)
