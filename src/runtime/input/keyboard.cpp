/*
 * Keeps the state of the keys and, apart from it, the text typed. Presses and releases pass
 * through a Contact and show after begin_frame, while last_key and the text change as soon as they
 * are told. A fresh press of a key that types opens a short wait for its letter; if set_typed is
 * called during it, text drops that letter.
 */
#include "runtime/keyboard.h"

#include <algorithm>
#include <array>
#include <functional>
#include <utility>

#include "runtime/input/devices.h"
#include "runtime/machine.h"
#include "runtime/picture/screen.h"

namespace {

using input_devices::Contact;

constexpr int codes = 256;
// In bytes. What is too much goes from the front, so 4100 bytes lose their first four.
constexpr std::size_t longest_typed = 4096;

struct Keyboard {
  std::array<Contact, codes> keys;
  int last_key = key::none;
  std::string typed;

  // With an input method the letter of a key comes a moment after the key. When the buffer was written to in
  // between, the press was meant for the game and not for the text.
  int frames_until_letter = 0;
  bool letter_unwanted = false;
};
Keyboard state;

// Shift means either shift key.
struct Modifier {
  int code, left, right;
};
constexpr Modifier modifiers[] = {{key::shift, key::left_shift, key::right_shift},
                                  {key::control, key::left_control, key::right_control},
                                  {key::alt, key::left_alt, key::right_alt}};

// key::any and what lies below it are no real keys, so no event can press them.
bool in_range(int code) { return code > key::any && code < codes; }

// For key::any one key that fits is enough: released can be true while other keys are still held.
// A code out of range is answered with false.
bool asked(int code, bool (Contact::*question)() const) {
  if (code == key::any) return std::any_of(state.keys.begin(), state.keys.end(), std::mem_fn(question));
  return in_range(code) && (state.keys[static_cast<std::size_t>(code)].*question)();
}

// Takes off a whole UTF-8 character: bytes of the form 10xxxxxx continue one, so the loop goes on
// until it has removed a byte that doesn't. For C3 A9, A9 goes first and the loop continues; C3
// goes next and ends it.
void erase_last_character(std::string& text) {
  while (!text.empty()) {
    const auto last = static_cast<unsigned char>(text.back());
    text.pop_back();
    if ((last & 0xc0) != 0x80) return;
  }
}

// Tells which keys are worth waiting for. Enter or backspace bring no letter, so they must not
// open a wait that could swallow another key's.
bool types_a_letter(int code) {
  return code == key::space || (code >= '0' && code <= 'Z') || (code >= key::numpad0 && code <= key::divide) ||
         code >= key::semicolon;
}

}  // namespace

const std::map<std::string, int, std::less<>>& key::names() {
  static const std::map<std::string, int, std::less<>> names = [] {
    std::map<std::string, int, std::less<>> names = {
        {"any", any}, {"backspace", backspace}, {"tab", tab}, {"enter", enter}, {"shift", shift},
        {"control", control}, {"alt", alt}, {"pause", pause}, {"escape", escape}, {"space", space},
        {"page_up", page_up}, {"page_down", page_down}, {"end", end}, {"home", home}, {"left", left}, {"up", up},
        {"right", right}, {"down", down}, {"print_screen", print_screen}, {"insert", insert}, {"delete", del},
        {"multiply", multiply}, {"add", add}, {"subtract", subtract}, {"decimal", decimal}, {"divide", divide},
        {"left_shift", left_shift}, {"right_shift", right_shift}, {"left_control", left_control},
        {"right_control", right_control}, {"left_alt", left_alt}, {"right_alt", right_alt},
        {"semicolon", semicolon}, {"equals", equals}, {"comma", comma}, {"minus", minus}, {"period", period},
        {"slash", slash}, {"backquote", backquote}, {"left_bracket", left_bracket}, {"backslash", backslash},
        {"right_bracket", right_bracket}, {"quote", quote}};
    // The code of a letter key is that of its capital: "c" gives 'C'.
    for (char letter = 'a'; letter <= 'z'; ++letter) names[{letter}] = letter - 'a' + 'A';
    for (int digit = 0; digit <= 9; ++digit) {
      names[std::to_string(digit)] = '0' + digit;
      names["numpad" + std::to_string(digit)] = numpad0 + digit;
    }
    for (int number = 1; number <= 12; ++number) names["f" + std::to_string(number)] = f1 + number - 1;
    return names;
  }();
  return names;
}

// Names are matched exactly, so "Enter" with a capital finds none.
int key::named(std::string_view name) {
  const auto found = names().find(name);
  return found == names().end() ? none : found->second;
}

namespace keyboard {

bool pressed(int code) { return asked(code, &Contact::pressed); }
bool held(int code) { return asked(code, &Contact::held); }
bool released(int code) { return asked(code, &Contact::released); }
int last_key() { return state.last_key; }

// The typed text and last_key stay.
void clear() {
  for (Contact& one : state.keys) one.clear();
}

const std::string& typed() { return state.typed; }

void set_typed(std::string text) {
  state.typed = std::move(text);
  state.letter_unwanted = state.frames_until_letter > 0;
}

// Unlike set_typed, this doesn't mark an awaited letter as unwanted; it still lands in the emptied
// buffer.
std::string take_typed() { return std::exchange(state.typed, {}); }

void show_on_screen() { screen::show_keyboard(true); }
void hide_on_screen() { screen::show_keyboard(false); }
bool on_screen() { return screen::keyboard_shown(); }

}  // namespace keyboard

namespace machine::input {

void key(int code, bool down) {
  if (!in_range(code)) return;
  Contact& contact = state.keys[static_cast<std::size_t>(code)];
  // Only the step from up to down counts; a further down of a held key changes neither last_key
  // nor the wait.
  if (down && !contact.down()) {
    key_repeats(code);
    state.last_key = code;
    // Two turns of the frame: the first makes the press visible and leaves 1, so the game can call
    // set_typed in that frame and the letter is dropped if it comes before the second. The second
    // leaves 0 and lifts the mark.
    state.frames_until_letter = screen::has_window() && types_a_letter(code) ? 2 : 0;
    state.letter_unwanted = false;
  }
  contact.set(down);
  // Must follow contact.set, as it reads the new state. With both shift keys down, letting go of
  // the left one keeps key::shift down until the right one is up too.
  for (const Modifier& modifier : modifiers)
    if (code == modifier.left || code == modifier.right)
      state.keys[static_cast<std::size_t>(modifier.code)].set(
          state.keys[static_cast<std::size_t>(modifier.left)].down() ||
          state.keys[static_cast<std::size_t>(modifier.right)].down());
}

void key_repeats(int code) {
  if (code == ::key::backspace) erase_last_character(state.typed);
}

void text(std::string_view typed) {
  if (!state.letter_unwanted) {
    state.typed += typed;
    while (state.typed.size() > longest_typed) state.typed.erase(0, state.typed.size() - longest_typed);
  }
  // One piece of text ends the wait, even if it was dropped, so the next one counts again.
  state.frames_until_letter = 0;
  state.letter_unwanted = false;
}

}  // namespace machine::input

namespace input_devices::keys {

void start() { state = Keyboard(); }

void let_go() {
  for (Contact& one : state.keys) one.let_go();
}

void begin_frame() {
  for (Contact& one : state.keys) one.begin_frame();
  if (state.frames_until_letter > 0 && --state.frames_until_letter == 0) state.letter_unwanted = false;
}

}  // namespace input_devices::keys
