#pragma once

#include <array>

#include "input/touch_button.h"

// One of the buttons of a level, as they stand before the player rearranges them.
struct LevelButton {
  enum class When { always, map_is_open, advanced_buttons, developer_mode, quick_command };

  const char* id;
  TouchButton::Anchor anchor;
  double x, y, size_factor;
  Sprite symbol;
  void (*press)();
  void (*release)() = nullptr;
  bool (*is_lit)(const TouchButton& button) = nullptr;
  When when = When::always;  // it is there

  bool is_wanted() const;    // by the preferences
  TouchButton make() const;  // without its actions
};
extern const std::array<LevelButton, 21> level_buttons;
