#include "world/props/party.h"

#include "core/achievements.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "level/globals_level.h"
#include "level/use_marker.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "render/light_custom_object.h"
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
  auto& light = create_own_lamp<LightCustomObject>(host);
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
  return light;
}

void put_out(InstanceRef& light) {
  if (Instance* burning = light.instance()) burning->destroy();
  light = {};
}

void let_dance(bool dances) {
  for (PlayerObject& player : all<PlayerObject>()) player.dance = dances;
}

bool is_wanted(const Instance& host, bool uninvited) {
  constexpr double reach = 56;
  constexpr int marker = 0;
  const PlayerObject* player = first<PlayerObject>();
  if (!player || distance_between(host.x, host.y, player->x, player->y) >= reach) return false;
  show_use_marker(host, marker);
  return uninvited || (global::interaction && !global::sequence_enabled);
}

}  // namespace

void Party::light_lamp(const Instance& host) { lamp_ = create_own_lamp<LightBigObject>(host); }

bool Party::go_on(const Instance& host, bool uninvited) {
  constexpr double at_least = 90;
  if (!used) {
    if (is_wanted(host, uninvited)) begin();
    return false;
  }
  if (!rave) {
    start_music(host);
    return false;
  }
  if (global::game_freeze) return false;
  sound::pause(level_music_playing());  // the end of a pause wakes all music
  if (timer < at_least) {
    timer += frame_units();
    return false;
  }
  draw_prompt();
  let_dance(true);
  if (!anything_pressed() && sound::playing(music)) return false;
  end();
  light_lamp(host);
  return true;
}

void Party::begin() {
  used = true;
  timer = 0;
  for (PlayerObject& player : all<PlayerObject>()) player.anim_dance = player.image_indexx = 0;
  tell_and_grant_achievement("ACHIEVEMENT_PARTY");
}

void Party::start_music(const Instance& host) {
  constexpr Color amber = 969215;
  put_out(lamp_);
  lights_[0] = turning_light(host, amber, 1, false);
  lights_[1] = turning_light(host, color::red, 0, true);
  sound::pause(level_music_playing());
  sound::play(music);
  let_dance(true);
  hold_.take();
  rave = true;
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
  timer = 0;
  used = rave = false;
}

void Party::clear_away() {
  put_out(lamp_);
  if (rave) end();
}
