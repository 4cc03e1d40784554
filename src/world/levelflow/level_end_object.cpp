#include "world/levelflow/level_end_object.h"

#include <algorithm>
#include <cmath>

#include "core/animation.h"
#include "core/game_centre.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/preferences.h"
#include "core/screen_anchors.h"
#include "core/screens.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/one_of_a_kind.h"
#include "player/globals_player.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "text/statistics.h"
#include "world/levelflow/level_exit.h"
#include "world/levelflow/noise_screen.h"

using namespace global;

namespace {

const FilmShown level_end(exists<LevelEndObject>, film_end::usual, skip<LevelEndObject>, Screen::level_end);

constexpr int last_frame = 42;

struct Cue {
  int frame;
  Sound sound;
};
constexpr Cue cues[] = {
    {0, "snd_changelevel8"},  {1, "snd_changelevel1"},  {8, "snd_changelevel2"},  {15, "snd_changelevel4"},
    {25, "snd_changelevel6"}, {30, "snd_changelevel3"}, {39, "snd_changelevel5"},
};

// The film is wider than the GUI, for wide windows.
constexpr double left = -80, top = -16, width = 480, height = 272;

void draw_curtain(double alpha) {
  draw::pane(left, top, left + width - 1, top + height - 1, color::black, alpha);
}

std::string_view film_group() {
  return player_maniac_state ? "tg_cinematic_changelevelB" : "tg_cinematic_changelevelA";
}

std::string of_goal(int found, int goal) { return text_of(found) + " / " + text_of(goal); }

}  // namespace

void LevelEndObject::created() {
  if (leaves_as_second(*this)) return;
  game_outside_frame = true;
  image_speed = 0;
  if (player_maniac_state) cinematic = "cin_changelevelB";
  texgroup_ = film_group();
}

void LevelEndObject::read_film_ahead() { sprites::prefetch_group(film_group()); }

void LevelEndObject::skip() {
  if (image_index >= last_frame) level_end = true;
  image_index = last_frame;
}

void LevelEndObject::step() {
  // Again in each frame, since others wake things up.
  switch_off_all(this);
  switch_on(*game_centre());

  if (!sound::playing("music_levelEnd")) {
    game_music_stop();
    sound::play("music_levelEnd", {.loop = true});
  }
  for (const Cue& cue : cues)
    if (anim_check_frame(cue.frame, image_index, image_previous)) sound::play(cue.sound);
  image_previous = image_index;
  image_index = std::min<double>(last_frame, image_index + 0.25 * frame_units());
}

void LevelEndObject::draw_gui() {
  const draw::Keep keep;
  window_draw_borders();
  draw_curtain(1);
  draw::sprite(cinematic, image_index, left, top);
  NoiseScreen{.left = -80, .top = -16, .columns = 35, .rows = 18, .first = 5, .last = 9}.draw();
  if (image_index >= last_frame) draw_figures();
  if (!level_end) return;

  const bool is_dark = approach(fade_alpha, 1, 0.1);
  draw_curtain(fade_alpha);
  if (is_dark) go_to_next_level();
}

void LevelEndObject::draw_figures() const {
  struct Row {
    double y;
    text::figure::Id label;
    std::string figure;
  };
  const Row rows[] = {
      {64, text::figure::kills, of_goal(stats_kills, stats_kills_goal)},
      {80, text::figure::items, of_goal(stats_items, stats_items_goal)},
      {96, text::figure::time, text_of(stats_minutes) + "m" + text_of(stats_seconds) + "s"},
      {112, text::figure::secrets, of_goal(stats_secrets, stats_secrets_goal)},
      {128, text::figure::score, text_of(std::floor(arcade_score))},
  };
  for (const Row& row : rows) {
    if (row.label == text::figure::score && !gamemode_arcade) continue;
    draw::set_color(color::red);
    draw::text(48, row.y, text::stats[config_language][row.label]);
    draw::set_color(color::green);
    draw::text(48 + 92, row.y, row.figure);
  }
  draw::set_color(color::white);
}

void LevelEndObject::clean_up() {
  if (is_second(*this)) return;
  game_outside_frame = false;
  sound::stop("music_levelEnd");
  sprites::flush_group(texgroup_);
}
