#include <cmath>

#include "core/device_in_hand.h"
#include "core/preferences.h"
#include "input/legacy_gamepad.h"
#include "level/level_hud.h"
#include "level/rules/hints.h"
#include "player/player_object.h"
#include "render/mobile_hint.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "ui/control_keys.h"

// Hints show an action and what does it: a key or mouse button, a button of the pad, or one of the screen.

namespace {

constexpr double hint_x = 160, hint_y = 160;

struct PadPictures {
  Sprite playstation, xbox, generic, unified;

  Sprite of_this_pad() const { return the<LegacyGamepad>()->for_this_pad(playstation, xbox, generic, unified); }
};
constexpr PadPictures xbox_apart(Sprite others, Sprite xbox) { return {others, xbox, others, others}; }
constexpr PadPictures on_any_pad(Sprite picture) { return xbox_apart(picture, picture); }
constexpr PadPictures attack_on_pad = xbox_apart("spr_hint_attack_gamepad", "spr_hint_attack_gamepad_xbox");

struct TouchButtonPicture {
  Sprite symbol;
  double x = hint_x;
  Sprite advanced_symbol = {};  // with "Advanced Buttons"

  Sprite shown() const { return advanced_symbol && global::config_mobile_advanced_buttons ? advanced_symbol : symbol; }
};

struct Frames {
  double first = -1, last = -1;  // both included
};

struct HintPicture {
  int hint;
  Sprite picture;
  double picture_x;
  const char* ControlKeys::*key;  // stands where the touch button does
  TouchButtonPicture button;
  PadPictures pad;
  Frames pressed[5] = {};  // the button; none for one that is lit all the time

  bool is_played() const { return pressed[0].first >= 0; }
  bool is_pressed(double at) const {
    if (!is_played()) return true;
    for (const Frames& frames : pressed)
      if (at >= frames.first && at <= frames.last) return true;
    return false;
  }
};

using Keys = ControlKeys;
constexpr HintPicture hint_pictures[] = {
    {hint::run, "spr_hint_running", 160, &Keys::run, {"spr_touch_button_run", 150},
     on_any_pad("spr_hint_running_gamepad")},
    {hint::flashlight, "spr_hint_flashlight", 160, &Keys::flashlight,
     {"spr_touch_button_flashlight", 150},
     {"spr_hint_flashlight_gamepad_playstation", "spr_hint_flashlight_gamepad_xbox",
      "spr_hint_flashlight_gamepad_generic", "spr_hint_flashlight_gamepad_universal"}},
    {hint::knife, "spr_hint_knife", 160, &Keys::attack, {"spr_touch_button_attack", 138},
     attack_on_pad, {{4, 16}}},
    {hint::needles, "spr_hint_needles", 160, &Keys::attack, {"spr_touch_button_attack", 138},
     xbox_apart("spr_hint_needles_gamepad", "spr_hint_needles_gamepad_xbox"), {{8, 11}, {16, 19}}},
    {hint::wrench, "spr_hint_wrench", 160, &Keys::attack, {"spr_touch_button_attack", 138},
     attack_on_pad, {{4, 16}}},
    {hint::fireball, "spr_hint_fireball", 169, &Keys::attack, {"spr_touch_button_attack", 141},
     attack_on_pad, {{4, 16}}},
    {hint::plasma, "spr_hint_plasma", 169, &Keys::attack, {"spr_touch_button_attack", 141},
     attack_on_pad, {{4, 16}}},
    {hint::shaft, "spr_hint_shaft", 179, &Keys::attack, {"spr_touch_button_attack", 131},
     xbox_apart("spr_hint_shaft_gamepad", "spr_hint_shaft_gamepad_xbox")},
    {hint::modifier_melee, "spr_hint_modifier_melee", 160, &Keys::weapon_modifier,
     {"spr_touch_button_switch_weapon_modifier", 141, "spr_touch_button_1"},
     on_any_pad("spr_hint_modifier_melee_gamepad"), {{4, 6}, {14, 16}, {24, 26}}},
    {hint::modifier_fireball, "spr_hint_modifier_fireball", 160, &Keys::weapon_modifier,
     {"spr_touch_button_switch_weapon_modifier", 141, "spr_touch_button_2"},
     on_any_pad("spr_hint_modifier_fireball_gamepad"), {{4, 6}, {14, 16}, {24, 26}}},
    {hint::modifier_plasma, "spr_hint_modifier_plasma", 160, &Keys::weapon_modifier,
     {"spr_touch_button_switch_weapon_modifier", 141, "spr_touch_button_3"},
     on_any_pad("spr_hint_modifier_plasma_gamepad"), {{4, 6}, {14, 16}, {24, 26}}},
    {hint::teleball, "spr_hint_teleball", 173, &Keys::teleport, {"spr_touch_button_teleport", 137},
     xbox_apart("spr_hint_teleball_gamepad", "spr_hint_teleball_gamepad_xbox"),
     {{7, 9}, {28, 31}, {55, 58}, {76, 78}, {82, 84}}},
    {hint::voidball, "spr_hint_voidball", 173, &Keys::teleport, {"spr_touch_button_teleport", 137},
     xbox_apart("spr_hint_voidball_gamepad", "spr_hint_voidball_gamepad_xbox"), {{8, 11}, {26, 35}}},
    {hint::voidout, "spr_hint_voidout", 173, &Keys::teleport, {"spr_touch_button_teleport", 137},
     xbox_apart("spr_hint_voidout_gamepad", "spr_hint_voidout_gamepad_xbox"), {{9, 20}}},
    {hint::modifier_tele, "spr_hint_modifier_teleport", 173, &Keys::teleport_modifier,
     {"spr_touch_button_switch_teleport_modifier", 137},
     xbox_apart("spr_hint_modifier_teleport_gamepad", "spr_hint_modifier_teleport_gamepad_xbox"),
     {{4, 6}, {14, 16}, {24, 26}}},
    {hint::sorcery, "spr_hint_sorcery", 173, &Keys::sorcery, {"spr_touch_button_sorcery", 137},
     {"spr_hint_sorcery_gamepad_playstation", "spr_hint_sorcery_gamepad_xbox",
      "spr_hint_sorcery_gamepad_generic", "spr_hint_sorcery_gamepad_universal"},
     {{10, 13}}},
    {hint::map, "spr_hint_map", 156, &Keys::map, {"spr_touch_button_map", 142},
     {"spr_hint_map_gamepad_playstation", "spr_hint_map_gamepad_xbox",
      "spr_hint_map_gamepad_generic", "spr_hint_map_gamepad_universal"},
     {{8, 11}}},
};

void darken(double x, double y, double width, double height) {
  draw::pane(x, y, x + width - 1, y + height - 1, color::black, 0.075);
}
void draw_narrow_band() { darken(-80, 152, 480, 16); }
void draw_wide_band() { darken(-80, 146, 480, 28); }

// How much has been done of what it takes.
void draw_share(double share) {
  constexpr double half = 12, top = hint_y + 10;
  draw::pane(hint_x - half - 1, top - 1, hint_x + half, top + 2, color::dark_gray);
  draw::pane(hint_x - half, top, hint_x - half + std::round(share * (2 * half - 1)), top + 1, color::white);
}

// Whatever is pressed helps: keys without a letter go up and down all over the keyboard.
void draw_hammered_keys() {
  for (int key = -3; key <= 3; ++key)
    draw_key("<>", hint_x + 17 * key, hint_y - 2 + chance::whole(0, 1), chance::one_in(2));
}

void draw_panic(double frame) {
  draw_wide_band();
  if (const auto* player = first<PlayerObject>()) draw_share(std::min(1.0, player->panic_times / PlayerObject::panic_that_frees));
  const Device hand = device_in_hand();
  if (hand == Device::keyboard_and_mouse) return draw_hammered_keys();
  draw::sprite(hand == Device::gamepad ? Sprite("spr_hint_panic_gamepad") : "spr_hint_panic_mobile", frame,
               hint_x + chance::whole(0, 1), hint_y + chance::whole(0, 1));
}

void draw_use(const Hints& hints) {
  constexpr PadPictures pictures{"spr_hint_interact_gamepad_playstation", "spr_hint_interact_gamepad_xbox",
                                 "spr_hint_interact_gamepad_generic", "spr_hint_interact_gamepad_universal"};
  draw_wide_band();
  if (hints.shows_hold) draw_share(hints.frame[hint::use] / hold_frames);
  switch (device_in_hand()) {
    case Device::keyboard_and_mouse: return draw_key(control_keys().use, hint_x, hint_y, true);
    case Device::gamepad: return draw::sprite(pictures.of_this_pad(), 0, hint_x, hint_y);
    case Device::fingers: return draw_mobile_hint_static("spr_touch_button_use", hint_x, hint_y);
  }
}

void draw_sneak(double frame) {
  draw_narrow_band();
  if (device_in_hand() != Device::keyboard_and_mouse)
    return draw::sprite("spr_hint_sneaking_gamepad", frame, hint_x, hint_y);
  draw_key(control_keys().sneak, 136, hint_y, true);
  draw::sprite("spr_hint_sneaking", frame, hint_x, hint_y);
}

void draw_sacrifice() {
  const bool has_key = device_in_hand() == Device::keyboard_and_mouse;
  if (!has_key)
    draw_mobile_hint_static("spr_touch_button_sacrifice", 272, 207, {.symbol_scale = 0.25, .plate_scale = 0.25});
  darken(248, 200, 72, 16);
  if (has_key) draw_key(control_keys().sacrifice, 272, 208, true);
  draw::sprite("spr_hint_sacrifice_mobile", 0, 260, 200);
  const draw::Keep keep;
  draw::set_color(color::red);
  draw::text(288, 205, "13");  // the health that it costs
}

void draw_on_pad(const HintPicture& hint, double frame) {
  draw_narrow_band();
  draw::sprite(hint.picture, frame, hint_x, hint_y);
  draw::sprite(hint.pad.of_this_pad(), frame, hint_x, hint_y);
}

void draw_with_key(const HintPicture& hint, double frame) {
  draw_wide_band();
  draw::sprite(hint.picture, frame, hint.picture_x, hint_y);
  draw_key(control_keys().*hint.key, hint.button.x, hint_y, hint.is_pressed(frame));
}

void draw_with_touch_button(const HintPicture& hint, double frame) {
  if (hint.hint != hint::run) draw_wide_band();
  const Sprite symbol = hint.button.shown();
  if (!hint.is_played()) draw_mobile_hint_static(symbol, hint.button.x, hint_y);
  draw::sprite(hint.picture, frame, hint.picture_x, hint_y);
  if (hint.is_played()) draw_mobile_hint_animated(symbol, hint.button.x, hint_y, hint.is_pressed(frame));
}

}  // namespace

void draw_tutorial_hint(const Hints& hints) {
  const int current = hints.hint_current;
  if (current == hint::none) return;
  const double frame = hints.frame[current];
  switch (current) {
    case hint::panic: return draw_panic(frame);
    case hint::use: return draw_use(hints);
    case hint::sneak: return draw_sneak(frame);
    case hint::sacrifice: return draw_sacrifice();
  }
  for (const HintPicture& picture : hint_pictures) {
    if (picture.hint != current) continue;
    switch (device_in_hand()) {
      case Device::keyboard_and_mouse: return draw_with_key(picture, frame);
      case Device::gamepad: return draw_on_pad(picture, frame);
      case Device::fingers: return draw_with_touch_button(picture, frame);
    }
  }
}
