#include "save/save_request.h"

#include "core/globals_game.h"
#include "runtime/sound.h"
#include "save/globals_save.h"

bool request_save(int slot) {
  using namespace global;
  if (game_save_block) return slot == game_save_slot;
  game_save_slot = slot;
  game_save_block = game_freeze = true;
  sound::play("snd_menu_savegame_begin");
  return true;
}
