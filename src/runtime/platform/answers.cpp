#include <SDL.h>

#include "runtime/dialog.h"
#include "runtime/platform/pads.h"
#include "runtime/platform/window.h"

namespace picture {

bool Window::wait_for_answer(const Question& question) {
  if (closed_) return false;
  const int cursor = SDL_ShowCursor(SDL_ENABLE);
  hold_mouse(false);
  question.paint();
  std::optional<bool> answer;
  SDL_Event event;
  while (!answer && !closed_ && SDL_WaitEvent(&event)) {
    note(event);  // or whatever goes up meanwhile would stay down for the game
    answer = answer_in(event, question);
    const bool is_new_pad = event.type == SDL_JOYDEVICEADDED || event.type == SDL_JOYDEVICEREMOVED;
    if (event.type == SDL_WINDOWEVENT || is_new_pad) question.paint();
  }
  SDL_ShowCursor(cursor);
  changed_ = true;  // the mouse may have moved meanwhile
  return answer.value_or(false);
}

std::optional<bool> Window::answer_in(const SDL_Event& event, const Question& question) const {
  switch (event.type) {
    case SDL_MOUSEBUTTONDOWN: return question.answer_at(event.button.x * fineness(), event.button.y * fineness());
    case SDL_FINGERDOWN: return question.answer_at(event.tfinger.x * width(), event.tfinger.y * height());
    case SDL_KEYDOWN: {
      const SDL_Keycode key = event.key.keysym.sym;
      if (event.key.repeat || event.key.keysym.mod & KMOD_ALT) return std::nullopt;
      if (key == SDLK_ESCAPE) return false;
      if (key == SDLK_RETURN || key == SDLK_KP_ENTER || key == SDLK_SPACE) return true;
      return std::nullopt;
    }
    default: return pads_->answer_in(event);
  }
}

// X11 and Wayland ask whoever copied a text for it, each time that it is pasted.
void Window::hand_out_clipboard() const {
  const auto on_clipboard = [] {
    char* text = SDL_GetClipboardText();
    const std::string copy = text ? text : "";
    SDL_free(text);
    return copy;
  };
  SDL_HideWindow(window_);
  SDL_FlushEvent(SDL_QUIT);  // that closed the window
  const std::string ours = on_clipboard();
  if (ours.empty()) return;
  debug::log("The game still runs, so that what it has copied can be pasted. Control and C ends it.");
  const Uint64 end = SDL_GetTicks64() + Uint64(clipboard_seconds_ * 1000);
  SDL_Event event;
  while (on_clipboard() == ours && SDL_GetTicks64() < end)
    if (SDL_WaitEventTimeout(&event, 1000) && event.type == SDL_QUIT) return;
}

}  // namespace picture
