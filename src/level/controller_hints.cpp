#include "core/globals_time.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "level/globals_learned.h"
#include "player/globals_player.h"
#include "save/globals_save.h"

// At most one hint at a time teaches the controls. Those that take a while come first and are learned in the end; the
// rest shows for as long as somebody asks for it.

namespace {

struct Lesson {
  int id;  // of its picture
  bool ControllerObject::*wanted;
  double ControllerObject::*frame;
  int ControllerObject::*times;
  bool* learned;
  double frames;  // of the animation
  int plays;      // until it is learned
};

#define LESSON(id, hint, learned, frames, plays)                                                                \
  {id, &ControllerObject::hint, &ControllerObject::hint##_frame, &ControllerObject::hint##_times, &global::learned, \
   frames, plays}

// The first that is wanted goes first.
constexpr Lesson lessons[] = {
    LESSON(19, hint_run, learn_run, 32, 2),
    LESSON(20, hint_sneak, learn_sneak, 48, 2),
    LESSON(1, hint_flashlight, learn_flashlight, 35, 2),
    LESSON(4, hint_knife, learn_attack_knife, 32, 3),
    LESSON(5, hint_needles, learn_attack_needle, 32, 3),
    LESSON(6, hint_wrench, learn_attack_wrench, 32, 3),
    LESSON(7, hint_fireball, learn_attack, 32, 3),
    LESSON(8, hint_plasma, learn_attack_plasma, 32, 3),
    LESSON(9, hint_shaft, learn_attack_shaft, 35, 3),
    LESSON(10, hint_modifier_melee, learn_modif_melee, 30, 2),
    LESSON(11, hint_modifier_fireball, learn_modif_fireball, 30, 2),
    LESSON(12, hint_modifier_plasma, learn_modif_plasma, 30, 2),
    LESSON(13, hint_teleball, learn_teleball, 95, 2),
    LESSON(16, hint_voidball, learn_voidball, 48, 2),
    LESSON(17, hint_voidout, learn_voidout, 32, 2),
    LESSON(15, hint_modifier_tele, learn_modif_teleport, 30, 2),
    LESSON(14, hint_sorcery, learn_sorcery, 27, 3),
    LESSON(2, hint_map, learn_map, 23, 3),
};
#undef LESSON

constexpr int no_hint = -1, panic_hint = 0, use_hint = 3, sacrifice_hint = 18;

bool passes(bool& request) {
  const bool requested = request;
  request = false;
  return requested;
}

}  // namespace

void ControllerObject::show_hints() {
  hint_current = no_hint;
  if (!global::config_gui || !global::config_hints || !player_alive_term || global::gui_save) return;

  const double progress = 0.5 * global::delta_speed;
  if (global::player_infected) {
    hint_current = panic_hint;
    hint_interact = false;
    if ((hint_panic_timer += progress) >= 4) hint_panic_timer = 0;
    return;
  }
  for (const Lesson& lesson : lessons) {
    if (!(this->*lesson.wanted)) continue;
    hint_interact = false;
    if (!*lesson.learned) {
      hint_current = lesson.id;
      if ((this->*lesson.frame += progress) < lesson.frames) return;
      this->*lesson.frame = 0;
      if (++(this->*lesson.times) < lesson.plays) return;
      *lesson.learned = true;
    }
    this->*lesson.wanted = false;
    return;
  }
  if (passes(hint_sacrifice))
    hint_current = sacrifice_hint;
  else if (passes(hint_interact))
    hint_current = use_hint;
}
