#include "runtime/sound.h"

#include "runtime/machine_fixture.h"

namespace {

class SoundTest : public MachineTest {};

constexpr Sound two_seconds = "snd_two_seconds", tune = "music_tune";

TEST_F(SoundTest, PlaysForExactlyItsLengthOfTheGamesClock) {
  const PlayingSound once = sound::play(two_seconds);
  const PlayingSound again = sound::play(two_seconds, {.pitch = 2});
  const PlayingSound late = sound::play(two_seconds, {.offset = 1.5});
  const PlayingSound looping = sound::play(tune, {.loop = true});
  const auto frames_of = [&](PlayingSound playing) {
    int frames = 0;
    while (sound::playing(playing)) ++frames, next_frame();
    return frames;
  };
  EXPECT_EQ(sound::length(two_seconds), 2);
  EXPECT_EQ(frames_of(late), 30);
  EXPECT_EQ(frames_of(again), 30);
  EXPECT_TRUE(sound::playing(two_seconds));
  EXPECT_EQ(frames_of(once), 60);
  EXPECT_FALSE(sound::playing(two_seconds));
  pass(1000);
  EXPECT_TRUE(sound::playing(looping));
  EXPECT_EQ(sound::name(looping), "music_tune");
  EXPECT_FALSE(sound::play(Sound::named("no such sound")));
}

TEST_F(SoundTest, PausingHoldsWhatPlaysAtThatMoment) {
  const PlayingSound before = sound::play(two_seconds);
  pass(60);
  sound::pause_all();
  const PlayingSound after = sound::play(tune);
  pass(200);
  EXPECT_TRUE(sound::playing(before));
  EXPECT_TRUE(sound::paused(before));
  EXPECT_FALSE(sound::paused(after));
  EXPECT_NEAR(sound::position(before), 1, 1e-9);
  sound::resume_all();
  pass(59);
  EXPECT_TRUE(sound::playing(before));
  pass(1);
  EXPECT_FALSE(sound::playing(before));
  sound::stop(tune);
  EXPECT_FALSE(sound::playing(after));
}

TEST_F(SoundTest, AFadeThatIsAskedForInEveryFrameArrives) {
  const PlayingSound playing = sound::play(tune, {.loop = true});
  for (int i = 0; i < 30; ++i) {
    EXPECT_GT(sound::gain(playing), 0);
    sound::set_gain(playing, 0, 500);
    next_frame();
  }
  EXPECT_EQ(sound::gain(playing), 0);
  EXPECT_TRUE(sound::playing(playing));

  // The gain of one that plays, of a sound and of a bus are three things.
  sound::set_bus_gain(Bus::music1, 0, 100);
  sound::set_gain(tune, 0.25);
  pass(6);
  EXPECT_EQ(sound::bus_gain(Bus::music1), 0);
  EXPECT_EQ(sound::gain(sound::play(tune)), 1);
  EXPECT_EQ(sound::gain(tune), 0.25);
}

TEST_F(SoundTest, EmittersTakeTheirSoundsAlong) {
  Emitter torch = Emitter::make(10, 20);
  const PlayingSound crackle = sound::play_on(torch, tune, {.loop = true});
  const PlayingSound shot = sound::play_at(0, 0, two_seconds);
  Emitter same = torch;
  torch.free();
  EXPECT_FALSE(sound::playing(crackle));
  EXPECT_TRUE(sound::playing(shot));
  EXPECT_FALSE(same);
  same.free();
  same.move(1, 1);
  EXPECT_FALSE(sound::play_on(same, tune));
  EXPECT_FALSE(sound::play_on(Emitter(), tune));
}

TEST_F(SoundTest, TheLeastImportantGivesWay) {
  const PlayingSound music = sound::play(tune, {.priority = 10});
  const PlayingSound step = sound::play(two_seconds, {.priority = 1});
  for (int i = 0; i < 126; ++i) ASSERT_TRUE(sound::play(two_seconds, {.priority = 5}));
  EXPECT_FALSE(sound::play(two_seconds, {.priority = 0}));
  EXPECT_TRUE(sound::playing(step));
  EXPECT_TRUE(sound::play(two_seconds, {.priority = 5}));
  EXPECT_FALSE(sound::playing(step));
  EXPECT_TRUE(sound::playing(music));
}

TEST_F(SoundTest, NoiseIsNoStream) {
  put("save/noise.ogg", "OggS" + std::string(5000, '\x93'));
  EXPECT_FALSE(sound::open_stream("noise.ogg"));
  EXPECT_FALSE(sound::open_stream("missing.ogg"));
  sound::free_stream(Sound());
  EXPECT_TRUE(sound::loaded(Bus::sound));
  EXPECT_FALSE(sound::loaded(Bus::voice));
  sound::load_in_background(Bus::voice);
  EXPECT_TRUE(sound::loaded(Bus::voice));
}

}  // namespace
