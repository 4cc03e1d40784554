// Pictures that teach a control. Each is a strip of 112 by 28 pixels around one point: the button
// stands left of the middle (the game draws the touch button there itself; for gamepads it is a
// picture of its own), what it does plays on the right.
#include "hints.h"

#include "fonts.h"
#include "icons.h"
#include "kit/dice.h"
#include "kit/people.h"
#include "symbols.h"

#include <map>

using namespace kit;

namespace {

constexpr int middle = 56, row = 14;

struct Press {
  int from, to;  // both included
};
using Presses = std::vector<Press>;

bool pressed(const Presses& presses, int frame) {
  for (Press press : presses)
    if (frame >= press.from && frame <= press.to) return true;
  return false;
}

// A figure of the game at little more than half its size, lighter than there: hints lie on a dark band.
Canvas small_figure(const Character& who, double yaw, Color eye) {
  constexpr double scale = 0.58;
  const Figure figure = pose(who, {});
  const View view{.yaw = yaw, .scale = scale, .x = 10, .ground = 17};
  Canvas canvas = paint(figure.solid.look(view, 20, 20), who.ramps);
  const Vec seen = project(figure.eyes[yaw == right], view);
  canvas.put(int(seen.x), int(seen.y), eye);
  canvas.outline(palette::ink);
  return canvas;
}

void player(Canvas& canvas, double x, double y) {
  static const Canvas figure = [] {
    Character heroine = zoz();
    for (int part : {part::skin, part::hoof, part::horn}) heroine.ramps[part] = palette::iron;
    for (int part : {part::mane, part::tail})
      heroine.ramps[part] =
          Ramp{{palette::ink, palette::cloth[0], palette::cloth[1], palette::cloth[2], palette::cloth[3]}};
    return small_figure(heroine, right, palette::blood[4]);
  }();
  canvas.draw(figure, int(std::lround(x)) - 10, int(std::lround(y)) - 10);
}

// Who is hit goes red, and a step back.
void target(Canvas& canvas, int x, bool hit) {
  static const Canvas figure = [] {
    Character monster;
    for (int part = part::skin; part <= part::spike; ++part) monster.ramps[part] = palette::bone;
    monster.build.ear = 0, monster.build.neck_lean = 38, monster.build.neck = 6, monster.build.muzzle = 4.6,
    monster.build.breadth = 0.6;
    return small_figure(monster, left, palette::ink);
  }();
  canvas.draw(hit ? figure.tinted(palette::blood[4]) : figure, x - 4 + (hit ? 2 : 0), row - 9);
}

void burst(Canvas& canvas, double x, double size, const Ramp& ramp) {
  for (int ray = 0; ray < 8; ++ray) {
    double angle = ray * 0.7854;
    canvas.line(int(x + std::cos(angle) * size * 0.5), int(row + std::sin(angle) * size * 0.5),
                int(x + std::cos(angle) * size), int(row + std::sin(angle) * size), ramp[ray % 2 ? 3 : 4]);
  }
}

// A weapon swings in a quarter circle while the button is held and hits on the way.
void swing(Canvas& canvas, int frame, std::string_view weapon) {
  double share = frame < 4    ? 0
                 : frame < 10 ? -0.25 * (frame - 4) / 6
                 : frame < 16 ? -0.25 + 1.35 * (frame - 10) / 6
                 : frame < 24 ? 1.1
                              : 0;
  player(canvas, middle + 6, row + 1);
  Canvas blade(21, 21);
  blade.draw(pixels(weapon), 10, 4);
  Canvas turned = blade.turned(-70 * share, {10.5, 10.5});
  canvas.draw(turned, middle + 3, row - 9);
  if (frame >= 12 && frame < 17)
    for (int step = 0; step < 10; ++step) {
      double angle = -0.9 + step * 0.16;
      canvas.put(int(middle + 14 + 12 * std::cos(angle)), int(row + 12 * std::sin(angle)),
                 step < 5 ? palette::iron[3] : palette::white);
    }
  target(canvas, middle + 29, frame >= 13 && frame < 19);
}

// Something is thrown from the player to the target.
void thrown(Canvas& canvas, int frame, int start, int x, int reach,
            const std::function<void(double x, int age)>& missile, const Ramp& ramp) {
  int age = frame - start;
  if (age >= 0 && age < 8)
    missile(x + reach * age / 8.0, age);
  else if (age >= 8 && age < 13)
    burst(canvas, x + reach, 2 + (age - 8) * 1.6, ramp);
}

void cast(Canvas& canvas, int frame, const Ramp& ramp) {  // charged while held, let go at the end
  player(canvas, middle - 8, row + 1);
  double charge = std::clamp((frame - 4) / 12.0, 0.0, 1.0);
  if (frame >= 4 && frame <= 16) canvas.ball(middle + 3, row - 2, 1 + 3 * charge, 1 + 3 * charge, ramp);
  thrown(
      canvas, frame, 17, middle + 3, 14,
      [&](double x, int) {
        canvas.ball(x, row, 4, 4, ramp);
        canvas.line(int(x) - 8, row, int(x) - 5, row, ramp[2]);
      },
      ramp);
  target(canvas, middle + 18, frame >= 25 && frame < 30);
}

// Three kinds of a spell; the button chooses the next one.
void modifiers(Canvas& canvas, int frame, const SpellIcons& icons, int x) {
  int chosen = frame < 5 ? 0 : frame < 15 ? 1 : frame < 25 ? 2 : 0;
  for (int kind = 0; kind < 3; ++kind) {
    Canvas icon = pixels(icons.modifiers[std::size_t(kind)]);
    canvas.rect(x + kind * 12, row - 5, 11, 11, rgb(0x0c0a14, 210));
    canvas.frame(x + kind * 12, row - 5, 11, 11, kind == chosen ? palette::fire[4] : palette::iron[2]);
    canvas.draw(kind == chosen ? icon : dimmed(icon, 0.5), x + 2 + kind * 12, row - 3);
  }
}

void ring(Canvas& canvas, double x, double y, double radius, Color color) {
  for (int step = 0; step < 40; ++step)
    canvas.blend(int(std::lround(x + radius * std::cos(step * 0.157))),
                 int(std::lround(y + radius * std::sin(step * 0.157))), color);
}

void teleball(Canvas& canvas, double x, int frame) {
  canvas.ball(x, row, 3, 3, palette::blood);
  ring(canvas, x, row, 4 + frame % 3, with_alpha(palette::blood[4], 0.6));
}

// ---- gamepad buttons

struct Family {
  const char* suffix;
  std::array<const char*, 4> faces;  // what is written on the four buttons: below, right, left, above
};
const Family families[] = {
    {"playstation", {"cross", "circle", "square", "triangle"}},
    {"xbox", {"A", "B", "X", "Y"}},
    {"generic", {"3", "2", "4", "1"}},
    {"universal", {"", "", "", ""}},
};

void round_button(Canvas& canvas, int x, int y, bool down, const std::string& label) {
  canvas.ellipse(x + 0.5, y + 1.5, 8, 8, palette::ink);
  int top = down ? 1 : 0;
  canvas.ellipse(x + 0.5, y + top, 7, 7, down ? palette::frost[3] : palette::cloth[2]);
  canvas.ellipse(x + 0.5, y + top, 6, 6, down ? palette::frost[2] : palette::cloth[1]);
  const std::map<std::string, std::string_view> shapes = {{"cross", "w...w .w.w. ..w.. .w.w. w...w"},
                                                          {"circle", ".www. w...w w...w w...w .www."},
                                                          {"square", "wwwww w...w w...w w...w wwwww"},
                                                          {"triangle", "..w.. .w.w. .w.w. w...w wwwww"}};
  auto shape = shapes.find(label);
  Canvas sign = shape != shapes.end()
                    ? pixels(shape->second)
                    : lettering(label, palette::white).part(0, 3, std::max(1, lettering(label, palette::white).width()), 7);
  canvas.draw(sign, x - sign.width() / 2, y + top - sign.height() / 2);
}

// The four buttons as they lie on any pad, one of them marked
void face_button(Canvas& canvas, int x, const Family& family, int which, bool down) {
  if (*family.faces[0]) {
    round_button(canvas, x, row, down, family.faces[std::size_t(which)]);
    return;
  }
  const int places[4][2] = {{0, 6}, {6, 0}, {-6, 0}, {0, -6}};
  for (int button = 0; button < 4; ++button) {
    bool marked = button == which;
    canvas.ellipse(x + places[button][0] + 0.5, row + places[button][1] + 0.5, 4, 4, palette::ink);
    canvas.ellipse(x + places[button][0] + 0.5, row + places[button][1] + 0.5, 3, 3,
                   !marked ? palette::cloth[2]
                   : down  ? palette::frost[4]
                           : palette::frost[2]);
  }
}

void shoulder_button(Canvas& canvas, int x, const char* label, bool down) {
  int top = down ? 1 : 0;
  canvas.rect(x - 9, row - 5, 19, 12, palette::ink);
  canvas.rect(x - 8, row - 5 + top, 17, 10, down ? palette::frost[2] : palette::cloth[1]);
  canvas.rect(x - 8, row - 5 + top, 17, 1, down ? palette::frost[4] : palette::cloth[3]);
  Canvas letters = lettering(label, palette::white);
  canvas.draw(letters, x - letters.width() / 2, row - 6 + top);
}

void direction_pad(Canvas& canvas, int x, int dx, int dy, bool down) {
  canvas.rect(x - 3, row - 9, 7, 19, palette::ink), canvas.rect(x - 9, row - 3, 19, 7, palette::ink);
  canvas.rect(x - 2, row - 8, 5, 17, palette::cloth[2]), canvas.rect(x - 8, row - 2, 17, 5, palette::cloth[2]);
  canvas.rect(x - 2 + dx * 6, row - 2 + dy * 6, 5, 5, down ? palette::frost[4] : palette::frost[2]);
}

void stick(Canvas& canvas, int x, double push, bool down) {
  canvas.ellipse(x + 0.5, row + 0.5, 9, 9, palette::ink);
  canvas.ellipse(x + 0.5, row + 0.5, 8, 8, palette::cloth[1]);
  canvas.ellipse(x + 0.5 + push, row + 0.5, 5, 5, down ? palette::frost[3] : palette::cloth[3]);
  canvas.ellipse(x + 0.5 + push, row + 0.5, 3, 3, down ? palette::frost[2] : palette::cloth[2]);
}

// ---- keyboard and mouse

// A key without its name: the game writes that, and stretches the middle to its width.
void key_cap(Canvas& canvas, bool down) {
  const int width = canvas.width(), top = down ? 2 : 0, front = down ? 1 : 3;
  canvas.rect(0, top, width, 16 - top, palette::ink);
  canvas.rect(1, top + 1, width - 2, 11, down ? palette::frost[2] : palette::cloth[1]);
  canvas.rect(1, top + 1, width - 2, 1, down ? palette::frost[4] : palette::cloth[3]);
  canvas.rect(1, top + 12, width - 2, front, down ? palette::frost[1] : palette::cloth[2]);
  for (int x : {0, width - 1})
    for (int y : {top, 15}) canvas.put(x, y, clear);
}

void mouse(Canvas& canvas, bool right, bool down) {
  std::string picture =
      "..#########.. .#LLLL#RRRR#. #LLLLL#RRRRR# #LLLLdwdRRRR# #LLLLdwdRRRR# #LLLLdwdRRRR# #LLLLL#RRRRR# "
      "#LLLLL#RRRRR# ############# #iiiiiiiiiii# #iiiiiiiiiii# #iiiiiiiiiii# #iiiiiiiiiii# #iiiiiiiiiii# "
      ".#iiiiiiiii#. ..#iiiiiii#.. ...#######...";
  for (char& letter : picture)
    if (letter == 'L' || letter == 'R') letter = (letter == 'R') != right ? 'i' : down ? 'c' : 'B';
  canvas.draw(pixels(picture), 0, 0);
}

// A hoofprint on the ground
void print(Canvas& canvas, int x, int y, double alpha) {
  Canvas hoof = pixels(".www. w...w w...w w...w .w.w.");
  hoof.each([&](int, int, Color color) { return color.empty() ? clear : with_alpha(palette::bone[3], alpha); });
  canvas.draw(hoof, x, y);
}

void steps(Canvas& canvas, int frame, int x, int gap, int count, double every) {
  for (int step = 0; step < count; ++step) {
    double age = frame - step * every;
    if (age >= 0)
      print(canvas, x + step * gap, row - 5 + step % 2 * 6, std::clamp(1.2 - age / (every * count), 0.15, 1.0));
  }
}

void with_each_family(Album& album, const std::string& name, int x, int which, const Presses& presses) {
  for (const Family& family : families)
    album.draw(name + "_gamepad_" + family.suffix,
               [&](Canvas& canvas, int frame) { face_button(canvas, x, family, which, pressed(presses, frame)); });
}

// Shoulder buttons have two names.
void shoulder(Album& album, const std::string& name, int x, bool left, bool trigger, const Presses& presses) {
  for (bool second_name : {false, true}) {
    const char* label = second_name ? (left      ? (trigger ? "LT" : "LB")
                                       : trigger ? "RT"
                                                 : "RB")
                                    : (left      ? (trigger ? "L2" : "L1")
                                       : trigger ? "R2"
                                                 : "R1");
    album.draw(name + (second_name ? "_xbox" : ""),
               [&](Canvas& canvas, int frame) { shoulder_button(canvas, x, label, pressed(presses, frame)); });
  }
}

}  // namespace

void draw_hints(Album& album) {
  album.draw("spr_hint_mobile_base", [](Canvas& canvas, int) {
    canvas.ellipse(160, 160, 128, 128, palette::ink), canvas.ellipse(160, 160, 118, 118, palette::cloth[3]),
        canvas.ellipse(160, 160, 104, 104, palette::cloth[0]);
  });

  album.draw("spr_hint_key", [](Canvas& canvas, int frame) { key_cap(canvas, frame == 1); });
  album.draw("spr_hint_mouse", [](Canvas& canvas, int frame) { mouse(canvas, frame >= 2, frame % 2 == 1); });

  album.draw("spr_hint_running", [](Canvas& canvas, int frame) { steps(canvas, frame, middle + 8, 9, 5, 3.2); });
  album.draw("spr_hint_running_gamepad",
             [](Canvas& canvas, int frame) { stick(canvas, middle - 10, 0, frame >= 3 && frame < 10); });
  const auto sneaking = [](Canvas& canvas, int frame) { steps(canvas, frame - 4, middle - 6, 7, 5, 8.5); };
  album.draw("spr_hint_sneaking", sneaking);
  album.draw("spr_hint_sneaking_gamepad", [&](Canvas& canvas, int frame) {
    stick(canvas, middle - 24, frame < 4 ? 0 : 2.4, false);
    sneaking(canvas, frame);
  });

  album.draw("spr_hint_flashlight", [](Canvas& canvas, int frame) {
    player(canvas, middle + 14, row + 1);
    if (frame >= 8 && frame < 30)
      for (int x = 0; x < 26; ++x)
        for (int y = -x * 10 / 26; y <= x * 10 / 26; ++y)
          canvas.put(middle + 22 + x, row + y, with_alpha(palette::fire[4], 0.8 - x / 40.0));
  });
  with_each_family(album, "spr_hint_flashlight", middle - 10, 1, {{7, 10}, {28, 31}});

  album.draw("spr_hint_knife", [](Canvas& canvas, int frame) { swing(canvas, frame, melee_icons.modifiers[0]); });
  album.draw("spr_hint_wrench", [](Canvas& canvas, int frame) { swing(canvas, frame, melee_icons.modifiers[2]); });
  album.draw("spr_hint_needles", [](Canvas& canvas, int frame) {
    player(canvas, middle + 6, row + 1);
    for (int start : {9, 17})
      thrown(
          canvas, frame, start, middle + 14, 14,
          [&](double x, int) {
            for (int needle = -1; needle <= 1; ++needle)
              canvas.line(int(x), row + needle * 3, int(x) + 4, row + needle * 3, palette::white);
          },
          palette::iron);
    target(canvas, middle + 29, (frame >= 17 && frame < 20) || (frame >= 25 && frame < 29));
  });
  album.draw("spr_hint_fireball", [](Canvas& canvas, int frame) { cast(canvas, frame, palette::fire); });
  album.draw("spr_hint_plasma", [](Canvas& canvas, int frame) { cast(canvas, frame, palette::toxin); });
  shoulder(album, "spr_hint_attack_gamepad", middle - 26, false, true, {{4, 16}});
  shoulder(album, "spr_hint_needles_gamepad", middle - 26, false, true, {{8, 11}, {16, 19}});

  album.draw("spr_hint_shaft", [](Canvas& canvas, int frame) {  // a beam for as long as the button is held
    player(canvas, middle - 26, row + 1);
    if (frame >= 6 && frame < 30) {
      int y = row;
      for (int x = middle - 17; x < middle + 18; ++x) {
        int next = row + int(Dice(std::uint64_t(x / 4 * 40 + frame)).whole(-3, 3));
        if (x % 4 == 0)
          canvas.line(x, y, x + 4, next, palette::frost[4]), canvas.line(x, y + 1, x + 4, next + 1, palette::white), y = next;
      }
    }
    target(canvas, middle + 20, frame >= 7 && frame < 30 && frame % 4 < 3);
  });
  shoulder(album, "spr_hint_shaft_gamepad", middle - 44, false, true, {{6, 29}});

  const Presses choosing = {{4, 6}, {14, 16}, {24, 26}};
  struct {
    const char* name;
    const SpellIcons* icons;
    int dx, dy;
  } kinds[] = {{"melee", &melee_icons, 0, -1}, {"fireball", &fireball_icons, -1, 0}, {"plasma", &plasma_icons, 1, 0}};
  for (const auto& kind : kinds) {
    album.draw(std::string("spr_hint_modifier_") + kind.name,
               [&](Canvas& canvas, int frame) { modifiers(canvas, frame, *kind.icons, middle - 2); });
    album.draw(std::string("spr_hint_modifier_") + kind.name + "_gamepad", [&](Canvas& canvas, int frame) {
      direction_pad(canvas, middle - 18, kind.dx, kind.dy, pressed(choosing, frame));
    });
  }
  album.draw("spr_hint_modifier_teleport",
             [](Canvas& canvas, int frame) { modifiers(canvas, frame, teleport_icons, middle - 18); });
  shoulder(album, "spr_hint_modifier_teleport_gamepad", middle - 34, false, false, choosing);

  // Throw the ball, press again to follow it; the second time, press once more on the way to stop.
  const Presses throwing = {{7, 9}, {28, 31}, {55, 58}, {76, 78}, {82, 84}};
  album.draw("spr_hint_teleball", [](Canvas& canvas, int frame) {
    constexpr int from = middle - 16, to = middle + 17;
    int part = frame < 50 ? frame - 8 : frame - 56, follow = 21;
    double ball = std::clamp(part / 19.0, 0.0, 1.0),
           flight = std::clamp((part - follow) / 12.0, 0.0, frame < 50 ? 1.0 : 0.5);
    if (part >= 0 && part < follow + (frame < 50 ? 12 : 6)) teleball(canvas, from + 6 + (to - from - 6) * ball, frame);
    double x = from + (to - from) * flight;
    if (flight > 0 && flight < 0.99) canvas.line(from, row, int(x) - 6, row, with_alpha(palette::blood[4], 0.7));
    player(canvas, x, row + 1);
  });
  shoulder(album, "spr_hint_teleball_gamepad", middle - 34, true, false, throwing);
  album.draw("spr_hint_voidball", [](Canvas& canvas, int frame) {  // no flight: the player is simply there
    constexpr int from = middle - 16, to = middle + 17;
    if (frame >= 10 && frame < 32) {
      double x = from + 6 + (to - from - 6) * std::clamp((frame - 10) / 14.0, 0.0, 1.0);
      canvas.ellipse(x, row, 4, 4, palette::ink), ring(canvas, x, row, 4, palette::blood[4]);
    }
    if (frame >= 28 && frame < 34) ring(canvas, frame < 31 ? from : to, row, 3 + frame % 3 * 2, palette::blood[4]);
    player(canvas, frame < 31 ? from : to, row + 1);
  });
  shoulder(album, "spr_hint_voidball_gamepad", middle - 34, true, false, {{8, 11}, {26, 35}});
  album.draw("spr_hint_voidout", [](Canvas& canvas, int frame) {  // hold until the hole has opened
    constexpr int from = middle - 16, to = middle + 17;
    double open = frame < 9 ? 0 : frame < 20 ? (frame - 9) / 11.0 : std::max(0.0, 1 - (frame - 20) / 6.0);
    for (int x : {from, to}) {
      canvas.ellipse(x, row, 10 * open, 10 * open, palette::ink);
      if (open > 0) ring(canvas, x, row, 10 * open, palette::blood[4]);
    }
    player(canvas, frame < 20 ? from : to, row + 1);
  });
  shoulder(album, "spr_hint_voidout_gamepad", middle - 34, true, false, {{9, 20}});

  album.draw("spr_hint_sorcery", [](Canvas& canvas, int frame) {
    player(canvas, middle - 12, row + 1);
    if (frame >= 11) {
      double rise = (frame - 11) / 15.0;
      ring(canvas, middle - 12, row, 10 + rise * 2, with_alpha(spell::sorcery, 1 - rise * 0.6));
      Canvas soul = pixels("..cc.. .cccc. c#cc#c cccccc cccccc .c.c.c");
      soul.each([&](int, int, Color color) { return with_alpha(color, color.a / 255.0 * std::min(1.0, rise * 2)); });
      canvas.draw(soul, middle + 13, row + 4 - int(rise * 10));
    }
    canvas.draw(pixels("..iiiiii.. .i#i.iiii. iiiiiiiiii"), middle + 11, row + 8);
  });
  with_each_family(album, "spr_hint_sorcery", middle - 36, 2, {{10, 13}});

  album.draw("spr_hint_map", [](Canvas& canvas, int frame) {
    int width = frame < 9 ? 4 : std::min(26, 4 + (frame - 9) * 5), x = middle + 14 - width / 2;
    canvas.rect(x, row - 9, width, 19, palette::bone[3]);
    for (int fold = x; fold < x + width; fold += 7) canvas.rect(fold, row - 9, 1, 19, palette::bone[2]);
    canvas.frame(x - 1, row - 10, width + 2, 21, palette::ink);
    if (width > 22) {
      canvas.frame(x + 4, row - 5, 8, 7, palette::wood[1]), canvas.frame(x + 11, row - 2, 10, 8, palette::wood[1]);
      canvas.rect(x + 15, row + 1, 2, 2, palette::blood[3]);
    }
  });
  with_each_family(album, "spr_hint_map", middle - 18, 3, {{8, 11}});
  with_each_family(album, "spr_hint_interact", middle, 0, {});

  // Infected: press anything, fast.
  album.draw("spr_hint_panic_mobile", [](Canvas& canvas, int frame) {
    for (int side : {0, 1}) {
      bool down = (frame + side * 2) % 4 < 2;
      Canvas finger = symbol("use");
      canvas.draw(side ? finger : finger.mirrored(), middle - 30 + side * 28, down ? 0 : -4);
      if (down) ring(canvas, middle - 15 + side * 28, row - 4, 4, palette::blood[4]);
    }
  });
  album.draw("spr_hint_panic_gamepad", [](Canvas& canvas, int frame) {
    for (int button = 0; button < 4; ++button)
      round_button(canvas, middle - 27 + button * 18, row, button == frame, "");
  });

  // The button that calls the player on a teleport ball: frame 1 is ready to be pressed.
  for (bool second_name : {false, true})
    album.draw(second_name ? "spr_hint_gamepad_shift_xbox" : "spr_hint_gamepad_shift", [&](Canvas& canvas, int frame) {
      shoulder_button(canvas, middle, second_name ? "LB" : "L1", frame == 1);
    });

  // The price of a look at the map: a heart beside the number that the game writes
  album.draw("spr_hint_sacrifice_mobile", [](Canvas& canvas, int) { canvas.draw(pixels(heart_icon), 44, 7); });
}
