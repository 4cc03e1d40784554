// Everything that stands, burns, breaks, drips and rumbles round the player.
#include "kit/instruments.h"
#include "kit/sources.h"
#include "kit/tape.h"
#include "kit/voice.h"

#include <array>
#include <cmath>

using namespace sound;

namespace {

std::string numbered(const std::string& name, int number) { return name + std::to_string(number); }

// Wood on a dry hinge: the hinge sticks and slips, faster as the door swings.
Signal creak(Random& random, const Material& material, float seconds, float from, float to) {
  Signal slips(seconds);
  for (float at = 0; at < seconds;) {
    slips.data[static_cast<std::size_t>(at * rate)] = random.between(0.5f, 1.f);
    const float part = at / seconds;
    at += 1 / ((from + (to - from) * part) * random.between(0.85f, 1.15f));
  }
  Signal made = through(slips, random, material, random.between(0.9f, 1.1f))
                    .shape(Curve{{0, 0.3f}, {seconds * 0.5f, 1}, {seconds, 0.2f}});
  return std::move(made).gain(0.5f / std::max(made.peak(), 0.001f));
}

Signal rattle(Random& random, const Material& material, int blows, float seconds, float pitch) {
  Signal made;
  for (int i = 0; i < blows; ++i)
    made.add(struck(random, material, random.between(0.5f, 1), pitch * random.between(0.9f, 1.1f)),
             random.between(0, seconds), random.between(0.3f, 1));
  return made;
}

void doors(const Tape& tape) {
  Random random("doors");
  // Double doors of old houses, iron gates, factory doors, plain wood, and the door to hell.
  tape.record("sound_doorOpen1", strong,
              struck(random, steel, 0.5f, 0.9f).gain(0.4f) +
                  creak(random, board, 0.9f, 18, 190).later(0.08f).gain(1.6f) + thud(70, 0.25f).later(0.95f));
  tape.record("sound_doorOpen2", strong,
              struck(random, iron, 0.8f, 1.2f).gain(0.6f) + creak(random, iron, 0.9f, 40, 420).later(0.06f).gain(1.5f) +
                  struck(random, iron, 0.7f, 0.6f).later(0.95f));
  tape.record("sound_doorOpen3", strong,
              struck(random, iron, 0.7f, 0.9f).gain(0.7f) +
                  noise(random, 0.55f)
                      .band(Curve{{0, 500}, {0.55f, 1400}}, 1.2f)
                      .shape(Curve{{0, 0}, {0.08f, 1}, {0.5f, 0.6f}, {0.55f, 0}})
                      .later(0.08f) +
                  thud(52, 0.3f, 3).later(0.6f) + struck(random, iron, 0.8f, 0.5f).later(0.6f));
  tape.record("sound_doorOpen4", strong,
              struck(random, wood, 0.6f, 0.9f) + creak(random, wood, 0.6f, 30, 260).later(0.07f).gain(1.3f) +
                  thud(95, 0.15f).later(0.65f));
  tape.record("sound_doorOpen5", loud,
              creak(random, iron, 1.3f, 14, 60).gain(1.6f) +
                  cry(random, Throat{.pitch = 50, .size = 2, .rough = 0.8f, .press = 0.8f}, "uao", 1.4f,
                      Curve{{0, 0.8f}, {1.4f, 1.3f}}, Curve{{0, 0}, {0.7f, 1}, {1.4f, 0}}) +
                  thud(40, 0.6f, 3).later(1.25f));
  tape.record("sound_doorLocked", strong,
              rattle(random, steel, 3, 0.16f, 0.8f).gain(0.6f) + struck(random, board, 0.6f, 1).later(0.05f) +
                  struck(random, board, 0.6f, 0.95f).later(0.2f));
  tape.record("sound_keyUnlock", strong,
              struck(random, steel, 0.8f, 2.6f).gain(0.5f) +
                  rattle(random, steel, 4, 0.16f, 3).later(0.08f).gain(0.3f) +
                  struck(random, steel, 0.9f, 0.9f).later(0.34f) + thud(130, 0.07f).later(0.34f));
  tape.record("snd_button", strong,
              struck(random, tin, 0.6f, 1.6f) + thud(160, 0.05f).gain(0.6f) +
                  struck(random, tin, 0.4f, 2).later(0.11f).gain(0.5f));
  tape.record(
      "snd_switch", strong,
      struck(random, steel, 0.7f, 1.2f).gain(0.6f) + struck(random, wood, 0.8f, 1.4f) + thud(100, 0.07f).later(0.02f));
}

void furniture(const Tape& tape) {
  Random random("furniture");
  tape.record("sound_FX_tumba", plain,
              creak(random, wood, 0.25f, 45, 110).gain(0.8f) + struck(random, wood, 0.6f, 0.8f).later(0.2f));
  tape.record("sound_FX_kitchenTumba", plain,
              rattle(random, tin, 4, 0.1f, 2.2f).gain(0.35f) + struck(random, wood, 0.6f, 1.1f) +
                  noise(random, 0.16f).band(900, 1).decay(0.14f).gain(0.4f));
  tape.record("sound_FX_doorGlassSmall", plain,
              struck(random, glass, 0.4f, 0.6f).gain(0.5f) + struck(random, wood, 0.5f, 1.3f));
  tape.record("sound_FX_itemDrop", plain,
              struck(random, wood, 0.6f, 1.6f) + struck(random, wood, 0.4f, 1.8f).later(0.09f).gain(0.5f) +
                  struck(random, wood, 0.3f, 1.9f).later(0.14f).gain(0.25f));
  const Signal hum = (sine(0.9f, 100) + sine(0.9f, 200).gain(0.4f)).shape(Curve{{0, 0}, {0.1f, 0.25f}, {0.9f, 0}});
  tape.record("sound_FX_fridgeOpen", plain,
              noise(random, 0.12f).band(1800, 1).decay(0.1f) + thud(90, 0.1f) + hum +
                  rattle(random, glass, 4, 0.25f, 1.2f).later(0.1f).gain(0.2f));
  tape.record("sound_FX_fridgeClose", plain,
              thud(75, 0.16f, 2) + noise(random, 0.08f).band(900, 1).decay(0.07f) +
                  rattle(random, glass, 5, 0.2f, 1.2f).later(0.02f).gain(0.2f));
  tape.record("sound_FX_stoveClick", plain,
              struck(random, tin, 0.8f, 2.6f) + struck(random, tin, 0.6f, 2.3f).later(0.045f).gain(0.6f));
  tape.record("sound_FX_stoveGas", plain,
              ticks(random, 0.3f, 30).band(4000, 1).gain(2) +
                  noise(random, 0.9f).high(2200).low(5500).shape(Curve{{0, 0}, {0.1f, 0.2f}, {0.3f, 0.2f}, {0.9f, 0}}) +
                  noise(random, 0.5f).band(Curve{{0, 300}, {0.5f, 700}}, 1).decay(0.45f, 0.03f).later(0.3f));
  tape.record("sound_FX_stoveOpen", plain,
              creak(random, tin, 0.35f, 40, 90).gain(0.8f) + struck(random, iron, 0.5f, 1).later(0.32f).gain(0.5f));
  tape.record("sound_FX_stoveClose", plain, struck(random, iron, 0.7f, 0.9f) + thud(85, 0.12f));
  tape.record("sound_FX_toiletFlush", plain,
              struck(random, tin, 0.5f, 1.5f).gain(0.3f) +
                  noise(random, 2.3f)
                      .band(Curve{{0, 1500}, {0.5f, 900}, {1.7f, 500}, {2.3f, 1300}}, 0.8f)
                      .shape(Curve{{0, 0}, {0.25f, 1}, {1.4f, 0.8f}, {2.3f, 0}}) +
                  squelch(random, 0.8f, 180, 1).later(1.4f).gain(0.6f));
  tape.record("sound_FX_toiletCurse", strong,
              squelch(random, 2.f, 130, 1) +
                  cry(random, Throat{.pitch = 58, .size = 1.8f, .breath = 0.3f, .rough = 0.8f}, "uoau", 2.2f,
                      Curve{{0, 0.7f}, {1.5f, 1.3f}, {2.2f, 0.6f}}, Curve{{0, 0}, {1, 1}, {2.2f, 0}}));
  tape.record("sound_FX_washbassinButton", plain,
              struck(random, steel, 0.5f, 1.4f).gain(0.6f) +
                  noise(random, 0.7f).band(2600, 0.6f).shape(Curve{{0, 0}, {0.15f, 0.4f}, {0.7f, 0}}));
  tape.record("sound_FX_valve", strong,
              creak(random, iron, 0.9f, 20, 34).gain(1.4f) + creak(random, steel, 0.8f, 60, 30).later(0.1f).gain(0.7f));
  tape.record("sound_FX_showel", plain,
              noise(random, 0.4f).band(Curve{{0, 1500}, {0.4f, 3000}}, 0.9f).tremble(35, 0.6f).decay(0.35f, 0.03f) +
                  struck(random, steel, 0.4f, 1.1f).gain(0.5f) +
                  shards(random, stone, 14, 0.4f, 1.5f).later(0.25f).gain(0.3f));
  tape.record("sound_FX_metalContainer", loud,
              struck(random, iron, 0.9f, 0.45f) + struck(random, tin, 0.9f, 0.6f) + thud(48, 0.4f, 3));
}

void breaking(const Tape& tape) {
  Random random("breaking");
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("sound_FX_crystalCrash", i), loud,
                struck(random, crystal, 1, 0.7f + 0.1f * i) + shards(random, crystal, 22, 0.6f, 1.5f).gain(0.7f));
  for (int i = 1; i <= 3; ++i) {
    tape.record(numbered("sound_FX_windowBreak", i), loud,
                thud(140, 0.05f) + shards(random, glass, 34, 0.7f, 0.8f + 0.1f * i) +
                    noise(random, 0.12f).high(2500).decay(0.1f));
    tape.record(
        numbered("sound_FX_rockBreak", i), loud,
        shards(random, stone, 26, 0.5f, 0.8f) + thud(60.f + 5 * i, 0.25f, 3) + rumble(random, 0.5f).decay(0.4f));
  }
  for (int i = 1; i <= 2; ++i) {
    tape.record(numbered("sound_FX_woodBreak", i), loud,
                shards(random, wood, 18, 0.25f, 0.8f + 0.2f * i) +
                    ticks(random, 0.25f, 500).band(1800, 0.8f).decay(0.25f).gain(2) + thud(85, 0.12f));
    // One pipe bursts; the other one only cracks, and whistles until it has room.
    tape.record(numbered("sound_FX_gasHit", i), loud,
                i == 1 ? struck(random, tin, 1) +
                             noise(random, 1.f).high(1800).low(5500).shape(Curve{{0, 0}, {0.03f, 1}, {1, 0}})
                       : struck(random, iron, 1, 1.3f).gain(0.8f) +
                             noise(random, 1.1f)
                                 .band(Curve{{0, 3200}, {0.5f, 2300}, {1.1f, 900}}, 5)
                                 .tremble(27, 0.5f)
                                 .shape(Curve{{0, 0}, {0.06f, 0.5f}, {0.45f, 1}, {1.1f, 0}}));
    tape.record(numbered("sound_FX_nightmareSpawn", i), loud,
                squelch(random, 1.1f, 110.f + 30 * i, 1.3f) +
                    cry(random, Throat{.pitch = 50, .size = 1.8f, .rough = 0.9f}, "oae", 1.1f,
                        Curve{{0, 0.7f}, {1.1f, 1.5f}}, Curve{{0, 0}, {0.8f, 1}, {1.1f, 0}})
                        .gain(i == 1 ? 1.f : 0.4f));
  }
  tape.record("sound_FX_spikeBreak", strong, shards(random, crystal, 12, 0.2f, 2));
  tape.record(
      "sound_FX_frogRip", strong,
      squelch(random, 0.5f, 320, 1.2f) + cry(random, Throat{.pitch = 240, .size = 0.6f, .rough = 0.8f}, "oa", 0.22f,
                                             Curve{{0, 1}, {0.22f, 1.7f}}, Curve{{0, 0}, {0.02f, 1}, {0.22f, 0}}));
  tape.record("sound_FX_slimeSplash", strong, squelch(random, 0.45f, 220, 1.4f) + thud(100, 0.12f));
  tape.record("sound_FX_explosion1", screaming,
              (noise(random, 1.8f).low(Curve{{0, 7000}, {0.2f, 1500}, {1.8f, 200}}).decay(1.2f, 0.001f) +
               rumble(random, 1.8f).decay(1.6f).gain(2))
                      .drive(2) +
                  thud(38, 0.9f, 5) + shards(random, stone, 24, 1.2f).later(0.15f).gain(0.25f));
}

void magic(const Tape& tape) {
  Random random("magic");
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("sound_FX_portal", i), strong,
                // Two of them open, two close.
                (bent_sine(1.1f,
                           i % 2 ? Curve{{0, 60.f + 30 * i}, {0.15f + 0.18f * i, 300.f + 70 * i}, {1.1f, 70}}
                                 : Curve{{0, 260.f + 110 * i}, {0.12f + 0.12f * i, 90}, {1.1f, 60.f + 45 * i}},
                           1.007f,
                           Curve{{0, 4}, {1.1f, 1}})
                     .shape(Curve{{0, 0}, {0.12f + 0.12f * i, 1}, {1.1f, 0}}) +
                 whoosh(random, 0.7f + 0.15f * i, 500 + 200 * i, 3400 - 400 * i, 0.1f + 0.18f * i))
                    .room(1.2f, 0.4f));
  tape.record(
      "sound_FX_magicWhoosh", strong,
      (whoosh(random, 0.9f, 700, 5000, 0.4f) + shards(random, crystal, 14, 0.8f, 2.4f).gain(0.3f)).room(1, 0.3f));
  tape.record("sound_FX_arcadeVoidOut", loud,
              (bent_sine(2.6f, Curve{{0, 330}, {2.6f, 30}}, 0.503f, Curve{{0, 2}, {2.6f, 8}})
                   .shape(Curve{{0, 0}, {0.1f, 1}, {2.6f, 0}}) +
               whoosh(random, 2.6f, 5000, 120, 0.1f))
                  .room(2, 0.4f));
  tape.record("sound_FX_eldritchcube0", loud,
              (boom(37, 1.8f, 2) + sine(2.2f, 73.4f).shape(Curve{{0, 0}, {0.2f, 0.5f}, {2.2f, 0}}) +
               sine(2.2f, 77.8f).shape(Curve{{0, 0}, {0.5f, 0.5f}, {2.2f, 0}}))
                  .drive(1.5f)
                  .room(2, 0.4f));
  tape.record("sound_FX_eldritchcube1", strong, shards(random, crystal, 20, 1.2f, 1.2f).reversed().room(2, 0.4f));
  tape.record("sound_FX_respawn", loud,
              (whoosh(random, 1.6f, 200, 3500, 0.85f) +
               cry(random, Throat{.pitch = 215, .breath = 0.9f}, "iea", 0.7f, 1, Curve{{0, 0}, {0.55f, 1}, {0.7f, 0}})
                   .later(0.9f) +
               thud(50, 0.8f, 3).later(1.55f))
                  .room(1.5f, 0.35f));
  tape.record("sound_FX_lowboom", loud,
              (boom(41, 1.7f, 3).drive(2) + rumble(random, 2).decay(1.6f, 0.01f)).low(900).room(2, 0.3f));
  tape.record("sound_FX_softboom", strong,
              (boom(48, 1.1f, 2) + rumble(random, 1.2f).decay(1, 0.02f).gain(0.5f)).low(500).room(1.6f, 0.3f));
  tape.record("sound_FX_finalhit", screaming,
              // A small loudspeaker has to hear it, too: the blow lies an octave above its own depth.
              (thud(36, 2, 4).gain(0.35f) + thud(74, 0.9f, 5).drive(5).gain(0.6f) +
               struck(random, iron, 1, 0.55f).gain(0.6f) + struck(random, iron, 1, 0.57f).gain(0.6f) +
               noise(random, 0.5f).low(Curve{{0, 9000}, {0.5f, 600}}).decay(0.45f).gain(0.9f))
                  .drive(2.5f)
                  .room(3, 0.4f));
  tape.record("sound_FX_rumble", strong,
              (rumble(random, 4.2f).gain(1.6f) + sine(4.2f, Curve{{0, 27}, {4.2f, 39}}))
                  .low(420)
                  .shape(Curve{{0, 0}, {1.4f, 1}, {3, 0.8f}, {4.2f, 0}})
                  .drive(2.5f));
}

// Fire eats in small bites: a soft roar with cracks in it.
Signal fire(Random& random, float seconds, float size) {
  Signal made = rumble(random, seconds).band(120 + 200 * (1 - size), 0.5f).gain(0.55f * size);
  made.add(noise(random, seconds).band(900, 0.5f).gain(0.02f * size));
  const int cracks = static_cast<int>(seconds * (3 + 9 * size));
  for (int i = 0; i < cracks; ++i) {
    const float length = random.scaled(0.003f, 0.02f);
    made.add(noise(random, length).band(random.scaled(900, 6000), 1.5f).decay(length, 0.0004f),
             random.between(0, seconds - 0.05f), 0.4f + 3 * std::pow(random.unit(), 3.f));
  }
  return made;
}

void fires(const Tape& tape) {
  Random random("fires");
  const auto loop = [&](const char* name, Level level, Signal sound) {
    tape.record_loop(name, level, std::move(sound).looped(1.f));
  };
  loop("sound_FX_torch", quiet, fire(random, 9, 0.5f));
  loop("sound_FX_candle", faint, fire(random, 8, 0.12f));
  loop("sound_FX_fire", plain, fire(random, 12, 0.9f));
  loop("sound_FX_massburning", strong,
       fire(random, 7, 1.f) + squelch(random, 6.5f, 240, 0.7f).gain(0.3f) +
           cry(random, Throat{.pitch = 75, .size = 1.8f, .breath = 0.5f, .rough = 0.8f}, "oauaeouao", 7, 1.f,
               Curve{{0, 0.3f}, {3, 0.6f}, {7, 0.3f}}));
  tape.record("sound_FX_torchOff", plain,
              noise(random, 0.5f).band(Curve{{0, 500}, {0.15f, 1200}, {0.5f, 400}}, 0.8f).decay(0.45f, 0.04f) +
                  fire(random, 0.5f, 0.6f).decay(0.5f, 0.05f));
  tape.record("sound_FX_torchTable", plain,
              noise(random, 0.4f).band(Curve{{0, 3200}, {0.4f, 900}}, 0.8f).decay(0.3f, 0.01f) +
                  struck(random, tin, 0.4f, 1.2f).gain(0.2f));
  tape.record("sound_FX_fireplace", strong,
              struck(random, stone, 0.9f, 2).gain(0.5f) + struck(random, stone, 0.9f, 2.2f).later(0.14f).gain(0.5f) +
                  noise(random, 1.f).band(Curve{{0, 200}, {0.3f, 900}, {1, 300}}, 0.7f).decay(0.9f, 0.08f).later(0.2f) +
                  fire(random, 1.2f, 1).decay(1.2f, 0.1f).later(0.25f));
  tape.record("sound_FX_fireplaceCursed", strong,
              fire(random, 1.6f, 1).decay(1.6f, 0.1f) +
                  cry(random, Throat{.pitch = 60, .size = 1.8f, .breath = 0.4f, .rough = 0.8f}, "oae", 1.3f,
                      Curve{{0, 0.8f}, {1.3f, 1.4f}}, Curve{{0, 0}, {0.8f, 1}, {1.3f, 0}}));
  tape.record("sound_FX_monsterBurn", loud,
              fire(random, 1.4f, 1).decay(1.4f, 0.02f) +
                  noise(random, 1.2f).band(Curve{{0, 2600}, {1.2f, 700}}, 0.8f).decay(1, 0.02f));
  int turn = 0;
  for (char letter : {'A', 'B', 'C'}) {
    ++turn;
    tape.record(
        std::string("sound_FX_monsterBurn") + letter, strong,
        cry(random, Throat{.pitch = 100.f + 40 * turn, .size = 1.4f, .breath = 0.4f, .rough = 0.7f, .press = 0.9f},
            "aeaou", 1.1f, Curve{{0, 1.6f}, {0.2f, 2.1f}, {1.1f, 0.8f}}, Curve{{0, 0}, {0.03f, 1}, {1.1f, 0}})
            .drive(2));
  }
}

void machines(const Tape& tape) {
  Random random("machines");
  // A ventilator as big as a room: start, loop and end share its speed of eight blades a second.
  const auto blades = [&](float seconds) {
    return noise(random, seconds).band(420, 0.6f) + rumble(random, seconds).gain(1.2f);
  };
  const Signal motor = sine(6, 96) + sine(6, 192).gain(0.5f) + sine(6, 48).gain(0.8f);
  tape.record_loop("sound_FX_fanProgress", strong, (blades(7).looped(1).tremble(8, 0.7f) + Signal(motor).gain(0.35f)));
  tape.record("sound_FX_fanStart", strong,
              (blades(2.2f).shape(Curve{{0, 0}, {2.2f, 1}}) +
               (sine(2.2f, Curve{{0, 8}, {2.2f, 96}}) + sine(2.2f, Curve{{0, 4}, {2.2f, 48}}))
                   .shape(Curve{{0, 0}, {2.2f, 0.35f}}))
                      .tremble(7, 0.6f) +
                  struck(random, iron, 0.5f, 0.6f).gain(0.5f));
  tape.record("sound_FX_fanEnd", strong,
              (blades(2.6f) + sine(2.6f, Curve{{0, 96}, {2.6f, 14}}).gain(0.35f))
                      .tremble(6, 0.6f)
                      .shape(Curve{{0, 1}, {2.6f, 0}}) +
                  struck(random, iron, 0.4f, 0.5f).later(2.3f).gain(0.3f));
  // Four strokes: steam in, turn, steam out, turn.
  Signal steam(4.f);
  for (int i = 0; i < 4; ++i) {
    const float at = static_cast<float>(i);
    steam.add_round(noise(random, 0.6f).band(i % 2 ? 1800 : 1100, 0.7f).decay(0.5f, 0.03f), at, 0.7f);
    steam.add_round(struck(random, iron, 0.6f, 0.5f + 0.1f * static_cast<float>(i % 2)), at + 0.5f, 0.5f);
    steam.add_round(thud(50, 0.3f), at, 0.8f);
  }
  steam.add(rumble(random, 5).looped(1), 0, 0.5f);
  tape.record_loop("sound_FX_steammotor", plain, steam);
  tape.record("sound_FX_gasStream", plain,
              noise(random, 10.5f)
                  .band(Curve{{0, 3400}, {2, 2600}, {10.5f, 1600}}, 0.7f)
                  .low(6500)
                  .tremble(11, 0.15f)
                  // A burst, and then it only seeps.
                  .shape(Curve{{0, 0}, {0.05f, 1}, {0.8f, 0.8f}, {1.5f, 0.1f}, {5, 0.07f}, {10.5f, 0}}));
  Signal chain(8.f);
  for (int i = 0; i < 44; ++i)
    chain.add_round(struck(random, steel, random.between(0.3f, 0.7f), random.between(1.4f, 2.4f)), 8 * random.unit(),
                    random.between(0.05f, 0.5f));
  for (int i = 0; i < 3; ++i)
    chain.add_round(creak(random, iron, 1.1f, 20, 30), 2.6f * static_cast<float>(i) + 0.5f, 0.5f);
  tape.record_loop("sound_FX_chain", quiet, chain);
}

void martyrs(const Tape& tape) {
  Random random("martyrs");
  const Throat woman{.pitch = 240, .breath = 0.4f, .rough = 0.2f, .press = 0.5f, .shake = 0.05f};
  const Throat man{.pitch = 120, .size = 1.17f, .breath = 0.35f, .rough = 0.3f, .press = 0.55f, .shake = 0.05f};
  constexpr std::array vowels{"aox", "uoau", "eaex", "oaux", "aeu", "iaox"};
  for (int i = 1; i <= 6; ++i)
    tape.record(numbered("sound_FX_martyr_female", i), plain,
                cry(random, woman, vowels[static_cast<std::size_t>(i - 1)], 1.f + 0.15f * i,
                    Curve{{0, 1.1f}, {0.4f, 1.2f + 0.07f * i}, {1.f + 0.15f * i, 0.85f}},
                    Curve{{0, 0}, {0.2f, 1}, {0.7f, 0.7f}, {1.f + 0.15f * i, 0}})
                    .room(0.8f, 0.25f));
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("sound_FX_martyr_male", i), plain,
                cry(random, man, vowels[static_cast<std::size_t>(i)], 1.1f + 0.15f * i,
                    Curve{{0, 1}, {0.4f, 1.2f + 0.1f * i}, {1.1f + 0.15f * i, 0.8f}},
                    Curve{{0, 0}, {0.2f, 1}, {0.7f, 0.7f}, {1.1f + 0.15f * i, 0}})
                    .room(0.8f, 0.25f));
  tape.record("sound_FX_martyr_cough", plain,
              say(random, man, "!'kxh!, !'kxh!'kxh!. hx", Curve{{0, 1.2f}, {1, 0.9f}}).room(0.8f, 0.25f));
  for (int i = 1; i <= 2; ++i)
    tape.record(
        numbered("sound_FX_scream_m", i), loud,
        cry(random, Throat{.pitch = 130.f + 15 * i, .size = 1.15f, .breath = 0.15f, .rough = 0.45f, .press = 0.9f},
            i == 1 ? "aaaeax" : "eaaaox", 1.3f, Curve{{0, 1.8f}, {0.2f, 2.7f}, {0.9f, 2.4f}, {1.3f, 1.4f}},
            Curve{{0, 0}, {0.03f, 1}, {0.9f, 0.9f}, {1.3f, 0}})
            .room(0.9f, 0.3f));
  Signal drips(9.f);
  for (int i = 0; i < 26; ++i)
    drips.add_round(drop(random, random.scaled(260, 900)), 9 * random.unit(), random.between(0.2f, 1));
  for (int i = 0; i < 5; ++i) drips.add_round(squelch(random, 0.5f, 130, 0.7f), 9 * random.unit(), 0.3f);
  tape.record_loop("sound_FX_massdrip", quiet, drips);
  Signal chained(10.f);
  for (int i = 0; i < 30; ++i)
    chained.add_round(struck(random, steel, random.between(0.3f, 0.6f), random.between(1.3f, 2.2f)), 10 * random.unit(),
                      random.between(0.05f, 0.4f));
  for (int i = 0; i < 8; ++i) chained.add_round(drop(random, random.scaled(260, 700)), 10 * random.unit(), 0.5f);
  chained.add_round(cry(random, Throat{.pitch = 100, .size = 1.2f, .breath = 0.97f}, "iaox", 2.2f, 1,
                        Curve{{0, 0}, {0.7f, 0.5f}, {1.1f, 0.1f}, {1.5f, 0.6f}, {2.2f, 0}}),
                    3, 0.8f);
  tape.record_loop("sound_FX_chainedmartyr", quiet, chained);
}

void weather_and_feasts(const Tape& tape) {
  Random random("weather");
  for (int i = 1; i <= 4; ++i) {
    const float t = 3.2f + 0.5f * i;
    Signal far = rumble(random, t)
                     .shape(Curve{{0, 0}, {0.1f * i, 1}, {0.8f, 0.45f}, {1.2f, 0.8f}, {2, 0.3f}, {t, 0}})
                     .low(Curve{{0, 2500}, {1.5f, 500}, {t, 150}})
                     .gain(0.9f);
    tape.record(
        numbered("sound_FX_thunder", i), loud,
        (noise(random, 0.7f).decay(0.5f, 0.004f).low(Curve{{0, 6000.f - 900 * i}, {0.7f, 500}}).gain(1.2f - 0.2f * i) +
         far)
            .drive(1.2f));
  }
  tape.record("sound_FX_fireworkWhistle", strong,
              (sine(1.3f, Curve{{0, 900}, {0.9f, 2600}, {1.3f, 2300}}).tremble(24, 0.4f) +
               noise(random, 1.3f).high(3000).gain(0.3f))
                  .shape(Curve{{0, 0}, {0.08f, 0.8f}, {1, 0.6f}, {1.3f, 0}}));
  tape.record("sound_FX_fireworkBlast", loud,
              (thud(70, 0.4f, 4) + noise(random, 0.5f).decay(0.35f, 0.001f).low(5000) +
               ticks(random, 1.3f, 160).high(2500).shape(Curve{{0, 0}, {0.2f, 1}, {1.3f, 0}}).gain(1.5f))
                  .room(1.2f, 0.3f));
  tape.record("sound_FX_eventGift", strong,
              shards(random, {2400, 8, 4, 0.02f, 0.5f}, 30, 0.4f).gain(0.5f) +
                  noise(random, 0.4f).band(Curve{{0, 2500}, {0.4f, 5000}}, 0.7f).tremble(26, 0.8f).decay(0.4f, 0.02f) +
                  struck(random, crystal, 0.6f, 1.2f).later(0.35f));
  for (int i = 1; i <= 4; ++i) {
    const float t = 0.6f + 0.12f * i;
    tape.record(
        numbered("sound_FX_partyHorn", i), strong,
        pulse(t, Curve{{0, 260.f + 25 * i}, {0.07f, 340.f + 25 * i}, {t * 0.8f, 330.f + 25 * i}, {t, 240}}, 0.22f)
                .tremble(31, 0.25f)
                .band(1300, 0.6f)
                .shape(Curve{{0, 0}, {0.03f, 1}, {t * 0.8f, 0.8f}, {t, 0}}) +
            whoosh(random, 0.3f, 900, 2200).gain(0.4f));
  }
  constexpr std::array wishes{"'fe:li 'no:va!", "'o:ra 'no:va 'ze:ri!", "'ho: la! 'fe:li, 'fe:li!",
                              "'li:ta 'no:ce, 'hi: hi."};
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("sound_FX_eventNY", i), strong,
                say(random, Throat{.pitch = 245, .size = 0.97f, .breath = 0.18f, .press = 0.6f, .pace = 1.05f},
                    wishes[static_cast<std::size_t>(i - 1)], Curve{{0, 1}, {0.35f, 1.35f}, {0.7f, 1.1f}, {1, 1.3f}}));
}

// What Claudia plays before she breaks off, key by key, and the bell of the cathedral.
void tones(const Tape& tape) {
  Random random("tones");
  constexpr std::array pitches{440.f, 466.16f, 440.f, 349.23f, 329.63f};
  for (int i = 1; i <= 5; ++i)
    tape.record(numbered("sound_FX_piano", i), strong,
                old_piano(random, pitches[static_cast<std::size_t>(i - 1)], 1.1f, 0.7f).room(1.4f, 0.3f));
  tape.record("sound_FX_bell", loud, (bell(random, 146.8f, 6, 1) + thud(58, 0.6f, 2).gain(0.5f)).room(3.2f, 0.35f));
}

// Hooves on the floor, four for each material. The game plays them at a quarter of their strength when
// somebody walks, so here they are strong.
void steps(const Tape& tape) {
  const auto material = [&](const std::string& name, Level level, auto make) {
    for (int i = 1; i <= 4; ++i) {
      Random random(name + std::to_string(i));
      // A hoof is cloven: its other half comes down a moment later, and never the same way.
      const Signal toe = make(random), other = make(random);
      const float later = 0.012f + 0.016f * static_cast<float>(i % 4);
      tape.record("snd_step_" + name + std::to_string(i), level,
                  toe + Signal(other).gain(random.between(0.25f, 0.75f)).later(later));
    }
  };
  const auto grit = [](Random& random, float centre, float seconds, float grains) {
    return (ticks(random, seconds, grains) + noise(random, seconds).gain(0.04f))
        .band(centre, 0.7f)
        .decay(seconds, 0.012f);
  };
  // Horn is hard and hollow: that is what makes it a hoof and not a shoe.
  const auto hoof = [](Random& random, float pitch) {
    Signal made = struck(random, bone, 0.9f, pitch * random.between(0.95f, 1.2f));
    return std::move(made).gain(0.7f / std::max(made.peak(), 0.001f));
  };
  material("wood", strong, [&](Random& r) {
    return (hoof(r, 1).gain(1.8f) + struck(r, board, 0.9f, r.between(2.2f, 2.9f)).decay(0.2f).gain(0.25f) +
            thud(105, 0.07f).gain(0.15f))
        .drive(2);
  });
  material("stone", strong, [&](Random& r) {
    return (hoof(r, 1.5f).gain(1.5f) + struck(r, stone, 0.7f, r.between(1.4f, 1.9f)).gain(0.35f) +
            thud(120, 0.05f).gain(0.2f) + grit(r, 3000, 0.1f, 2500).gain(1.5f))
        .drive(2);
  });
  material("tile", strong,
           [](Random& r) { return struck(r, tile, 0.8f, r.between(0.9f, 1.1f)) + thud(150, 0.04f).gain(0.5f); });
  material("carpet", plain, [&](Random& r) {
    // Wool takes the knock away and only brushes.
    return hoof(r, 0.5f).low(480).gain(0.8f) + thud(r.between(85, 98), 0.08f, 1.6f).gain(0.3f) +
           noise(r, 0.2f).band(r.between(380, 560), 0.9f).shape(Curve{{0, 0}, {0.05f, 1}, {0.2f, 0}}).gain(0.35f);
  });
  material("metal", strong, [](Random& r) {
    return struck(r, iron, 0.5f, r.between(0.9f, 1.05f)).decay(0.3f).gain(0.7f) +
           struck(r, tin, 0.5f, r.between(0.9f, 1.1f)).gain(0.5f).decay(0.4f) + thud(95, 0.06f);
  });
  material("earth", strong, [&](Random& r) {
    return (thud(r.between(80, 95), 0.07f, 1.8f).gain(0.4f) + hoof(r, 0.8f).low(1300).gain(0.6f) +
            grit(r, r.between(1300, 2000), 0.16f, 1800).gain(5))
        .drive(2.5f);
  });
  material("grass", plain, [&](Random& r) {
    return thud(r.between(80, 92), 0.06f, 1.6f).gain(0.6f) +
           noise(r, 0.14f)
               .band(r.between(3000, 4200), 0.6f)
               .shape(Curve{{0, 0}, {0.03f, 0.5f}, {0.07f, 0.2f}, {0.1f, 0.35f}, {0.14f, 0}});
  });
  material("snow", strong,
           // It gives way twice: first the crust, then what creaks under it.
           [&](Random& r) {
             return grit(r, r.between(2200, 2800), 0.14f, 2600).gain(1.5f) +
                    (grit(r, 1500, 0.24f, 900).gain(1.2f) + creak(r, wood, 0.2f, 260, 420).gain(0.12f)).later(0.09f) +
                    thud(75, 0.07f, 1.5f).gain(0.2f);
           });
  material("bog", strong,
           [](Random& r) { return squelch(r, 0.2f, r.between(230, 300), 0.9f) + thud(80, 0.08f).gain(0.5f); });
}

// The short films tell their story by ear; each cue belongs to one frame.
void films(const Tape& tape) {
  Random random("films");
  const auto cue = [&](const char* name, Level level, Signal sound, float room) {
    tape.record(name, level, std::move(sound).room(room, 0.35f));
  };
  // The end of a level: wind through a gap, a blow, breath, a lock, a run, a second blow, the door.
  cue("snd_changelevel8", strong,
      whoosh(random, 1.4f, 250, 1100, 0.6f) +
          sine(1.4f, Curve{{0, 55}, {1.4f, 73}}).shape(Curve{{0, 0}, {1, 0.6f}, {1.4f, 0}}),
      1.5f);
  cue("snd_changelevel1", loud, boom(46, 0.9f, 3).drive(2) + struck(random, board, 0.8f, 0.6f), 1.5f);
  cue("snd_changelevel2", strong,
      cry(random, Throat{.pitch = 212, .breath = 0.95f}, "ieax", 0.9f, 1,
          Curve{{0, 0}, {0.3f, 0.7f}, {0.4f, 0.2f}, {0.6f, 1}, {0.9f, 0}}),
      0.8f);
  cue("snd_changelevel4", strong,
      rattle(random, steel, 7, 0.7f, 1).gain(0.7f) + creak(random, iron, 0.9f, 20, 55).later(0.3f), 1.2f);
  Signal run;
  for (int i = 0; i < 5; ++i)
    run.add(struck(random, board, 0.7f, 1.3f) + thud(95, 0.08f), 0.13f * static_cast<float>(i),
            0.5f + 0.12f * static_cast<float>(i));
  cue("snd_changelevel6", strong, run, 0.9f);
  cue("snd_changelevel3", loud, boom(40, 1.2f, 4).drive(2.5f) + whoosh(random, 1, 3500, 200, 0.05f), 2);
  cue("snd_changelevel5", loud,
      struck(random, iron, 0.9f, 0.4f) + struck(random, board, 1, 0.5f) + thud(36, 1.4f, 3).drive(2), 2.6f);
  // The very last film: a light, a heart, a fall, a voice, and nothing.
  cue("snd_prealpha_d2c1", strong,
      shards(random, crystal, 10, 0.9f, 1.3f).reversed() + whoosh(random, 1, 300, 2400, 0.9f), 1.8f);
  cue("snd_prealpha_d2c0", loud, boom(50, 0.25f, 1.8f) + boom(43, 0.3f, 1.8f).later(0.25f).gain(0.8f), 1.5f);
  cue("snd_prealpha_d1c2", strong,
      whoosh(random, 1.5f, 3000, 180, 0.2f) + cry(random, Throat{.pitch = 230, .breath = 0.8f}, "aou", 1.2f,
                                                  Curve{{0, 1.6f}, {1.2f, 0.7f}},
                                                  Curve{{0, 0}, {0.1f, 0.8f}, {1.2f, 0}}),
      1.8f);
  cue("snd_prealpha_d1c4", strong,
      say(random, Throat{.pitch = 205, .breath = 0.7f, .press = 0.3f, .pace = 0.7f}, "'ze:ri. 'ze:.",
          Curve{{0, 1}, {1, 0.8f}}),
      2);
  cue("snd_prealpha_d1c1", loud, boom(34, 2, 3).drive(2) + struck(random, iron, 0.8f, 0.3f), 3);
}

// The pictures of the death screen change with every frame and start their sound anew each time, so
// each is one short splinter; together they grind.
void death_screen(const Tape& tape) {
  for (int i = 1; i <= 18; ++i) {
    const std::string name = "snd_deathcam" + std::string(i < 10 ? "0" : "") + std::to_string(i);
    Random random(name);
    const float t = 0.12f;
    Signal splinter;
    if (i % 3 == 0)
      splinter =
          cry(random,
              Throat{.pitch = random.scaled(60, 380), .size = random.between(0.9f, 1.8f), .rough = 0.8f, .press = 1},
              "ae", t, random.between(0.9f, 1.8f), 1)
              .drive(3);
    else if (i % 3 == 1)
      splinter = saw(t, random.scaled(45, 500)).ring(random.scaled(60, 900)) +
                 noise(random, t).band(random.scaled(500, 5000), 2).gain(0.8f);
    else
      splinter = noise(random, t).band(random.scaled(200, 3500), 4).drive(4).crush(random.whole(2, 12), 12);
    tape.record_whole(name, plain, std::move(splinter).high(60).cut(t).fade(0.03f, 0.08f));
  }
  Random random("lantern screen");
  tape.record("snd_deathcamln", loud,
              ((sine(3.7f, 1174.7f) + sine(3.7f, 1244.5f) + sine(3.7f, 2637).gain(0.4f)).tremble(9, 0.5f) +
               through(ticks(random, 3, 18), random, tin, 1.4f).gain(2.5f) +
               cry(random, Throat{.pitch = 62, .size = 1.8f, .rough = 0.9f}, "oaeao", 3.6f,
                   Curve{{0, 0.7f}, {2.4f, 1.6f}, {3.6f, 2.4f}}, Curve{{0, 0}, {2.4f, 1}, {3.7f, 0.6f}})
                   .drive(3))
                  .shape(Curve{{0, 0}, {2.4f, 1}, {3.4f, 1}, {3.7f, 0}}));
}

// Places that breathe. All of these loop and may start anywhere.
void places(const Tape& tape) {
  Random random("places");
  const auto wind = [&](float seconds, float low, float high) {
    Signal made(seconds);
    for (int i = 0; i < 7; ++i) {
      const float t = random.between(4, 7);
      made.add_round(whoosh(random, t, random.scaled(low, high), random.scaled(low, high), random.between(0.3f, 0.7f)),
                     seconds * static_cast<float>(i) / 7, 0.8f);
    }
    return made;
  };
  Signal chaos = wind(20, 150, 900);
  for (int i = 0; i < 12; ++i) {
    const float t = random.between(1, 2.6f);
    Signal far =
        cry(random,
            Throat{.pitch = random.scaled(70, 330), .size = random.between(0.9f, 1.6f), .breath = 0.4f, .rough = 0.5f},
            "oaeua", t, Curve{{0, 1.2f}, {t * 0.4f, 1.7f}, {t, 0.8f}}, Curve{{0, 0}, {t * 0.4f, 1}, {t, 0}});
    chaos.add_round(std::move(far).low(1500).room(2.5f, 0.8f), 20 * random.unit(), 0.5f);
  }
  tape.record_loop("snd_ambience_chaos", plain, chaos);
  Signal moaning(18.f);
  moaning.add(rumble(random, 19).low(200).looped(1), 0, 0.5f);
  for (int i = 0; i < 9; ++i) {
    const float t = random.between(1.6f, 3);
    moaning.add_round(
        cry(random,
            Throat{.pitch = random.scaled(85, 220), .size = 1.2f, .breath = 0.3f, .rough = 0.2f, .shake = 0.04f},
            "uoau", t, Curve{{0, 0.9f}, {t * 0.5f, 1.2f}, {t, 0.8f}}, Curve{{0, 0}, {t * 0.5f, 1}, {t, 0}})
            .low(520)
            .low(700),
        18 * random.unit(), 1.4f);
  }
  tape.record_loop("snd_ambience_muffledmoaling", plain, moaning);
  Signal hell = wind(24, 90, 450);
  hell.add((sine(24, 36.f + 1.f / 24) + sine(24, 54) + sine(24, 38.5f)).gain(0.25f));
  for (int i = 0; i < 6; ++i)
    hell.add_round((struck(random, iron, 0.4f, random.between(0.25f, 0.5f)) + thud(40, 0.7f)).low(900).room(3, 0.9f),
                   24 * random.unit(), 0.8f);
  for (int i = 0; i < 8; ++i)
    hell.add_round(cry(random, Throat{.pitch = random.scaled(140, 420), .breath = 0.5f, .rough = 0.4f}, "aeo", 1.6f,
                       Curve{{0, 1.4f}, {1.6f, 0.8f}}, Curve{{0, 0}, {0.3f, 1}, {1.6f, 0}})
                       .low(900)
                       .room(3, 0.9f),
                   24 * random.unit(), 0.3f);
  tape.record_loop("snd_ambience_pandemonium", plain, hell);
  Signal back(16.f);
  for (int i = 0; i < 14; ++i)
    back.add_round(
        (struck(random, crystal, 0.4f, random.between(0.25f, 0.9f)) +
         cry(random, Throat{.pitch = random.scaled(100, 260), .breath = 0.7f}, "aou", 1.5f, 1, Curve{{0, 1}, {1.5f, 0}})
             .gain(0.6f))
            .room(2, 0.7f)
            .reversed(),
        16 * random.unit(), random.between(0.4f, 1));
  tape.record_loop("snd_ambience_reverse2", plain, back);
}

// Pictures flash one by one, come faster, then run for five seconds and sink into the dark.
void logo(const Tape& tape) {
  Random random("logo");
  Stereo made(15.1f);
  int turn = 0;
  for (float frame : {8, 16, 18, 26, 28, 36, 38, 41, 43, 51, 53, 61, 64, 71, 73, 76, 78, 86, 88, 96, 98, 106, 108}) {
    const float strength = 0.35f + 0.5f * frame / 108;
    made.add(turn % 2 ? struck(random, steel, 0.7f, random.between(0.6f, 1.4f)).gain(0.4f) : thud(48, 0.5f, 3).drive(2),
             frame / 15, strength, turn % 3 - 1);
    made.add(noise(random, 1 / 15.f).band(random.scaled(800, 5000), 2).fade(0.001f, 0.01f), frame / 15, strength * 0.3f,
             0);
    ++turn;
  }
  made.add(thud(38, 2, 4).drive(3), 7.27f, 1.2f, 0);
  for (float pitch : {73.42f, 73.7f, 110.f, 146.83f, 174.61f, 220.4f, 440.f})
    made.add(saw(7.8f, pitch)
                 .low(Curve{{0, 200}, {4.6f, 2600}, {5.2f, 700}, {7.8f, 120}}, 1)
                 .shape(Curve{{0, 0}, {4.8f, 1}, {5.3f, 0.8f}, {7.8f, 0}}),
             7.27f, 0.12f, random.swing() * 0.8f);
  made.add(whoosh(random, 5.2f, 200, 5200, 0.96f), 7.27f, 0.6f, 0);
  made.add(thud(36, 2.4f, 4).drive(3) + struck(random, iron, 0.9f, 0.35f), 12.47f, 1.3f, 0);
  made.add(reverb(made, 2.8f, 0.4f, 0), 0, 0.4f);
  made.left = std::move(made.left).cut(15.1f).fade(0, 1);
  made.right = std::move(made.right).cut(15.1f).fade(0, 1);
  tape.record_whole("sound_FX_logo", strong, made);
}

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [](const Tape& tape) {
    for (auto family : {doors, furniture, breaking, magic, fires, machines, martyrs, weather_and_feasts, tones, steps,
                        films, death_screen, places, logo})
      family(tape);
  });
}
