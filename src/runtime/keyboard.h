#pragma once

#include <functional>
#include <map>
#include <string>
#include <string_view>

// Keys by their code. Letters and digits are their capital ASCII character: keyboard::held('W').
namespace key {
enum Code : int {
  none = 0, any = 1, backspace = 8, tab = 9, enter = 13, shift = 16, control = 17, alt = 18, pause = 19, escape = 27,
  space = 32, page_up = 33, page_down = 34, end = 35, home = 36, left = 37, up = 38, right = 39, down = 40,
  print_screen = 44, insert = 45, del = 46,
  numpad0 = 96, multiply = 106, add = 107, subtract = 109, decimal = 110, divide = 111,
  f1 = 112, f2, f3, f4, f5, f6, f7, f8, f9, f10, f11, f12,
  left_shift = 160, right_shift, left_control, right_control, left_alt, right_alt,
  semicolon = 186, equals = 187, comma = 188, minus = 189, period = 190, slash = 191, backquote = 192,
  left_bracket = 219, backslash = 220, right_bracket = 221, quote = 222,
};
int named(std::string_view name);  // "enter", "e", "f3"; none for an unknown name
const std::map<std::string, int, std::less<>>& names();  // all that there are
}  // namespace key

namespace keyboard {
// Edges last for the whole frame. key::any stands for every key.
bool pressed(int code);
bool held(int code);
bool released(int code);
int last_key();  // the last one that was pressed
void clear();    // as if nothing were held; edges of this frame are gone

// What was typed, in characters (UTF-8). The key that opens a text field doesn't leave its letter there.
const std::string& typed();
void set_typed(std::string text);
std::string take_typed();  // leaves nothing behind; letters on their way still arrive

void show_on_screen();  // an on-screen keyboard, where the system has one
void hide_on_screen();
bool on_screen();
}  // namespace keyboard
