#pragma once

#include <cstddef>

// What the scenes of a room count, by its place in the lists `scene` and `scenario_timer` of the room's
// ScriptedSequenceObject: `director[outro::stage]`. Saves carry the lists and maps write into them, so nothing moves.

struct ScenePhase {  // in `scene`
  std::size_t place;
};
struct SceneClock {  // in `scenario_timer`; units, unless it tells something else
  std::size_t place;
};

namespace arcade_scene {
inline constexpr ScenePhase finish{0},    // 1 while the run ends
                            prepared{1},  // 1 once the level fits the run's variant
                            invasion{2},  // 1 after the lanterns have come
                            music{20};    // 1 once the intro has been played
inline constexpr SceneClock flash{0},  // its opacity
                            since_finish{1};
}  // namespace arcade_scene

namespace outro {
inline constexpr ScenePhase stage{0};
enum Stage { beginning, film_runs, title };
inline constexpr SceneClock since_start{0},
                            film{1}, film_before{2},  // frames, now and in the last step
                            first_black{3},           // opacity of the black that the scene begins with
                            has_boomed{9};
}  // namespace outro

namespace hell_scene {
inline constexpr ScenePhase revival{0}, set_up{1};
inline constexpr SceneClock since_revival{0}, since_memory{1}, last_since_revival{2},
                            light_step{3},            // -1 between two
                            memories{4},              // carried: shards count themselves in
                            memories_at_revival{5},
                            darkness{6};              // opacity of the black that it ends with
}  // namespace hell_scene

namespace crystal_scene {
inline constexpr ScenePhase stage{0};  // the map's own scripts set it
inline constexpr int blackout_begins = 2, blackout_ends = 6;  // without a flashlight
}  // namespace crystal_scene
