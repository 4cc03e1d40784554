/*
 * Sets up two rooms whose exits lead to each other. begin names the level, sets the camera's
 * initial position and the light, and adds the exit as an entity, which does nothing until
 * something activates it by its name.
 */
#include "core/globals_game.h"
#include "level/globals_level.h"
#include "newcore/game_controller.h"
#include "runtime/room.h"

namespace {

struct TestRoom {
  const char* name;  // of the level
  Position camera;
  Color ambient;
  double ambient_alpha;
  const char *exit, *leads_to, *landmark;
};

void begin(const TestRoom& room) {
  // Whoever left a level in the middle of a scene or a pause can act again.
  global::sequence_enabled = global::game_freeze = false;
  GameController& core = new_core();
  core.level_controller.set_level_name(room.name);
  core.camera.set_initial_position(room.camera.x, room.camera.y);
  core.light_system.set_ambient_light(room.ambient, room.ambient_alpha);
  core.entity_manager.add_entity(std::make_shared<EntityChangeLevel>(room.exit, room.leads_to, room.landmark));
}

}  // namespace

ROOM_CREATION(rm_newcore_test) {
  begin({"cave", {112, 160}, color::rgb(150, 165, 200), 0.4, "GoToAbyss", "rm_changelevel_test", "FromCave"});
  new_core().player_controller.set_player_character(0, "seeker");
}

ROOM_CREATION(rm_changelevel_test) {
  // No character is given to a player here; LevelController looks for one to lead once the level
  // has started.
  begin({"abyss", {225, 408}, color::rgb(204, 53, 61), 0.65, "GoToCave", "rm_newcore_test", "FromAbyss"});
}
