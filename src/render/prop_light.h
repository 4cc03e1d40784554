#pragma once

#include "runtime/color.h"
#include "runtime/instance.h"
#include "runtime/sound.h"

class Hit;

// What shines on a prop: the bulb of a lamp or the flame of a torch. The prop owns it, places and colours it, shows its
// frame and tells it of every hit; the light passes draw it. Wherever the prop is moved, it goes along.
class PropLight {
 public:
  virtual ~PropLight();
  PropLight(const PropLight&) = delete;
  PropLight& operator=(const PropLight&) = delete;

  double x, y;           // where the light comes from
  int frame_number;      // the prop's last frame: broken, or gone out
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
  PropLight(const Instance& owner, Color light, Color bloom);
  void go_along();  // in every step

 private:
  InstanceRef prop_;
  double prop_x_, prop_y_;  // in the last step
  std::int64_t owner_;
};
