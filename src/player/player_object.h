#pragma once

#include <array>
#include <string>

#include "runtime/instances.h"

// The player's character.
class PlayerObject : public Instance {
  OBJECT(PlayerObject, "obj_Player", Instance)
  VARIABLE(double, spd, 0)  // pixels walked in this step
  VARIABLE(double, xx, 0)  // where it walks to
  VARIABLE(double, yy, 0)
  VARIABLE(bool, telefraged, false)  // torn apart by a teleport
  VARIABLE(bool, ded, false)
  VARIABLE(bool, seat, false)
  VARIABLE(double, panic_times, 0)  // presses against the infection
  VARIABLE(double, image_indexx, 0)  // frame of its animation
  VARIABLE(double, image_lindexx, 666)  // the one before
  VARIABLE(std::string, e_sprite, "")  // its looks by name
  VARIABLE(std::string, e_term_sprite, "")  // what it looked like before it was made invisible
  VARIABLE(Sprite, e_temp_sprite, Sprite())  // made from a map's picture
  VARIABLE(double, player_sigil_buff, 0)  // what is left of a sigil's protection

  std::array<Sound, 3> death_sound{};  // of health, toxins and sanity
  // Its voice.
  std::array<Sound, 4> player_voice_raise_low{}, player_voice_raise_high{}, player_voice_panic{};
  std::array<Sound, 3> player_voice_pain_low{}, player_voice_pain_med{}, player_voice_pain_high{},
      player_voice_pain_critical{};

  // Moves by a stick; -1 to 1 each way.
  void set_joystick_move(double, double) {}
  void do_panic(double) {}
  void start_infection() {}
};
