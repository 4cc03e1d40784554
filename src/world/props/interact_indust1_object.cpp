/*
 * Breaks gas pipes and lets them leak. The first hit makes one gas cloud through leak(), and
 * step() then adds smoke for a limited time. The valve can reach the same leak by being turned,
 * and shares the smoke and its timer with the pipe it derives from.
 */
#include "core/cursor_name.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/gas_object.h"
#include "enemies/slime_object.h"
#include "level/use_marker.h"
#include "player/hit.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/decor/decor.h"
#include "world/props/interact_object.h"

namespace {

// A pipe full of gas. Once it is hit, it leaks.
class InteractIndust1Object : public InteractObject {
  OBJECT(InteractIndust1Object, "obj_interact_indust1", InteractObject)
  CURSOR_NAME(65)
  VARIABLE(bool, destroyed, false)  // maps may break it
  VARIABLE(double, gas_timer, 0)    // units that it has smoked

  InteractIndust1Object() { shadow_enable = false; }

  void step() override {
    if (!destroyed) return;
    // Set in each step, so a pipe that a map has broken looks broken too. Such a pipe smokes but
    // makes no gas cloud, because leak() belongs to the hit.
    show_frame(sprites::frames(sprite_index) - 1);
    smoke();
  }
  // Slime is used up and does no harm. The exchange is true only for the hit that breaks the pipe,
  // so hiss and cloud come once. Later weapon hits pass on, while a blast is stopped each time.
  TAKES_HITS {
    if (hit.weapon.is<SlimeObject>()) return hit.spend();
    if (!hit.by_weapon() && hit.kind != Hit::blast) return;
    const bool broke = !std::exchange(destroyed, true);
    if (broke) {
      constexpr Sound hisses[] = {"sound_FX_gasHit1", "sound_FX_gasHit2"};
      sound::play_at(x, y, chance::choose(hisses));
      leak();
    }
    if (broke || hit.kind == Hit::blast) hit.stop();
  }

 protected:
  void leak() { create<GasObject>(x, y, depth); }
  void smoke() {
    constexpr double long_enough = 120;
    if (global::game_freeze || gas_timer >= long_enough) return;
    // The middle of the picture, wherever its origin is: y 100, origin 10 and height 30 give 105.
    const double middle = y - sprites::origin_y(sprite_index) + sprite_height() / 2;
    part_particles_create_color_aware(x, middle, pt_smoke_up, color::gray, 1);
    gas_timer += frame_units();
  }
};

// A valve on the pipe. It can be turned, which isn't wise.
class InteractIndust5Object : public InteractIndust1Object {
  OBJECT(InteractIndust5Object, "obj_interact_indust5", InteractIndust1Object)
  CURSOR_NAME(66)
  VARIABLE(bool, used, false)     // turned
  VARIABLE(double, useTimer, 0)   // units since
  VARIABLE(bool, tubeGas, false)  // the gas is out

  void step() override {
    Super::step();
    if (destroyed || global::game_freeze) return;
    // Tested before used, which stays true after the turn; the other way round the valve would go
    // on turning and leaking.
    if (tubeGas)
      smoke();
    else if (used)
      turn();
    else
      wait_for_use();
  }

 private:
  void wait_for_use() {
    constexpr double reach = 24;
    constexpr int hand = 10;
    const PlayerObject* player = first<PlayerObject>();
    if (!player || distance_between(x, y, player->x, player->y) > reach) return;
    show_use_marker(*this, hand);
    if (!global::interaction) return;
    used = true;
    sound::play_at(x, y, "sound_FX_valve");
  }
  void turn() {
    constexpr double turns_for = 15;
    // The comparison gives 0 or 1, so the valve flips between its first two frames in each step
    // until 15 units are over.
    show_frame(image_index < 1);
    if ((useTimer += frame_units()) < turns_for) return;
    tubeGas = true;
    leak();
  }
};

KIND(InteractIndust6Object, "obj_interact_indust6", InteractIndust5Object)
NAMED_KIND(67, InteractIndust7Object, "obj_interact_indust7", InteractIndust1Object)
NAMED_KIND(67, InteractIndust8Object, "obj_interact_indust8", InteractIndust1Object)
NAMED_KIND(67, InteractIndust9Object, "obj_interact_indust9", InteractIndust1Object)
NAMED_KIND(67, InteractIndust10Object, "obj_interact_indust10", InteractIndust1Object)

}  // namespace
