/*
 * Lists the buttons a level starts with as rows of plain data and function pointers, which keep no
 * state of their own. The small templates turn a member function of the gamepad, of the combat
 * systems or of the level's map into a pointer that a row can hold. A row's is_wanted asks the
 * preferences whether it is shown, and make builds the TouchButton, whose hooks its owner still
 * has to fill from press and release. What a row does or how it is lit is looked up anew at each
 * call, so rows outlive the level's objects.
 */
#include "input/level_buttons.h"

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/repeat_last_command.h"
#include "core/console.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "input/legacy_gamepad.h"
#include "level/controller_object.h"
#include "player/combat_system_object.h"
#include "player/globals_player.h"
#include "player/toggle_flashlight.h"

namespace {

// The button does what a button of the pad does.
template <void (LegacyGamepad::*hook)()>
void pad() {
  (the<LegacyGamepad>()->*hook)();
}

// Reaches every combat system there is, and does nothing when there is none.
template <void (CombatSystemObject::*operation)()>
void weapons() {
  for (CombatSystemObject& system : all<CombatSystemObject>()) (system.*operation)();
}

// Only the first controller's map is meant. Without a controller the press has no effect.
template <void (LevelMap::*operation)()>
void map() {
  if (ControllerObject* level = first<ControllerObject>()) (level->map.*operation)();
}

// The first system speaks for all, and without one the answer is no.
bool is_auto_targeting() {
  const CombatSystemObject* system = first<CombatSystemObject>();
  return system && system->auto_targeting();
}

// The first system's state decides for all of them, so systems that disagree end up alike: if the
// first aims by itself and a second doesn't, one press turns it off in both.
void toggle_targeting() {
  if (is_auto_targeting())
    weapons<&CombatSystemObject::disable_auto_targeting>();
  else
    weapons<&CombatSystemObject::enable_auto_targeting>();
}

// A further press while the console's object exists does nothing, so a second one isn't opened on
// top.
void open_the_console() {
  if (!exists<DevGameconsoleObject>()) open_console();
}

using enum TouchButton::Anchor;
using When = LevelButton::When;

}  // namespace

// The id is also the key in the player's saved layout: read_touch_layout looks up these ids alone,
// so a renamed button loses its saved place. Offsets count from the anchor, with y growing
// downward, and the factor multiplies TouchButton::size. The attack button thus has its centre 64
// left of and 32 above the bottom right corner, and a radius of 16 * 1.5 = 24. Members left out at
// the end of a row are null, and its When is always.
const std::array<LevelButton, 21> level_buttons = {{
    {"use_button", middle_right, -24, 0, 1, "spr_touch_button_use", pad<&LegacyGamepad::on_face1_pressed>,
     pad<&LegacyGamepad::on_face1_released>},
    {"pause_button", top_left, 72, 24, 0.75, "spr_touch_button_pause", pad<&LegacyGamepad::on_start_pressed>, nullptr,
     [](const TouchButton&) { return is_up(Screen::pause); }},
    {"run_button", middle_left, 24, 24, 1, "spr_touch_button_run", pad<&LegacyGamepad::on_left_stick_pressed>, nullptr,
     [](const TouchButton&) { return global::player_run; }},
    {"attack_button", bottom_right, -64, -32, 1.5, "spr_touch_button_attack",
     pad<&LegacyGamepad::on_right_trigger_pressed>, pad<&LegacyGamepad::on_right_trigger_released>,
     [](const TouchButton& button) {
       const CombatSystemObject* system = first<CombatSystemObject>();
       // A finger on the button has already brightened it. Being lit for the charge as well would
       // add the same amount a second time.
       return !button.device_on_use() && system && system->is_charging;
     }},
    {"flashlight_button", middle_left, 24, -24, 1, "spr_touch_button_flashlight", toggle_flashlight, nullptr,
     [](const TouchButton&) { return global::flashlight; }},
    {"map_button", top_middle, 0, 20, 0.8, "spr_touch_button_map", map<&LevelMap::toggle>, nullptr,
     [](const TouchButton&) { return map_lies_open(); }},
    {"toggle_target_button", bottom_right, -40, -64, 0.8, "spr_touch_button_toggle_aiming", toggle_targeting, nullptr,
     [](const TouchButton&) { return is_auto_targeting(); }},
    {"next_target_button", bottom_right, -24, -32, 1, "spr_touch_button_right",
     weapons<&CombatSystemObject::next_aiming_target>},
    {"switch_weapon_button", top_right, -24, 32, 1, "spr_touch_button_switch_weapon",
     weapons<&CombatSystemObject::next_weapon>},
    {"switch_weapon_modifier_button", top_right, -60, 32, 1, "spr_touch_button_switch_weapon_modifier",
     weapons<&CombatSystemObject::change_weapon_modifier>},
    {"switch_teleport_modifier_button", top_right, -60, 64, 0.75, "spr_touch_button_switch_teleport_modifier",
     weapons<&CombatSystemObject::change_teleport_modifier>},
    {"teleport_button", bottom_right, -104, -32, 1, "spr_touch_button_teleport",
     pad<&LegacyGamepad::on_left_shift_pressed>, pad<&LegacyGamepad::on_left_shift_released>},
    {"sorcery_button", bottom_right, -136, -32, 1, "spr_touch_button_sorcery",
     weapons<&CombatSystemObject::start_sorcery>},
    {"sacrifice_button", top_middle, 32, 20, 0.8, "spr_touch_button_sacrifice", map<&LevelMap::do_sacrifice>, nullptr,
     nullptr, When::map_is_open},
    {"first_weapon_button", bottom_left, 32, -32, 1, "spr_touch_button_1", weapons<&CombatSystemObject::select_melee>,
     nullptr, nullptr, When::advanced_buttons},
    {"second_weapon_button", bottom_left, 64, -32, 1, "spr_touch_button_2",
     weapons<&CombatSystemObject::select_fireball>, nullptr, nullptr, When::advanced_buttons},
    {"third_weapon_button", bottom_left, 96, -32, 1, "spr_touch_button_3",
     weapons<&CombatSystemObject::select_plasma>, nullptr, nullptr, When::advanced_buttons},
    {"fourth_weapon_button", bottom_left, 128, -32, 1, "spr_touch_button_4",
     weapons<&CombatSystemObject::select_shaft>, nullptr, nullptr, When::advanced_buttons},
    {"manual_burst_button", middle_right, -24, -40, 1, "spr_touch_button_manual_burst",
     weapons<&CombatSystemObject::manual_burst>, nullptr, nullptr, When::advanced_buttons},
    {"console_button", top_right, -96, 24, 1, "spr_touch_button_console", open_the_console, nullptr, nullptr,
     When::developer_mode},
    {"quick_command_button", top_right, -96, 59, 1, "spr_touch_button_quick_command", repeat_last_command, nullptr,
     nullptr, When::quick_command},
}};

// Only preferences count here. The case map_is_open falls to the default and gives true, so
// whether the map lies open has to be asked elsewhere. The quick command needs both the developer
// mode and its own setting.
bool LevelButton::is_wanted() const {
  switch (when) {
    case When::advanced_buttons: return global::config_mobile_advanced_buttons;
    case When::developer_mode: return global::config_mobile_developer_mode;
    case When::quick_command: return global::config_mobile_developer_mode && global::quick_last_command_enabled;
    default: return true;
  }
}

TouchButton LevelButton::make() const {
  TouchButton button(anchor, x, y, size_factor, symbol);
  // TouchLayout::place_of finds the player's changes by this id; without it the button would stay
  // at its default place.
  button.button_id = id;
  return button;
}
