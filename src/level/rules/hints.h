#pragma once

#include <array>
#include <string>

#include "level/globals_learned.h"
#include "runtime/instance.h"

// Numbers of the hints' pictures.
namespace hint {
enum : int {
  none = -1, panic, flashlight, map, use, knife, needles, wrench, fireball, plasma, shaft, modifier_melee,
  modifier_fireball, modifier_plasma, teleball, sorcery, modifier_tele, voidball, voidout, sacrifice, run, sneak, count
};
}

// A hint that teaches something: it plays a few times and is learned then.
struct Lesson {
  int hint;
  const char* name;  // maps ask for it by this name
  bool* learned;
  double frames;  // of the animation
  int plays;
};

// Those that a map or a find asks for. The first that is wanted goes first.
inline constexpr Lesson lessons[] = {
    {hint::run, "hint_run", &global::learn_run, 32, 2},
    {hint::sneak, "hint_sneak", &global::learn_sneak, 48, 2},
    {hint::flashlight, "hint_flashlight", &global::learn_flashlight, 35, 2},
    {hint::knife, "hint_knife", &global::learn_attack_knife, 32, 3},
    {hint::needles, "hint_needles", &global::learn_attack_needle, 32, 3},
    {hint::wrench, "hint_wrench", &global::learn_attack_wrench, 32, 3},
    {hint::fireball, "hint_fireball", &global::learn_attack, 32, 3},
    {hint::plasma, "hint_plasma", &global::learn_attack_plasma, 32, 3},
    {hint::shaft, "hint_shaft", &global::learn_attack_shaft, 35, 3},
    {hint::modifier_melee, "hint_modifier_melee", &global::learn_modif_melee, 30, 2},
    {hint::modifier_fireball, "hint_modifier_fireball", &global::learn_modif_fireball, 30, 2},
    {hint::modifier_plasma, "hint_modifier_plasma", &global::learn_modif_plasma, 30, 2},
    {hint::teleball, "hint_teleball", &global::learn_teleball, 95, 2},
    {hint::voidball, "hint_voidball", &global::learn_voidball, 48, 2},
    {hint::voidout, "hint_voidout", &global::learn_voidout, 32, 2},
    {hint::modifier_tele, "hint_modifier_tele", &global::learn_modif_teleport, 30, 2},
    {hint::sorcery, "hint_sorcery", &global::learn_sorcery, 27, 3},
    {hint::map, "hint_map", &global::learn_map, 23, 3},
};

inline std::string name_of_hint(std::size_t hint) {
  for (const Lesson& lesson : lessons)
    if (lesson.hint == static_cast<int>(hint)) return lesson.name;
  return "";
}

inline constexpr double hold_frames = 16;  // in which the sign for holding the key fills

// At most one hint at a time shows the controls. Lessons come first; the others show for as long as somebody asks.
class Hints {
  OBJECT_PART(Hints)
  VARIABLE(int, hint_current, hint::none)
  VARIABLE(bool, hint_interact, false)  // wanted for one frame, like the next
  VARIABLE(bool, hint_sacrifice, false)
  bool must_hold = false;   // wanted, too: what is in reach comes only for as long as the key is down
  bool shows_hold = false;  // in this frame

  std::array<bool, hint::count> wanted{};
  static inline const VariableDeclaration wanted_declared_{type(), name_of_hint, &Hints::wanted};
  std::array<double, hint::count> frame{};  // of its animation
  static inline const VariableDeclaration frame_declared_{
      type(), [](std::size_t hint) { return name_of_hint(hint).empty() ? "" : name_of_hint(hint) + "_frame"; },
      &Hints::frame};

  void run(bool player_alive);

 private:
  std::array<int, hint::count> times_{};  // that a lesson was played
};
