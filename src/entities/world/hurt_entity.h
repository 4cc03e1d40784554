#pragma once

#include "entities/core/acting_entity.h"
#include "entities/core/full_room.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "world/levelflow/level_exit.h"

// Hurts the player in one of their three meters, or heals them with a damage below 0. Whoever has won the level keeps what
// they have.
class HurtEntity : public ActingEntity {
  OBJECT(HurtEntity, "ent_hurt", ActingEntity)
  VARIABLE(double, e_dmg, 10)
  VARIABLE(int, e_dmg_type, 0)         // 1 sanity, 2 toxins, else health
  VARIABLE(bool, e_dmg_direct, true)   // whatever protects them
  VARIABLE(bool, e_dmg_die, true)      // they may die of it
  VARIABLE(bool, e_dmg_blood, true)
  VARIABLE(bool, e_dmg_cam, true)      // the view shakes
  VARIABLE(bool, e_dmg_pain, true)
  VARIABLE(bool, e_dmg_hud, true)      // the portrait winces

 protected:
  // It shows also when there was nothing left to take.
  void on_activate() override {
    const Meter hurt = e_dmg_type == 1 ? Meter::sanity : e_dmg_type == 2 ? Meter::toxins : Meter::health;
    double& left = hurt == Meter::sanity   ? global::player_sanity
                   : hurt == Meter::toxins ? global::player_toxins
                                           : global::player_health;
    if (left > 0 && !level_is_over()) {
      left -= e_dmg_direct ? e_dmg : apply_buffs_and_debuffs_to_damage(e_dmg, hurt);
      if (!e_dmg_die && left <= 0) left = 1;
    }
    if (e_dmg_blood && !room_is_full())
      for (const PlayerObject& player : all<PlayerObject>()) blood_splash(player);
    if (e_dmg_cam) camera_damage(e_dmg);
    if (e_dmg_hud) global::hud_player_hurt = true;
    if (e_dmg_pain) global::pain_start = true;
  }
};
