#include "save/room_instances.h"

#include <initializer_list>

#include "core/of_the_moment.h"
#include "custommap/prefab_layers.h"
#include "enemies/corpse_object.h"
#include "enemies/enemy_object.h"
#include "enemies/gib_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/npc_object.h"
#include "enemies/soul_object.h"
#include "level/destroy_silently.h"
#include "newcore/level/save_system.h"
#include "player/item_object.h"
#include "player/key_object.h"
#include "player/sigil_object.h"
#include "save/placed_things.h"
#include "world/doors/doors_object.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/props/event_gift_object.h"
#include "world/props/interact_object.h"
#include "world/ways/trigger_push_object.h"

namespace {

using Keys = std::vector<SnapshotKey>;

Keys keys(std::initializer_list<const char*> names, Keys more = {}) {
  Keys all;
  for (const char* name : names) all.push_back({name});
  all.insert(all.end(), more.begin(), more.end());
  return all;
}

Keys pushing() {
  Keys all = keys({"push_direction", "push_speed", "e_allowmonsters", "e_allownpc", "e_allowitems", "e_allowmisc",
                   "e_allowprojectiles"});
  for (SnapshotKey& key : all) key.only = &TriggerPushObject::type();
  return all;
}

// Older files don't tell it.
Keys size() {
  Keys all = keys({"image_xscale", "image_yscale", "image_angle"});
  for (SnapshotKey& key : all) key.may_be_missing = true;
  return all;
}

Keys wandering() {
  return keys({"wandering", "wandering_distance", "wandering_minwait", "wandering_maxwait", "wandering_minstop",
               "wandering_maxstop"});
}

// Phantoms come with the monster that they belong to.
bool belongs_to_a_monster(const Instance& monster) {
  const MonsterPhantomObject* phantom = monster.as<MonsterPhantomObject>();
  return phantom && phantom->owner_id;
}

// It was there, so the room's flags have let it be. They aren't saved, and by its own it is for the arcade only.
void stay_in_any_mode(Instance& thing) { static_cast<ArcadeVoidObject&>(thing).f_gamemode_story = true; }

void take_shape(Instance& thing) {
  CorpseObject& corpse = static_cast<CorpseObject&>(thing);
  if (!corpse.sprite_index()) {
    corpse.sprite_index = "spr_fleshGore";
    corpse.image_index = 0;
  }
  corpse.shadow_sprite = corpse.sprite_index;
  corpse.shadow_frame = corpse.image_index;
}

// The room's own ones. They go without a trace: nothing fires, and nothing is dropped. What only lasts a moment, such as the
// level's title or what a map lets explode as it begins, was over long ago.
void clear_room() {
  destroy_all<DoorsObject, MonsterSnowmanObject, SoulObject, CorpseObject, SigilObject, InteractObject,
              LegacyTriggerObject, GibObject, EventGiftObject, ArcadeVoidObject>();
  for (Instance& thing : all<Instance>())
    if (is_of_the_moment(thing.object_type())) thing.remove();
  for (PickableObject& pickup : all<PickableObject>()) destroy_silently(pickup);
  for (EnemyBaseObject& creature : all<EnemyBaseObject>()) destroy_silently(creature);
}

}  // namespace

const std::vector<SnapshotKind>& instance_kinds() {
  static const std::vector<SnapshotKind> kinds = {
      {"void", &ArcadeVoidObject::type(), keys({"image_xscale", "image_yscale", "e_name", "e_tag"}), false, {},
       stay_in_any_mode},
      {"sigil", &SigilObject::type(), keys({"e_name", "e_tag"})},
      {"gift", &EventGiftObject::type(),
       keys({"e_name", "e_tag", "gift_open", "gift_count"},
            {{"gift_timer_a", "gift_timer", 0}, {"gift_timer_b", "gift_timer", 1}})},
      {"interact", &InteractObject::type(), keys({"visible", "e_name", "e_tag"}, size()), true},
      {"trigger", &LegacyTriggerObject::type(),
       keys({"image_xscale", "image_yscale", "e_name", "e_tag", "e_allowtele", "e_allowplayer"}, pushing()), true},
      {"gib", &GibObject::type(), keys({"e_name", "e_tag", "spd", "direction", "image_alpha", "timer"})},
      {"key", &KeyObject::type(),
       keys({"key_color", "e_name", "e_tag", "e_target", "e_allowplayer", "e_auto_pickup", "e_inspector"}), true},
      {"item", &ItemObject::type(),
       keys({"e_name", "e_tag", "e_target", "e_allowplayer", "e_auto_pickup", "e_inspector"}), true},
      {"npc", &NPCObject::type(),
       keys({"direction", "e_name", "e_tag", "e_target", "drop", "e_fx", "monster_hp", "spawnHp", "init", "xx", "yy",
             "current_state"}, wandering()), true},
      {"spawn", &MonsterSpawnClaudiaObject::type(),
       keys({"direction", "e_name", "e_tag", "e_target", "drop", "e_fx", "swallowed_objects"})},
      {"enemy", &EnemyObject::type(),
       keys({"direction", "e_name", "e_tag", "e_target", "monster_hp", "spawnHp", "init", "drop", "e_fx", "wrenchTerm"},
            wandering()), true, belongs_to_a_monster},
      {"lantern", &MonsterLanternObject::type(),
       keys({"direction", "e_name", "e_tag", "e_target", "drop", "e_fx"}, wandering())},
      {"snowman", &MonsterSnowmanObject::type(), keys({"e_name", "e_tag"}), false, {}, {}, true},
      {"soul", &SoulObject::type(), keys({"e_name", "e_tag", "e_target", "soulSaved"})},
      {"corpse", &CorpseObject::type(),
       keys({"sprite_index", "image_index", "image_alpha", "e_name", "e_tag", "e_target", "soulSaved",
             "soul_existence", "timer"}), false, {}, take_shape},
  };
  return kinds;
}

Value game_nsave_room_instances() {
  Value snapshot = Value::record();
  write_kinds(*snapshot.as_record(), instance_kinds(), Ages::of_no_matter);
  (*snapshot.as_record())["character_data"] = characters_of_room();
  write_placed_things(*snapshot.as_record());
  (*snapshot.as_record())["prefab_data"] = layers_of_prefabs();
  return snapshot;
}

bool game_nload_room_instances(const Value& snapshot, SaveOrigin origin) {
  const Record* kinds = snapshot.as_record();
  if (!kinds || !read_kinds(*kinds, instance_kinds(), origin, Ages::of_no_matter, clear_room)) return false;
  if (const List* characters = kinds->get("character_data").as_list()) make_characters(*characters);
  read_placed_things(*kinds);
  lay_again(kinds->get("prefab_data"));
  return true;
}
