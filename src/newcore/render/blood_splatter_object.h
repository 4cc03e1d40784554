#pragma once

#include "core/of_the_moment.h"
#include "newcore/audio/positional_audio.h"
#include "runtime/instance.h"

class WallObject;

// A drop of blood in the air. It leaves a stain where it lands, and runs down the wall that it strikes.
class BloodSplatterObject : public Instance {
  OBJECT(BloodSplatterObject, "obj_blood_splatter", Instance)
  OF_THE_MOMENT

  BloodSplatterObject();
  void set_height(double height) { z = std::max(0.0, height); }
  void set_splatter_size(double smallest, double largest);
  void set_move_speed(double slowest, double fastest);
  void set_z_speed(double slowest, double fastest);
  void set_direction(double direction) { move_dir_ = direction; }
  void drop_shadow(double left = 0, double top = 0) const;  // the corner of the picture in the room

  void created() override;
  void step() override;
  void draw() override;

 private:
  void strike(const WallObject& wall);
  void collide();

  double splatter_xscale_ = 0.5, splatter_yscale_ = 0.5;  // of its stain
  double z_speed_ = 6, move_dir_ = 0, move_speed_ = 1;    // pixels a sixtieth of a second
};

// Runs down a wall until it has dried there.
class BloodDripObject : public Instance {
  OBJECT(BloodDripObject, "obj_blood_drip", Instance)
  OF_THE_MOMENT

  void set_splatter_size(double smallest, double largest);
  void created() override;
  void step() override;

 private:
  double drip_speed_ = 0.01, max_image_yscale_ = 0.05;
};
