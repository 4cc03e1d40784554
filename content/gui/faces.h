#pragma once
#include "art.h"

// One tone of the ramp, neighbouring tones mixed in a fixed pattern of pixels
kit::Color dithered(const kit::Ramp& ramp, double light, int x, int y);

// A hoofed face from the front, as long as a skull; what screams, kills and looks out of the dark.
struct Face_of_fear {
  const kit::Ramp* skin = &kit::palette::bone;
  kit::Color eyes = kit::palette::blood[4];
  double eye_size = 0.11, pupil = 0.35, slant = 0.25;  // pupil: share of the eye, 0 for none
  double mouth = 0.16, mouth_width = 0.37;             // how far the jaws are open
  int teeth = 9;
  double horn = 0, ears = 1, light = 1, decay = 0.3;
  std::uint64_t seed = 1;
};

// The middle between the eyes and the muzzle lies at (x, y); the face is two sizes high.
void draw_face(kit::Canvas& canvas, double x, double y, double size, const Face_of_fear& face);

// Only the eyes, for those that stay in the dark
void draw_eyes(kit::Canvas& canvas, double x, double y, double size, kit::Color color, double open = 1);
