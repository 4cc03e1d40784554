#pragma once

#include <algorithm>

#include "core/cursor_name.h"
#include "core/preferences.h"
#include "core/service_statistics.h"
#include "effects/legacy_particles.h"
#include "level/spawn_score.h"
#include "player/globals_inventory.h"
#include "player/inventory_glare.h"
#include "player/pickable_object.h"
#include "runtime/sound.h"
#include "text/messages.h"

// A key that opens doors of its colour. The player holds one of each colour; another stays on the floor until that one
// is used.
class KeyObject : public PickableObject {
  OBJECT(KeyObject, "obj_key", PickableObject)
  CURSOR_NAME(165)
  VARIABLE(int, key_color, 0xffffff)

  KeyObject() { vox_setup("vox_key"); }

  void created() override {
    Super::created();
    depth += 8;
  }

  void end_step() override { image_blend = key_color; }

  void pickup() override {
    List& held = *global::inventory_key_custom;
    if (std::find(held.begin(), held.end(), Value(key_color)) != held.end()) return refuse();
    held.emplace_back(key_color);
    key_get(text::notice::key);
  }

 protected:
  // It is the player's.
  void key_get(text::notice::Id text) {
    spawn_score(*this, 75, text::extra_misc[global::config_language][text]);
    global::partsystem.emit(x, y, pt_smoke, 3, 0x800000);
    global::partsystem.emit(x, y, pt_key_pick_up, 10, key_color);
    global::partsystem.emit(x, y, pt_item_pickup_sparks, 20, key_color);
    sound::play("sound_getKey");
    count_statistic("STAT_KEYS");
    destroy();
  }

  void refuse() {
    if (!sound::playing(refusal_)) refusal_ = sound::play("snd_item_map_error");
  }

  void pickup_as(bool& held, double InventoryGlare::*cell, text::notice::Id text) {
    if (held) return refuse();
    glare_at(cell);
    held = true;
    key_get(text);
  }

 private:
  PlayingSound refusal_;
};

// The keys of the story. Doors know them by their kind.
class KeySteelObject : public KeyObject {
  OBJECT(KeySteelObject, "obj_key_steel", KeyObject)

  KeySteelObject() {
    key_color = color::rgb(165, 185, 195);
    e_inspector = "#7";
  }

  void pickup() override {
    pickup_as(global::inventory_key_steel, &InventoryGlare::key_steel, text::notice::key_steel);
  }
};

class KeyBrassObject : public KeyObject {
  OBJECT(KeyBrassObject, "obj_key_brass", KeyObject)

  KeyBrassObject() {
    key_color = color::rgb(195, 170, 85);
    e_inspector = "#8";
  }

  void pickup() override {
    pickup_as(global::inventory_key_brass, &InventoryGlare::key_brass, text::notice::key_brass);
  }
};

class KeyCopperObject : public KeyObject {
  OBJECT(KeyCopperObject, "obj_key_copper", KeyObject)

  KeyCopperObject() {
    key_color = color::rgb(200, 75, 50);
    e_inspector = "#9";
  }

  void pickup() override {
    pickup_as(global::inventory_key_copper, &InventoryGlare::key_copper, text::notice::key_copper);
  }
};
