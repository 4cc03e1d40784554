#include "input/legacy_gamepad.h"

#include <algorithm>

#include "character_editor/color_picker_object.h"
#include "console/dev_gameconsole_object.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/preferences.h"
#include "custommap/workshop/workshop_object.h"
#include "entities/screen/dialogue_entity.h"
#include "input/globals_gamepad.h"
#include "input/light_bar.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/room_changes.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/toggle_flashlight.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "save/globals_save.h"
#include "ui/death_screen_object.h"
#include "ui/helpmenu_object.h"
#include "ui/menu_object.h"
#include "ui/pause_object.h"
#include "ui/save_menu_object.h"
#include "ui/screens/cutscene_logo_object.h"
#include "ui/screens/disclaimer_object.h"
#include "ui/screens/langbutton_object.h"
#include "ui/screens/totalstats_object.h"
#include "ui/toggle_help_menu.h"
#include "world/levelflow/level_end_object.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

// Calls the operation on every instance of the type.
template <class T, class Owner, class... Given, class... Arguments>
void tell(void (Owner::*operation)(Given...), Arguments... arguments) {
  for (T& one : all<T>()) (one.*operation)(arguments...);
}

// On the page that each menu of the type shows.
template <class Host, class... Given, class... Arguments>
void tell_page(void (LegacyMenuState::*operation)(Given...), Arguments... arguments) {
  for (Host& host : all<Host>())
    if (!host.state.empty()) (host.page().*operation)(arguments...);
}

void switch_option(int direction) {
  tell_page<MenuObject>(&LegacyMenuState::switch_menu_option, direction);
  tell_page<WorkshopObject>(&LegacyMenuState::switch_menu_option, direction);
  tell_page<PauseObject>(&LegacyMenuState::switch_menu_option, direction);
  tell<DeathScreenObject>(&DeathScreenObject::switch_menu_option, direction);
  tell<SaveMenuObject>(&SaveMenuObject::switch_menu_option, direction);
  tell<LangbuttonObject>(&LangbuttonObject::scroll_vertically);
  tell<HelpmenuObject>(&HelpmenuObject::switch_menu_option, direction);
  tell<DevGameconsoleObject>(direction < 0 ? &DevGameconsoleObject::previous_command
                                           : &DevGameconsoleObject::next_command);
}

void switch_setting(int direction) {
  tell_page<MenuObject>(&LegacyMenuState::switch_menu_setting, direction);
  tell_page<WorkshopObject>(&LegacyMenuState::switch_menu_setting, direction);
  tell_page<PauseObject>(&LegacyMenuState::switch_menu_setting, direction);
  tell<LangbuttonObject>(&LangbuttonObject::scroll_horizontally, direction);
}

void choose_answer(int direction) { tell<DialogueEntity>(&DialogueEntity::option_flip, direction); }

void skip_film() {
  tell<DisclaimerObject>(&DisclaimerObject::skip);
  tell<CutsceneLogoObject>(&CutsceneLogoObject::skip);
  tell<LevelEndObject>(&LevelEndObject::skip);
  tell<TotalstatsObject>(&TotalstatsObject::skip);
}

void skip_credits() {
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) director.credits.skip();
}

bool is_game_on_pause() { return game_freeze || gui_save; }

void turn_page(DialogueEntity& dialogue) {
  if (!dialogue.e_progress) return;
  dialogue.textbox_flip();
  if (dialogue.offers_options()) sound::play("snd_menu_select");
}

}  // namespace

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
  tell<PlayerObject>(&PlayerObject::set_joystick_move, across, down);
  tell<ColorPickerObject>(&ColorPickerObject::move, 2 * across, 2 * down);
}

void LegacyGamepad::on_left_stick_axis_up_pressed() {
  if (sequence_enabled) choose_answer(-1);
  switch_option(-1);
}
void LegacyGamepad::on_left_stick_axis_down_pressed() {
  if (sequence_enabled) choose_answer(1);
  switch_option(1);
}
void LegacyGamepad::on_left_stick_axis_left_pressed() { switch_setting(-1); }
void LegacyGamepad::on_left_stick_axis_right_pressed() { switch_setting(1); }
void LegacyGamepad::on_left_stick_axis_left_held() { tell<MenuObject>(&MenuObject::increase_color, -1); }
void LegacyGamepad::on_left_stick_axis_right_held() { tell<MenuObject>(&MenuObject::increase_color, 1); }

void LegacyGamepad::on_left_stick_pressed() {
  if (exists<PlayerObject>()) player_run = !player_run;
}

void LegacyGamepad::on_right_stick_axis(double across, double down) {
  const double step = 5 * delta_speed;
  for (CursorObject& cursor : all<CursorObject>()) {
    if (config_gamepad_cursor)
      cursor.bend(step * across, step * down, first<PlayerObject>());
    else
      cursor.move(step * across, step * down);
  }
}

void LegacyGamepad::on_right_stick_pressed() {
  config_gamepad_cursor = !config_gamepad_cursor;
  config_save();
}

// Weapons.

void LegacyGamepad::on_right_trigger_pressed() {
  tell<CombatSystemObject>(&CombatSystemObject::start_attack);
  tell<MenuObject>(&MenuObject::go_to_color_typing_mode);
}
void LegacyGamepad::on_right_trigger_released() { tell<CombatSystemObject>(&CombatSystemObject::finish_attack); }

void LegacyGamepad::on_left_trigger_pressed() {
  tell<CombatSystemObject>(&CombatSystemObject::enable_auto_targeting);
  tell<MenuObject>(&MenuObject::go_to_color_typing_mode);
}
void LegacyGamepad::on_left_trigger_released() {
  tell<CombatSystemObject>(&CombatSystemObject::disable_auto_targeting);
}

void LegacyGamepad::on_right_shift_pressed() {
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
    if (weapons.auto_targeting())
      weapons.next_aiming_target();
    else
      weapons.change_teleport_modifier();
  }
  tell<MenuObject>(&MenuObject::do_paste);
}

void LegacyGamepad::on_left_shift_pressed() {
  tell<CombatSystemObject>(&CombatSystemObject::start_teleportation);
  tell<MenuObject>(&MenuObject::do_copy);
}
void LegacyGamepad::on_left_shift_released() { tell<CombatSystemObject>(&CombatSystemObject::abort_teleportation); }

// The cross.

void LegacyGamepad::on_dpad_up_pressed() {
  if (!is_game_on_pause()) {
    if (sequence_enabled)
      choose_answer(-1);
    else
      tell<CombatSystemObject>(&CombatSystemObject::select_melee);
  }
  switch_option(-1);
}
void LegacyGamepad::on_dpad_down_pressed() {
  if (!is_game_on_pause()) {
    if (sequence_enabled)
      choose_answer(1);
    else
      tell<CombatSystemObject>(&CombatSystemObject::select_shaft);
  }
  switch_option(1);
}
void LegacyGamepad::on_dpad_left_pressed() {
  if (!is_game_on_pause()) tell<CombatSystemObject>(&CombatSystemObject::select_fireball);
  switch_setting(-1);
  tell<MenuObject>(&MenuObject::increase_color, -1);
}
void LegacyGamepad::on_dpad_right_pressed() {
  if (!is_game_on_pause()) tell<CombatSystemObject>(&CombatSystemObject::select_plasma);
  switch_setting(1);
  tell<MenuObject>(&MenuObject::increase_color, 1);
}
void LegacyGamepad::on_dpad_up_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 0, -1); }
void LegacyGamepad::on_dpad_down_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 0, 1); }
void LegacyGamepad::on_dpad_left_held() { tell<ColorPickerObject>(&ColorPickerObject::move, -1, 0); }
void LegacyGamepad::on_dpad_right_held() { tell<ColorPickerObject>(&ColorPickerObject::move, 1, 0); }

// The buttons.

void LegacyGamepad::on_face1_pressed() {
  interaction = false;
  if (!game_freeze && !exists<DevGameconsoleObject>()) {
    if (sequence_enabled) {
      for (DialogueEntity& dialogue : all<DialogueEntity>()) turn_page(dialogue);
    } else if (player_alive() && !player_infected && !gui_save) {
      interaction = interaction_down = true;
    }
  }
  tell_page<MenuObject>(&LegacyMenuState::execute_menu_option);
  tell_page<WorkshopObject>(&LegacyMenuState::execute_menu_option);
  for (PauseObject& pause : all<PauseObject>())
    if (pause.game_paused) pause.page().execute_menu_option();
  tell<DeathScreenObject>(&DeathScreenObject::execute_menu_option);
  tell<SaveMenuObject>(&SaveMenuObject::execute_menu_option);
  skip_credits();
  if (room::current() == Room("rm_level_outro") && !gamemode_arcade) {
    for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>())
      if (director[outro::stage] == outro::title) suppress_room_goto("rm_credits");
  }
  if (room::current() == Room("rm_langmenu")) tell<LangbuttonObject>(&LangbuttonObject::select);
  tell<HelpmenuObject>(&HelpmenuObject::execute_menu_option);
  tell<DevGameconsoleObject>(&DevGameconsoleObject::press_enter);
}
void LegacyGamepad::on_face1_released() { interaction_down = false; }

void LegacyGamepad::on_face2_pressed() {
  bool map_was_open = false;
  for (ControllerObject& level : all<ControllerObject>()) {
    if (!level.map.enabled) continue;
    map_was_open = true;
    level.map.toggle();
  }
  if (!map_was_open && !exists<DevGameconsoleObject>() && !exists<HelpmenuObject>()) toggle_flashlight();
  tell_page<MenuObject>(&LegacyMenuState::handle_back_action);
  tell_page<WorkshopObject>(&LegacyMenuState::handle_back_action);
  for (PauseObject& pause : all<PauseObject>())
    if (pause.game_paused) pause.page().handle_back_action();
  tell<DeathScreenObject>(&DeathScreenObject::skip);
  tell<SaveMenuObject>(&SaveMenuObject::handle_back_action);
  tell<HelpmenuObject>(&HelpmenuObject::handle_back_action);
  tell<DevGameconsoleObject>(&DevGameconsoleObject::press_escape);
}

void LegacyGamepad::on_face3_pressed() {
  bool map_was_open = false;
  for (ControllerObject& level : all<ControllerObject>()) {
    map_was_open |= level.map.enabled;
    level.map.do_sacrifice();
  }
  if (!map_was_open) tell<CombatSystemObject>(&CombatSystemObject::start_sorcery);
}

void LegacyGamepad::on_face4_pressed() {
  for (ControllerObject& level : all<ControllerObject>()) level.map.toggle();
  for (MenuObject& menu : all<MenuObject>()) {
    if (menu.shows(MenuPage::custom_character_list)) menu.page().delete_item();
    if (menu.shows(MenuPage::load)) menu.page().delete_selected_file();
  }
  for (PauseObject& pause : all<PauseObject>())
    if (pause.shows(MenuPage::load)) pause.page().delete_selected_file();
}

void LegacyGamepad::on_any_face_pressed() { skip_film(); }

void LegacyGamepad::on_select_pressed() { toggle_help_menu(); }

void LegacyGamepad::on_start_pressed() {
  tell_page<MenuObject>(&LegacyMenuState::execute_menu_option);
  tell<PauseObject>(&PauseObject::toggle_pause);
  skip_film();
  skip_credits();
}

void LegacyGamepad::on_any_button_pressed() { tell<PlayerObject>(&PlayerObject::do_panic, 2); }

void LegacyGamepad::led_update() {
  const Color color = light_bar_color();
  gamepad::set_light(gamepad_id, color);
  for (const std::string& controller : service::controllers()) service::set_light(controller, color);
}
