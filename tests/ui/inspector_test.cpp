#include <gtest/gtest.h>

#include "core/program/gamecontroller_object.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "runtime/quiet_machine.h"

namespace {

// A level with nothing but a cursor and what the test puts under it.
class InspectorTest : public testing::Test {
 protected:
  void SetUp() override {
    begin_in_empty_room();
    create<GamecontrollerObject>(0, 0);
    level = &create<ControllerObject>(0, 0);
    cursor = &create<CursorObject>(100, 100);
  }
  void TearDown() override { program::finish(); }

  std::vector<std::string> names_under_cursor() {
    level->hud.inspector_array.clear();
    cursor->end_step();
    std::vector<std::string> names;
    for (const auto& [depth, name] : level->hud.inspector_array) names.push_back(name);
    return names;
  }

  ControllerObject* level;
  CursorObject* cursor;
};

TEST_F(InspectorTest, names_things_by_their_type_their_state_and_their_own_words) {
  const struct {
    const char* type;
    const char* variable;
    Value value;
    std::vector<std::string> names;
  } cases[] = {
      {"obj_monster_howling", "", {}, {"Howling"}},
      {"ent_door", "e_door_key", 0, {"Door"}},
      {"ent_door", "e_door_key", 1, {"Steel door"}},
      {"ent_door", "e_door_key", 4, {"Locked door"}},
      {"obj_corpse", "soul_term", false, {}},
      {"obj_corpse", "soul_term", true, {"Soul"}},
      {"obj_key", "e_inspector", "", {"Key"}},
      {"obj_key", "e_inspector", "My precious", {"My precious"}},
      {"obj_key", "e_inspector", "#8", {"Brass key"}},
      {"obj_key", "e_inspector", "#x", {"MISSINGNO"}},
      {"obj_solidwall", "", {}, {}},
  };
  for (const auto& [type, variable, value, names] : cases) {
    Instance& thing = create(*ObjectType::named(type), 100, 100);
    if (*variable) thing.set(variable, value);
    EXPECT_EQ(names_under_cursor(), names) << type << " with " << variable << " " << value.text();
    thing.remove();
  }
}

}  // namespace
