#pragma once

#include "core/variable_notes.h"
#include "entities/core/acting_entity.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "world/ways/secret.h"

// A secret area. The player finds it by entering it, or when something sets it off.
class SecretEntity : public ActingEntity {
  OBJECT(SecretEntity, "ent_secret", ActingEntity)
  VARIABLE(bool, e_allowplayer, true)
  VARIABLE(bool, e_allowplayerintele, true)  // also in teleport flight
  SAVES_MAY_LACK("e_allowplayer", "e_allowplayerintele")
  VARIABLE_NOT_SAVED(bool, got_by_player, false)
  VARIABLE_NOT_SAVED(bool, level_end_block, false)  // it still counts when it goes

  void created() override { secret_comes(); }
  void room_end() override { level_end_block = true; }
  void clean_up() override {
    secret_leaves(got_by_player || level_end_block);
    Super::clean_up();
  }

  COLLISION("obj_Player", touch_player) {
    if (player_alive() && e_allowplayer && (e_allowplayerintele || !global::player_teleport)) entity_activate();
  }

 protected:
  void on_activate() override {
    got_by_player = true;
    secret_found(*this);
  }
};
