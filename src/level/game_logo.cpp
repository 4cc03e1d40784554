#include "level/game_logo.h"

#include <utility>

#include "core/custom_maps.h"
#include "core/game_time.h"
#include "core/screen_anchors.h"
#include "custommap/globals_custommap.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/room.h"
#include "runtime/sprites.h"

namespace {
constexpr double hold = 50, fade = 0.02;
constexpr double screen_width = 320, screen_height = 240;
}

GameLogo& game_logo() {
  static GameLogo logo;
  return logo;
}

void GameLogo::update() {
  if (!progress_) return;
  if (!std::exchange(has_looked_, true) && room::current() == Room("rm_custommap")) look_for_own_picture();
  if (timer_ >= hold) {
    if (!approach(alpha_, 0, fade)) return;
    timer_ = 0;
    progress_ = false;
    return;
  }
  hold_.take();
  if (approach(alpha_, 1, fade) && (timer_ += frame_units()) >= hold) hold_.give_back();
}

// Beside the map, in a folder of its name.
void GameLogo::look_for_own_picture() {
  const std::string path = global::custommap_folder + custommap_get_name(global::custommap_name) + "/logo.jpg";
  if (files::exists(path)) own_picture_ = sprites::load(path);
}

void GameLogo::draw() const {
  if (!progress_) return;
  if (timer_ < hold && alpha_ < 1) fill_screen(color::black, 1);
  if (own_picture_)
    draw::sprite_stretched(own_picture_, 0, 0, 0, screen_width, screen_height, color::white, alpha_);
  else
    draw::sprite("spr_gamelogo", 0, 0, 0, {.alpha = alpha_});
}

void GameLogo::clear() {
  if (own_picture_) sprites::free(own_picture_);
  own_picture_ = {};
  hold_.give_back();
  progress_ = has_looked_ = false;
  timer_ = alpha_ = 0;
}
