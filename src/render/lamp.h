#pragma once

#include <vector>

#include "render/prop_light.h"

// An electric lamp. It breaks once, and for good.
class Lamp : public PropLight {
 public:
  Lamp() : PropLight(0xafe6f0, 0xafe6f0) {}
  using PropLight::begin;

  std::vector<Sound> sound{"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};

  void update() override;
  void destroy() override;
  void set_destroyed();  // without a sound, as for one that is placed broken
};
