#include "ui/screens/rip_object.h"

#include "core/game_time.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "level/room_changes.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "ui/screens/remembered.h"

namespace {

const FilmShown memorial(exists<RipObject>, film_end::enter | film_end::escape | film_end::space, skip<RipObject>);

constexpr double fade = 0.04;  // a unit
constexpr double black_lasts = 50, picture_lasts = 150;

}  // namespace

void RipObject::created() {
  const clock_time::Date today = clock_time::local();
  const auto is_today = [&](const Remembered::Date& date) { return date.day == today.day && date.month == today.month; };
  int number = 0;
  for (const Remembered& one : all_remembered()) {
    if (is_today(one.born) || is_today(one.died)) {
      photo = number;
      text_ = one.text(global::config_language);
    }
    ++number;
  }
  visible = photo >= 0;
}

void RipObject::step() {
  if (photo >= 0 && fadeout)
    lift_veil();
  else if (photo >= 0 && alpha < 1)
    approach(alpha, 1, fade);
  else
    wait_and_leave();
  goes_on_ = false;
}

void RipObject::lift_veil() {
  if (alpha <= 0) {
    timer -= frame_units();
    if (timer > 0 && !goes_on_) return;
    timer = black_lasts;
    fadeout = false;
  } else if (timer > 0) {
    timer -= frame_units();
  } else if (approach(alpha, 0, fade)) {
    timer = picture_lasts;
  }
}

void RipObject::wait_and_leave() {
  timer -= frame_units();
  if (timer <= 0 || goes_on_) suppress_room_goto("rm_menu_main");
}

void RipObject::draw_gui() {
  const draw::Keep keep;
  draw::sprite("spr_rip", photo, 240, 120, {.xscale = 0.4, .yscale = 0.4});
  draw::set_color(color::white);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::text(80, 120, text_);
  draw::pane(0, 0, 320, 240, color::black, std::max(alpha, 0.0));
}
