#include <SDL.h>

#include <algorithm>
#include <array>
#include <optional>
#include <unordered_map>
#include <utility>

#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/platform/pads.h"
#include "runtime/platform/window.h"
#include "runtime/platform/x11_truth.h"
#include "runtime/pointer.h"
#include "runtime/program.h"

namespace picture {
namespace {

// The keyboards of the world trade these letters among each other; W, A, S and D must lie together on all.
constexpr SDL_Scancode by_place[] = {SDL_SCANCODE_Q, SDL_SCANCODE_W, SDL_SCANCODE_A,
                                     SDL_SCANCODE_S, SDL_SCANCODE_D, SDL_SCANCODE_Z};

int key_at(SDL_Scancode place) {
  if (place >= SDL_SCANCODE_A && place <= SDL_SCANCODE_Z) return 'A' + (place - SDL_SCANCODE_A);
  if (place >= SDL_SCANCODE_1 && place <= SDL_SCANCODE_9) return '1' + (place - SDL_SCANCODE_1);
  return place == SDL_SCANCODE_0 ? int{'0'} : int{key::none};
}

// The other letters go by what is printed on the keys.
int key_of(const SDL_Keysym& symbol) {
  // Where Z and Y have changed places nobody walks with them.
  const bool is_traded = std::ranges::find(by_place, symbol.scancode) != std::end(by_place) && symbol.sym != 'y';
  if (is_traded) return key_at(symbol.scancode);
  if (symbol.sym >= 'a' && symbol.sym <= 'z') return symbol.sym - 'a' + 'A';
  if (symbol.sym >= '0' && symbol.sym <= '9') return symbol.sym;
  // French digits need Shift, which is for running.
  if (symbol.scancode >= SDL_SCANCODE_1 && symbol.scancode <= SDL_SCANCODE_0) return key_at(symbol.scancode);
  static const std::unordered_map<int, int> others = {
      {SDLK_BACKSPACE, key::backspace}, {SDLK_TAB, key::tab}, {SDLK_RETURN, key::enter}, {SDLK_KP_ENTER, key::enter},
      {SDLK_PAUSE, key::pause}, {SDLK_ESCAPE, key::escape}, {SDLK_AC_BACK, key::escape}, {SDLK_SPACE, key::space},
      {SDLK_PAGEUP, key::page_up}, {SDLK_PAGEDOWN, key::page_down}, {SDLK_END, key::end}, {SDLK_HOME, key::home},
      {SDLK_LEFT, key::left}, {SDLK_UP, key::up}, {SDLK_RIGHT, key::right}, {SDLK_DOWN, key::down},
      {SDLK_PRINTSCREEN, key::print_screen}, {SDLK_INSERT, key::insert}, {SDLK_DELETE, key::del},
      {SDLK_KP_0, key::numpad0}, {SDLK_KP_MULTIPLY, key::multiply}, {SDLK_KP_PLUS, key::add},
      {SDLK_KP_MINUS, key::subtract}, {SDLK_KP_PERIOD, key::decimal}, {SDLK_KP_DIVIDE, key::divide},
      {SDLK_LSHIFT, key::left_shift}, {SDLK_RSHIFT, key::right_shift}, {SDLK_LCTRL, key::left_control},
      {SDLK_RCTRL, key::right_control}, {SDLK_LALT, key::left_alt}, {SDLK_RALT, key::right_alt},
      {SDLK_MODE, key::right_alt}, {SDLK_SEMICOLON, key::semicolon}, {SDLK_EQUALS, key::equals},
      {SDLK_COMMA, key::comma}, {SDLK_MINUS, key::minus}, {SDLK_PERIOD, key::period}, {SDLK_SLASH, key::slash},
      {SDLK_BACKQUOTE, key::backquote}, {SDLK_LEFTBRACKET, key::left_bracket}, {SDLK_BACKSLASH, key::backslash},
      {SDLK_RIGHTBRACKET, key::right_bracket}, {SDLK_QUOTE, key::quote}};
  if (symbol.sym >= SDLK_KP_1 && symbol.sym <= SDLK_KP_9) return key::numpad0 + 1 + (symbol.sym - SDLK_KP_1);
  if (symbol.sym >= SDLK_F1 && symbol.sym <= SDLK_F12) return key::f1 + (symbol.sym - SDLK_F1);
  if (const auto found = others.find(symbol.sym); found != others.end()) return found->second;
  return key_at(symbol.scancode);  // layouts without Latin letters
}

// The system's numbers of fingers are any numbers; ours are the lowest free ones.
std::array<SDL_FingerID, touch::fingers> fingers;
std::array<bool, touch::fingers> finger_down;

int finger_of(SDL_FingerID id) {
  for (int i = 0; i < touch::fingers; ++i)
    if (finger_down[i] && fingers[i] == id) return i;
  for (int i = 0; i < touch::fingers; ++i)
    if (!finger_down[i]) {
      fingers[i] = id;
      return i;
    }
  return -1;
}

int mouse_button_of(int button) {
  switch (button) {
    case SDL_BUTTON_LEFT: return mouse::left;
    case SDL_BUTTON_RIGHT: return mouse::right;
    case SDL_BUTTON_MIDDLE: return mouse::middle;
    case SDL_BUTTON_X1: return mouse::side1;
    case SDL_BUTTON_X2: return mouse::side2;
    default: return 0;
  }
}

// Nothing while it is elsewhere.
std::optional<SDL_Point> mouse_within(SDL_Window* window) {
  SDL_Point mouse;
  SDL_GetMouseState(&mouse.x, &mouse.y);
  x11_truth::find_mouse(window, mouse);
  SDL_Rect inside{};
  SDL_GetWindowSize(window, &inside.w, &inside.h);
  return SDL_PointInRect(&mouse, &inside) ? std::optional(mouse) : std::nullopt;
}

}  // namespace

// A key goes up as what it went down, even if the layout has changed meanwhile.
void Window::note_key(const SDL_KeyboardEvent& event) {
  const int place = event.keysym.scancode;
  if (event.type == SDL_KEYUP) {
    if (const auto down = keys_down_.extract(place)) machine::input::key(down.mapped(), false);
    return;
  }
  const int code = key_of(event.keysym);
  const bool is_for_desktop = code == key::enter && event.keysym.mod & KMOD_ALT;
  if (code == key::none || is_for_desktop) return;
  if (event.repeat) return machine::input::key_repeats(code);
  keys_down_[place] = code;
  machine::input::key(code, true);
}

void Window::note_change(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT:
      killed_ = !closed_;
      closed_ = true;
      program::end();
      break;
    case SDL_WINDOWEVENT:
      changed_ = true;
      if (event.window.event != SDL_WINDOWEVENT_EXPOSED) last_change_ = event.window.timestamp;
      if (event.window.event == SDL_WINDOWEVENT_RESIZED) refused_ = false;  // by the player
      if (event.window.event == SDL_WINDOWEVENT_CLOSE) closed_ = true;      // the end of the program follows
      if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST || event.window.event == SDL_WINDOWEVENT_MINIMIZED)
        machine::input::player_left();
      break;
    case SDL_SYSWMEVENT:
      if (const auto size = x11_truth::size_in(event, window_)) {
        true_size_ = size;
        changed_ = true;
      }
      break;
    case SDL_APP_WILLENTERBACKGROUND: machine::input::player_left(); break;
    default: pads_->handle(event); break;
  }
}

void Window::move_mouse(int x, int y, bool by_hand) const {
  const double fineness = this->fineness();
  machine::input::mouse_move(gui_.left + x * fineness / gui_.scale, gui_.top + y * fineness / gui_.scale, by_hand);
}

void Window::note(const SDL_Event& event) {
  switch (event.type) {
    case SDL_KEYDOWN:
    case SDL_KEYUP: note_key(event.key); break;
    case SDL_TEXTINPUT: machine::input::text(event.text.text); break;
    case SDL_MOUSEMOTION: {
      // A window that opens, moves or changes its size finds the mouse at another place, though nobody touched it.
      constexpr Uint32 soon = 200;
      move_mouse(event.motion.x, event.motion.y, event.motion.timestamp - last_change_ > soon);
      break;
    }
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
      move_mouse(event.button.x, event.button.y, true);
      if (const int button = mouse_button_of(event.button.button))
        machine::input::mouse_button(button, event.type == SDL_MOUSEBUTTONDOWN);
      break;
    case SDL_MOUSEWHEEL:
      if (event.wheel.y != 0)
        machine::input::mouse_button(event.wheel.y > 0 ? mouse::wheel_up : mouse::wheel_down, true);
      break;
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
    case SDL_FINGERUP:
      if (const int finger = finger_of(event.tfinger.fingerId); finger >= 0) {
        finger_down[finger] = event.type != SDL_FINGERUP;
        machine::input::finger(finger, finger_down[finger], gui_.left + event.tfinger.x * width() / gui_.scale,
                               gui_.top + event.tfinger.y * height() / gui_.scale);
      }
      break;
    default: note_change(event); break;
  }
}

void Window::pump(const Gui& gui) {
  gui_ = gui;
  // After a change of the window the mouse lies elsewhere in it, which it tells only once it is moved.
  if (std::exchange(changed_, false))
    if (const auto mouse = mouse_within(window_)) move_mouse(mouse->x, mouse->y, false);
  SDL_Event event;
  while (SDL_PollEvent(&event)) note(event);
  accept_true_size();
  keep_awake(keeps_awake_);
}

}  // namespace picture
