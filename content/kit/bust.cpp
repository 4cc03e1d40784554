#include "bust.h"

#include "palette.h"
#include "people.h"

namespace kit {

namespace {

constexpr Ramp coat = zoz_coat, hair = zoz_hair;

// A lock of hair: filled between two curves that leave and end together
void lock(Canvas& canvas, Point root, Point bend, Point tip, double thick, const Ramp& ramp) {
  constexpr int steps = 28;
  for (int step = 0; step <= steps; ++step) {
    double t = double(step) / steps, u = 1 - t;
    double x = root.x * u * u + bend.x * 2 * u * t + tip.x * t * t,
           y = root.y * u * u + bend.y * 2 * u * t + tip.y * t * t;
    double radius = std::max(0.6, thick * std::sin(0.5 + t * 2.6));
    canvas.ellipse(x, y, radius, radius, ramp[t < 0.2 ? 1 : 2]);
    if (t > 0.12 && t < 0.6)
      canvas.ellipse(x - radius * 0.45, y - radius * 0.3, std::max(0.55, radius * 0.22), 0.8, ramp[t < 0.4 ? 4 : 3]);
  }
}

}  // namespace

Canvas draw_bust(const Expression& face) {
  Canvas canvas(48, 80);
  const double dx = face.turn * 0.16, dy = 2 - face.nod * 0.25;  // the head moves over the shoulders
  auto at = [&](double x, double y, double near = 1) { return Point{x + dx * near, y + dy * near}; };

  for (double strand : {0.0, 1.0, 2.0})  // the mane behind: it falls over her left shoulder
    lock(canvas, at(32, 24, 0.6), at(45 + strand, 36, 0.4), {43 - strand * 4, 78 - strand * 4}, 5.6, hair);
  lock(canvas, at(17, 24, 0.6), at(5, 30, 0.4), {9, 52}, 4, hair);
  canvas.ball(24, 86, 21, 17, coat);  // shoulders, and a neck that is set into them
  canvas.limb({24, 44}, {24, 90}, 6.4, 13, coat);
  canvas.ellipse(25 + dx * 0.6, 50.5 + dy, 7.2, 3.4, coat[0]);   // under the chin it is dark
  lock(canvas, at(37, 30, 0.7), {45, 50}, {34, 77}, 4.2, hair);  // one strand came forward

  for (double side : {-1.0, 1.0}) {  // ears
    canvas.polygon({at(24 + side * 7, 23), at(24 + side * 16, 6, 0.9), at(24 + side * 15.5, 27)},
                   coat[side < 0 ? 3 : 1]);
    canvas.polygon({at(24 + side * 10, 22), at(24 + side * 14.6, 11, 0.9), at(24 + side * 14, 24)}, palette::flesh[1]);
  }
  Point head = at(24, 34), nose = at(24, 45.5, 1.4);
  canvas.ball(head.x, head.y, 15.2, 14, coat);
  canvas.ball(nose.x, nose.y, 8.8, 6.6, coat);

  const Ramp& skin = coat;
  for (int side : {0, 1}) {
    Point eye = at(side ? 32 : 16, 34, 1.15);
    double x = std::floor(eye.x) + 0.5, y = std::floor(eye.y) + 0.5, inward = side ? -1 : 1;
    canvas.ellipse(x, y, 4.6, 6, skin[0]);
    canvas.ellipse(x, y, 3.7, 5.1, palette::white);
    double px = x + face.look_x * 1.6 + inward * 0.5, py = y + face.look_y * 2 + 0.5;
    canvas.ellipse(px, py, 2.6 * face.pupil, 3.6 * face.pupil, face.iris);
    canvas.ellipse(px, py, 1.2 * face.pupil, 2 * face.pupil, palette::ink);
    canvas.put(int(px - 1.5), int(py - 1.5), palette::white);
    // lids come down from above, slanted by the mood
    for (int column = -5; column <= 5; ++column) {
      double slant = face.brows * inward * column * 0.55;
      double edge = y - 6.5 + face.lids * 12 + std::max(0.0, slant + std::abs(face.brows) * 1.2);
      for (int row = int(y - 7); row <= int(edge); ++row)
        if (std::hypot(column / 5.0, (row - y) / 6.6) < 1) {
          const double u = (int(x) + column + 0.5 - head.x) / 15.2,
                       v = (row + 0.5 - head.y) / 14;  // as the brow round it
          canvas.put(
              int(x) + column, row,
              row == int(edge) ? skin[0] : skin.lit(light_on(u, v, std::sqrt(std::max(0.0, 1 - u * u - v * v)))));
        }
      int brow = int(std::lround(y - 8.5 - std::abs(face.brows) * 0.5 + slant));
      if (std::abs(column) < 5) canvas.rect(int(x) + column, brow, 1, 2, palette::ink);
    }
    if (face.tears)
      for (int drop = 0; drop < 12; ++drop)
        canvas.rect(int(x) - int(inward * 2), int(y) + 5 + drop, drop % 5 == 4 ? 2 : 1, 1,
                    palette::frost[drop % 3 ? 3 : 4]);
  }
  int mx = int(nose.x), my = int(nose.y) + 2;
  canvas.rect(mx - 4, my - 5, 2, 1, skin[0]), canvas.rect(mx + 2, my - 5, 2, 1, skin[0]);
  switch (face.mouth) {
    case Mouth::closed:
      canvas.rect(mx - 4, my, 8, 1, skin[0]);
      break;
    case Mouth::smile:
      canvas.rect(mx - 4, my + 1, 8, 1, skin[0]), canvas.put(mx - 5, my, skin[0]),
          canvas.rect(mx + 4, my - 1, 1, 2, skin[0]);
      break;
    case Mouth::frown:
      canvas.rect(mx - 3, my, 6, 1, skin[0]), canvas.rect(mx - 5, my + 1, 2, 1, skin[0]),
          canvas.rect(mx + 3, my + 1, 2, 1, skin[0]);
      break;
    case Mouth::open:
      canvas.ellipse(mx, my + 1.5, 3.2, 3, palette::ink), canvas.ellipse(mx, my + 3, 2, 1.2, palette::blood[2]);
      break;
    case Mouth::grin:
    case Mouth::teeth:
      canvas.rect(mx - 7, my - 1, 14, 4, palette::ink);
      for (int tooth = -6; tooth < 6; tooth += 2)
        canvas.rect(mx + tooth, my, 1 + (face.mouth == Mouth::grin), 2, palette::bone[4]);
      if (face.mouth == Mouth::grin)
        canvas.rect(mx - 8, my - 3, 1, 3, palette::ink), canvas.rect(mx + 7, my - 3, 1, 3, palette::ink);
      break;
  }
  // horn and forelock over all
  canvas.polygon({at(22, 21), at(27, 21), at(25.5, 1, 0.9)}, coat[4]);
  canvas.polygon({at(25, 21), at(27, 21), at(25.5, 1, 0.9)}, coat[3]);
  for (int ring : {7, 12, 17})
    canvas.line(int(at(23, ring).x), int(at(0, ring).y), int(at(26, ring).x), int(at(0, ring).y) - 1, coat[1]);
  lock(canvas, at(22, 20), at(12, 20), at(7, 37), 4, hair);
  lock(canvas, at(25, 20), at(18, 18), at(12, 29), 3.6, hair);
  lock(canvas, at(27, 20), at(38, 19), at(40, 40), 4.2, hair);
  lock(canvas, at(26, 20), at(31, 20), at(36, 27), 3.4, hair);
  canvas.outline(palette::ink);
  return canvas;
}

}  // namespace kit
