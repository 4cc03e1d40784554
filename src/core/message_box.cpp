#include "core/message_box.h"

#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/program/gamecontroller_object.h"
#include "runtime/dialog.h"
#include "ui/pause_object.h"

namespace {

bool is_paused() {
  for (const PauseObject& pause : all_even_switched_off<PauseObject>())
    if (pause.game_paused) return true;
  return false;
}

}  // namespace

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
  if (open_box_)
    waiting_.emplace_back(text);
  else
    open_box_ = dialog::message(text);
  freeze();
}

void MessageQueue::freeze() {
  if (global::game_freeze) return;
  global::game_freeze = froze_the_game_ = true;
}

void MessageQueue::hold_the_world() {
  if (open_box_) freeze();
}

void MessageQueue::closed(int box) {
  if (open_box_ != box) return;
  if (froze_the_game_) {
    // A pause that began behind the box goes on; leaving it lets the world run again.
    global::game_freeze = is_paused();
    froze_the_game_ = false;
  }
  open_box_.reset();
  if (waiting_.empty()) return;
  open_box_ = dialog::message(waiting_.front());
  waiting_.pop_front();
  freeze();
}
