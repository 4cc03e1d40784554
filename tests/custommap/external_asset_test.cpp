#include <gtest/gtest.h>

#include "core/level_music.h"
#include "core/preferences.h"
#include "core/program/game.h"
#include "core/program/gamecontroller_object.h"
#include "entities/assets/external_asset_audio.h"
#include "entities/assets/external_asset_sprite.h"
#include "entities/data/destroyer_entity.h"
#include "entities/motion/trigger_object.h"
#include "level/globals_level.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/quiet_machine.h"

namespace {

class ExternalAssetTest : public testing::Test {
 protected:
  void SetUp() override {
    std::filesystem::remove_all(quiet_machine().save_folder);
    program::begin(the_game(), quiet_machine(), {});
    owner = &create<Instance>(30, 40);
    const Sprite white = files_of_entities().get_basic_sprite(":6:4:");
    ASSERT_TRUE(sprites::save_strip(white, "sprites/rock.png"));
    ASSERT_TRUE(sprites::save_strip(white, "sprites/spr_key.png"));
    ASSERT_TRUE(sprites::save_strip(white, "sprites/other/rock.png"));
    ASSERT_TRUE(files::write("sprites/damaged.png", "no picture"));
    ASSERT_TRUE(files::copy("sounds/snd_menu_select.ogg", "sound/bell.ogg"));
  }
  void TearDown() override { program::finish(); }

  static EntitiesRawAssetController& files_of_entities() { return *gamecontroller()->entities_raw_asset_controller; }
  static int times_logged(std::string_view text) {
    int times = 0;
    for (std::size_t at = 0; (at = debug::text().find(text, at)) != std::string::npos; ++at) ++times;
    return times;
  }

  Instance* owner;
};

TEST_F(ExternalAssetTest, a_file_comes_before_the_games_own_picture) {
  ExternalAssetSprite sprite(*owner);
  EXPECT_EQ(sprite.cache("spr_key", ""), "spr_key");
  EXPECT_EQ(sprites::width(sprite.index()), 6);
  EXPECT_EQ(sprite.cache("spr_player", ""), "spr_null") << "there is none";
  EXPECT_EQ(sprite.cache("spr_gamelogo", ""), "spr_gamelogo");
  EXPECT_EQ(sprite.index(), Sprite("spr_gamelogo"));
}

TEST_F(ExternalAssetTest, users_share_a_file_that_they_ask_for_alike) {
  ExternalAssetSprite one(*owner), same(*owner), other(*owner);
  other.setup({.frames = 2});
  for (ExternalAssetSprite* sprite : {&one, &same, &other}) sprite->cache("rock", "");
  EXPECT_EQ(one.index(), same.index());
  EXPECT_EQ(sprites::width(other.index()), 3);
  EXPECT_EQ(sprites::width(one.index()), 6);
  files_of_entities().clear_all_assets();
  EXPECT_FALSE(sprites::exists(one.index()));
}

TEST_F(ExternalAssetTest, a_missing_file_is_told_of_once) {
  ExternalAssetSprite sprite(*owner);
  std::string name = "nowhere";
  for (int frame = 0; frame < 3; ++frame) name = sprite.draw_precache(name, "", 0, 0, 0);
  EXPECT_EQ(name, "spr_null");
  EXPECT_EQ(times_logged("ERROR! File \"sprites/nowhere.png\" not found for instance in position: x 30, y 40"), 1);

  EXPECT_EQ(sprite.cache("damaged", ""), "damaged");
  EXPECT_FALSE(sprite.index());
}

TEST_F(ExternalAssetTest, plain_rectangles_are_named_by_their_size) {
  struct {
    const char* name;
    double width, height;
  } const cases[] = {{":16:32:", 16, 32}, {":8:", 8, 1},   {"::24:", 1, 24}, {":w16:h9px:", 16, 9},
                     {":a:b:", 1, 1},     {"::", 1, 1},    {":", 1, 1},      {":0:0:", 1, 1}};
  for (const auto& one : cases) {
    ExternalAssetSprite sprite(*owner);
    EXPECT_EQ(sprite.cache(one.name, ""), one.name);
    EXPECT_EQ(sprites::width(sprite.index()), one.width) << one.name;
    EXPECT_EQ(sprites::height(sprite.index()), one.height) << one.name;
  }
  ExternalAssetAudio audio(*owner);
  EXPECT_EQ(audio.play_precache(":1:2:", "", {}), "snd_null");
  EXPECT_EQ(times_logged("basic audio assets are not supported"), 1);
}

TEST_F(ExternalAssetTest, sounds_fade_while_they_are_asked_to) {
  ExternalAssetAudio audio(*owner);
  EXPECT_EQ(audio.play_precache("", "", {}), "");
  EXPECT_FALSE(audio.index());
  global::config_sound = 0.25;
  audio.play_precache("bell", "", {.loop = true, .on_emitter = true});
  audio.setup(0, 5, 5);
  EXPECT_EQ(sound::gain(audio.index()), 0.25);

  int frames = 0;
  for (; audio.audio_instance && frames < 100; ++frames) {
    audio.stop(500);
    next_frame();
  }
  EXPECT_NEAR(frames, 31, 1);
  audio.play_precache("bell", "", {.loop = true});
  const PlayingSound playing = audio.audio_instance;
  audio.clear();
  EXPECT_FALSE(sound::playing(playing));
}

// The bell of the map that comes with the game is a trigger's. A destroyer may leave with its sound.
TEST_F(ExternalAssetTest, an_entitys_own_sound_is_as_loud_as_the_player_wants) {
  global::config_sound = 0.25;
  ASSERT_TRUE(files::copy("sounds/snd_menu_select.ogg", "sound/knock.ogg"));
  create<TriggerObject>(0, 0, 0, [](TriggerObject& made) { made.e_sound = "bell"; }).entity_activate();
  create<DestroyerEntity>(0, 0, 0, [](DestroyerEntity& made) {
    made.e_sound = "knock";
    made.e_activated = made.e_destroy_self = true;
  });
  next_frame();
  EXPECT_FALSE(exists<DestroyerEntity>());
  for (const char* file : {"sound/bell.ogg", "sound/knock.ogg"})
    EXPECT_EQ(sound::gain(files_of_entities().get_audio(file)), 0.25) << file;
}

TEST_F(ExternalAssetTest, music_takes_the_place_of_the_levels) {
  const PlayingSound before = sound::play("music_menu");
  set_level_music(before);
  ExternalAssetAudio audio(*owner);
  audio.play_precache("bell", "", {.kind = 1});
  EXPECT_FALSE(sound::playing(before));
  EXPECT_EQ(level_music_playing(), audio.audio_instance);
  EXPECT_FALSE(global::level_music);
}

}  // namespace
