#include "save/save_entity.h"

#include "core/saved_games.h"
#include "player/meters.h"
#include "runtime/sound.h"

void SaveEntity::on_activate() {
  if (!e_ignorehealth && !player_alive()) return;
  if (e_autosave) {
    request_save(autosave_slot);
    return;
  }
  sound::stop("sound_playerTeleportMod");
  sound::stop("sound_playerCharge");
  open_save_menu();
}
