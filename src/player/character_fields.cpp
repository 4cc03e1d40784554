#include "player/character_fields.h"

#include "player/globals_character.h"

#define FIELD(member, preset_member, key, standard)                                                          \
  {&CharacterLook::member, &global::customplayer_##member, &global::presetplayer_##preset_member, key, standard}

std::span<const CharacterField> character_fields() {
  static const CharacterField fields[] = {
      FIELD(gender, gender, "Gender", 0),
      FIELD(hooves, hooves, "Hooves", 0),
      FIELD(horn, horn, "Horn", 1),
      FIELD(wings, wings, "Wings", 0),
      FIELD(mane, hair, "Mane", 21),
      FIELD(tail, tail, "Tail", 13),
      FIELD(body_color, body_color, "Body Color", 0xbeb9bb),
      FIELD(hooves_color, hooves_color, "Hooves Color", 0x000000),
      FIELD(horn_color, horn_color, "Horn Color", 0xbeb9bb),
      FIELD(wings_color, wings_color, "Wings Color", 0xbeb9bb),
      FIELD(eyes_color, eyes_color, "Eyes Color", 0x00f2ff),
      FIELD(mane_color, mane_color, "Hair Color", 0x473d68),
      FIELD(tail_color, tail_color, "Tail Color", 0x473d68),
      FIELD(body_outline_color, body_outline_color, "Body Outline", 0x8c8183),
      FIELD(hooves_outline_color, hooves_outline_color, "Hooves Outline", 0x434343),
      FIELD(horn_outline_color, horn_outline_color, "Horn Outline", 0x8c8183),
      FIELD(wings_outline_color, wings_outline_color, "Wings Outline", 0x8c8183),
      FIELD(eyes_outline_color, eyes_outline_color, "Eyes Outline", 0xffffff),
      FIELD(mane_outline_color, mane_outline_color, "Hair Outline", 0x000000),
      FIELD(tail_outline_color, tail_outline_color, "Tail Outline", 0x000000),
  };
  return fields;
}
