#pragma once

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/character/wall_object.h"
#include "newcore/floor.h"
#include "newcore/nested_records.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/test_world.h"

// A floor of the new core for characters whose files the tests change as they need them.
class LivingWorld : public TestWorld {
 protected:
  void SetUp() override { begin_on_floor(1200, 900); }
  void TearDown() override { end_on_floor(); }

  using Changes = std::vector<std::pair<std::string, Value>>;
  // Of the files that come with the game; "config.fov" and the like are changed.
  static CharacterObject& make(const std::string& kind, double x, double y, const Changes& changes = {}) {
    const Value file = json::parse(*files::read_text("characters/" + kind + ".json")).value;
    for (const auto& [member, value] : changes) struct_set_nested(file, member, value);
    const std::string path = write_as_test_file("characters/test", file);
    return create<CharacterObject>(x, y, 0, [&](CharacterObject& character) {
      character.config_file = path;
      character.name = kind;
    });
  }

  // Each under a name of its own: a file is read once in a room.
  static std::string write_as_test_file(const std::string& beginning, const Value& file) {
    static int number = 0;
    const std::string path = beginning + std::to_string(++number) + ".json";
    EXPECT_TRUE(files::write(path, json::write(file)));
    return path;
  }

  static WallObject& wall(double x, double y, double width, double height) {
    WallObject& wall = create<WallObject>(x, y);
    wall.image_xscale = width / 16;
    wall.image_yscale = height / 16;
    return wall;
  }

  static void pass(int frames) {
    while (frames-- > 0) frame();
  }
  static bool is(CharacterObject& character, const AbstractState& state) {
    return character.body()->state_machine.is_state(&state);
  }
};
