// Alone in its folder, and so compiled alone: X11 has types and macros by the names of ours.
#include "runtime/platform/x11_truth.h"

#include <SDL.h>
#include <SDL_syswm.h>
#include <X11/Xlib.h>

#include <string>

#include "runtime/dialog.h"

namespace {

std::optional<SDL_SysWMinfo> of_x11(SDL_Window* window) {
  SDL_SysWMinfo about;
  SDL_VERSION(&about.version);
  if (!SDL_GetWindowWMInfo(window, &about) || about.subsystem != SDL_SYSWM_X11) return std::nullopt;
  return about;
}

}  // namespace

std::optional<std::pair<int, int>> x11_truth::size_in(const SDL_Event& event, SDL_Window* window) {
  const auto ours = of_x11(window);
  if (event.type != SDL_SYSWMEVENT || !ours) return std::nullopt;
  const XEvent& told = event.syswm.msg->msg.x11.event;
  if (told.type != ConfigureNotify || told.xconfigure.window != ours->info.x11.window) return std::nullopt;
  return std::pair(told.xconfigure.width, told.xconfigure.height);
}

void x11_truth::find_mouse(SDL_Window* window, SDL_Point& mouse) {
  const auto ours = of_x11(window);
  ::Window root, child;
  int root_x, root_y;
  unsigned buttons;
  if (ours)
    XQueryPointer(ours->info.x11.display, ours->info.x11.window, &root, &child, &root_x, &root_y, &mouse.x, &mouse.y,
                  &buttons);
}

void x11_truth::outlive_refusals() {
  XSetErrorHandler([](Display* display, XErrorEvent* refusal) {
    char why[128];
    XGetErrorText(display, refusal->error_code, why, sizeof why);
    debug::log(std::string("The display refuses a request: ") + why);
    return 0;
  });
}

void x11_truth::begin_black(SDL_Window* window) {
  if (const auto ours = of_x11(window))
    XSetWindowBackground(ours->info.x11.display, ours->info.x11.window, 0);  // the number of black on today's screens
}
