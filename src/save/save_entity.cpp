#include "save/save_entity.h"

#include "player/meters.h"
#include "runtime/sound.h"
#include "save/save_menu_object.h"
#include "save/save_request.h"

void SaveEntity::on_activate() {
  if (!e_ignorehealth && !player_alive()) return;
  if (e_autosave) {
    request_save(autosave_slot);
    return;
  }
  sound::stop("sound_playerTeleportMod");
  sound::stop("sound_playerCharge");
  for (SaveMenuObject& menu : all<SaveMenuObject>()) menu.open();
}
