#pragma once

#include "core/cursor_name.h"
#include "enemies/nightmare_hunter.h"

// The worst of them: it spits, throws a hook that drags its prey back, and sends spikes on chains all around.
class MonsterNightmarishObject : public NightmareHunter {
  OBJECT(MonsterNightmarishObject, "obj_monster_nightmarish", EnemyObject)
  CURSOR_NAME(86)
  SLIME_FIELDS
  VARIABLE(int, nightmarishPhase, 0)  // what comes next from afar: 0 spit, 1 the hook, 2 spikes
  VARIABLE(double, nightmarishPhaseTimer, 0)  // units since that was drawn
  VARIABLE_NOT_SAVED(double, eyeLX, 0)  // where its eyes glow
  VARIABLE_NOT_SAVED(double, eyeLY, 0)
  VARIABLE_NOT_SAVED(double, eyeRX, 0)
  VARIABLE_NOT_SAVED(double, eyeRY, 0)

  MonsterNightmarishObject() : NightmareHunter(monster_kinds::nightmarish) {}

  void created() override;
  void step() override;
  void draw() override;

  COLLISION("obj_weapon_projectile", touch_weapon);

 private:
  std::size_t cells_from_afar() const override;
  void act_from_afar(int frame) override;
  void end_from_afar() override;
};
