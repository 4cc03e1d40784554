#pragma once

// What the player looks at: the level, or something before it that takes their input. The further down in this list,
// the further in front.
enum class Screen {
  level,
  film,  // logos, credits, statistics at the end of a run: the player can only go on
  language,
  main_menu,
  workshop,
  death,
  pause,
  save_menu,
  touch_layout,  // the editor of the on-screen controls
  level_end,
  help,
  console
};
Screen screen_in_front();
bool is_up(Screen screen);  // perhaps behind others

// Whoever shows a screen says here when it is up:
//   const ScreenShown main_menu(Screen::main_menu, [] { return exists<MenuObject>(); });
class ScreenShown {
 public:
  ScreenShown(Screen screen, bool (*is_up)());
};
