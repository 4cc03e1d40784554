#include "families.h"
#include "kinds.h"
#include "kit/dice.h"
#include "kit/palette.h"

// What the player and the monsters strike and throw. Everything that flies points right.
namespace figures {

using namespace kit;

namespace {

constexpr double to_degrees = 57.29578;

// A tool as it is found, lying flat: `along` runs from the hand to its tip, `ahead` to the side that strikes.
using Tool = Color (*)(double along, double ahead);

Color knife(double along, double ahead) {
  const double side = std::abs(ahead);
  if (along < 0) return clear;
  if (along < 5) return side > 1.5 ? clear : palette::wood[ahead < 0 ? 3 : 2];
  if (along < 6.6) return side > 3.2 ? clear : palette::brass[ahead < 0 ? 3 : 2];
  const double edge = 2.7 - std::max(0.0, along - 12) * 0.95;  // the edge runs up to the tip in the back
  if (ahead < -1.9 || ahead > edge) return clear;
  return ahead > edge - 1.2 ? palette::snow[4] : palette::iron[ahead < -0.8 ? 2 : 3];
}

Color wrench(double along, double ahead) {
  const double side = std::abs(ahead), jaws = std::hypot((along - 17.5) / 4.6, ahead / 4.8);
  if (along < 0 || (along > 16 && side < 1.8)) return clear;
  if (jaws < 1) return palette::iron[ahead < -2 ? 4 : ahead < 2 ? 3 : 2];
  if (along > 15 || side > (along < 6 ? 1.9 : 1.5)) return clear;
  return along < 6 ? palette::blood[ahead < 0 ? 3 : 2] : palette::iron[ahead < 0 ? 4 : 3];
}

// It sweeps from above to below and leaves a thin trail. The origin of a swing lies on its owner, so the reach is what
// the picture covers.
struct Swing {
  double hand, reach;
  double from, to;  // degrees over the five frames, 0 points ahead
  Tool tool;
};

void draw_swing(Album& album, const std::string& name, const Swing& swing) {
  const SpriteRow& row = album.row(name);
  album.draw(name, [&](Canvas& canvas, int frame) {
    const double head = swing.from + (swing.to - swing.from) * frame / (row.frames - 1.0);
    Canvas trail(canvas.width(), canvas.height());
    canvas.each([&](int x, int y, Color) {
      const double dx = x + 0.5 - row.origin_x, dy = y + 0.5 - row.origin_y, out = std::hypot(dx, dy),
                   angle = std::atan2(dy, dx) * to_degrees, behind = (head - angle) / 50;
      if (behind > 0.3 && behind < 1 && angle > swing.from && std::abs(out - swing.reach + 3) < 0.6)
        trail.put(x, y, palette::snow[behind < 0.6 ? 2 : 1]);
      const double turn = head / to_degrees;
      return swing.tool(dx * std::cos(turn) + dy * std::sin(turn) - swing.hand,
                        dy * std::cos(turn) - dx * std::sin(turn));
    });
    canvas.outline(palette::ink);
    trail.draw(canvas, 0, 0);
    canvas = trail;
  });
}

void draw_needles(Album& album) {
  const SpriteRow& row = album.row("spr_needle_attack");
  album.draw("spr_needle_attack", [&](Canvas& canvas, int frame) {
    const int tip[] = {14, 20, 28, 35, 38};
    for (int side : {-2, 2}) {
      int y = row.origin_y + side;
      canvas.rect(row.origin_x + tip[frame] - 13, y, 12, 1, palette::iron[4]);
      canvas.rect(row.origin_x + tip[frame] - 13, y + 1, 9, 1, palette::iron[2]);
      canvas.put(row.origin_x + tip[frame] - 1, y, palette::white);
      canvas.rect(row.origin_x + tip[frame] - 15, y, 2, 2, palette::blood[3]);
    }
    if (frame >= 2) canvas.rect(row.origin_x + 8, row.origin_y, tip[frame] - 22, 1, palette::snow[3]);
    canvas.outline(palette::ink);
  });
}

// A ball of flame with a bright heart; its tongues flicker backwards.
void draw_flame(Canvas& canvas, double cx, double cy, double radius, const Ramp& ramp, std::uint64_t flicker) {
  canvas.each([&](int x, int y, Color below) {
    double dx = x + 0.5 - cx, dy = y + 0.5 - cy;
    double heat = 1.15 - std::hypot(dx * (dx < 0 ? 0.62 : 1.05), dy) / radius +
                  (noise(x * 0.6 + flicker * 3.1, y * 0.6, flicker) - 0.5) * 0.7;
    if (heat < 0.15) return below;
    return heat > 0.95 ? palette::white : ramp.lit(std::clamp(heat, 0.21, 0.99));
  });
}

// Crackling light without colour of its own: the game tints it.
void draw_sparks(Canvas& canvas, double cx, double cy, double radius, int arms, std::uint64_t seed) {
  Dice dice(seed);
  for (int arm = 0; arm < arms; ++arm) {
    double angle = (arm + dice.between(-0.4, 0.4)) / arms * 6.283, x = cx, y = cy;
    for (double out = 0; out < radius; out += 1) {
      angle += dice.between(-0.7, 0.7);
      x += std::cos(angle), y += std::sin(angle);
      double left = 1 - out / radius;
      canvas.put(int(x), int(y), left > 0.4 ? palette::white : rgb(0xc0c0c8));
    }
  }
}

void draw_shots(Album& album) {
  album.draw("spr_fireball", [](Canvas& canvas, int frame) {
    draw_flame(canvas, 14, 8, 6.5, frame == 0 ? palette::fire : palette::frost, std::uint64_t(frame + 3));
  });
  album.draw("spr_plasmaball", [](Canvas& canvas, int) {
    canvas.ellipse(8, 8, 5.5, 4, rgb(0x9a9aa4));
    canvas.ellipse(8.5, 8, 4.4, 3, rgb(0xd8d8dc));
    canvas.ellipse(9, 8, 2.8, 1.8, palette::white);
  });
  album.draw("spr_shaft", [](Canvas& canvas, int frame) {
    draw_sparks(canvas, 12, 12, 9, 7, std::uint64_t(frame * 7 + 1));
    canvas.ellipse(12, 12, 3.4, 3.4, rgb(0xd0d0dc));
    canvas.ellipse(12, 12, 2.2, 2.2, palette::white);
  });
  album.draw("spr_teleball", [](Canvas& canvas, int) {
    canvas.ball(8, 8, 5, 5, palette::blood);
    canvas.ellipse(8.5, 8.5, 2.5, 2.5, palette::ink);
    canvas.put(6, 5, palette::white);
    canvas.outline(palette::ink);
  });
  auto slime = [](const Ramp& ramp) {
    return [&ramp](Canvas& canvas, int) {  // lopsided, so that its spin shows
      canvas.ball(8, 8.5, 4.8, 4, ramp);
      canvas.ball(11.5, 6, 2.4, 2.2, ramp);
      canvas.ball(4.5, 11, 1.8, 1.6, ramp);
      canvas.put(6, 7, palette::white);
      canvas.outline(palette::ink);
    };
  };
  album.draw("spr_Slime", slime(palette::toxin));
  album.draw("spr_SlimeNightmare", slime(palette::magic));
  auto pike = [](const Ramp& ramp, bool barbed) {
    return [&ramp, barbed](Canvas& canvas, int) {
      canvas.polygon({{1, 4.2}, {17, 2.6}, {23.5, 5}, {17, 7.4}, {1, 5.8}}, ramp[2]);
      canvas.polygon({{1, 4.2}, {17, 2.6}, {23.5, 5}, {1, 5}}, ramp[4]);
      if (barbed)
        for (int barb : {5, 10, 15})
          canvas.line(barb, 2, barb + 2, 4, ramp[3]), canvas.line(barb, 8, barb + 2, 6, ramp[1]);
      canvas.outline(palette::ink);
    };
  };
  album.draw("spr_wraithPike", pike(palette::frost, false));
  album.draw("spr_NightmarishPike", pike(palette::blood, true));
  album.draw("spr_NightmarishHook", [](Canvas& canvas, int) {
    const Ramp& iron = palette::iron;
    for (double angle = -2.4; angle < 1.9; angle += 0.1)
      canvas.ball(9 + std::cos(angle) * 4.6, 8 + std::sin(angle) * 4.6, 1.4, 1.4, iron);
    canvas.polygon({{5.5, 9.5}, {9.5, 13.8}, {4, 14.5}}, iron[4]);
    canvas.ball(2.5, 5, 1.9, 1.9, iron);
    canvas.outline(palette::ink);
  });
  album.draw("spr_personal_ball", [](Canvas& canvas, int frame) {
    canvas.ball(8, 8, 4, 4, palette::frost);
    draw_sparks(canvas, 8, 8, 6, 4, std::uint64_t(frame + 40));
    canvas.ellipse(8, 8, 2, 2, palette::white);
  });
  album.draw("spr_part_explo_piece", [](Canvas& canvas, int frame) {
    draw_flame(canvas, 9, 8, 5, palette::fire, std::uint64_t(frame + 9));
    canvas.ball(9, 8, 2.2, 2, palette::iron);
  });
  album.draw("spr_part_scorch", [](Canvas& canvas, int frame) {  // a small flame that stands on the ground
    canvas.each([&](int x, int y, Color) {
      double up = (15.5 - y) / 14, wide = 4.5 * (1 - up) * (1 + 0.35 * std::sin(up * 9 + frame * 1.3));
      double heat = 1 - std::abs(x + 0.5 - 8 - std::sin(up * 5 + frame * 1.05) * up * 2) / std::max(0.3, wide) -
                    up * 0.4 + 0.25 * noise(x * 0.7, y * 0.5 + frame, 3);
      return up < 0 || heat < 0.1 ? clear : palette::fire.lit(std::clamp(heat + 0.15, 0.21, 0.99));
    });
  });
  // Lightning that licks round spells lying about; the game tints it
  album.draw("spr_weaponThunder", [](Canvas& canvas, int frame) {
    if (frame % 5 < 3)
      draw_sparks(canvas, 16, 16, frame % 5 == 1 ? 15 : 10, 3 + frame % 3, std::uint64_t(frame * 13 + 5));
  });
}

// The glow round the horn while a spell gathers
void draw_charge(Album& album) {
  Character character = zoz();
  character.front_rise = 1.2;  // as the player is drawn
  const std::pair<const char*, double> facings[] = {{"R", right}, {"B", back}, {"L", left}, {"F", front}};
  for (auto [letter, yaw] : facings)
    album.draw(std::string("spr_CastMagic") + letter, [&, yaw = yaw](Canvas& canvas, int frame) {
      Pose stance = frame % 2 ? Pose{} : walking(frame);
      stance.lift = 0;
      Figure figure = pose(character, stance);
      View view = stand_view(character, figure, stance, yaw);
      const Build& build = character.build;
      Vec tip = project(
          figure.on_head({0, build.head * 0.8 + character.horn * 0.7, build.head * 0.5 + character.horn * 0.3}), view);
      glow(canvas, tip.x, tip.y, 7 + frame % 2, palette::white, 1.2);
      draw_sparks(canvas, tip.x, tip.y, 5, 3, std::uint64_t(frame + 70));
    });
}

}  // namespace

void draw_weapons(Album& album) {
  draw_swing(album, "spr_knife_attack", {12, 30, -62, 62, knife});
  draw_swing(album, "spr_wrench_attack", {12, 34, -80, 80, wrench});
  draw_needles(album);
  draw_shots(album);
  draw_charge(album);
}

}  // namespace figures
