#pragma once

#include "world/props/flame.h"
#include "world/props/use_check.h"

// The flame of a prop that has no other use: whoever uses the prop lights it.
//
//   PART(HandLitFlame, flame)
//   void step() override { flame.burn_on(*this); }
//   TAKES_HITS { flame.be_hit(hit); }
class HandLitFlame : public Flame {
  OBJECT_PART(HandLitFlame)
  static inline const VariableDeclaration destroyed_declared_{type(), "destroyed", &Self::destroyed};
  static inline const PropLightDeclaration torch_declared_{type(), "torch", &Self::torch_};
  VARIABLE(double, interaction_distance, 12)  // between the boxes of both
  VARIABLE(int, interaction_type, 10)         // the marker that invites

  // In every step. The prop shows the frame of its flame.
  void burn_on(Instance& prop) {
    if (burn() && used_by_player(prop, interaction_distance, interaction_type)) light();
    prop.image_index = (*this)->frame_current;
  }
};
