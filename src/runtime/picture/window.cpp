#include "runtime/window.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <exception>
#include <memory>
#include <optional>
#include <string>
#include <utility>

#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/machine.h"
#include "runtime/picture/card.h"
#include "runtime/picture/frame.h"
#include "runtime/picture/fonts.h"
#include "runtime/picture/painter.h"
#include "runtime/picture/particles.h"
#include "runtime/picture/prefetch.h"
#include "runtime/picture/screen.h"
#include "runtime/platform/window.h"
#include "runtime/room.h"

namespace {

// What stands in for a window where there is none.
struct Pretended {
  double width = 960, height = 720, display_width = 1920, display_height = 1080;
};

struct Screen {
  std::string title;
  std::unique_ptr<picture::Window> real;
  Pretended pretended;
  bool reads_ahead = false;
  bool full_screen = false, keyboard = false;
  // A new room asks for several sizes in one frame: the real window takes the last one, so that it doesn't flicker.
  std::optional<std::pair<int, int>> asked_size;
  bool asked_to_center = false;
  double gui_width = 320, gui_height = 240;
};
// Never taken down at the program's exit: when the display is lost, the system's library exits in the middle of a frame,
// and a window that is closed then waits for the display for ever.
Screen& state = *new Screen;

// Window pixels for a GUI unit.
double gui_scale() { return std::min(window::width() / state.gui_width, window::height() / state.gui_height); }

// Boxes are the game's own: those of desktops are wider than the screen, hold back whoever closes the window, or are
// missing.
bool answer_to(const std::string& text, picture::Card::Kind kind) {
  picture::Card card(text, kind);
  const auto answer_at = [&](double x, double y) {
    return card.answer_at(window::gui_left() + x / gui_scale(), window::gui_top() + y / gui_scale());
  };
  picture::painter.look_away(false);
  const picture::Window::Question question{[&] { card.paint(gui_scale()); }, answer_at};
  bool answer = state.real->wait_for_answer(question);
  while (answer && card.turn_page()) answer = state.real->wait_for_answer(question);
  return answer;
}

}  // namespace

namespace window {

HoldsMouse::HoldsMouse(bool (*wanted)()) { wanted_ = wanted; }

double width() {
  if (state.real) return state.real->width();
  return state.full_screen ? state.pretended.display_width : state.pretended.width;
}
double height() {
  if (state.real) return state.real->height();
  return state.full_screen ? state.pretended.display_height : state.pretended.height;
}

void resize(double width, double height) {
  if (state.full_screen || !(width >= 1 && height >= 1)) return;
  state.asked_size = {int(width), int(height)};
  state.pretended.width = std::floor(width);
  state.pretended.height = std::floor(height);
}
void center() { state.asked_to_center = true; }

void set_full_screen(bool full_screen) {
  state.full_screen = full_screen;
  if (state.real) state.real->set_full_screen(full_screen);
}
bool full_screen() { return state.full_screen; }

double display_width() { return state.real ? state.real->display_width() : state.pretended.display_width; }
double display_height() { return state.real ? state.real->display_height() : state.pretended.display_height; }

void set_title(std::string_view title) {
  if (state.real) state.real->set_title(std::string(title));
}
void keep_awake(bool awake) {
  if (state.real) state.real->keep_awake(awake);
}

void set_gui_size(double width, double height) {
  if (!(width >= 1 && height >= 1)) return;
  state.gui_width = width;
  state.gui_height = height;
}
double gui_width() { return state.gui_width; }
double gui_height() { return state.gui_height; }
double gui_left() { return (state.gui_width - width() / gui_scale()) / 2; }
double gui_top() { return (state.gui_height - height() / gui_scale()) / 2; }
double gui_right() { return state.gui_width - gui_left(); }
double gui_bottom() { return state.gui_height - gui_top(); }

}  // namespace window

namespace screen {

void start(const machine::Start& start) {
  stop();
  state.title = start.title;
  state.pretended = {start.window_width, start.window_height, start.display_width, start.display_height};
  std::unique_ptr<picture::Device> device;
  if (start.screen == machine::Screen::window) {
    state.real = std::make_unique<picture::Window>(start.title, start.window_width, start.window_height);
    device = picture::make_gl_device(state.real->make_context());
  } else if (start.screen == machine::Screen::offscreen) {
    auto context = picture::make_offscreen_context();
    if (!context) throw Error("This machine can't draw pictures without a window: it has no EGL with OpenGL ES 3.");
    device = picture::make_gl_device(std::move(context));
  } else {
    device = picture::make_null_device(start.screen == machine::Screen::measured);
  }
  state.reads_ahead = start.screen == machine::Screen::window || start.screen == machine::Screen::measured;
  picture::painter.start(std::move(device));
  frame::start();
}

void stop() {
  frame::stop();
  picture::forget_particles();
  picture::forget_fonts();
  picture::forget_prefetches();
  picture::painter.start(picture::make_null_device(false));
  state.real.reset();
  state = Screen();
}

void pump() {
  const auto size = std::exchange(state.asked_size, std::nullopt);
  const bool center = std::exchange(state.asked_to_center, false);
  if (!state.real) return;
  state.real->hold_mouse(state.full_screen && window::HoldsMouse::now());
  state.real->pump({window::gui_left(), window::gui_top(), gui_scale()});
  picture::painter.look_away(!state.real->is_seen());
  // Only now it is known whether the desktop has maximised it.
  if (size) state.real->resize(size->first, size->second);
  if (center) state.real->center();
}

void show() {
  frame::finish();
  if (state.reads_ahead) picture::prefetch_some();
}

Place room_place(double gui_x, double gui_y) {
  const frame::Area area = frame::shown_area();
  const double pixel_x = (gui_x - window::gui_left()) * gui_scale(), pixel_y = (gui_y - window::gui_top()) * gui_scale();
  // Shares of the application surface, counted from its middle.
  const double across = (pixel_x - area.left) / area.width - 0.5;
  const double down = (pixel_y - area.top) / area.height - 0.5;
  if (!view::enabled) return {(across + 0.5) * room::width(), (down + 0.5) * room::height()};
  const picture::Turn back(-view::angle);
  const double x = across * view::width, y = down * view::height;
  return {view::x + view::width / 2 + back.x(x, y), view::y + view::height / 2 + back.y(x, y)};
}

void show_cursor(bool shown) {
  if (state.real) SDL_ShowCursor(shown ? SDL_ENABLE : SDL_DISABLE);
}
void show_keyboard(bool shown) {
  state.keyboard = shown;
  // Desktops take text all the time; a system with an on-screen keyboard shows it on request.
  if (state.real && SDL_HasScreenKeyboardSupport()) shown ? SDL_StartTextInput() : SDL_StopTextInput();
}
bool keyboard_shown() { return state.keyboard; }
void light_pad(int slot, Color color) {
  if (state.real) state.real->light_pad(slot, color);
}

bool has_window() { return state.real != nullptr; }
bool reads_ahead() { return state.reads_ahead; }
void message_box(const std::string& text) {
  if (!state.real) return;
  try {
    answer_to(text, picture::Card::Kind::tells);
  } catch (const std::exception& refusal) {  // it may be the graphics driver's refusal that is to be told
    debug::log(refusal.what());
    system_box(state.title, text);
  }
}
bool question_box(const std::string& text) { return state.real && answer_to(text, picture::Card::Kind::asks); }
void keep_clipboard(double seconds) {
  if (state.real) state.real->keep_clipboard(seconds);
}
bool set_clipboard(const std::string& text) { return state.real && SDL_SetClipboardText(text.c_str()) == 0; }
std::optional<std::string> clipboard() {
  if (!state.real) return std::nullopt;
  SDL_ClearError();  // an empty text may be the clipboard's or a failure
  char* text = SDL_GetClipboardText();
  const std::string copy = text ? text : "";
  SDL_free(text);
  if (copy.empty() && *SDL_GetError()) return std::nullopt;
  return copy;
}
void system_box(const std::string& title, std::string text) {
  constexpr std::size_t readable = 80;  // the box is as wide as its longest line, be it wider than the display
  for (std::size_t i = 0, line = 0; i < text.size(); ++i) {
    if (text[i] == ' ' && i - line >= readable) text[i] = '\n';
    if (text[i] == '\n') line = i;
  }
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, title.c_str(), text.c_str(), nullptr);
}

}  // namespace screen
