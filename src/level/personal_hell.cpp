#include "level/personal_hell.h"

#include <algorithm>
#include <vector>

#include "console/globals_console.h"
#include "core/console.h"
#include "core/custom_maps.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/saved_games.h"
#include "custommap/globals_custommap.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/level_start.h"
#include "level/personal_heart_object.h"
#include "level/personal_spawners.h"
#include "level/room_changes.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "render/light_custom_object.h"
#include "runtime/files.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

// No two lights of the room breathe alike.
void vary_lights() {
  for (LightCustomObject& light : all<LightCustomObject>()) {
    light.lightCustom_pulseSpeed = chance::real(0.015, 0.03);
    light.lightCustom_alpha = chance::real(1);
    light.lightCustom_minAlpha = chance::real(0.5);
  }
}

// A custom map may furnish the room, and even bring its own player.
void run_script_of_the_map() {
  if (!gamemode_custommap || !files::exists(custommap_folder + custommap_get_name(custommap_name) + "/personal_hell.nscript"))
    return;
  execute_console_command("run script_personal_hell",
                          {.marks_cheats = false, .sounds = false, .script = "personal_hell"});
}

void wake_the_player() {
  struct {
    double x = 496, y = 1888, direction = 270;
  } place;
  std::vector<const PersonalPlayerSpawnerObject*> beds;
  for (const PersonalPlayerSpawnerObject& bed : all<PersonalPlayerSpawnerObject>()) beds.push_back(&bed);
  if (!beds.empty()) {
    const PersonalPlayerSpawnerObject& bed = *chance::choose(beds);
    place = {bed.x, bed.y, bed.direction};
  }

  auto& player = create<PlayerObject>(place.x, place.y, depth_of_type,
                                      [&](PlayerObject& sleeper) { sleeper.direction = place.direction; });
  if (!gamemode_arcade) player.e_sprite = "!Zoz";
  for (const ObjectType* type : {&CursorObject::type(), &ControllerObject::type()})
    for (Instance& follower : all(*type)) {
      follower.x = player.x;
      follower.y = player.y;
    }
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) director.put_at(player.x, player.y);
  set_camera_and_cursor_to_player();
}

bool load_memories() {
  const PersonalHeartObject* heart = first<PersonalHeartObject>();
  personal_points = heart ? heart->heart_health : 0;
  personal_return = personal_god = true;
  for (ControllerObject& level : all<ControllerObject>()) level.personal_leave = true;
  if (game_nload(personal_hell_file)) return true;

  end_recovery_from_hell();
  for (ControllerObject& level : all<ControllerObject>()) level.personal_leave = false;
  return room::leaving();  // a map that is gone since then leads to the main menu, which is a way out as well
}

}  // namespace

ROOM_CREATION(rm_level_personalHell) {
  read_level_settings();
  injected_prefabs_auto_x = injected_prefabs_auto_y = 0;
  vary_lights();
  create_all_basis();
  run_script_of_the_map();
  if (!exists<PlayerObject>()) wake_the_player();
}

bool in_personal_hell() { return room::current() == Room("rm_level_personalHell"); }

double sanity_after_recovery_from_hell() { return std::min(100.0, player_sanity + personal_points); }

void end_recovery_from_hell() {
  personal_points = 0;
  personal_return = personal_god = false;
}

void game_personal_return() {
  if (files::exists(personal_hell_file)) {
    if (load_memories()) return game_events_log->push_back("personal_hell_returned");
  } else {
    show_message_smart("What?! I can't see your memories! You will regret this!");
  }
  game_events_log->push_back("personal_hell_brainless");
  suppress_room_goto("rm_menu_deathScreen");
}
