#include "runtime/particles.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <memory>
#include <numbers>
#include <vector>

#include "runtime/machine.h"
#include "runtime/picture/particle_shapes.h"
#include "runtime/picture/particles.h"
#include "runtime/picture/quads.h"

using namespace picture;

namespace {

constexpr float degree = std::numbers::pi_v<float> / 180;
constexpr std::size_t most_particles = 100000;

// Effects have chances of their own: how many sparks fly must not change what the game rolls next.
constexpr std::uint32_t first_seed = 0x9e3779b9u;
std::uint32_t seed = first_seed;
float share() {
  seed ^= seed << 13;
  seed ^= seed >> 17;
  seed ^= seed << 5;
  return float(seed >> 8) / float(1 << 24);
}
float between(double low, double high) { return float(low) + float(high - low) * share(); }

struct Particle {
  float x, y;
  float way_x, way_y, speed;  // a direction of length 1
  float size, angle;
  float age, life;
  float phase;  // of its wiggling, 0 to 1
  float first_frame;
  std::uint32_t type;  // number
  Color tint;          // -1: the type's colours
};

struct Type {
  ParticleLook look;
  std::uint32_t key = 0;  // 0: free
};

struct System {
  std::uint32_t key;
  double depth;
  std::vector<Particle> particles;
};

std::vector<std::unique_ptr<Type>> types;  // by number; looks stay where they are
std::vector<std::unique_ptr<System>> systems;
std::uint32_t last_key = 0;

Type* type_of(ParticleType handle) {
  const std::uint32_t number = handle.key() & 0xffff;
  return number < types.size() && types[number]->key == handle.key() ? types[number].get() : nullptr;
}

System* system_of(std::uint32_t key) {
  const auto found = std::find_if(systems.begin(), systems.end(), [&](const auto& one) { return one->key == key; });
  return found == systems.end() ? nullptr : found->get();
}

// From -1 to 1 and back in sixteen steps.
float wave(const Particle& particle) {
  const float turn = particle.age / 16 + particle.phase;
  return 4 * std::abs(turn - std::floor(turn + 0.5f)) - 1;
}

void turn(float& x, float& y, float cosine, float sine) {
  const float before = x;
  x = x * cosine + y * sine;
  y = y * cosine - before * sine;
}

// What a step does to every particle of a type, as numbers.
struct Motion {
  float speed_change, speed_wiggle, turn_cosine, turn_sine, direction_wiggle, pull_x, pull_y, size_change, angle_change;
  bool turns, falls;
  explicit Motion(const ParticleLook& look)
      : speed_change(float(look.speed.change)),
        speed_wiggle(float(look.speed.wiggle)),
        turn_cosine(std::cos(float(look.direction.change) * degree)),
        turn_sine(std::sin(float(look.direction.change) * degree)),
        direction_wiggle(float(look.direction.wiggle) * degree),
        pull_x(float(look.gravity) * std::cos(float(look.gravity_direction) * degree)),
        pull_y(-float(look.gravity) * std::sin(float(look.gravity_direction) * degree)),
        size_change(float(look.size.change)),
        angle_change(float(look.orientation.change)),
        turns(look.direction.change != 0),
        falls(look.gravity != 0) {}

  void apply(Particle& one) const {
    one.speed = std::max(0.0f, one.speed + speed_change);
    if (turns) turn(one.way_x, one.way_y, turn_cosine, turn_sine);
    if (falls) {
      const float x = one.way_x * one.speed + pull_x, y = one.way_y * one.speed + pull_y;
      one.speed = std::sqrt(x * x + y * y);
      if (one.speed > 0) {
        one.way_x = x / one.speed;
        one.way_y = y / one.speed;
      }
    }
    float way_x = one.way_x, way_y = one.way_y, speed = one.speed;
    if (speed_wiggle != 0) speed += speed_wiggle * wave(one);
    if (direction_wiggle != 0) {
      const float angle = direction_wiggle * wave(one);
      turn(way_x, way_y, std::cos(angle), std::sin(angle));
    }
    one.x += way_x * speed;
    one.y += way_y * speed;
    one.size += size_change;
    one.angle += angle_change;
  }
};

void emit_into(System& system, double x, double y, const Type& type, int count, Color tint) {
  const ParticleLook& look = type.look;
  const std::size_t room = most_particles - std::min(most_particles, system.particles.size());
  for (std::size_t left = std::min<std::size_t>(std::max(count, 0), room); left > 0; --left) {
    Particle one;
    one.x = float(x);
    one.y = float(y);
    const float direction = between(look.direction.low, look.direction.high) * degree;
    one.way_x = std::cos(direction);
    one.way_y = -std::sin(direction);
    one.speed = between(look.speed.low, look.speed.high);
    one.size = between(look.size.low, look.size.high);
    one.angle = between(look.orientation.low, look.orientation.high);
    one.age = 0;
    one.life = std::max(1.0f, between(look.life_low, look.life_high));
    one.phase = share();
    one.first_frame = look.random_frame ? share() * 4096 : 0;
    one.type = type.key & 0xffff;
    one.tint = tint;
    system.particles.push_back(one);
  }
}

// How the particles of a type are drawn in this frame.
struct Drawn {
  const ParticleLook* look = nullptr;
  Sprite sprite;
  StoredSprite* stored = nullptr;
  float left, top, width, height;
};

Drawn drawn(const ParticleLook& look) {
  Drawn made;
  made.look = &look;
  made.sprite = look.sprite ? look.sprite : particle_shape(look.shape);
  made.stored = sprite_store::find(made.sprite);
  if (!made.stored || !Pictures::fits_atlas(made.stored->width, made.stored->height)) return Drawn();
  made.left = -float(made.stored->origin_x);
  made.top = -float(made.stored->origin_y);
  made.width = float(made.stored->width);
  made.height = float(made.stored->height);
  return made;
}

Color ramp(const Color (&colors)[3], float place) {
  const int part = place < 1 ? 0 : 1;
  const int weight = int((place - float(part)) * 256), from = colors[part], to = colors[part + 1];
  const auto channel = [&](int shift) {
    const int a = from >> shift & 255, b = to >> shift & 255;
    return (a + ((b - a) * weight >> 8)) << shift;
  };
  return from == to ? from : channel(0) | channel(8) | channel(16);
}

void draw_all(const System& system) {
  const draw::Keep keep;
  const Box seen = painter.visible();
  std::vector<Drawn> looks(types.size());
  std::uint32_t current = 0xffffffffu;
  const Drawn* how = nullptr;
  for (const Particle& one : system.particles) {
    if (one.type != current) {
      current = one.type;
      how = &(looks[current] = looks[current].look ? looks[current] : drawn(types[current]->look));
      if (how->look) draw::set_blend(how->look->additive ? draw::Blend::add : draw::Blend::normal);
    }
    if (!how->look) continue;
    const ParticleLook& look = *how->look;
    float size = one.size;
    if (look.size.wiggle != 0) size += float(look.size.wiggle) * wave(one);
    if (size <= 0) continue;
    const float across = size * float(look.xscale), down = size * float(look.yscale);
    const float reach = (how->width * std::abs(across) + how->height * std::abs(down));
    if (one.x + reach < seen.left || one.x - reach > seen.right || one.y + reach < seen.top ||
        one.y - reach > seen.bottom)
      continue;

    const float place = std::min(one.age / one.life, 1.0f) * 2;
    const int part = place < 1 ? 0 : 1;
    const float alpha = std::lerp(float(look.alphas[part]), float(look.alphas[part + 1]), place - float(part));
    if (alpha <= 0) continue;
    const std::uint32_t ink = painter.ink(one.tint >= 0 ? one.tint : ramp(look.colors, place), alpha);

    int frame = 0;
    if (how->stored->frames > 1) {
      float shown = one.first_frame;
      if (look.animated) shown += look.stretched ? place / 2 * float(how->stored->frames) : one.age;
      frame = how->stored->frame_of(shown);
    }
    const Place& from = pictures.frame(how->sprite, *how->stored, frame);

    float cosine = 1, sine = 0;
    float angle = one.angle;
    if (look.orientation.wiggle != 0) angle += float(look.orientation.wiggle) * wave(one);
    if (angle != 0) {
      cosine = std::cos(angle * degree);
      sine = std::sin(angle * degree);
    }
    if (look.along_motion) {
      // Both angles together: the direction's sine is the way upward.
      const float before = cosine;
      cosine = cosine * one.way_x + sine * one.way_y;
      sine = sine * one.way_x - before * one.way_y;
    }
    Vertex* quad = painter.quads(1, from.texture);
    if (!quad) return;
    const float wide = how->width * across, high = how->height * down;
    const float left = how->left * across, top = how->top * down;
    const float x = one.x + left * cosine + top * sine, y = one.y + top * cosine - left * sine;
    const float wide_x = wide * cosine, wide_y = -wide * sine, high_x = high * sine, high_y = high * cosine;
    quad[0] = {x, y, from.left, from.top, ink, from.layer};
    quad[1] = {x + wide_x, y + wide_y, from.right, from.top, ink, from.layer};
    quad[2] = {x + wide_x + high_x, y + wide_y + high_y, from.right, from.bottom, ink, from.layer};
    quad[3] = {x + high_x, y + high_y, from.left, from.bottom, ink, from.layer};
  }
}

}  // namespace

ParticleType ParticleType::make(const ParticleLook& look) {
  const auto free = std::find_if(types.begin(), types.end(), [](const auto& type) { return type->key == 0; });
  const std::size_t number = std::size_t(free - types.begin());
  if (free == types.end()) types.push_back(std::make_unique<Type>());
  ParticleType made;
  made.key_ = std::uint32_t(number) | ++last_key << 16;
  if (made.key_ >> 16 == 0) made.key_ |= ++last_key << 16;
  *types[number] = {look, made.key_};
  return made;
}

ParticleLook& ParticleType::look() { return types[key_ & 0xffff]->look; }

void ParticleType::destroy() {
  Type* type = type_of(*this);
  if (!type) return;
  for (auto& system : systems)
    std::erase_if(system->particles, [&](const Particle& one) { return one.type == (key_ & 0xffff); });
  type->key = 0;
}

ParticleSystem ParticleSystem::make(double depth) {
  ParticleSystem made;
  made.key_ = ++last_key;
  systems.push_back(std::make_unique<System>(System{made.key_, depth, {}}));
  return made;
}

ParticleSystem::operator bool() const { return system_of(key_) != nullptr; }
void ParticleSystem::set_depth(double depth) {
  if (System* system = system_of(key_)) system->depth = depth;
}
double ParticleSystem::depth() const {
  const System* system = system_of(key_);
  return system ? system->depth : 0;
}

void ParticleSystem::emit(double x, double y, ParticleType type, int count) { emit(x, y, type, count, -1); }
void ParticleSystem::emit(double x, double y, ParticleType type, int count, Color tint) {
  System* system = system_of(key_);
  const Type* known = type_of(type);
  if (system && known) emit_into(*system, x, y, *known, count, tint);
}

void ParticleSystem::step() {
  System* system = system_of(key_);
  if (!system) return;
  static std::vector<Motion> motions;
  motions.clear();
  for (const auto& type : types) motions.emplace_back(type->look);
  // The living move together, in their order: the newest is drawn last.
  auto kept = system->particles.begin();
  for (Particle& one : system->particles) {
    if (++one.age >= one.life) continue;
    motions[one.type].apply(one);
    *kept++ = one;
  }
  system->particles.erase(kept, system->particles.end());
}

void ParticleSystem::clear() {
  if (System* system = system_of(key_)) system->particles.clear();
}
int ParticleSystem::count() const {
  const System* system = system_of(key_);
  return system ? int(system->particles.size()) : 0;
}
void ParticleSystem::destroy() {
  std::erase_if(systems, [&](const auto& system) { return system->key == key_; });
}

void picture::forget_particles() {
  systems.clear();
  types.clear();
  seed = first_seed;
  forget_particle_shapes();
}

namespace machine::picture {

void particle_systems(void (*visit)(double depth, std::uint32_t key)) {
  for (const auto& system : systems)
    if (!system->particles.empty()) visit(system->depth, system->key);
}

void draw_particles(std::uint32_t key) {
  if (const System* system = system_of(key)) draw_all(*system);
}

}  // namespace machine::picture
