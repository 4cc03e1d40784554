#include "world/props/party.h"

#include "core/achievements.h"
#include "core/fonts.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/level_music.h"
#include "level/globals_level.h"
#include "level/use_marker.h"
#include "player/player_object.h"
#include "render/light_big_object.h"
#include "render/light_custom_object.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/room.h"

namespace {

constexpr Sound music = "music_rave";

bool anything_pressed() {
  if (keyboard::pressed(key::any)) return true;
  for (int slot = 0; slot < gamepad::slots; ++slot)
    for (int button = 0; button < gamepad::buttons; ++button)
      if (gamepad::pressed(slot, button)) return true;
  for (int finger = 0; finger < touch::fingers; ++finger)
    if (touch::pressed(finger) && !touch::from_mouse(finger)) return true;
  return false;
}

Instance& turning_light(const Instance& host, Color tint, double alpha, bool clockwise) {
  return create<LightCustomObject>(host.x, host.y, host.depth, [&](LightCustomObject& light) {
    light.lightCustom_color = tint;
    light.lightCustom_alpha = alpha;
    light.lightCustom_sizeX = 0.5;
    light.lightCustom_sizeY = 2;
    light.lightCustom_pulse = true;
    light.lightCustom_pulseSpeed = 0.1;
    light.lightCustom_minAlpha = 0.2;
    light.lightCustom_rotation = true;
    light.lightCustom_directionRight = clockwise;
    light.lightCustom_rotationSpeed = 5;
  });
}

void put_out(InstanceRef& light) {
  if (Instance* burning = light.instance()) burning->destroy();
  light = {};
}

void let_dance(bool dances) {
  for (PlayerObject& player : all<PlayerObject>()) player.dance = dances;
}

}  // namespace

void Party::light_lamp() { lamp_ = create<LightBigObject>(host_.x, host_.y, host_.depth); }

bool Party::is_wanted(bool uninvited) const {
  constexpr double reach = 56;
  constexpr int marker = 0;
  const PlayerObject* player = first<PlayerObject>();
  if (!player || distance_between(host_.x, host_.y, player->x, player->y) >= reach) return false;
  show_use_marker(host_, marker);
  return uninvited || (global::interaction && !global::sequence_enabled);
}

bool Party::go_on(bool uninvited) {
  constexpr double at_least = 90;
  if (!used_) {
    if (is_wanted(uninvited)) begin();
  } else if (!rave_) {
    start_music();
  } else if (global::game_freeze) {
    return false;
  } else if (timer_ < at_least) {
    timer_ += global::delta_speed;
  } else {
    draw_prompt();
    let_dance(true);
    if (!anything_pressed() && sound::playing(music)) return false;
    end();
    light_lamp();
    return true;
  }
  return false;
}

void Party::begin() {
  used_ = true;
  timer_ = 0;
  for (PlayerObject& player : all<PlayerObject>()) player.anim_dance = player.image_indexx = 0;
  grant_achievement("ACHIEVEMENT_PARTY");
  debug::log("ACHIEVEMENT_PARTY");
}

void Party::start_music() {
  constexpr Color amber = 969215;
  put_out(lamp_);
  lights_[0] = turning_light(host_, amber, 1, false);
  lights_[1] = turning_light(host_, color::red, 0, true);
  sound::pause(level_music_playing());
  sound::play(music);
  let_dance(true);
  hold_.take();
  rave_ = true;
}

// Two copies flicker against each other.
void Party::draw_prompt() const {
  const PlayerObject* player = first<PlayerObject>();
  const double x = player ? player->x() : view::x + view::width / 2;
  const double y = player ? player->y() : view::y + view::height / 2;
  const draw::Keep keep;
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  for (const Color tint : {color::blue, color::aqua}) {
    draw::set_color(tint);
    draw::text(x - chance::whole(0, 1), y - chance::whole(32, 33), "Press to stop");
  }
}

void Party::end() {
  for (InstanceRef& light : lights_) put_out(light);
  sound::stop(music);
  let_dance(false);
  sound::resume(level_music_playing());
  hold_.give_back();
  timer_ = 0;
  used_ = rave_ = false;
}

void Party::clear_away() {
  put_out(lamp_);
  if (rave_) end();
}
