/*
 * Draws frightening faces and bare eyes pixel by pixel from formulas, without stored pictures. The
 * head, horns, ears, eyes and mouth are tested in coordinates measured in face sizes, so one set
 * of numbers serves any size. Skin and bone get their tone from dithered, which turns a light
 * value into a step of a ramp.
 */
#include "faces.h"

#include "kit/dice.h"

using namespace kit;

// The fraction between two tones decides how many of 16 pixels take the upper one. Light 0.6 gives
// tone 2.5, so the eight thresholds below 0.5 pick step 3 and the rest step 2.
kit::Color dithered(const Ramp& ramp, double light, int x, int y) {
  static const int pattern[4][4] = {{0, 8, 2, 10}, {12, 4, 14, 6}, {3, 11, 1, 9}, {15, 7, 13, 5}};
  double tone = std::clamp(light, 0.0, 1.0) * 5 - 0.5;
  // The tone starts at -0.5, where a plain cast would round up to 0 and leave a negative fraction.
  int low = int(std::floor(tone));
  return ramp[low + (tone - low > (pattern[y & 3][x & 3] + 0.5) / 16 ? 1 : 0)];
}

namespace {

// Half the width of the head at each height, from the crown (-1) to the chin (1)
double half_width(double height) {
  // Heights must ascend, since the first row not below the height ends the search. At -0.9 the
  // share is 0.375, giving 0.3825; past 0.9 the width is 0.
  const double at[][2] = {{-1.0, 0.06}, {-0.96, 0.3}, {-0.8, 0.52}, {-0.45, 0.66}, {-0.2, 0.62}, {0.1, 0.44},
                          {0.35, 0.39}, {0.68, 0.42}, {0.78, 0.36}, {0.86, 0.2},   {0.9, 0.05}};
  for (std::size_t i = 1; i < std::size(at); ++i)
    if (height <= at[i][0]) {
      double share = (height - at[i - 1][0]) / (at[i][0] - at[i - 1][0]);
      return at[i - 1][1] + (at[i][1] - at[i - 1][1]) * std::clamp(share, 0.0, 1.0);
    }
  return 0;
}

}  // namespace

// The returns go by priority: outside the head horn, ear or background, inside it eyes, nostrils,
// mouth and at last skin.
void draw_face(Canvas& canvas, double cx, double cy, double size, const Face_of_fear& face) {
  constexpr double mouth_at = 0.62;
  canvas.each([&](int px, int py, Color below) {
    double u = (px + 0.5 - cx) / size, v = (py + 0.5 - cy) / size, side = std::abs(u);
    // The jaw hangs below the mouth, so everything under it moves down as it opens.
    double open = face.mouth * std::max(0.0, 1 - std::pow(side / face.mouth_width, 2));
    // Undoes the jaw's drop before the outline is looked up. With mouth 0.16 the drop is 0.256, so
    // v = 1 reads the width at 0.744.
    double straight = v > mouth_at ? std::max(mouth_at, v - face.mouth * 1.6) : v;
    double width = half_width(straight);

    double ear_u = side - 0.44 + (v + 0.75) * 0.16, ear = (v + 1.5) * 0.21;
    bool is_ear = face.ears > 0 && v > -1.5 && v < -0.55 && std::abs(ear_u) < ear * face.ears;
    // The lower bound keeps the division valid for a face without horns.
    double horn = (v + 1.1 + face.horn) * 0.09 / std::max(0.1, face.horn);
    bool is_horn = face.horn > 0 && v > -1.1 - face.horn && v < -0.7 && side < horn;
    if (v > 1 + face.mouth * 1.6 || v < -1 || side > width) {
      if (is_horn) return dithered(palette::bone, (u < 0 ? 0.75 : 0.4) + (int(v * 18) % 2 ? 0.1 : 0), px, py);
      if (is_ear) return dithered(*face.skin, face.light * (std::abs(ear_u) < ear * 0.5 ? 0.12 : 0.45), px, py);
      return below;
    }

    double round = std::sqrt(std::max(0.0, 1 - u * u / (width * width)));
    double grain = noise(u * 9 + 40, v * 9 + 40, face.seed), cracks = noise(u * 5 + 7, v * 3 + 11, face.seed + 5);
    double light =
        0.78 * std::pow(round, 1.6) - 0.1 * v - 0.22 * std::max(0.0, u) + 0.1 * std::exp(-u * u / 0.008) * (v < 0.4);
    light += (grain - 0.5) * face.decay;
    // A narrow band around the middle of the noise forms thin lines; decay widens it.
    if (std::abs(cracks - 0.5) < 0.035 * face.decay * 3) light -= 0.3;

    // The inner corners sink and the outer ones rise as slant grows.
    double eye_y = -0.33 + face.slant * (0.33 - side);
    double ex = (side - 0.33) / face.eye_size, ey = (v - eye_y) / (face.eye_size * 0.8), eye = std::hypot(ex, ey);
    if (eye < 1) {
      if (eye < face.pupil) return palette::ink;
      if (eye < 0.78) return mix(face.eyes, palette::white, std::max(0.0, 0.5 - eye));
      return palette::ink;
    }
    light *= std::clamp((eye - 0.9) / 1.5, 0.0, 1.0);

    double nostril = std::hypot((side - 0.17) / 0.07, (v - 0.46) / 0.05);
    if (nostril < 1) return palette::ink;

    // The upper lip rises by 0.3 of the opening and the lower sinks by 1.5.
    double from_lip = v - (mouth_at - open * 0.3), to_lip = mouth_at + open * 1.5 - v;
    if (side < face.mouth_width && open > 0.01 && from_lip > 0 && to_lip > 0) {
      // A triangle wave from 1 to 0 and back makes pointed teeth.
      double saw = std::abs(std::fmod(side * face.teeth * 1.6, 1.0) - 0.5) * 2;
      double tooth = face.mouth * 0.62 * saw;
      if (from_lip < tooth) return dithered(palette::bone, 0.85 - from_lip * 2, px, py);
      if (to_lip < tooth * 0.8) return dithered(palette::bone, 0.6, px, py);
      return mix(palette::ink, palette::blood[1], std::clamp(from_lip * 2.5, 0.0, 1.0));
    }
    if (light * face.light < 0.08) return palette::ink;
    return dithered(*face.skin, light * face.light, px, py);
  });
}

// The lower bound on open leaves a slit and avoids division by zero.
void draw_eyes(Canvas& canvas, double cx, double cy, double size, Color color, double open) {
  for (int side : {-1, 1}) {
    double ex = cx + side * size * 1.5;
    for (int y = int(cy - size * 2); y <= int(cy + size * 2); ++y)
      for (int x = int(ex - size * 2); x <= int(ex + size * 2); ++x) {
        double dx = (x + 0.5 - ex) / size,
               dy = (y + 0.5 - cy - dx * side * size * -0.25) / (size * 0.62 * std::max(open, 0.08));
        double away = std::hypot(dx, dy);
        if (away < 0.3 && std::abs(dx) < 0.18)
          canvas.put(x, y, palette::ink);
        else if (away < 1)
          canvas.put(x, y, mix(mix(color, palette::white, 0.6), color, away));
      }
  }
}
