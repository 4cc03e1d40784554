#pragma once

#include <deque>
#include <map>
#include <optional>
#include <string>
#include <string_view>

#include "core/hold.h"
#include "core/the_only.h"

// Shows a text in a box while the world stands still. Texts that come while one is open follow it, in their order.
void show_message_smart(std::string_view text);
void show_message_freeze(std::string_view text);

// Into the debug log and into a box, whatever the player prefers.
void report_fault(std::string_view text);

// For faults that the game can live with: into the debug log always, into a box only if the player wants to know.
void report_recoverable_fault(std::string_view text);

// The boxes of the program, one at a time. The game controller owns it.
//
// A map that opens a box in each frame would hold its player for ever. After ten times what comes again and again waits
// a while, long enough to walk on or to open the pause menu.
class MessageQueue : public TheOnly<MessageQueue> {
 public:
  int show(std::string_view text);  // answers a number by which to ask whether the text still waits or is to be seen
  void show_beside(std::string_view text);  // at once, while the world goes on
  bool has(int message) const;

  void closed(int box);  // any box of the system
  void step();

 private:
  struct Message {
    int number;
    std::string text, about;
    double came;    // the last time
    int times = 1;  // the same text was told
  };
  double since_last_box() const { return now_ - last_closed_; }
  bool rests(const std::string& about) const;
  void note(const std::string& about);
  void open_unless_it_rests();
  void forget_what_never_ends();
  void open_next();

  int last_number_ = 0;
  std::optional<int> open_box_;
  int open_message_ = 0;
  std::deque<Message> waiting_;
  WorldHold hold_;
  double now_ = 0, last_closed_ = 0;  // thirtieths of a second
  std::map<std::string, int> again_;  // how often it came right after a box
};
