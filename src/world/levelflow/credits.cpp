#include "world/levelflow/credits.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/level_music.h"
#include "core/preferences.h"
#include "core/screen_anchors.h"
#include "core/screens.h"
#include "level/room_changes.h"
#include "render/red_star_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "text/credits.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

void skip_credits() {
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) director.credits.skip();
}
// Whoever pressed Space through the last talk is to see the first names, too.
constexpr unsigned credits_are_ended_by =
    film_end::enter | film_end::escape | film_end::pad_start | film_end::pad_confirm;
const FilmShown credits([] { return room::current() == Room("rm_credits"); },
                        credits_are_ended_by, skip_credits);

constexpr double zoz_comes = 2222;
constexpr double below_the_view = 32, text_waits = 50, text_speed = 0.46;

void draw_glow(double x, double y) {
  const double distance = distance_between(x, y, camera_w / 2, camera_h / 2);
  if (config_bloom == 2)
    draw::sprite("spr_bleak", 0, x, y,
                 {.xscale = 2, .yscale = 2, .tint = color::red,
                  .alpha = clamped((240 - distance) / 240 * 0.25, 0.1, 0.25)});
  const double size = 0.25 + clamped(distance / 128, 0, 0.5);
  draw::sprite("spr_glow_items", 0, x, y,
               {.xscale = size, .yscale = size, .angle = direction_to(x, y, camera_w / 2, camera_h / 2),
                .tint = color::red, .alpha = 0.15});
}

}  // namespace

void Credits::enable() {
  const PlayingSound music = music_;
  const double own_depth = depth;
  *this = Credits();
  music_ = music;
  depth = own_depth;
  enabled = true;
  texts_ = text::credits_lang();
  text_y_ = camera_h + below_the_view;
  star_timer_ = chance::whole(20, 40);
}

double Credits::seconds_until_thanks(std::string_view roll) {
  const double lines = static_cast<double>(std::ranges::count(roll, '\n') + 1);
  const double way = below_the_view + lines * sprites::height("spr_fontNoctheraLT");
  return (text_waits + way / text_speed) / 30;
}

void Credits::skip() {
  if (!enabled) return;
  stage_ = Stage::end;
  sound::set_gain(music_, 0, 2500);
}

void Credits::update() {
  if (music_ && (!enabled || (sound::playing(music_) && sound::gain(music_) <= 0))) {
    sound::stop(music_);
    music_ = {};
  }
  if (!enabled) return;
  if (zoz_timer_ < zoz_comes)
    zoz_timer_ += 0.5 * frame_units();
  else
    approach(zoz_alpha_, 1, 0.01);
  if ((star_timer_ -= frame_units()) <= 0) send_star();
  if (text_timer_ < text_waits)
    text_timer_ += frame_units();
  else
    text_y_ -= text_speed * frame_units();
  if (stage_ == Stage::end)
    fade_out();
  else if (!sound::playing(music_))
    follow_music();
}

void Credits::send_star() {
  star_timer_ = chance::whole(30, 60);
  const double x = camera_x + chance::whole(0, static_cast<int>(camera_w));
  const bool rises = chance::one_in(2);
  create<RedStarObject>(x, rises ? camera_y + camera_h + 4 : -4, depth).direction = rises ? 90 : 270;
}

void Credits::follow_music() {
  switch (stage_) {
    case Stage::silence:
      game_music_stop();
      music_ = sound::play("music_credits");
      stage_ = Stage::first_piece;
      break;
    case Stage::first_piece:
      music_ = sound::play("music_credits2");
      stage_ = Stage::second_piece;
      break;
    default: stage_ = Stage::end;
  }
}

void Credits::fade_out() {
  if (!approach(fade_alpha_, 1, 0.025) || (end_timer_ += frame_units()) <= 100) return;
  end_timer_ = 0;
  enabled = false;
  suppress_room_goto("rm_menu_totalstats");
}

void Credits::flicker() {
  if (zoz_timer_ < zoz_comes) return;
  constexpr Sprite picture = "spr_special_OrvaneMenu";
  if (chance::one_in(16)) draw::sprite(picture, chance::whole(0, sprites::frames(picture) - 1), 0, 0, {.alpha = zoz_alpha_});
}

void Credits::draw_gui() {
  if (!enabled) return;
  const draw::Keep keep;
  flicker();
  for (const RedStarObject& star : all<RedStarObject>())
    draw::sprite("spr_redstar", 0, star.x - camera_x, star.y - camera_y, {.angle = star.direction});
  if (config_bloom != 0)
    for (const RedStarObject& star : all<RedStarObject>()) draw_glow(star.x - camera_x, star.y - camera_y);
  draw::set_color(color::aqua);
  draw::set_align(draw::Horizontal::center);
  draw::text(camera_w / 2, text_y_, texts_[std::size_t(config_language)]);
  if (stage_ == Stage::end) fill_screen(color::black, std::min(fade_alpha_, 1.0));
}
