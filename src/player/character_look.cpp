#include "player/character_look.h"

#include "player/character_fields.h"
#include "player/globals_character.h"

void draw_character(const CharacterLook& look, const CharacterMarks* marks, const SheetPlace& place) {
  const auto layer = [&](Sprite sheet, int frame, Color tint = color::white) {
    draw::sprite_part(sheet, frame, place.part, place.x, place.y,
                      {.xscale = place.xscale, .yscale = place.yscale, .tint = tint});
  };
  const auto wings = [&] {
    if (look.wings <= 0) return;
    layer("spr_customplayer_wings", look.wings - 1, look.wings_color);
    layer("spr_customplayer_wings_outline", look.wings - 1, look.wings_outline_color);
  };
  const auto tail = [&] {
    if (look.tail <= 0) return;
    layer("spr_customplayer_tail", look.tail, look.tail_color);
    layer("spr_customplayer_tail_outline", look.tail, look.tail_outline_color);
  };

  layer("spr_customplayer_body", look.gender, look.body_color);
  layer("spr_customplayer_body_outline", look.gender, look.body_outline_color);
  layer("spr_customplayer_eye", 0, look.eyes_outline_color);
  layer("spr_customplayer_eye_iris", 0, look.eyes_color);
  if (look.hooves) {
    layer("spr_customplayer_hooves", 0, look.hooves_color);
    layer("spr_customplayer_hooves_outline", 0, look.hooves_outline_color);
  }
  if (marks) {
    if (marks->maniac) layer("spr_customplayer_maniac", 0, look.body_color);
    if (marks->personal_hell) {
      layer("spr_customplayer_personalhell", 0);
    } else {
      if (marks->wounds > 0) layer("spr_customplayer_wounds", marks->wounds - 1);
      layer("spr_customplayer_death", 0);
    }
  }
  if (look.mane > 0) {
    layer("spr_customplayer_mane", look.mane, look.mane_color);
    layer("spr_customplayer_mane_outline", look.mane, look.mane_outline_color);
  }
  if (place.back_view) {
    wings();
    tail();
  } else {
    tail();
    wings();
  }
  if (look.horn) {
    layer("spr_customplayer_horn", 0, look.horn_color);
    layer("spr_customplayer_horn_outline", 0, look.horn_outline_color);
  }
  if (marks && !marks->personal_hell) layer("spr_customplayer_gore", 0);
}

CharacterLook custom_character_look() {
  CharacterLook look;
  for (const CharacterField& field : character_fields()) look.*field.member = *field.custom;
  return look;
}

CharacterLook preset_character_look() {
  CharacterLook look;
  for (const CharacterField& field : character_fields()) look.*field.member = *field.preset;
  return look;
}

bool choose_preset_character(const std::string& name) {
  static const struct {
    const char *word, *name;
    CharacterLook look;
  } presets[] = {
    {"!Zoz", "Zoz", {1, 0, 1, 0, 13, 6, 0x5a5a5a, 0x808080, 0x5a5a5a, 0x5a5a5a, 0x0000ff, 0x010102, 0x010102,
      0x0f0f0f, 0x404040, 0x0f0f0f, 0x0f0f0f, 0xffffff, 0x010102, 0x010102}},
    {"!Abel", "Abel", {0, 0, 0, 2, 14, 7, 0x202020, 0x000000, 0x000000, 0x0000d5, 0x1aba00, 0x000097, 0x010102,
      0x000000, 0x000000, 0x000000, 0x202020, 0xffffff, 0x0000d5, 0x0000d5}},
    {"!Claudia", "Claudia", {1, 0, 0, 2, 16, 9, 0xdfead6, 0x000000, 0x000000, 0xcdc6eb, 0xc4ccd9, 0x5c48dd, 0x737187,
      0xaac78f, 0x000000, 0x000000, 0xdfead6, 0xffffff, 0x737187, 0x4f4e5d}},
    {"!Dismas", "Dismas", {0, 1, 0, 0, 18, 10, 0x9adbe7, 0x9fc2c8, 0x000000, 0x000000, 0x63cc96, 0x404378, 0x404378,
      0x45bed3, 0x45bed3, 0x000000, 0x000000, 0xffffff, 0x2c2e52, 0x2c2e52}},
    {"!Gestas", "Gestas", {0, 0, 1, 0, 19, 11, 0x6aadae, 0x000000, 0x6aadae, 0x000000, 0x866355, 0x5f392d, 0x5f392d,
      0x4d8082, 0x4d8082, 0x000000, 0x000000, 0xffffff, 0x38150b, 0x38150b}},
    {"!Cain", "Cain", {0, 0, 1, 0, 21, 13, 0xbeb9bb, 0x000000, 0xbeb9bb, 0x000000, 0x00f2ff, 0x473d68, 0x473d68,
      0x8c8183, 0x000000, 0x8c8183, 0x000000, 0xffffff, 0x000000, 0x000000}},
  };
  for (const auto& [word, own_name, look] : presets) {
    if (name != word) continue;
    global::presetplayer_name = own_name;
    for (const CharacterField& field : character_fields()) *field.preset = look.*field.member;
    return true;
  }
  return false;
}
