#include "runtime/platform/window.h"

#include <SDL.h>

#include <algorithm>
#include <csignal>
#include <string_view>
#include <utility>

#include "runtime/error.h"
#include "runtime/platform/pads.h"
#include "runtime/platform/x11_truth.h"

namespace picture {
namespace {

bool is_seen(SDL_Window* window) { return !(SDL_GetWindowFlags(window) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN)); }

class WindowContext : public GlContext {
 public:
  explicit WindowContext(SDL_Window* window) : window_(window), context_(SDL_GL_CreateContext(window)) {
    if (!context_) throw Error(std::string("The window has no OpenGL: ") + SDL_GetError());
    SDL_GL_SetSwapInterval(0);  // the clock paces the frames
  }
  ~WindowContext() override { SDL_GL_DeleteContext(context_); }

  bool is_seen() const override { return ::picture::is_seen(window_); }
  void show() override { SDL_GL_SwapWindow(window_); }

 private:
  SDL_Window* window_;
  SDL_GLContext context_;
};

SDL_Window* open(const char* title, double width, double height, bool embedded) {
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK,
                      embedded ? SDL_GL_CONTEXT_PROFILE_ES : SDL_GL_CONTEXT_PROFILE_CORE);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, embedded ? 0 : 3);
  SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
  SDL_Window* window =
      SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(width), int(height),
                       SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (!window) return nullptr;
  // Some drivers offer the window but not the context.
  if (SDL_GLContext tried = SDL_GL_CreateContext(window)) {
    SDL_GL_DeleteContext(tried);
    return window;
  }
  SDL_DestroyWindow(window);
  return nullptr;
}

int display_of(SDL_Window* window) { return std::max(0, SDL_GetWindowDisplayIndex(window)); }

// Where the inside of a window may lie on its display, in units of the desktop.
SDL_Rect free_area(SDL_Window* window) {
  SDL_Rect area{};
  if (SDL_GetDisplayUsableBounds(display_of(window), &area) != 0 || area.w <= 0 || area.h <= 0)
    SDL_GetDisplayBounds(display_of(window), &area);
  int top = 0, left = 0, bottom = 0, right = 0;
  SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
  // Wayland tells neither of panels nor of frames; this is what they take on most desktops.
  if (SDL_GetCurrentVideoDriver() == std::string_view("wayland")) bottom = 80;
  return {area.x + left, area.y + top, area.w - left - right, area.h - top - bottom};
}

// Where the library finds no display it plays on without one, unless somebody wants just that.
bool draws_for_nobody() {
  const std::string_view driver = SDL_GetCurrentVideoDriver();
  return !SDL_getenv("SDL_VIDEODRIVER") && (driver == "offscreen" || driver == "dummy" || driver == "evdev");
}

// Closing the terminal that the game was started from ends it like closing its window, unless it should outlive that.
void end_with_terminal() {
  if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

}  // namespace

Window::Window(const std::string& title, double width, double height) {
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "0");
  SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
  x11_truth::outlive_refusals();
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 || draws_for_nobody()) throw Error("There is no display to play on");
  end_with_terminal();
  SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_JOYSTICK);  // without pads the game is played all the same
  window_ = open(title.c_str(), width, height, true);
  if (!window_) window_ = open(title.c_str(), width, height, false);
  if (!window_)
    throw Error(std::string("The graphics driver offers neither OpenGL ES 3.0 nor OpenGL 3.3: ") + SDL_GetError());
  x11_truth::begin_black(window_);
  SDL_EventState(SDL_SYSWMEVENT, SDL_ENABLE);  // for the window's true size
  SDL_StartTextInput();
  SDL_SetCursor(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_CROSSHAIR));  // it only shows to who points at pixels
  pads_ = std::make_unique<Pads>();
  SDL_PumpEvents();  // the desktop tells how wide the window's frame is, before the game chooses a size
}

Window::~Window() {
  if (clipboard_seconds_ > 0 && !killed_) hand_out_clipboard();
  pads_.reset();
  SDL_DestroyWindow(window_);
  SDL_QuitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_JOYSTICK | SDL_INIT_VIDEO);
}

std::unique_ptr<GlContext> Window::make_context() { return std::make_unique<WindowContext>(window_); }

int Window::width() const {
  int width = 0;
  SDL_GL_GetDrawableSize(window_, &width, nullptr);
  return std::max(1, width);
}
int Window::height() const {
  int height = 0;
  SDL_GL_GetDrawableSize(window_, nullptr, &height);
  return std::max(1, height);
}
int Window::display_width() const { return int(free_area(window_).w * fineness()); }
int Window::display_height() const { return int(free_area(window_).h * fineness()); }

double Window::fineness() const { return double(width()) / std::max(1, size_in_units().first); }

std::pair<int, int> Window::size_in_units() const {
  int width = 0, height = 0;
  SDL_GetWindowSize(window_, &width, &height);
  return {width, height};
}

bool Window::is_sized_by_desktop() const {
  return refused_ || SDL_GetWindowFlags(window_) & (SDL_WINDOW_FULLSCREEN_DESKTOP | SDL_WINDOW_MAXIMIZED);
}

void Window::resize(int width, int height) {
  if (is_sized_by_desktop()) return;
  const double fineness = this->fineness();
  ask_for_size(int(width / fineness), int(height / fineness));
}

void Window::ask_for_size(int width, int height) {
  SDL_SetWindowSize(window_, width, height);
  asked_at_ = SDL_GetTicks();
}

// A tiled window keeps its size, whatever is asked for. Without this the game would draw into a part of it.
void Window::accept_true_size() {
  constexpr Uint32 patience = 300;  // a busy desktop may still be about to grant it
  if (!true_size_ || SDL_GetTicks() - asked_at_ < patience) return;
  const std::pair<int, int> size = *std::exchange(true_size_, std::nullopt);
  if (size == size_in_units() || SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP) return;
  SDL_SetWindowSize(window_, size.first, size.second);
  refused_ = true;
}

void Window::center() {
  if (is_sized_by_desktop()) return;
  const SDL_Rect area = free_area(window_);
  const auto [width, height] = size_in_units();
  SDL_SetWindowPosition(window_, area.x + std::max(0, area.w - width) / 2, area.y + std::max(0, area.h - height) / 2);
}

void Window::set_full_screen(bool full_screen) {
  if (full_screen == bool(SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP)) return;
  if (full_screen) {
    was_maximised_ = SDL_GetWindowFlags(window_) & SDL_WINDOW_MAXIMIZED;
    windowed_size_ = is_sized_by_desktop() ? std::nullopt : std::optional(size_in_units());
    // Where no window manager does it, the window has to cover the display by itself.
    if (SDL_Rect display; windowed_size_ && SDL_GetDisplayBounds(display_of(window_), &display) == 0) {
      ask_for_size(display.w, display.h);
      SDL_SetWindowPosition(window_, display.x, display.y);
    }
  } else if (was_maximised_) {
    SDL_MaximizeWindow(window_);  // first, or the library would have the desktop undo it
  }
  SDL_SetWindowFullscreen(window_, full_screen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
  if (full_screen) return;
  SDL_PumpEvents();  // the window has its frame again
  if (!windowed_size_) return;
  ask_for_size(windowed_size_->first, windowed_size_->second);
  center();
}

void Window::set_title(const std::string& title) { SDL_SetWindowTitle(window_, title.c_str()); }

bool Window::is_seen() const { return ::picture::is_seen(window_); }

void Window::keep_awake(bool awake) {
  keeps_awake_ = awake;
  awake && is_seen() ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

void Window::hold_mouse(bool held) { SDL_SetWindowMouseGrab(window_, held ? SDL_TRUE : SDL_FALSE); }

void Window::light_pad(int slot, Color color) { pads_->light(slot, color); }

}  // namespace picture
