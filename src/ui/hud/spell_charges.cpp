#include <string>

#include "core/fonts.h"
#include "player/globals_inventory.h"
#include "ui/hud/hd_art.h"
#include "ui/hud/hud_parts.h"

// How often sorcery and shaft can still be cast: strips above the weapons, none for what the player lacks.

namespace {

void draw_strip(double y, double width, double height) {
  draw::sprite("spr_blackpixel", 0, 0, y, {.xscale = width, .yscale = height, .alpha = 0.5});
}

void draw_count(double x, double y, const std::string& count) {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw::set_color(color::aqua);
  draw::text(x, y, count);
}

constexpr double lowest = 221;

}  // namespace

void hud_draw_ammo(ControllerObject&) {
  double y = lowest;
  const auto draw_charges = [&y](int charges, int icon) {
    if (charges <= 0) return;
    draw_strip(y, 59, 9);
    draw::sprite("spr_hud_ammo", icon, 0, y);
    draw_count(11, y, text_of(charges));
    y -= 10;
  };
  draw_charges(global::inventory_sorcery, 3);
  draw_charges(global::inventory_shaft, 4);
}

void hud_draw_ammo_simple(ControllerObject&) {
  double y = lowest;
  const auto draw_charges = [&y](int charges, const char* spell) {
    if (charges <= 0) return;
    draw_strip(y, 59, 9);
    draw_count(2, y, spell + text_of(charges));
    y -= 11;
  };
  draw_charges(global::inventory_sorcery, "Sorcery: ");
  draw_charges(global::inventory_shaft, "Shaft: ");
}

void hud_draw_ammo_hd(ControllerObject&) {
  double y = 231;  // the lower edge
  const auto draw_charges = [&y](int charges, Sprite spell) {
    if (charges <= 0) return;
    draw_strip(y - 8, 53, 8);
    draw::sprite(spell, 1, 0, y, hd_art);
    draw_count(9, y - 8.5, text_of(charges));
    y -= 9;
  };
  draw_charges(global::inventory_sorcery, "spr_hud_hd_inventory_sorcery");
  draw_charges(global::inventory_shaft, "spr_hud_hd_inventory_shaft");
}
