#include "core/animation.h"
#include "core/game_time.h"
#include "core/level_music.h"
#include "core/screens.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/pause.h"
#include "level/room_changes.h"
#include "level/scenarios.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/levelflow/noise_screen.h"
#include "world/levelflow/scripted_sequence_object.h"

// The last morning: the player sits down, a film runs, and the title stands until the credits roll.

using namespace global;
using namespace outro;

namespace {

constexpr const char* pictures_group = "tg_sequence";
constexpr double boom_comes = 25, film_begins = 100;
constexpr double title_loops_from = 8, title_ends = 37;

struct Cue {
  int frame;
  Sound sound;
};
constexpr Cue cues[] = {
    {0, "snd_prealpha_d2c1"},   {15, "snd_prealpha_d2c0"}, {28, "snd_prealpha_d1c2"},
    {50, "sound_FX_lowboom"}, {68, "snd_prealpha_d1c4"}, {88, "snd_prealpha_d1c1"},
};

void fill_with_black(double alpha) { draw::pane(0, 0, 320, 240, color::black, alpha); }

void seat_player() {
  for (PlayerObject& player : all<PlayerObject>()) player.seat = true;
}

void begin(ScriptedSequenceObject& director) {
  sprites::prefetch_group(pictures_group);
  achiev_stat_ending = true;
  player_sanity = 100;
  game_music_stop();
  seat_player();
  gui_hud = false;
  sound::play("sound_FX_rumble");
  director[film] = -1;
  director[first_black] = 1;
  fill_with_black(1);
  director[stage] = film_runs;
}

void run_film(ScriptedSequenceObject& director) {
  seat_player();
  director[since_start] = director[since_start].number() + frame_units();
  if (director[since_start].number() >= boom_comes && !director[has_boomed].truth()) {
    sound::play("sound_FX_softboom");
    director[has_boomed] = 1;
  }
  if (director[since_start].number() <= film_begins) return;

  const double now = director[film].number();
  if (now >= 0) draw::sprite("cin_final", now, 0, 0);
  const int entered = anim_get_frame(now, director[film_before].number());
  for (const Cue& cue : cues)
    if (cue.frame == entered) sound::play(cue.sound);
  director[film_before] = now;
  director[film] = now + 0.5 * frame_units();
  if (director[film].number() < sprites::frames("cin_final")) return;
  sound::play("music_theme");
  director.logo_index = 0;
  director[stage] = title;
}

void roll_credits() { suppress_room_goto("rm_credits"); }

void show_title(ScriptedSequenceObject& director) {
  draw::sprite("cin_logo_final", director.logo_index, 0, 0);
  director.logo_index += 0.25 * frame_units();
  if (director.logo_index > title_ends) director.logo_index = title_loops_from;
  if (!sound::playing("music_theme")) roll_credits();
}

bool title_stands() {
  ScriptedSequenceObject* director = first<ScriptedSequenceObject>();
  return room::current() == Room("rm_level_outro") && !gamemode_arcade && director && (*director)[stage] == title;
}
constexpr unsigned title_is_ended_by =
    film_end::enter | film_end::escape | film_end::space | film_end::click | film_end::pad_confirm;
const FilmShown closing_title(title_stands, title_is_ended_by, roll_credits);

}  // namespace

void scenario_final(ScriptedSequenceObject& director) {
  if (gamemode_arcade) return;
  sound::stop("music_levelEnd");
  sound::stop("music_menu");
  for (CursorObject& cursor : all<CursorObject>()) cursor.visible = false;
  // In each frame, since a load lets go of the player and brings the pause back.
  director.hold.take();
  forbid_pause();
  switch (director[stage].whole()) {
    case beginning: begin(director); break;
    case film_runs: run_film(director); break;
    default: show_title(director);
  }
  Value& veil = director[first_black];
  if (veil.number() > 0) {
    fill_with_black(veil.number());
    veil = veil.number() - 0.1 * frame_units();
  }
  NoiseScreen{.left = 0, .top = 0, .columns = 20, .rows = 15, .first = 5, .last = 9}.draw();
}

void scenario_final_ends() { sprites::flush_group(pictures_group); }
