#include <benchmark/benchmark.h>

#include "runtime/assets/sprite_store.h"
#include "runtime/particles.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"

// The game's own side of a frame's picture: everything but the filling of pixels.
namespace {

void start_screen() {
  machine::start(quiet_machine());
  view::x = view::y = view::angle = 0;
  view::width = 320;
  view::height = 240;
}

Sprite plain(int side) {
  auto made = std::make_unique<StoredSprite>();
  made->width = made->height = side;
  made->origin_x = made->origin_y = side / 2;
  made->set_strip({side, side, std::vector<std::uint8_t>(std::size_t(side) * side * 4, 255)});
  return sprite_store::add(std::move(made));
}

template <class Room>
void run_frames(benchmark::State& state, Room room) {
  for (auto _ : state) {
    machine::picture::begin_room();
    room();
    machine::picture::end_room();
    machine::picture::begin_gui();
    machine::picture::end_gui();
    machine::end_frame();
  }
  state.counters["draw calls"] = draw::last_frame_counts().draw_calls;
  machine::stop();
}

}  // namespace

// 2,000 turned monsters and 200 lights, multiplied over them. At most 12 draw calls.
static void horde_frame(benchmark::State& state) {
  start_screen();
  const Sprite monster = plain(32), light = plain(64);
  Surface lights(400, 400);
  run_frames(state, [&] {
    for (int i = 0; i < 2000; ++i) draw::sprite(monster, 0, i * 7 % 320, i * 13 % 240, {.angle = i * 1.7});
    {
      const Surface::Target target(lights);
      draw::clear(color::black);
      draw::set_blend(draw::Blend::add);
      for (int i = 0; i < 200; ++i) draw::sprite(light, 0, i * 17 % 400, i * 31 % 400, {.alpha = 0.5});
    }
    draw::set_blend(draw::Blend::multiply);
    lights.draw(-40, -80);
    draw::set_blend(draw::Blend::normal);
  });
}
BENCHMARK(horde_frame)->Unit(benchmark::kMicrosecond);

static void five_thousand_sprites(benchmark::State& state) {
  start_screen();
  std::vector<Sprite> sprites;
  for (int i = 0; i < 50; ++i) sprites.push_back(plain(16));
  run_frames(state, [&] {
    for (int i = 0; i < 5000; ++i) draw::sprite(sprites[i % 50], i, i * 7 % 320, i * 13 % 240);
  });
}
BENCHMARK(five_thousand_sprites)->Unit(benchmark::kMicrosecond);

// A step and a picture of all of them: not to be felt within a frame of 16 ms.
static void twenty_thousand_particles(benchmark::State& state) {
  start_screen();
  ParticleLook look;
  look.shape = ParticleShape::cloud;
  look.life_low = look.life_high = 1e9;
  look.size = {0.1, 0.2};
  look.speed = {0, 0.1};
  look.direction = look.orientation = {0, 360};
  look.gravity = 1e-9;
  look.colors[1] = color::red;
  look.alphas[2] = 0;
  ParticleSystem system = ParticleSystem::make(0);
  system.emit(160, 120, ParticleType::make(look), 20000);
  run_frames(state, [&] {
    system.step();
    machine::picture::particle_systems([](double, std::uint32_t key) { machine::picture::draw_particles(key); });
  });
}
BENCHMARK(twenty_thousand_particles)->Unit(benchmark::kMicrosecond);
