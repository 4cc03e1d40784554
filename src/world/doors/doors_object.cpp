#include "world/doors/doors_object.h"

#include <algorithm>
#include <cmath>
#include <string_view>

#include "entities/world/door_entity.h"
#include "runtime/sprites.h"

namespace {

struct DoorLook {
  std::string_view sprite, sound;
};

constexpr DoorLook looks[] = {
    {"spr_Door_Indust", "sound_doorOpen3"},
    {"spr_Door_Indust_blue", "sound_doorOpen3"},
    {"spr_Door_Indust_yellow", "sound_doorOpen3"},
    {"spr_Door_Indust_red", "sound_doorOpen3"},
    {"spr_Door_Indust_hell", "sound_doorOpen5"},
    {"spr_Door_Indust_steel", "sound_doorOpen3"},
    {"spr_Door_Indust_brass", "sound_doorOpen3"},
    {"spr_Door_Indust_copper", "sound_doorOpen3"},
    {"spr_Door_Wood1", "sound_doorOpen4"},
    {"spr_Door_Wood2", "sound_doorOpen4"},
    {"spr_Door_Wood3", "sound_doorOpen4"},
    {"spr_Door_Gate1", "sound_doorOpen2"},
    {"spr_YellowDoor_Gate2", "sound_doorOpen2"},
    {"spr_Door_Nightmare", "sound_doorOpen2"},
    {"spr_Door_gateSmall", "sound_doorOpen2"},
    {"spr_Gate_secondwing", "sound_doorOpen2"},
    {"spr_Door_Double1", "sound_doorOpen1"},
    {"spr_Door_Double2", "sound_doorOpen1"},
    {"spr_Door_Double3", "sound_doorOpen1"},
    {"spr_Door_NY1", "sound_doorOpen1"},
    {"spr_Door_NY1side", "sound_doorOpen1"},
    {"spr_Door_NY2", "sound_doorOpen1"},
    {"spr_Door_SW1", "sound_doorOpen1"},
    {"spr_Door_SW2", "sound_doorOpen1"},
    {"spr_Door_SW3", "sound_doorOpen1"},
    {"spr_RedDoor_Double3", "sound_doorOpen1"},
    {"spr_Door_Double4", "sound_doorOpen1"},
    {"spr_door_mansionDiningRm", "sound_doorOpen1"},
    {"spr_door_mansionNew", "sound_doorOpen1"},
    {"spr_door_mansionNewB", "sound_doorOpen1"},
    {"spr_door_mansionSFloor", "sound_doorOpen1"},
    {"spr_Door_Castle", "sound_doorOpen1"},
};
constexpr DoorLook any_other = looks[0];

const DoorLook& look_of(std::string_view sprite) {
  const auto* known = std::ranges::find(looks, sprite, &DoorLook::sprite);
  return known == std::end(looks) ? any_other : *known;
}

const std::string& own_or(const std::string& own, const std::string& derived) { return own.empty() ? derived : own; }

}  // namespace

// A level that is exported before it begins knows doors by their variables alone.
void DoorsObject::created() {
  if (sprite_index() != sprites::of(object_type())) e_sprite = look_of(sprite_index().name()).sprite;
}

void DoorsObject::begin_step() {
  flags_check(*this);
  if (gone()) return;
  const std::string sprite = own_or(e_sprite, std::string(look_of(sprite_index().name()).sprite));
  create<DoorEntity>(std::floor(x), std::floor(y), depth, [&](DoorEntity& door) {
    door.e_sprite.name = sprite;
    door.e_sound = own_or(e_sound, std::string(look_of(sprite).sound));
    door.e_mask = own_or(e_mask, sprite);
    if (key_ != 0) door.e_door_key = key_;
  });
  destroy();
}
