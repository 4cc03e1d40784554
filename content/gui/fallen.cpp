/*
 * Builds the fallen heroine as a solid of balls and limbs, paints it, then adds small details
 * straight in pixels. The fall function also notes where the eye and nose are in space, and
 * draw_fallen projects those points with the same view that made the picture. The fate selects the
 * pose, the look of the eye, and whether there are wounds or drops. All painting happens on a
 * separate body canvas, which is laid over the scene at the end.
 */
#include "fallen.h"

#include "kit/dice.h"
#include "kit/palette.h"
#include "kit/people.h"

using namespace kit;

namespace {

// Sunk down on her side, her head to the right; space and sizes are those of a standing figure.
struct Fallen {
  Sculpture solid;
  // Points in the space of the solid, kept because eye and nose are painted only after projection.
  Vec eye, nose, ahead;
};

// A lock of hair from its root over a bend to its tip; nothing sinks into the ground.
void lock(Sculpture& solid, Vec root, Vec bend, Vec tip, double thick, int part) {
  // The balls swell and thin out along the lock: thick 1.5 starts at a radius of about 0.85, peaks
  // at 1.5 near t = 0.42 and ends at about 0.36. The lower bound of 0.35 keeps thin tips from
  // vanishing.
  constexpr int steps = 40;
  for (int step = 0; step <= steps; ++step) {
    const double t = double(step) / steps, radius = std::max(0.35, thick * std::sin(0.6 + t * 2.3));
    // Mixing the two mixes gives a smooth curve that leans towards the bend without passing
    // through it.
    Vec at = mix(mix(root, bend, t), mix(bend, tip, t), t);
    // The ground is y = 0. A ball near it is lifted until its centre is 0.6 of its radius up, so
    // the hair lies flat on the ground.
    at.y = std::max(at.y, radius * 0.6);
    solid.ball(at, radius, part);
  }
}

void add_trunk(Sculpture& solid, Vec hip, Vec shoulder) {
  // Balls at steps of 0.01 overlap into a smooth trunk that narrows from 4.3 at the hip towards
  // 3.4 at the shoulder.
  for (double t = 0; t <= 1; t += 0.01) solid.ball(mix(hip, shoulder, t), 4.3 - 0.9 * t, part::skin);
  solid.ball(hip + Vec{0.6, -0.6, 2}, 3.3, part::skin);  // the haunch, its leg folded under
  const Vec hock = hip + Vec{-1.6, -2.6, 5}, hoof = hip + Vec{4.2, -2.5, 5.8};
  solid.limb(hip + Vec{2.2, -2, 4}, hock, 1.5, 1.2, part::skin);
  solid.limb(hock, hoof, 1.15, 1.1, part::skin);
  solid.limb(hoof, hoof + Vec{1.2, 0, 0.1}, 1.3, 1.5, part::hoof);
}

void add_forelegs(Sculpture& solid, Vec shoulder, double curled) {
  // The knee stays in place; only the hoof of this leg moves with curled.
  const Vec knee{11.4, 1.3, 6.2}, hoof = mix(Vec{17.4, 1.1, 8.4}, Vec{15.4, 1.1, 9.4}, curled);
  solid.limb(shoulder + Vec{0.6, -1.4, 2.2}, knee, 2, 1.3, part::skin);
  solid.limb(knee, hoof, 1.25, 1.1, part::skin);
  solid.limb(hoof, hoof + Vec{1.2, 0, 0.3}, 1.3, 1.55, part::hoof);
  solid.limb(shoulder + Vec{1.6, -1.6, 2.6}, Vec{11.6, 1.2, 4.2}, 1.7, 1.2, part::skin);
}

// `curled` draws the head in to the forelegs.
Fallen fall(double curled) {
  Fallen fallen;
  Sculpture& solid = fallen.solid;
  const Vec hip{0, 3.6, 0}, shoulder{7.6, 3.4, 0.2};
  // Both directions are about one unit long, so factors such as 6.4 along ahead are distances in
  // the solid's own units. Eye, nose, muzzle, horn and forelock hang on head and ahead and follow
  // when the pose changes.
  const Vec head = mix(Vec{16.4, 4.2, 2.6}, Vec{13.6, 4.2, 5.2}, curled),
            ahead = mix(Vec{0.88, -0.22, 0.42}, Vec{0.35, -0.25, 0.9}, curled);
  add_trunk(solid, hip, shoulder);
  add_forelegs(solid, shoulder, curled);
  for (double t = 0; t <= 1; t += 0.01)
    solid.ball(mix(mix(shoulder, {11.4, 4.4, -0.2}, t), mix({11.4, 4.4, -0.2}, head, t), t), 3.5 - t, part::skin);
  fallen.eye = head + ahead * 1.6 + Vec{0, 1.1, 4.4};
  fallen.nose = head + ahead * 6.4 + Vec{0, -0.9, 0};
  fallen.ahead = ahead;
  solid.ball(head, 4.9, part::skin);
  solid.limb(head + ahead * 2, fallen.nose, 3.3, 2.1, part::skin);
  solid.limb(head + Vec{-1.8, 3.8, 0.6}, head + Vec{-6.2, 6.4, 1.6}, 1.7, 0.5, part::skin);  // ears
  solid.limb(head + Vec{0.2, 3.8, -2.4}, head + Vec{-2.4, 7.6, -3.6}, 1.5, 0.5, part::skin);
  solid.limb(head + ahead * 2 + Vec{0, 3.8, -0.6}, head + ahead * 5.4 + Vec{1.2, 8.6, -1.4}, 1.15, 0.3, part::horn);

  // The mane slides over the neck and spreads on the ground.
  const Vec withers = shoulder + Vec{-0.4, 3.2, -0.6}, poll = head + Vec{-2.4, 4.2, -0.4};
  // Roots run evenly from withers to poll, t from 0 to 1. The sines spread the tips unevenly, yet
  // give the same mane at each call.
  for (int strand = 0; strand < 11; ++strand) {
    const double t = strand / 10.0;
    const Vec root = mix(withers, poll, t);
    lock(solid, root, root + Vec{-1.4, 1.2, 3.4},
         root + Vec{-3.4 + 2.2 * t + 0.9 * std::sin(strand * 2.3), -6, 6 + 1.5 * std::sin(strand * 4.1 + 1)}, 1.5,
         part::mane);
  }
  const Vec crown = head + Vec{0, 4.9, -0.2};
  lock(solid, crown, head + ahead * 3 + Vec{0.4, 5.2, 0.6}, head + ahead * 4.2 + Vec{0.2, 2.4, 2}, 1.1, part::mane);
  lock(solid, crown, head + Vec{-0.8, 4.6, 3.4}, head + Vec{-2.6, -1.6, 5.6}, 1.4, part::mane);
  const Vec dock = hip + Vec{-3.6, 0.8, -0.6};
  for (int strand = 0; strand < 5; ++strand)
    lock(solid, dock, dock + Vec{-4.2, 1.6, -0.8 + strand * 0.4},
         dock + Vec{-5.8 + strand * 0.9, -4, 3.4 + strand * 1.1}, 1.6, part::tail);
  return fallen;
}

// Three claws went over her flank.
void add_wound(Canvas& body, const Look& look, Vec flank) {
  // The cuts stand 5 pixels apart, each starting one row lower than the last, and drift left by a
  // pixel every two rows.
  for (int claw = 0; claw < 3; ++claw)
    for (int step = 0; step < 13; ++step) {
      const int x = int(flank.x) + claw * 5 - step / 2, y = int(flank.y) - 6 + step + claw;
      // Pixels of hair or hoof are skipped, so the cuts seem to pass beneath the mane.
      if (look.at(x, y).part != part::skin) continue;
      body.put(x, y, palette::blood[step < 9 ? 3 : 2]);
      if (step > 2 && step < 10) body.put(x + 1, y, palette::blood[1]);
    }
}

// Half shut, or still wide with fear and full of tears
void add_eye(Canvas& body, int x, int y, bool afraid, const Character& heroine) {
  // Rows above the lid are skin. At -1 the two top rows are covered; at -3 none are, as the loop
  // starts there.
  const int lid = afraid ? -3 : -1;
  for (int dy = -3; dy <= 2; ++dy)
    for (int dx = -3; dx <= 3; ++dx)
      if (std::hypot(dx / 3.6, (dy + 0.5) / 3.2) < 1)
        body.put(x + dx, y + dy, dy < lid ? heroine.ramps.at(part::skin)[1] : palette::white);
  if (!afraid) body.rect(x - 3, y - 1, 7, 1, palette::ink);
  // The flag counts as 1 here, so a frightened eye looks one pixel higher.
  body.rect(x, y - afraid, 2, 2, heroine.iris);
  body.put(x, y, palette::ink);
  // The tears run only when she is afraid and step one pixel left after the sixth drop.
  for (int drop = 0; afraid && drop < 9; ++drop)
    body.put(x - 1 - (drop > 5), y + 3 + drop, palette::frost[drop % 3 ? 3 : 4]);
}

}  // namespace

void draw_fallen(Canvas& canvas, double x, double y, Fate fate) {
  constexpr double scale = 3.2;
  const Fallen fallen = fall(fate == Fate::fear ? 1 : 0);
  const Character heroine = zoz();
  // The hip is the origin of the solid, so moving it 6 units left brings the middle of the body to
  // x.
  const View view{.yaw = front, .tilt = 24, .scale = scale, .x = x - 6 * scale, .ground = y - 4};
  // The look has the size of the canvas, so its pixels match those of body and body can be drawn
  // at 0, 0.
  const Look look = fallen.solid.look(view, canvas.width(), canvas.height());
  Canvas body = paint(look, heroine.ramps);
  if (fate == Fate::wounds) add_wound(body, look, project({1.2, 5.6, 3.6}, view));
  const Vec eye = project(fallen.eye, view), nose = project(fallen.nose + fallen.ahead, view);
  add_eye(body, int(eye.x), int(eye.y), fate == Fate::fear, heroine);
  body.put(int(nose.x), int(nose.y) - 2, heroine.ramps.at(part::skin)[0]);
  for (int drop = 0; fate == Fate::toxins && drop < 7; ++drop)
    body.rect(int(nose.x) + drop % 2, int(nose.y) + 1 + drop, 2, 1, palette::toxin[drop % 3 ? 3 : 4]);
  // The outline comes after wounds, eye and drops to enclose them too, and before the scene is
  // underneath.
  body.outline(palette::ink);
  canvas.draw(body, 0, 0);
}
