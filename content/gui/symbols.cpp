#include "symbols.h"

#include "art.h"
#include "fonts.h"

#include <map>
#include <stdexcept>

using namespace kit;

namespace {

constexpr Color soft = grey(165);
constexpr double turn = 6.2831853;

using Draw = std::function<void(Canvas&)>;

// Part of a ring; angles run clockwise from the top, in turns
void arc(Canvas& canvas, double cx, double cy, double radius, double width, double from = 0, double to = 1,
         Color color = palette::white) {
  for (int y = 0; y < canvas.height(); ++y)
    for (int x = 0; x < canvas.width(); ++x) {
      double dx = x + 0.5 - cx, dy = y + 0.5 - cy, away = std::hypot(dx, dy), angle = std::atan2(dx, -dy) / turn;
      if (angle < 0) angle += 1;
      if (away <= radius && away > radius - width && angle >= from && angle <= to) canvas.put(x, y, color);
    }
}

void arrow(Canvas& canvas, int dx, int dy) {
  auto at = [&](double along, double across) {
    return Point{16 + along * dx - across * dy, 16 + along * dy + across * dx};
  };
  canvas.polygon({at(9, 0), at(0, 9), at(-4, 9), at(3, 0), at(-4, -9), at(0, -9)}, palette::white);
}

// Two arrows chasing each other round a picture: the next of its kind
void exchange(Canvas& canvas, const Canvas& picture) {
  arc(canvas, 16, 16, 10.5, 2, 0.06, 0.40), arc(canvas, 16, 16, 10.5, 2, 0.56, 0.90);
  canvas.polygon({{18, 26}, {24, 27}, {20.5, 21.5}}, palette::white);
  canvas.polygon({{14, 6}, {8, 5}, {11.5, 10.5}}, palette::white);
  canvas.draw(picture, 16 - picture.width() / 2, 16 - picture.height() / 2);
}

void knife(Canvas& canvas) {
  canvas.polygon({{25, 5}, {26.5, 9}, {15, 21}, {11, 17}}, palette::white);
  canvas.line(10, 16, 16, 22, soft), canvas.line(9, 16, 16, 23, soft);
  canvas.polygon({{11, 18.5}, {13.5, 21}, {8.5, 26}, {6, 23.5}}, soft);
}

void star(Canvas& canvas, double cx, double cy, double outer, double inner, int points, Color color = palette::white) {
  std::vector<Point> corners;
  for (int i = 0; i < points * 2; ++i) {
    double angle = turn * i / (points * 2), radius = i % 2 ? inner : outer;
    corners.push_back({cx + radius * std::sin(angle), cy - radius * std::cos(angle)});
  }
  canvas.polygon(corners, color);
}

void sheet(Canvas& canvas, int x, int y) {
  canvas.rect(x, y, 11, 14, palette::white);
  canvas.rect(x + 1, y + 1, 9, 12, grey(60));
  for (int line = 0; line < 3; ++line) canvas.rect(x + 3, y + 4 + line * 3, 5, 1, palette::white);
}

void number(Canvas& canvas, const char* digit) {
  Canvas letter = lettering(digit, palette::white).scaled(2);
  canvas.draw(letter, 16 - letter.width() / 2, 2);
}

// A stick seen from above, its knob pushed to the right
void stick(Canvas& canvas, double push) {
  arc(canvas, 16, 16, 10, 1.5, 0, 1, soft);
  canvas.ellipse(16 + push, 16, 5, 5, palette::white);
}

const std::map<std::string, Draw>& drawings() {
  static const std::map<std::string, Draw> all = {
      {"1", [](Canvas& c) { number(c, "1"); }},
      {"2", [](Canvas& c) { number(c, "2"); }},
      {"3", [](Canvas& c) { number(c, "3"); }},
      {"4", [](Canvas& c) { number(c, "4"); }},
      {"adv",
       [](Canvas& c) {
         for (auto [x, y] : {std::pair{11, 11}, {21, 11}, {11, 21}}) arc(c, x, y, 4, 1.5);
         c.rect(20, 17, 2, 8, palette::white), c.rect(17, 20, 8, 2, palette::white);
       }},
      {"attack", knife},
      {"back",
       [](Canvas& c) {
         arc(c, 15, 17, 8, 3, 0, 0.5);
         c.rect(11, 9, 5, 3, palette::white);
         c.polygon({{12, 4}, {12, 17}, {5, 10.5}}, palette::white);
       }},
      {"cancel",
       [](Canvas& c) {
         c.polygon({{6, 9}, {9, 6}, {26, 23}, {23, 26}}, palette::white), c.polygon({{23, 6}, {26, 9}, {9, 26}, {6, 23}}, palette::white);
       }},
      {"console",
       [](Canvas& c) {
         c.polygon({{6, 8}, {9, 7}, {16, 15}, {9, 23}, {6, 22}, {12, 15}}, palette::white);
         c.rect(16, 21, 10, 3, palette::white);
       }},
      {"copy", [](Canvas& c) { sheet(c, 7, 6), sheet(c, 14, 12); }},
      {"paste",
       [](Canvas& c) {
         c.rect(8, 8, 16, 18, soft), c.rect(12, 6, 8, 4, palette::white);
         sheet(c, 11, 11);
       }},
      {"done",
       [](Canvas& c) {
         c.polygon({{5, 16}, {8, 13}, {13, 18}, {24, 7}, {27, 10}, {13, 24}}, palette::white);
       }},
      {"up", [](Canvas& c) { arrow(c, 0, -1); }},
      {"down", [](Canvas& c) { arrow(c, 0, 1); }},
      {"left", [](Canvas& c) { arrow(c, -1, 0); }},
      {"right", [](Canvas& c) { arrow(c, 1, 0); }},
      {"flashlight",
       [](Canvas& c) {
         c.polygon({{6, 14}, {13, 14}, {17, 11}, {17, 21}, {13, 18}, {6, 18}}, palette::white);
         c.line(20, 16, 26, 16, soft), c.line(20, 12, 25, 8, soft), c.line(20, 20, 25, 24, soft);
         c.line(20, 11, 25, 7, soft), c.line(20, 21, 25, 25, soft), c.line(20, 15, 26, 15, soft);
       }},
      {"gear",
       [](Canvas& c) {
         for (int tooth = 0; tooth < 8; ++tooth) {
           double angle = turn * tooth / 8;
           c.ellipse(16 + 8.5 * std::sin(angle), 16 + 8.5 * std::cos(angle), 2, 2, palette::white);
         }
         arc(c, 16, 16, 8, 4.5);
       }},
      {"help", [](Canvas& c) { number(c, "?"); }},
      {"joystick_dynamic",
       [](Canvas& c) {
         stick(c, 0);
         for (auto [x, y, dx, dy] : {std::array{16, 4, 0, -1}, {16, 27, 0, 1}, {4, 16, -1, 0}, {27, 16, 1, 0}})
           c.polygon({{x + 2.5 * dy, y + 2.5 * dx}, {x - 2.5 * dy, y - 2.5 * dx}, {x + 3.0 * dx, y + 3.0 * dy}}, palette::white);
       }},
      {"joystick_locked",
       [](Canvas& c) {
         arc(c, 16, 16, 12, 1.5, 0, 1, soft);
         arc(c, 16, 13, 5, 2, 0, 1);
         c.rect(10, 14, 12, 9, palette::white), c.rect(15, 16, 2, 4, grey(60));
       }},
      {"manual_burst", [](Canvas& c) { star(c, 16, 16, 11, 5, 8), c.ellipse(16, 16, 3, 3, grey(60)); }},
      {"map",
       [](Canvas& c) {
         c.polygon({{6, 9}, {12, 6}, {20, 9}, {26, 6}, {26, 23}, {20, 26}, {12, 23}, {6, 26}}, palette::white);
         c.line(12, 7, 12, 23, grey(90)), c.line(20, 9, 20, 25, grey(90));
         c.line(8, 20, 16, 13, grey(60)), c.line(22, 12, 24, 14, grey(60)), c.line(24, 12, 22, 14, grey(60));
       }},
      {"ok",
       [](Canvas& c) {
         Canvas letters = pixels(
             ".wwww..ww..ww wwwwww.ww.www ww..ww.wwwww. ww..ww.wwww.. ww..ww.wwww.. ww..ww.wwwww. wwwwww.ww.www .wwww..ww..ww");
         c.draw(letters, 10, 12);
       }},
      {"pause", [](Canvas& c) { c.rect(9, 7, 5, 18, palette::white), c.rect(18, 7, 5, 18, palette::white); }},
      {"quick_command",
       [](Canvas& c) {
         c.polygon({{18, 5}, {8, 18}, {15, 18}, {13, 27}, {24, 13}, {17, 13}}, palette::white);
       }},
      {"reset",
       [](Canvas& c) {
         arc(c, 16, 16, 10, 3, 0.12, 0.95);
         c.polygon({{14, 1.5}, {14, 13}, {22, 7}}, palette::white);
       }},
      {"run",
       [](Canvas& c) {  // a hoof that leaves dust behind
         c.polygon({{16, 6}, {24, 6}, {27, 21}, {15, 21}}, palette::white);
         c.rect(14, 22, 14, 3, soft);
         c.line(5, 10, 12, 10, soft), c.line(7, 15, 13, 15, soft), c.line(4, 20, 11, 20, soft);
       }},
      {"sacrifice",
       [](Canvas& c) {
         c.ellipse(16, 19, 7, 7, palette::white), c.polygon({{16, 4}, {22, 16}, {10, 16}}, palette::white);
         c.ellipse(13, 19, 1.5, 3, soft);
       }},
      {"sorcery",
       [](Canvas& c) {
         arc(c, 16, 16, 11, 1.5);
         std::vector<Point> points;
         for (int i = 0; i < 5; ++i)
           points.push_back({16 + 10 * std::sin(turn * i / 5), 16 - 10 * std::cos(turn * i / 5)});
         for (std::size_t i = 0; i < 5; ++i) {
           Point a = points[i], b = points[(i + 2) % 5];
           c.line(int(a.x), int(a.y), int(b.x), int(b.y), palette::white);
         }
       }},
      {"stick_max", [](Canvas& c) { stick(c, 7); }},
      {"stick_mid", [](Canvas& c) { stick(c, 3); }},
      {"teleport",
       [](Canvas& c) {
         arc(c, 16, 16, 10.5, 2, 0.02, 0.45), arc(c, 16, 16, 10.5, 2, 0.52, 0.95);
         arc(c, 16, 16, 6.5, 2, 0.27, 0.7), arc(c, 16, 16, 6.5, 2, 0.77, 1), arc(c, 16, 16, 6.5, 2, 0, 0.2);
         c.ellipse(16, 16, 2.5, 2.5, palette::white);
       }},
      {"switch_weapon",
       [](Canvas& c) { exchange(c, pixels("......w .....ww ....ww. ...ww.. w.ww... .ww.... w..w...")); }},
      {"switch_weapon_modifier",
       [](Canvas& c) {
         Canvas small(9, 9);
         star(small, 4.5, 4.5, 5, 2, 4);
         exchange(c, small);
       }},
      {"switch_teleport_modifier",
       [](Canvas& c) {
         Canvas small(9, 9);
         arc(small, 4.5, 4.5, 4.5, 1.5), small.ellipse(4.5, 4.5, 1.5, 1.5, palette::white);
         exchange(c, small);
       }},
      {"toggle_aiming",
       [](Canvas& c) {
         arc(c, 16, 16, 8.5, 2);
         c.rect(15, 4, 2, 8, palette::white), c.rect(15, 20, 2, 8, palette::white), c.rect(4, 15, 8, 2, palette::white),
             c.rect(20, 15, 8, 2, palette::white);
       }},
      {"trash",
       [](Canvas& c) {
         c.rect(7, 9, 18, 2, palette::white), c.rect(13, 6, 6, 2, palette::white);
         c.polygon({{9, 12}, {23, 12}, {22, 26}, {10, 26}}, palette::white);
         for (int x : {12, 15, 18}) c.rect(x, 14, 1, 10, grey(70));
       }},
      {"use",
       [](Canvas& c) {
         c.draw(
             pixels(
                 "....ww..... ....ww..... ....ww..... ....ww..... ....wwww... ....wwwwww. .ww.wwwwwww .wwwwwwwwww ..wwwwwwwww ..wwwwwwwww "
                 "...wwwwwww. ...wwwwwww. ....wwwww.."),
             10, 9);
         arc(c, 15, 9, 5, 1.2, 0.7, 1, soft), arc(c, 15, 9, 5, 1.2, 0, 0.3, soft);
       }},
  };
  return all;
}

}  // namespace

kit::Canvas symbol(const std::string& name) {
  Canvas canvas(32, 32);
  drawings().at(name)(canvas);
  return canvas;
}

const std::vector<std::string>& symbol_names() {
  static const std::vector<std::string> names = [] {
    std::vector<std::string> result;
    for (const auto& [name, draw] : drawings()) result.push_back(name);
    return result;
  }();
  return names;
}
