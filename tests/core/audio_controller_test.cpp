#include "core/audio_controller.h"

#include <gtest/gtest.h>

#include "core/level_music.h"
#include "runtime/test_world.h"

namespace {

class AudioControllerTest : public TestWorld {
 protected:
  void TearDown() override {
    audio_controller().clear();
    TestWorld::TearDown();
  }
};

TEST_F(AudioControllerTest, loops_end_with_their_owners) {
  AudioController& audio = audio_controller();
  Instance* const owners[] = {&create(Instance::type(), 0, 0), &create(Instance::type(), 0, 0),
                              &create(Instance::type(), 0, 0)};
  PlayingSound sounds[3];
  for (int i = 0; i < 3; ++i) {
    sounds[i] = sound::play("music_menu", {.loop = true});
    audio.add_ambient_instance(*owners[i], sounds[i]);
  }
  audio.progress();
  owners[0]->destroy();
  switch_off(*owners[1]);
  EXPECT_TRUE(sound::playing(sounds[0]));
  audio.progress();
  EXPECT_FALSE(sound::playing(sounds[0]));
  EXPECT_FALSE(sound::playing(sounds[1]));
  EXPECT_TRUE(sound::playing(sounds[2]));
}

TEST_F(AudioControllerTest, emitters_end_with_the_room) {
  Emitter freed = Emitter::make(0, 0), forgotten = Emitter::make(0, 0);
  const PlayingSound loop = sound::play_on(forgotten, "music_menu", {.loop = true});
  audio_controller().add_emitter(freed);
  audio_controller().add_emitter(forgotten);
  freed.free();
  audio_controller().clear();
  EXPECT_FALSE(forgotten);
  EXPECT_FALSE(sound::playing(loop));
}

TEST_F(AudioControllerTest, music_stops_but_for_the_gift) {
  const Sound music[] = {"music_menu", "music_lost", "music_theme", "music_arc12_cbtRed", "music_arcL_end"};
  for (const Sound track : music) sound::play(track, {.loop = true});
  sound::play("music_gift", {.loop = true});
  const PlayingSound own = sound::play("snd_menu_typing", {.loop = true});
  set_level_music(own);
  game_music_stop();
  for (const Sound track : music) EXPECT_FALSE(sound::playing(track)) << track.name();
  EXPECT_FALSE(sound::playing(own));
  EXPECT_TRUE(sound::playing("music_gift"));
  EXPECT_EQ(global::level_music_current, -1);
}

}  // namespace
