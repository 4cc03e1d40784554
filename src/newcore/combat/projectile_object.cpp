/*
 * Flies one shot from its file to its end. take_off() loads the settings and makes the light, the
 * flare and the sound; after that step() changes the height, then moves the shot over the ground.
 * Bodies and walls end up in collide(), the ground in collide_floor(), and both count in
 * ricochet_amount_ before they bounce or destroy the shot. While file_ is null the shot has not
 * taken off, and its light and flare must not be touched.
 */
#include "newcore/combat/projectile_object.h"

#include <cmath>

#include "core/globals_game.h"
#include "newcore/character/heights.h"
#include "newcore/character/wall_object.h"
#include "newcore/game_controller.h"
#include "newcore/render/decals.h"
#include "newcore/time_step.h"
#include "player/stepped_flight.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "runtime/sprites.h"

void ProjectileObject::created() {
  if (!config_file.empty()) take_off();
}

// Gives a second chance to a shot whose path was not yet set in created(). If there is still none,
// the shot is removed.
void ProjectileObject::begin_step() {
  if (file_) return;
  if (config_file.empty()) return remove();
  take_off();
}

void ProjectileObject::take_off() {
  file_ = read_projectile_file(config_file);
  // Everything below reads the file, so a shot without a readable one has to go first.
  if (!file_) return remove();
  const ProjectileFile& f = *file_;
  previous_ = {x, y};
  depth = -y;
  image_angle = direction;
  sprite_index = f.sprite;
  height = f.height;
  z_speed_ = f.z_speed;
  light_.emplace(x, y, f.light);
  light_->enabled = f.light_shine.is_enabled;
  if (f.light_shine.flickers) light_->set_flicker(f.light_shine.flicker_min, f.light_shine.flicker_max);
  flare_.emplace(x, y - z, f.flare);
  flare_->enabled = f.flare_shine.is_enabled;
  if (f.flare_shine.flickers) flare_->set_flicker(f.flare_shine.flicker_min, f.flare_shine.flicker_max);

  const PositionalAudio audio(x, y);
  audio.play_sound(f.start_sound, 5, false, f.pitch, 1);
  make_noise(x, y, f.start_noise_radius);
  // The sound of the flight borrows the falloff of the starting sound, so both fade alike with
  // distance.
  const auto& falloff = audio.emitter_info;
  live_audio_emitter_ = Emitter::make(x, y, falloff.falloff_ref_dist, falloff.falloff_max_dist, falloff.falloff_factor);
  audio_play_random_sound(f.live_sound, true, f.pitch, 1, live_audio_emitter_);
}

void ProjectileObject::step() {
  // Set to zero first, so that the picture stands still while the game is frozen.
  image_speed = 0;
  if (!file_ || global::game_freeze) return;  // made in this frame, and told nothing yet
  const double step = new_core_step();
  // The speed counts pictures for each game frame or for each second; in the second case 12
  // becomes 0.2.
  image_speed = file_->animation.speed * (file_->animation.per_game_frame ? 1 : 1.0 / 60);
  // The height comes first, because body_at() compares bodies with the z of this step.
  rise_and_fall(step);
  fly(step);
  new_core().particle_controller.burst_particles_aware(x, y - z, file_->live_particles);
  if (!(file_->live_noise_radius > 0)) return;
  if (!noise_timer_.update(step)) return;
  make_noise(x, y, file_->live_noise_radius);
  noise_timer_.start_timer();
}

void ProjectileObject::rise_and_fall(double step) {
  // Without gravity the shot keeps its height, and even a z_speed in its file changes nothing.
  if (file_->z_gravity == 0) return;
  z += z_speed_ * step;
  z_speed_ -= file_->z_gravity * step;
  if (z > 0) return;
  // Lifted back to the ground before the collision, so that effects and decal, placed at y - z,
  // don't lie below it.
  z = 0;
  collide_floor();
}

// Goes its way in parts of at most 4 pixels and tests each place before moving there, so a fast
// shot doesn't leap over a thin obstacle. A way of 10 gives 3 parts of about 3.33. On a hit it
// stays at the last free place, and the rest of the way is dropped.
void ProjectileObject::fly(double step) {
  constexpr double longest_part = 4;
  previous_ = {x, y};
  // However fast its file says it is, it has left the room by then.
  const double way = clamped(file_->projectile_speed * step, 0, (room::width() + room::height()) * longest_part);
  const double parts = std::ceil(way / longest_part);
  // A way of 0 gives 0 parts. These quotients then mean nothing, but the loop doesn't run either.
  const double across = offset_x(way, direction) / parts, down = offset_y(way, direction) / parts;
  for (double part = 0; part < parts; ++part) {
    const double px = x + across, py = y + down;
    // Bodies are asked before walls, so where both are met the body takes the hit.
    if (CharacterObject* character = body_at(px, py)) return hurt(*character);
    if (const WallObject* wall = wall_at(*this, px, py)) return strike(*wall);
    x = px;
    y = py;
    depth = -y;
    live_audio_emitter_.move(x, y);
    light_->set_position(x, y);
    flare_->set_position(x, y - z);
  }
}

CharacterObject* ProjectileObject::body_at(double px, double py) const {
  std::vector<Instance*> hits;
  collision::all_at(*this, px, py, CharacterObject::type(), hits);
  // All hits are looked through, since the dead, the owner and bodies at another height let the
  // shot pass on to whoever stands at the same place.
  for (Instance* hit : hits)
    if (auto* character = hit->as<CharacterObject>();
        !character->is_dead() && character != owner.get() && is_within_height(*character, z))
      return character;
  return nullptr;
}

void ProjectileObject::hurt(CharacterObject& character) {
  // The damage may do away with the character before the bounce, which is why ricochet() asks
  // whether the obstacle is gone.
  character.get_damage(file_->damage, owner);
  collide(character, false, file_->damage_sound, true);
}

void ProjectileObject::strike(const WallObject& wall) {
  const Box face = wall.box();
  // The y axis points down. With a wall whose top is 100 and whose sides are 0 and 32, a shot at
  // 10, 120 leaves a decal; one at 10, 98 comes from behind and one at -3, 110 from the side, and
  // they leave none.
  const bool from_the_front = y >= face.top && x >= face.left && x <= face.right;
  collide(wall, from_the_front, file_->collide_sound, false);
}

void ProjectileObject::do_collide_effects(const SoundChoice& sounds) {
  new_core().particle_controller.burst_particles(x, y - z, file_->collide_particles);
  PositionalAudio(x, y).play_sound(sounds, 5, false, file_->pitch, 1);
  make_noise(x, y, file_->collide_noise_radius);
}

void ProjectileObject::collide(const Instance& obstacle, bool with_decal, const SoundChoice& sounds, bool damaging) {
  do_collide_effects(sounds);
  if (with_decal)
    add_decal(file_->decal, chance::whole(0, sprites::frames(sprite_index) - 1), x, y - z,
              {.xscale = image_xscale, .yscale = image_yscale});
  // A body ends the shot whatever bounces are left, unless the file lets it ricochet on damage.
  if (ricochet_amount_ >= file_->ricochet_number || (damaging && !file_->ricochet_on_damage)) return destroy();
  ricochet(obstacle);
  ++ricochet_amount_;
}

void ProjectileObject::collide_floor() {
  do_collide_effects(file_->collide_sound);
  // Mirrors the decal at random along each axis, which gives one picture four looks.
  const auto either_way = [] { return chance::one_in(2) ? 1.0 : -1.0; };
  add_decal(file_->decal, chance::whole(0, sprites::frames(sprite_index) - 1), x, y - z,
            {.xscale = image_xscale * either_way(), .yscale = 0.65 * image_yscale * either_way(), .angle = 0});
  // A shot that falls slower than 1 comes to its end here instead of hopping on in ever smaller
  // bounces.
  if (ricochet_amount_ >= file_->ricochet_number || std::abs(z_speed_) < 1) return destroy();
  // Half the weight is lost from the speed: with a weight of 0.5, a fall of -4 becomes a rise of
  // 3.
  z_speed_ *= -(1 - 0.5 * file_->weight);
  ++ricochet_amount_;
}

void ProjectileObject::ricochet(const Instance& obstacle) {
  if (!obstacle.gone()) bounce_off(*this, obstacle, previous_.x, previous_.y);
}

void ProjectileObject::draw() {
  draw::sprite(sprite_index, image_index, x, y - z,
               {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = image_blend, .alpha = image_alpha});
}

// Drawn at y without z, so the gap between shot and shadow shows the height.
void ProjectileObject::drop_shadow() const {
  draw::sprite(sprite_index, image_index, x, y,
               {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = color::black, .alpha = 0.25});
}

void ProjectileObject::clean_up() { live_audio_emitter_.free(); }
