#include "level/level_start.h"

#include "level/globals_level.h"
#include "player/player_object.h"
#include "runtime/room.h"

void read_level_settings() {
  const std::pair<const char*, Value> settings[] = {
      {"unload_entities", false}, {"level_next", Room("rm_menu_main")}, {"level_lightmap", 0},
      {"level_lightmap_alpha", 1}, {"level_lantern", false}, {"level_music", true},
      {"level_lantern_allowed", true},
  };
  for (const auto& [name, usual] : settings) {
    const Value* own = room::properties().find(name);
    globals::set(name, own ? *own : usual);
  }
}

void begin_level() {
  read_level_settings();
  for (PlayerObject& player : all<PlayerObject>()) player.dress();
  create_all_basis();
}

ROOM_CREATION(level) { begin_level(); }
