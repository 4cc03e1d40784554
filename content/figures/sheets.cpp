#include "families.h"
#include "kinds.h"

#include "kit/hair.h"
#include "kit/palette.h"

// The characters of the new core. Each has one sheet with all that it does, in cells of 32 by 32, eight to a row, and two
// with its wounds, which are laid over it. The rows, as assets/characters/ names them:
//
//   0-2    standing: two frames calm, two afraid, two cowering, two stunned      from its right, behind and in front
//   3-5    walking: four frames calm, four afraid                                likewise
//   6-8    a bite                                                                likewise
//   9-11   spitting                                                              likewise
//   12-15  dying of wounds, of poison, of fear, torn apart
namespace figures {

using namespace kit;

namespace {

constexpr int cell = 32, in_row = 8, sides = 3;

Character being(Color coat, Color hair, Color eyes) {
  Character character;
  character.ramps = {{part::skin, ramp_of(coat)},   {part::hoof, ramp_of(mix(coat, rgb(0x30303a), 0.5))},
                     {part::mane, ramp_of(hair)},   {part::tail, ramp_of(hair)},
                     {part::wing, ramp_of(hair)},   {part::horn, palette::bone},
                     {part::maw, palette::blood},   {part::cloth, palette::blood},
                     {part::metal, palette::iron},  {part::spike, palette::bone}};
  character.eye_white = palette::white;
  character.iris = eyes;
  return character;
}

// Hunters have no white in their eyes: those burn out of dark holes.
Character hunter(Color coat, Color hair, Color eyes) {
  Character character = being(coat, hair, eyes);
  character.eye_white = clear;
  character.socket = palette::ink;
  character.build.ear = 0;
  return character;
}

void add_back_spikes(Figure& figure, double length) {
  for (int spike = 0; spike < 5; ++spike) {
    Vec root = figure.on_body({0, 3, spike * 1.8});
    figure.solid.limb(root, root + Vec{spike % 2 ? 1.0 : -1.0, length, -length * 0.5}, 1.2, 0.5, part::spike);
  }
}

Character seeker() {
  Character character = being(rgb(0x7c8aa6), rgb(0xd8dce4), rgb(0x40b8f0));
  character.mane = mane_style(13), character.tail = tail_style(6);
  return character;
}

Character companion() {
  Character character = being(rgb(0xb07a48), rgb(0x4a2c20), rgb(0x50c060));
  character.mane = mane_style(18), character.tail = tail_style(10);
  return character;
}

Character coward() {
  Character character = being(rgb(0xdcd2b0), rgb(0xb89a60), rgb(0x806030));
  character.build.leg = 7, character.build.chest = 3.1, character.build.rump = 2.9, character.build.ear = 3.6;
  character.mane = mane_style(16), character.tail = tail_style(9);
  return character;
}

Character biter() {
  Character character = hunter(rgb(0x9a9494), rgb(0x3c3a44), rgb(0xff4030));
  character.build.muzzle = 5, character.build.neck_lean = 42, character.build.leg = 9;
  character.back_shift = 5;
  character.extras = [](Figure& figure, const Pose&) { add_back_spikes(figure, 2.2); };
  return character;
}

Character spitter() {
  Character character = hunter(rgb(0x5c7a4a), rgb(0x2a3c26), rgb(0xe0ff40));
  character.build.neck = 8, character.build.neck_width = 1.9, character.build.neck_lean = 75, character.build.head = 4.2;
  character.extras = [](Figure& figure, const Pose&) {  // a full crop
    figure.solid.ball(mix(figure.neck_base, figure.head, 0.3) + Vec{0, 0, 2}, 2.8, part::maw);
  };
  return character;
}

Character tormentor() {
  Character character = hunter(rgb(0x6a2a2c), rgb(0x1c0e14), rgb(0xffc020));
  character.build.chest = 4.8, character.build.leg_width = 1.8, character.build.stance = 3.5, character.build.neck_width = 3.2;
  character.horn = 6, character.back_shift = 2;
  character.extras = [](Figure& figure, const Pose&) { add_back_spikes(figure, 4); };
  return character;
}

Pose standing_pose(int column) {
  const bool second = column % 2;
  Pose pose;
  switch (column / 2) {
    case 0: pose.nod = second ? -3 : 0; break;
    case 1: pose.crouch = 0.2, pose.nod = second ? -16 : -10, pose.look_aside = second ? 14 : -14; break;
    case 2: pose.crouch = 0.9, pose.nod = -30, pose.sway = second ? 0.6 : -0.4; break;
    default: pose.crouch = 0.3, pose.nod = second ? 14 : -20, pose.look_aside = second ? 30 : -30, pose.sway = second ? 1 : -1;
  }
  return pose;
}

Pose walking_pose(int column) {
  Pose pose = walking(column % 4, column < 4 ? 2.6 : 1.8);
  if (column >= 4) pose.crouch = 0.25, pose.nod -= 10;
  return pose;
}

// The neck draws back and throws forward on the sixth frame.
Pose spitting_pose(int frame) {
  constexpr double reach[in_row] = {-0.5, -1.2, -2, -2.6, -3, 3, 2, 0.5}, nod[in_row] = {6, 14, 22, 28, 30, -12, -6, 0};
  Pose pose;
  pose.reach = reach[frame];
  pose.nod = nod[frame];
  pose.crouch = frame < 5 ? 0.1 * frame : 0.1;
  return pose;
}

Canvas draw_living(const Character& character) {
  Canvas sheet(cell * in_row, cell * 16);
  const std::function<Pose(int)> poses[] = {standing_pose, walking_pose, striking, spitting_pose};
  constexpr double yaws[sides] = {right, back, front};
  int row = 0;
  for (const auto& pose_of : poses)
    for (const double yaw : yaws) {
      for (int column = 0; column < in_row; ++column)
        sheet.draw(portray(character, pose_of(column), yaw), column * cell, row * cell);
      ++row;
    }
  return sheet;
}

void draw_deaths(Canvas& sheet, const Character& character, const std::string& name) {
  const std::vector<Canvas> deaths[] = {dying(character, palette::blood, in_row), dying(character, palette::toxin, in_row),
                                        dying(character, Ramp{}, in_row), bursting(character, palette::blood, in_row, name)};
  int row = 12;
  for (const std::vector<Canvas>& frames : deaths) {
    for (int column = 0; column < in_row; ++column)
      sheet.draw(frames[std::size_t(column)], column * cell, row * cell);
    ++row;
  }
}

// What the wounds change in the picture of the sound body.
Canvas draw_wounds(Character character, const Canvas& sound, int number) {
  character.ramps[part::cloth] = palette::blood;
  character.extras = [number, extras = character.extras](Figure& figure, const Pose& pose) {
    if (extras) extras(figure, pose);
    const Vec places[] = {{3.8, 1.5, 5}, {-3.8, 2, 2}, {3, 3, 1}, {-3, 3.2, 6}, {4.4, 0, 3}, {-4.2, 0.5, 5}, {0, 3.8, 4}};
    for (int wound = 0; wound < number; ++wound) {
      const Vec from = places[wound];
      figure.solid.limb(figure.on_body(from), figure.on_body(from + Vec{0, -2, 0.8}), 1.1, 0.8, part::cloth);
    }
    // It never rises over the skull: the wounded have to stand exactly where the sound body does.
    if (number > 3) figure.solid.ball(figure.on_head({3.8, 1.5, 1.5}), 1.5, part::cloth);
  };
  Canvas wounds = draw_living(character);
  wounds.each([&](int x, int y, Color color) { return color == sound.at(x, y) ? clear : color; });
  return wounds;
}

}  // namespace

void draw_sheets(Album& album) {
  const std::pair<const char*, Character> characters[] = {{"seeker", seeker()},   {"companion", companion()},
                                                          {"coward", coward()},   {"biter", biter()},
                                                          {"spitter", spitter()}, {"tormentor", tormentor()}};
  for (const auto& [name, character] : characters) {
    const std::string sprite = std::string("spr_character_") + name;
    Canvas sheet = draw_living(character);
    album.save(sprite + "_hurt", {draw_wounds(character, sheet, 3)});
    album.save(sprite + "_torn", {draw_wounds(character, sheet, 7)});
    draw_deaths(sheet, character, sprite);
    album.save(sprite, {sheet});
  }
}

}  // namespace figures
