#include <gtest/gtest.h>

#include "effects/legacy_particles.h"
#include "runtime/assets/sprite_store.h"
#include "runtime/machine.h"
#include "runtime/surface.h"

namespace {

struct Kind {
  const char* name;
  ParticleType* type;
};

#define KIND(name) {#name, &pt_##name}
const Kind kinds[] = {
    KIND(explosion_center), KIND(explosion_particle), KIND(explosion_smoke), KIND(blood_splash), KIND(blood_blast),
    KIND(blood_blast_smoke), KIND(fireball_flame), KIND(fireball_smoke), KIND(fireball_explosion_flame),
    KIND(fireball_explosion_smoke), KIND(fireball_flame_quad), KIND(fireball_smoke_quad),
    KIND(fireball_explosion_flame_quad), KIND(fireball_explosion_smoke_quad), KIND(slime_flame), KIND(slime_smoke),
    KIND(slime_explosion_flame), KIND(slime_explosion_smoke), KIND(plasma_flame), KIND(plasma_explosion),
    KIND(plasma_explosion_smoke), KIND(plasma_flame_quad), KIND(plasma_explosion_quad),
    KIND(plasma_explosion_smoke_quad), KIND(smoke), KIND(smoke_big), KIND(smoke_small), KIND(smoke_up),
    KIND(smoke_up_big), KIND(smoke_up_small), KIND(rune_pickup), KIND(rune_nuke), KIND(rune_protection),
    KIND(rune_quad), KIND(item_pickup_flame), KIND(item_pickup_sparks), KIND(health_up), KIND(toxins_up),
    KIND(sanity_up), KIND(key_pick_up), KIND(Book), KIND(present_disappear), KIND(teleport_smoke),
    KIND(teleport_particles), KIND(blink_smoke), KIND(blink_particles), KIND(teleball_smoke),
    KIND(teleball_explosion_flame), KIND(teleball_explosion_smoke), KIND(spark), KIND(spark_color),
    KIND(player_infection), KIND(pike_flame), KIND(steam), KIND(Concrete),
};
#undef KIND

void make_all() {
  for (auto init : {part_explosion_init, part_blood_init, part_fireball_init, part_slime_init, part_plasma_init,
                    part_smoke_init, part_runes_init, part_items_init, part_events_init, part_teleport_init,
                    part_teleball_init, part_spark_init, part_infection_init, part_pike_init, part_steam_init,
                    part_cyclers_init})
    init();
}

}  // namespace

// A burst of each kind, one a cell; `particles.png` among the saved files shows them.
TEST(Particles, OfEveryKindCanBeSeen) {
  machine::Start start;
  start.screen = machine::Screen::offscreen;
  start.silent = start.virtual_time = true;
  start.save_folder = testing::TempDir() + "particles_test";
  machine::start(start);
  make_all();

  constexpr int columns = 11, cell = 80, steps = 6;
  constexpr Color floor = 0x504848;
  const Surface sheet(columns * cell, (std::size(kinds) + columns - 1) / columns * cell);
  machine::begin_frame();
  machine::picture::begin_room();
  {
    const Surface::Target target(sheet);
    draw::clear(floor);
    for (std::size_t i = 0; i < std::size(kinds); ++i) {
      ParticleSystem system = ParticleSystem::make(0);
      system.emit(double(i % columns * cell + cell / 2), double(i / columns * cell + cell / 2), *kinds[i].type, 12);
      for (int step = 0; step < steps; ++step) system.step();
      machine::picture::particle_systems([](double, std::uint32_t key) { machine::picture::draw_particles(key); });
      system.destroy();
    }
  }
  machine::picture::end_room();
  ASSERT_TRUE(sheet.save("particles.png"));
  const Image shown = read_picture(start.save_folder + "/particles.png");
  for (std::size_t i = 0; i < std::size(kinds); ++i) {
    int changed = 0;
    for (int y = 0; y < cell; ++y)
      for (int x = 0; x < cell; ++x) {
        const std::uint8_t* pixel = shown.at(int(i % columns) * cell + x, int(i / columns) * cell + y);
        changed += pixel[0] != color::red_of(floor) || pixel[1] != color::green_of(floor);
      }
    EXPECT_GT(changed, 0) << kinds[i].name;
  }
  destroy_particle_types();
  machine::stop();
}
