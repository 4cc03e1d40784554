#include "player/melee_projectile_object.h"
#include "runtime/test_world.h"
#include "world/props/illusionary_candle_object.h"
#include "world/props/illusionary_lamp_white_f_object.h"

using PropLights = TestWorld;

// A shot ends at the lamp that it breaks and flies on through a broken one; a blow goes on anyway.
TEST_F(PropLights, BreakOnceAndStopTheShotThatBrokeThem) {
  auto& first = create<IllusionaryLampWhiteFObject>(50, 50);
  auto& second = create<IllusionaryLampWhiteFObject>(250, 50);
  auto& shot = create<WeaponProjectileObject>(0, 0);
  auto& late_shot = create<WeaponProjectileObject>(0, 0);
  auto& blow = create<MeleeProjectileObject>(0, 0);
  first.take(shot);
  first.take(late_shot);
  second.take(blow);
  EXPECT_TRUE(shot.collied);
  EXPECT_FALSE(late_shot.collied);
  EXPECT_FALSE(blow.collied);
  EXPECT_TRUE(first.bulb->is_destroyed && second.bulb->is_destroyed);
}

// The last picture of a candle is the one without a flame.
TEST_F(PropLights, FlamesGoOutAndAreLitAgain) {
  auto& candle = create<IllusionaryCandleObject>(50, 50);
  const auto burns = [&] { return candle.image_index < candle.flame->frame_number; };
  for (int i = 0; i < 120; ++i) {
    frame();
    ASSERT_TRUE(burns());
  }
  EXPECT_TRUE(sound::playing(candle.flame->crackle.playing()));
  EXPECT_TRUE(candle.flame->destroy_once());
  EXPECT_FALSE(candle.flame->destroy_once());
  frame();
  EXPECT_FALSE(burns() || sound::playing(candle.flame->crackle.playing()));
  candle.flame->light_up();
  frame();
  EXPECT_TRUE(burns() && sound::playing(candle.flame->crackle.playing()));
}
