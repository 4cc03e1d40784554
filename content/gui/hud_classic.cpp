// The HUD styles "Classic" and "Classic (Advanced)": cells of 9 by 9 pixels, bars of 21 by 7
#include "fonts.h"
#include "hud.h"
#include "icons.h"

using namespace kit;

namespace {

constexpr Color pit = rgb(0x0c0a14, 200), edge = rgb(0x3a3550), lit_edge = rgb(0x8a84a0);

void weapon_cell(Canvas& canvas, const Canvas& icon, bool owned) {
  canvas.rect(0, 0, 9, 9, pit);
  canvas.frame(0, 0, 9, 9, owned ? lit_edge : edge);
  canvas.draw(owned ? icon : dimmed(icon), 1, 1);
}

// Two frames for each modifier: without the weapon, with it
void weapon(Album& album, const std::string& name, const SpellIcons& icons) {
  album.draw(name, [&](Canvas& canvas, int frame) {
    weapon_cell(canvas, pixels(icons.modifiers[std::size_t(frame / 2)]), frame % 2);
  });
}

void key(Album& album, const std::string& name, Color color) {
  album.draw(name, [&](Canvas& canvas, int frame) { weapon_cell(canvas, pixels(key_icon).tinted(color), frame == 1); });
}

}  // namespace

void draw_classic_hud(Album& album) {
  weapon(album, "spr_hud_inventory_melee", melee_icons);
  weapon(album, "spr_hud_inventory_fireball", fireball_icons);
  weapon(album, "spr_hud_inventory_plasma", plasma_icons);
  weapon(album, "spr_hud_inventory_shaft", shaft_icons);
  weapon(album, "spr_hud_inventory_teleport", teleport_icons);
  weapon(album, "spr_hud_inventory_sorcery", sorcery_icons);
  key(album, "spr_hud_inventory_keysteel", metal::steel);
  key(album, "spr_hud_inventory_keybrass", metal::brass);
  key(album, "spr_hud_inventory_keycopper", metal::copper);
  // Keys of a map's own colour: frames 0 and 1 are the cell, 2 and 3 lie over it in that colour.
  album.draw("spr_hud_inventory_key", [](Canvas& canvas, int frame) {
    if (frame < 2)
      weapon_cell(canvas, Canvas(7, 7), frame == 1);
    else
      canvas.draw(frame == 3 ? pixels(key_icon) : dimmed(pixels(key_icon), 0.45), 1, 1);
  });

  // Lights run round the weapon in hand.
  album.draw("spr_hud_inventory_selected", [](Canvas& canvas, int frame) {
    for (int step = 0; step < 32; ++step) {
      int x = step < 8 ? step : step < 16 ? 8 : step < 24 ? 24 - step : 0;
      int y = step < 8 ? 0 : step < 16 ? step - 8 : step < 24 ? 8 : 32 - step;
      int behind = (frame - step + 64) % 16;
      canvas.put(x, y, mix(palette::blood[2], palette::fire[4], 1 - behind / 10.0));
    }
  });
  album.draw("spr_hud_inventory_pickup", [](Canvas& canvas, int frame) {
    double light = std::sin((frame + 0.5) / 8 * 3.14159);
    canvas.rect(0, 0, 9, 9, with_alpha(palette::fire[4], light * 0.7));
  });
  album.draw("spr_hud_ammo", [](Canvas& canvas, int frame) {
    const SpellIcons* icons[] = {&melee_icons, &fireball_icons, &plasma_icons, &sorcery_icons, &shaft_icons};
    canvas.draw(pixels(icons[frame]->modifiers[0]), 1, 1);
  });

  album.draw("spr_hud_portrait_cell", [](Canvas& canvas, int frame) {
    canvas.frame(0, 0, 16, 16, frame ? palette::brass[3] : lit_edge);
    for (int corner = 0; corner < 4; ++corner)
      canvas.put(corner % 2 * 15, corner / 2 * 15, frame ? palette::brass[4] : palette::iron[4]);
  });

  // What an arcade run shows in place of the player's face: sanity, toxins or health is gone, panic, the lantern
  album.draw("spr_hud_portrait_arcade", [](Canvas& canvas, int frame) {
    const Ramp* airs[] = {&palette::frost, &palette::toxin, &palette::blood, &palette::cloth, &palette::fire};
    const Ramp& air = *airs[frame];
    canvas.rect(1, 1, 14, 14, frame == 4 ? palette::white : air[1]);
    const std::string_view faces[] = {eye_icon, skull_icon, skull_icon,
                                      "wwwwwww w##w##w w##w##w wwwwwww ww###ww ww###ww .wwwww.",
                                      ".#####. ####### #ww#ww# #ww#ww# ####### .#####. .#.#.#."};
    Canvas face = pixels(faces[frame]).scaled(2);
    canvas.draw(frame >= 1 && frame <= 3 ? face.tinted(air[4]) : face, 1, 1);
  });

  // A bar empties from the right; the colour warns as well.
  album.draw("spr_hud_healthbar_scale", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 21, 7, pit);
    canvas.frame(0, 0, 21, 7, frame == 11 ? palette::blood[2] : lit_edge);
    int width = frame == 0 ? 19 : frame == 11 ? 0 : 19 - frame * 18 / 10;
    const Ramp& ramp = frame < 5 ? palette::frost : frame < 8 ? palette::fire : palette::blood;
    canvas.rect(1, 1, width, 5, ramp[2]);
    canvas.rect(1, 1, width, 2, ramp[3]);
    canvas.rect(1, 5, width, 1, ramp[1]);
  });
  album.draw("spr_hud_healthbar_godmode", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 21, 7, pit);
    canvas.frame(0, 0, 21, 7, palette::brass[4]);
    canvas.rect(1, 1, 19, 5, palette::brass[3]);
    canvas.rect(1, 1, 19, 2, palette::brass[4]);
    canvas.line(3 + frame, 1, 3 + frame, 5, palette::white);
  });
  album.draw("spr_hud_healthbar_icons", [](Canvas& canvas, int frame) {
    const std::string_view icons[] = {eye_icon, drop_icon, heart_icon, skull_icon};
    canvas.draw(pixels(icons[frame]), 0, 0);
  });

  // Marks of special runs: the laps of a deathrun, a random run
  album.draw("spr_deathlap", [](Canvas& canvas, int frame) {
    if (frame == 0) {
      canvas.draw(pixels(skull_icon), 0, 0);
      canvas.draw(pixels("rrr. r..r r..r rrr. r.r. r..r"), 10, 1);
    } else {
      canvas.draw(pixels("EEEEEEE E#EEE#E EEEEEEE EEE#EEE EEEEEEE E#EEE#E EEEEEEE"), 0, 0);
      canvas.draw(pixels("eeeeeee eeeee#e eeeeeee eeeeeee eeeeeee e#eeeee eeeeeee"), 8, 0);
    }
  });
}
