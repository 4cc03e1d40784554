#include "runtime/platform/window.h"

#include <SDL.h>
#include <epoxy/gl.h>

#include "runtime/error.h"
#include "runtime/platform/pads.h"

namespace picture {
namespace {

class WindowContext : public GlContext {
 public:
  explicit WindowContext(SDL_Window* window) : window_(window), context_(SDL_GL_CreateContext(window)) {
    if (!context_) throw Error(std::string("The window has no OpenGL: ") + SDL_GetError());
    SDL_GL_SetSwapInterval(0);  // the clock paces the frames
  }
  ~WindowContext() override { SDL_GL_DeleteContext(context_); }

  void present(unsigned framebuffer, int width, int height) override {
    glBindFramebuffer(GL_READ_FRAMEBUFFER, framebuffer);
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, 0);
    glBlitFramebuffer(0, 0, width, height, 0, height, width, 0, GL_COLOR_BUFFER_BIT, GL_NEAREST);
    SDL_GL_SwapWindow(window_);
  }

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

SDL_DisplayMode display_of(SDL_Window* window) {
  SDL_DisplayMode mode{};
  SDL_GetDesktopDisplayMode(std::max(0, SDL_GetWindowDisplayIndex(window)), &mode);
  return mode;
}

}  // namespace

Window::Window(const std::string& title, double width, double height) : title_(title) {
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "0");
  SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
    throw Error(std::string("There is no display to play on: ") + SDL_GetError());
  SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_JOYSTICK);  // without pads the game is played all the same
  window_ = open(title.c_str(), width, height, true);
  if (!window_) window_ = open(title.c_str(), width, height, false);
  if (!window_) throw Error(std::string("The window has no OpenGL: ") + SDL_GetError());
  SDL_StartTextInput();
  SDL_SetCursor(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_CROSSHAIR));  // it only shows to who points at pixels
  pads_ = std::make_unique<Pads>();
}

Window::~Window() {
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
int Window::display_width() const { return display_of(window_).w; }
int Window::display_height() const { return display_of(window_).h; }

void Window::resize(int width, int height) {
  if (SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP) return;
  // Windows are sized in the desktop's units, which on fine displays are larger than pixels.
  int units = 1;
  SDL_GetWindowSize(window_, &units, nullptr);
  const double fineness = double(this->width()) / std::max(1, units);
  SDL_SetWindowSize(window_, int(width / fineness), int(height / fineness));
}

void Window::center() {
  if (SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP) return;
  SDL_SetWindowPosition(window_, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED);
}

void Window::set_full_screen(bool full_screen) {
  if (full_screen == bool(SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP)) return;
  SDL_Rect display;
  if (full_screen) {
    // Where no window manager does it, the window has to cover the display by itself.
    SDL_GetWindowSize(window_, &windowed_width_, &windowed_height_);
    if (SDL_GetDisplayBounds(std::max(0, SDL_GetWindowDisplayIndex(window_)), &display) == 0) {
      SDL_SetWindowSize(window_, display.w, display.h);
      SDL_SetWindowPosition(window_, display.x, display.y);
    }
  }
  SDL_SetWindowFullscreen(window_, full_screen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
  if (full_screen) return;
  SDL_SetWindowSize(window_, windowed_width_, windowed_height_);
  center();
}

void Window::set_title(const std::string& title) {
  title_ = title;
  SDL_SetWindowTitle(window_, title.c_str());
}

void Window::keep_awake(bool awake) { awake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver(); }

bool Window::message_box(const std::string& text) {
  return SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, title_.c_str(), text.c_str(), window_) == 0;
}

std::optional<bool> Window::question_box(const std::string& text) {
  const SDL_MessageBoxButtonData buttons[] = {{SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT, 0, "No"},
                                              {SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT, 1, "Yes"}};
  const SDL_MessageBoxData box{SDL_MESSAGEBOX_INFORMATION, window_, title_.c_str(), text.c_str(), 2, buttons, nullptr};
  int answer = 0;
  if (SDL_ShowMessageBox(&box, &answer) != 0) return std::nullopt;
  return answer == 1;
}

bool Window::wait_for_answer(const std::function<void()>& paint) {
  if (closed_) return false;
  paint();
  SDL_Event event;
  while (SDL_WaitEvent(&event)) {
    if (event.type == SDL_QUIT) {
      SDL_PushEvent(&event);  // for the game, which ends with its next frame
      closed_ = true;
      return false;
    }
    if (event.type == SDL_MOUSEBUTTONDOWN || event.type == SDL_FINGERDOWN) return true;
    if (event.type == SDL_KEYDOWN && event.key.repeat == 0) {
      const SDL_Keycode key = event.key.keysym.sym;
      if (key == SDLK_ESCAPE) return false;
      if (key == SDLK_RETURN || key == SDLK_KP_ENTER || key == SDLK_SPACE) return true;
    }
    if (event.type == SDL_WINDOWEVENT) paint();
  }
  return false;
}

void Window::light_pad(int slot, Color color) { pads_->light(slot, color); }

}  // namespace picture
