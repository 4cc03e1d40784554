#pragma once

#include <string_view>

namespace window {
double width();
double height();
void resize(double width, double height);  // nothing while full screen
void center();
void set_full_screen(bool full_screen);
bool full_screen();
double display_width();
double display_height();
void set_title(std::string_view title);
void keep_awake(bool awake);  // no power saving of the display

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
