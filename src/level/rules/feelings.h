#pragma once

#include "render/screen_overlays.h"
#include "runtime/instance.h"

// How the player feels, as the screen shows it: wounds, poison, pain, panic, madness and infection.
class Feelings {
  OBJECT_PART(Feelings)
  VARIABLE(double, pain_alpha, 0)  // 1 while the flash runs
  VARIABLE(double, painRGB, 0)     // it turns from red to white
  VARIABLE(double, protecAlpha, 0)
  VARIABLE(bool, panic_screamer, false)
  VARIABLE(double, panicPulseAmnim, 0)
  VARIABLE(double, restore_maniac_timer, 0)
  VARIABLE(bool, maniac_screen_draw, false)
  VARIABLE(double, maniac_screen_alpha, 0)
  VARIABLE(bool, player_infection_term, false)  // infected, or in the personal hell
  VARIABLE(double, infection_alpha, 0)
  VARIABLE(double, infection_image, 0)

  LegacyHealthOverlay overlay_wounds{"spr_overlay_wounds", 20, 50};
  LegacyHealthOverlay overlay_toxins{"spr_overlay_toxins", 28.75, 46};
  LegacyAgonyPulse agony_wounds{"spr_agonyScreen", color::red, 0, 20, 0.5};
  LegacyAgonyPulse agony_toxins{"spr_poisonedScreen", color::olive, 0, 23, 0.75};

  void run(bool player_alive);

 private:
  void panic();
  void pay_for_kills(bool player_alive);
  void feed_overlays();
  void follow_the_maniac(bool player_alive);
  void feel_pain();
  void suffer_infection(bool player_alive);
};
