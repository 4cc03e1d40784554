#include "ui/screens/disclaimer_object.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/line_breaks.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "level/room_changes.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "text/messages.h"

namespace {

const FilmShown disclaimer(exists<DisclaimerObject>, film_end::usual | film_end::right_click, skip<DisclaimerObject>);

// Where the scene's timer stands as each stage begins.
constexpr double shown = 1, turning_red = 60, red = 61, fading_out = 180, dark = 181;
constexpr double black_at_the_end = 15, usual_fading = 0.02;

}  // namespace

void DisclaimerObject::created() {
  sound::play("music_disclaimer");
  sprites::prefetch_group("tg_cinematic_logo");  // it comes next
}

void DisclaimerObject::skip() {
  if (proceed_) {
    sound::stop("music_disclaimer");
    suppress_room_goto("rm_menu_logo");
  }
  proceed_ = true;
}

void DisclaimerObject::step() {
  if (proceed_)
    fade_out_quickly();
  else
    play_scene();
  if (finish_timer_ >= black_at_the_end) suppress_room_goto("rm_menu_logo");
}

void DisclaimerObject::play_scene() {
  const double step = frame_units();
  if (timer_ < shown) {
    approach(text_alpha_, 1, usual_fading);
    if (approach(gray_alpha_, 1, usual_fading)) timer_ = shown;
  } else if (timer_ < turning_red) {
    timer_ = std::min(timer_ + step, turning_red);
  } else if (timer_ < red) {
    if (approach(red_alpha_, 1, usual_fading)) timer_ += step;
  } else if (timer_ < fading_out) {
    timer_ = std::min(timer_ + step, fading_out);
  } else if (timer_ < dark) {
    if (fade_out(usual_fading)) timer_ = dark;
  } else if (!sound::playing("music_disclaimer")) {
    finish_timer_ += step;
  }
}

void DisclaimerObject::fade_out_quickly() {
  sound::stop("music_disclaimer");
  if (fade_out(0.05)) finish_timer_ += frame_units();
}

bool DisclaimerObject::fade_out(double speed) {
  for (double* alpha : {&gray_alpha_, &red_alpha_, &text_alpha_}) approach(*alpha, 0, speed);
  return std::max({gray_alpha_, red_alpha_, text_alpha_}) == 0;
}

void DisclaimerObject::draw() {
  const draw::Keep keep;
  draw::sprite("spr_menu_disclaimer", 0, x, y, {.xscale = 0.9, .yscale = 0.9, .alpha = gray_alpha_});
  draw::sprite("spr_menu_disclaimer", 1, x, y, {.xscale = 0.9, .yscale = 0.9, .alpha = red_alpha_});
  draw::set_color(color::white);
  draw::set_alpha(text_alpha_);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::text(global::camera_x + global::camera_w / 2, global::camera_y + global::camera_h / 2 - 6,
             with_line_breaks(text::extra_misc[global::config_language][text::notice::disturbing_images]));
}
