// The interface of the game: letters, HUD, buttons, hints, menus, overlays and cinematics
#include "buttons.h"
#include "cinematics.h"
#include "death.h"
#include "fonts.h"
#include "hints.h"
#include "hud.h"
#include "maps.h"
#include "menus.h"
#include "overlays.h"
#include "plain.h"

int main(int argc, char** argv) {
  return kit::make_family(argc, argv, [](kit::Album& album) {
    draw_plain_pictures(album);
    draw_fonts(album);
    draw_classic_hud(album);
    draw_hd_hud(album);
    draw_small_huds(album);
    draw_markers(album);
    draw_flags(album);
    draw_buttons(album);
    draw_hints(album);
    draw_overlays(album);
    draw_death_screens(album);
    draw_menus(album);
    draw_save_pictures(album);
    draw_maps(album);
    draw_cinematics(album);
  });
}
