/*
 * Ties gamepads to the player's character and the cursor. async_system() adds or drops a pad when
 * an event reports it found or lost, and update() runs those that are there. The handlers of a pad
 * keep no state of their own: they pass the left stick to the player controller and the right one
 * to the cursor.
 */
#include "newcore/input/gamepad_manager.h"

#include <algorithm>

#include "core/stick_cursor.h"
#include "newcore/game_config.h"
#include "newcore/game_controller.h"
#include "runtime/dialog.h"

InputGamepadNocthera::InputGamepadNocthera(int slot) {
  gamepad_id = slot;
  gamepad_description = gamepad::description(slot);
  set_dead_zone(gamepad_dead_zone);
}

void InputGamepadNocthera::on_left_stick_axis(double across, double down) {
  new_core().player_controller.move_player(across, down);
}

void InputGamepadNocthera::on_left_stick_pressed() { new_core().player_controller.toggle_running(); }

void InputGamepadNocthera::on_right_stick_axis(double across, double down) {
  lead_by_stick(new_core().cursor, across, down, game_config().gamepad.cursor_attached,
                new_core().player_controller.get_player_character());
}

// The setting is shared: a press on one pad changes how all of them aim, and the cursor reads it
// too when it decides whether to hide.
void InputGamepadNocthera::on_right_stick_pressed() {
  game_config().gamepad.cursor_attached = !game_config().gamepad.cursor_attached;
}

namespace {

void log_pad(const char* what, const InputGamepad& pad) {
  debug::log(std::string("Gamepad ") + what + ". Description: " + pad.gamepad_description +
             "; Slot: " + std::to_string(pad.gamepad_id));
}

}  // namespace

void GamepadManager::create_gamepad(int slot) {
  // A pad beyond the limit is logged and forgotten. When a place becomes free later, it gets in
  // only through a new event.
  if (is_max_gamepads_reached()) return debug::log("Maximum number of gamepads reached!");
  gamepads_.push_back(std::make_unique<InputGamepadNocthera>(slot));
  log_pad("created", *gamepads_.back());
}

void GamepadManager::remove_gamepad(int slot) {
  const auto lost = std::ranges::find(gamepads_, slot, [](const auto& pad) { return pad->gamepad_id; });
  // Pads that were turned away at the limit are not in the list, so their loss is passed over.
  if (lost == gamepads_.end()) return;
  // Logged before the erase, which destroys the pad.
  log_pad("removed", **lost);
  gamepads_.erase(lost);
}

void GamepadManager::update() {
  for (const auto& pad : gamepads_) pad->update();
}

void GamepadManager::async_system(const Record& event) {
  const std::string& type = event.get("event_type").as_text();
  // The index in the event is the slot, and the pad goes by it as its gamepad_id.
  if (type == "gamepad discovered") create_gamepad(event.get("pad_index").whole());
  if (type == "gamepad lost") remove_gamepad(event.get("pad_index").whole());
}

// Counts places in the list, which move up when an earlier pad is removed. The slot that
// get_gamepad_by_id() takes stays the same.
InputGamepad* GamepadManager::get_gamepad(std::size_t position) const {
  return position < gamepads_.size() ? gamepads_[position].get() : nullptr;
}

InputGamepad* GamepadManager::get_gamepad_by_id(int slot) const {
  const auto found = std::ranges::find(gamepads_, slot, [](const auto& pad) { return pad->gamepad_id; });
  return found == gamepads_.end() ? nullptr : found->get();
}

// One pad in use is enough, and without pads the answer is no, which leaves the aim to the mouse.
bool GamepadManager::is_gamepad_on_use() const {
  return std::ranges::any_of(gamepads_, [](const auto& pad) { return pad->is_gamepad_on_use(); });
}

bool GamepadManager::is_right_stick_on_use() const {
  return std::ranges::any_of(gamepads_, [](const auto& pad) { return pad->is_right_stick_on_use(); });
}
