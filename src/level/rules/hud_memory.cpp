#include "level/rules/hud_memory.h"

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/preferences.h"
#include "level/globals_gamemode.h"
#include "runtime/sprites.h"

using namespace global;

void HudMemory::run() {
  const int frames = sprites::frames("spr_hud_hd_cell_inventory_glare");
  PickupGlare& glare = hud_item_pickup;
  for (double* frame : {&glare.melee, &glare.fireball, &glare.plasma, &glare.shaft, &glare.teleport, &glare.sorcery,
                        &glare.key_steel, &glare.key_brass, &glare.key_copper})
    if (*frame >= 0 && (*frame += 0.2 * frame_units()) >= frames) *frame = -1;
  if (secretMessage && (secretMessageTimer += frame_units()) > 100) secretMessage = false;
  hud_term_monsterhp = (gamemode_arcade && config_healthbars) || cheat_forcehealthbars;
  if (config_noise != 0 && (noise += frame_units()) > 3) noise = 0;
}
