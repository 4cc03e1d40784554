#pragma once

#include <memory>
#include <string>
#include <vector>

#include "newcore/assets/asset_kinds.h"
#include "newcore/audio/positional_audio.h"
#include "newcore/character/character_damage.h"
#include "newcore/render/lens_flare.h"
#include "newcore/render/lights.h"
#include "newcore/render/particle_controller.h"

// What sets one projectile apart from another, as its JSON file tells. Speeds count sixtieths of a second.
struct ProjectileFile {
  Sprite sprite, decal;
  SpriteAnimation animation;
  double height = 0;
  double projectile_speed = 0, z_speed = 0, z_gravity = 0, weight = 0;
  int ricochet_number = 0;  // off walls, bodies and the floor together
  bool ricochet_on_damage = false;
  PitchRange pitch;
  double start_noise_radius = 0, live_noise_radius = 0, collide_noise_radius = 0;
  CharacterDamage damage;

  struct Shine {
    bool is_enabled = false, flickers = false;
    double flicker_min = 1, flicker_max = 1;
  };
  Shine light_shine, flare_shine;
  BaseLight::Look light;
  LensFlare::Look flare;

  std::vector<ParticleBurst> live_particles, collide_particles;
  SoundChoice start_sound, live_sound, collide_sound, damage_sound;
};

// Null when it is missing, broken or lacks something; the log tells what.
std::unique_ptr<ProjectileFile> read_projectile_file(const std::string& path);
