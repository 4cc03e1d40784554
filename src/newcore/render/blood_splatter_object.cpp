/*
 * Moves a drop of blood through the air until it leaves a stain. Each step changes its height z
 * and then its place on the floor; reaching the floor or a wall ends in collide, which may add a
 * decal, plays a splash, bursts particles and destroys the drop. A wall struck from the front also
 * gets a drip, which grows to its full length and then turns into a decal itself. Neither moves
 * while the game is frozen.
 */
#include "newcore/render/blood_splatter_object.h"

#include <cmath>

#include "core/globals_game.h"
#include "newcore/character/heights.h"
#include "newcore/character/wall_object.h"
#include "newcore/game_controller.h"
#include "newcore/render/decals.h"
#include "newcore/time_step.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"

BloodSplatterObject::BloodSplatterObject() { image_speed = 0; }

void BloodSplatterObject::created() {
  image_angle = chance::whole(0, 360);
  move_dir_ = chance::whole(0, 360);
}

void BloodSplatterObject::set_splatter_size(double smallest, double largest) {
  // The drop in the air is drawn from twice the scale range of its stain.
  image_xscale = chance::real(smallest * 2, largest * 2);
  image_yscale = chance::real(smallest * 2, largest * 2);
  splatter_xscale_ = chance::real(smallest, largest);
  splatter_yscale_ = chance::real(smallest, largest);
}

void BloodSplatterObject::set_move_speed(double slowest, double fastest) { move_speed_ = chance::real(slowest, fastest); }
void BloodSplatterObject::set_z_speed(double slowest, double fastest) { z_speed_ = chance::real(slowest, fastest); }

void BloodSplatterObject::step() {
  if (global::game_freeze) return;
  constexpr double gravity = 0.5;
  const double step = new_core_step();
  // From the floor, at the default speed of 6 and a step of 1, z rises by 6, 5.5, 5 and so on and
  // is back at 0 on the 25th step.
  z += z_speed_ * step;
  z_speed_ -= gravity * step;
  if (z <= 0) {
    z = 0;
    collide();
  }
  // collide sets the speed to 0, so a drop that has just landed stops here too.
  if (!(move_speed_ > 0)) return;
  const double across = offset_x(move_speed_ * step, move_dir_), down = offset_y(move_speed_ * step, move_dir_);
  // Parts of at most one pixel along either axis keep it from jumping over a thin wall: 3.2 across
  // and -1.5 down make 4 parts of 0.8 and -0.375. The minimum of 1 avoids dividing by zero.
  const double parts = std::max(1.0, std::ceil(std::max(std::abs(across), std::abs(down))));
  for (double part = 0; part < parts; ++part) {
    x += across / parts;
    y += down / parts;
    depth = -y;
    const WallObject* wall = wall_at(*this, x, y);
    if (!wall) continue;
    // Back out of the wall, so that strike can tell from which side the drop came.
    x -= across / parts;
    y -= down / parts;
    return strike(*wall);
  }
}

void BloodSplatterObject::strike(const WallObject& wall) {
  const Box face = wall.box();
  if (y < face.top || x < face.left || x > face.right)
    z = 0;  // from behind or beside it falls to the floor there
  else
    create<BloodDripObject>(x, y - z).set_splatter_size(splatter_xscale_, splatter_yscale_);
  collide();
}

void BloodSplatterObject::collide() {
  z_speed_ = move_speed_ = 0;
  const double height = y - z;
  // The material is looked up at the spot on the floor, though the stain is drawn at the height of
  // the impact.
  if (collision::point<MaterialObject>(x, y))
    add_decal("spr_blood_splatters_small", chance::whole(0, sprites::frames("spr_blood_splatters_small") - 1), x, height,
              {.xscale = splatter_xscale_, .yscale = splatter_yscale_});
  static const SoundChoice splashes{"snd_splatter1", "snd_splatter2", "snd_splatter3", "snd_splatter4",
                                    "snd_splatter5", "snd_splatter6", "snd_splatter7", "snd_splatter8"};
  PositionalAudio(x, height).play_sound(splashes, 1, false, {0.9, 1.1}, 1);
  new_core().particle_controller.burst_particles(
      x, height, new_core().asset_manager.import_particle("particles/blood.json"), 5);
  destroy();
}

void BloodSplatterObject::draw() {
  draw::sprite(sprite_index, image_index, x, y - z,
               {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle});
}

void BloodSplatterObject::drop_shadow(double left, double top) const {
  draw::sprite(sprite_index, image_index, x - left, y - top,
               {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = color::black, .alpha = 0.25});
}

void BloodDripObject::created() {
  image_speed = 0;
  image_xscale = 0.5;
  image_yscale = 0;
  image_index = chance::whole(0, sprites::frames(sprite_index) - 1);
  depth = -y;
}

void BloodDripObject::set_splatter_size(double smallest, double largest) {
  image_xscale = chance::real(smallest, largest) * chance::choose({-1.0, 1.0});
  max_image_yscale_ = chance::real(smallest, largest);
  // The speed follows the full length, so a drip takes 25 to 50 steps of 1, however long it gets.
  drip_speed_ = chance::real(0.02, 0.04) * max_image_yscale_;
}

void BloodDripObject::step() {
  if (global::game_freeze) return;
  if (image_yscale < max_image_yscale_) {
    image_yscale += drip_speed_ * new_core_step();
    return;
  }
  add_decal(sprite_index, image_index, x, y, {.xscale = image_xscale, .yscale = image_yscale, .angle = 0});
  destroy();
}
