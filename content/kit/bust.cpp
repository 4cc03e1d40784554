#include "bust.h"

#include "palette.h"

namespace kit {

namespace {

// Swells from root to tip, and shines along its left side
void draw_lock(Canvas& canvas, Point root, Point bend, Point tip, double thick, const Ramp& ramp) {
  const auto along = [&](double from, double to, const auto& draw) {
    constexpr int steps = 28;
    for (int step = 0; step <= steps; ++step) {
      const double t = from + (to - from) * step / steps, u = 1 - t;
      draw(t, Point{root.x * u * u + bend.x * 2 * u * t + tip.x * t * t,
                    root.y * u * u + bend.y * 2 * u * t + tip.y * t * t},
           std::max(0.6, thick * std::sin(0.5 + t * 2.6)));
    }
  };
  along(0, 1, [&](double t, Point at, double radius) { canvas.ellipse(at.x, at.y, radius, radius, ramp[t < 0.2 ? 1 : 2]); });
  along(0.12, 0.6, [&](double t, Point at, double radius) {
    canvas.ellipse(at.x - radius * 0.45, at.y - radius * 0.3, std::max(0.55, radius * 0.22), 0.8, ramp[t < 0.4 ? 4 : 3]);
  });
}

}  // namespace

Canvas draw_bust(const Head& who, const Expression& face) {
  Canvas canvas(48, 80);
  const Ramp& coat = who.coat;
  const double dx = face.turn * 0.16, dy = 2 - face.nod * 0.25;  // the head moves over the shoulders
  auto at = [&](double x, double y, double near = 1) { return Point{x + dx * near, y + dy * near}; };
  auto comb = [&](const std::vector<Lock>& locks) {
    for (const auto& [root, bend, tip, thick] : locks)
      draw_lock(canvas, at(root.x, root.y, root.near), at(bend.x, bend.y, bend.near), at(tip.x, tip.y, tip.near), thick,
                who.hair);
  };

  comb(who.behind);
  canvas.ball(24, 86, 21, 17, coat);  // shoulders, and a neck that is set into them
  canvas.limb({24, 44}, {24, 90}, who.broad ? 8.4 : 6.4, who.broad ? 15 : 13, coat);
  canvas.ellipse(25 + dx * 0.6, who.broad ? 51.5 + dy : 50.5 + dy, who.broad ? 8.6 : 7.2, 3.4, coat[0]);  // chin's shadow
  comb(who.on_shoulders);

  for (double side : {-1.0, 1.0}) {  // ears
    const double tip = who.broad ? 12 : 6;
    canvas.polygon({at(24 + side * 7, 23), at(24 + side * 16, tip, 0.9), at(24 + side * 15.5, 27)},
                   coat[side < 0 ? 3 : 1]);
    canvas.polygon({at(24 + side * 10, 22), at(24 + side * 14.6, tip + 5, 0.9), at(24 + side * 14, 24)},
                   palette::flesh[1]);
  }
  Point head = at(24, 34), nose = at(24, 45.5, 1.4);
  canvas.ball(head.x, head.y, 15.2, 14, coat);
  canvas.ball(nose.x, nose.y, who.broad ? 10.6 : 8.8, who.broad ? 7.4 : 6.6, coat);

  for (int side : {0, 1}) {
    Point eye = at(side ? 32 : 16, 34, 1.15);
    double x = std::floor(eye.x) + 0.5, y = std::floor(eye.y) + 0.5, inward = side ? -1 : 1;
    canvas.ellipse(x, y, 4.6, 6, coat[0]);
    canvas.ellipse(x, y, 3.7, 5.1, palette::white);
    double px = x + face.look_x * 1.6 + inward * 0.5, py = y + face.look_y * 2 + 0.5;
    canvas.ellipse(px, py, 2.6 * face.pupil, 3.6 * face.pupil,
                   face.iris.empty() ? who.iris : face.iris);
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
              row == int(edge) ? coat[0] : coat.lit(light_on(u, v, std::sqrt(std::max(0.0, 1 - u * u - v * v)))));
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
  canvas.rect(mx - 4, my - 5, 2, 1, coat[0]), canvas.rect(mx + 2, my - 5, 2, 1, coat[0]);
  switch (face.mouth) {
    case Mouth::closed:
      canvas.rect(mx - 4, my, 8, 1, coat[0]);
      break;
    case Mouth::smile:
      canvas.rect(mx - 4, my + 1, 8, 1, coat[0]), canvas.put(mx - 5, my, coat[0]),
          canvas.rect(mx + 4, my - 1, 1, 2, coat[0]);
      break;
    case Mouth::frown:
      canvas.rect(mx - 3, my, 6, 1, coat[0]), canvas.rect(mx - 5, my + 1, 2, 1, coat[0]),
          canvas.rect(mx + 3, my + 1, 2, 1, coat[0]);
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
  if (who.horn) {
    canvas.polygon({at(22, 21), at(27, 21), at(25.5, 1, 0.9)}, coat[4]);
    canvas.polygon({at(25, 21), at(27, 21), at(25.5, 1, 0.9)}, coat[3]);
    for (int ring : {7, 12, 17})
      canvas.line(int(at(23, ring).x), int(at(0, ring).y), int(at(26, ring).x), int(at(0, ring).y) - 1, coat[1]);
  }
  comb(who.over);
  canvas.outline(palette::ink);
  return canvas;
}

}  // namespace kit
