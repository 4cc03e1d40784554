#pragma once

#include <cstddef>

// What an arcade level keeps in the `scene` of its sequence controller.
namespace arcade_scene {
inline constexpr std::size_t finish = 0,    // 1 while the run ends
                             prepared = 1,  // 1 once the level fits the run's variant
                             invasion = 2,  // 1 after the lanterns have come
                             music = 20;    // 1 once the intro has been played
}
