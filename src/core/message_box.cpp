#include "core/message_box.h"

#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/program/gamecontroller_object.h"
#include "runtime/dialog.h"

void show_message_smart(std::string_view text) { show_message_freeze(text); }

void show_message_freeze(std::string_view text) {
  if (GamecontrollerObject* controller = gamecontroller()) controller->messages.show(text);
}

void report_fault(std::string_view text) {
  debug::log(text);
  show_message_smart(text);
}

void report_recoverable_fault(std::string_view text) {
  debug::log(text);
  if (!global::config_ignoreerrs || global::game_verbose_error_mode) show_message_smart(text);
}

void MessageQueue::show(std::string_view text) {
  hold_.take();
  if (open_box_)
    waiting_.emplace_back(text);
  else
    open_box_ = dialog::message(text);
}

void MessageQueue::closed(int box) {
  if (open_box_ != box) return;
  open_box_.reset();
  if (waiting_.empty()) return hold_.give_back();
  open_box_ = dialog::message(waiting_.front());
  waiting_.pop_front();
}
