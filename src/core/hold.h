#pragma once

#include <utility>

#include "core/globals_game.h"
#include "level/globals_level.h"

// Keeps a global true until the last who holds it lets go or is gone. Whoever wants it on or off for good `set`s it: that
// shows once nobody holds it any more. Maps and scripts, which write the global itself, can only end it that way.
template <bool& flag>
class Hold {
 public:
  Hold() = default;
  Hold(const Hold&) = delete;
  Hold& operator=(const Hold&) = delete;
  ~Hold() { give_back(); }

  void take() {
    set_ = is_set();
    if (!std::exchange(taken_, true)) ++holds_;
    flag = true;
  }
  void give_back() {
    if (!std::exchange(taken_, false)) return;
    set_ = is_set();
    flag = --holds_ > 0 || set_;
  }

  static void set(bool on) {
    set_ = on;
    flag = on || holds_ > 0;
  }
  static bool is_set() { return flag && (set_ || holds_ == 0); }

 private:
  static inline int holds_ = 0;
  static inline bool set_ = false;  // while somebody holds it
  bool taken_ = false;
};

// Stops the world.
using WorldHold = Hold<global::game_freeze>;

// Holds the player, whose keys rest: scenes, titles and parties do. Saves leave holds out, since nobody would let the
// player go after loading one; whoever goes on then takes hold again. Give it back in clean_up(), too, lest the next
// room's player is held.
using SceneHold = Hold<global::sequence_enabled>;

// The world goes on unless somebody holds it.
inline void thaw() { WorldHold::set(false); }
