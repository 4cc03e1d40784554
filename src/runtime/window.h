#pragma once

#include <string_view>

namespace window {
double width();
double height();
void resize(double width, double height);  // nothing while full screen
void center();
void set_full_screen(bool full_screen);
bool full_screen();
double display_width();  // what panels and the window's frame leave of it
double display_height();
void set_title(std::string_view title);
void keep_awake(bool awake);  // no power saving of the display

// Says when the mouse may not leave the full screen for another one beside it:
//   const window::HoldsMouse holds_mouse(level_is_played);
class HoldsMouse {
 public:
  explicit HoldsMouse(bool (*wanted)());
  static bool now() { return wanted_ && wanted_(); }

 private:
  static inline bool (*wanted_)() = nullptr;
};

// Lost the focus, or was sent to the background, since the last frame.
bool left_by_player();

bool save(std::string_view path);  // the last finished picture with its GUI, PNG into the save directory

// The size of the GUI layer, scaled uniformly and centred; 320 by 240 at first.
void set_gui_size(double width, double height);
double gui_width();
double gui_height();
// The window's edges in GUI units: left and top are 0 or below.
double gui_left();
double gui_top();
double gui_right();
double gui_bottom();
}  // namespace window
