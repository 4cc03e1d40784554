#include <cmath>

#include "newcore/game_controller.h"
#include "newcore/living_world.h"
#include "runtime/collision.h"

namespace {

class LeadingTest : public LivingWorld {
 protected:
  static PlayerController& players() { return new_core().player_controller; }
};

TEST_F(LeadingTest, a_body_slides_along_what_it_walks_into_at_a_slant) {
  CharacterObject& hero = make("seeker", 300, 300);
  players().set_player_character_by_id(0, &hero);
  const auto lead = [&](double across, double down, int frames) {
    const Position from{hero.x, hero.y};
    for (int i = 0; i < frames; ++i) {
      players().move_player(across, down);
      frame();
    }
    return Position{hero.x - from.x, hero.y - from.y};
  };
  const Position slant = lead(1, 1, 60);
  EXPECT_NEAR(std::hypot(slant.x, slant.y), 60, 0.5) << "no faster than straight on";
  wall(400, 100, 16, 600);
  hero.x = 380;
  const Position along = lead(1, -1, 60);
  EXPECT_LT(along.y, -30);
  EXPECT_LE(hero.x, 394);
  EXPECT_FALSE(collision::at<WallObject>(hero, hero.x, hero.y));
}

TEST_F(LeadingTest, a_slot_knows_whether_its_character_can_be_led) {
  CharacterObject &hero = make("seeker", 300, 300), &other = make("coward", 500, 300);
  players().set_player_character(7, "seeker");
  EXPECT_EQ(players().get_player_character(3), &hero) << "there are four";
  players().set_player_character(-1, "seeker");
  players().reset_player_character(3);
  players().set_player_character(0, "coward");
  EXPECT_TRUE(is(other, other.body()->state.controlled));
  EXPECT_TRUE(is(hero, hero.body()->state.idle));
  other.get_damage({.physical = 100}, nullptr);
  EXPECT_EQ(players().get_player_character(), &other);
  EXPECT_FALSE(players().player_is_reachable());
  players().set_player_character(0, "nobody");
  EXPECT_EQ(players().get_player_character(), nullptr);
}

TEST_F(LeadingTest, whoever_comes_back_finds_everybody_as_they_were_left) {
  SaveSystem memory;
  memory.load_level();
  CharacterObject& wounded = make("seeker", 300, 300);
  wounded.wounds = 42;
  wounded.direction = 90;
  make("biter", 500, 300).get_damage({.toxic = 100}, nullptr);
  make("coward", 700, 300);
  memory.save_level();
  memory.load_level();
  for (const int visit : {1, 2}) {
    std::vector<std::string> names;
    for (CharacterObject& character : all<CharacterObject>()) names.push_back(character.name);
    EXPECT_EQ(names, (std::vector<std::string>{"coward", "biter", "seeker"})) << "the first stays the first, visit " << visit;
    const CharacterObject& seeker = *nearest<CharacterObject>(300, 300);
    EXPECT_EQ(seeker.wounds, 42);
    EXPECT_EQ(seeker.direction, 90);
    CharacterObject& dead = *nearest<CharacterObject>(500, 300);
    EXPECT_TRUE(is(dead, dead.body()->state.dead_toxins));
    EXPECT_EQ(dead.body()->sprite_manager.current_frame, 7) << "it doesn't die again";
    memory.save_level();
    memory.load_level();
  }
}

TEST_F(LeadingTest, a_new_unit_begins_as_its_rooms_were_made) {
  GameController& core = new_core();
  for (const bool new_unit : {false, true}) {
    core.save_system.load_level();
    make("seeker", 300, 300);
    core.save_system.save_level();
    core.level_controller.set_changelevel("rm_elsewhere", "", new_unit);
    core.level_controller.start_level();  // there
    for (CharacterObject& character : all<CharacterObject>()) character.remove();
    core.save_system.load_level();
    EXPECT_EQ(count<CharacterObject>(), new_unit ? 0 : 1);
    for (CharacterObject& character : all<CharacterObject>()) character.remove();
  }
}

}  // namespace
