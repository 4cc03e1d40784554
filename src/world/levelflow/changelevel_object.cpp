#include "world/levelflow/changelevel_object.h"

#include <cmath>

#include "level/globals_gamemode.h"
#include "player/meters.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/levelflow/level_exit.h"

// Only now the map has given the zone its size. Also a map that wants the rules of the story has its way out.
void ChangelevelObject::begin_step() {
  if (!global::gamemode_custommap) return;
  constexpr double half_a_zone = 8;
  create<ArcadeVoidObject>(std::floor(x + half_a_zone * image_xscale), std::floor(y + half_a_zone * image_yscale),
                           depth, [](ArcadeVoidObject& hole) { hole.f_gamemode_story = true; });
  destroy();
}

void ChangelevelObject::touch_player(Instance&) {
  if (!player_alive()) return;
  if (global::gamemode_custommap)
    finish_run();  // it has come up under the player's feet, and was no hole yet
  else
    leave_level();
  destroy();
}

void ChangelevelObject::leave_level() {
  if (!next_level.empty()) set_level_next(next_level);
  finish_level();
}
