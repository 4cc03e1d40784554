#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_base_object.h"

// The one that comes with the lantern. Nothing stops it. It goes for the light of the player's flashlight, and whoever
// gets into its own burns.
class MonsterLanternObject : public EnemyBaseObject {
  OBJECT(MonsterLanternObject, "obj_monster_lantern", EnemyBaseObject)
  CURSOR_NAME(22)
  VARIABLE(double, cry_timer, 0)  // units to the next cry
  VARIABLE_NOT_SAVED(double, eyeLX, 0)  // where its eyes glow
  VARIABLE_NOT_SAVED(double, eyeLY, 0)
  VARIABLE_NOT_SAVED(double, eyeRX, 0)
  VARIABLE_NOT_SAVED(double, eyeRY, 0)

  MonsterLanternObject();

  void created() override;
  void step() override;
  void clean_up() override;

  COLLISION("obj_monster_lantern", touch_lantern);
  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_legacy_projectile", touch_projectile);

 private:
  void walk();
  bool notices_player() const;
  void step_toward_goal();
  void shine();
  void burn_player() const;
  void burn(EnemyBaseObject& prey) const;
  void cry();
  void show();
};
