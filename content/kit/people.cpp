#include "people.h"

#include "hair.h"
#include "palette.h"

namespace kit {

namespace {

// Coats and hair shine little: on dark ones a warm light would look like another colour.
constexpr Ramp dyed(Color plain) {
  constexpr Color cold = rgb(0x0d0b1e), light = rgb(0xd8d4dc);
  return {{mix(plain, cold, 0.66), mix(plain, cold, 0.36), plain, mix(plain, light, 0.12), mix(plain, light, 0.28)}};
}

Character person(bool female, Color coat, Color mane, Color tail, Color iris) {
  Character character;
  character.build = person_build(female);
  character.front_rise = 1.08;  // long ears stay inside a frame
  character.ramps = {{part::skin, dyed(coat)},      {part::hoof, dyed(mix(coat, rgb(0x30303a), 0.35))},
                     {part::mane, dyed(mane)},      {part::tail, dyed(tail)},
                     {part::wing, dyed(coat)},      {part::horn, dyed(coat)},
                     {part::cloth, palette::blood}, {part::spike, palette::blood},
                     {part::metal, palette::iron}};
  character.eye_white = palette::white;
  character.iris = iris;
  return character;
}

constexpr double horn = 4.5;

}  // namespace

Build person_build(bool female) {
  Build build;
  if (female) {
    build.muzzle = 2.9, build.muzzle_width = 2.0, build.chest = 3.3, build.leg_width = 1.1, build.ear = 3.7;
  } else {
    build.muzzle = 4.4, build.muzzle_width = 3.1, build.neck_width = 3, build.chest = 4.2, build.ear = 2.1;
  }
  return build;
}

Character zoz() {
  Character character = person(true, zoz_coat[2], zoz_hair[2], zoz_hair[2], rgb(0xff1010));
  for (int part : {part::skin, part::hoof, part::horn}) character.ramps[part] = zoz_coat;
  for (int part : {part::mane, part::tail}) character.ramps[part] = zoz_hair;
  character.mane = mane_style(13), character.tail = tail_style(6), character.horn = horn;
  return character;
}

Character abel() {
  Character character = person(false, rgb(0x34343c), rgb(0x9c1010), rgb(0x1a1820), rgb(0x10c428));
  character.mane = mane_style(14), character.tail = tail_style(7), character.wings = Wings::feathers;
  character.ramps[part::wing] = dyed(rgb(0xc81414));
  return character;
}

Character claudia() {
  Character character = person(true, rgb(0xd0e2d8), rgb(0xd6485c), rgb(0x877173), rgb(0x5c4a44));
  character.mane = mane_style(16), character.tail = tail_style(9), character.wings = Wings::feathers;
  character.ramps[part::wing] = dyed(rgb(0xe4c0c8));
  return character;
}

Character dismas() {
  Character character = person(false, rgb(0xdcd092), rgb(0x784340), rgb(0x784340), rgb(0x78b848));
  character.mane = mane_style(18), character.tail = tail_style(10);
  character.ramps[part::hoof] = dyed(rgb(0xb8b292));
  return character;
}

Character gestas() {
  Character character = person(false, rgb(0xaaa968), rgb(0x2d395f), rgb(0x2d395f), rgb(0x556386));
  character.mane = mane_style(19), character.tail = tail_style(11), character.horn = horn;
  return character;
}

}  // namespace kit
