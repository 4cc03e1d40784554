#pragma once

#include <optional>
#include <string>

#include "runtime/color.h"

namespace machine {
struct Start;
}

// The window (or what stands in for it) as the rest of the runtime layer's inside sees it. machine::start(),
// stop(), begin_frame() and end_frame() call these; all of them are harmless before start() and after stop().
namespace screen {

void start(const machine::Start& start);  // also chooses between a window, a picture without one, and none
void stop();

// Tells machine::input what happened to the real window since the last call: keys, text, mouse, fingers, pads
// and the player's leaving. Without a real window nothing happens.
void pump();

// The end of a frame: the finished picture becomes visible. Never waits for the display.
void show();

// Where the GUI layer's units lie in the room (through the application surface and the view). Input is told in
// GUI units; this answers mouse::x() and mouse::y().
struct Place {
  double x, y;
};
Place room_place(double gui_x, double gui_y);

// Devices that belong to the window. They do nothing without one.
void show_cursor(bool shown);
void show_keyboard(bool shown);
bool keyboard_shown();
void light_pad(int slot, Color color);

// Boxes, which work while the loop stands still. Without a real window there are none.
bool has_window();
bool reads_ahead();  // pictures come before they are drawn; scenes that draw only read what they show
void message_box(const std::string& text);
bool question_box(const std::string& text);
bool set_clipboard(const std::string& text);
void keep_clipboard(double seconds);
std::optional<std::string> clipboard();

// The system's own box, for whoever can't see the game's.
void system_box(const std::string& title, std::string text);

}  // namespace screen
