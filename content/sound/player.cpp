// The heroine and her weapons: what she swings, casts, suffers, mutters and hallucinates.
#include "kit/sources.h"
#include "kit/tape.h"
#include "kit/voice.h"

#include <array>

using namespace sound;

namespace {

std::string numbered(const std::string& name, int number) { return name + std::to_string(number); }

// A grown voice, soft and a little hoarse; the other one is a young man's.
constexpr Throat her{.pitch = 212, .size = 1.f, .breath = 0.22f, .rough = 0.06f, .press = 0.42f};
constexpr Throat him{.pitch = 124, .size = 1.17f, .breath = 0.18f, .rough = 0.08f, .press = 0.45f};

Signal swing(Random& random, float weight) {
  const float seconds = 0.16f + 0.1f * weight;
  return whoosh(random, seconds, 500 + 900 * (1 - weight), 1500 + 2500 * (1 - weight), 0.55f);
}

Signal flesh_hit(Random& random, float weight) {
  Signal made = thud(80 + 60 * (1 - weight), 0.16f, 3).gain(0.9f);
  made.add(noise(random, 0.035f).band(1900, 0.8f).decay(0.03f, 0.0005f), 0, 1.3f);  // skin
  made.add(squelch(random, 0.2f, 230, 0.8f), 0.01f, 0.8f);
  made.add(struck(random, bone, 0.6f, 0.7f), 0.004f, 0.5f * weight);
  return std::move(made).drive(1.8f);
}

Signal fire_burst(Random& random, float seconds, float pitch) {
  Signal roar = noise(random, seconds)
                    .band(Curve{{0, pitch * 3}, {seconds * 0.2f, pitch * 1.6f}, {seconds, pitch * 0.6f}}, 0.8f)
                    .decay(seconds, 0.008f);
  roar.add(rumble(random, seconds).decay(seconds, 0.01f), 0, 1.4f);
  return std::move(roar).drive(1.6f);
}

Signal void_tear(Random& random, float seconds, float from, float to) {
  Signal made = bent_sine(seconds, Curve{{0, from}, {seconds, to}}, 0.505f, Curve{{0, 5}, {seconds, 1}})
                    .shape(Curve{{0, 0}, {0.02f, 1}, {seconds, 0}});
  made.add(whoosh(random, seconds, from * 7, to * 7, 0.2f), 0, 0.9f);
  return made;
}

void weapons(const Tape& tape) {
  Random random("weapons");
  for (int i = 1; i <= 3; ++i) {
    tape.record(numbered("sound_playerWrench", i), plain, swing(random, 0.4f * i - 0.2f));
    tape.record(numbered("sound_playerAtack", i), strong,
                fire_burst(random, 0.27f + 0.11f * i, 640 - 130 * i) + thud(70 + 15 * i, 0.2f).gain(0.7f));
    // Bolts leave every twelfth of a second: the stream has to stay light.
    tape.record(numbered("sound_playerPlasma", i), plain,
                bent_sine(0.14f, Curve{{0, 1500.f + 140 * i}, {0.14f, 320}}, 1.51f, Curve{{0, 3}, {0.14f, 0}})
                        .decay(0.13f, 0.001f) +
                    whoosh(random, 0.1f, 5000, 2000, 0.1f).gain(0.4f));
    tape.record(numbered("snd_violence_hit", i), strong, flesh_hit(random, 0.3f * i));
  }
  for (int i = 1; i <= 4; ++i)
    tape.record(numbered("sound_playerNeedleStab", i), plain,
                struck(random, steel, 0.9f, 4.5f).gain(0.25f) + squelch(random, 0.1f, 500 + 60 * i, 0.5f) +
                    thud(190, 0.05f).gain(0.5f));
  tape.record("sound_playerKnifeStab", strong,
              through(whoosh(random, 0.08f, 5000, 7000), random, steel, 2.5f).gain(0.3f) +
                  squelch(random, 0.12f, 380, 0.7f).gain(1.6f) + thud(120, 0.09f).gain(0.6f) +
                  struck(random, steel, 0.5f, 3.2f).later(0.1f).decay(0.4f).gain(0.12f));  // and out again
  tape.record("sound_FX_knifeHitWall", strong,
              struck(random, steel, 1, 2.4f) + shards(random, stone, 5, 0.12f).gain(0.5f));
  tape.record("sound_FX_needleHitWall", plain,
              struck(random, steel, 1, 4.8f).gain(0.7f) + struck(random, stone, 0.8f, 2).gain(0.5f));
  tape.record("sound_FX_wrenchHitWall", strong,
              struck(random, iron, 0.9f, 1.3f) + struck(random, stone, 1).gain(0.9f) + thud(90, 0.08f).gain(0.6f));
  // Full after a second and one tenth; then it holds, and waits, and slowly tires.
  const Curve swell{{0, 0}, {1.1f, 1}, {3, 0.6f}, {6, 0}};
  tape.record("sound_playerCharge", plain,
              (saw(6, Curve{{0, 73}, {1.1f, 147}, {6, 145}}) + saw(6, Curve{{0, 73.4f}, {1.1f, 148.2f}, {6, 146.5f}}))
                      .low(Curve{{0, 160}, {1.1f, 1500}, {6, 400}}, 2)
                      .shape(swell) +
                  noise(random, 6)
                      .band(Curve{{0, 600}, {1.1f, 3000}, {6, 1800}}, 1.5f)
                      .tremble(17, 0.7f)
                      .shape(swell)
                      .gain(0.3f));
  tape.record("sound_playerShaftStart", loud,
              bent_sine(0.3f, Curve{{0, 200}, {0.3f, 2600}}, 1.41f, 3).shape(Curve{{0, 0}, {0.2f, 0.6f}, {0.3f, 0}}) +
                  ticks(random, 0.3f, 900).high(1500).gain(0.8f));
  tape.record("sound_playerShaftStrike", screaming,
              (noise(random, 1.3f).decay(0.25f, 0.001f) +
               ticks(random, 1.3f, 1800).shape(Curve{{0, 2}, {0.5f, 0.6f}, {1.3f, 0}}))
                      .high(300)
                      .drive(2)
                      .low(7000) +
                  fire_burst(random, 1.4f, 180).gain(0.9f) + thud(42, 0.9f, 4));
  tape.record("sound_playerTeleball1", plain, void_tear(random, 0.32f, 180, 620));
  tape.record("sound_playerTeleball2", plain, thud(240, 0.12f) + void_tear(random, 0.18f, 700, 380).gain(0.5f));
  tape.record("sound_playerTeleball3", plain, void_tear(random, 0.4f, 620, 90) + thud(70, 0.2f).gain(0.5f));
  tape.record("sound_playerTeleport1", strong,
              void_tear(random, 0.8f, 90, 900) + whoosh(random, 0.9f, 400, 4000, 0.7f).gain(0.7f));
  tape.record("sound_playerTeleport2", strong, void_tear(random, 0.5f, 800, 60) + thud(55, 0.45f, 3));
  // Two seconds of gathering, then the jump cuts it off.
  tape.record("sound_playerTeleportMod", strong,
              (bent_sine(2.1f, Curve{{0, 55}, {2, 220}, {2.1f, 230}}, 1.013f, Curve{{0, 1}, {2, 6}}) +
               whoosh(random, 2.1f, 200, 3800, 0.95f))
                  .shape(Curve{{0, 0}, {0.4f, 0.3f}, {1.95f, 1}, {2.1f, 0}}));
  tape.record("sound_playerTelefrag1", loud,
              squelch(random, 0.7f, 160, 1.4f).gain(1.1f) + shards(random, bone, 12, 0.25f, 0.8f).gain(0.7f) +
                  thud(60, 0.35f, 4).drive(2));
  tape.record("sound_playerTelefrag2", screaming,
              squelch(random, 0.9f, 130, 1.4f) + shards(random, bone, 20, 0.4f, 0.7f) + thud(45, 0.6f, 5).drive(3));
}

void body(const Tape& tape) {
  Random random("body");
  tape.record(
      "sound_playerInfection", loud,
      squelch(random, 0.8f, 190, 1.2f) + cry(random, her, "ae", 0.45f, Curve{{0, 1.5f}, {0.1f, 1.9f}, {0.45f, 1.3f}},
                                             Curve{{0, 0}, {0.02f, 1}, {0.45f, 0}})
                                             .later(0.08f)
                                             .gain(0.7f));
  tape.record(
      "sound_playerInfectionStop", strong,
      squelch(random, 0.5f, 260, 0.9f) + cry(random, Throat{.pitch = 215, .breath = 0.8f}, "aox", 1.1f,
                                             Curve{{0, 1.1f}, {1.1f, 0.75f}}, Curve{{0, 0}, {0.2f, 1}, {1.1f, 0}})
                                             .later(0.25f));
  tape.record("sound_playerSacrifice", strong,
              through(whoosh(random, 0.22f, 4000, 7500), random, steel, 2.1f).gain(0.6f) +
                  squelch(random, 0.3f, 280, 1.f).later(0.12f) +
                  cry(random, her, "ix", 0.35f, Curve{{0, 1.35f}, {0.35f, 1.1f}}, Curve{{0, 0}, {0.04f, 1}, {0.35f, 0}})
                      .later(0.18f)
                      .gain(0.5f));
  for (int i = 1; i <= 3; ++i) {
    Signal drips = squelch(random, 0.3f, 240, 0.5f).gain(0.6f);
    for (int n = 0; n < 7; ++n)
      drips.add(drop(random, random.scaled(300, 900)), random.between(0.05f, 0.9f), random.between(0.2f, 0.7f));
    tape.record(numbered("sound_playerSacrificeBlood", i), plain, drips);
  }
  Signal bleeding;
  for (int n = 0; n < 60; ++n)
    bleeding.add(drop(random, random.scaled(220, 700)), random.between(0, 3.4f), random.between(0.1f, 0.8f));
  tape.record("sound_playerBleeding", plain,
              bleeding + squelch(random, 1.2f, 140, 0.8f).gain(0.4f) +
                  noise(random, 3.5f).low(500).shape(Curve{{0, 0}, {1, 0.12f}, {3.5f, 0}}));
  Signal heart = thud(52, 0.2f, 1.8f) + thud(44, 0.24f, 1.7f).later(0.24f).gain(0.75f);
  heart.add(thud(52, 0.2f, 1.8f), 0.78f, 0.95f);
  heart.add(thud(44, 0.24f, 1.7f), 1.02f, 0.7f);
  // The chest round it, for loudspeakers that don't go as deep.
  for (float at : {0.f, 0.24f, 0.78f, 1.02f}) heart.add(thud(190, 0.1f, 1.5f), at, 0.45f);
  tape.record_whole("sound_playerPanicHeartbeat", loud,
                    (std::move(heart).drive(2.2f)).low(900).cut(1.56f).fade(0, 0.05f));
  tape.record("snd_ear_ring", plain,
              (sine(6, 3120) + sine(6, 3127).gain(0.8f) + sine(6, 4710).gain(0.2f))
                  .shape(Curve{{0, 0}, {0.03f, 1}, {1.5f, 0.7f}, {6, 0}}));
  for (int i = 1; i <= 3; ++i)
    tape.record(numbered("sound_playerPersonal", i), plain,
                struck(random, crystal, 0.6f, 0.8f + 0.2f * i).reversed().gain(0.8f) +
                    cry(random, Throat{.pitch = 235, .breath = 0.9f}, i == 2 ? "ua" : "ai", 0.5f, 1,
                        Curve{{0, 0}, {0.2f, 1}, {0.5f, 0}})
                        .later(0.4f));
}

// One cry of pain for each wound: short and held back at first, long and broken near the end.
void pains(const Tape& tape, const std::string& prefix, const Throat& voice,
           const std::array<const char*, 3>& held_back) {
  struct Band {
    const char* name;
    float seconds, pitch, roughness;
    Level level;
    std::array<const char*, 3> vowels;
  };
  const std::array bands{
      Band{"low", 0.2f, 1.15f, 0.05f, plain, held_back},
      Band{"med", 0.32f, 1.4f, 0.12f, strong, {"ae", "oa", "aux"}},
      Band{"high", 0.5f, 1.75f, 0.22f, loud, {"aae", "eax", "aoa"}},
      Band{"critical", 0.85f, 2.05f, 0.35f, loud, {"aaeax", "aaaox", "eaaau"}},
  };
  for (const Band& band : bands)
    for (int i = 1; i <= 3; ++i) {
      const std::string name = prefix + band.name + std::to_string(i);
      Random random(name);
      Throat hurt = voice;
      hurt.rough += band.roughness;
      hurt.press = 0.7f;
      hurt.pitch *= random.between(0.94f, 1.06f);
      const float t = band.seconds * random.between(0.9f, 1.2f) * voice.size * voice.size;  // large lungs take longer
      // Once it bursts out, once it is drawn in, once it sinks at once.
      const std::array melodies{Curve{{0, 0.85f}, {t * 0.2f, 1}, {t, 0.62f}}, Curve{{0, 0.7f}, {t * 0.6f, 0.85f}, {t, 1.1f}},
                                Curve{{0, 1.15f}, {t * 0.3f, 0.8f}, {t, 0.5f}}};
      Signal made = cry(random, hurt, band.vowels[static_cast<std::size_t>(i - 1)], t,
                        melodies[static_cast<std::size_t>(i - 1)].times(band.pitch),
                        Curve{{0, 0}, {0.025f, 1}, {t * 0.5f, 0.75f}, {t, 0}});
      if (t > 0.45f)
        made.add(cry(random, Throat{.pitch = hurt.pitch, .size = voice.size, .breath = 0.95f}, "ax", 0.4f, 1,
                     Curve{{0, 0}, {0.15f, 0.7f}, {0.4f, 0}}),
                 t * 0.95f);
      tape.record(name, band.level, made);
    }
}

// Breath that has lost its rhythm. In goes faster than out; the voice slips in between.
Signal panting(Random& random, const Throat& voice, int breaths, float pace) {
  Signal made;
  Throat air = voice;
  air.breath = 0.97f;
  float at = 0;
  for (int i = 0; i < breaths; ++i) {
    const float in = random.between(0.26f, 0.36f) / pace, out = random.between(0.34f, 0.5f) / pace;
    made.add(cry(random, air, "ie", in, 1, Curve{{0, 0}, {in * 0.7f, 0.8f}, {in, 0}}), at);
    made.add(cry(random, air, "ax", out, 1, Curve{{0, 0}, {out * 0.2f, 1}, {out, 0}}), at += in + 0.03f);
    if (random.chance(0.45f))
      made.add(cry(random, voice, "xu", out * 0.7f, Curve{{0, random.between(1.2f, 1.6f)}, {out, 1.f}},
                   Curve{{0, 0}, {out * 0.25f, 0.28f}, {out * 0.7f, 0}}),
               at + 0.04f);
    at += out + random.between(0.02f, 0.08f);
  }
  return made;
}

void deaths(const Tape& tape, const std::string& suffix, const Throat& voice) {
  Random random("deaths" + suffix);
  Throat torn = voice;
  torn.rough = 0.4f;
  torn.press = 0.8f;
  Throat last = voice;
  last.breath = 0.9f;
  const Signal sigh =
      cry(random, last, "aoux", 1.3f, Curve{{0, 1}, {1.3f, 0.6f}}, Curve{{0, 0}, {0.15f, 1}, {1.3f, 0}});
  tape.record("sound_playerDeathPhys" + suffix, loud,
              cry(random, torn, "aaeax", 0.9f, Curve{{0, 1.7f}, {0.15f, 2.1f}, {0.9f, 1.f}},
                  Curve{{0, 0}, {0.02f, 1}, {0.6f, 0.6f}, {0.9f, 0}}) +
                  squelch(random, 0.5f, 180, 1).later(0.1f).gain(0.5f) + Signal(sigh).later(0.95f).gain(0.5f) +
                  thud(60, 0.3f).later(1.5f).gain(0.7f));
  Signal choking;
  for (int i = 0; i < 4; ++i)
    choking.add(cry(random, torn, i % 2 ? "xo" : "ue", 0.22f, Curve{{0, 1.2f}, {0.22f, 0.8f}},
                    Curve{{0, 0}, {0.015f, 1}, {0.22f, 0}}) +
                    squelch(random, 0.22f, 350, 1).gain(0.5f),
                0.36f * static_cast<float>(i) + random.between(0, 0.08f));
  tape.record("sound_playerDeathToxic" + suffix, loud, choking + Signal(sigh).later(1.55f).gain(0.6f));
  Signal scream = cry(random, torn, "aaaaaae", 1.7f, Curve{{0, 1.8f}, {0.25f, 2.6f}, {1.1f, 2.4f}, {1.7f, 1.5f}},
                      Curve{{0, 0}, {0.03f, 0.9f}, {1.2f, 1}, {1.7f, 0}});
  tape.record("sound_playerDeathFear" + suffix, screaming, std::move(scream).room(1.2f, 0.5f));
  tape.record("sound_playerPanicBreathing1" + suffix, plain, panting(random, voice, 4, 1.f));
  tape.record("sound_playerPanicBreathing2" + suffix, plain, panting(random, voice, 5, 1.35f));
}

void other_deaths(const Tape& tape) {
  Random random("other deaths");
  // The lantern's light takes the sound away with the sight.
  Signal light =
      (sine(2.4f, 1174.7f) + sine(2.4f, 1244.5f) + sine(2.4f, 1760) + noise(random, 2.4f).high(3000).gain(0.6f))
          .shape(Curve{{0, 0}, {0.9f, 1}, {1.3f, 0.9f}, {2.4f, 0}});
  tape.record("sound_playerDeathLantern", loud, std::move(light).drive(1.5f) + thud(40, 1.f, 3).later(0.1f));
  tape.record("sound_playerDeathPersonal", screaming,
              cry(random, Throat{.pitch = 70, .size = 1.6f, .rough = 0.7f, .press = 0.9f}, "oaau", 1.6f,
                  Curve{{0, 1.6f}, {1.6f, 0.6f}}, Curve{{0, 0}, {0.05f, 1}, {1.6f, 0}})
                      .drive(2) +
                  cry(random, her, "aaae", 1.1f, Curve{{0, 2.f}, {1.1f, 2.6f}}, Curve{{0, 0}, {0.1f, 0.6f}, {1.1f, 0}})
                      .later(0.1f)
                      .reversed()
                      .gain(0.6f));
}

// Thirty-six short lines in her own tongue, which has no other speakers. Her tone carries what the
// subtitle says, in every language, so each line is as long as its text takes to read.
void barks(const Tape& tape) {
  // One has to understand her while the music of a fight plays, also when she only mutters.
  constexpr float muttered = -13.5f, spoken = -12;
  struct Mood {
    const char* group;
    float pitch, breath, press, rough, pace;
    Curve melody;
    float level;
    std::array<const char*, 4> lines;
  };
  const std::array moods{
      // regret and apology
      Mood{"killLow",
           0.94f,
           0.45f,
           0.25f,
           0.05f,
           0.82f,
           {{0, 1.08f}, {0.35f, 1}, {1, 0.78f}},
           muttered,
           {"o:, 'sore ma.", "no li 've:ra.", "'mi:ne, sore:.", "ne 'vo:li ta."}},
      // pushing the victim away
      Mood{"killMed",
           1.05f,
           0.2f,
           0.6f,
           0.1f,
           1.05f,
           {{0, 1.1f}, {0.3f, 1.3f}, {0.7f, 1}, {1, 0.85f}},
           spoken,
           {"'na! 'lasi me:!", "'pe:r ta ko'me:di.", "'ki:ta me na'ze:!", "ta 'me:ri vo: ta."}},
      // mockery and relish; the third is a grin
      Mood{"killHigh",
           1.12f,
           0.25f,
           0.65f,
           0.12f,
           0.95f,
           {{0, 0.95f}, {0.4f, 1.25f}, {0.8f, 0.95f}, {1, 1.2f}},
           spoken,
           {"'o: la, 'pi:ko la. ve 'na:ni.", "'me:a ri:, 'me:a ri'ze:ta.", "hi 'hn, 'hm:. 'hi:x.",
            "e 'ta:li? 'va:li ko ne:?"}},
      // disgust; a groan and a cough among them
      Mood{"teleLow",
           0.92f,
           0.3f,
           0.5f,
           0.18f,
           0.85f,
           {{0, 1.15f}, {0.5f, 0.95f}, {1, 0.75f}},
           muttered,
           {"'e:u, ta 'vi:sko lema.", "'u::x:, o::.", "!'kxh!, !'kxh!'kxh!.", "'bu:e, na 'ple:to ma'zi:."}},
      // glee at the gore; the second is laughter
      Mood{"teleHigh",
           1.18f,
           0.2f,
           0.7f,
           0.12f,
           1.1f,
           {{0, 1}, {0.3f, 1.4f}, {0.6f, 1.1f}, {1, 1.35f}},
           spoken,
           {"'a: ha, 'splo:ta la!", "!'ha!ha!'ha!ha, !'ha!ha!hax.", "'pi:ro le, 'pi:ro 'to:ta!",
            "'e:vi va, 'ro:sa 'ro:sa!"}},
      // the door is locked; the third is a hum
      Mood{"locked",
           1.f,
           0.22f,
           0.4f,
           0.05f,
           0.95f,
           {{0, 1}, {0.4f, 1.12f}, {1, 0.86f}},
           muttered,
           {"ta 'klu:da se.", "ne 'ma:r ta, vo 'ki:la.", "'hm:::.", "ne 'vi:ra, ne 'vi:ra se."}},
      // nothing here; the last is a hum
      Mood{"empty",
           0.98f,
           0.28f,
           0.38f,
           0.05f,
           0.92f,
           {{0, 1.05f}, {0.5f, 1}, {1, 0.82f}},
           muttered,
           {"ni'e:nta.", "'vo:lo se.", "ni la, 'ni:e ta.", "'m::, 'hm::."}},
      // pleading, wanting out
      Mood{"raiseLow",
           1.08f,
           0.55f,
           0.3f,
           0.12f,
           0.85f,
           {{0, 1.15f}, {0.3f, 1.3f}, {0.7f, 1.05f}, {1, 0.9f}},
           muttered,
           {"'sto:pa li:ne.", "ne 'mo:ri sa:.", "'le:ma me fo:ri.", "'la:si me fi:na."}},
      // defiance, back from hell
      Mood{"raiseHigh",
           1.f,
           0.15f,
           0.75f,
           0.15f,
           0.95f,
           {{0, 0.95f}, {0.5f, 1.2f}, {0.85f, 1.05f}, {1, 0.9f}},
           spoken,
           {"'e:ra 'vi:va. 'ko:me ta?", "'mi: ne 'mo:ra, 'ze:ro:.", "re'to:rna, 'a:ma me:!", "'se:mpe ka, 'se:mpe!"}},
  };
  for (const Mood& mood : moods)
    for (int i = 0; i < 4; ++i) {
      const std::string name = "sound_player_vo_" + std::string(mood.group) + std::to_string(i);
      Random random(name);
      Throat voice = her;
      voice.pitch *= mood.pitch * random.between(0.98f, 1.02f);
      voice.breath = mood.breath;
      voice.press = mood.press;
      voice.rough = mood.rough;
      voice.pace = mood.pace * 0.95f;
      Signal line = say(random, voice, mood.lines[static_cast<std::size_t>(i)], mood.melody).room(0.25f, 0.12f);
      // The subtitle stands as long as the sound plays.
      const float length = std::max(2.f, line.seconds() + 0.45f);
      tape.record_whole(name, mood.level, std::move(line).cut(length).fade(0, 0.05f));
    }
}

// Fifteen things that aren't there. Each is near, dry and over before one can turn round.
void hallucinations(const Tape& tape) {
  Random random("hallucinations");
  const Throat whisper{.pitch = 200, .breath = 1.f, .pace = 1.1f};
  const Throat child{.pitch = 330, .size = 0.82f, .breath = 0.3f, .press = 0.35f};
  const Throat beast{.pitch = 62, .size = 1.7f, .breath = 0.3f, .rough = 0.8f, .press = 0.8f};
  const auto ghost = [&](int number, Level level, Signal sound) {
    tape.record("sound_playerHalucination" + std::string(number < 10 ? "0" : "") + std::to_string(number), level,
                std::move(sound).room(0.9f, 0.3f));
  };
  ghost(1, plain, say(random, whisper, "'ze:ri, 'ze:ri. sa vi'de:."));
  ghost(2, plain,
        say(random, whisper, "vi'ra:se. 'vi:ra, 'vi:ra.") +
            say(random, whisper, "sa 'si: sa, sesi 'se:ta.").later(0.2f).gain(0.7f));
  ghost(3, strong, say(random, child, "!'hi!hi, !'hi!hi!hi.", Curve{{0, 1}, {0.5f, 1.3f}, {1, 1.1f}}));
  ghost(4, strong, say(random, child, "la 'la: la, li: la:", Curve{{0, 1}, {0.3f, 1.19f}, {0.6f, 1}, {1, 0.89f}}));
  ghost(5, strong,
        cry(random, beast, "oua", 1.6f, Curve{{0, 1}, {0.8f, 1.2f}, {1.6f, 0.8f}}, Curve{{0, 0}, {0.5f, 1}, {1.6f, 0}})
            .drive(2));
  ghost(6, strong,
        cry(random, Throat{.pitch = 260, .rough = 0.3f, .press = 0.8f}, "aaae", 1.f, Curve{{0, 2}, {1, 2.7f}},
            Curve{{0, 0}, {0.9f, 1}, {1, 0}})
            .reversed());
  Signal steps;
  for (int i = 0; i < 5; ++i)
    steps.add(struck(random, board, 0.5f, 1 + 0.1f * random.swing()) + thud(80, 0.09f), 0.42f * static_cast<float>(i),
              0.4f + 0.15f * static_cast<float>(i));
  ghost(7, plain, steps);
  Signal knocks;
  for (int i = 0; i < 3; ++i) knocks.add(struck(random, board, 0.8f, 1.2f), 0.27f * static_cast<float>(i));
  ghost(8, strong, knocks);
  ghost(9, strong,
        through(noise(random, 1.5f).tremble(31, 1).shape(Curve{{0, 0}, {0.6f, 0.5f}, {1.5f, 0}}), random, board, 1.7f)
            .speed(Curve{{0, 0.8f}, {1.5f, 1.3f}}));
  ghost(10, strong,
        through(noise(random, 1.2f).tremble(47, 0.8f).shape(Curve{{0, 0}, {0.2f, 1}, {1.2f, 0}}), random, steel, 1.4f));
  ghost(11, plain,
        say(random, Throat{.pitch = 105, .size = 1.2f, .breath = 0.5f, .pace = 0.7f}, "'ta: me:ri. 'ta:.",
            Curve{{0, 1}, {1, 0.7f}})
            .reversed());
  ghost(12, plain, panting(random, Throat{.pitch = 90, .size = 1.5f}, 3, 0.8f));
  ghost(13, loud,
        noise(random, 0.5f).band(Curve{{0, 2000}, {0.5f, 900}}, 2).tremble(24, 1).decay(0.5f) +
            boom(50, 0.5f, 4).drive(3));
  ghost(14, strong, struck(random, glass, 0.9f, 0.8f) + shards(random, glass, 9, 0.5f).later(0.05f).gain(0.5f));
  ghost(15, plain,
        cry(random, child, "aeux", 1.5f, Curve{{0, 1.2f}, {0.5f, 1.35f}, {1.5f, 0.9f}},
            Curve{{0, 0}, {0.2f, 1}, {0.8f, 0.5f}, {1.5f, 0}})
            .tremble(4.5f, 0.6f));
}

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [](const Tape& tape) {
    weapons(tape);
    body(tape);
    pains(tape, "sound_playerPain_", her, {"xe", "ix", "ax"});
    pains(tape, "sound_playerPain_M_", him, {"uo", "oau", "aa"});
    deaths(tape, "", her);
    deaths(tape, "M", him);
    other_deaths(tape);
    barks(tape);
    hallucinations(tape);
  });
}
