#include <benchmark/benchmark.h>

#include "newcore/character/character_object.h"
#include "newcore/character/wall_object.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/floor.h"
#include "newcore/render/blood_splatter_object.h"
#include "newcore/render/decals.h"
#include "newcore/render/light_objects.h"
#include "newcore/render/shadow_manager_object.h"

namespace {

constexpr const char* kinds[] = {"characters/seeker.json", "characters/companion.json", "characters/coward.json",
                                 "characters/biter.json",  "characters/spitter.json",   "characters/tormentor.json"};

class NewCore {
 public:
  NewCore() {
    begin_on_floor(2000, 1500);
    create<DecalManagerObject>(0, 0);
    create<ShadowManagerObject>(0, 0);
  }
  ~NewCore() { end_on_floor(); }
};

CharacterObject& character(int number, double x, double y) {
  return create<CharacterObject>(x, y, 0, [&](CharacterObject& made) {
    made.config_file = kinds[number % 6];
    made.wandering_distance = 64;
    made.wandering_minwait = made.wandering_maxwait = 60;
  });
}

// A hundred of all tempers among three hundred walls, a frame.
void a_hall_full_of_characters(benchmark::State& state) {
  const NewCore core;
  for (int i = 0; i < 300; ++i) create<WallObject>(40 + i % 20 * 98, 40 + i / 20 * 98);
  for (int i = 0; i < 100; ++i) character(i, 80 + i % 10 * 196, 80 + i / 10 * 140);
  for (int i = 0; i < 120; ++i) next_frame();
  for (auto _ : state) {
    next_frame();
    // Whoever was torn apart stands up again, so that the fight goes on.
    for (CharacterObject& one : all<CharacterObject>())
      if (one.is_dead()) one.revive_character();
  }
}
BENCHMARK(a_hall_full_of_characters)->Unit(benchmark::kMillisecond);

// Fifty lamps, ten flares, twenty shots and two hundred drops in the air, a frame with its drawing but for the pixels.
void a_battle_in_the_light(benchmark::State& state) {
  const NewCore core;
  for (int i = 0; i < 50; ++i) create<PointLightObject>(i % 10 * 32, i / 10 * 36);
  for (int i = 0; i < 10; ++i) create<LensFlareObject>(i * 32, 90);
  for (auto _ : state) {
    for (int i = count<ProjectileObject>(); i < 20; ++i)
      create<ProjectileObject>(1000, 100 + i * 60, 0, [](ProjectileObject& shot) {
        shot.config_file = "projectiles/fireball/projectile.json";
      });
    for (int i = count<BloodSplatterObject>(); i < 200; ++i) create<BloodSplatterObject>(i % 20 * 16, i / 20 * 18);
    next_frame();
  }
}
BENCHMARK(a_battle_in_the_light)->Unit(benchmark::kMillisecond);

}  // namespace
