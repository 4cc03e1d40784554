#pragma once

#include <deque>
#include <optional>
#include <string>
#include <string_view>

#include "core/world_hold.h"

// Shows a text in a box while the world stands still. Texts that come while one is open follow it, in their order.
void show_message_smart(std::string_view text);
void show_message_freeze(std::string_view text);

// Into the debug log and into a box, whatever the player prefers.
void report_fault(std::string_view text);

// For faults that the game can live with: into the debug log always, into a box only if the player wants to know.
void report_recoverable_fault(std::string_view text);

// The boxes of the program, one at a time. The game controller owns it.
class MessageQueue {
 public:
  void show(std::string_view text);
  void closed(int box);  // any box of the system

 private:
  std::optional<int> open_box_;
  std::deque<std::string> waiting_;
  WorldHold hold_;
};
