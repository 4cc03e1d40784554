#include "core/message_box.h"

#include <algorithm>

#include "core/globals_game.h"
#include "core/preferences.h"
#include "runtime/dialog.h"

void show_message_smart(std::string_view text) { show_message_freeze(text); }

void show_message_freeze(std::string_view text) {
  if (MessageQueue* messages = the<MessageQueue>()) messages->show(text);
}

void report_fault(std::string_view text) {
  debug::log(text);
  show_message_smart(text);
}

void report_recoverable_fault(std::string_view text) {
  debug::log(text);
  if (!global::config_ignoreerrs || global::game_verbose_error_mode) show_message_smart(text);
}

int MessageQueue::show(std::string_view text) {
  hold_.take();
  const Message message{++last_number_, std::string(text)};
  if (open_box_)
    waiting_.push_back(message);
  else
    open(message);
  return message.number;
}

int MessageQueue::show_beside(std::string_view text) {
  beside_[dialog::message(text)] = ++last_number_;
  return last_number_;
}

bool MessageQueue::has(int message) const {
  return (open_box_ && open_message_ == message) ||
         std::ranges::find(waiting_, message, &Message::number) != waiting_.end() ||
         std::ranges::find(beside_, message, &std::pair<const int, int>::second) != beside_.end();
}

void MessageQueue::open(const Message& message) {
  open_box_ = dialog::message(message.text);
  open_message_ = message.number;
}

void MessageQueue::closed(int box) {
  beside_.erase(box);
  if (open_box_ != box) return;
  open_box_.reset();
  if (waiting_.empty()) return hold_.give_back();
  open(waiting_.front());
  waiting_.pop_front();
}
