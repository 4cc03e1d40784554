// Monsters are heard before they are seen, so each kind has a throat of its own.
#include "kit/sources.h"
#include "kit/tape.h"
#include "kit/voice.h"

#include <array>

using namespace sound;

namespace {

std::string numbered(const std::string& name, int number) { return name + std::to_string(number); }

// What closes on the player at the end of an attack.
struct Jaws {
  int snaps = 0;
  float every = 0;  // seconds
  Material teeth = bone;
  float pitch = 1;
  float wet = 0;
};

struct Kind {
  const char* name;
  Throat throat;
  const char* vowels;  // the shape of its mouth when it calls
  float drive;         // how much its voice breaks
  float hiss;          // air beside the tone
  bool howls;          // the call rises and stays up; others swell and sink
  float lunge;         // seconds of voice in an attack: some bark, some go on while they chew
  Jaws jaws;
};

constexpr std::array kinds{
    // A grey, hollow moan: nearly a person.
    Kind{"wandering",
         {.pitch = 88, .size = 1.3f, .breath = 0.35f, .rough = 0.45f, .press = 0.5f, .shake = 0.03f},
         "ouax",
         1.5f,
         0.25f,
         false,
         0.8f,
         {1, 0, bone, 0.8f, 0.7f}},
    // Carries far: one long rising note.
    Kind{"howling",
         {.pitch = 150, .size = 1.25f, .breath = 0.2f, .rough = 0.3f, .press = 0.65f, .shake = 0.05f},
         "uooau",
         1.8f,
         0.2f,
         true,
         0.5f,
         {1, 0, bone, 2.4f, 0.1f}},
    // A wide wet maw, more a drain than a throat.
    Kind{"horror",
         {.pitch = 46, .size = 1.9f, .breath = 0.3f, .rough = 0.9f, .press = 0.9f},
         "aoaoa",
         3.f,
         0.5f,
         false,
         1.1f,
         {3, 0.14f, bone, 0.6f, 1.5f}},
    // Big, slow and near: the ground hears it first.
    Kind{"impendent",
         {.pitch = 38, .size = 2.2f, .breath = 0.2f, .rough = 0.7f, .press = 0.8f},
         "ouo",
         3.5f,
         0.2f,
         false,
         0.55f,
         {}},
    // Ice that breathes.
    Kind{"wraith",
         {.pitch = 320, .size = 1.1f, .breath = 0.85f, .rough = 0.2f, .press = 0.4f, .shake = 0.06f},
         "eiue",
         1.2f,
         0.9f,
         true,
         0.55f,
         {2, 0.06f, crystal, 1.6f, 0}},
    Kind{"nightmare",
         {.pitch = 54, .size = 1.7f, .breath = 0.15f, .rough = 0.8f, .press = 0.9f},
         "aeoa",
         4.f,
         0.4f,
         false,
         0.26f,
         {2, 0.17f, iron, 0.7f, 0.9f}},
    Kind{"nightmarish",
         {.pitch = 66, .size = 1.55f, .breath = 0.15f, .rough = 0.95f, .press = 1.f},
         "eaeoe",
         5.f,
         0.5f,
         true,
         0.65f,
         {5, 0.045f, tin, 2.2f, 0.4f}},
};

// The voice, a second one a dark second below it, and the air that both push out.
Signal call(Random& random, const Kind& kind, float seconds, const Curve& melody, const Curve& loudness) {
  Throat below = kind.throat;
  below.pitch *= 0.53f;
  Signal made = cry(random, kind.throat, kind.vowels, seconds, melody, loudness);
  made.add(cry(random, below, kind.vowels, seconds, melody, loudness), 0.012f, 0.7f);
  made = std::move(made).gain(1 / std::max(made.peak(), 0.001f)).drive(kind.drive);
  // What tears in the throat: it is what one hears of a beast from afar.
  const Signal torn = Signal(made).drive(9).high(1900).low(8000);
  made.add(torn, 0, 0.5f * kind.throat.rough / std::max(torn.peak(), 0.001f));
  Throat air = kind.throat;
  air.breath = 1;
  Signal breath = cry(random, air, kind.vowels, seconds, 1, loudness);
  made.add(breath, 0, kind.hiss / std::max(breath.peak(), 0.001f));
  return made;
}

// Jaws that close on something. Who has none falls on it with the whole body.
Signal bite(Random& random, const Jaws& jaws) {
  if (!jaws.snaps)
    return thud(45, 0.5f, 4).drive(2) + thud(140, 0.15f, 2).gain(0.6f) + rumble(random, 0.4f).decay(0.3f);
  Signal made = thud(95, 0.09f, 2).gain(0.4f);
  for (int i = 0; i < jaws.snaps; ++i) {
    Signal teeth = struck(random, jaws.teeth, 1, jaws.pitch * random.between(0.95f, 1.05f)) +
                   struck(random, jaws.teeth, 0.9f, jaws.pitch * 1.45f).later(0.012f).gain(0.7f);
    teeth = std::move(teeth).decay(0.35f, 0.0005f);
    const float at = jaws.every * static_cast<float>(i);
    made.add(teeth, at, 0.9f / std::max(teeth.peak(), 0.001f));
    if (jaws.wet > 0) made.add(squelch(random, 0.13f + 0.05f * jaws.wet, 320, 1.2f), at + 0.01f, 0.35f * jaws.wet);
  }
  return made;
}

// Whoever dies opens the mouth wide and shuts it.
Kind dying(Kind kind) {
  kind.vowels = "aaeoxuu";
  kind.throat.rough = std::min(kind.throat.rough + 0.25f, 1.f);
  kind.hiss += 0.15f;
  return kind;
}

void voices(const Tape& tape) {
  for (const Kind& kind : kinds) {
    const std::string prefix = "snd_monster_" + std::string(kind.name) + "_";
    Random random(prefix);
    const bool has_body = std::string_view(kind.name) != "wraith";
    const float t = kind.howls ? 1.7f : 1.3f;
    const Curve rise = kind.howls ? Curve{{0, 0.8f}, {0.4f, 1.7f}, {1.2f, 1.6f}, {t, 1.1f}}
                                  : Curve{{0, 0.9f}, {0.35f, 1.35f}, {t, 0.7f}};
    tape.record(prefix + "alert", loud,
                call(random, kind, t, rise, Curve{{0, 0}, {0.12f, 0.8f}, {0.5f, 1}, {t, 0}}).room(0.7f, 0.25f));
    tape.record(prefix + "attack", loud,
                call(random, kind, kind.lunge,
                     kind.howls ? Curve{{0, 1.f}, {kind.lunge, 2.2f}} : Curve{{0, 2.f}, {0.2f, 1.5f}, {kind.lunge, 0.7f}},
                     Curve{{0, 0}, {0.02f, 1}, {0.2f, 0.8f}, {0.24f, 0.35f * kind.lunge}, {kind.lunge, 0}}) +
                    whoosh(random, 0.22f, 600, 1800, 0.7f).gain(0.5f) + bite(random, kind.jaws).later(0.21f));
    tape.record(prefix + "death", loud,
                (call(random, dying(kind), 1.7f, Curve{{0, 2.1f}, {0.12f, 2.3f}, {0.5f, 1.1f}, {1.7f, 0.35f}},
                      Curve{{0, 0}, {0.01f, 1}, {0.3f, 0.85f}, {0.42f, 0.25f}, {0.6f, 0.5f}, {1.7f, 0}}) +
                 squelch(random, 0.9f, 150, 1.1f).later(0.45f).gain(0.35f) +
                 (thud(62, 0.35f, 2).gain(0.8f) + struck(random, board, 0.5f, 0.8f).gain(0.15f))
                     .later(1.15f)
                     .gain(has_body ? 1.f : 0.f))
                    .room(0.5f, 0.2f));
    // Wraiths feel nothing.
    if (has_body)
      tape.record(prefix + "pain", strong,
                  call(random, kind, 0.36f, Curve{{0, 1.5f}, {0.08f, 2.2f}, {0.36f, 1.2f}},
                       Curve{{0, 0}, {0.015f, 1}, {0.36f, 0}}));
  }
}

// Those without a throat: veils, wings, a caged light.
void thin_ones(const Tape& tape) {
  Random random("thin ones");
  const Throat shriek{.pitch = 520, .size = 0.85f, .breath = 0.5f, .rough = 0.5f, .press = 0.95f, .shake = 0.08f};
  const Signal wings = noise(random, 1.3f).band(700, 0.8f).tremble(13, 1).shape(Curve{{0, 0}, {0.3f, 1}, {1.3f, 0}});
  tape.record("snd_monster_flyingwraith_alert", loud,
              cry(random, shriek, "eie", 1.1f, Curve{{0, 0.8f}, {0.3f, 1.5f}, {1.1f, 1.2f}},
                  Curve{{0, 0}, {0.1f, 1}, {1.1f, 0}})
                      .drive(1.6f) +
                  wings);
  tape.record("snd_monster_flyingwraith_death", loud,
              cry(random, shriek, "eiaou", 1.4f, Curve{{0, 1.6f}, {1.4f, 0.3f}}, Curve{{0, 0}, {0.02f, 1}, {1.4f, 0}})
                      .drive(1.6f) +
                  squelch(random, 0.4f, 250, 0.8f).later(0.9f).gain(0.5f));
  const Throat veil{.pitch = 260, .size = 1.1f, .breath = 0.95f, .rough = 0.2f, .shake = 0.06f};
  tape.record(
      "snd_monster_phantom_alert", strong,
      cry(random, veil, "uaeu", 1.6f, Curve{{0, 0.8f}, {0.8f, 1.3f}, {1.6f, 1}}, Curve{{0, 0}, {0.9f, 1}, {1.6f, 0}})
          .reversed()
          .room(1.4f, 0.5f));
  tape.record("snd_monster_phantom_death", strong,
              (cry(random, veil, "eaou", 1.f, Curve{{0, 1.8f}, {1, 0.6f}}, Curve{{0, 0}, {0.03f, 1}, {1, 0}}) +
               whoosh(random, 0.9f, 3500, 300, 0.1f).gain(0.6f))
                  .room(1.4f, 0.5f));
  for (int i = 1; i <= 3; ++i) {
    const float near = 0.45f + 0.15f * i;
    tape.record(
        numbered("snd_monster_flyingwraith_attack", i), strong,
        // Once it stoops, once it screams in passing, once it only snatches.
        cry(random, shriek, std::array{"ie", "eai", "io"}[static_cast<std::size_t>(i - 1)], near - 0.2f,
            Curve{{0, 0.6f + 0.4f * i}, {near - 0.2f, 1.7f - 0.4f * i}},
            Curve{{0, 0}, {0.17f * i - 0.15f, 1}, {near - 0.2f, 0}})
                .drive(1.6f) +
            whoosh(random, near - 0.15f, 3400 - 900 * i, 500 + 500 * i, 0.25f * i));
    tape.record(numbered("snd_monster_phantom_attack", i), loud,
                // It draws near, each time from farther away, and is there.
                (cry(random, veil, std::array{"ae", "iou", "uia"}[static_cast<std::size_t>(i - 1)], near,
                     Curve{{0, 0.7f + 0.35f * i}, {near, 2.6f - 0.4f * i}},
                     Curve{{0, 0}, {near * (1 - 0.2f * i), 0.4f}, {near - 0.1f, 1}, {near, 0}}) +
                 noise(random, near)
                     .band(Curve{{0, 400.f * i}, {near, 5200.f - 1200 * i}}, 1)
                     .shape(Curve{{0, 0}, {near - 0.05f, 0.8f}, {near, 0}}) +
                 thud(50 + 15 * i, 0.5f, 3).later(near - 0.05f))
                    .room(0.8f, 0.3f));
  }
  // The lantern hums like a lamp about to burst and rattles its cage.
  tape.record("snd_monster_lantern_attack", strong,
              ((pulse(2.2f, Curve{{0, 116}, {1.1f, 123}, {2.2f, 110}}, 0.2f) + sine(2.2f, 1864).gain(0.4f) +
                sine(2.2f, 1975).gain(0.4f))
                   .band(Curve{{0, 500}, {1, 2200}, {2.2f, 400}}, 1.5f)
                   .shape(Curve{{0, 0}, {0.8f, 1}, {2.2f, 0}}) +
               through(ticks(random, 1.3f, 25), random, tin, 1.6f).later(0.3f).gain(2))
                  .room(1.f, 0.35f));
  tape.record("snd_monster_lost_death", loud,
              squelch(random, 1.1f, 120, 1.3f) +
                  cry(random, Throat{.pitch = 120, .size = 1.6f, .breath = 0.6f, .rough = 0.5f}, "aou", 1.6f,
                      Curve{{0, 1.2f}, {1.6f, 0.5f}}, Curve{{0, 0}, {0.1f, 1}, {1.6f, 0}})
                      .later(0.1f));
  tape.record("snd_monster_snowman_attack", loud,
              noise(random, 0.3f).band(1100, 0.8f).tremble(40, 0.8f).decay(0.3f) + thud(90, 0.2f, 3) +
                  cry(random, Throat{.pitch = 95, .size = 1.4f, .rough = 0.6f}, "oa", 0.4f, 1.3f,
                      Curve{{0, 0}, {0.03f, 0.8f}, {0.4f, 0}}));
  tape.record("snd_monster_snowman_death", loud,
              shards(random, {700, 8, 6, 0.02f, 0.5f}, 40, 0.5f) + noise(random, 0.5f).band(900, 0.7f).decay(0.45f) +
                  thud(70, 0.3f).later(0.2f));

  // Eight blades of ice and a hook on its chain.
  tape.record("snd_monster_nightmarish_hook", loud,
              whoosh(random, 0.5f, 700, 2600, 0.4f) + through(ticks(random, 0.8f, 70), random, iron, 1.6f).gain(2));
  tape.record("snd_monster_nightmarish_pike", loud,
              shards(random, crystal, 16, 0.3f, 1.4f) + whoosh(random, 0.5f, 3000, 900, 0.2f));
  for (const char* name : {"snd_monster_nightmare_slime", "snd_monster_nightmarish_slime"})
    tape.record(name, strong,
                squelch(random, 0.45f, 200, 1.2f) + whoosh(random, 0.35f, 500, 1400, 0.5f).gain(0.6f) +
                    cry(random, Throat{.pitch = 60, .size = 1.7f, .rough = 0.9f}, "eo", 0.35f, 1.4f,
                        Curve{{0, 0}, {0.02f, 0.6f}, {0.35f, 0}}));
}

// They are too tired to fight. They weep, mutter and breathe; killing them costs the player's mind.
void exhausted(const Tape& tape) {
  const Throat woman{.pitch = 225, .breath = 0.55f, .rough = 0.12f, .press = 0.3f, .shake = 0.05f, .pace = 0.75f};
  const Throat man{
      .pitch = 118, .size = 1.17f, .breath = 0.5f, .rough = 0.2f, .press = 0.35f, .shake = 0.05f, .pace = 0.75f};
  for (const auto& [who, throat] : {std::pair{"female", woman}, std::pair{"male", man}}) {
    const std::string prefix = "snd_monster_exhausted_" + std::string(who);
    Random random(prefix);
    const auto cry_out = [&](int number, Signal sound) {
      tape.record(numbered(prefix, number), plain, std::move(sound).room(0.6f, 0.2f));
    };
    Signal sobs;
    for (int i = 0; i < 4; ++i)
      sobs.add(cry(random, throat, "xu", 0.22f, Curve{{0, 1.4f - 0.1f * i}, {0.22f, 1.05f}},
                   Curve{{0, 0}, {0.04f, 1}, {0.22f, 0}}),
               0.3f * static_cast<float>(i) + random.between(0, 0.05f));
    cry_out(1, sobs);
    cry_out(2, cry(random, throat, "uoax", 1.5f, Curve{{0, 1.1f}, {0.5f, 1.25f}, {1.5f, 0.8f}},
                   Curve{{0, 0}, {0.3f, 1}, {1.5f, 0}}));
    cry_out(3, say(random, throat, "ne: 'vo:li. ne:.", Curve{{0, 1.2f}, {1, 0.8f}}));
    cry_out(4, cry(random, Throat{.pitch = throat.pitch, .size = throat.size, .breath = 0.97f}, "iex", 0.5f, 1,
                   Curve{{0, 0}, {0.4f, 0.7f}, {0.5f, 0}}) +
                   cry(random, throat, "aox", 1.1f, Curve{{0, 1}, {1.1f, 0.75f}}, Curve{{0, 0}, {0.15f, 1}, {1.1f, 0}})
                       .later(0.55f));
  }
}

// Small, round, greedy and squeaking: the only monster one may smile at.
void claudias_spawn(const Tape& tape) {
  const std::string prefix = "snd_monster_spawn_claudia_";
  Random random(prefix);
  const Throat tiny{.pitch = 480, .size = 0.62f, .breath = 0.15f, .rough = 0.1f, .press = 0.5f, .pace = 1.4f};
  for (int i = 1; i <= 4; ++i) {
    tape.record(prefix + numbered("bounce", i), plain,
                sine(0.18f, Curve{{0, 150.f + 20 * i}, {0.18f, 330.f + 30 * i}}).decay(0.18f) +
                    squelch(random, 0.08f, 500, 0.4f).gain(0.5f));
    tape.record(prefix + numbered("death", i), strong,
                squelch(random, 0.45f, 260.f + 30 * i, 1.3f) + thud(110, 0.15f, 3));
  }
  tape.record(prefix + "jump", quiet,
              sine(0.14f, Curve{{0, 210}, {0.14f, 420}}).decay(0.14f) + squelch(random, 0.06f, 600, 0.3f).gain(0.4f));
  tape.record(
      prefix + "squeak", strong,
      cry(random, tiny, "ie", 0.4f, Curve{{0, 1.6f}, {0.1f, 2.2f}, {0.4f, 1}}, Curve{{0, 0}, {0.02f, 1}, {0.4f, 0}}));
  tape.record(prefix + "swallow", strong,
              squelch(random, 0.3f, 330, 0.8f) + sine(0.2f, Curve{{0, 420}, {0.2f, 130}}).decay(0.22f).later(0.12f) +
                  cry(random, tiny, "ou", 0.2f, 0.8f, Curve{{0, 0}, {0.05f, 0.5f}, {0.2f, 0}}).later(0.36f));
  constexpr std::array lines{"'wi:bu lo.", "bu'bi:, bi.", "'mu:i 'wi:?"};
  for (int i = 1; i <= 3; ++i)
    tape.record(prefix + numbered("voice", i), plain,
                say(random, tiny, lines[static_cast<std::size_t>(i - 1)], Curve{{0, 1}, {0.5f, 1.3f}, {1, 1.1f}}));
}

void dead_flesh(const Tape& tape) {
  Random random("dead flesh");
  tape.record("snd_violence_gore", strong,
              squelch(random, 0.6f, 170, 1.1f) + thud(70, 0.25f).later(0.18f) +
                  struck(random, bone, 0.7f, 0.7f).later(0.05f).gain(0.4f));
  tape.record("snd_violence_gibbed", loud,
              squelch(random, 0.9f, 150, 1.4f) + shards(random, bone, 16, 0.3f, 0.8f).gain(0.7f) +
                  thud(55, 0.4f, 4).drive(2.5f));
  for (int i = 1; i <= 5; ++i)
    tape.record(numbered("snd_violence_gib", i), quiet,
                squelch(random, 0.16f, 210.f + 40 * i, 0.8f) + thud(130.f + 12 * i, 0.06f).gain(0.6f));
  for (int i = 1; i <= 8; ++i)
    tape.record(numbered("snd_splatter", i), faint,
                drop(random, 260.f + 55 * i) + squelch(random, 0.07f, 420, 0.4f).gain(0.7f));

  // A soul is a voice with nothing round it: set free it rises, destroyed it tears.
  const Throat soul{.pitch = 300, .breath = 0.85f, .press = 0.3f, .shake = 0.04f};
  for (int i = 1; i <= 3; ++i) {
    const float light = std::array{587.33f, 440.f, 698.46f}[static_cast<std::size_t>(i - 1)];
    tape.record(numbered("snd_soul_save", i), strong,
                (cry(random, soul, std::array{"uoai", "oei", "aui"}[static_cast<std::size_t>(i - 1)], 1.4f,
                     Curve{{0, 0.8f}, {1.4f, 1.5f + 0.1f * i}}, Curve{{0, 0}, {0.6f, 1}, {1.4f, 0}}) +
                 sine(1.6f, light).shape(Curve{{0, 0}, {0.8f, 0.1f}, {1.6f, 0}}) +
                 sine(1.6f, light * 1.5f).shape(Curve{{0, 0}, {1, 0.07f}, {1.6f, 0}}))
                    .room(1.8f, 0.5f));
  }
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("snd_soul_death", i), strong,
                (cry(random, soul, std::array{"aeou", "iao", "euo", "oaiu"}[static_cast<std::size_t>(i - 1)], 0.9f,
                     Curve{{0, 1.8f + 0.1f * i}, {0.9f, 0.6f}}, Curve{{0, 0}, {0.02f, 1}, {0.9f, 0}})
                     .ring(70) +
                 noise(random, 0.7f).band(Curve{{0, 4500}, {0.7f, 500}}, 1.5f).decay(0.6f).gain(0.6f))
                    .room(1.2f, 0.4f));
  const Throat whisper{.pitch = 200, .breath = 1.f, .pace = 0.8f};
  Signal whispers(13.f);
  for (const char* line : {"sa 'vi:de me. 'si:a.", "li 'so:ra fe:. 'se:.", "o 'la:si me, 'la:si.", "'te: fe se'ri:a."})
    for (int i = 0; i < 3; ++i)
      whispers.add_round(say(random, whisper, line), random.between(0, 13), random.between(0.3f, 1.f));
  tape.record_loop("snd_soul_whisper", quiet, whispers);
}

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [](const Tape& tape) {
    voices(tape);
    thin_ones(tape);
    exhausted(tape);
    claudias_spawn(tape);
    dead_flesh(tape);
  });
}
