/*
 * Leads a stove through thirteen states, from a closed door over four burners to the explosion. A
 * use only sets a flag, and the current state decides when to take it; until then no further use
 * is looked for. Starting from state 0 it takes 19 uses: two for the door, three for each burner
 * and five for the last knob.
 */
#include "world/props/interact_plita_object.h"

#include <algorithm>
#include <utility>

#include "core/achievements.h"
#include "core/animation.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "render/explosion.h"

namespace {

constexpr Sprite at_rest = "spr_cycler_plita", door = "spr_cycler_plitaa", last_knob = "spr_cycler_plitaf",
                 explosion = "spr_cycler_plitag";
constexpr Sprite burners[] = {"spr_cycler_plitab", "spr_cycler_plitac", "spr_cycler_plitad", "spr_cycler_plitae"};
constexpr Sound click = "sound_FX_stoveClick";

}  // namespace

void InteractPlitaObject::created() {
  Super::created();
  emitter_ = Emitter::make(x, y);
}

void InteractPlitaObject::step() {
  if (!used) interaction_check();
  switch (plita_state) {
    case 0:
      // The flag stays set while the door moves, so a use in between can't count for the next
      // state.
      if (used) become(1, door);  // and the use waits until the door is open
      break;
    case 1: open_door(); break;
    case 2:
      if (used) close_door();
      break;
    case 3:
    case 5:
    case 7:
    case 9:
      if (!heed_use()) break;
      play(click);
      // Odd states wait for a burner's knob, and the even one after each works that burner. State
      // 7 gives index 2, the third look, and leads to 8.
      become(plita_state + 1, burners[(plita_state - 3) / 2]);
      break;
    case 4:
    case 6:
    case 8:
    case 10: work_burner(); break;
    case 11: turn_last_knob(); break;
    case 12: explode(); break;
  }
}

// Changes state, picture and shadow together and starts at frame 0, which the doors, knobs and
// explosion count from.
void InteractPlitaObject::become(int state, Sprite look) {
  plita_state = state;
  sprite_index = shadow_sprite = look;
  show_frame(0);
}

bool InteractPlitaObject::heed_use() { return std::exchange(used, false); }

void InteractPlitaObject::move_door(double frames) {
  image_previous_ = image_index;
  show_frame(image_index + frames * world_units());
}

void InteractPlitaObject::open_door() {
  constexpr double open = 3;
  // Checked before the door moves, so it compares the frame now shown with the one of the step
  // before.
  if (anim_check_frame(1, image_index, image_previous_)) play("sound_FX_stoveOpen");
  move_door(0.5);
  if (image_index < open) return;
  // A long step may overshoot, so the door is set back to exactly frame 3, where closing begins.
  show_frame(open);
  plita_state = 2;
  used = false;
}

void InteractPlitaObject::close_door() {
  if (anim_check_frame(1, image_index, image_previous_)) play("sound_FX_stoveClose");
  move_door(-0.5);
  if (image_index > 0) return;
  become(3, at_rest);
  used = false;
}

void InteractPlitaObject::work_burner() {
  constexpr double first_flame = 1, after_flames = 4;
  if (plita_activated) {
    anim_loop(*this, 0.5, after_flames, first_flame);
    shadow_frame = image_index;
  }
  if (!heed_use()) return;
  play(click);
  // The first use here lights the burner and keeps the state. The second puts it out and moves on,
  // after the fourth burner to the last knob.
  plita_activated = !plita_activated;
  if (plita_activated)
    play("sound_FX_stoveGas");
  else
    become(plita_state + 1, plita_state == 10 ? last_knob : at_rest);
}

void InteractPlitaObject::turn_last_knob() {
  constexpr double furthest = 5;
  if (!heed_use()) return;
  play(click);
  show_frame(image_index + 1);
  // The knob starts at frame 0 and moves one frame for each use, so the fifth use sets off the
  // explosion.
  if (image_index >= furthest) become(12, explosion);
}

void InteractPlitaObject::explode() {
  constexpr double bang = 1, burnt_out = 8;
  if (global::game_freeze) return;
  // Once burnt out, the stove stays in this state and smokes in each step that isn't frozen.
  if (image_index >= burnt_out) return part_particles_create_color_aware(x, y, pt_smoke_up, color::dark_gray, 1);
  const double previous = image_index;
  show_frame(std::min(previous + 0.4 * frame_units(), burnt_out));
  // Lets only the step that crosses frame 1 through, so it blows up once. With steps of one unit
  // the frames are 0.4, 0.8 and 1.2, and the third one bangs.
  if (previous >= bang || image_index < bang) return;
  part_explosion(*this, {.damage = dmg, .power = explosion_power, .emitter = emitter_});
  tell_and_grant_achievement("ACHIEVEMENT_COOK");
}
