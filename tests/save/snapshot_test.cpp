#include "save/snapshot.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "enemies/corpse_object.h"
#include "entities/data/grabber_entity.h"
#include "entities/logic/counter_entity.h"
#include "entities/logic/tick_entity.h"
#include "player/item_object.h"
#include "player/key_object.h"
#include "runtime/json.h"
#include "runtime/quiet_machine.h"
#include "save/room_entities.h"
#include "save/room_instances.h"
#include "world/ways/trigger_push_object.h"

namespace {

using enum SaveOrigin;

class Snapshot : public testing::Test {
 protected:
  void SetUp() override { begin_in_empty_room(); }
  void TearDown() override { program::finish(); }

  // What comes of the text: "true", "false" or the error.
  static std::string load(std::string text, SaveOrigin origin) {
    std::ranges::replace(text, '\'', '"');
    const json::Result snapshot = json::parse(text);
    EXPECT_TRUE(snapshot) << snapshot.error;
    try {
      return game_nload_room_instances(snapshot.value, origin) ? "true" : "false";
    } catch (const std::exception& fault) {
      return fault.what();
    }
  }
};

// Files of this build are held to their word. Those of others may lack everything but what a thing is.
TEST_F(Snapshot, WhatAFileMayLack) {
  const struct {
    const char* text;
    const char* in_this_build;
    const char* in_another;
  } cases[] = {
      {"[]", "false", "false"},
      {"{}", "true", "true"},
      {"{'soul_num': 0}", "true", "true"},
      {"{'soul_data': [{}]}", "true", "true"},
      {"{'soul_num': 2}", "\"soul_data\" has fewer than 2 records", "false"},
      {"{'soul_num': 2, 'soul_data': [{}]}", "\"soul_data\" has fewer than 2 records",
       "\"soul_data\" has fewer than 2 records"},
      {"{'soul_num': 1, 'soul_data': [7]}", "\"soul_data\" holds something that is no record",
       "\"soul_data\" holds something that is no record"},
      {"{'soul_num': 1, 'soul_data': [{}]}", "A record of \"soul_data\" lacks \"x\"", "true"},
      {"{'soul_num': 1, 'soul_data': [{'x': 1, 'y': 1, 'e_name': ''}]}", "A record of \"soul_data\" lacks \"e_tag\"",
       "true"},
      {"{'soul_num': 1, 'soul_data': [{'x': 1, 'y': 1, 'e_name': null, 'e_tag': null, 'e_target': null, "
       "'soulSaved': null}]}",
       "true", "true"},
      {"{'key_num': 1, 'key_data': [{'x': 1, 'y': 1}]}", "A record of \"key_data\" names an unknown type: \"\"",
       "A record of \"key_data\" names an unknown type: \"\""},
  };
  for (const auto& [text, in_this_build, in_another] : cases) {
    EXPECT_EQ(load(text, this_build), in_this_build) << text;
    EXPECT_EQ(load(text, other_build), in_another) << text;
  }
}

// Whatever a record lacks is taken from a plain thing of its kind, and from the game that runs now.
TEST_F(Snapshot, DefaultsOfOtherBuilds) {
  ASSERT_EQ(load("{'key_num': 1, 'key_data': [{'type': 'obj_key_brass', 'x': 5}],"
                 " 'trigger_num': 1, 'trigger_data': [{'type': 'obj_trigger_push'}],"
                 " 'corpse_num': 1, 'corpse_data': [{'sprite_index': 'spr_of_another_build', 'image_index': 3}]}",
                 other_build),
            "true");
  const KeyObject* key = first<KeyObject>();
  ASSERT_TRUE(key && key->is<KeyBrassObject>());
  EXPECT_EQ(key->key_color, KeyObject().key_color);
  EXPECT_EQ(key->e_inspector, "");
  EXPECT_EQ(key->x, 5);
  const TriggerPushObject* belt = first<TriggerPushObject>();
  ASSERT_TRUE(belt);
  EXPECT_EQ(belt->push_direction, 0) << "a plain trigger knows no direction";
  EXPECT_EQ(belt->push_speed, 1);
  const CorpseObject* corpse = first<CorpseObject>();
  ASSERT_TRUE(corpse);
  EXPECT_EQ(corpse->sprite_index(), Sprite("spr_fleshGore"));
  EXPECT_EQ(corpse->image_index, 0);
  EXPECT_EQ(count<ItemObject>(), 0) << "the examples go again";

  Value snapshot = Value::record({{"ent_tick_num", 1}, {"ent_tick_data", Value::list({Value::record()})}});
  ASSERT_TRUE(game_nload_room_entities(snapshot, other_build));
  EXPECT_EQ(first<TickEntity>()->e_term_next_activation_time, TickEntity().e_term_next_activation_time);
}

// The newest is the newest again, and what the room has placed itself is gone.
TEST_F(Snapshot, EntitiesComeBackInTheirOrder) {
  for (const char* name : {"old", "middle", "new"}) create<CounterEntity>(0, 0).e_name = name;
  create<GrabberEntity>(0, 0);
  Value snapshot = game_nsave_room_entities();
  // Counts decide, and maps of an older version may lack the grabber's indices.
  Record& kinds = *snapshot.as_record();
  kinds["ent_counter_num"] = 2;
  kinds["ent_grabber_data"].as_list()->front().as_record()->erase("e_array_grab_1st_dim");
  kinds["ent_nonsense_num"] = 5;
  create<CounterEntity>(0, 0).e_name = "newest";

  for (int time = 0; time < 2; ++time) {
    ASSERT_TRUE(game_nload_room_entities(snapshot));
    std::string names;
    for (const CounterEntity& counter : all<CounterEntity>()) names += counter.e_name + " ";
    EXPECT_EQ(names, "new middle ");
    EXPECT_EQ(first<GrabberEntity>()->e_array_grab_1st_dim, -4);
  }
}

}  // namespace
