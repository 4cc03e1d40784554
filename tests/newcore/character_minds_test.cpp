#include "newcore/combat/projectile_object.h"
#include "newcore/game_controller.h"
#include "newcore/living_world.h"
#include "runtime/collision.h"

namespace {

class CharacterMindsTest : public LivingWorld {
 protected:
  const Value foe_of_all = Value::record({{"seekers", -1}});
};

TEST_F(CharacterMindsTest, sight_ends_at_its_angle_its_reach_and_at_what_is_as_high_as_the_eyes) {
  CharacterObject& watcher = make("biter", 400, 400, {{"config.fov", 45}, {"config.sight_distance", 240}});
  CharacterObject& other = make("seeker", 500, 400);
  const auto sees = [&](double distance, double direction) {
    other.x = 400 + offset_x(distance, direction);
    other.y = 400 + offset_y(distance, direction);
    return watcher.body()->ai.find_instance_in_fov(&other);
  };
  EXPECT_TRUE(sees(100, 44.9));
  EXPECT_FALSE(sees(100, 46));
  EXPECT_TRUE(sees(240, 0));
  EXPECT_FALSE(sees(241, 0));

  WallObject& between = wall(440, 380, 16, 40);
  EXPECT_FALSE(sees(100, 0));
  between.height = 1;
  EXPECT_TRUE(sees(100, 0)) << "over a low wall";
  between.remove();
  CharacterObject& in_the_way = make("coward", 450, 400);
  EXPECT_FALSE(sees(100, 0));
  in_the_way.get_damage({.physical = 100}, nullptr);
  EXPECT_TRUE(sees(100, 0)) << "over the dead";
}

TEST_F(CharacterMindsTest, a_foe_hunts_and_strikes_when_its_jaws_close) {
  CharacterObject& prey = make("seeker", 500, 400, {{"config.health_regain_speed", 0}});
  CharacterObject& hunter = make("biter", 400, 400, {{"config.fov", 180}, {"config.cruelty", 1}});
  const CharacterStateAggression& hunt = hunter.body()->state.aggression;
  int strikes = 0;
  for (int i = 0; i < 600 && strikes < 2; ++i) {
    const double before = prey.wounds;
    frame();
    if (prey.wounds == before) continue;
    ++strikes;
    EXPECT_TRUE(hunter.body()->sprite_manager.has_entered(5)) << "the frame that its file names";
    EXPECT_LE(distance_between(prey.x, prey.y, hunter.x, hunter.y), 30);
    EXPECT_GT(hunt.melee_attack_timer.timer, 0) << "it waits before the next bite";
  }
  EXPECT_EQ(strikes, 2);
  EXPECT_TRUE(is(hunter, hunt));

  prey.x = 1100, prey.y = 860;  // out of sight, and forgotten five seconds later
  pass(250);
  EXPECT_TRUE(is(hunter, hunt));
  pass(400);
  EXPECT_TRUE(is(hunter, hunter.body()->state.idle));
}

TEST_F(CharacterMindsTest, a_quick_bite_at_thirty_frames_a_second_misses_none_of_its_own) {
  const CharacterAnimation bite{.images = std::vector<double>(5), .speed = 0.9};
  CharacterSprite& sprite = make("biter", 400, 400).body()->sprite_manager;
  sprite.set_animation(bite, true);
  std::string entered;
  for (int update = 0; update < 6; ++update) {
    sprite.play_animation(true, 2);
    for (int frame = 0; frame < 5; ++frame)
      if (sprite.has_entered(frame)) entered += std::to_string(frame);
  }
  EXPECT_EQ(entered, "1230412304");
}

TEST_F(CharacterMindsTest, a_shot_needs_a_free_line) {
  CharacterObject& prey = make("seeker", 500, 400);
  CharacterObject& hunter = make("spitter", 400, 400);
  WallObject& between = wall(440, 300, 16, 200);
  const auto shoots = [&] {
    CharacterStateAggression& hunt = hunter.body()->state.aggression;
    hunt.set_attacking_target(prey);
    hunter.body()->state_machine.set_state(&hunt, true, false);
    for (int i = 0; i < 60; ++i) frame();
    return exists<ProjectileObject>();
  };
  EXPECT_FALSE(shoots());
  EXPECT_FALSE(hunter.body()->state.aggression.range_attack_timer.is_finished()) << "the try costs as much as a shot";
  between.height = 1;
  hunter.body()->state.aggression.range_attack_timer.stop_timer();
  EXPECT_TRUE(shoots());
}

TEST_F(CharacterMindsTest, a_coward_cowers_and_calms_down_eight_seconds_after_the_last_sight) {
  CharacterObject& foe = make("companion", 500, 400, {{"config.group", "hunters"}});
  CharacterObject& coward = make("coward", 400, 400);
  pass(62);
  ASSERT_TRUE(is(coward, coward.body()->state.scared));
  pass(600);
  EXPECT_TRUE(is(coward, coward.body()->state.scared)) << "it is still there";
  EXPECT_EQ(coward.x, 400);
  foe.remove();
  pass(400);
  EXPECT_TRUE(is(coward, coward.body()->state.scared));
  pass(90);
  EXPECT_TRUE(is(coward, coward.body()->state.idle));
}

TEST_F(CharacterMindsTest, a_friend_follows_through_a_doorway_and_stays_when_its_leader_does) {
  wall(500, 0, 16, 380);
  wall(500, 430, 16, 470);
  CharacterObject& leader = make("seeker", 440, 400);
  CharacterObject& companion = make("companion", 400, 400);
  pass(62);
  ASSERT_TRUE(is(companion, companion.body()->state.following));
  PlayerController& players = new_core().player_controller;
  players.set_player_character_by_id(0, &leader);
  for (int i = 0; i < 150; ++i) {
    players.move_player(1, 0);
    frame();
  }
  pass(60);
  EXPECT_GT(companion.x, 520);
  EXPECT_LT(collision::gap(leader, companion), 33);
  const double x = companion.x;
  pass(60);
  EXPECT_EQ(companion.x, x);

  leader.x = 60, leader.y = 60;
  pass(250);
  EXPECT_TRUE(is(companion, companion.body()->state.following));
  pass(60);
  EXPECT_TRUE(is(companion, companion.body()->state.idle)) << "it has forgotten whom it can't see";
}

TEST_F(CharacterMindsTest, whoever_hears_a_noise_turns_round) {
  CharacterObject& near = make("seeker", 400, 400, {{"config.curiosity", 100}});
  CharacterObject& far = make("seeker", 400, 301, {{"config.curiosity", 100}});
  make_noise(400, 400, 99);
  EXPECT_EQ(near.direction, 0) << "its own noise";
  EXPECT_EQ(far.direction, 270);
  make_noise(300, 400, 100);
  EXPECT_EQ(near.direction, 180);
  EXPECT_EQ(far.direction, 270) << "too far away";
}

TEST_F(CharacterMindsTest, a_character_without_a_good_file_leaves) {
  const auto with_file = [](const char* path) -> CharacterObject& {
    CharacterObject& character = create<CharacterObject>(300, 300);
    character.config_file = path;  // as rooms and maps set it, after the thing itself
    return character;
  };
  ASSERT_TRUE(files::write("characters/poor.json", R"({"config":{}})"));
  CharacterObject& good = with_file("characters/seeker.json");
  CharacterObject &missing = with_file("characters/nobody.json"), &poor = with_file("characters/poor.json"),
                  &none = with_file("");
  frame();
  EXPECT_TRUE(good.active());
  EXPECT_EQ(count<CharacterObject>(), 1);
  (void)missing, (void)poor, (void)none;
}

}  // namespace
