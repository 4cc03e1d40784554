/*
 * Slows a sliding head, lets it bleed and bounce off walls and break windows, then fades it out.
 * Collisions steer it: a wall goes through bounce(), which turns the direction that later movement
 * follows, while step() only brakes and keeps sound and depth in place.
 */
#include "world/props/illusionary_snowman_head_object.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "render/blood.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "world/walls/window_object.h"
#include "world/ways/checkbox_object.h"

void IllusionarySnowmanHeadObject::created() {
  Super::created();
  emitter_ = Emitter::make(x, y, 100, 300);
}

void IllusionarySnowmanHeadObject::step() {
  if (global::game_freeze) return;
  if (speed > 0) {
    emitter_.move(x, y);
    // The power makes braking independent of frame length: speed 2 falls below 0.1 after about 32
    // units, then snaps to 0, which ends this block.
    speed /= std::pow(1.1, frame_units());
    depth = -y + depth_offset;
    if (speed < 0.1) speed = 0;
  }
  const bool old = timer > 15;
  if (!old) timer += frame_units();
  // Fading starts once the timer passes 15, takes about ten units from full alpha, and pauses over
  // a CheckboxObject.
  if (old && image_alpha > 0 && !collision::point<CheckboxObject>(x, y, collision::Shape::box))
    image_alpha -= 0.1 * frame_units();
}

void IllusionarySnowmanHeadObject::bounce(const Instance& other) {
  x = xprevious;
  y = yprevious;
  const Box body = box();
  double across = offset_x(speed, direction), down = offset_y(speed, direction);
  const bool aside = collision::touches_at(*this, body.right + across, y, other) ||
                     collision::touches_at(*this, body.left + across, y, other);
  const bool above = collision::touches_at(*this, x, body.bottom + down, other) ||
                     collision::touches_at(*this, x, body.top + down, other);
  // A side contact flips only across, a contact above or below only down. Both or neither flip
  // both, so the head turns straight back.
  if (aside || !above) across = -across;
  if (above || !aside) down = -down;
  if (speed > 0) direction = direction_to(0, 0, across, down);
}

void IllusionarySnowmanHeadObject::touch_world(Instance& wall) {
  bounce(wall);
  if (speed <= 0) return;
  global::partsystem.emit(x, y, pt_blood_splash, 5, blood_color);
  constexpr Sound splashes[] = {"snd_violence_gib1", "snd_violence_gib2", "snd_violence_gib3", "snd_violence_gib4",
                                "snd_violence_gib5"};
  for (const Sound splash : splashes) sound::stop(splash);
  sound::play_on(emitter_, chance::choose(splashes));
}

void IllusionarySnowmanHeadObject::touch_window(Instance& other) {
  WindowObject& window = static_cast<WindowObject&>(other);
  if (!window.destroyed) global::partsystem.emit(x, y, pt_blood_splash, 5, blood_color);
  window.destroy();
  depth = window.depth - 1;
}
