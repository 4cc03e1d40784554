#include "level/rules/powers.h"

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/level_music.h"
#include "level/globals_level.h"

using namespace global;

namespace {

struct Clock {
  double &units, &seconds;

  // True in the frame in which another second is over. Time stands still in scripted scenes.
  bool tick() {
    if (!sequence_enabled) units += frame_units();
    if (units < 30) return false;
    units = 0;
    seconds += 1;
    return true;
  }
  void reset() { units = seconds = 0; }
};

struct Rune {
  bool& on;
  Clock clock;
  Sound warning;
  double warns_at, lasts;  // seconds

  void run() {
    if (!on) return;
    if (clock.tick() && clock.seconds == warns_at) sound::play(warning);
    if (clock.seconds <= lasts) return;
    clock.reset();
    on = false;
  }
};

}  // namespace

void Powers::begin() {
  if (rune_protection) cheat_godmode = false;
  rune_quad = rune_protection = rune_vision = rune_nuke = sorcery_progress = false;
}

void Powers::run() {
  run_sorcery();
  run_runes();
}

void Powers::end() { sound::stop(sorcery_music_); }

void Powers::sorceryStart() {
  sorcery_progress = true;
  sound::play("sound_FX_lowboom");
}

void Powers::sorceryAbort() {
  sorcery_progress = false;
  sound::stop(sorcery_music_);
  sorcery_music_ = {};
  sound::play("sound_FX_lowboom");
  if (sound::paused(level_music_playing())) sound::resume(level_music_playing());
  sorcerySeconds = sorceryTimer = sorceryAlpha = 0;
}

void Powers::run_sorcery() {
  if (!sorcery_progress) {
    if (sorcery_music_) sorceryAbort();  // somebody else has ended it
    return;
  }
  if (sorceryAlpha < 0.5) sorceryAlpha += 0.05 * frame_units();
  if (sequence_enabled) {
    if (sound::playing(sorcery_music_)) sound::pause(sorcery_music_);
  } else {
    if (sound::playing(level_music_playing())) sound::pause(level_music_playing());
    if (sound::paused(sorcery_music_))
      sound::resume(sorcery_music_);
    else if (!sound::playing(sorcery_music_))
      sorcery_music_ = sound::play("music_sorcery", {.loop = true});
  }
  Clock{sorceryTimer, sorcerySeconds}.tick();
  if (sorcerySeconds >= 40) sorceryAbort();
}

void Powers::run_runes() {
  if (rune_protection) cheat_godmode = protects_ = true;
  if (rune_nuke) sweep_nuke_glows();
  Rune runes[] = {
      {rune_quad, {quadTimer, quadSeconds}, "snd_item_quad_end", 43, 45},
      {rune_protection, {protectionTimer, protectionSeconds}, "snd_item_protection_end", 43, 45},
      {rune_vision, {visionTimer, visionSeconds}, "snd_item_vision_end", 88, 90},
      {rune_nuke, {nukeTimer, nukeSeconds}, "snd_item_nuke_end", 28, 30},
  };
  for (Rune& rune : runes) rune.run();
  if (protects_ && !rune_protection) cheat_godmode = protects_ = false;
}

// Two glows run up and down the sides of the screen, one against the other, and rest at each end.
void Powers::sweep_nuke_glows() {
  const bool moves = nuke_fx_pos ? nuke_L > -64 && nuke_R < 320 : nuke_L < 304 && nuke_R > -64;
  if (moves) {
    const double way = nuke_fx_pos ? -frame_units() : frame_units();
    nuke_L += way;
    nuke_R -= way;
  } else if ((nuke_fx_timer += frame_units()) > 30) {
    nuke_fx_timer = 0;
    nuke_fx_pos = !nuke_fx_pos;
  }
}
