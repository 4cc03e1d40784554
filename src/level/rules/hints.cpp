#include "level/rules/hints.h"

#include <cmath>
#include <utility>

#include "core/game_time.h"
#include "core/preferences.h"
#include "player/globals_player.h"
#include "save/globals_save.h"

void Hints::run(bool player_alive) {
  hint_current = hint::none;
  shows_hold = std::exchange(must_hold, false);
  if (!global::config_gui || !global::config_hints || !player_alive || global::gui_save) return;

  const double progress = 0.5 * frame_units();
  if (global::player_infected) {
    hint_current = hint::panic;
    hint_interact = false;
    if ((frame[hint::panic] += progress) >= 4) frame[hint::panic] = 0;
    return;
  }
  for (const Lesson& lesson : lessons) {
    if (!wanted[lesson.hint]) continue;
    hint_interact = false;
    if (!*lesson.learned) {
      hint_current = lesson.hint;
      if ((frame[lesson.hint] += progress) < lesson.frames) return;
      frame[lesson.hint] = 0;
      if (++times_[lesson.hint] < lesson.plays) return;
      *lesson.learned = true;
    }
    wanted[lesson.hint] = false;
    return;
  }
  if (std::exchange(hint_sacrifice, false))
    hint_current = hint::sacrifice;
  else if (std::exchange(hint_interact, false))
    hint_current = hint::use, frame[hint::use] = std::fmod(frame[hint::use] + progress, hold_frames);
}
