#include "runtime/test_world.h"
#include "text/credits.h"
#include "world/levelflow/credits.h"

using CreditsTest = TestWorld;

// Everybody in them is thanked.
TEST_F(CreditsTest, TheMusicLastsAsLongAsTheRollOfEachLanguage) {
  const double music = sound::length("music_credits") + sound::length("music_credits2");
  for (const std::string& roll : text::credits_lang()) {
    const double thanks = Credits::seconds_until_thanks(roll);
    EXPECT_GT(thanks, 300);
    EXPECT_LT(thanks + 5, music) << "there is no time to read the last line";
  }
}
