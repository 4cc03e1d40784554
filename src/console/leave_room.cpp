#include "console/leave_room.h"

#include "core/globals_game.h"
#include "core/level_music.h"
#include "level/room_changes.h"
#include "runtime/sound.h"

void silence_stopped_world() {
  if (global::game_freeze) sound::stop_all();
}

void leave_for(Room room) {
  game_music_stop();
  silence_stopped_world();
  suppress_room_goto(room);
}
