#include "console/leave_room.h"

#include "core/globals_game.h"
#include "core/level_music.h"
#include "level/globals_gamemode.h"
#include "level/room_changes.h"
#include "runtime/dialog.h"
#include "runtime/sound.h"

void silence_stopped_world() {
  if (global::game_freeze) sound::stop_all();
}

bool leave_for(Room room) {
  game_music_stop();
  silence_stopped_world();
  suppress_room_goto(room);
  return true;
}

bool jump(Room room) {
  global::gamemode_custommap = false;
  return leave_for(room);
}

bool leave_as_wished(Room room) {
  game_music_stop();
  global::gamemode_arcade = dialog::question("DEBUG : arcade ?");
  global::gamemode_custommap = dialog::question("DEBUG : custommap ?");
  return leave_for(room);
}
