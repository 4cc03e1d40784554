#pragma once

#include "level/personal_hell.h"
#include "level/scene_state.h"
#include "player/globals_player.h"
#include "player/item_object.h"
#include "runtime/numbers.h"
#include "world/levelflow/scripted_sequence_object.h"

// A shard of the player's personality. It heals everywhere but where it is needed most.
class ItemPersonalObject : public ItemObject {
  OBJECT(ItemPersonalObject, "obj_item_personal", ItemObject)

  ItemPersonalObject() {
    be({.sound = "snd_item_personal", .score = 25, .text = text::notice::personality,
        .statistic = "STAT_PERSONAL_SHARDS", .inspector = "#33", .slices = "spr_item_personal"});
    burst = {{pt_smoke, 3, 0x965a00}, {pt_item_pickup_flame, 15, 0xff9600}, {pt_item_pickup_sparks, 15, 0xffff00}};
    frames_per_unit = 0.5;
    always_flat = true;
  }

  bool revives() const override { return !in_personal_hell(); }

  void item_get() override {
    if (in_personal_hell()) {
      // The way out opens when enough are found.
      for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) {
        Value& carried = director[hell_scene::memories];
        carried = carried.number() + 1;
      }
      return;
    }
    for (double* meter : {&global::player_sanity, &global::player_toxins, &global::player_health})
      *meter += chance::whole(0, 30);
  }
};
