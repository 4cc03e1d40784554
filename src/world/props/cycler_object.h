#pragma once

#include "core/variable_notes.h"
#include "runtime/instances.h"
#include "world/standing_depth.h"

// Solid decor: furniture, trees, crates. Walls that are placed with it make it solid.
class CyclerObject : public Instance {
  OBJECT(CyclerObject, "obj_cycler", Instance)
  VARIABLE(double, depth_offset, 0)  // above 0: behind what stands at its own height

  // What shadows are made of; from its foot for what stands upright, raised by so many pixels.
  VARIABLE(Sprite, shadow_sprite, Sprite())
  MAPS_LEAVE_OUT("shadow_sprite")
  VARIABLE(double, shadow_frame, 0)
  VARIABLE(bool, shadow_enable, true)
  VARIABLE(bool, shadow_bottom, false)
  VARIABLE(double, shadow_yoffset, 1)

  double flat_shadow_raised = 0;  // pixels, where its picture wasn't made for this thing

  CyclerObject() { image_speed = 0; }

  void created() override {
    depth = standing_depth(*this, depth_offset);
    shadow_sprite = sprite_index;
    shadow_frame = image_index;
  }

 protected:
  void show_frame(double frame) { image_index = shadow_frame = frame; }
};
