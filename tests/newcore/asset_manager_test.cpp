#include "newcore/assets/asset_manager.h"

#include <filesystem>

#include "newcore/nested_records.h"
#include "runtime/draw.h"
#include "runtime/test_world.h"

namespace {

constexpr const char* sprite_file = R"({"file_name":"rock.png","image_number":2,"remove_background":false,"smooth":false,
  "origin":{"x":1,"y":2},"nineslice":{"enabled":false,"left":0,"right":0,"top":0,"bottom":0,"tilemode":[0,0,0,0,0]},
  "bounding_box":{"separate_masks":false,"mode":2,"left":1,"top":0,"right":3,"bottom":2,"kind":1,"tolerance":0},
  "animation":{"speed":12,"type":0}})";
constexpr const char* particle_file = R"({"shape":99,"size":{"min":1,"max":2,"increase":0,"wiggle":0},
  "scale":{"xscale":1,"yscale":3},"speed":{"min":1,"max":2,"increase":0,"wiggle":0},
  "direction":{"min":0,"max":359,"increase":0,"wiggle":0},"gravity":{"amount":0.5,"direction":270},
  "orientation":{"min":0,"max":0,"increase":0,"wiggle":0,"relative":true},"colour":{"start":255,"halfway":128,"finish":0},
  "alpha":{"start":1,"halfway":0.5,"finish":0},"additive":true,"life":{"min":10,"max":20}})";

class AssetManagerTest : public TestWorld {
 protected:
  void SetUp() override {
    std::filesystem::remove_all(quiet_machine().save_folder);
    TestWorld::SetUp();
    const Surface white(8, 4);
    {
      const Surface::Target target(white);
      draw::clear(color::white);
    }
    ASSERT_TRUE(sprites::save_strip(sprites::from_surface(white, {0, 0, 8, 4}), "rock.png"));
    const std::pair<const char*, const char*> texts[] = {
        {"rock.json", sprite_file}, {"blood.json", particle_file}, {"BLOOD.JSON", particle_file},
        {"broken.json", "{\"a\":"}, {"poor.json", "{}"},           {"broken.png", "no picture"}, {"broken.ogg", "no sound"}};
    for (const auto& [path, text] : texts) ASSERT_TRUE(files::write(path, text));
  }
  AssetManager assets;
};

TEST_F(AssetManagerTest, a_file_is_read_once_in_a_room) {
  const Sprite rock = assets.import_sprite("rock.png");
  EXPECT_EQ(sprites::width(rock), 8);
  EXPECT_EQ(assets.import_sprite("rock.png"), rock);
  const RecordRef record = assets.import_json("rock.json");
  EXPECT_EQ(assets.import_json("@rock.json"), record);

  assets.clear_assets();
  EXPECT_FALSE(sprites::exists(rock));
  EXPECT_EQ(sprites::width(assets.import_sprite("rock.png")), 8);
  EXPECT_NE(assets.import_json("rock.json"), record);

  ASSERT_TRUE(files::remove("rock.png"));
  EXPECT_EQ(assets.import_sprite("rock.png"), Sprite("spr_illusionary_error")) << "it has gone";
}

TEST_F(AssetManagerTest, what_is_missing_or_broken_shows_and_is_looked_for_again) {
  const Sprite error = "spr_illusionary_error";
  const struct {
    const char* path;
    Sprite sprite;
  } pictures[] = {{"", "spr_null"},     {"none.png", error}, {"broken.png", error}, {"broken.json", error},
                  {"poor.json", error}, {"@", error},        {"@snd_null", error},  {"@spr_key", "spr_key"}};
  for (const auto& [path, sprite] : pictures) EXPECT_EQ(assets.import_sprite(path), sprite) << path;
  EXPECT_EQ(assets.import_audio("broken.ogg"), Sound("snd_menu_error"));
  EXPECT_EQ(assets.import_audio(""), Sound("snd_null"));
  EXPECT_EQ(assets.import_json("broken.json"), assets.json_manager.error_asset);
  for (const char* path : {"", "none.json", "broken.json", "poor.json", "BLOOD.JSON", "rock.png"})
    EXPECT_FALSE(assets.import_particle(path)) << path;

  ASSERT_TRUE(files::write("broken.json", sprite_file));
  EXPECT_EQ(sprites::frames(assets.import_sprite("broken.json")), 2);
}

TEST_F(AssetManagerTest, files_tell_how_pictures_and_particles_are_used) {
  for (const char* asked : {"first", "again"}) {
    SpriteOptions options;
    const Sprite rock = assets.import_sprite("rock.json", options);
    EXPECT_EQ(sprites::width(rock), 4);
    EXPECT_EQ(sprites::origin_y(rock), 2);
    EXPECT_EQ(sprites::bounding_box(rock).right, 4) << "behind the last pixel";
    EXPECT_EQ(options.animation.speed, 12) << asked;
  }
  const ParticleLook& blood = assets.import_particle("blood.json").look();
  EXPECT_EQ(blood.shape, ParticleShape::snow);
  EXPECT_EQ(blood.yscale, 3);
  EXPECT_EQ(blood.colors[1], 128);
  EXPECT_TRUE(blood.along_motion);
}

TEST_F(AssetManagerTest, equal_masks_are_one) {
  const MaskDescription body{-6, -6, 5, 5};
  const Sprite mask = assets.import_mask(body);
  EXPECT_EQ(assets.import_mask(body), mask);
  EXPECT_EQ(sprites::bounding_box(mask).width(), 12);
  EXPECT_NE(assets.import_mask({-6, -6, 5, 4}), mask);
}

TEST_F(AssetManagerTest, owners_get_what_they_asked_for_by_the_end_of_the_frame) {
  const Value owner = Value::record();
  Instance &body = create<Instance>(0, 0), &leaving = create<Instance>(0, 0);
  assets.add_sprite_to_caching_queue("", owner, "look.none");
  EXPECT_EQ(struct_get_nested(owner, "look.none").asset(), Asset(Sprite("spr_null"))) << "at once";
  assets.add_sprite_to_caching_queue("rock.png", owner, "look.rock");
  assets.add_particle_to_caching_queue("blood.json", owner, "blood");
  for (Instance* instance : {&body, &leaving}) assets.add_mask_to_caching_queue({0, 0, 7, 7}, instance, "mask_index");
  EXPECT_FALSE(struct_get_nested(owner, "look.rock").defined());
  leaving.destroy();
  assets.clear_assets();
  assets.cache_assets();
  EXPECT_EQ(struct_get_nested(owner, "look.rock").asset(), Asset(assets.import_sprite("rock.png")));
  EXPECT_TRUE(assets.patricle_manager.of_number(struct_get_nested(owner, "blood").number()));
  EXPECT_EQ(body.box().width(), 8);
}

}  // namespace
