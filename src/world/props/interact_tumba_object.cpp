#include "world/props/interact_tumba_object.h"

#include "core/animation.h"
#include "core/game_time.h"
#include "effects/legacy_particles.h"
#include "level/globals_gamemode.h"
#include "level/random_run_lists.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/item_map_object.h"
#include "player/pickable_object.h"
#include "player/player_object.h"
#include "player/player_voices.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/props/drop_speed.h"

namespace {

const InteractTumbaObject::Drops plain{"obj_item_plant", "obj_item_bandage"};
const InteractTumbaObject::Drops better{"obj_item_medkit", "obj_item_bandage_blue"};

bool needles_allowed() { return global::gamemode_arcade || room::current() != Room("rm_level_intro"); }

}  // namespace

void InteractTumbaObject::created() {
  Super::created();
  empty = chance::one_in(2);
  if (!common.empty()) return;
  common = plain;
  uncommon = better;
  rare = needles_allowed() ? Drops{"obj_item_needles"} : Drops{"obj_item_bandage_black", "obj_item_medkit_black"};
}

void InteractTumbaObject::step() {
  if (!used) return interaction_check();
  tumba_sound();
  image_previous_ = image_index;
  image_index += animation_speed * world_units();
  shadow_frame = image_index;
  if (image_index < sprites::frames(sprite_index)) return;
  image_index = shadow_frame = 0;
  image_previous_ = 666;
  used = false;
  if (empty)
    complain();
  else
    drop_item();
}

void InteractTumbaObject::drop_item() {
  const int luck = chance::whole(0, 25);
  const Drops& drops = luck < 20 ? common : luck < 25 ? uncommon : rare;
  Instance& found = create(*ObjectType::named(chance::choose(drops)), x + drop_xoffset, y + drop_yoffset, depth);
  ItemObject* exchanged = global::gamemode_randomrun ? found.as<ItemObject>() : nullptr;
  Instance& item = exchanged ? rrun_replace_item(*exchanged) : found;
  part_item_drop(item);
  const PlayerObject* player = first<PlayerObject>();
  if (player) item.direction = direction_to(x, y, player->x, player->y);
  // For whoever reaches over from behind it stays in front: under the cabinet nobody would find it.
  const bool is_behind = player && player->y < y;
  if (object_have_speed_reduction(item.object_type()))
    item.set("spd", is_behind ? 0 : 2);
  else if (object_have_adjustable_spd(item.object_type()))
    item.set("spd", 4);
  sound::play("sound_FX_itemDrop");
  empty = true;
}

void InteractTumbaObject::complain() {
  const PlayerObject* player = first<PlayerObject>();
  if (player && global::player_sanity > 20) player_remarks(player->player_voice_empty, 4);
}

bool InteractTumbaObject::enters(int frame) const { return anim_check_frame(frame, image_index, image_previous_); }

void InteractTumbaObject::tumba_sound() {
  if (enters(1) || enters(11)) sound::play_at(x, y, "sound_FX_tumba");
}

InteractMedtumbaObject::InteractMedtumbaObject() {
  animation_speed = 0.33;
  drop_yoffset = 4;
  common = {"obj_item_bandage", "obj_item_medkit"};
  uncommon = {"obj_item_bandage_blue", "obj_item_medkit_blue"};
  rare = {"obj_item_bandage_black", "obj_item_medkit_black"};
}

void InteractMedtumbaObject::tumba_sound() {
  if (enters(1) || enters(9)) sound::play_at(x, y, "sound_FX_doorGlassSmall");
}

InteractKitchenTumba1Object::InteractKitchenTumba1Object() {
  animation_speed = 0.33;
  common = plain;
  uncommon = better;
  rare = {"obj_item_medkit_blue", "obj_item_bandage_black"};
}

void InteractKitchenTumba1Object::tumba_sound() {
  if (enters(1) || enters(7)) sound::play_at(x, y, "sound_FX_doorGlassSmall");
}

void InteractKitchenTumba2Object::tumba_sound() {
  Super::tumba_sound();
  if (enters(0) || enters(2) || enters(4)) sound::play_at(x, y, "sound_FX_kitchenTumba");
}

void InteractKitchenTumba3Object::tumba_sound() {
  if (enters(0) || enters(2) || enters(4)) sound::play_at(x, y, "sound_FX_kitchenTumba");
}

void InteractTableMapObject::created() {
  Super::created();
  if (!global::gamemode_arcade) empty = false;
}

void InteractTableMapObject::begin_step() {
  if (!global::gamemode_arcade && !global::inventory_map && !exists<ItemMapObject>()) {
    common = uncommon = rare = {"obj_item_map"};
    return;
  }
  common = plain;
  uncommon = better;
  rare = {"obj_item_bandage_black", "obj_item_medkit_blue"};
}
