#include "entities/assets/asset_path.h"

#include <gtest/gtest.h>

#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "custommap/json_import.h"
#include "custommap/map_property.h"
#include "custommap/map_tiles.h"
#include "level/globals_gamemode.h"
#include "runtime/files.h"
#include "runtime/quiet_machine.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"

namespace {

class MapFilesTest : public testing::Test {
 protected:
  void SetUp() override {
    std::filesystem::remove_all(quiet_machine().save_folder);
    begin_in_empty_room();
  }
  void TearDown() override { program::finish(); }
};

void write(std::string_view path, std::string_view content = "{}") { ASSERT_TRUE(files::write(path, content)); }

TEST_F(MapFilesTest, folders_are_what_map_makers_write) {
  write("maps/castle.old.tmj");
  write("maps/first.tmj");
  global::custommap_name = "maps/castle.old.tmj";
  global::steam_workshop_folder = "/workshop/";
  struct {
    const char *folder, *in_a_map, *elsewhere;
  } const cases[] = {
      {"", "maps/castle/rock.png", "sprites/rock.png"},
      {"shared", "maps/shared/rock.png", "sprites/rock.png"},
      {"../packs", "maps/../packs/rock.png", "sprites/rock.png"},
      {"%/packs", "packs/rock.png", "packs/rock.png"},
      {"%\\packs", "packs/rock.png", "packs/rock.png"},
      {"%/", "rock.png", "rock.png"},
      {"%packs", "maps/%packs/rock.png", "sprites/rock.png"},
      {">/77/stones", "/workshop/77/stones/rock.png", "/workshop/77/stones/rock.png"},
  };
  for (const auto& one : cases) {
    global::gamemode_custommap = true;
    EXPECT_EQ(get_file_dir_of_asset("sprites", one.folder, "rock", "png"), one.in_a_map) << one.folder;
    global::gamemode_custommap = false;
    EXPECT_EQ(get_file_dir_of_asset("sprites", one.folder, "rock", "png"), one.elsewhere) << one.folder;
  }

  global::gamemode_custommap = true;
  EXPECT_EQ(get_file_dir_of_asset("maps", "", "next", "tmj", true), "maps/castle/next.tmj");
  global::entry_custommap_name = "maps/first.tmj";
  EXPECT_EQ(get_file_dir_of_asset("maps", "", "next", "tmj", true), "maps/first/next.tmj");
  EXPECT_EQ(get_file_dir_of_asset("maps", "", "next", "tmj"), "maps/castle/next.tmj");

  global::steam_workshop_folder.clear();
  EXPECT_FALSE(files::exists(get_file_dir_of_asset("sprites", ">/77", "rock", "png")));
}

TEST_F(MapFilesTest, a_map_has_the_name_of_its_file) {
  write("maps/forest.old.tmj");
  write("maps/sea.tmj");
  EXPECT_EQ(custommap_get_name("maps/forest.old.tmj"), "forest");
  EXPECT_EQ(custommap_get_name("maps/s*.tmj"), "sea");
  EXPECT_EQ(custommap_get_name("maps/moon.tmj"), "");
}

TEST_F(MapFilesTest, json_comes_from_files_and_from_what_a_map_set) {
  write("a.json", "[1, 2]");
  write("b.json", "[1, ");
  globals::set("@list", 7);
  EXPECT_EQ(json_import("a.json").as_list()->size(), 2u);
  EXPECT_EQ(json_import("@list").number(), 7);
  for (const char* nothing : {"b.json", "c.json", "@other"}) EXPECT_FALSE(json_import(nothing).defined()) << nothing;
}

TEST(MapProperty, colours_have_red_in_the_low_byte) {
  for (const char* text : {"#ff112233", "#00112233", "#112233"}) EXPECT_EQ(color_in_map(text).number(), 3351057) << text;
  EXPECT_EQ(color_in_map("#FFAbCdEf").number(), 0xefcdab);
  for (const char* text : {"", "#", "112233", "#12345", "#1122334", "#ff1122334", "#gg1122", "#+11223"})
    EXPECT_FALSE(color_in_map(text).defined()) << text;
}

class MapTilesTest : public MapFilesTest {
 protected:
  // A picture of 100 by 64 pixels as a tileset of that many.
  static Value tileset(double first, double width, double height, double tile) {
    const Surface surface(100, 64);
    const Sprite sprite = sprites::from_surface(surface, {0, 0, 100, 64});
    EXPECT_TRUE(sprites::save_strip(sprite, "floor.png"));
    const Value made = Value::record();
    Record& record = *made.as_record();
    record["firstgid"] = first;
    record["image"] = "floor.png";
    record["imagewidth"] = width;
    record["imageheight"] = height;
    record["tilewidth"] = record["tileheight"] = tile;
    return made;
  }
};

TEST_F(MapTilesTest, partial_columns_take_numbers) {
  const MapTiles tiles(Value::list({tileset(1, 100, 64, 32)}));
  EXPECT_EQ(tiles[4]->part.left, 96);
  EXPECT_EQ(tiles[5]->part.left, 0);
  EXPECT_EQ(tiles[5]->part.top, 32);
  EXPECT_FALSE(tiles[0] || tiles[9]);
}

// As the map editor counts them: a row of three.
TEST_F(MapTilesTest, margin_and_spacing_are_no_tiles) {
  Value source = tileset(1, 100, 64, 31);
  (*source.as_record())["margin"] = (*source.as_record())["spacing"] = 1;
  const MapTiles tiles(Value::list({source}));
  EXPECT_EQ(tiles[3]->part.left, 65);
  EXPECT_EQ(tiles[4]->part.left, 1);
  EXPECT_EQ(tiles[4]->part.top, 33);
  EXPECT_FALSE(tiles[7]);
}

TEST_F(MapTilesTest, the_later_tileset_has_a_disputed_number) {
  const MapTiles tiles(Value::list({tileset(1, 100, 64, 32), tileset(3, 100, 64, 16)}));
  EXPECT_EQ(tiles[2]->part.width, 32);
  EXPECT_EQ(tiles[3]->part.width, 16);
}

TEST_F(MapTilesTest, stated_sizes_take_no_memory_and_no_time) {
  const MapTiles vast(Value::list({tileset(1, 1e300, 1e300, 1)}));
  EXPECT_TRUE(vast[100]);
  EXPECT_FALSE(vast[101]);  // beyond the picture
  EXPECT_TRUE(MapTiles(Value::list({tileset(1, 100, 64, 0), tileset(1, 100, 64, -1)})).empty());
  EXPECT_TRUE(MapTiles(Value(3)).empty());
}

}  // namespace
