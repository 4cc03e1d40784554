#include "newcore/combat/projectile_object.h"
#include "newcore/game_controller.h"
#include "newcore/living_world.h"
#include "newcore/render/blood_splatter_object.h"

namespace {

class ShotsTest : public LivingWorld {
 protected:
  static ProjectileObject& shoot(double x, double y, double direction, const Changes& changes = {}) {
    const Value file = json::parse(*files::read_text("projectiles/fireball/projectile.json")).value;
    for (const auto& [member, value] : changes) struct_set_nested(file, member, value);
    const std::string path = write_as_test_file("projectiles/test", file);
    return create<ProjectileObject>(x, y, 0, [&](ProjectileObject& shot) {
      shot.config_file = path;
      shot.direction = direction;
    });
  }
};

TEST_F(ShotsTest, a_shot_bounces_out_of_a_corner_as_often_as_it_may) {
  wall(600, 100, 16, 500);
  wall(100, 600, 600, 16);
  const Ref<ProjectileObject> shot = shoot(500, 480, 315 + 10, {{"config.ricochet_number", 2}});
  std::vector<double> ways{shot->direction};
  for (int i = 0; i < 400 && shot; ++i) {
    if (shot->direction != ways.back()) ways.push_back(shot->direction);
    frame();
  }
  EXPECT_EQ(ways, (std::vector<double>{325, 215, 145})) << "off the side wall, then off the one below";
  EXPECT_FALSE(shot) << "it has left the room";
}

TEST_F(ShotsTest, a_shot_hits_what_is_as_high_as_it_flies) {
  const struct {
    double z;
    bool hits;
  } cases[] = {{16, true}, {0.5, true}, {31, true}, {32, false}, {40, false}};
  for (const auto& [z, hits] : cases) {
    CharacterObject& target = make("biter", 400, 300);
    CharacterObject& owner = make("seeker", 340, 300);
    const Ref<ProjectileObject> shot = shoot(340, 300, 0);
    shot->owner = owner;
    shot->z = z;
    pass(40);
    EXPECT_EQ(target.wounds < 90, hits) << z;
    EXPECT_EQ(shot.get() != nullptr, !hits);
    EXPECT_EQ(owner.wounds, 100) << "nobody is hit by their own";
    for (CharacterObject& character : all<CharacterObject>()) character.remove();
    if (shot) shot->remove();
  }
}

TEST_F(ShotsTest, whatever_speed_a_file_names_a_step_ends) {
  shoot(300, 300, 0, {{"config.projectile_speed", 1e12}});
  frame();
  frame();
  EXPECT_FALSE(exists<ProjectileObject>());
}

TEST_F(ShotsTest, blood_runs_down_the_face_of_a_wall_and_falls_behind_others) {
  wall(280, 200, 64, 32);
  const struct {
    double x, y, direction;
    int drips;
  } cases[] = {{300, 244, 90, 1}, {300, 190, 270, 0}, {300, 400, 270, 0}};
  for (const auto& [x, y, direction, drips] : cases) {
    const Ref<BloodSplatterObject> drop = create<BloodSplatterObject>(x, y);
    drop->set_height(20);
    drop->set_direction(direction);
    drop->set_move_speed(2, 2);
    drop->set_z_speed(0, 0);
    for (int i = 0; i < 60 && drop; ++i) frame();
    EXPECT_FALSE(drop);
    EXPECT_EQ(count<BloodDripObject>(), drips) << direction;
    pass(60);
    EXPECT_EQ(count<BloodDripObject>(), 0) << "it has dried";
  }
}

TEST_F(ShotsTest, characters_are_whole_in_the_game_that_players_know_too) {
  global::config_newcore_test = false;
  const Value box = Value::record({{"left", -20}, {"top", -6}, {"right", 19}, {"bottom", 5}, {"kind", 1}, {"tolerance", 0}});
  CharacterObject& character = make("seeker", 300, 300, {{"bbox", box}});
  pass(2);
  EXPECT_EQ(character.box().width(), 40) << "as wide as its file says";
  character.burst_blood();
  EXPECT_GT(new_core().particle_controller.count(), 0);
  pass(120);
  EXPECT_EQ(new_core().particle_controller.count(), 0);
}

TEST_F(ShotsTest, particles_live_as_long_at_every_frame_rate) {
  ParticleLook look;
  look.life_low = look.life_high = 600;
  const ParticleType type = ParticleType::make(look);
  for (const double rate : {30.0, 60.0, 120.0}) {
    ParticleController particles;
    particles.burst_particles(0, 0, type, 5);
    const auto left_after = [&](double seconds) {
      for (double frames = rate * seconds; frames > 0; --frames) particles.update(60 / rate);
      return particles.count();
    };
    EXPECT_EQ(left_after(9.9), 5) << rate;
    EXPECT_EQ(left_after(0.2), 0) << rate;
    particles.clear();
  }
}

}  // namespace
