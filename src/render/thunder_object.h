#pragma once

#include <string>

#include "core/game_time.h"
#include "core/kinds.h"
#include "core/of_the_moment.h"
#include "entities/targets.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

// A stroke of lightning from the sky. The level draws it over its dark.
class ThunderObject : public Instance {
  OBJECT(ThunderObject, "obj_thunder", Instance)
  OF_THE_MOMENT
  VARIABLE(ListRef, col, colors(0xffffff, 0xffff00, 0xff0000, 0xffffff))
  VARIABLE(double, timer, 0)
  VARIABLE(std::string, e_target, "")  // activated when it is over

  void created() override {
    constexpr Sound claps[] = {"sound_FX_thunder1", "sound_FX_thunder2", "sound_FX_thunder3", "sound_FX_thunder4"};
    sound::play(chance::choose(claps));
  }

  void step() override {
    timer += frame_units();
    if (timer > 2) destroy();
  }

  void destroyed() override { entity_target_activation(e_target); }

 protected:
  // Two that the bolt mixes, that of its glow, and that of its light on the ground.
  static ListRef colors(int bolt_a, int bolt_b, int glow, int light) {
    return std::make_shared<List>(List{bolt_a, bolt_b, glow, light});
  }
};

// That of a strong shot.
KIND(ThunderRedObject, "obj_thunder_red", ThunderObject, col = colors(0xffffff, 0x40a0ff, 0x0000ff, 0x0013ff))
