/*
 * Drives a change of room around the fade of the picture. set_changelevel notes where to go and
 * starts the fade to black; update waits until it is fully black and then calls leave, which
 * stores the character's record and goes to the next room. There start_level lands the character
 * with what was noted, clears it, and lets the picture fade in. The noted fields must therefore
 * outlast the room.
 */
#include "newcore/level/level_controller.h"

#include "level/room_changes.h"
#include "newcore/character/character_object.h"
#include "newcore/game_controller.h"
#include "newcore/level/level_objects.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "runtime/window.h"

void LevelController::start_level() {
  level_fade_alpha_ = 1;
  level_started_ = true;
  // Landing and erasing read what reset_changelevel clears, so the reset comes last. Without a
  // stored character nobody is landed.
  if (changelevel_started_) {
    if (changelevel_player_data_.defined()) land(changelevel_player_data_);
    if (changelevel_new_unit_) new_core().save_system.erase_level_data();
    reset_changelevel();
  }
  debug::log("Descending to " + level_name_ + "...");
}

void LevelController::land(const Value& character) const {
  struct {
    double x = 0, y = 0, direction = 270;
  } place;
  for (const LandmarkObject& landmark : all<LandmarkObject>()) {
    if (landmark.name != changelevel_landmark_) continue;
    place = {landmark.x, landmark.y, landmark.direction};
    break;
  }
  // Who was left here the last time has come back by another way.
  if (CharacterObject* left_here = new_core().player_controller.get_player_character()) left_here->destroy();
  auto& arrival = static_cast<CharacterObject&>(
      create_with(CharacterObject::type(), place.x, place.y, 0, *character.as_record()));
  arrival.set_data_from_save(character);
  // The record carries the x and y of the room that was left, so the place is set again once it
  // has been restored.
  arrival.set_position(place.x, place.y);
  arrival.direction = place.direction;
  // find_somebody_to_lead takes whoever is nearest to the camera, so this makes it pick the
  // arrival.
  new_core().camera.set_position(place.x, place.y);
}

void LevelController::set_changelevel(std::string next_level, std::string landmark, bool new_unit) {
  next_level_ = std::move(next_level);
  changelevel_landmark_ = std::move(landmark);
  changelevel_new_unit_ = new_unit;
  changelevel_started_ = true;
  end_level();
}

void LevelController::end_level() {
  level_started_ = false;
  debug::log("Leaving " + level_name_ + "...");
}

void LevelController::reset_changelevel() {
  changelevel_started_ = changelevel_new_unit_ = false;
  changelevel_player_data_ = {};
  changelevel_landmark_.clear();
  next_level_.clear();
}

void LevelController::update(double step) {
  // Has to come before the fade below, which takes the alpha away from 1 in the first update after
  // a start.
  if (level_started_ && level_fade_alpha_ == 1) find_somebody_to_lead();
  // At a step of 1 the fade takes about 20 updates. Clamping ends it at exactly 1, which the test
  // before leave relies on.
  const double change = 0.05 * step;
  level_fade_alpha_ = clamped(level_fade_alpha_ + (level_started_ ? -change : change), 0, 1);
  if (changelevel_started_ && !room::leaving() && level_fade_alpha_ == 1) leave();
}

void LevelController::leave() {
  if (!room::exists(next_level_) || next_level_ == room::name()) {
    debug::log("WARNING! No way leads from " + room::name() + " to \"" + next_level_ + "\".");
    // Without this, start_level would take the failed change for an arrival and, for a new unit,
    // erase the remembered rooms.
    reset_changelevel();
    return start_level();
  }
  if (CharacterObject* character = new_core().player_controller.get_player_character()) {
    if (character->is_dead()) {  // and stays where they fell
      reset_changelevel();
      return start_level();
    }
    changelevel_player_data_ = std::make_shared<Record>(character->get_data_to_save());
  }
  suppress_room_goto(Room::named(next_level_));
}

// A room may remember its player as a corpse.
void LevelController::find_somebody_to_lead() {
  PlayerController& players = new_core().player_controller;
  // A living character stays led; a dead one gives way to the living one nearest to the camera, if
  // there is one.
  if (const CharacterObject* led = players.get_player_character(); led && !led->is_dead()) return;
  const Camera& camera = new_core().camera;
  CharacterObject* found = nullptr;
  const auto distance = [&](const CharacterObject& one) { return distance_between(one.x, one.y, camera.x, camera.y); };
  for (CharacterObject& one : all<CharacterObject>())
    if (!one.is_dead() && (!found || distance(one) < distance(*found))) found = &one;
  if (found) players.set_player_character_by_id(0, found);
}

void LevelController::draw_gui() {
  draw::pane(0, 0, window::gui_width(), window::gui_height(), color::black, level_fade_alpha_);
}
