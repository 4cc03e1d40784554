#include <algorithm>
#include <utility>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

namespace {

// A large fan. It takes two seconds to run up, and one to stop.
class Propeller01Object : public Instance {
  OBJECT(Propeller01Object, "obj_propeller_01", Instance)
  VARIABLE(bool, fan_enabled, true)
  VARIABLE(double, fan_speed, full_speed)  // degrees a unit
  VARIABLE(bool, fan_trigger, false)       // it was running in the frame before

  static constexpr double full_speed = 16;

  void created() override { emitter_ = Emitter::make(x, y, 100, 350); }
  void step() override {
    if (global::game_freeze) return;
    if (fan_enabled)
      run();
    else
      run_down();
    image_angle += fan_speed * frame_units();
  }
  void clean_up() override { emitter_.free(); }

 private:
  void run() {
    constexpr double blows_steam = 10;
    if (fan_speed > blows_steam) part_particles_create_color_aware(x, y, pt_steam, color::silver, 1);
    if (!std::exchange(fan_trigger, true)) start_ = sound::play_on(emitter_, "sound_FX_fanStart");
    if (fan_speed < full_speed)
      approach(fan_speed, full_speed, 0.25);
    else if (!sound::playing(start_) && !sound::playing(loop_))
      loop_ = sound::play_on(emitter_, "sound_FX_fanProgress", {.loop = true});
  }
  void run_down() {
    if (std::exchange(fan_trigger, false)) {
      sound::stop(loop_);
      sound::stop(start_);
      sound::play_on(emitter_, "sound_FX_fanEnd");
    }
    approach(fan_speed, 0, 0.5);
  }

  Emitter emitter_;
  PlayingSound start_, loop_;
};

}  // namespace
