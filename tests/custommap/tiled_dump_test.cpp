#include "custommap/tiled_dump.h"

#include <gtest/gtest.h>

#include <chrono>
#include <cmath>
#include <filesystem>
#include <limits>
#include <map>

#include "core/program/game.h"
#include "custommap/custommap.h"
#include "custommap/tiled_properties.h"
#include "enemies/monster_wandering_object.h"
#include "entities/logic/activator_entity.h"
#include "level/globals_gamemode.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/test_world.h"
#include "world/props/illusionary_error_object.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

namespace {

class TiledDumpTest : public TestWorld {
 protected:
  static Value parsed(const std::string& text) { return json::parse(text).value; }
  static const List& list(const Value& record, const char* name) { return *record.as_record()->get(name).as_list(); }
  static Value member(const Value& record, const char* name) { return record.as_record()->get(name); }
  static Value property(const Value& record, std::string_view name) {
    for (const Value& property : list(record, "properties"))
      if (member(property, "name") == Value(name)) return property;
    return Value::record();
  }
};

TEST_F(TiledDumpTest, variables_keep_their_kinds) {
  auto& entity = create<ActivatorEntity>(1.5, 2);
  entity.set("half", 2.5);
  entity.set("whole", 3);
  entity.set("flag", true);
  entity.set("e_delay", "007");
  entity.set("picture", Sprite("spr_key"));
  entity.set("list", Value::list({1, "a"}));
  entity.set("endless", std::numeric_limits<double>::infinity());
  entity.set("friend", &entity);
  const auto written = [&](const TiledDump& how) {
    return list(list(parsed(gm_to_tiled_dump({&entity}, how)), "layers")[0], "objects")[0];
  };
  const Value plain = written({.one_layer = true, .offset_x = 100}), full = written({.one_layer = true, .keep_strange = true});
  struct {
    const char *name, *type;
    Value value;
  } const cases[] = {{"half", "float", 2.5}, {"whole", "int", 3}, {"flag", "bool", true}, {"e_delay", "string", "007"},
                     {"picture", "string", "spr_key"}};
  for (const auto& one : cases) {
    EXPECT_EQ(member(property(plain, one.name), "type"), Value(one.type)) << one.name;
    EXPECT_EQ(member(property(plain, one.name), "value"), one.value) << one.name;
  }
  EXPECT_EQ(member(plain, "x"), Value(101.5));
  for (const char* strange : {"list!!!ARRAY!!!", "endless!!!INFINITY!!!", "friend!!!POINTER!!!"}) {
    EXPECT_FALSE(member(property(plain, strange), "value").defined()) << strange;
    EXPECT_TRUE(member(property(full, strange), "value").is_text()) << strange;
  }
  EXPECT_EQ(member(property(full, "list!!!ARRAY!!!"), "value"), Value("[1,\"a\"]"));
  EXPECT_TRUE(global::gm_to_tiled_dump_array_found && !global::gm_to_tiled_dump_nan_found);
}

TEST_F(TiledDumpTest, what_tells_of_the_moment_or_of_the_player_stays_behind) {
  auto& walker = create<MonsterWanderingObject>(0, 0);
  const auto has = [](const Value& owner, const char* name) { return member(property(owner, name), "value").defined(); };
  for (const bool all : {false, true}) {
    const Value map = parsed(gm_to_tiled_dump({&walker}, {.one_layer = true, .every_variable = all, .with_globals = true}));
    const Value& monster = list(list(map, "layers")[0], "objects")[0];
    EXPECT_TRUE(has(monster, "monster_hp") && has(map, "level_music"));
    for (const char* name : {"xx", "monster_chase_time"}) EXPECT_EQ(has(monster, name), all) << name;
    for (const char* name : {"config_hud", "config_mobile_developer_mode", "custommap_name"})
      EXPECT_EQ(has(map, name), all) << name;
  }
}

TEST_F(TiledDumpTest, points_areas_and_walls) {
  room::resize(1000, 1004);
  auto& plain = create<ActivatorEntity>(0, 0);
  auto& mirrored = create<ActivatorEntity>(0, 0);
  mirrored.image_xscale = -1;
  auto& area = create<CheckboxObject>(0, 0);
  auto& furniture = create<CyclerwallObject>(0, 0);
  create<CyclerwallObject>(0, 0).e_temp_owner = plain;
  const Value map = parsed(gm_to_tiled_dump({}));
  EXPECT_EQ(member(map, "width"), Value(125));
  EXPECT_EQ(member(map, "height"), Value(125.5));
  const List& objects = list(list(map, "layers")[0], "objects");
  ASSERT_EQ(objects.size(), 4u) << "a wall with an owner comes with it";
  const std::pair<Instance*, double> widths[] = {{&plain, 0}, {&mirrored, mirrored.sprite_width()}, {&area, area.sprite_width()}, {&furniture, furniture.sprite_width()}};
  for (std::size_t i = 0; i < 4; ++i) {
    EXPECT_EQ(member(objects[i], "id"), Value(widths[i].first->id())) << "the oldest first";
    EXPECT_EQ(member(objects[i], "width"), Value(widths[i].second)) << i;
    EXPECT_EQ(member(objects[i], "point").truth(), i == 0) << i;
  }
}

TEST_F(TiledDumpTest, painted_pictures_are_not_written_over) {
  const std::string picture = "dumps/level/down.png";
  ASSERT_TRUE(files::write("dumps/level.tmj", "\"gm_to_tiled_dump\"") && files::write(picture, "as captured"));
  const std::string place = files::resolve(picture, files::Purpose::write);
  // Painted on within seconds, or long ago and put there now.
  for (const std::chrono::seconds later : {std::chrono::seconds(5), std::chrono::seconds(-7200)}) {
    date_pictures_of_dump("dumps/level");
    EXPECT_EQ(name_of_dump("dumps/", "level"), "level");
    std::filesystem::last_write_time(place, std::filesystem::last_write_time(place) + later);
    EXPECT_EQ(name_of_dump("dumps/", "level"), "level(1)") << later.count();
  }
}

// What stands in the room, less what every level makes for itself and what only the other mode has.
std::map<std::string, int> things() {
  const char* mode = global::gamemode_arcade ? "f_gamemode_arcade" : "f_gamemode_story";
  std::map<std::string, int> things;
  for (const Instance& thing : all_even_switched_off<Instance>()) {
    if (thing.persistent || thing.is<IllusionaryErrorObject>()) continue;
    if (thing.has(mode) && !thing.get(mode).truth()) continue;
    std::string line = thing.object_type().name() + " " + text_of(std::floor(thing.x)) + " " + text_of(std::floor(thing.y));
    for (const char* name : {"image_xscale", "image_yscale", "image_angle", "visible", "e_name", "e_sprite", "image_index"})
      line += " " + thing.get(name).text();
    ++things[line];
  }
  return things;
}

// A level that is opened as a custom map is the same level. The gallery shows one of everything.
TEST(ExportedLevelTest, comes_back_as_it_was) {
  for (const char* level : {"rm_level_intro", "rm_level_graveyard", "rm_devroom"}) {
    program::begin(the_game(), quiet_machine(), {"-nologo"});
    while (room::current() != Room("rm_menu_main")) ASSERT_TRUE(next_frame());
    room::go_to(Room::named(level));
    next_frame();
    const auto before = things();
    ASSERT_TRUE(files::write("maps/level.tmj", gm_to_tiled_dump({.with_globals = true})));
    ASSERT_TRUE(custommap_load("maps/level.tmj"));
    room::go_to("rm_custommap");
    next_frame();
    const auto after = things();
    for (const auto& [thing, count] : before) EXPECT_EQ(after.contains(thing) ? after.at(thing) : 0, count) << thing;
    for (const auto& [thing, count] : after) EXPECT_TRUE(before.contains(thing)) << "new: " << thing;
    for (const char* complaint : {"ERROR!", "WARNING!"})
      EXPECT_EQ(debug::text().find(complaint), std::string::npos) << complaint;
    program::finish();
  }
}

}  // namespace
