#include "player/rune_items.h"

#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/globals_player.h"

// A rune that already works starts anew.

ItemMassObject::ItemMassObject() {
  be({.sound = "snd_item_megahealth", .score = 50, .text = text::notice::mass_calms, .statistic = "STAT_RUNES",
      .inspector = "#163", .slices = "vox_item_mass"});
  burst = {{pt_rune_pickup, 10, 0x00ffff}};
  flicker = {"spr_item_mass", color::white, 0.4, 1, 5};
}

void ItemMassObject::item_get() {
  if (!global::player_maniac_state) item_scorename = text::notice::mass_maddens;
  global::player_maniac_score = global::player_maniac_state ? 0 : 26;
}

ItemNukeObject::ItemNukeObject() {
  be({.sound = "snd_item_nuke_start", .score = 50, .text = text::notice::nuke, .statistic = "STAT_RUNES",
      .inspector = "#163", .slices = "vox_item_nuke"});
  burst = {{pt_rune_pickup, 10, 0x40a0ff}, {pt_rune_nuke, 6}};
  pulse = {.shown_for = 30, .hidden_for = 30};
}

void ItemNukeObject::item_get() {
  global::rune_nuke = true;
  for (ControllerObject& level : all<ControllerObject>()) level.powers.nukeTimer = level.powers.nukeSeconds = 0;
}

ItemProtectionObject::ItemProtectionObject() {
  be({.sound = "snd_item_protection_start", .score = 50, .text = text::notice::protection, .statistic = "STAT_RUNES",
      .inspector = "#84", .slices = "vox_item_invincibility"});
  burst = {{pt_rune_pickup, 10, 0x00ffff}, {pt_rune_protection, 4}};
  sparks = {51455, 5, 5, 5};
  frames_per_unit = 0.5;
  shadow_bottom = true;
}

void ItemProtectionObject::item_get() {
  global::rune_protection = true;
  for (ControllerObject& level : all<ControllerObject>()) level.powers.protectionTimer = level.powers.protectionSeconds = 0;
}

ItemQuadObject::ItemQuadObject() {
  be({.sound = "snd_item_quad_start", .score = 50, .text = text::notice::quad, .statistic = "STAT_RUNES",
      .inspector = "#13", .slices = "vox_item_quad"});
  burst = {{pt_rune_pickup, 10, 0xff0000}, {pt_rune_quad, 6}};
  sparks = {16751360, 5, 5, 5};
  flicker = {"spr_weaponThunder", color::aqua, 0.5, 0, 24};
  frames_per_unit = 0.2;
  shadow_bottom = true;
}

void ItemQuadObject::step() {
  Super::step();
  thunder_index = image_indexx;
}

void ItemQuadObject::item_get() {
  global::rune_quad = true;
  for (ControllerObject& level : all<ControllerObject>()) level.powers.quadTimer = level.powers.quadSeconds = 0;
}

ItemVisionObject::ItemVisionObject() {
  be({.sound = "snd_item_vision_start", .score = 50, .text = text::notice::vision, .statistic = "STAT_RUNES",
      .inspector = "#85", .slices = "vox_item_vision"});
  burst = {{pt_rune_pickup, 10, 0xd24b4b}, {pt_smoke, 10, 0xd24b4b}};
  sparks = {13150860, 5, 5, 5};
  pulse = {.shown_for = 60, .hidden_for = 600};
}

void ItemVisionObject::item_get() {
  global::rune_vision = true;
  for (ControllerObject& level : all<ControllerObject>()) level.powers.visionTimer = level.powers.visionSeconds = 0;
}
