#include "families.h"
#include "kinds.h"

#include "kit/dice.h"
#include "kit/palette.h"

// People and bodies that are part of a place: seated, chained, hanged, caged, impaled.
namespace figures {

using namespace kit;

namespace {

Character withered(Character person) {
  for (auto& [part, ramp] : person.ramps)
    for (Color& tone : ramp.tones) tone = mix(tone, palette::earth.lit((tone.r + tone.g + tone.b) / 765.0), 0.5);
  person.build.chest = 3, person.build.rump = 2.5, person.build.leg_width = 1, person.build.neck_width = 1.6;
  person.wings = Wings::none;
  person.eye_white = clear, person.iris = palette::ink, person.socket = palette::ink;
  return person;
}

void chain(Canvas& canvas, int x, int from, int to) {
  for (int y = from; y < to; ++y) canvas.rect(x, y, y % 4 < 2 ? 2 : 1, 1, palette::iron[y % 4 < 2 ? 3 : 2]);
}

void draw_seats(Album& album) {
  const std::pair<const char*, Character> people[] = {
      {"claudia", claudia()}, {"dismas", dismas()}, {"gestas", gestas()}};
  const double yaws[] = {right, back, left, front};  // the order in which the seats name their sides
  for (const auto& [name, person] : people) {
    album.draw(std::string("spr_cycler_") + name + "Seat",
               [&](Canvas& canvas, int frame) { canvas = portray_seated(person, yaws[frame]); });
    // the same after what was done to them: the head hangs, the eyes are gone
    std::string cursed = std::string("spr_interact_cursed") + char(std::toupper(name[0])) + (name + 1);
    Character hollow = withered(person);
    Pose sunk = sitting();
    sunk.limp = 0.35, sunk.nod = -25;
    album.draw(cursed, [&](Canvas& canvas, int) {
      canvas = portray(hollow, sunk, front);
      spill(canvas, 16, 29, 10, 2.5, palette::blood);
    });
  }
}

// Hangs by the hooves and swings
void draw_chained(Album& album) {
  Character bare = withered(dismas());
  bare.mane = {};
  for (int part : {part::skin, part::hoof}) bare.ramps[part] = palette::flesh;
  const std::pair<const char*, Character> bodies[] = {{"Corpse1", bare},
                                                      {"Corpse2", withered(gestas())},
                                                      {"Dismas", withered(dismas())},
                                                      {"Gestas", withered(gestas())}};
  for (auto [name, person] : bodies) {
    person.tail = {};
    album.draw(std::string("spr_interact_chain") + name, [&, name = name](Canvas& canvas, int frame) {
      double swing = std::sin(frame / 8.0 * 6.283);
      Pose hanging;  // head down, by the hind hooves; the forelegs dangle beside it
      hanging.pitch = 78, hanging.roll = 180, hanging.forelegs = 0.12, hanging.look_aside = 12 * swing;
      hanging.nod = -30 + 6 * swing, hanging.sway = swing, hanging.stride = 1.6;
      Canvas body = portray(person, hanging, name[6] == '2' ? left : right);
      int shift = int(std::lround(swing * 1.4));
      for (int x = 1, chains = 0; x < 31 && chains < 2; ++x) {  // a chain where a hoof begins
        int top = 0;
        while (top < 9 && body.at(x, top).empty()) ++top;
        if (top < 9 && body.at(x - 1, top).empty() && !body.at(x + 1, top).empty())
          chain(canvas, x + 1 + shift, 0, 16 + top), x += 3, ++chains;
      }
      canvas.draw(body, shift, 15);
      Dice dice{std::uint64_t(frame)};
      for (int drop = 0; drop < 3; ++drop) canvas.put(14 + dice.whole(-3, 4), 40 + dice.whole(0, 6), palette::blood[3]);
    });
  }
}

void gallows(Canvas& canvas, const SpriteRow& row) {
  canvas.box(row.origin_x - 2, 4, 5, row.origin_y, 2, palette::wood);
  canvas.box(row.origin_x - 26, 2, 30, 5, 2, palette::wood);
  canvas.line(row.origin_x - 3, 16, row.origin_x - 11, 7, palette::wood[3]);
  canvas.outline(palette::ink);
}

// The post stands at the origin; the body hangs from its arm, 23 pixels to the left and 15 up.
void draw_hanged(Album& album) {
  const SpriteRow& row = album.row("spr_interact_hangedClaudia");
  album.draw("spr_illusionary_gallows", [&](Canvas& canvas, int) { gallows(canvas, row); });
  Character person = withered(claudia());
  album.draw("spr_interact_hangedClaudia", [&](Canvas& canvas, int frame) {
    double swing = std::sin(frame / 8.0 * 6.283);
    gallows(canvas, row);
    Pose hanging;
    hanging.pitch = 66, hanging.forelegs = 0, hanging.nod = -50, hanging.look_aside = 16 * swing,
    hanging.sway = swing * 0.6;
    Canvas body = portray(person, hanging, front);
    int shift = int(std::lround(swing * 1.5)), x = row.origin_x - 23;
    canvas.line(x, 7, x + shift, 19, palette::bone[2]);
    canvas.draw(body, x - 16 + shift, row.origin_y - 15 - 18);
  });
}

void draw_impaled(Album& album) {
  for (const char* name : {"spr_cycler_PikeCorpse1", "spr_cycler_PikeCorpse2"}) {
    bool second = name[21] == '2';
    Character person = withered(second ? gestas() : dismas());
    if (!second) person.mane = {}, person.ramps[part::skin] = palette::flesh;
    album.draw(name, [&](Canvas& canvas, int frame) {
      canvas.rect(15, 2, 2, 45, palette::iron[2]), canvas.rect(15, 2, 1, 45, palette::iron[4]);
      canvas.polygon({{16, 0}, {18.5, 6}, {13.5, 6}}, palette::iron[3]);
      canvas.outline(palette::ink);
      Pose limp;
      limp.limp = 0.75, limp.crouch = 0.2, limp.nod = -30, limp.look_aside = frame % 4 * 6.0 - 9;
      canvas.draw(portray(person, limp, second ? left : right), 0, 4);
      canvas.rect(15, 6, 2, 12, palette::iron[3]), canvas.rect(14, 17, 4, 2, palette::blood[3]);
      for (int drop = 0; drop < 3; ++drop) canvas.put(14 + drop, 36 + (frame * 3 + drop * 5) % 10, palette::blood[3]);
      spill(canvas, 16, 45, 9, 2.4, palette::blood);
    });
  }
}

void draw_caged(Album& album) {
  album.draw("spr_cycler_cageCorpse", [](Canvas& canvas, int) {
    Character bones = withered(dismas());
    for (auto& [part, ramp] : bones.ramps) ramp = palette::bone;
    bones.mane = {}, bones.tail = {};
    Pose slumped;
    slumped.pitch = 38, slumped.crouch = 0.9, slumped.limp = 0.3, slumped.nod = -40;
    canvas.rect(4, 10, 26, 34, palette::stone[0]);
    canvas.draw(portray(bones, slumped, left), 1, 11);
    for (int bar : {3, 9, 15, 21, 27})
      canvas.rect(bar, 8, 2, 35, palette::iron[3]), canvas.rect(bar + 1, 8, 1, 35, palette::iron[1]);
    canvas.box(2, 5, 29, 5, 2, palette::iron), canvas.box(2, 42, 29, 4, 2, palette::iron);
    canvas.frame(14, 0, 5, 6, palette::iron[3]);
    canvas.outline(palette::ink);
  });
}

void draw_fallen_head(Album& album) {
  album.draw("spr_illusionary_snowmanHead", [](Canvas& canvas, int) {
    canvas.ball(8, 9, 5, 4.8, palette::snow);
    canvas.rect(5, 8, 2, 2, palette::ink), canvas.rect(10, 8, 2, 2, palette::ink);
    canvas.polygon({{7, 10}, {9, 10}, {3, 12.5}}, palette::fire[2]);
    canvas.rect(3, 4, 11, 1, palette::blood[1]), canvas.rect(5, 1, 7, 3, palette::blood[2]);
    canvas.outline(palette::ink);
  });
}

}  // namespace

void draw_victims(Album& album) {
  draw_seats(album);
  draw_chained(album);
  draw_hanged(album);
  draw_impaled(album);
  draw_caged(album);
  draw_fallen_head(album);
}

}  // namespace figures
