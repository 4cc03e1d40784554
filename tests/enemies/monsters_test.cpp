#include <gtest/gtest.h>

#include "console/globals_cheats.h"
#include "core/globals_game.h"
#include "core/read_only_constants.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_damage.h"
#include "enemies/monster_lost_object.h"
#include "enemies/monster_phantom_object.h"
#include "level/globals_gamemode.h"
#include "player/player_object.h"
#include "runtime/sprites.h"
#include "runtime/test_world.h"

namespace {

struct Monsters : TestWorld {
  void TearDown() override {
    global::difficulty = 2;
    global::gamemode_deathrun = 0;
    global::cheat_godmode = false;
    TestWorld::TearDown();
  }
};

// The names of their pictures are put together while the game runs.
TEST_F(Monsters, HaveAllTheirPictures) {
  for (const ObjectType* type : ObjectType::all()) {
    if (!type->is(EnemyObject::type()) || type->name().find("obj_monster") != 0) continue;
    const auto& monster = static_cast<EnemyObject&>(create(*type, 100, 100));
    const bool lies = type->name() == "obj_monster_lost", vanishes = monster.is<MonsterPhantomObject>();
    for (std::size_t row = 0; row < monster.spr.size(); ++row)
      for (const Sprite cell : monster.spr[row]) {
        const bool needed = row < 4 ? !lies : row == 4 ? !vanishes : row == 5 && monster.kind.attack;
        EXPECT_EQ(sprites::exists(cell), needed || cell) << type->name() << ", row " << row;
      }
  }
}

TEST_F(Monsters, LiveByTheFiguresThatMapsRead) {
  using namespace monster_kinds;
  const std::pair<std::string, const MonsterKind*> hunters[] = {
      {"WANDERING", &wandering}, {"HOWLING", &howling}, {"HORROR", &horror}, {"IMPENDENT", &impendent},
      {"FLYING_WRAITH", &flyingwraith}, {"WRAITH", &wraith}, {"NIGHTMARE", &nightmare}, {"NIGHTMARISH", &nightmarish}};
  build_read_only_constants();
  for (const auto& [name, kind] : hunters) {
    const auto read = [&](const char* figure) {
      return global::read_only_constants.as_record()->get("MONSTER_" + name + figure).number();
    };
    EXPECT_EQ(read("_HP"), kind->health) << name;
    EXPECT_EQ(read("_VIEW_DISTANCE"), kind->sight) << name;
    EXPECT_EQ(read("_FORGET_TIME"), kind->forget) << name;
    EXPECT_EQ(read("_SPEED"), kind->speed) << name;
  }
}

TEST_F(Monsters, HurtByDifficultyAndLaps) {
  const int by_difficulty[] = {3, 6, 13, 26, 52};  // 3.25, and 6.5 to the even neighbour
  for (int difficulty = 0; difficulty < 5; ++difficulty) {
    global::difficulty = difficulty;
    EXPECT_EQ(monster_damage_to_deal(13), by_difficulty[difficulty]);
  }
  global::difficulty = 2;
  global::gamemode_deathrun = 1;
  EXPECT_EQ(monster_damage_to_deal(13), 23);
  global::cheat_godmode = true;
  EXPECT_EQ(monster_damage_to_deal(13), 0);
}

TEST_F(Monsters, LeadTheirShotsOnTheHardestDifficulties) {
  const auto& monster = create<EnemyObject>(100, 100);
  auto& player = create<PlayerObject>(200, 100);
  player.direction = 90;  // across the line of fire
  const struct {
    int difficulty;
    double walked, shot_step, aim;
  } cases[] = {{2, 1, 2, 0}, {3, 0, 2, 0}, {3, 1, 2, 30}, {4, 1, 2, 30}, {4, 3, 2, 0}, {4, 1, 0, 0}};
  for (const auto& one : cases) {
    global::difficulty = one.difficulty;
    player.spd = one.walked;
    player.yprevious = player.y + one.walked;
    EXPECT_NEAR(monster.monster_projectile_predict(one.shot_step), one.aim, 1e-9)
        << "difficulty " << one.difficulty << ", walked " << one.walked << ", shot " << one.shot_step;
  }
}

// The ring from which phantoms come lies wholly outside such a room.
TEST_F(Monsters, SendTheirPhantomsInRoomsOfAnySize) {
  room::resize(100, 100);
  create<PlayerObject>(50, 50);
  auto& lost = create<MonsterLostObject>(70, 50);
  for (int i = 0; i < 60; ++i) lost.step();
  const auto* phantom = first<MonsterPhantomObject>();
  ASSERT_TRUE(phantom);
  EXPECT_TRUE(phantom->x > 0 && phantom->x < 100 && phantom->y > 0 && phantom->y < 100)
      << phantom->x << ", " << phantom->y;
}

}  // namespace
