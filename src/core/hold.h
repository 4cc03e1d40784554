#pragma once

#include <utility>

#include "core/globals_game.h"
#include "level/globals_level.h"

// Keeps a global true until the last who holds it lets go or is gone. Maps and scripts may set the global, too: what they
// had set before the first took hold is back afterwards.
template <bool& flag>
class Hold {
 public:
  Hold() = default;
  Hold(const Hold&) = delete;
  Hold& operator=(const Hold&) = delete;
  ~Hold() { give_back(); }

  void take() {
    if (!std::exchange(taken_, true) && holds_++ == 0) set_before_ = flag;
    flag = true;
  }
  void give_back() {
    if (!std::exchange(taken_, false)) return;
    set_before_ = set_before_ && flag;  // somebody has ended it meanwhile
    flag = --holds_ > 0 || set_before_;
  }

  static bool taken_by_somebody() { return holds_ > 0; }
  static void end_all_others() {
    set_before_ = false;
    flag = holds_ > 0;
  }

 private:
  static inline int holds_ = 0;
  static inline bool set_before_ = false;
  bool taken_ = false;
};

// Stops the world.
using WorldHold = Hold<global::game_freeze>;

// Holds the player for a moment, as a scripted scene does. Whoever does so isn't saved, so saves leave the hold out:
// nobody would let the player go after loading one. Give it back in clean_up(), too, lest the next room's scene ends.
using SceneHold = Hold<global::sequence_enabled>;

// The world goes on unless somebody holds it.
inline void thaw() { WorldHold::end_all_others(); }
