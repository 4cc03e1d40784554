#pragma once

#include <memory>
#include <optional>
#include <string>

#include "core/of_the_moment.h"
#include "core/timer.h"
#include "newcore/character/character_object.h"
#include "newcore/combat/projectile_file.h"

class WallObject;

// A shot of the new core. It flies straight, at a height of its own or in a bow, bounces as often as its file allows, and
// lights its way.
class ProjectileObject : public Instance {
  OBJECT(ProjectileObject, "obj_projectile", Instance)
  OF_THE_MOMENT
  VARIABLE(std::string, config_file, "")

  ProjectileObject() {
    z = 16;
    image_speed = 0;  // its file tells how fast it moves
  }
  Ref<CharacterObject> owner;  // is never hit by it, and answers for what it does

  const BaseLight* light_source() const { return light_ ? &*light_ : nullptr; }
  LensFlare* flare_source() { return flare_ ? &*flare_ : nullptr; }
  void drop_shadow() const;

  void created() override;
  void begin_step() override;
  void step() override;
  void outside_room() override { remove(); }
  void draw() override;
  void clean_up() override;

 private:
  void take_off();
  void rise_and_fall(double step);
  void fly(double step);
  CharacterObject* body_at(double px, double py) const;
  void hurt(CharacterObject& character);
  void strike(const WallObject& wall);
  void collide(const Instance& obstacle, bool with_decal, const SoundChoice& sounds, bool damaging);
  void collide_floor();
  void ricochet(const Instance& obstacle);
  void do_collide_effects(const SoundChoice& sounds);

  std::unique_ptr<ProjectileFile> file_;
  double z_speed_ = 0;
  int ricochet_amount_ = 0;
  Position previous_;
  Emitter live_audio_emitter_;  // the sound of its flight goes with it
  std::optional<PointLight> light_;
  std::optional<LensFlare> flare_;
  Timer noise_timer_{15};
};
