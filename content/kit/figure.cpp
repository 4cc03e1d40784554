#include "figure.h"

#include "dice.h"
#include "palette.h"

namespace kit {

namespace {

constexpr double whole_turn = 2 * 3.14159265358979;

void add_leg(Figure& figure, const Build& build, Vec joint, Vec foot, bool hind, double width) {
  // knees bend forward, hocks backward, the more the leg is folded
  Vec way = foot - joint;
  double folded = std::max(0.0, build.leg + 1 - std::sqrt(way.x * way.x + way.y * way.y + way.z * way.z));
  Vec knee = mix(joint, foot, 0.5) + Vec{0, 0, (hind ? -0.8 : 0.8) * (0.4 + folded * 0.7)};
  figure.solid.limb(joint, knee, width * 1.35, width, part::skin);
  figure.solid.limb(knee, foot + Vec{0, 1.2, 0}, width, width, part::skin);
  figure.solid.limb(foot + Vec{0, 1.6, 0}, foot + Vec{0, 0.8, 0.2}, build.hoof * 0.85, build.hoof, part::hoof);
}

}  // namespace

Figure stand_up(const Build& build, const Pose& pose) {
  Figure figure;
  double height = build.legless ? build.leg + 2 : 1 + build.leg * (1 - 0.55 * pose.crouch) + build.rump * 0.55;
  height += pose.lift;
  figure.hip = {0, height, -build.length / 2};
  double pitch = pose.pitch;
  figure.on_body = [hip = figure.hip, pitch](Vec v) { return hip + turned_x(v, pitch); };
  figure.shoulder = figure.on_body({0, 0.3, build.length});
  const Vec half = {build.breadth, 0, 0};
  for (int side : {-1, 1})
    figure.solid.limb(figure.hip + half * side, figure.shoulder + half * side, build.rump, build.chest, part::skin);

  double lean = (build.neck_lean * (1 - pose.limp) + pitch * 0.5) * whole_turn / 360;
  figure.neck_base = figure.on_body({0, 1, build.length});
  figure.head = figure.neck_base + Vec{0, std::sin(lean) * (build.neck + build.head * 0.6),
                                       std::cos(lean) * (build.neck + build.head * 0.6) + pose.reach};
  figure.solid.limb(figure.neck_base, mix(figure.neck_base, figure.head, 0.8), build.chest * 0.8, build.neck_width,
                    part::skin);
  double nod = pose.nod + pitch * 0.3, aside = pose.look_aside;
  figure.on_head = [head = figure.head, nod, aside](Vec v) { return head + turned_y(turned_x(v, nod), aside); };
  for (int side : {-1, 1}) figure.solid.ball(figure.on_head(half * side), build.head, part::skin);
  figure.muzzle = figure.on_head({0, -build.head * 0.38, build.head * 0.55 + build.muzzle * 0.75});
  figure.solid.limb(figure.on_head({0, -build.head * 0.25, build.head * 0.4}), figure.muzzle, build.muzzle_width * 1.15,
                    build.muzzle_width, part::skin);
  for (int side : {-1, 1}) {
    if (build.ear > 0)
      figure.solid.limb(
          figure.on_head({side * (build.head * 0.55 + build.breadth), build.head * 0.7, -build.head * 0.1}),
          figure.on_head({side * (build.head * 0.75 + build.breadth), build.head * 0.8 + build.ear, -build.head * 0.2}),
          1.4, 0.7, part::skin);
    figure.eyes[side > 0] = figure.on_head(
        {side * build.eyes_apart, build.eye_height,
         std::sqrt(std::max(0.1, build.head * build.head - std::pow(build.eyes_apart - build.breadth, 2)))});
  }
  if (build.legless) return figure;

  for (int leg = 0; leg < 4; ++leg) {
    bool hind = leg >= 2;
    int side = leg % 2 ? 1 : -1;
    // diagonal pairs swing together
    double circle = (pose.step + ((leg == 0 || leg == 3) ? 0 : 0.5)) * whole_turn;
    Vec joint = hind ? figure.hip : figure.shoulder;
    joint = joint + Vec{side * build.stance, -0.8, hind ? -0.4 : 0.2};
    Vec foot = {side * (build.stance + pose.crouch * 0.8), 0,
                (hind ? -build.length / 2 - 0.6 : build.length / 2 + 0.4)};
    foot = foot + Vec{0, std::max(0.0, std::sin(circle)) * pose.stride * 0.8, std::cos(circle) * pose.stride};
    foot = foot + Vec{0, 0, (hind ? -3.5 : 3.5) * pose.limp};
    if (!hind && pitch > 8) {
      double kick = pose.forelegs;
      foot = joint + Vec{0, -build.leg * (0.75 - 0.55 * kick) + side * 0.8, build.leg * (0.25 + 0.65 * kick)};
    }
    figure.hooves[std::size_t(leg)] = foot;
    add_leg(figure, build, joint, foot, hind, build.leg_width);
  }
  return figure;
}

void add_mane(Figure& figure, const Build& build, const Hair& hair, const Pose& pose) {
  double head = build.head, r = hair.thick;
  Dice dice(std::uint64_t(hair.fringe * 31 + hair.locks * 17 + hair.crest * 7 + hair.cheeks * 3));
  auto rough = [&] { return hair.ragged ? dice.between(-1.3, 1.3) : 0.0; };
  // from the brow over the top of the head down to the shoulders
  auto along = [&](double t) {
    double angle = (25 + t * 150) * whole_turn / 360;
    return figure.on_head({0, std::sin(angle) * head * 0.95, std::cos(angle) * head * 0.95});
  };
  auto crest_of = [&](double t) {
    return t < 0.7 ? along(t / 0.7 * 0.8)
                   : mix(along(0.8), figure.neck_base + Vec{0, build.chest * 0.5, -build.chest * 0.7}, (t - 0.7) / 0.3);
  };
  if (hair.crest > 0)
    for (double t = 0.1; t <= 1; t += 0.09) {
      Vec root = crest_of(t), away = root - mix(figure.head, figure.neck_base, std::max(0.0, t - 0.5));
      double length = std::sqrt(away.x * away.x + away.y * away.y + away.z * away.z);
      for (int side : {-1, 1}) {
        Vec beside = root + Vec{side * build.breadth * 0.6, 0, 0};
        figure.solid.limb(beside, beside + away * ((hair.crest + rough()) / length) + Vec{0, 0, -pose.sway}, r, r * 0.6,
                          part::mane);
      }
    }
  if (hair.locks > 0)
    for (double t = 0.25; t <= 1; t += 0.11)
      for (int side : {-1, 1}) {
        if (hair.side != 0 && side != hair.side && t > 0.5) continue;
        Vec root = crest_of(t) + Vec{side * build.breadth, 0, 0};
        Vec end = root + Vec{side * (2.2 + t), -hair.locks + rough(), -1.2 - t - pose.sway * 1.5};
        figure.solid.limb(root, mix(root, end, 0.5) + Vec{side * 0.8, 0.6, 0}, r * 1.1, r * 1.1, part::mane);
        figure.solid.limb(mix(root, end, 0.5) + Vec{side * 0.8, 0.6, 0}, end, r * 1.1, r * 0.6, part::mane);
      }
  if (hair.fringe > 0)
    for (double offset : {-0.55, 0.0, 0.55}) {
      double side = hair.side != 0 ? hair.side : (offset < 0 ? -1 : 1);
      Vec root = figure.on_head({offset * head, head * 0.95, head * 0.35});
      Vec end = figure.on_head({offset * head * 1.2 + side * hair.fringe * 0.45,
                                head * 0.95 - hair.fringe * 0.55 + rough() * 0.5, head * 0.95});
      figure.solid.limb(root, end, r, r * 0.7, part::mane);
    }
  if (hair.cheeks > 0)
    for (int side : {-1, 1}) {
      if (hair.side != 0 && side != hair.side) continue;
      Vec root = figure.on_head({side * (head * 0.7 + build.breadth), head * 0.75, 0.5});
      Vec bend = figure.on_head({side * (head + 0.4 + build.breadth), 0, 0.5});
      figure.solid.limb(root, bend, r, r * 1.1, part::mane);
      figure.solid.limb(bend, bend + Vec{side * 0.2, -hair.cheeks + rough(), -pose.sway}, r * 1.1, r * 0.6, part::mane);
    }
  if (hair.bun > 0) figure.solid.ball(figure.on_head({0, head * 0.9, -head * 0.75}), hair.bun, part::mane);
}

void add_tail(Figure& figure, const Build& build, const Tail& tail, const Pose& pose) {
  if (tail.length <= 0) return;
  Dice dice(std::uint64_t(tail.length * 13 + tail.curl * 7));
  Vec at = figure.on_body({0, build.rump * 0.6, -build.rump * 0.85});
  Vec way = {pose.sway * 0.25, 0.15, -1};
  double length = tail.length, step = 0.5;
  const double fall = pose.roll == 0 ? 0.2 : 0.2 - 0.35 * pose.limp;  // of the dead it lies along the back
  for (double gone = 0; gone < length; gone += step) {
    double share = gone / length;
    double radius = tail.tuft ? (share < 0.7 ? 0.75 : 0.8 + std::sin((share - 0.7) / 0.3 * 3) * tail.thick * 1.2)
                              : tail.thick * (0.75 + tail.bush * std::sin(share * 2.6)) * (share > 0.85 ? 0.7 : 1);
    figure.solid.ball(at, radius, part::tail);
    if (tail.ragged && int(gone * 2) % 3 == 0)
      figure.solid.limb(at, at + Vec{dice.between(-1.5, 1.5), dice.between(-2.5, -0.5), dice.between(-2, 0)},
                        tail.thick * 0.7, 0.5, part::tail);
    way = way + Vec{pose.sway * 0.03, tail.curl > 0 && share > 0.55 ? tail.curl * 0.35 : -fall,
                    tail.curl > 0 && share > 0.75 ? tail.curl * 0.2 : 0.06};
    double size = std::sqrt(way.x * way.x + way.y * way.y + way.z * way.z);
    at = at + way * (step / size);
    at.y = std::max(at.y, 0.8);
  }
}

void add_wings(Figure& figure, const Build& build, Wings wings, const Pose& pose) {
  if (wings == Wings::none) return;
  double open = pose.spread;
  for (int side : {-1, 1}) {
    auto at = [&](double out, double up, double ahead) {
      return figure.on_body({side * out, up, build.length + ahead});
    };
    Vec root = at(build.chest * 0.7, build.chest * 0.6, -1);
    Vec wrist = at(build.chest + 1 + open * 5, build.chest * 0.9 + 1.5 + open * 4, -2.5);
    if (wings == Wings::bat) {
      // three fingers from a high claw, skin between them
      Vec claw = wrist + Vec{0, 1 + open * 5, 0};
      Vec far = at(build.chest + 1.5 + open * 9, 3 + open * 3, -10);
      Vec middle = at(build.chest + 1.2 + open * 7, -1.5, -9);
      Vec near = at(build.chest + 0.8 + open * 5, -3.5, -4.5);
      figure.solid.limb(root, claw, 0.9, 0.6, part::wing);
      for (const auto& [from, to] : {std::pair{far, middle}, {middle, near}, {near, root}}) {
        Vec bay = mix(mix(from, to, 0.5), claw, 0.4);
        figure.solid.sheet(claw, from, bay, 0.6, part::wing);
        figure.solid.sheet(claw, bay, to, 0.6, part::wing);
      }
    } else if (wings == Wings::moth) {  // two broad leaves, the upper one raised
      Vec upper = at(build.chest + 1 + open * 8, build.chest + 4 + open * 5, -6);
      Vec outer = at(build.chest + 1 + open * 9, 1.5, -8);
      Vec lower = at(build.chest + 0.8 + open * 5, -3.5, -7);
      figure.solid.sheet(root, upper, outer, 0.9, part::wing);
      figure.solid.sheet(root, outer, lower, 0.9, part::wing);
    } else if (wings == Wings::dragonfly) {  // two long blades, one above the other
      for (double height : {3.5, -1.0}) {
        Vec tip = at(build.chest + 1 + open * 10, height + 3 * open, -11 + open * 3);
        figure.solid.limb(root, tip, 0.7, 1.2, part::wing);
      }
    } else {
      figure.solid.limb(root, wrist, 1.5, 1.4, part::wing);
      for (int feather = 0; feather < 5; ++feather) {
        double share = feather / 4.0;
        Vec tip = at(build.chest + 0.9 + open * (8 - share * 4), 2.2 - share * 3.6 + open * (2.5 - share * 3),
                     -9 + share * 4.5 + open * 2);
        figure.solid.limb(mix(wrist, root, share * 0.8), tip, 1.1, 0.7, part::wing);
      }
    }
  }
}

void add_horn(Figure& figure, const Build& build, double length) {
  if (length <= 0) return;
  figure.solid.limb(figure.on_head({0, build.head * 0.8, build.head * 0.5}),
                    figure.on_head({0, build.head * 0.8 + length, build.head * 0.5 + length * 0.45}), 1.1, 0.5,
                    part::horn);
}

void lay_down(Figure& figure, const Pose& pose) {
  if (pose.roll == 0) return;
  figure.move([&](Vec v) { return turned_z(v, -pose.roll); });
  double low = figure.solid.lowest(), middle = (figure.hip.z + figure.head.z) / 2 * pose.limp;
  figure.move([&](Vec v) { return v + Vec{0, -low, -middle}; });
}

Figure pose(const Character& character, const Pose& pose) {
  Figure figure = stand_up(character.build, pose);
  add_mane(figure, character.build, character.mane, pose);
  add_tail(figure, character.build, character.tail, pose);
  add_wings(figure, character.build, character.wings, pose);
  add_horn(figure, character.build, character.horn);
  if (character.extras) character.extras(figure, pose);
  lay_down(figure, pose);
  return figure;
}

View stand_view(const Character& character, const Figure& figure, const Pose& pose, double yaw, double tilt) {
  View view{yaw, tilt};
  view.rise = yaw == front ? character.front_rise : yaw == back ? 0.92 : 1;
  double slope = std::sin(tilt * whole_turn / 360), turned = std::abs(std::cos(yaw * whole_turn / 360));
  double depth = turned * (character.build.length / 2 + 0.5) + (1 - turned) * character.build.stance;
  view.ground = 30 - depth * slope;
  if (yaw == front) view.x += character.front_shift;
  view.x -= character.back_shift * (pose.roll != 0 ? 1 - pose.limp : 1) * std::sin(yaw * whole_turn / 360);
  if (pose.roll != 0) {
    double bottom = 0;
    for (const Vec& hoof : figure.hooves) bottom = std::max(bottom, project(hoof, view).y + 1);
    for (const Vec& point : {figure.hip, figure.shoulder, figure.head})
      bottom = std::max(bottom, project(point, view).y + character.build.chest);
    view.ground += 30 - bottom;
  }
  return view;
}

Canvas portray(const Character& character, const Pose& stance, double yaw, double tilt) {
  Figure figure = pose(character, stance);
  View view = stand_view(character, figure, stance, yaw, tilt);
  if (stance.roll > 90) view.ground -= std::max(0.0, figure.solid.rows(view).second - 31);
  for (int again = 0; again < 3; ++again)  // who rears too high is pressed together, never cut
    if (const double top = figure.solid.rows(view).first; top < 1) view.rise *= (view.ground - 1) / (view.ground - top);
  Look look = figure.solid.look(view, 32, 32);
  Canvas canvas = paint(look, character.ramps);
  for (int number = 0; number < 2; ++number) {
    if (character.eyes < 2 && number != 0) continue;
    Vec seen = project(figure.eyes[std::size_t(number)], view);
    int x = int(std::floor(seen.x)), y = int(std::floor(seen.y));
    if (look.at(x, y).depth > seen.z + 1.2) continue;
    if (character.socket.a)
      for (auto [dx, dy] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}})
        if (look.at(x + dx, y + dy).part >= 0) canvas.put(x + dx, y + dy, character.socket);
    canvas.put(x, y, character.iris);
    if (character.socket.a) canvas.put(x + (seen.x - x > 0.5 ? 1 : -1), y, mix(character.iris, character.socket, 0.35));
    if (character.eye_white.a) {
      canvas.put(x, y - 1, character.eye_white);
      canvas.put(x, y + 1, character.iris);
    }
  }
  canvas.outline(palette::ink);
  return canvas;
}

Pose walking(int frame, double stride) {
  Pose pose;
  pose.step = frame / 4.0;
  pose.stride = stride;
  pose.lift = frame % 2 ? 0.7 : 0;
  pose.nod = frame % 2 ? 2 : -2;
  pose.sway = frame % 2 ? 0.6 : -0.2;
  return pose;
}

Pose striking(int frame) {
  constexpr double pitch[] = {8, 20, 32, 38, 34, 10, 6, 3}, reach[] = {0, -0.5, -1, -1.5, -1, 3.5, 3, 1},
                   kick[] = {0.1, 0.2, 0.35, 0.5, 0.7, 1, 0.8, 0.3};
  Pose pose;
  pose.pitch = pitch[frame];
  pose.reach = reach[frame];
  pose.forelegs = kick[frame];
  pose.nod = frame >= 5 ? -18 : 10;
  pose.sway = frame >= 5 ? -1 : 0.7;
  pose.spread = frame < 5 ? frame * 0.22 : 0.3;
  return pose;
}

Pose falling(double share) {
  Pose pose;
  pose.pitch = share < 0.35 ? 22 * std::sin(share / 0.35 * 3.14159) : 0;
  pose.crouch = 0.8 * std::sin(std::clamp((share - 0.15) / 0.75, 0.0, 1.0) * 3.14159);  // knees give way, then stretch
  pose.limp = std::clamp((share - 0.25) / 0.6, 0.0, 1.0);
  pose.roll = -84 * std::clamp((share - 0.3) / 0.55, 0.0, 1.0);
  pose.stride = 2.6 * pose.limp;  // the legs of a pair fall apart, so that four are seen
  pose.sway = share * 0.6;
  return pose;
}

}  // namespace kit
