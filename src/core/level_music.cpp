#include "core/level_music.h"

#include <string>

namespace {

constexpr Sound tracks[] = {
    "music_abel", "music_ambient1", "music_ambient3", "music_boss1", "music_bridge", "music_cave", "music_credits",
    "music_cursedZoz", "music_cursedClaudia", "music_cursedDismas", "music_cursedGestas", "music_deathScreen",
    "music_disclaimer", "music_friendsMonsters", "music_gravelanterns", "music_graveyard", "music_pandemonium",
    "music_levelEnd", "music_maniac", "music_menu", "music_pause", "music_sorcery", "music_suspence1", "music_theme",
    "music_endingGood", "music_personalHell", "music_menuNewYear", "music_factory", "music_theend", "music_credits2",
    "music_rave", "music_specialOrvane", "music_specialTamsel", "music_crystal", "music_arcadeTheme",
    "music_specialGuys", "music_sanity", "music_organ_a", "music_organ_b", "music_organ_c", "music_intro", "music_box",
    "music_pianoPlayB", "music_eldritchcube", "music_intro2", "music_newyear", "music_nightmarebegin", "music_lost",
};
constexpr const char* arcade_set_names[] = {"1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12", "L"};
constexpr const char* arcade_stem_names[] = {"intro",  "ambNon", "ambBlu", "ambYlw", "ambRed",
                                             "cbtNon", "cbtBlu", "cbtYlw", "cbtRed", "end"};

std::array<ArcadeStems, std::size(arcade_set_names)> all_arcade_stems() {
  std::array<ArcadeStems, std::size(arcade_set_names)> sets;
  for (std::size_t set = 0; set < sets.size(); ++set)
    for (std::size_t stem = 0; stem < sets[set].size(); ++stem)
      sets[set][stem] = Sound::named(std::string("music_arc") + arcade_set_names[set] + "_" + arcade_stem_names[stem]);
  return sets;
}

const std::array<ArcadeStems, std::size(arcade_set_names)>& arcade_sets() {
  static const auto sets = all_arcade_stems();
  return sets;
}

}  // namespace

PlayingSound level_music_playing() {
  return global::level_music_current < 0 ? PlayingSound() : PlayingSound(global::level_music_current);
}

void set_level_music(PlayingSound music) {
  global::level_music_current = music ? static_cast<int>(music.key()) : -1;
}

void game_music_stop() {
  sound::stop(level_music_playing());
  set_level_music({});
  for (const Sound track : tracks) sound::stop(track);
  for (const ArcadeStems& set : arcade_sets())
    for (const Sound stem : set) sound::stop(stem);
}

const ArcadeStems& arcade_stems(int set) { return arcade_sets().at(static_cast<std::size_t>(set)); }
