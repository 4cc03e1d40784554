#include "player/key_object.h"

#include <algorithm>

#include "core/preferences.h"
#include "core/service_statistics.h"
#include "effects/legacy_particles.h"
#include "level/spawn_score.h"
#include "player/globals_inventory.h"
#include "text/messages.h"

void KeyObject::created() {
  Super::created();
  depth += 8;
}

void KeyObject::pickup() {
  List& held = *global::inventory_key_custom;
  if (std::find(held.begin(), held.end(), Value(key_color)) != held.end()) return refuse();
  held.emplace_back(key_color);
  key_get(54);
}

void KeyObject::pickup_as(bool& held, double InventoryGlare::*cell, int text) {
  if (held) return refuse();
  glare_at(cell);
  held = true;
  key_get(text);
}

void KeyObject::key_get(int text) {
  spawn_score(*this, 75, text::extra_misc[global::config_language][text]);
  global::partsystem.emit(x, y, pt_smoke, 3, 0x800000);
  global::partsystem.emit(x, y, pt_key_pick_up, 10, key_color);
  global::partsystem.emit(x, y, pt_item_pickup_sparks, 20, key_color);
  sound::play("sound_getKey");
  count_statistic("STAT_KEYS");
  destroy();
}

void KeyObject::refuse() {
  if (!sound::playing(refusal_)) refusal_ = sound::play("snd_item_map_error");
}

KeySteelObject::KeySteelObject() {
  key_color = color::rgb(165, 185, 195);
  e_inspector = "#7";
}
void KeySteelObject::pickup() { pickup_as(global::inventory_key_steel, &InventoryGlare::key_steel, 57); }

KeyBrassObject::KeyBrassObject() {
  key_color = color::rgb(195, 170, 85);
  e_inspector = "#8";
}
void KeyBrassObject::pickup() { pickup_as(global::inventory_key_brass, &InventoryGlare::key_brass, 55); }

KeyCopperObject::KeyCopperObject() {
  key_color = color::rgb(200, 75, 50);
  e_inspector = "#9";
}
void KeyCopperObject::pickup() { pickup_as(global::inventory_key_copper, &InventoryGlare::key_copper, 56); }
