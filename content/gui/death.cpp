// What the player sees after dying: flashes of the killer, then a still picture behind the menu
#include "death.h"

#include "faces.h"
#include "kit/dice.h"

using namespace kit;

namespace {

// Fog that hardly shows; black where it ends
void darkness(Canvas& canvas, const Ramp& ramp, double light, std::uint64_t seed) {
  const Ramp deep{{palette::ink, mix(palette::ink, ramp[0], 0.6), ramp[0], ramp[1], ramp[2]}};
  canvas.each([&](int x, int y, Color) {
    double dx = (x + 0.5) / canvas.width() * 2 - 1, dy = (y + 0.5) / canvas.height() * 2 - 1;
    double fog = noise(x / 50.0, y / 32.0, seed) * 0.6 + noise(x / 15.0, y / 13.0, seed + 1) * 0.25;
    return dithered(deep, light * 1.5 * (fog + 0.25) * std::max(0.0, 1 - 0.75 * (dx * dx + dy * dy)), x, y);
  });
}

void splash(Canvas& canvas, const Ramp& ramp, int drops, std::uint64_t seed) {
  Dice dice(seed);
  for (int drop = 0; drop < drops; ++drop) {
    double x = dice.between(0, canvas.width()), y = std::pow(dice.unit(), 1.4) * canvas.height(),
           size = dice.between(2, 26);
    Color color = ramp[dice.whole(0, 2)];
    for (int blot = 0; blot < 7; ++blot) {
      double angle = dice.between(0, 6.2831853), away = dice.between(0.2, 1.3) * size,
             part = size * dice.between(0.1, 0.65);
      canvas.ellipse(x + away * std::cos(angle), y + away * 0.7 * std::sin(angle), part, part * 0.8, color);
    }
    for (int run = 0; run < 3; ++run) {
      double from = x + dice.between(-0.8, 0.8) * size, length = dice.between(0.5, 5) * size;
      canvas.polygon(
          {{from - size * 0.14, y}, {from + size * 0.14, y}, {from + 0.6, y + length}, {from - 0.6, y + length}},
          color);
    }
  }
}

// Claws that reach in from one side
void claws(Canvas& canvas, const Ramp& ramp, int count, double length, std::uint64_t seed) {
  Dice dice(seed);
  for (int claw = 0; claw < count; ++claw) {
    double y = canvas.height() * (claw + 0.5) / count + dice.between(-12, 12), bend = dice.between(-30, 30);
    Point from{canvas.width() + 10.0, y}, knee{canvas.width() - length * 0.55, y + bend},
        tip{canvas.width() - length, y + bend * 0.2 + 26};
    canvas.limb(from, knee, 17, 11, ramp), canvas.limb(knee, tip, 11, 0.8, ramp);
  }
}

Face_of_fear face(const Ramp& skin, Color eyes, double mouth, std::uint64_t seed) {
  Face_of_fear result;
  result.skin = &skin, result.eyes = eyes, result.mouth = mouth, result.seed = seed, result.light = 0.74;
  return result;
}

// The eighteen pictures that flash by; each has its own sound.
void killer(Canvas& canvas, int picture) {
  double cx = canvas.width() / 2.0, cy = canvas.height() / 2.0;
  const Ramp& dim = palette::stone;
  darkness(canvas, dim, 0.3, std::uint64_t(100 + picture));
  switch (picture) {
    case 0:
      draw_eyes(canvas, cx, cy - 10, 9, palette::white);
      break;
    case 1:
      draw_face(canvas, cx, cy - 16, 150, face(palette::stone, palette::white, 0.35, 2));
      break;
    case 2:
      canvas.fill(palette::blood[2]), splash(canvas, palette::blood, 60, 5);
      break;
    case 3:
      canvas.fill(palette::ink), splash(canvas, palette::blood, 34, 6);
      break;
    case 4:
      claws(canvas, palette::stone, 4, 260, 3);
      break;
    case 5:
      draw_face(canvas, cx, cy, 90, face(palette::flesh, palette::blood[4], 0.1, 4));
      break;
    case 6:
      draw_face(canvas, cx, cy - 60, 210, face(palette::flesh, palette::blood[4], 0.6, 4));
      break;
    case 7:
      draw_face(canvas, cx, cy - 170, 330, face(palette::flesh, palette::blood[4], 0.7, 4));
      break;
    case 8:
      canvas.fill(palette::white), draw_eyes(canvas, cx, cy, 20, palette::ink);
      break;
    case 9:
      draw_face(canvas, cx, cy, 110, face(palette::cloth, palette::magic[4], 0, 9));
      break;
    case 10:
      draw_face(canvas, cx, cy, 170, face(palette::cloth, palette::magic[4], 0.4, 9)),
          claws(canvas, palette::cloth, 2, 150, 8);
      break;
    case 11:
      splash(canvas, palette::toxin, 30, 11), draw_eyes(canvas, cx, cy, 8, palette::toxin[4]);
      break;
    case 12:
      draw_face(canvas, cx, cy, 120, face(palette::toxin, palette::toxin[4], 0.3, 12));
      break;
    case 13:
      draw_face(canvas, cx, cy - 40, 230, face(palette::toxin, palette::toxin[4], 0.65, 12));
      break;
    case 14:
      draw_face(canvas, cx, cy, 110, face(palette::frost, palette::white, 0.12, 14));
      break;
    case 15:
      claws(canvas, palette::frost, 5, 300, 15);
      break;
    case 16:
      draw_face(canvas, cx, cy, 130, face(palette::bone, palette::ink, 0.2, 16));
      break;
    case 17:
      draw_face(canvas, cx, cy - 50, 220, face(palette::frost, palette::white, 0.6, 14));
      break;
  }
}

// The player lies on the ground, seen from above; the pool grows from frame to frame.
void fallen(Canvas& canvas, double x, double y, const Ramp& coat, const Ramp& mane) {
  canvas.limb({x - 18, y + 2}, {x + 12, y + 4}, 13, 11, coat);
  for (auto [from, to] : {std::pair{Point{x - 20, y + 8}, Point{x - 34, y + 24}},
                          {Point{x - 10, y + 10}, Point{x - 16, y + 30}},
                          {Point{x + 10, y + 12}, Point{x + 14, y + 31}},
                          {Point{x + 16, y + 8}, Point{x + 30, y + 24}}}) {
    canvas.limb(from, to, 4.5, 3, coat);
    canvas.ellipse(to.x, to.y, 3.4, 3, palette::ink);
  }
  canvas.limb({x - 30, y - 2}, {x - 46, y - 8}, 3, 7, mane);  // tail
  canvas.limb({x + 18, y - 2}, {x + 32, y - 10}, 8, 7, coat);
  canvas.ball(x + 36, y - 12, 12, 10, coat);
  canvas.limb({x + 42, y - 8}, {x + 53, y - 2}, 7, 5, coat);
  canvas.limb({x + 14, y - 10}, {x + 36, y - 22}, 6, 7, mane);
  canvas.limb({x + 38, y - 22}, {x + 46, y - 36}, 2.5, 0.6, palette::bone);
  canvas.line(int(x + 38), int(y - 11), int(x + 42), int(y - 10), palette::ink);
}

}  // namespace

void draw_death_screens(Album& album) {
  album.draw("spr_DeathScreen_Common", killer);
  // Shapes before a light that burns everything else away
  album.draw("spr_DeathScreen_Lantern", [](Canvas& canvas, int frame) {
    double size = frame == 0 ? 90 : frame == 2 ? 150 : 260, x = canvas.width() / 2.0, y = canvas.height() / 2.0;
    Face_of_fear lantern;
    lantern.mouth = 0.1 + 0.25 * frame, lantern.ears = 0.6;
    draw_face(canvas, x, y, size, lantern);
    canvas.each([](int px, int py, Color color) {
      return color.empty() ? clear : color.r > 200 && (px + py) % 2 ? grey(60) : palette::ink;
    });
    draw_eyes(canvas, x, y - size * 0.3, size * 0.12, palette::fire[4]);
  });

  // A chest that opens, and what sits in it
  album.draw("spr_sequence_MimicOpen", [](Canvas& canvas, int frame) {
    int open = frame * 2;
    canvas.rect(4, 18, 24, 11, grey(190)), canvas.frame(4, 18, 24, 11, grey(90));
    canvas.rect(4, 16 - open / 2, 24, 3, grey(230)), canvas.rect(4, 10 - open / 2, 24, 7, grey(210));
    if (open > 2) {
      canvas.rect(5, 18 - open / 2, 22, open / 2 + 1, grey(20));
      for (int tooth = 0; tooth < 5; ++tooth)
        canvas.polygon({{6.0 + tooth * 4, 18.0}, {9.0 + tooth * 4, 18.0}, {7.5 + tooth * 4, 18.0 - open / 3.0}},
                       grey(255));
    }
  });
  album.draw("spr_DeathScreen_Mimic", [](Canvas& canvas, int frame) {
    Face_of_fear mimic = face(palette::wood, palette::fire[4], 0.05 + frame * 0.06, 40);
    mimic.teeth = 12, mimic.ears = 0;
    canvas.fill(palette::ink);
    draw_face(canvas, 80, 52 - frame, 34 + frame * 7, mimic);
  });

  album.draw("spr_DeathBackground_PhysA", [](Canvas& canvas, int) {
    darkness(canvas, palette::blood, 0.32, 200);
    canvas.ellipse(86, 90, 72, 34, palette::blood[0]), canvas.ellipse(80, 88, 58, 26, palette::blood[1]);
    fallen(canvas, 76, 76, palette::cloth, palette::stone);
  });
  album.draw("spr_DeathBackground_PhysB", [](Canvas& canvas, int frame) {  // drops fall into the pool
    for (int drop = 0; drop < 3; ++drop) {
      int phase = (frame + drop * 5) % 14, x = 48 + drop * 31;
      if (phase < 9)
        canvas.rect(x, phase * 10, 1, 6, palette::blood[3]), canvas.put(x, phase * 10 + 6, palette::blood[4]);
      else
        for (int side : {-1, 1})
          canvas.line(x + side * (phase - 7), 104, x + side * (phase - 6) * 2, 104 - (phase < 12), palette::blood[3]);
    }
  });
  album.draw("spr_DeathBackground_PsyA", [](Canvas& canvas, int) {
    darkness(canvas, palette::frost, 0.2, 210);
    Face_of_fear self = face(palette::cloth, palette::ink, 0, 210);
    self.light = 0.55, self.horn = 0.5, self.pupil = 0;
    draw_face(canvas, 64, 108, 72, self);
  });
  album.draw("spr_DeathBackground_PsyB", [](Canvas& canvas, int frame) {  // eyes open one pair after another
    Dice dice("those who watch");
    for (int pair = 0; pair < 13; ++pair) {
      double x = dice.between(14, 306), y = dice.between(14, 140), size = dice.between(1.6, 4.5);
      double open = std::sin(std::clamp((frame - pair * 0.8) / 9.0, 0.0, 1.0) * 3.14159);
      if (open > 0.1 && std::hypot(x - 64, y - 90) > 60) draw_eyes(canvas, x, y, size, palette::frost[4], open);
    }
  });
  auto poisoned = [](Canvas& canvas, int frame) {
    darkness(canvas, palette::toxin, 0.3, 220);
    canvas.ellipse(84, 96, 78, 30, palette::toxin[0]);
    fallen(canvas, 76, 80, palette::stone, palette::leaf);
    Dice dice(std::uint64_t(230 + frame));
    for (int bubble = 0; bubble < 26; ++bubble) {
      double x = dice.between(10, 165), y = dice.between(78, 122), size = dice.between(1, 5);
      canvas.ellipse(x, y, size, size * 0.8, palette::toxin[2]);
      canvas.put(int(x - size / 2), int(y - size / 2), palette::toxin[4]);
    }
  };
  album.draw("spr_DeathBackground_Toxic", poisoned);
  album.draw("spr_DeathBackground_ToxicArcade", poisoned);
  album.draw("spr_DeathBackground_Lantern", [](Canvas& canvas, int frame) {
    const Ramp warm{{palette::ink, palette::fire[0], palette::fire[1], palette::fire[2], palette::fire[3]}};
    const double strength[] = {0.55, 0.9, 0.2, 1, 0.35, 0.75};
    canvas.each([&](int x, int y, Color) {
      double away = std::hypot(x - 70.0, (y - 96) * 1.1);
      return dithered(warm, strength[frame] * std::max(0.0, 0.7 - away / 200), x, y);
    });
    canvas.rect(58, 76, 24, 36, palette::ink),
        canvas.rect(61, 80, 18, 28, mix(palette::ink, palette::fire[4], strength[frame]));
    canvas.rect(69, 76, 2, 36, palette::ink), canvas.rect(54, 72, 32, 4, palette::ink),
        canvas.rect(54, 112, 32, 5, palette::ink);
    canvas.frame(64, 62, 12, 11, palette::ink);
  });
}
