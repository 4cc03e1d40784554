#include <SDL.h>

#include "runtime/platform/window.h"

namespace picture {

bool Window::wait_for_answer(const Question& question) {
  if (closed_) return false;
  const int cursor = SDL_ShowCursor(SDL_ENABLE);
  hold_mouse(false);
  const std::optional<bool> answer = answer_to(question);
  SDL_ShowCursor(cursor);
  return answer.value_or(false);
}

std::optional<bool> Window::answer_to(const Question& question) {
  question.paint();
  SDL_Event event;
  while (SDL_WaitEvent(&event)) switch (event.type) {
      case SDL_QUIT:
        SDL_PushEvent(&event);  // for the game, which ends with its next frame
        killed_ = !closed_;
        closed_ = true;
        return false;
      case SDL_MOUSEBUTTONDOWN:
        if (const auto answer = question.answer_at(event.button.x * fineness(), event.button.y * fineness())) return answer;
        break;
      case SDL_FINGERDOWN:
        if (const auto answer = question.answer_at(event.tfinger.x * width(), event.tfinger.y * height())) return answer;
        break;
      case SDL_KEYDOWN: {
        const SDL_Keycode key = event.key.keysym.sym;
        if (event.key.repeat || event.key.keysym.mod & KMOD_ALT) break;
        if (key == SDLK_ESCAPE) return false;
        if (key == SDLK_RETURN || key == SDLK_KP_ENTER || key == SDLK_SPACE) return true;
        break;
      }
      case SDL_WINDOWEVENT:
        closed_ = closed_ || event.window.event == SDL_WINDOWEVENT_CLOSE;  // and ended by the next event
        question.paint();
        break;
      default: break;
    }
  return false;
}

void Window::outlive_clipboard(double seconds) {
  const auto on_clipboard = [] {
    char* text = SDL_GetClipboardText();
    const std::string copy = text ? text : "";
    SDL_free(text);
    return copy;
  };
  SDL_HideWindow(window_);
  SDL_FlushEvent(SDL_QUIT);
  const std::string ours = on_clipboard();
  const Uint64 end = SDL_GetTicks64() + Uint64(seconds * 1000);
  while (!killed_ && SDL_GetTicks64() < end && on_clipboard() == ours) {
    SDL_Event event;
    killed_ = SDL_WaitEventTimeout(&event, 1000) && event.type == SDL_QUIT;
  }
}

}  // namespace picture
