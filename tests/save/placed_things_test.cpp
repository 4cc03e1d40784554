#include "save/placed_things.h"

#include <gtest/gtest.h>

#include "core/saved_games.h"
#include "entities/entity_object.h"
#include "render/explosion_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "save/room_entities.h"
#include "world/props/cycler_object.h"
#include "world/walls/walls.h"

namespace {

// A type of map entity that nobody has told the saves of.
class NewcomerEntity : public EntityObject {
  OBJECT(NewcomerEntity, "ent_newcomer", EntityObject)
  VARIABLE(double, e_count, 0)
};

class PlacedThings : public testing::Test {
 protected:
  void SetUp() override { begin_in_empty_room(); }
  void TearDown() override { program::finish(); }

  // A room is made, by a plan with walls in these places.
  static void make_room(std::initializer_list<double> places) {
    destroy_all<SolidwallObject, CyclerObject, ExplosionObject>();
    const Layer& layer = room::create_layer("plan", 0);
    for (const double x : places) create_on_layer(SolidwallObject::type(), x, 0, layer);
    note_placed_things();
  }
  static std::string walls() {
    std::string places;
    for (const SolidwallObject& wall : all<SolidwallObject>()) places = text_of(wall.x) + " " + places;
    return places;
  }
  static SolidwallObject& wall_at(double x) { return *nearest<SolidwallObject>(x, 0); }
};

TEST_F(PlacedThings, GoneAndComeInARoomWhosePlanHasGrown) {
  make_room({10, 20, 20, 30, 40});
  wall_at(20).destroy();
  wall_at(30).x = 35;
  SolidwallObject& built = create<SolidwallObject>(50, 0);
  built.image_xscale = 3;
  built.set("e_name", "built");
  built.set("type", "brick");
  keep_in_saves(built);
  keep_in_saves(create<ExplosionObject>(60, 0));
  create<CyclerObject>(70, 0);  // its owner makes it again
  Record saved;
  write_placed_things(saved);

  make_room({5, 10, 20, 20, 30, 40});
  for (int load = 0; load < 2; ++load) {
    read_placed_things(saved);
    EXPECT_EQ(walls(), "5 10 20 40 35 50 ");
    EXPECT_EQ(wall_at(50).image_xscale, 3);
    EXPECT_EQ(wall_at(50).get("e_name").text() + wall_at(50).get("type").text(), "builtbrick");
    EXPECT_EQ(count<ExplosionObject>() + count<CyclerObject>(), 0);
    write_placed_things(saved);  // what was loaded is saved again
    make_room({5, 10, 20, 20, 30, 40});
  }
}

TEST_F(PlacedThings, FilesMayLackThemOrNameWhatNobodyKnows) {
  make_room({10});
  read_placed_things({});
  const auto of = [](const char* type) { return Value::list({Value::record({{"type", type}, {"x", 10}, {"y", 0}}), 7}); };
  read_placed_things(Record({{"gone_data", of("obj_of_tomorrow")}, {"come_data", of("obj_of_tomorrow")}}));
  EXPECT_EQ(walls(), "10 ");
}

TEST_F(PlacedThings, ANewTypeOfMapEntityIsSavedByItself) {
  create<NewcomerEntity>(5, 6).e_count = 7;
  const Value saved = game_nsave_room_entities();
  first<NewcomerEntity>()->destroy();
  ASSERT_TRUE(game_nload_room_entities(saved));
  ASSERT_EQ(count<NewcomerEntity>(), 1);
  EXPECT_EQ(first<NewcomerEntity>()->e_count, 7);
}

}  // namespace
