#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/clock.h"
#include "runtime/value.h"

// What the loop and the scenario runner tell the senses. The game never includes this.
//
// Real devices and scenarios feed the same functions, so that a scenario's key press takes the road of a real one.
namespace machine {

enum class Screen {
  window,     // a real window
  offscreen,  // the same pictures without one
  none,       // every draw call's rules, but no pixel
  measured,   // whatever the program does for a window, handed to nobody: what it costs without the driver's part
};

struct Start {
  Screen screen = Screen::window;
  bool silent = false;        // no sound device; sounds still last their time
  bool virtual_time = false;  // time passes only by advance()
  bool service = true;        // the local stand-in for the distribution service, or none
  std::string title;
  std::string save_folder;  // absolute; empty for the user's own
  std::string data_folder;  // where the shipped content lies; empty: found beside the program
  std::vector<std::string> room_folders;  // with rooms that aren't shipped
  double window_width = 960, window_height = 720;
  double display_width = 1920, display_height = 1080;  // of the display that a screen without a window pretends
};

void start(const Start& start);  // devices, files and clock, in a state as if nothing had run before
void stop();

// Once a frame, in this order.
void begin_frame();  // reads the devices; edges, text and asynchronous answers of this frame are then known
void end_frame();    // shows the picture, lets sound and time pass, waits for the next frame

// Answers that arrived since the last frame, in their order.
struct Answer {
  enum class Kind { dialog, system, service } kind;
  RecordRef record;
};
std::vector<Answer> take_answers();
void answer(Answer::Kind kind, RecordRef record);

namespace time {
void advance(double seconds);  // virtual time only
void set_date(const clock_time::Date& date);
}  // namespace time

namespace input {
void key(int code, bool down);
void key_repeats(int code);  // held until the keyboard typed it again: no new press, but Backspace deletes on
void text(std::string_view typed);
void mouse_move(double gui_x, double gui_y, bool by_hand = true);  // or by the system
void mouse_button(int button, bool down);  // a wheel step is a press
void finger(int finger, bool down, double gui_x, double gui_y);  // down again moves it
void pad_found(int slot, std::string description);
void pad_lost(int slot);
void pad_button(int slot, int button, bool down);
void pad_axis(int slot, int axis, double value);
void pad_hat(int slot, int bits);
void player_left();
}  // namespace input

namespace dialogs {
// Without a window boxes are logged, close in the next frame, and questions answer no unless told otherwise.
void answer_questions(bool yes);
const std::vector<std::string>& shown();  // the texts of all boxes so far
}  // namespace dialogs

// The local stand-in for the distribution service.
namespace service {
void refuse(bool refuses);  // answers that take time tell of a failure from now on
void request_screenshot();  // as if the player had pressed the service's key
}  // namespace service

// The picture of a frame. The loop calls these around the draw events.
namespace picture {
void begin_room();  // into the application surface, through the view
void end_room();    // the surface onto the window
void begin_gui();   // GUI units, straight onto the finished picture
void end_gui();
bool save_window(std::string_view absolute_path);  // the last finished frame, PNG
void look_away(bool away);  // frames that nobody sees cost no pixels; what is drawn for later frames still is
struct Pixel {
  int red, green, blue;
};
Pixel pixel(double gui_x, double gui_y);  // of the last finished frame
void particle_systems(void (*visit)(double depth, std::uint32_t key));  // those that are drawn with the room
void draw_particles(std::uint32_t key);
void lose_surfaces();  // as graphics drivers do at times; their owners make them again
}  // namespace picture

}  // namespace machine
