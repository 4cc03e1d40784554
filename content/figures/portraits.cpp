#include "families.h"
#include "kinds.h"

#include "kit/bust.h"
#include "kit/dice.h"
#include "kit/palette.h"

// Faces: the heroine's small in the HUD, everybody's large beside what they say.
namespace figures {

using namespace kit;

namespace {

constexpr Ramp coat = zoz_coat, hair = zoz_hair;

// Everybody's moods, in the order in which the plans of the levels count them
const Expression expressions[14] = {
    {},                                                                                               // at ease
    {.turn = -14, .lids = 0.15, .look_x = -0.9, .look_y = -0.8, .mouth = Mouth::closed},              // thinks
    {.turn = 12, .lids = 0.3, .brows = 0.3, .look_x = 0.9, .look_y = -0.5, .mouth = Mouth::frown},    // doubts
    {.lids = 0, .brows = -0.4, .pupil = 0.7, .mouth = Mouth::open},                                   // startled
    {.turn = 16, .nod = -6, .lids = 0.35, .brows = 0.7, .look_x = -0.6, .mouth = Mouth::teeth},       // disgusted
    {.nod = -8, .lids = 0.4, .brows = -0.8, .look_y = 0.8, .mouth = Mouth::frown},                    // sad
    {.nod = 5, .lids = 0.05, .brows = 1, .pupil = 0.6, .mouth = Mouth::grin, .iris = rgb(0xff3010)},  // out of her mind
    {.turn = -12, .nod = -6, .lids = 0.3, .brows = -1, .look_x = -0.5, .look_y = 0.6, .mouth = Mouth::frown},  // sorry
    {.turn = 12, .nod = 6, .lids = 0.4, .brows = 0.6, .look_x = -0.7, .mouth = Mouth::smile},                  // mocks
    {.lids = 0, .brows = -1, .pupil = 0.45, .mouth = Mouth::teeth},    // terrified
    {.nod = -4, .lids = 0.86, .brows = -0.2, .mouth = Mouth::closed},  // eyes shut
    {.nod = -3, .lids = 0.25, .brows = 1, .mouth = Mouth::teeth},      // furious
    {.nod = 6, .lids = 0.1, .brows = -1, .look_y = -0.7, .pupil = 0.9, .mouth = Mouth::open, .tears = true},  // pleads
    {.lids = 0.55, .brows = 0, .pupil = 0.01, .mouth = Mouth::closed},                                        // empty
};

constexpr int out_of_her_mind = 6;
const Expression glad = {.nod = 4, .lids = 0.3, .brows = -0.3, .mouth = Mouth::smile};  // as others are in its place

// --- the face in the HUD: 14 by 14 within a cell's frame

struct Small {
  double turn = 0, nod = 0;
  int eyes = 2;  // pixels high: 3 wide open, 0 shut
  int shift_x = 0, shift_y = 0;
  Color iris = rgb(0xff2020), light = palette::white;
  bool mouth = false;
};

struct SmallFace {
  Canvas picture;
  std::vector<std::pair<int, int>> eyes, coat;  // where eyes and coat lie, for what is drawn over the face
};

SmallFace draw_small(const Small& face) {
  SmallFace result{Canvas(16, 16, rgb(0x14121c)), {}, {}};
  Canvas& canvas = result.picture;
  const int dx = int(std::lround(face.turn / 13)) + face.shift_x, dy = -int(std::lround(face.nod / 9)) + face.shift_y;
  canvas.ellipse(8 + dx * 0.5, 8.5 + dy, 7, 6.5, hair[2]);                                  // mane
  canvas.rect(3 + dx, 2 + dy, 2, 3, coat[3]), canvas.rect(11 + dx, 2 + dy, 2, 3, coat[1]);  // ears
  canvas.ellipse(8 + dx, 8.5 + dy, 4.6, 5, coat[2]);
  canvas.ellipse(7 + dx, 7.5 + dy, 3, 3.4, coat[3]);
  canvas.ellipse(8 + dx * 1.5, 12 + dy, 3, 2.2, coat[3]);  // muzzle
  canvas.put(7 + dx, 11 + dy, coat[0]), canvas.put(9 + dx, 11 + dy, coat[0]);
  canvas.polygon({{4.0 + dx, 3.0 + dy}, {12.0 + dx, 3.0 + dy}, {9.0 + dx, 5.6 + dy}, {4.0 + dx, 7.0 + dy}}, hair[1]);
  canvas.rect(8 + dx, 1 + dy, 1, 4, coat[4]);  // horn
  if (face.mouth) canvas.rect(7 + dx, 13 + dy, 3, 2, palette::ink);
  canvas.each([&](int x, int y, Color color) {
    if (color == coat[2] || color == coat[3]) result.coat.push_back({x, y});
    return multiply(color, face.light);
  });
  for (int side : {0, 1}) {
    int x = (side ? 10 : 5) + dx, y = 7 + dy, outward = side ? 1 : -1;
    result.eyes.push_back({x, y});
    if (face.eyes == 0) {
      canvas.rect(std::min(x, x + outward), y + 1, 2, 1, palette::ink);
      continue;
    }
    for (int row = 0; row < face.eyes; ++row) {
      canvas.put(x, y + 1 - row, row == 2 ? palette::white : face.iris);
      canvas.put(x + outward, y + 1 - row, palette::white);
    }
  }
  canvas.each([](int x, int y, Color color) { return x < 1 || y < 1 || x > 14 || y > 14 ? clear : color; });
  return result;
}

Small calm(int frame) {
  const Small idle[] = {{}, {}, {.turn = -16}, {.turn = -16}, {.eyes = 0}, {.turn = 16}, {.turn = 16}};
  return idle[frame % 7];
}

// Cuts that grow with the wounds; the same cuts are laid over the saved portrait
void wound(Canvas& canvas, const SmallFace& face, int cuts) {
  Dice dice("cuts");
  for (int cut = 0; cut < cuts && !face.coat.empty(); ++cut) {
    auto [x, y] = face.coat[std::size_t(dice.whole(0, int(face.coat.size()) - 1))];
    canvas.put(x, y, palette::blood[3]);
    canvas.put(x, y + 1, palette::blood[2]);
  }
  canvas.each([](int x, int y, Color color) { return x < 1 || y < 1 || x > 14 || y > 14 ? clear : color; });
}

void mad_eyes(Canvas& canvas, const SmallFace& face) {
  for (auto [x, y] : face.eyes) {
    int outward = x > 8 ? 1 : -1;
    canvas.put(x, y, palette::fire[4]), canvas.put(x, y + 1, palette::fire[3]);
    canvas.put(x, y - 1, palette::ink), canvas.put(x + outward, y - 2, palette::ink);
  }
  canvas.rect(5, 12, 6, 1, palette::ink);
  for (int tooth : {5, 7, 9}) canvas.put(tooth, 12, palette::bone[4]);
}

void draw_hud_faces(Album& album) {
  auto faces = [&](const std::string& name, const std::function<Small(int)>& face_of,
                   const std::function<void(Canvas&, const SmallFace&, int)>& over) {
    album.draw(name, [&](Canvas& canvas, int frame) {
      SmallFace face = draw_small(face_of(frame));
      canvas = face.picture;
      if (over) over(canvas, face, frame);
    });
  };
  const std::pair<const char*, int> wounds[] = {{"low", 2}, {"med", 4}, {"high", 8}};
  faces("spr_HUD_Zoz_default", calm, nullptr);
  faces("spr_data_playerBase", calm, nullptr);
  for (auto [degree, cuts] : wounds)
    faces(std::string("spr_HUD_wounds_") + degree, calm,
          [cuts = cuts](Canvas& canvas, const SmallFace& face, int) { wound(canvas, face, cuts); });
  const std::pair<const char*, int> saved[] = {{"low", 2}, {"medium", 4}, {"high", 8}};
  for (auto [degree, cuts] : saved)  // only the cuts, to lie over the saved portrait
    album.draw(std::string("spr_data_playerWounds_") + degree,
               [cuts = cuts](Canvas& canvas, int frame) { wound(canvas, draw_small(calm(frame)), cuts); });
  for (const char* name : {"spr_HUD_Maniac", "spr_data_playerManiac"})
    album.draw(name, [](Canvas& canvas, int frame) { mad_eyes(canvas, draw_small(calm(frame))); });
  album.draw("spr_data_playerCheater", [](Canvas& canvas, int) {  // an open hand: no laurels for this run
    canvas.polygon({{3, 8}, {13, 8}, {12, 14}, {5, 14}}, palette::fire[3]);
    for (int finger = 0; finger < 4; ++finger)
      canvas.rect(4 + finger * 2 + finger / 2, 2 + (finger == 0 || finger == 3), 2, 7,
                  palette::fire[finger % 2 ? 3 : 4]);
    canvas.line(2, 7, 4, 10, palette::fire[3]);
    canvas.line(2, 13, 13, 2, palette::blood[3]), canvas.line(3, 13, 14, 2, palette::blood[2]);
    canvas.outline(palette::ink);
  });
  faces(
      "spr_HUD_Zoz_panic",
      [](int frame) {
        return Small{.turn = frame % 2 ? 12.0 : -12.0,
                     .eyes = 3,
                     .shift_x = frame % 2,
                     .iris = palette::ink,
                     .light = rgb(0xc8d0ff),
                     .mouth = true};
      },
      nullptr);
  faces(
      "spr_HUD_Zoz_hurt",
      [](int frame) {
        return Small{.turn = frame % 2 ? 22.0 : -22.0,
                     .nod = -8,
                     .eyes = 0,
                     .shift_x = frame < 5 ? (frame % 2 ? 1 : -1) : 0,
                     .light = mix(rgb(0xff5040), palette::white, frame / 8.0),
                     .mouth = frame < 6};
      },
      nullptr);
  faces(
      "spr_HUD_Zoz_infection",
      [](int frame) {
        return Small{.turn = 16 * std::sin(frame * 1.2),
                     .nod = frame % 4 < 2 ? 6.0 : -12.0,
                     .eyes = frame % 4 == 3 ? 0 : 2,
                     .iris = palette::toxin[4],
                     .light = rgb(0xb8e890),
                     .mouth = frame % 4 >= 2};
      },
      [](Canvas& canvas, const SmallFace&, int frame) {
        if (frame % 4 >= 2) canvas.rect(7, 12, 2, 1 + frame % 4 - 1, palette::toxin[3]);
      });
  faces(
      "spr_HUD_Zoz_death",
      [](int frame) {
        double share = frame / 11.0;
        return Small{.turn = -26 * share,
                     .nod = -18 * share,
                     .eyes = frame < 3   ? 3
                             : frame < 6 ? 2
                                         : 0,
                     .shift_y = int(share * 4),
                     .light = mix(palette::white, rgb(0x6a5a70), share),
                     .mouth = frame < 5};
      },
      [](Canvas& canvas, const SmallFace& face, int frame) { wound(canvas, face, frame); });
  album.draw("spr_HUD_Zoz_immortal", [](Canvas& canvas, int) {  // over the face: eyes of gold
    for (auto [x, y] : draw_small({}).eyes)
      for (int row = 0; row < 2; ++row)
        canvas.put(x, y + row, palette::brass[4]), canvas.put(x + (x > 8 ? 1 : -1), y + row, palette::white);
    canvas.rect(4, 1, 8, 1, palette::brass[3]);
  });
  album.draw("spr_HUD_Zoz_lantern", [](Canvas& canvas, int frame) {  // burnt out by the light
    canvas.rect(1, 1, 14, 14, frame == 0 ? rgb(0xfff0b0) : rgb(0xfffbe8));
    SmallFace face = draw_small({});
    for (auto [x, y] : face.coat)
      if (x > 0 && y > 0 && x < 15 && y < 15) canvas.put(x, y, frame == 0 ? palette::fire[3] : palette::fire[4]);
    for (auto [x, y] : face.eyes) canvas.rect(x - (x < 8), y, 2, 2, frame == 0 ? palette::ink : palette::fire[1]);
  });
}

// --- the heart and the little figure of the abstract HUD

void draw_heart(Canvas& canvas, double size, const Ramp& ramp) {
  double r = 3.1 * size;
  canvas.polygon({{7 - r * 1.9, 6.8}, {7 + r * 1.9, 6.8}, {7, 7 + r * 2.1}}, ramp[2]);
  canvas.ball(7 - r * 0.95, 6, r, r, ramp);
  canvas.ball(7 + r * 0.95, 6, r, r, ramp);
  canvas.outline(palette::ink);
}

void draw_hearts(Album& album) {
  const double beat[] = {0.86, 1, 1.04, 0.94, 0.88};
  album.draw("spr_HUDHeartNormal", [&](Canvas& canvas, int frame) { draw_heart(canvas, beat[frame], palette::blood); });
  album.draw("spr_HUDHeartHurt", [&](Canvas& canvas, int frame) {
    draw_heart(canvas, beat[frame], frame % 2 ? palette::fire : palette::blood);
    canvas.line(7, 3, 5, 7, palette::ink), canvas.line(5, 7, 8, 9, palette::ink);
  });
  album.draw("spr_HUDHeartDeath", [&](Canvas& canvas, int frame) {
    Canvas heart(14, 16);
    draw_heart(heart, 0.9, frame < 3 ? palette::blood : palette::stone);
    int gap = frame / 2;
    canvas.draw(heart.part(0, 0, 7, 16), -gap / 2, gap);
    canvas.draw(heart.part(7, 0, 7, 16), 7 + (gap + 1) / 2, gap);
  });
  album.draw("spr_HUDHeartGod", [](Canvas& canvas, int) { draw_heart(canvas, 0.9, palette::brass); });
  const std::pair<const char*, int> doses[] = {
      {"PoisonLow", 3}, {"PoisonMenium", 7}, {"PoisonHigh", 13}, {"PoisonCritic", 24}};
  for (auto [dose, spots] : doses)
    album.draw(std::string("spr_HUDHeart") + dose, [&, spots = spots](Canvas& canvas, int frame) {
      Canvas heart(14, 16);
      draw_heart(heart, beat[frame], palette::blood);
      Dice dice("poison");
      for (int spot = 0; spot < spots; ++spot) {
        int x = dice.whole(1, 12), y = dice.whole(3, 12);
        if (heart.at(x, y) != palette::ink && !heart.at(x, y).empty())
          canvas.put(x, y, palette::toxin[spot % 2 ? 3 : 2]);
      }
    });
  album.draw("spr_HUDHeartPoisoned", [](Canvas& canvas, int frame) {
    Canvas heart(14, 16);
    draw_heart(heart, 0.95, palette::toxin);
    heart.each([&](int x, int y, Color color) {
      return noise(x * 0.6, y * 0.6, 8) < frame / 7.0 * 0.62 ? clear : color;
    });  // eaten away
    canvas.draw(heart, 0, 0);
  });

  Character little = zoz();
  little.mane.crest = 2.2, little.mane.thick = 1.6;  // or nothing of it would be left at that size
  for (int part : {part::skin, part::hoof})
    for (Color& tone : little.ramps.at(part).tones) tone = mix(tone, palette::white, 0.28);
  auto tiny = [&](Canvas& canvas, const Pose& stance, double tilt) {
    Figure figure = pose(little, stance);
    View view = stand_view(little, figure, stance, right, tilt);
    view.scale = 0.48, view.x = 7.5 - stance.limp * 1.6, view.ground = 14 - (30 - view.ground) * 0.48;
    canvas = paint(figure.solid.look(view, 16, 16), little.ramps);
    canvas.outline(palette::ink);
  };
  album.draw("spr_HUDZozWalk",
             [&](Canvas& canvas, int frame) { tiny(canvas, frame == 1 ? Pose{} : walking(frame, 3.4), 10); });
  album.draw("spr_HUDZozSneak", [&](Canvas& canvas, int frame) {
    Pose sneak = frame == 1 ? Pose{} : walking(frame, 2.4);
    sneak.crouch = 0.7, sneak.limp = 0.35, sneak.lift = 0;
    tiny(canvas, sneak, 10);
  });
  album.draw("spr_HUDZozDeath", [&](Canvas& canvas, int frame) {
    const double share = (frame + 1) / 7.0;
    tiny(canvas, {.crouch = 1.7 * share, .nod = -14 * share, .limp = share}, 10);
  });
}

}  // namespace

void draw_portraits(Album& album) {
  // Twice as large, because the game shows it at half its size: so its pixels stay whole.
  album.draw("spr_portrait_Zoz",
             [](Canvas& canvas, int frame) { canvas = draw_bust(zoz_head(), expressions[frame]).scaled(2); });
  const std::pair<const char*, Head> friends[] = {
      {"Abel", abel_head()}, {"Claudia", claudia_head()}, {"Dismas", dismas_head()}, {"Gestas", gestas_head()}};
  for (const auto& [name, head] : friends)
    album.draw(std::string("spr_portrait_") + name, [&](Canvas& canvas, int frame) {
      canvas = draw_bust(head, frame == out_of_her_mind ? glad : expressions[frame]).scaled(2);
    });
  draw_hud_faces(album);
  draw_hearts(album);
}

}  // namespace figures
