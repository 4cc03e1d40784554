// What entities with pictures, texts and bodies share.
#include <gtest/gtest.h>

#include "core/preferences.h"
#include "entities/core/picture_entity.h"
#include "entities/core/slot_flags.h"
#include "entities/core/text_files.h"
#include "entities/targets.h"
#include "runtime/collision.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/test_world.h"
#include "world/walls/walls.h"

namespace {

class Statue : public PictureEntity {
  OBJECT(Statue, "test_statue", PictureEntity)
  SHARED_FIELDS(picture, shadow, solidity, drawing_depth)

  void step() override { take_shape(); }
};

using EntitySupportTest = TestWorld;

TEST_F(EntitySupportTest, a_body_follows_its_owner) {
  Statue& statue = create<Statue>(50, 60, 0);
  statue.set("e_mask", "spr_whitepixel");
  statue.set("e_solid_type", 1);
  statue.set("e_depth", 7);
  frame();
  CyclerwallObject* wall = first<CyclerwallObject>();
  ASSERT_TRUE(wall);
  statue.x = 90;
  statue.e_solid_type = 2;
  frame();
  EXPECT_EQ(first<CyclerwallObject>(), wall) << "a wall keeps its kind";
  EXPECT_TRUE(collision::point<CyclerwallObject>(90.5, 60.5));
  EXPECT_EQ(wall->depth, 6);
  EXPECT_EQ(wall->e_temp_owner.instance(), &statue);

  statue.e_solid_type = 0;
  frame();
  EXPECT_FALSE(exists<CyclerwallObject>());
  statue.e_solid_type = 2;
  frame();
  EXPECT_TRUE(exists<CyclerwallSolidObject>());
  statue.destroy();
  EXPECT_FALSE(exists<CyclerwallSolidObject>());
}

TEST_F(EntitySupportTest, shapes_and_shadows) {
  Statue& statue = create<Statue>(0, 0, 0);
  statue.e_mask = "spr_of_nobody";
  frame();
  EXPECT_EQ(statue.e_mask, "spr_null") << "told of once";
  EXPECT_NE(debug::text().find("ERROR! File \"sprites/spr_of_nobody.png\" not found for test_statue"),
            std::string::npos);
  statue.e_mask = "";
  frame();
  EXPECT_EQ(statue.mask_index(), Sprite("spr_null"));

  EXPECT_FALSE(statue.thrown_shadow().sprite);
  statue.e_shadow = true;
  statue.e_sprite.image = 3;
  statue.e_sprite.name = "spr_whitepixel";
  frame();
  EXPECT_EQ(statue.thrown_shadow().sprite, Sprite("spr_whitepixel"));
  EXPECT_EQ(statue.thrown_shadow().frame, 3);
}

TEST_F(EntitySupportTest, texts_in_the_players_language) {
  files::remove_folder("text");  // of an earlier run
  constexpr int spanish = 9;
  global::config_language = spanish;
  EXPECT_EQ(entity_get_text_file("", "intro"), "");
  for (const auto& [made, found] : {std::pair{"text/intro.txt", "text/intro.txt"}, {"text/intro_ru.txt", "text/intro.txt"},
                                    {"text/intro_en.txt", "text/intro_en.txt"}, {"text/intro_es.txt", "text/intro_es.txt"}}) {
    ASSERT_TRUE(files::write(made, "uno\r\ndos\n\ncuatro"));
    EXPECT_EQ(entity_get_text_file("", "intro"), found);
  }
  const std::string path = entity_get_text_file("", "intro");
  EXPECT_EQ(entity_get_text_line(path, 0), Value("uno"));
  EXPECT_EQ(entity_get_text_line(path, 2), Value(""));
  EXPECT_EQ(entity_get_text_line(path, 3), Value("cuatro"));
  for (const int missing : {-1, 4}) EXPECT_EQ(entity_get_text_line(path, missing), Value(-1));
  EXPECT_EQ(entity_get_text_line("text/none.txt", 0), Value(-1));
  global::config_language = 0;
}

TEST_F(EntitySupportTest, slots_by_their_digits) {
  Instance& instance = create<Instance>(0, 0);
  const auto slots = [&](const Value& source) {
    entity_update_cache_of_desired_slots(instance, source, "last", "slot");
    std::string on;
    for (char slot = '1'; slot <= '9'; ++slot)
      if (instance.get(std::string("slot") + slot).truth()) on += slot;
    return on;
  };
  EXPECT_EQ(slots(135), "135");
  EXPECT_EQ(slots("135"), "135");
  EXPECT_EQ(slots(9), "9");
  EXPECT_EQ(slots(0), "");
  EXPECT_EQ(slots("1234567890"), "123456789");
  instance.set("slot3", false);
  EXPECT_EQ(slots("1234567890"), "12456789") << "the same number isn't looked at again";
}

TEST_F(EntitySupportTest, who_reaches_whom) {
  Statue& statue = create<Statue>(10, 10, 0);
  Instance& box = create<Instance>(40, 10);
  box.sprite_index = "spr_whitepixel";
  box.image_xscale = 20;
  EXPECT_EQ(distance_from_here_to_object(statue, &box), 30);
  EXPECT_EQ(distance_from_here_to_object(box, Statue::type(), true), 30);
  EXPECT_THROW(distance_from_here_to_object(box, CyclerwallObject::type()), Error);
  EXPECT_THROW(distance_from_here_to_object(box, nullptr), Error);
  statue.destroy();
  EXPECT_THROW(distance_from_here_to_object(box, &statue), Error);
}

// Destroying reaches what firing doesn't.
TEST_F(EntitySupportTest, destroying_by_name) {
  Statue& statue = create<Statue>(0, 0, 0);
  const auto destroy = [&](const std::string& type, int method, const std::string& name) {
    Instance& wall = create<CyclerwallObject>(10, 0);
    wall.set("e_name", "it");
    const InstanceRef remembered = wall;
    statue.selection.type = type;
    statue.selection.method = method;
    entity_target_destroy(statue, name);
    return !remembered;
  };
  EXPECT_FALSE(destroy("!Entity", 0, "it"));
  EXPECT_FALSE(destroy("obj_cyclerwall", 0, ""));
  EXPECT_FALSE(destroy("obj_of_nobody", 0, "!Any"));
  EXPECT_TRUE(destroy("obj_cyclerwall", 0, "it"));
  EXPECT_TRUE(destroy("obj_solidstructure", 1, "it"));
  EXPECT_TRUE(destroy("obj_cyclerwall", 0, "!Any"));
  EXPECT_FALSE(exists<CyclerwallObject>());
}

}  // namespace
