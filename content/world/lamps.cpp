// Everything that gives light. All flames are one flame, all electric lamps break the same way: the last
// frame of a flame is out, the last frame of a lamp is broken.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

constexpr int lit_frames = 6, flame_frames = lit_frames + 1, lamp_frames = 5;

struct Flame {
  Spot at;  // where its light comes from
  double size = 3;
  Ramp ramp = palette::fire;
};

void make_flame(Workshop& workshop, const std::string& sprite, const std::vector<Flame>& flames,
                const std::function<void(Solid&)>& holder, int lift = 0) {
  workshop.build(
      sprite, flame_frames,
      [&](Solid& solid, int frame) {
        holder(solid);
        if (frame == lit_frames) return;
        for (int index = 0; const Flame& flame : flames)
          burn(solid, flame.at, flame.size, frame + 2 * index++, flame.ramp);
      },
      lift);
}

// `glass` adds the lamp's shade: lit in frame 0, then cracked, dark and open.
void make_lamp(Workshop& workshop, const std::string& sprite, const Ramp& light,
               const std::function<void(Solid&)>& holder, const std::function<void(Solid&, const Stuff& glass)>& glass,
               int lift = 0) {
  workshop.build(
      sprite, lamp_frames,
      [&](Solid& solid, int frame) {
        holder(solid);
        Solid body;
        glass(body, frame == 0   ? Stuff::glow(light, 4)
                    : frame == 1 ? Stuff::glow(light, 3)
                                 : Stuff(palette::iron, frame == 2 ? 1 : -1, 0.4));
        if (frame > 0)
          body.cut({-30, -30, 0}, {30, 30, 60}, [&](double x, double y, double z) {
            return Dice(std::uint64_t(int(x + 40) / 2 * 4099 + int(z) / 2 * 17 + int(y + 40) / 3)).unit() <
                   frame * 0.22;
          });
        if (frame == 0)
          body.paint(
              {-30, -30, 0}, {30, 30, 60},
              [](double x, double, double z) { return int(x + 60) % 3 == 0 || int(z) % 10 == 0; },
              Stuff::glow(light, 3));
        solid.add(body, 0, 0, 0);
      },
      lift);
}

// A shade seen from the front, narrower above or below, with a lighter rib here and there.
void shade(Solid& solid, double x, double y, double z, double low, double high, double tall, const Stuff& glass) {
  solid.shape(
      {x - 12, y, z}, {x + 12, y + 2, z + tall},
      [=](double px, double py, double pz) {
        return py > y && py < y + 2 && pz > z && pz < z + tall &&
               std::abs(px - x) < low + (high - low) * (pz - z) / tall;
      },
      glass, false);
}

void candle(Solid& solid, double x, double y, double high) {
  solid.drum(x, y, 0, 1.6, high, palette::bone);
  solid.box(x - 0.5, y - 0.5, high, 1, 1, 1, palette::earth);
}

void street_light(Solid& solid, int high, const Ramp& ramp) {
  solid.drum(0, -2, 0, 3.4, 2, ramp);
  solid.drum(0, -2, 2, 1.9, 5, ramp, 1.3);
  solid.drum(0, -2, 7, 1.3, high - 12, ramp);
  solid.box(-3, -2, high - 6, 6, 2, 1, ramp);
  solid.box(-1, -3, high - 5, 2, 2, 11, Stuff(ramp, -1));  // holds the hood when the glass is gone
  shade(solid, 0, -2, high + 5, 5.5, 1.2, 4, ramp);
  solid.box(-0.5, -1, high + 9, 1, 1, 2, ramp);
}

}  // namespace

void make_lamps(Workshop& workshop) {
  using namespace palette;

  make_flame(workshop, "spr_illusionary_candle", {{{0, 0, 7}, 2}}, [](Solid& s) {
    s.drum(0, 0, 0, 3.2, 1, brass);
    candle(s, 0, 0, 5);
  });
  make_flame(workshop, "spr_illusionary_doubleCandle", {{{-3, 0, 6}, 2}, {{3, 1, 4}, 1.8}}, [](Solid& s) {
    candle(s, -3, 0, 4);
    candle(s, 3, 1, 2);
  });
  make_flame(workshop, "spr_illusionary_littleCandle", {{{0, 0, 4}, 1.8}}, [](Solid& s) {
    s.drum(0, 0, 0, 3, 1, bone);
    candle(s, 0, 0, 2);
  });
  make_flame(
      workshop, "spr_interact_tableTorch", {{{-6, 0, 14}, 2}, {{0, 0, 17}, 2}, {{6, 0, 14}, 2}},
      [](Solid& s) {
        s.drum(0, 0, 0, 4, 2, brass, 2);
        s.rod({0, 0, 1}, {0, 0, 13}, 1, brass);
        s.rod({-6, 0, 9}, {6, 0, 9}, 0.8, brass);
        for (int x : {-6, 6}) s.drum(x, 0, 8, 1.8, 2, brass), s.drum(x, 0, 10, 1.2, 2, bone);
        s.drum(0, 0, 12, 1.2, 3, bone);
      },
      12);

  auto brazier = [](const Ramp& ramp) {
    return [ramp](Solid& s) {
      for (int x : {-5, 5}) s.rod({double(x), -1, 0}, {x * 0.3, -4, 8}, 0.9, ramp);
      s.rod({0, -8, 0}, {0, -5, 8}, 0.9, ramp);
      s.drum(0, -4, 8, 3.5, 4, ramp, 6);
      s.drum(0, -4, 11, 5, 1, Stuff(blood, 0, 0.4));
    };
  };
  make_flame(workshop, "spr_interact_torchMansionBig", {{{0, -4, 15}, 4.5}}, brazier(brass), 7);
  make_flame(workshop, "spr_interact_torchMetal", {{{0, -4, 15}, 4.5}}, brazier(iron), 7);
  make_flame(
      workshop, "spr_interact_demonicTorch", {{{0, -4, 16}, 4.5, magic}},
      [](Solid& s) {
        s.drum(0, -4, 0, 4, 7, bone, 2.5);
        s.ball(0, -4, 10, 5.5, 5, 5, bone);  // a skull for a bowl
        s.cut(-7, -10, 12, 14, 12, 6);
        for (int x : {-2, 2}) s.paint(x - 1, -2, 8, 2, 5, 2, Stuff::glow(magic, 3));
        s.paint(-1, -1, 6, 1, 3, 1, Stuff(bone, -3));
      },
      10);

  // Torches on a wall; their origin is the flame, on side walls four pixels beside it
  auto wall_torch = [&](const std::string& name, double aside) {
    make_flame(
        workshop, "spr_illusionary_torchBig" + name, {{{aside, 2, 15}, 4}},
        [aside](Solid& s) {
          s.rod({-aside * 0.6, 1, 2}, {aside, 2, 11}, 1.1, wood, 1.7);
          s.box(-2 - aside * 0.1, 0, 6, 4, 3, 2, iron);
          s.drum(aside, 2, 11, 2.4, 2, iron);
        },
        13);
  };
  wall_torch("F", 0);
  wall_torch("L", -4);
  wall_torch("R", 4);
  make_flame(
      workshop, "spr_illusionary_torchSmallF", {{{0, 1, 11}, 2.6}},
      [](Solid& s) {
        s.rod({0, 1, 2}, {0, 1, 8}, 0.9, iron);
        s.drum(0, 1, 8, 2.2, 1, iron);
      },
      8);

  // Electric lamps on a wall; their origin is the bulb, or ten pixels beside it on side walls
  auto sconce = [&](const std::string& name, const Ramp& light, int shift) {
    make_lamp(
        workshop, "spr_illusionary_lamp" + name, light,
        [shift](Solid& s) {
          s.box(-2 + shift * 0.8, 0, 2, 4, 2, 7, brass);
          s.rod({shift * 0.8, 1, 4}, {0, 3, 5}, 0.8, brass);
          s.drum(0, 3, 5, 2, 1, brass);
        },
        [](Solid& s, const Stuff& glass) { shade(s, 0, 3, 5, 4.4, 2.4, 7, glass); }, 7);
  };
  const Ramp white{{rgb(0x4a4640), rgb(0x8c8474), rgb(0xc8bda0), rgb(0xf0e8c8), rgb(0xfffbe8)}};
  const Ramp pink{{rgb(0x4a2a3a), rgb(0x8c4a60), rgb(0xc87890), rgb(0xf0a8b4), rgb(0xffdcd8)}};
  sconce("WhiteF", white, 0);
  sconce("PinkF", pink, 0);
  sconce("PurpleF", magic, 0);
  make_lamp(  // behind bars, as in works and mines
      workshop, "spr_illusionary_lampCageF", fire,
      [](Solid& s) {
        s.box(-4, 0, 3, 8, 1, 9, iron), s.box(-5, 0, 11, 10, 4, 2, Stuff(iron, 1));
        for (int x : {-4, 0, 4}) s.box(x - 0.5, 3, 4, 1, 1, 7, iron);
      },
      [](Solid& s, const Stuff& glass) { s.box(-3, 1, 4, 6, 2, 7, glass); }, 7);
  for (int side : {-1, 1})
    make_lamp(
        workshop, side < 0 ? "spr_illusionary_lampPinkL" : "spr_illusionary_lampPinkR", pink,
        [side](Solid& s) {
          s.box(side < 0 ? -1 : -2, 0, 3, 3, 3, 7, brass);
          s.rod({0, 1, 5}, {-side * 10.0, 2, 5}, 0.8, brass);
          s.drum(-side * 10, 2, 5, 2, 1, brass);
        },
        [side](Solid& s, const Stuff& glass) { shade(s, -side * 10, 2, 5, 4.4, 2.4, 7, glass); }, 9);

  make_lamp(
      workshop, "spr_interact_graveyardLight", white, [](Solid& s) { street_light(s, 27, iron); },
      [](Solid& s, const Stuff& glass) { shade(s, 0, -2, 22, 2.4, 4.4, 10, glass); });
  make_lamp(
      workshop, "spr_interact_factoryLamp", fire, [](Solid& s) { street_light(s, 34, copper); },
      [](Solid& s, const Stuff& glass) { shade(s, 0, -2, 29, 3.5, 3.5, 10, glass); });
  make_lamp(
      workshop, "spr_interact_abelLamp", white,
      [](Solid& s) {
        s.drum(0, -3, 0, 5, 2, wood, 3);
        s.rod({0, -3, 2}, {0, -3, 18}, 1, brass);
      },
      [](Solid& s, const Stuff& glass) { shade(s, 0, -3, 17, 7.5, 4, 9, glass); });
  workshop.build(
      "spr_illusionary_mansionFence",
      [&](Solid& s) {
        s.drum(0, 0, 0, 3, 1, iron);
        s.drum(0, 0, 1, 2.5, 7, Stuff::glow(white, 4), 3.2);
        for (int x : {-3, 2}) s.box(x, -1, 1, 1, 2, 7, iron);
        s.drum(0, 0, 8, 4, 3, iron, 0.6);
      },
      4);

  // The frame 0 of a fireplace is cold, the others burn
  auto fireplace = [&](const std::string& sprite, const Ramp& body, const Ramp& fire_ramp, bool cursed) {
    workshop.build(sprite, 9, [&](Solid& s, int frame) {
      s.box(-24, -8, 0, 48, 8, 32, Stuff(body, 0, 0.06));
      for (int z = 4; z < 32; z += 6)
        for (int x = -24 + (z / 6 % 2) * 5; x < 24; x += 10) s.paint(x, -1, z, 1, 2, 6, Stuff(body, -1));
      for (int z = 3; z < 32; z += 6) s.paint(-24, -1, z, 48, 2, 1, Stuff(body, -1));
      s.box(-27, -9, 32, 54, 11, 4, wood);
      s.cut(-14, -6, 2, 28, 8, 20);
      s.box(-14, -8, 2, 28, 2, 20, Stuff(stone, -2));
      s.box(-16, -1, 0, 32, 5, 2, stone);
      for (int x : {-8, 1}) s.rod({double(x), -2, 4}, {x + 9.0, -3, 4}, 1.8, wood);
      s.rod({-5, -3, 7}, {6, -3, 6}, 1.6, earth);
      if (cursed)
        for (int x : {-19, 17}) s.ball(x + 1, 0, 36 + 4, 3, 3, 4, bone);
      if (frame == 0) return;
      for (int tongue = 0; tongue < 5; ++tongue)
        burn(s, {tongue * 5 - 10.0, -2, 9.0 + (tongue * 7 + frame * 3) % 4}, 3.4 + tongue % 2, frame + tongue * 3,
             fire_ramp);
    });
  };
  fireplace("spr_interact_fireplace", stone, fire, false);
  fireplace("spr_interact_fireplace_cursed", ramp_of(rgb(0x4a3038)), blood, true);

  for (bool big : {true, false})  // burning flares lie on the floor
    workshop.build(big ? "spr_light_flare_big" : "spr_light_flare_small", 4, [big](Solid& s, int frame) {
      s.rod({-5, 0, 1}, {1, 0, 1}, 1.2, blood);
      burn(s, {3, 0, big ? 5.0 : 3.0}, big ? 4 : 2.2, frame, fire);
    });
  workshop.build("spr_light_rotating_siren", [](Solid& s) {
    s.drum(0, 0, 0, 5, 3, iron);
    s.drum(0, 0, 3, 4, 4, Stuff::glow(blood, 3));
    s.ball(0, 0, 7, 4, 4, 3, Stuff::glow(blood, 4));
  });

  // Crystals: whole, three frames of breaking, then stumps that glitter
  for (bool purple : {false, true})
    for (char kind = 'A'; kind <= 'D'; ++kind)
      workshop.build(
          std::string("spr_cycler_Crystal") + (purple ? "Purple" : "Blue") + kind, 8, [&](Solid& s, int frame) {
            const Ramp& ramp = purple ? magic : frost;
            Dice dice(std::string("crystal") + kind);
            s.ball(0, -3, 0, 9, 5, 3, Stuff(stone, 0, 0.2));
            for (int spike = 0; spike < 4 + kind % 3; ++spike) {
              double lean = dice.between(-8, 8), high = dice.between(10, 24), root = dice.between(-5, 5);
              double left = frame == 0 ? 1 : frame < 4 ? 0.8 - frame * 0.15 : 0.3;
              Spot tip{root + lean * left, -3 + dice.between(-2, 2), high * left};
              s.rod({root, -3, 0}, tip, 3, Stuff(ramp, 1), frame == 0 ? 0.4 : 2.2);
              if (frame > 0 && frame < 4)
                s.box(lean * (1 + frame * 0.5), -2, std::max(1.0, high - frame * 6), 2, 2, 2, Stuff(ramp, 1));
              if (frame >= 4 && (spike + frame) % 4 == 0) s.box(tip.x - 1, tip.y, tip.z, 2, 2, 2, Stuff::glow(ramp, 4));
            }
          });
}

}  // namespace world
