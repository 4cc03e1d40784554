#include "families.h"
#include "kinds.h"

#include "kit/dice.h"
#include "kit/hair.h"
#include "kit/palette.h"

// Blood, gibs, corpses without a kind, souls, the snowman and other creatures that stand apart.
namespace figures {

using namespace kit;

namespace {

// A splash with drops flung round it; flat, so that it lies on any floor
void splash(Canvas& canvas, const std::string& name, double size, int drops, const Ramp& ramp) {
  Dice dice(name);
  double cx = canvas.width() / 2.0, cy = canvas.height() / 2.0, seed = dice.between(0, 90);
  canvas.each([&](int x, int y, Color) {
    double dx = x + 0.5 - cx, dy = y + 0.5 - cy, angle = std::atan2(dy, dx);
    double edge = size * (0.55 + 0.6 * noise(std::cos(angle) * 2.2 + seed, std::sin(angle) * 2.2 + seed, 4)),
           out = std::hypot(dx, dy);
    if (out > edge) return clear;
    return out > edge - 1 ? ramp[1] : noise(x * 0.35 + seed, y * 0.35, 9) > 0.62 ? ramp[1] : ramp[2];
  });
  for (int drop = 0; drop < drops; ++drop) {
    double angle = dice.between(0, 6.283), out = dice.between(size * 0.8, std::min(cx, cy) - 1.5),
           radius = dice.between(0.5, 1.7);
    canvas.ellipse(cx + std::cos(angle) * out, cy + std::sin(angle) * out, radius, radius, ramp[dice.whole(1, 2)]);
  }
}

void draw_blood(Album& album) {
  auto splashes = [&](const std::string& name, double size, int drops, const Ramp& ramp) {
    album.draw(name, [&](Canvas& canvas, int frame) {  // every other one is small, or a trail of them looks printed
      const double share = frame % 2 ? 0.45 : 1;
      splash(canvas, name + std::to_string(frame), size * share, int(drops * share), ramp);
    });
  };
  splashes("spr_bloodDecals", 6, 9, palette::blood);
  splashes("spr_blood_splatters", 9, 14, palette::blood);
  splashes("spr_blood_splatters_small", 3, 4, palette::blood);
  splashes("spr_decal_gore", 20, 46, palette::blood);
  splashes("spr_snowmanDecals", 6, 10, palette::snow);

  auto scorch = [](Canvas& canvas, int) {
    double cx = canvas.width() / 2.0, cy = canvas.height() / 2.0;
    canvas.each([&](int x, int y, Color) {
      double dx = (x + 0.5 - cx) / cx, dy = (y + 0.5 - cy) / cy, angle = std::atan2(dy, dx);
      double burnt =
          1 - std::hypot(dx, dy) / (0.55 + 0.45 * noise(std::cos(angle) * 3 + 7, std::sin(angle) * 3 + 7, 2));
      return burnt <= 0 ? clear : rgb(0x08060a, std::uint8_t(230 * std::min(1.0, burnt * 1.8)));
    });
  };
  album.draw("spr_decal_scorch", scorch);
  album.draw("spr_decal_scorchbig", scorch);

  album.draw("spr_blood_splash", [](Canvas& canvas, int frame) {  // a drop in flight; it ends as a stain
    canvas.ellipse(4, 4, 2.8 - frame * 0.4, 1.6 + frame * 0.2, palette::blood[2]);
    canvas.put(3, 3, palette::blood[4]);
  });
  album.draw("spr_blood_splatter", [](Canvas& canvas, int frame) {
    canvas.ellipse(4, 4, 2.4 + frame % 2 * 0.8, 2.4, palette::blood[2]);
    canvas.put(3, 3, palette::blood[3]);
  });
  album.draw("spr_blood_drip", [](Canvas& canvas, int frame) {  // runs down a wall from its origin
    canvas.rect(1, 0, 1 + frame % 2, 14, palette::blood[2]);
    canvas.rect(1, 12, 2, 3, palette::blood[3]);
    canvas.rect(0, 0, 4, 2, palette::blood[1]);
  });
}

void draw_gibs(Album& album) {
  album.draw("spr_gibs", [](Canvas& canvas, int frame) {
    const Ramp &flesh = palette::flesh, &blood = palette::blood, &bone = palette::bone;
    switch (frame) {
      case 0:
        canvas.limb({4, 11}, {12, 5}, 2.2, 1.6, bone), canvas.ball(4, 11, 2.6, 2.4, bone),
            canvas.ball(12.5, 4.5, 2.2, 2, blood);
        break;  // a bone
      case 1:
        canvas.ball(8, 8, 5, 4, blood), canvas.ball(6, 7, 2, 1.6, flesh);
        break;  // meat
      case 2:
        for (double t = 0; t < 11; t += 0.4) canvas.ball(2.5 + t, 8 + std::sin(t * 1.1) * 3, 1.7, 1.7, flesh);
        break;  // gut
      case 3:
        canvas.limb({8, 2.5}, {8, 10}, 1.9, 1.7, flesh), canvas.box(5, 10, 6, 4, 1, palette::iron),
            canvas.ball(8, 2.5, 2.2, 1.8, blood);
        break;  // a leg
      case 4:
        canvas.ball(8, 8, 3.6, 3.6, bone), canvas.ellipse(9, 8, 1.8, 1.8, palette::ink),
            canvas.line(2, 10, 5, 9, blood[3]);
        break;  // an eye
      case 5:
        for (int rib = 0; rib < 4; ++rib) canvas.line(4 + rib * 3, 3, 2 + rib * 3, 12, bone[3]);
        canvas.rect(3, 3, 11, 2, blood[2]);
        break;  // ribs
      case 6:
        canvas.ball(6.5, 7.5, 3, 3, blood), canvas.ball(9.5, 7.5, 3, 3, blood),
            canvas.polygon({{4, 8.5}, {12, 8.5}, {8, 13.5}}, blood[2]);
        break;  // a heart
      default:
        canvas.ball(7, 9, 4, 2.6, flesh), canvas.ball(10, 7, 2.6, 2.2, blood);
        break;
    }
    canvas.outline(palette::ink);
  });
}

void draw_snow_lumps(Album& album) {
  album.draw("spr_snowman_gibs", [](Canvas& canvas, int frame) {
    canvas.ball(8, 8, 5 - frame * 0.6, 4 - frame * 0.3, palette::snow);
    canvas.ball(5 + frame, 10, 2.6, 2.2, palette::snow);
    if (frame == 1) canvas.line(9, 6, 14, 2, palette::wood[2]);
    if (frame == 2) canvas.rect(7, 7, 2, 2, palette::ink);
    if (frame == 3) canvas.ellipse(8, 8, 2, 1.3, palette::blood[3]);
    canvas.outline(palette::ink);
  });
}

// What is left of one that was torn apart: no figure can be told any more.
void draw_gore(Album& album) {
  Character body = dismas();
  for (auto& [part, ramp] : body.ramps) ramp = palette::flesh;
  body.eye_white = body.iris = clear;
  draw_gibbed(album, "spr_fleshGore", body, palette::blood);
}

void draw_souls(Album& album) {
  const char* names[] = {"spr_Soul1Idle", "spr_Soul2Idle", "spr_Soul3Idle"};
  for (int look = 0; look < 3; ++look) {
    Character soul;
    soul.build.legless = true, soul.build.leg = 10, soul.build.chest = 2.2, soul.build.rump = 1.4,
    soul.build.length = 3, soul.build.neck = 2, soul.build.head = 4.2, soul.build.ear = look == 1 ? 0 : 2.4;
    soul.mane = mane_style(look == 0 ? 2 : look == 1 ? 6 : 10);
    soul.horn = look == 1 ? 4 : 0;
    Ramp pale{{rgb(0x8f7cc0), rgb(0xa99ad8), rgb(0xc8bcec), rgb(0xe4dcf8), rgb(0xffffff)}};
    for (int part : {part::skin, part::mane, part::cloth, part::horn}) soul.ramps[part] = pale;
    soul.iris = rgb(0x2a1850), soul.socket = rgb(0x6a54a0);
    soul.extras = [](Figure& figure, const Pose& pose) {
      for (int wisp = 0; wisp < 5; ++wisp) {
        Vec at = figure.hip + Vec{(wisp - 2) * 1.2, 0, 0};
        for (double down = 0; down < 8 - std::abs(wisp - 2) * 1.6; down += 0.5)
          figure.solid.ball(at + Vec{std::sin(down * 0.7 + pose.step * 6.283 + wisp) * 0.9, -down, 0},
                            1.5 - down * 0.12, part::cloth);
      }
    };
    album.draw(names[look], [&](Canvas& canvas, int frame) {
      Pose drift;
      drift.step = frame / 8.0;
      drift.lift = std::sin(frame / 8.0 * 6.283) * 1.3;
      drift.look_aside = 14 * std::sin(frame / 8.0 * 6.283);
      Canvas ghost = portray(soul, drift, front);
      ghost.each([&](int x, int y, Color color) {
        if (color.empty()) return clear;
        double fade = std::clamp((31 - y) / 12.0, 0.25, 1.0);  // it frays below
        return color == palette::ink ? rgb(0x5a3f9a, std::uint8_t(110 * fade))
                                     : with_alpha(color, 0.85 * fade + 0.0 * x);
      });
      canvas.draw(ghost, 0, 0);
    });
  }
}

void draw_snowman(Album& album) {
  auto body = [](Canvas& canvas, double melted) {
    canvas.ball(16, 25 + melted * 3, 8.5 + melted * 4, 6 * (1 - melted * 0.6), palette::snow);
    if (melted < 0.6) canvas.ball(16, 17 + melted * 10, 6 + melted * 2, 5 * (1 - melted * 0.7), palette::snow);
  };
  album.draw("spr_monster_snowman", [&](Canvas& canvas, int frame) {
    canvas.line(9, 17, 3, 12, palette::wood[2]), canvas.line(5, 13, 3, 15, palette::wood[2]);
    canvas.line(22, 17, 28, 12, palette::wood[2]), canvas.line(26, 13, 28, 15, palette::wood[2]);
    body(canvas, 0);
    for (int button : {16, 19, 24}) canvas.rect(15, button, 2, 1, palette::ink);
    if (frame == 0) {
      canvas.ball(16, 8.5, 5, 4.8, palette::snow);
      canvas.rect(13, 7, 2, 2, palette::ink), canvas.rect(18, 7, 2, 2, palette::ink);
      canvas.put(14, 7, palette::fire[3]), canvas.put(18, 7, palette::fire[3]);
      canvas.polygon({{15, 9}, {17, 9}, {11, 11.5}}, palette::fire[2]);
      for (int tooth = 12; tooth < 21; ++tooth) canvas.put(tooth, tooth % 2 ? 11 : 12, palette::ink);
      canvas.rect(11, 3, 11, 1, palette::blood[1]), canvas.rect(13, 0, 7, 3, palette::blood[2]);
    } else {
      canvas.ellipse(16, 12.8, 3.4, 1.4, palette::blood[3]);
      canvas.rect(13, 13, 1, 4, palette::blood[2]), canvas.rect(18, 13, 1, 3, palette::blood[2]);
    }
    canvas.outline(palette::ink);
  });
  int count = album.row("spr_snowmanCorpse").frames;
  album.draw("spr_snowmanCorpse", [&](Canvas& canvas, int frame) {
    double share = (frame + 1.0) / count;
    body(canvas, share);
    Dice dice("snow");
    for (int lump = 0; lump < 9; ++lump) {
      double angle = dice.between(0, 6.283), far = dice.between(4, 15) * std::min(1.0, share * 1.6);
      double y = std::min(29.0, 20 + std::sin(angle) * far - 14 * share * (1 - share) + 7 * share);
      canvas.ball(16 + std::cos(angle) * far, y, dice.between(1, 2.4), dice.between(1, 2), palette::snow);
    }
    canvas.outline(palette::ink);
    spill(canvas, 16, 28, 13 * share, 3, palette::blood);
  });
}

// A bloated foal that bounces through the room and swallows what lies about; it leaps on frame 6.
void draw_spawn(Album& album) {
  Character spawn = claudia();
  Build& build = spawn.build;
  build.leg = 3, build.leg_width = 1.3, build.length = 3.5, build.chest = 4.6, build.rump = 4.2, build.neck = 0.5,
  build.head = 5, build.muzzle = 2.4, build.muzzle_width = 2.8, build.ear = 2;
  spawn.mane = {.fringe = 3, .crest = 1.6, .ragged = true};
  spawn.tail = {.length = 5, .thick = 1.2, .ragged = true};
  spawn.wings = Wings::none;
  spawn.ramps[part::maw] = palette::blood;
  spawn.extras = [build](Figure& figure, const Pose&) {
    figure.solid.limb(figure.on_head({-2, -2.6, 4.6}), figure.on_head({2, -2.6, 4.6}), 1.5, 1.5, part::maw);
  };
  album.draw("spr_monster_spawn_claudia", [&](Canvas& canvas, int frame) {
    const double lift[] = {0, 0, 0, 0, 0, 0, 4, 8, 7, 3}, crouch[] = {0, 0.1, 0.3, 0.5, 0.8, 1, 0, 0, 0, 0.4};
    Pose hop;
    hop.crouch = crouch[frame], hop.lift = lift[frame];
    hop.pitch = frame >= 6 ? 16 - (frame - 6) * 9 : 0;
    hop.nod = frame >= 6 ? 15 : -crouch[frame] * 12;
    canvas.draw(portray(spawn, hop, right), 0, 0);
  });
}

void draw_dancer(Album& album) {
  album.draw("spr_abel_dance", [](Canvas& canvas, int frame) {
    double beat = frame / 8.0 * 6.283;
    Pose step;
    step.pitch = frame % 4 < 2 ? 26 : 8;
    step.forelegs = frame % 2 ? 0.9 : 0.3;
    step.look_aside = 30 * std::sin(beat);
    step.lift = std::abs(std::sin(beat)) * 1.5;
    step.spread = 0.5 + 0.5 * std::sin(beat);
    canvas.draw(portray(abel(), step, 30 * std::sin(beat)), 0, 0);
  });
}

// Something climbs out of a black pool.
void draw_nightmare_spawn(Album& album) {
  int count = album.row("spr_NightmareSpawn").frames;
  Character shade = zoz();
  for (auto& [part, ramp] : shade.ramps)
    ramp = part == part::mane || part == part::tail ? palette::magic : ramp_of(rgb(0x4a3c5c));
  shade.horn = 0, shade.mane = {.crest = 4, .locks = 5, .ragged = true}, shade.eye_white = clear,
  shade.iris = rgb(0xe88aff), shade.socket = palette::ink;
  Canvas figure = portray(shade, {}, front);
  album.draw("spr_NightmareSpawn", [&](Canvas& canvas, int frame) {
    double share = std::min(1.0, frame / (count - 2.0));
    int sunk = int((1 - std::pow(share, 1.5)) * 30);
    canvas.draw(figure.part(0, 0, 32, 32 - sunk), 0, sunk - int(2 * share));
    spill(canvas, 16, 28, 15 * std::min(1.0, share * 2.5 + 0.15), 4, palette::magic);
    for (int bubble = 0; bubble < 5; ++bubble)
      if ((frame + bubble) % 3 == 0) canvas.put(6 + bubble * 5, 26 + bubble % 3, palette::magic[4]);
  });
}

}  // namespace

void draw_remains(Album& album) {
  album.draw("spr_shadow", [](Canvas& canvas, int) { canvas.ellipse(16, 28, 10, 3.2, rgb(0x000000, 110)); });
  draw_blood(album);
  draw_gibs(album);
  draw_snow_lumps(album);
  draw_gore(album);
  draw_souls(album);
  draw_snowman(album);
  draw_spawn(album);
  draw_dancer(album);
  draw_nightmare_spawn(album);
}

}  // namespace figures
