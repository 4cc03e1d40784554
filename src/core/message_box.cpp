#include "core/message_box.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "runtime/dialog.h"

namespace {

// Thirtieths of a second. Nobody closes a box and pulls the next lever that soon.
constexpr double hardly_any_time = 10, rest = 150;
constexpr int patience = 10, longest_list = 30;

// Texts that differ only in a number are about the same: a map may tell in each frame how late it is.
std::string without_numbers(std::string_view text) {
  std::string words(text);
  std::erase_if(words, [](char letter) { return (letter >= '0' && letter <= '9') || letter == '.' || letter == '-'; });
  return words;
}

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

int MessageQueue::show(std::string_view text) {
  if (open_box_) hold_.take();
  const auto same = std::ranges::find(waiting_, text, &Message::text);
  if (same != waiting_.end()) {
    same->came = now_;
    ++same->times;
    return same->number;
  }
  const int number = ++last_number_;
  waiting_.push_back({number, std::string(text), without_numbers(text), now_});
  open_unless_it_rests();
  return number;
}

void MessageQueue::show_beside(std::string_view text) {
  const std::string subject = without_numbers(text);
  if (rests(subject)) return show_message_smart(text);
  note(subject);
  dialog::message(text);
}

bool MessageQueue::has(int message) const {
  return (open_box_ && open_message_ == message) ||
         std::ranges::find(waiting_, message, &Message::number) != waiting_.end();
}

bool MessageQueue::rests(const std::string& about) const {
  const auto came = again_.find(about);
  return came != again_.end() && came->second >= patience && since_last_box() < rest;
}

void MessageQueue::note(const std::string& about) {
  if (since_last_box() >= 2 * rest) again_.clear();
  if (since_last_box() < hardly_any_time) ++again_[about];
}

void MessageQueue::open_unless_it_rests() {
  if (open_box_ || waiting_.empty() || rests(waiting_.front().about)) return;
  forget_what_never_ends();
  note(waiting_.front().about);
  open_next();
}

// What was told more often than any list is long has no end: the newest of it is enough. Of lists nothing is lost.
void MessageQueue::forget_what_never_ends() {
  struct Told {
    int times = 0;
    double last = 0;
  };
  std::map<std::string, Told> about;
  for (const Message& message : waiting_) {
    Told& told = about[message.about];
    told.times += message.times;
    told.last = std::max(told.last, message.came);
  }
  std::erase_if(waiting_, [&](const Message& message) {
    const Told& told = about[message.about];
    return told.times > longest_list && message.came != told.last;
  });
}

void MessageQueue::open_next() {
  hold_.take();
  open_box_ = dialog::message(waiting_.front().text);
  open_message_ = waiting_.front().number;
  waiting_.pop_front();
}

void MessageQueue::closed(int box) {
  last_closed_ = now_;
  if (open_box_ != box) return;
  open_box_.reset();
  waiting_.empty() ? hold_.give_back() : open_next();
}

void MessageQueue::step() {
  now_ += frame_units();
  open_unless_it_rests();
}
