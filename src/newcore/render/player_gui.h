#pragma once

#include "newcore/render/player_overlays.h"

// The player's screen: it tells how the body and the mind are.
class PlayerGUI {
 public:
  void update(double step);
  void draw_gui();
  void clear() { overlay_surface_.free(); }

  PainOverlay overlay_pain;
  Concussion concussion;

 private:
  // Tints begin at the upper bound and are full at the lower one, where the agony begins.
  static constexpr double low = 20, high = 50;

  bool has_character_ = false;
  Surface overlay_surface_;
  Vignette vignette_{1.5};
  SanityOverlay overlay_sanity_{low, high, 0.375};
  PanicOverlay overlay_panic_;
  HealthOverlay overlay_wounds_{"spr_overlay_wounds", low, high}, overlay_toxins_{"spr_overlay_toxins", low, high};
  AgonyPulse agony_wounds_{"spr_agonyScreen", color::red, 0, low, 0.5};
  AgonyPulse agony_toxins_{"spr_poisonedScreen", color::olive, 0, low, 0.75};
  DrippingBloodOverlay dripping_blood_{"spr_bloodscreen"};
};
