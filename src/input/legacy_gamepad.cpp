#include "input/legacy_gamepad.h"

#include <algorithm>

#include "character_editor/color_picker_object.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "core/stick_cursor.h"
#include "entities/screen/open_talk.h"
#include "input/globals_gamepad.h"
#include "input/light_bar.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/toggle_flashlight.h"
#include "runtime/dialog.h"
#include "runtime/service.h"
#include "ui/menu_object.h"
#include "ui/pause_object.h"
#include "ui/toggle_help_menu.h"

using namespace global;

namespace {

// Calls the operation on every instance of the type.
template <class T, class Owner, class... Given, class... Arguments>
void tell(void (Owner::*operation)(Given...), Arguments... arguments) {
  for (T& one : all<T>()) (one.*operation)(arguments...);
}

// The fight, the talk and the map are the level's own; every other screen hears a press.
bool in_level() { return hears_presses(Screen::level); }

}  // namespace

bool lists_what_pads_delete() {
  const MenuObject* menu = first<MenuObject>();
  const PauseObject* pause = first<PauseObject>();
  return (menu && (menu->shows(MenuPage::custom_character_list) || menu->shows(MenuPage::load))) ||
         (pause && pause->shows(MenuPage::load));
}

// The pads.

void LegacyGamepad::update() {
  if (gamepad_id == no_gamepad) return;
  gamepad_left_stick_axis_horizontal = gamepad::axis(gamepad_id, gamepad::left_x);
  gamepad_left_stick_axis_vertical = gamepad::axis(gamepad_id, gamepad::left_y);
  gamepad_right_stick_axis_horizontal = gamepad::axis(gamepad_id, gamepad::right_x);
  gamepad_right_stick_axis_vertical = gamepad::axis(gamepad_id, gamepad::right_y);
  if (ignore_gamepad)
    let_go();
  else
    InputGamepad::update();
}

void LegacyGamepad::async_system(const Record& event) {
  debug::log("// --- Legacy gamepad system --- //");
  const std::string& type = event.get("event_type").as_text();
  const int slot = event.get("pad_index").whole();
  if (type == "gamepad discovered") {
    debug::log("Gamepad discovered. Description: " + gamepad::description(slot) + "; Slot: " + text_of(slot));
    if (std::ranges::find(connected_gamepads, slot) == connected_gamepads.end()) connected_gamepads.push_back(slot);
    set_gamepad_id(slot);
  } else if (type == "gamepad lost") {
    debug::log("Gamepad lost. Slot: " + text_of(slot));
    std::erase(connected_gamepads, slot);
    reset_gamepad_id(slot);
  }
  debug::log("// --- ------------------- --- //");
}

void LegacyGamepad::set_gamepad_id(int slot) {
  let_go();
  gamepad_id = slot;
  gamepad_description = gamepad::description(slot);
  set_dead_zone(gamepad_dead_zone);
  debug::log("Gamepad is now set on use. Description: " + gamepad_description + "; Slot: " + text_of(slot) +
             "; Dead zone: " + text_of(gamepad_dead_zone));
}

void LegacyGamepad::reset_gamepad_id(int slot) {
  if (slot != gamepad_id) return;
  debug::log("Gamepad disconnected. Description: " + gamepad_description + "; Slot: " + text_of(slot));
  if (!connected_gamepads.empty()) return set_gamepad_id(connected_gamepads.back());
  let_go();
  gamepad_id = no_gamepad;
  gamepad_description.clear();
  gamepad_on_use = false;
}

// Sticks.

void LegacyGamepad::on_left_stick_axis(double across, double down) {
  if (in_level()) tell<PlayerObject>(&PlayerObject::set_joystick_move, across, down);
  tell<ColorPickerObject>(&ColorPickerObject::move, 2 * across, 2 * down);
}

// It walks, unless somebody waits for an answer.
void LegacyGamepad::on_left_stick_axis_up_pressed() {
  if (!in_level())
    player_presses(Press::up);
  else
    choose_answer(-1);
}
void LegacyGamepad::on_left_stick_axis_down_pressed() {
  if (!in_level())
    player_presses(Press::down);
  else
    choose_answer(1);
}
void LegacyGamepad::on_left_stick_axis_left_pressed() { player_presses(Press::left); }
void LegacyGamepad::on_left_stick_axis_right_pressed() { player_presses(Press::right); }
void LegacyGamepad::on_left_stick_axis_left_held() { tell<MenuObject>(&MenuObject::increase_color, -1); }
void LegacyGamepad::on_left_stick_axis_right_held() { tell<MenuObject>(&MenuObject::increase_color, 1); }

void LegacyGamepad::on_left_stick_pressed() {
  if (in_level() && exists<PlayerObject>()) player_run = !player_run;
}

void LegacyGamepad::on_right_stick_axis(double across, double down) {
  if (!in_level()) return;
  for (CursorObject& cursor : all<CursorObject>())
    lead_by_stick(cursor, across, down, config_gamepad_cursor, first<PlayerObject>());
}

void LegacyGamepad::on_right_stick_pressed() {
  if (!in_level()) return;
  config_gamepad_cursor = !config_gamepad_cursor;
  config_save();
}

// Weapons. What a button began ends with it, whatever lies in front by then. In the character editor the same buttons
// handle colours.

void LegacyGamepad::on_right_trigger_pressed() {
  if (in_level()) tell<CombatSystemObject>(&CombatSystemObject::start_attack);
  tell<MenuObject>(&MenuObject::go_to_color_typing_mode);
}
void LegacyGamepad::on_right_trigger_released() { tell<CombatSystemObject>(&CombatSystemObject::finish_attack); }

void LegacyGamepad::on_left_trigger_pressed() {
  if (in_level()) tell<CombatSystemObject>(&CombatSystemObject::enable_auto_targeting);
  tell<MenuObject>(&MenuObject::go_to_color_typing_mode);
}
void LegacyGamepad::on_left_trigger_released() {
  tell<CombatSystemObject>(&CombatSystemObject::disable_auto_targeting);
}

void LegacyGamepad::on_right_shift_pressed() {
  tell<MenuObject>(&MenuObject::do_paste);
  if (!in_level()) return;
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
    if (weapons.auto_targeting())
      weapons.next_aiming_target();
    else
      weapons.change_teleport_modifier();
  }
}

void LegacyGamepad::on_left_shift_pressed() {
  if (in_level()) tell<CombatSystemObject>(&CombatSystemObject::start_teleportation);
  tell<MenuObject>(&MenuObject::do_copy);
}
void LegacyGamepad::on_left_shift_released() { tell<CombatSystemObject>(&CombatSystemObject::abort_teleportation); }

// The cross.

// Up and down choose an answer where one is asked for.
void LegacyGamepad::press_cross(Press press, void (CombatSystemObject::*select)()) {
  if (!in_level()) return player_presses(press);
  if (game_freeze) return;
  const bool is_vertical = press == Press::up || press == Press::down;
  if (is_vertical && (sequence_enabled || question_is_open()))
    choose_answer(press == Press::up ? -1 : 1);
  else if (!sequence_enabled)
    tell<CombatSystemObject>(select);
}
void LegacyGamepad::on_dpad_up_pressed() { press_cross(Press::up, &CombatSystemObject::select_melee); }
void LegacyGamepad::on_dpad_down_pressed() { press_cross(Press::down, &CombatSystemObject::select_shaft); }
void LegacyGamepad::on_dpad_left_pressed() {
  press_cross(Press::left, &CombatSystemObject::select_fireball);
  tell<MenuObject>(&MenuObject::increase_color, -1);
}
void LegacyGamepad::on_dpad_right_pressed() {
  press_cross(Press::right, &CombatSystemObject::select_plasma);
  tell<MenuObject>(&MenuObject::increase_color, 1);
}
void LegacyGamepad::on_dpad_up_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 0, -1); }
void LegacyGamepad::on_dpad_down_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 0, 1); }
void LegacyGamepad::on_dpad_left_held() { tell<ColorPickerObject>(&ColorPickerObject::move, -1, 0); }
void LegacyGamepad::on_dpad_right_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 1, 0); }

// The buttons.

void LegacyGamepad::on_face1_pressed() {
  interaction = false;
  player_ends_film(film_end::pad_confirm);
  if (!in_level()) return player_presses(Press::confirm);
  if (game_freeze) return;
  if (talk_waits_for_player())
    turn_pages();
  else if (!sequence_enabled && player_alive() && !player_infected)
    interaction = interaction_down = true;
}
void LegacyGamepad::on_face1_released() { interaction_down = false; }

void LegacyGamepad::on_face2_pressed() {
  if (!in_level()) return player_presses(Press::back);
  if (map_lies_open())
    first<ControllerObject>()->map.toggle();
  else
    toggle_flashlight();
}

void LegacyGamepad::on_face3_pressed() {
  if (!in_level()) return;
  if (map_lies_open())
    first<ControllerObject>()->map.do_sacrifice();
  else
    tell<CombatSystemObject>(&CombatSystemObject::start_sorcery);
}

void LegacyGamepad::on_face4_pressed() {
  if (lists_what_pads_delete()) player_presses(Press::erase);
  if (!in_level()) return;
  for (ControllerObject& level : all<ControllerObject>()) level.map.toggle();
}

void LegacyGamepad::on_select_pressed() { toggle_help_menu(); }

void LegacyGamepad::on_any_face_pressed() { player_ends_film(film_end::any_pad_face); }

void LegacyGamepad::on_start_pressed() {
  player_ends_film(film_end::pad_start);
  player_presses(Press::start);
}

void LegacyGamepad::on_any_button_pressed() { tell<PlayerObject>(&PlayerObject::do_panic, 2); }

void LegacyGamepad::led_update() {
  const Color color = light_bar_color();
  gamepad::set_light(gamepad_id, color);
  for (const std::string& controller : service::controllers()) service::set_light(controller, color);
}
