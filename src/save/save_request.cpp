#include "core/saved_games.h"

#include "level/controller_object.h"
#include "player/meters.h"
#include "runtime/sound.h"
#include "save/globals_save.h"

bool request_save(int slot, bool also_of_the_dying) {
  using namespace global;
  ControllerObject* level = first<ControllerObject>();
  if (!level) return false;
  if (game_save_block) return slot == game_save_slot;
  game_save_slot = slot;
  game_save_block = true;
  level->saving.hold.take();
  level->saving.only_of_the_living = !also_of_the_dying && player_alive();
  sound::play("snd_menu_savegame_begin");
  return true;
}
