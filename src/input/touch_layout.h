#pragma once

#include <map>
#include <string>
#include <string_view>

#include "input/touch_button.h"

// How the player has arranged the controls of a level: what differs from the usual, as it stands in a file and is
// passed on from player to player.
//
//   {"buttons": {"run_button": {"x": 20, "y": -10, "scale": 150}},    scale in percent
//    "joysticks": {"joystick_movement": {"x": 70, "y": 160}},         the place itself
//    "all_buttons_color": 255,
//    "resolution_reference": {"width": 1280, "height": 960}}          of the window that a copy was made in
//
// A layout from a window of another shape keeps each button where it was on that screen.
struct TouchLayout {
  std::map<std::string, TouchButtonUserPreferences> buttons;  // by their id
  Position joystick;                                          // away from its usual place
  Color color = color::red;

  TouchButtonUserPreferences place_of(const TouchButton& button) const;
};

// Members of the wrong kind count as missing. Without an object in it the text gives the usual layout, and `error`
// tells what is wrong.
TouchLayout read_touch_layout(std::string_view text, std::string* error = nullptr);

enum class CopyFor { this_device, others };
std::string write_touch_layout(const TouchLayout& layout, CopyFor whom = CopyFor::this_device);

// The file of this player. Without one, or with one that can't be read, the layout is the usual one.
inline constexpr const char* touch_layout_path = "config/nocthera_touch_buttons.nconf";
TouchLayout load_touch_layout();
[[nodiscard]] bool save_touch_layout(std::string_view text);
