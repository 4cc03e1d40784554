#include "core/message_box.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "runtime/dialog.h"

namespace {

constexpr double second = 30, rest = 5 * second;

}  // namespace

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

int MessageQueue::show(std::string_view text, std::string_view about) {
  if (open_box_) hold_.take();
  const std::string subject(about.empty() ? text : about);
  const bool resting = rests(subject);
  for (Message& message : waiting_) {
    if (message.about != subject || !(resting || message.text == text)) continue;
    message.text = text;  // the newest is enough
    return message.number;
  }
  const int number = ++last_number_;
  waiting_.push_back({number, std::string(text), subject});
  if (!open_box_ && !resting) open_next();
  return number;
}

int MessageQueue::show_beside(std::string_view text, std::string_view about) {
  const std::string subject(about);
  if (rests(subject)) return show(text, about);
  note(subject);
  beside_[dialog::message(text)] = ++last_number_;
  return last_number_;
}

bool MessageQueue::has(int message) const {
  return (open_box_ && open_message_ == message) ||
         std::ranges::find(waiting_, message, &Message::number) != waiting_.end() ||
         std::ranges::find(beside_, message, &std::pair<const int, int>::second) != beside_.end();
}

bool MessageQueue::rests(const std::string& about) const {
  const auto came = again_.find(about);
  return came != again_.end() && came->second >= 3 && passed_ < rest;
}

void MessageQueue::note(const std::string& about) {
  if (passed_ >= 2 * rest) again_.clear();
  if (passed_ < second) ++again_[about];
}

void MessageQueue::open_next() {
  hold_.take();
  const Message& message = waiting_.front();
  note(message.about);
  open_box_ = dialog::message(message.text);
  open_message_ = message.number;
  waiting_.pop_front();
}

void MessageQueue::closed(int box) {
  passed_ = 0;
  beside_.erase(box);
  if (open_box_ != box) return;
  open_box_.reset();
  waiting_.empty() ? hold_.give_back() : open_next();
}

void MessageQueue::step() {
  passed_ += frame_units();
  if (!open_box_ && !waiting_.empty() && passed_ >= rest) open_next();
}
