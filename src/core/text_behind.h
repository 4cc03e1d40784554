#pragma once

#include <string>
#include <utility>

#include "runtime/keyboard.h"

// The text that a menu is being given, while another screen lies over it: it waits untouched, whatever is typed there.
class TextBehind {
 public:
  void put_aside() {
    text_ = keyboard::take_typed();
    keyboard_was_shown_ = keyboard::on_screen();
  }
  void give_back() {
    keyboard::set_typed(std::move(text_));
    if (keyboard::on_screen() && !keyboard_was_shown_) keyboard::hide_on_screen();
  }

 private:
  std::string text_;
  bool keyboard_was_shown_ = false;
};
