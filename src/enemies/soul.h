#pragma once

#include <string>

#include "core/ambient_loop.h"
#include "core/cursor_name.h"
#include "player/weapon_projectile_object.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

inline constexpr int name_of_souls = 23;  // under the cursor

// The soul of somebody dead, in the corpse or on its own. Sorcery shows it; then it whispers, and the player can save
// it with the use key or destroy it with a weapon.
class Soul {
 public:
  Soul();
  void leave_to(Instance& owner);  // whose place it shares

  Sprite soul_sprite;
  double soul_index = 0;
  double soul_alpha = 1;
  double soul_alpha_max = 1;  // falls once it is saved

  // A frame in which it is to be seen, or isn't. Being saved sets `saved` and activates `target`.
  void show(Instance& owner, bool& saved, const std::string& target);
  void hide();
  bool faded() const { return soul_alpha <= 0 && !whisper_.playing(); }

  // True when the weapon destroys it.
  bool destroyed_by(WeaponProjectileObject& weapon, const Instance& owner, const std::string& target);

  void free();

 private:
  void flicker_out();

  AmbientLoop whisper_;
  Emitter emitter_;
};
