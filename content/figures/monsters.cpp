#include "families.h"
#include "kinds.h"

#include "kit/dice.h"
#include "kit/hair.h"
#include "kit/palette.h"

#include <array>

// The monster kinds. Each is told apart by its silhouette first, then by one colour of its own and by
// its eyes, which must burn in the dark.
namespace figures {

using namespace kit;

namespace {

Character kind(const Ramp& skin, const Ramp& hair, Color eyes) {
  Character character;
  character.ramps = {{part::skin, skin},           {part::hoof, palette::iron},
                     {part::mane, hair},           {part::tail, hair},
                     {part::wing, hair},           {part::horn, palette::bone},
                     {part::maw, palette::blood},  {part::cloth, palette::cloth},
                     {part::metal, palette::iron}, {part::spike, palette::bone}};
  character.iris = eyes;
  character.socket = palette::ink;
  return character;
}

// An open jaw under the muzzle; `open` is how far it hangs
void add_jaw(Figure& figure, const Build& build, double open) {
  Vec hinge = figure.on_head({0, -build.head * 0.5, build.head * 0.4});
  Vec chin = figure.on_head({0, -build.head * 0.45 - open, build.head * 0.5 + build.muzzle});
  figure.solid.limb(hinge, mix(figure.muzzle, chin, 0.5), 1.6, 1.3, part::maw);
  figure.solid.limb(hinge, chin, 1.4, 1.1, part::skin);
}

void add_spikes(Figure& figure, const Build& build, int count, double length, int of) {
  for (int spike = 0; spike < count; ++spike) {
    double along = double(spike) / std::max(1, count - 1);
    Vec root = figure.on_body({0, build.chest * 0.8, build.length * along});
    figure.solid.limb(root, root + Vec{spike % 2 ? 1.0 : -1.0, length * (0.6 + 0.5 * along), -length * 0.5}, 1.2, 0.5,
                      of);
  }
}

// Rags that trail below a hovering body and lag behind it
void add_rags(Figure& figure, const Build& build, const Pose& pose, double length, int of) {
  for (int rag = 0; rag < 9; ++rag) {
    double angle = rag / 9.0 * 6.283;
    Vec root = mix(figure.hip, figure.shoulder, 0.5 + 0.45 * std::sin(angle)) +
               Vec{std::cos(angle) * build.chest * 0.9, -1, 0};
    double hang = length * (rag % 3 == 0 ? 1.0 : rag % 3 == 1 ? 0.7 : 0.45) + std::sin(pose.step * 6.283 + rag) * 1.2;
    figure.solid.limb(root, root + Vec{0, -hang, -1.5 - pose.sway * 1.5}, 1.7, 0.6, of);
  }
}

void add_curved_horns(Figure& figure, const Build& build, double size) {
  for (int side : {-1, 1}) {
    Vec root = figure.on_head({side * (build.head * 0.6 + build.breadth), build.head * 0.6, 0});
    Vec bend = figure.on_head({side * (build.head + build.breadth + size * 0.5), build.head * 0.8 + size * 0.4, 0.5});
    Vec tip =
        figure.on_head({side * (build.head * 0.8 + build.breadth + size * 0.3), build.head * 0.9 + size * 1.2, 2.5});
    figure.solid.limb(root, bend, 1.5, 1.2, part::horn);
    figure.solid.limb(bend, tip, 1.2, 0.5, part::horn);
  }
}

Character wandering() {
  Character monster = kind(ramp_of(rgb(0x8a8c90)), ramp_of(rgb(0x3c3a44)), rgb(0xffffff));
  Build& build = monster.build;
  build.leg = 9, build.leg_width = 1.05, build.neck = 7, build.neck_lean = 38, build.neck_width = 1.7,
  build.chest = 3.3, build.rump = 2.6;
  build.head = 4.3, build.muzzle = 4.6, build.muzzle_width = 2, build.ear = 0;
  monster.back_shift = 5;
  monster.extras = [build](Figure& figure, const Pose& pose) {
    add_jaw(figure, build, pose.pitch > 5 ? 4 : 2.2);
    add_spikes(figure, build, 4, 2.4, part::skin);
  };
  return monster;
}

Character horror() {
  Character monster = kind(ramp_of(rgb(0x5a2230)), palette::blood, rgb(0xff3a20));
  Build& build = monster.build;
  build.leg = 7, build.leg_width = 1.4, build.chest = 4.8, build.rump = 4.2, build.length = 7, build.neck = 5.4,
  build.neck_width = 3.6, build.neck_lean = 76, build.head = 5, build.muzzle = 1.5, build.muzzle_width = 2.6,
  build.ear = 0;
  build.eyes_apart = 3, build.eye_height = 2;
  monster.eyes = 1;
  monster.back_shift = 3;
  monster.eye_white = rgb(0xfff2c0);
  monster.extras = [build](Figure& figure, const Pose& pose) {
    // the maw runs from the chin down the chest, and along both flanks; it is toothed on both sides
    double open = pose.pitch > 5 ? 1.6 : 1;
    const auto toothed = [&](Vec from, Vec to, double wide, Vec aside) {
      figure.solid.limb(from, to, wide * open, wide * 0.75 * open, part::maw);
      for (double along : {0.1, 0.4, 0.7, 1.0})
        for (int side : {-1, 1}) figure.solid.ball(mix(from, to, along) + aside * (side * open), 0.75, part::spike);
    };
    toothed(figure.on_head({0, -build.head * 0.35, build.head * 0.85}),
            figure.shoulder + Vec{0, -2, build.chest * 0.8}, 1.9, {2, 0, 0.45});
    for (int flank : {-1, 1})
      toothed(figure.on_body({flank * build.chest * 1.05, 0.4, build.length * 0.9}),
              figure.on_body({flank * build.rump * 1.05, -0.4, 0}), 1.5, {0, 1.9, 0});
    for (int feeler = 0; feeler < 7; ++feeler) {
      double angle = 0.1 + feeler * 0.49, long_one = feeler % 2 ? 1 : 0.65;
      double writhe = std::sin(pose.step * 6.283 + feeler * 1.7) * 1.4;
      Vec root = figure.on_head({std::cos(angle) * build.head * 0.9, std::sin(angle) * build.head * 0.9, -1});
      Vec bend = root + Vec{std::cos(angle) * 3, 2.2 * long_one, -1};
      Vec tip = bend + Vec{std::cos(angle) * 2.4 + writhe, 2.6 * long_one, -2 - pose.sway};
      figure.solid.limb(root, bend, 1.3, 1, part::skin), figure.solid.limb(bend, tip, 1, 0.6, part::maw);
    }
  };
  return monster;
}

Character impendent() {
  Character monster = kind(ramp_of(rgb(0x9a2420)), palette::blood, rgb(0xffe040));
  Build& build = monster.build;
  build.leg = 7.5, build.leg_width = 1.9, build.hoof = 2, build.chest = 5, build.rump = 3.6, build.length = 8,
  build.neck = 3.5, build.neck_width = 3.4, build.neck_lean = 50, build.head = 4.8, build.ear = 0, build.stance = 3.6;
  monster.tail = {.length = 11, .thick = 1.2, .tuft = true};
  monster.back_shift = 2.5;
  monster.extras = [build](Figure& figure, const Pose&) {
    add_curved_horns(figure, build, 4);
    add_spikes(figure, build, 3, 2.2, part::horn);
  };
  return monster;
}

Character wraith() {
  Character monster = kind(palette::frost, palette::snow, rgb(0xf4ffff));
  Build& build = monster.build;
  build.leg = 9, build.leg_width = 1.3, build.chest = 3.9, build.rump = 3, build.neck = 4.5, build.head = 4.6,
  build.ear = 0;
  monster.ramps[part::spike] = palette::snow;
  monster.ramps[part::hoof] = palette::snow;
  monster.back_shift = 2;
  monster.extras = [build](Figure& figure, const Pose&) {
    add_spikes(figure, build, 5, 6, part::spike);
    for (int side : {-1, 0, 1}) {
      Vec root = figure.on_head({side * 3.2, build.head * 0.8, -0.5});
      figure.solid.limb(root, root + Vec{side * 1.6, 4.5 - std::abs(side) * 1.4, -1.5}, 1.2, 0.5, part::spike);
    }
    for (int side : {-1, 1})
      figure.solid.limb(figure.muzzle + Vec{side * 1.2, -1, -0.5}, figure.muzzle + Vec{side * 1.2, -4, -0.5}, 0.8, 0.5,
                        part::spike);
  };
  return monster;
}

Character flying_wraith() {
  Character monster = kind(palette::bone, palette::cloth, rgb(0xff2a1a));
  Build& build = monster.build;
  build.legless = true, build.leg = 9, build.chest = 2.9, build.rump = 2.3, build.length = 5, build.neck = 3.5,
  build.head = 4.4, build.muzzle = 3.8, build.muzzle_width = 1.9, build.ear = 0;
  monster.ramps[part::wing] = ramp_of(rgb(0x5c4a60));
  monster.extras = [build](Figure& figure, const Pose& pose) {
    Pose flight = pose;
    flight.spread = 0.75 + 0.25 * std::sin(pose.step * 6.283);
    add_wings(figure, build, Wings::bat, flight);
    add_rags(figure, build, pose, 8, part::cloth);
    add_jaw(figure, build, 2);
  };
  return monster;
}

Character nightmare() {
  Character monster = kind(ramp_of(rgb(0x4a3c5c)), palette::magic, rgb(0xe88aff));
  Build& build = monster.build;
  build.leg = 10, build.leg_width = 1.2, build.chest = 3.7, build.rump = 3, build.length = 8, build.neck = 6,
  build.head = 4.3, build.muzzle = 4.2, build.muzzle_width = 2.1;
  monster.mane = {.crest = 4.5, .locks = 5, .thick = 1.1, .ragged = true};
  monster.tail = {.length = 15, .thick = 1.5, .curl = 0.5, .bush = 0.8, .ragged = true};
  monster.back_shift = 2.5;
  monster.extras = [build](Figure& figure, const Pose& pose) {
    if (pose.pitch > 5) add_jaw(figure, build, 3);
  };
  return monster;
}

Character nightmarish() {
  Character monster = kind(ramp_of(rgb(0x453a4a)), ramp_of(rgb(0x7a1420)), rgb(0xff4a30));
  Build& build = monster.build;
  build.leg = 9, build.leg_width = 1.6, build.hoof = 2, build.chest = 4.6, build.rump = 3.7, build.length = 9,
  build.neck = 6, build.neck_width = 3, build.neck_lean = 74, build.head = 4.7, build.muzzle = 4.2, build.stance = 3.4,
  build.ear = 0;
  build.eyes_apart = 2.4;
  monster.mane = {.crest = 3, .thick = 1, .ragged = true};
  monster.tail = {.length = 13, .thick = 1, .tuft = true};
  monster.front_shift = -1.5, monster.back_shift = 5;
  monster.extras = [build](Figure& figure, const Pose& pose) {
    add_curved_horns(figure, build, 3);
    add_spikes(figure, build, 4, 5, part::metal);
    add_jaw(figure, build, pose.pitch > 5 ? 3.5 : 1.4);
    // chain links round the chest
    for (int link = 0; link < 10; ++link) {
      double angle = link / 10.0 * 6.283;
      figure.solid.ball(figure.on_body({std::cos(angle) * (build.chest + 1.4), std::sin(angle) * (build.chest + 0.5),
                                        build.length * 0.65}),
                        link % 2 ? 1 : 0.7, part::metal);
    }
  };
  return monster;
}

Character howling() {
  Character monster = kind(palette::toxin, palette::frost, rgb(0xffd060));
  Build& build = monster.build;
  build.legless = true, build.leg = 10, build.chest = 3.1, build.rump = 4.6, build.length = 6, build.neck = 0.6,
  build.neck_lean = 12, build.head = 2.9, build.muzzle = 1.2, build.muzzle_width = 1, build.ear = 0,
  build.breadth = 0.6;
  build.eyes_apart = 3.6, build.eye_height = 1.2;
  monster.socket = clear;
  monster.ramps[part::wing] = palette::snow;
  monster.ramps[part::metal] = palette::leaf;
  monster.ramps[part::maw] =
      Ramp{{palette::blood[1], palette::blood[2], palette::blood[3], palette::blood[4], rgb(0xffb090)}};
  monster.extras = [build](Figure& figure, const Pose& pose) {
    const double beat = std::cos(pose.step * 12.566 + pose.spread * 5);
    for (int side : {-1, 1}) {
      // eyes that are half the head, and the sting it drinks with
      figure.solid.ball(figure.on_head({side * 2.6, 0.9, 1.4}), 2.3, part::maw);
      figure.solid.limb(figure.on_head({side * 1.0, 2.6, 1.2}), figure.on_head({side * 2.6, 5.4, 3.6}), 0.6, 0.5,
                        part::metal);
      // two blades of skin to each side, beating against each other
      const Vec root = figure.on_body({side * 1.4, build.chest + 0.3, build.length * 0.75});
      figure.solid.sheet(root, root + Vec{side * 10.0, 5 + 4.5 * beat, -3}, root + Vec{side * 7.5, 2 + 3 * beat, -7.5},
                         0.55, part::wing);
      figure.solid.sheet(root, root + Vec{side * 6.5, 3 - 3.5 * beat, -8}, root + Vec{side * 3.0, 1 - 2 * beat, -9},
                         0.55, part::wing);
      for (int leg = 0; leg < 3; ++leg) {
        const Vec hip = figure.on_body({side * 1.8, -build.chest * 0.6, build.length * (0.55 + leg * 0.25)});
        const Vec knee = hip + Vec{side * (2.6 + leg * 0.4), 0.6, (leg - 1) * 1.4};
        figure.solid.limb(hip, knee, 0.75, 0.65, part::metal);
        figure.solid.limb(knee, knee + Vec{side * 0.4, -6 + leg * 0.5, (leg - 1) * 1.2 + pose.forelegs * 2}, 0.65, 0.5,
                          part::metal);
      }
    }
    figure.solid.limb(figure.on_head({0, -1.6, 2}), figure.on_head({0, -5.4, 3.4}), 0.8, 0.45, part::metal);
    // the swollen belly hangs behind, in rings, and ends in a point
    for (int ring = 0; ring < 7; ++ring) {
      const double back = ring / 6.0, radius = build.rump * (1.05 - 0.75 * back * back);
      figure.solid.ball(figure.on_body({0, -1.2 - 3.6 * back, 0.5 - 7.5 * back}), radius,
                        ring % 2 ? part::metal : part::skin);
    }
  };
  return monster;
}

Character lantern() {
  Character monster = kind(palette::iron, palette::cloth, rgb(0xffffff));
  Build& build = monster.build;
  build.leg = 10, build.leg_width = 0.95, build.hoof = 1.4, build.chest = 2.8, build.rump = 2.3, build.length = 7,
  build.neck = 6.4, build.neck_width = 1.2, build.neck_lean = 74, build.head = 3.2, build.muzzle = 0.5,
  build.muzzle_width = 1, build.ear = 0, build.breadth = 0.8;
  build.eyes_apart = 2.2, build.eye_height = 0;
  monster.front_shift = -1.5, monster.back_shift = 2;
  monster.socket = clear;
  monster.ramps[part::maw] = Ramp{{palette::fire[3], palette::fire[3], palette::fire[4], rgb(0xfff4c8), rgb(0xfffbe8)}};
  monster.extras = [build](Figure& figure, const Pose& pose) {
    constexpr double glass = 4.6;
    figure.solid.ball(figure.head, glass, part::maw);
    for (int bar = 0; bar < 6; ++bar) {  // the cage
      double angle = (bar + 0.5) / 6 * 6.283, x = std::cos(angle) * (glass + 0.6), z = std::sin(angle) * (glass + 0.6);
      figure.solid.limb(figure.on_head({x, -glass * 0.7, z}), figure.on_head({x, glass * 0.7, z}), 0.6, 0.6,
                        part::metal);
    }
    for (double height : {-glass * 0.95, glass * 0.95})
      for (double angle = 0; angle < 6.283; angle += 0.4)
        figure.solid.ball(figure.on_head({std::cos(angle) * glass * 0.8, height, std::sin(angle) * glass * 0.8}), 1,
                          part::metal);
    figure.solid.limb(figure.on_head({0, glass, 0}), figure.on_head({0, glass + 2.6, 0}), 2, 0.8, part::metal);
    add_rags(figure, build, pose, 5, part::cloth);
  };
  return monster;
}

Character phantom() {
  Character monster = kind(ramp_of(rgb(0x98a8cc)), palette::snow, rgb(0x101020));
  Build& build = monster.build;
  build.legless = true, build.leg = 10, build.chest = 3, build.rump = 2.4, build.length = 4, build.neck = 3.2,
  build.head = 5, build.muzzle = 2.6, build.muzzle_width = 2.2, build.ear = 2;
  monster.mane = {.crest = 1, .locks = 8, .cheeks = 5, .thick = 1.1};
  monster.ramps[part::cloth] = ramp_of(rgb(0x7a8cb8));
  monster.extras = [build](Figure& figure, const Pose& pose) { add_rags(figure, build, pose, 11, part::cloth); };
  return monster;
}

// Bent to the ground by what it carries
Character exhausted(Character person) {
  Build& build = person.build;
  build.neck_lean = 12, build.neck = 2.6, build.length = 5, build.muzzle = 3, build.chest = 3.1, build.rump = 2.7,
  build.leg_width = 1, build.neck_width = 1.7;
  person.eye_white = clear, person.socket = palette::ink;
  person.wings = Wings::none;
  person.extras = [build](Figure& figure, const Pose&) {
    for (int rib = 0; rib < 3; ++rib)
      for (int side : {-1, 1}) {
        Vec root = figure.on_body({side * (build.chest + 0.5), 1.2, build.length * (0.35 + rib * 0.25)});
        figure.solid.limb(root, root + Vec{0, -2.4, 0.4}, 0.8, 0.7, part::spike);
      }
  };
  return person;
}

Character drained(Character person) {  // the same colours, as if under dust
  for (auto& [part, ramp] : person.ramps)
    for (Color& tone : ramp.tones) tone = mix(tone, palette::stone.lit((tone.r + tone.g + tone.b) / 765.0), 0.45);
  person.ramps[part::spike] = palette::bone;
  person.iris = rgb(0xf0f0f0);
  return exhausted(person);
}

// A heap that was several; its one eye opens while its phantom is out
void draw_lost(Album& album) {
  auto heap = [](double sunk) {
    Sculpture solid;
    Dice dice("heap");
    for (int lump = 0; lump < 26; ++lump) {
      double angle = dice.between(0, 6.283), out = dice.between(0, 8.5), up = std::max(0.0, 9.5 - out) * (1 - sunk);
      solid.ball({std::cos(angle) * out, up * dice.between(0.5, 1.1) + 1, std::sin(angle) * out * 0.6},
                 dice.between(2.2, 4.4) * (1 - sunk * 0.3), part::skin);
    }
    for (auto [x, y, lean] : {std::array{-8.0, 7.0, -2.5},
                              {7.5, 8.0, 2.0},
                              {-3.0, 12.0, -1.0},
                              {9.5, 2.5, 3.0}}) {  // legs that belong to nobody
      Vec root{x * 0.7, y * 0.7 * (1 - sunk), 2}, tip{x + lean, (y + 4.5) * (1 - sunk) + 1, 2.5};
      solid.limb(root, tip, 1.5, 1.1, part::skin);
      solid.ball(tip, 1.6, part::hoof);
    }
    return solid;
  };
  const std::map<int, Ramp> ramps{{part::skin, palette::flesh}, {part::hoof, palette::iron}};
  auto picture = [&](double sunk, int eye) {
    Canvas canvas = paint(heap(sunk).look({.yaw = front, .tilt = 25, .ground = 24}, 32, 32), ramps);
    if (eye >= 0) {
      canvas.ellipse(18, 12.5, 3.6, 2.6, palette::flesh[0]);
      if (eye == 0) canvas.rect(15, 12, 6, 1, palette::ink);
      if (eye == 1) canvas.ellipse(18, 12.5, 2.7, 2, rgb(0xffe070)), canvas.rect(17, 11, 2, 3, rgb(0xb01010));
    }
    canvas.outline(palette::ink);
    return canvas;
  };
  album.save("spr_Degan", {picture(0, 0), picture(0, 1)});
  std::vector<Canvas> death;
  for (int frame = 0; frame < album.row("spr_DeganDeath").frames; ++frame) {
    double share = (frame + 1.0) / album.row("spr_DeganDeath").frames;
    death.push_back(picture(share * 0.72, share < 0.5 ? frame % 2 : -1));
    spill(death.back(), 16, 27.5, 15 * share, 4, palette::blood);
  }
  album.save("spr_DeganDeath", death);
  Character body = kind(palette::flesh, palette::flesh, clear);
  body.build.chest = 6, body.build.rump = 6, body.build.leg = 4;
  draw_gibbed(album, "spr_DeganGibbed", body, palette::blood);
}

}  // namespace

void draw_monsters(Album& album) {
  struct Kind {
    std::string stem;
    Character character;
    Ramp blood;
    double stride = 2.6;
  };
  for (const Kind& kind : {Kind{"Monster", wandering(), palette::blood},
                           {"Horror", horror(), palette::blood, 1.6},
                           {"Redwalker", impendent(), palette::blood},
                           {"flyingwraith", flying_wraith(), palette::blood},
                           {"Icewalker", wraith(), palette::frost},
                           {"Nightmare", nightmare(), palette::magic, 3.4}}) {
    draw_steps(album, usual_names(kind.stem), kind.character, kind.stride);
    draw_strike(
        album, "spr_" + kind.stem + "LAtack", "spr_" + kind.stem + "RAtack", kind.character,
        kind.stem != "Nightmare" ? striking : [](int frame) {
          return striking(frame == 3 ? 5 : frame == 4 ? 3 : frame);
        });
    draw_death(album, "spr_" + kind.stem + "Death", kind.character, kind.blood);
    draw_gibbed(album, "spr_" + kind.stem + "Gibbed", kind.character, kind.blood);
  }

  // Spits: the head goes back, then forward with an open mouth
  auto spitting = [](int frame) {
    Pose pose;
    pose.nod = frame < 5 ? frame * 9 : -14;
    pose.reach = frame < 5 ? -frame * 0.5 : 3.5;
    pose.pitch = frame < 5 ? 3 : 6;
    pose.sway = frame < 5 ? 0.5 : -1;
    return pose;
  };
  draw_strike(album, "spr_NightmareLSlime", "spr_NightmareRSlime", nightmare(), spitting);

  Character chained = nightmarish();
  draw_steps(album, usual_names("Nightmarish"), chained, 3);
  draw_death(album, "spr_NightmarishDeath", chained, palette::blood);
  draw_gibbed(album, "spr_NightmarishGibbed", chained, palette::blood);
  auto attack = [&](const std::string& name, const std::function<Pose(int)>& pose_of) {
    draw_strike(album, "spr_NightmarishLAttack" + name, "spr_NightmarishRAttack" + name, chained, pose_of);
  };
  attack("Melee", [](int frame) { return striking(frame == 3 ? 5 : frame == 4 ? 3 : frame); });
  attack("Slime", spitting);
  attack("Chain", [](int frame) {  // one blow with the foreleg flings the hook
    Pose pose = striking(std::min(7, frame + 1));
    pose.look_aside = frame < 5 ? -20 : 25;
    return pose;
  });
  attack("Pike", [](int frame) {  // crouches and bursts open
    Pose pose;
    pose.crouch = frame < 5 ? frame * 0.2 : 0;
    pose.pitch = frame < 5 ? 0 : 30;
    pose.forelegs = frame < 5 ? 0 : 0.9;
    pose.nod = frame < 5 ? -frame * 6 : 25;
    return pose;
  });

  Names fly{{"spr_FlyRightIdle", "spr_FlyBackIdle", "spr_FlyLeftIdle", "spr_FlyFrontIdle"},
            {"spr_FlyRightMove", "spr_FlyBackMove", "spr_FlyLeftMove", "spr_FlyFrontMove"}};
  draw_steps(album, fly, howling());
  draw_strike(album, "spr_FlyLeftAtack", "spr_FlyRightAtack", howling(), [](int frame) {
    Pose pose;
    pose.step = frame / 4.0;
    pose.pitch = frame < 5 ? frame * 7 : -14;
    pose.reach = frame < 5 ? 0 : 2;
    pose.forelegs = frame < 5 ? 0 : 1;
    return pose;
  });
  draw_death(album, "spr_FlyDeath", howling(), palette::toxin);
  draw_gibbed(album, "spr_FlyGibbed", howling(), palette::toxin);

  draw_steps(album, usual_names("Lantern"), lantern(), 2);
  draw_steps(album, usual_names("Phantom"), phantom());

  Character nobody = kind(ramp_of(rgb(0x87808a)), ramp_of(rgb(0x4a4450)), rgb(0xe8e0c0));
  nobody.mane = {.fringe = 5, .crest = 0.8, .locks = 4, .thick = 0.8, .ragged = true};
  nobody.tail = {.length = 9, .thick = 0.9, .ragged = true};
  struct Tired {
    std::string stem;
    Character character;
  };
  for (const Tired& tired : {Tired{"cursedClaudia", drained(claudia())},
                             {"cursedDismas", drained(dismas())},
                             {"cursedGestas", drained(gestas())}}) {
    draw_steps(album, usual_names(tired.stem), tired.character, 1.5);
    draw_death(album, "spr_" + tired.stem + "Death", tired.character, palette::blood);
    draw_gibbed(album, "spr_" + tired.stem + "Gibbed", tired.character, palette::blood);
  }
  const std::string stem = "spr_monster_exhausted_";
  draw_steps(album,
             {{stem + "stayR", stem + "stayB", stem + "stayL", stem + "stayF"},
              {stem + "walkR", stem + "walkB", stem + "walkL", stem + "walkF"}},
             exhausted(nobody), 1.5);
  draw_death(album, stem + "death", exhausted(nobody), palette::blood);
  draw_gibbed(album, stem + "gibbed", exhausted(nobody), palette::blood);

  draw_lost(album);
}

}  // namespace figures
