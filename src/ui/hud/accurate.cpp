#include <cmath>
#include <string>

#include "console/globals_cheats.h"
#include "core/edged_text.h"
#include "core/fonts.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/teleball_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "ui/hud/hud_parts.h"
#include "ui/hud/run_marks.h"

// The HUD in words and exact bars.

namespace {

constexpr double line = 6;
constexpr double missing_alpha = 0.2;

void draw_meter(int row, double meter, double warning_below) {
  constexpr double bar_x = 24, warning_x = 39;
  constexpr int warnings = 3, exhausted = 7;
  const double y = 1 + row * line;
  draw::sprite("spr_hud_accurate_status", row, 1, y);
  draw::sprite("spr_hud_accurate_cell", 0, bar_x, y);
  if (global::cheat_godmode)
    draw::sprite("spr_hud_accurate_cell", 1, bar_x, y);
  else if (meter < 100)
    draw::sprite("spr_hud_accurate_bar", meter > 0 ? std::floor(meter) + 1 : 0, bar_x, y);
  if (meter > warning_below) return;
  const bool empty = meter <= 0 && !global::cheat_godmode;
  draw::sprite("spr_hud_accurate_status", empty ? exhausted : warnings + row, warning_x, y);
}

struct Weapon {
  const char* names[3];  // by modifier
  Color color;
  int modifier;
  bool ready;
  int slot;  // none for spells that aren't held in hand
  int charges = 0;
};

void draw_weapon(const Weapon& weapon, double y) {
  std::string text = weapon.names[static_cast<int>(clamped(weapon.modifier, 0, 2))];
  if (weapon.charges > 0) text += ": " + text_of(weapon.charges);
  if (weapon.slot != weapon_slot::none && weapon.slot == global::current_spell) text += " <";
  draw::set_color(weapon.color);
  draw::set_alpha(weapon.ready ? 1 : missing_alpha);
  draw_edged_text(1, y, text);
}

void draw_weapons() {
  using namespace global;
  const bool teleport =
      inventory_teleport && (!exists<TeleballObject>() || mod_teleport_current == teleport_mode::void_out);
  const bool sorcery = inventory_sorcery > 0 && !sorcery_progress;
  const Weapon weapons[] = {
      {{"KNIFE", "NEEDLES", "WRENCH"}, color::rgb(204, 0, 0), mod_melee_current, inventory_melee,
       weapon_slot::melee},
      {{"FIREBALL SPELL", "FIREBALL SPLASH", "FIREBALL BLAST"}, color::rgb(255, 130, 20), mod_fireball_current,
       inventory_fireball, weapon_slot::fireball},
      {{"PLASMA SPELL", "PLASMA AIM", "PLASMA BOUNCE"}, color::rgb(141, 199, 63), mod_plasma_current,
       inventory_plasma, weapon_slot::plasma},
      {{"SHAFT SPELL"}, color::rgb(215, 215, 215), 0, inventory_shaft > 0, weapon_slot::shaft, inventory_shaft},
      {{"TELEPORT SPELL", "VOID BALL", "VOID OUT"}, color::rgb(192, 0, 0), mod_teleport_current, teleport,
       weapon_slot::none},
      {{"SORCERY SPELL"}, color::rgb(0, 162, 232), 0, sorcery, weapon_slot::none, sorcery ? inventory_sorcery : 0},
  };
  double y = 202;
  for (const Weapon& weapon : weapons) {
    draw_weapon(weapon, y);
    y += line;
  }
}

void draw_keys() {
  using namespace global;
  double y = 232;
  const auto draw_key = [&y](const char* name, Color color, bool held) {
    draw::set_color(color);
    draw::set_alpha(held ? 1 : missing_alpha);
    draw_edged_text(320, y, name);
    y -= line;
  };
  draw::set_align(draw::Horizontal::right);
  for (const Value& key : *inventory_key_custom) draw_key("METAL KEY", key.whole(), true);
  if (no_default_keys_drawing) return;
  draw_key("COPPER KEY", color::rgb(200, 75, 50), inventory_key_copper);
  draw_key("BRASS KEY", color::rgb(195, 170, 85), inventory_key_brass);
  draw_key("STEEL KEY", color::rgb(165, 185, 195), inventory_key_steel);
}

void draw_run() {
  const bool lap = global::gamemode_deathrun > 0;
  if (lap) {
    draw::set_color(color::red);
    draw_edged_text(2, 18, "Deathrun lap: " + text_of(global::gamemode_deathrun));
  }
  if (global::gamemode_randomrun) draw_random_run_text(2, lap ? 25 : 18);
}

}  // namespace

void hud_draw_accurate(ControllerObject&) {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw_meter(0, global::player_sanity, 20);
  draw_meter(1, global::player_toxins, 23);
  draw_meter(2, global::player_health, 20);
  draw_weapons();
  draw_keys();
  draw::set_align(draw::Horizontal::left);
  draw::set_alpha(1);
  draw_run();
}
