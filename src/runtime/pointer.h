#pragma once

// The mouse and fingers. A left press of the mouse is also finger 0.
namespace mouse {
enum Button : int { left = 1, right = 2, middle = 3, side1 = 4, side2 = 5, wheel_up = 6, wheel_down = 7, any = 8 };
inline constexpr const char* names[] = {"left", "right", "middle", "side1", "side2", "wheel_up", "wheel_down"};

double x();  // in the room
double y();
double gui_x();  // in GUI units; beyond 0 and 320 in the margins
double gui_y();
bool moved();  // in this frame, by the player's hand
bool pressed(int button);  // the wheel too, for one frame
bool held(int button);
bool released(int button);
void clear();

void show_system_cursor(bool shown);
}  // namespace mouse

namespace touch {
inline constexpr int fingers = 10;

// A tap that begins and ends within one frame counts as pressed, held and released in it.
bool pressed(int finger);
bool held(int finger);
bool released(int finger);
double gui_x(int finger);
double gui_y(int finger);
bool from_mouse(int finger);  // the mouse stands in for it
}  // namespace touch
