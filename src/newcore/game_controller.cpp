/*
 * Runs the services of the new core in a fixed order and hands the events of rooms and program on
 * to them. update() takes care of input, lights and level, and late_update() of particles and
 * camera. Both leave these alone while goes_on() says no.
 */
#include "newcore/game_controller.h"

#include "core/game_centre.h"
#include "core/screens.h"
#include "newcore/font_general.h"
#include "newcore/time_step.h"

namespace {

// It rests behind the help and the console, and while a picture of the whole level is taken.
bool goes_on() { return hears_presses(Screen::level) && !is_picture_taken(); }

}  // namespace

void GameController::update() {
  if (!goes_on()) return;
  const double step = new_core_step();
  // Cursor, pads and player go in this order, so that a shot made by the player controller aims at
  // where the first two have left the cursor.
  cursor.update(step);
  gamepad_manager.update();
  player_controller.update();
  player_gui.update(step);
  light_system.update();
  flare_system.update();
  film_grain.update(step);
  level_controller.update(step);
  entity_manager.update(step);
}

void GameController::late_update() {
  const double step = new_core_step();
  // Stands before the check, so assets are cached even while the level rests.
  asset_manager.cache_assets();
  if (!goes_on()) return;
  particle_controller.update(step);
  camera.update(step);
}

// Pictures of a level show it without its dark.
void GameController::draw() {
  if (is_picture_taken()) return;
  light_system.draw();
  flare_system.draw();
}

void GameController::draw_gui() {
  film_grain.draw_gui();
  player_gui.draw_gui();
  cursor.draw_gui();
  level_controller.draw_gui();
}

void GameController::room_start() {
  camera.setup(320, 180);
  save_system.load_level();
  level_controller.start_level();
  entity_manager.room_start();
}

void GameController::room_end() {
  camera.reset_all();
  asset_manager.clear_assets();
  save_system.save_level();
  entity_manager.room_end();
}

void GameController::programme_start() {
  camera.setup();
  camera.window_set();
}

// The font belongs to its own file and is no member here, so it has to be freed by hand.
void GameController::programme_end() { free_font_general(); }

void GameController::async_system(const Record& event) { gamepad_manager.async_system(event); }

void GameController::clear() {
  asset_manager.clear_assets();
  player_gui.clear();
  flare_system.clear();
  light_system.clear();
  film_grain.clear();
  particle_controller.clear();
  camera.clear();
}
