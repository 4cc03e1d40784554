#include "newcore/game_controller.h"
#include "newcore/living_world.h"
#include "newcore/render/blood_splatter_object.h"

namespace {

class CharacterDamageTest : public LivingWorld {};

TEST_F(CharacterDamageTest, the_blow_decides_how_somebody_dies) {
  enum Death { none, wounds, toxins, sanity, gibbed };
  const struct {
    double wounds_left;
    CharacterDamage damage;
    Death death;
  } cases[] = {{10, {.physical = 41}, gibbed},
               {10, {.physical = 40}, wounds},
               {10, {.physical = 9.9}, none},
               {10, {.physical = 10, .toxic = 100}, wounds},
               {10, {.mental = 100, .toxic = 100}, toxins},
               {10, {.mental = 100}, sanity}};
  for (const auto& one : cases) {
    CharacterObject& victim = make("seeker", 300, 300);
    victim.wounds = one.wounds_left;
    victim.get_damage(one.damage, nullptr);
    const CharacterStates& state = victim.body()->state;
    const AbstractState* const deaths[] = {&state.idle, &state.dead_wounds, &state.dead_toxins, &state.dead_sanity,
                                           &state.dead_gibbed};
    EXPECT_TRUE(is(victim, *deaths[one.death])) << one.damage.physical << ' ' << one.damage.mental << ' ' << one.damage.toxic;
    EXPECT_EQ(victim.solid, one.death == none) << "nobody stumbles over the dead";
    victim.remove();
  }
}

TEST_F(CharacterDamageTest, resistance_counts_before_the_rounding) {
  const struct {
    double armor, damage, left;
  } cases[] = {{0, 7.9, 93}, {1, 7, 97}, {1, 8, 96}, {0, 0.9, 100}};
  for (const auto& [armor, damage, left] : cases) {
    CharacterObject& victim = make("seeker", 300, 300, {{"config.armor", armor}, {"config.health_regain_speed", 0}});
    victim.get_damage({.physical = damage}, nullptr);
    EXPECT_EQ(victim.wounds, left) << damage;
    victim.remove();
  }
}

TEST_F(CharacterDamageTest, the_dead_neither_bleed_nor_heal_until_they_rise) {
  CharacterObject& victim = make("seeker", 300, 300);
  victim.get_damage({.physical = 100}, nullptr);
  pass(80);
  EXPECT_EQ(count<BloodSplatterObject>(), 0) << "all of it has landed";
  victim.get_damage({.physical = 5}, nullptr);
  EXPECT_EQ(count<BloodSplatterObject>(), 0);
  EXPECT_EQ(victim.wounds, 0);
  victim.revive_character();
  EXPECT_TRUE(is(victim, victim.body()->state.idle));
  EXPECT_TRUE(victim.solid);
  EXPECT_EQ(victim.wounds, 100);
}

TEST_F(CharacterDamageTest, a_hit_turns_characters_on_the_one_who_dealt_it_or_frightens_them) {
  CharacterObject& attacker = make("seeker", 340, 300);
  const auto after_hit = [&](const Changes& changes, const CharacterDamage& damage, CharacterObject* by) -> CharacterObject& {
    CharacterObject& victim = make("biter", 300, 300, changes);
    victim.get_damage(damage, by);
    return victim;
  };
  CharacterObject& calm = after_hit({{"config.aggression", 0}}, {.physical = 1}, &attacker);
  EXPECT_TRUE(is(calm, calm.body()->state.aggression));
  CharacterObject& unseen = after_hit({{"config.aggression", 0}}, {.physical = 1}, nullptr);
  EXPECT_TRUE(is(unseen, unseen.body()->state.idle));
  CharacterObject& timid = after_hit({{"config.aggression", -1}}, {.physical = 1}, nullptr);
  EXPECT_TRUE(is(timid, timid.body()->state.scared));
  CharacterObject& broken = after_hit({{"config.fearfulness", 100}}, {.mental = 85}, &attacker);
  EXPECT_TRUE(is(broken, broken.body()->state.scared));
  CharacterObject& stunned = after_hit({}, {.physical = 1, .stun_chance = 100, .stun_duration = 0.5}, &attacker);
  EXPECT_TRUE(is(stunned, stunned.body()->state.stunned)) << "too dazed to be angry";
  pass(31);
  EXPECT_TRUE(is(stunned, stunned.body()->state.idle));
}

TEST_F(CharacterDamageTest, a_stunned_player_keeps_the_character_but_cannot_lead_it) {
  CharacterObject& hero = make("seeker", 300, 300);
  PlayerController& players = new_core().player_controller;
  players.set_player_character_by_id(0, &hero);
  hero.get_damage({.stun_chance = 100, .stun_duration = 1}, nullptr);
  EXPECT_TRUE(is(hero, hero.body()->state.controlled));
  EXPECT_TRUE(players.player_is_stunned());
  players.move_player(1, 0);
  EXPECT_EQ(hero.x, 300);
  pass(61);
  players.move_player(1, 0);
  EXPECT_GT(hero.x, 300);
}

}  // namespace
