#include <algorithm>
#include <array>
#include <cmath>

#include "core/game_time.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/combat_system_object.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/teleball_object.h"
#include "ui/hud/hd_art.h"
#include "ui/hud/hud_parts.h"

// Weapons at the left, keys at the right.

namespace {

constexpr double bottom = 240;

struct WeaponCell {
  Sprite picture, picture_hd;
  int modifier;
  bool owned;
  bool ready;     // classic cells go dark while the spell runs
  bool selected;  // HD cells light up, and so does the weapon in hand
  double glare;   // of the last pickup, -1 for none
};

std::array<WeaponCell, 6> weapon_cells(const ControllerObject& level) {
  using namespace global;
  const bool melee = mod_melee_current == melee_weapon::knife     ? mod_melee_knife
                     : mod_melee_current == melee_weapon::needles ? mod_melee_needles
                                                                  : mod_melee_wrench;
  const bool shaft = inventory_shaft > 0, sorcery = inventory_sorcery > 0;
  const bool ball_flies = exists<TeleballObject>() && mod_teleport_current != teleport_mode::void_out;
  const CombatSystemObject* magic = first<CombatSystemObject>();
  const bool teleports = ball_flies || player_teleport || (magic && magic->teleport_progress);
  const HudMemory::PickupGlare& glare = level.hud.hud_item_pickup;
  return {{
      {"spr_hud_inventory_melee", "spr_hud_hd_inventory_melee", mod_melee_current, melee, melee,
       inventory_melee && current_spell == weapon_slot::melee, glare.melee},
      {"spr_hud_inventory_fireball", "spr_hud_hd_inventory_fireball", mod_fireball_current, inventory_fireball,
       inventory_fireball, inventory_fireball && current_spell == weapon_slot::fireball, glare.fireball},
      {"spr_hud_inventory_plasma", "spr_hud_hd_inventory_plasma", mod_plasma_current, inventory_plasma,
       inventory_plasma, inventory_plasma && current_spell == weapon_slot::plasma, glare.plasma},
      {"spr_hud_inventory_shaft", "spr_hud_hd_inventory_shaft", 0, shaft, shaft,
       shaft && current_spell == weapon_slot::shaft, glare.shaft},
      {"spr_hud_inventory_teleport", "spr_hud_hd_inventory_teleport", mod_teleport_current, inventory_teleport,
       inventory_teleport && !ball_flies, teleports, glare.teleport},
      {"spr_hud_inventory_sorcery", "spr_hud_hd_inventory_sorcery", 0, sorcery, sorcery && !sorcery_progress,
       sorcery_progress, glare.sorcery},
  }};
}

struct LevelKey {
  Sprite picture;
  int frame_hd;
  bool held;
  double glare;
};

// From right to left.
std::array<LevelKey, 3> level_keys(const ControllerObject& level) {
  using namespace global;
  const HudMemory::PickupGlare& glare = level.hud.hud_item_pickup;
  return {{{"spr_hud_inventory_keysteel", 1, inventory_key_steel, glare.key_steel},
           {"spr_hud_inventory_keybrass", 2, inventory_key_brass, glare.key_brass},
           {"spr_hud_inventory_keycopper", 3, inventory_key_copper, glare.key_copper}}};
}

bool holds(const List& keys, const Value& color) { return std::ranges::find(keys, color) != keys.end(); }

// A map's own keys keep their places, also when a door has taken them.
const List& keys_seen(ControllerObject& level) {
  List& seen = *level.hud.hud_key_custom;
  for (const Value& key : *global::inventory_key_custom)
    if (!holds(seen, key)) seen.push_back(key);
  return seen;
}

void draw_selection(ControllerObject& level) {
  using namespace global;
  const bool armed = inventory_melee || inventory_fireball || inventory_plasma || inventory_shaft > 0;
  if (!armed || !player_allowcombat) return;
  constexpr int frames = 32;
  level.hud.hud_item_index = std::fmod(level.hud.hud_item_index + 2 * frame_units(), frames);
  if (current_spell >= 0 && current_spell < weapon_slot::slots)
    draw::sprite("spr_hud_inventory_selected", level.hud.hud_item_index, current_spell * 10, bottom);
}

void draw_glare(double frame, double x) {
  if (frame >= 0) draw_glowing("spr_hud_inventory_pickup", frame, x, bottom);
}

struct HdCell {
  Sprite picture;
  double frame;
  bool lit;
  double glare = -1;
  Color tint = color::white;

  void draw(double x) const {
    draw::sprite("spr_hud_hd_cell_inventory", 0, x, bottom, hd_cell);
    if (lit) draw::sprite("spr_hud_hd_cell_inventory_glare", 3, x, bottom, hd_art);
    draw::Look look = hd_art;
    look.tint = tint;
    draw::sprite(picture, frame, x, bottom, look);
    if (glare >= 0) draw_glowing("spr_hud_hd_cell_inventory_glare", glare, x, bottom, hd_art);
  }
};

}  // namespace

void hud_draw_inventory(ControllerObject& level) {
  constexpr double width = 10;
  const auto cells = weapon_cells(level);
  double x = 0;
  for (const WeaponCell& cell : cells) {
    draw::sprite(cell.picture, 2.0 * cell.modifier + cell.ready, x, bottom);
    x += width;
  }
  draw_selection(level);
  x = 0;
  for (const WeaponCell& cell : cells) {
    draw_glare(cell.glare, x);
    x += width;
  }

  x = 311;
  if (!global::no_default_keys_drawing) {
    for (const LevelKey& key : level_keys(level)) {
      draw::sprite(key.picture, key.held, x, bottom);
      draw_glare(key.glare, x);
      x -= width;
    }
  }
  for (const Value& key : keys_seen(level)) {
    const bool held = holds(*global::inventory_key_custom, key);
    draw::sprite("spr_hud_inventory_key", held, x, bottom);
    draw::sprite("spr_hud_inventory_key", 2 + held, x, bottom, {.tint = key.whole()});
    x -= width;
  }
}

void hud_draw_inventory_hd(ControllerObject& level, double right_edge) {
  constexpr double width = 9;
  double x = 0;
  for (const WeaponCell& cell : weapon_cells(level)) {
    const double frame = 3.0 * cell.modifier + cell.owned + cell.selected;
    HdCell{.picture = cell.picture_hd, .frame = frame, .lit = cell.selected, .glare = cell.glare}.draw(x);
    x += width;
  }

  constexpr Sprite keys = "spr_hud_hd_inventory_keys";
  x = right_edge - 8;
  if (!global::no_default_keys_drawing) {
    for (const LevelKey& key : level_keys(level)) {
      const int frame = key.held ? key.frame_hd : 0;
      HdCell{.picture = keys, .frame = double(frame), .lit = key.held, .glare = key.glare}.draw(x);
      x -= width;
    }
  }
  for (const Value& key : keys_seen(level)) {
    const bool held = holds(*global::inventory_key_custom, key);
    const int frame = held ? 4 : 0;
    HdCell{.picture = keys, .frame = double(frame), .lit = held, .tint = key.whole()}.draw(x);
    if (held) draw_glowing(keys, frame, x, bottom, hd_art);
    x -= width;
  }
}
