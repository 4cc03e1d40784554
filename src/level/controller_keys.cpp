#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "entities/screen/open_talk.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/toggle_flashlight.h"
#include "runtime/keyboard.h"

// The keys that use things and switch the flashlight. Pads and touch buttons do the same by themselves.

namespace {

bool space_uses_things() {
  return global::config_controls == control_scheme::rpg || global::config_controls == control_scheme::shooter;
}

void use() {
  using namespace global;
  interaction = false;
  if (player_infected || !player_alive() || game_freeze || sequence_enabled || talk_waits_for_player()) return;
  interaction = interaction_down = true;
}

}  // namespace

void ControllerObject::input() {
  const bool space = space_uses_things();
  if (hears_presses(Screen::level)) {
    if (keyboard::pressed(key::enter) || (space && keyboard::pressed(key::space))) use();
    if (keyboard::pressed('F')) toggle_flashlight();
  }
  if (keyboard::released(key::enter) || (space && keyboard::released(key::space))) global::interaction_down = false;
}
