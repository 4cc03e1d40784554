#pragma once

#include <string>

#include "runtime/color.h"
#include "runtime/instance.h"
#include "runtime/sound.h"

class Hit;

// What shines on a prop: the bulb of a lamp or the flame of a torch. The prop owns it, colours it as it is constructed and
// places it as it is created, shows its frame and tells it of every hit; the light passes draw it. Wherever the prop is
// moved, it goes along.
class PropLight {
 public:
  virtual ~PropLight();
  PropLight(const PropLight&) = delete;
  PropLight& operator=(const PropLight&) = delete;

  double x = 0, y = 0;   // where the light comes from
  int frame_number = 0;  // the prop's last frame: broken, or gone out
  double frame_current = 0;
  Color color_light, color_bloom;
  bool is_destroyed = false;
  Emitter audio_emitter;

  virtual void update() = 0;   // in every step of the prop
  virtual void destroy() = 0;  // with its sounds and smoke
  bool destroy_once();         // true if it still shone
  void be_hit(Hit& hit);       // only a shot that put it out ends there

  bool breaking() const { return is_destroyed && frame_current < frame_number; }

  static const PropLight* of(const Instance& owner);  // null for things without one

 protected:
  PropLight(Color light, Color bloom) : color_light(light), color_bloom(bloom) {}
  void begin(const Instance& prop);  // as the prop is created
  void go_along();                   // in every step

 private:
  InstanceRef prop_;
  double prop_x_ = 0, prop_y_ = 0;  // in the last step
  std::int64_t owner_ = 0;
};

// What maps and scripts reach of it by a dotted path, such as "torch.color_light".
struct PropLightDeclaration {
  template <class Owner, class Light>
  PropLightDeclaration(PartVariables& part, const std::string& name, Light Owner::*light) {
    VariableDeclaration(part, name + ".color_light", light, &PropLight::color_light);
    VariableDeclaration(part, name + ".color_bloom", light, &PropLight::color_bloom);
    VariableDeclaration(part, name + ".is_destroyed", light, &PropLight::is_destroyed, false);
  }
};
