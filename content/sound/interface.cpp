// What the menus, pickups, runes and the map say. They are the only sounds that sit in the
// player's own head, so they are small, dry and close.
#include "kit/sources.h"
#include "kit/tape.h"
#include "kit/voice.h"

#include <algorithm>

using namespace sound;

namespace {

// The game's own scale, D minor, so that no click quarrels with the music.
constexpr float d4 = 293.66f, f4 = 349.23f, a4 = 440.f, b4 = 466.16f, d5 = 587.33f, e5 = 659.26f, f5 = 698.46f,
                a5 = 880.f, d6 = 1174.66f;

Signal tick(Random& random, float pitch) { return struck(random, bone, 0.8f, pitch); }

// A small dark bell, the voice of everything magic.
Signal chime(float pitch, float seconds) {
  Signal made =
      bent_sine(seconds, pitch, 2.76f, Curve{{0, 1.6f}, {seconds * 0.3f, 0.3f}, {seconds, 0}}).decay(seconds, 0.003f);
  made.add(sine(seconds, pitch * 2.004f).decay(seconds * 0.5f, 0.003f), 0, 0.3f);
  return made;
}

Stereo wide(const Signal& sound, float room, float wet) {
  Stereo made(sound);
  made.add(reverb(made, room, 0.5f, room), 0, wet);
  return made;
}

void menus(const Tape& tape) {
  Random random("menus");
  tape.record("snd_menu_switch", quiet, tick(random, 1.3f) + thud(170, 0.05f).gain(0.3f));
  tape.record(
      "snd_menu_select", plain,
      wide(tick(random, 0.9f).gain(0.6f) + chime(d4, 0.5f) + chime(a4, 0.45f).later(0.05f).gain(0.7f), 0.4f, 0.25f));
  tape.record(
      "snd_menu_back", plain,
      wide(tick(random, 0.7f).gain(0.6f) + chime(a4, 0.4f).gain(0.7f) + chime(d4, 0.5f).later(0.05f), 0.4f, 0.25f));
  tape.record("snd_menu_beep", quiet, wide(pulse(0.09f, a5).low(2400).decay(0.09f, 0.004f), 0.2f, 0.2f));
  tape.record(
      "snd_menu_error", plain,
      pulse(0.3f, Curve{{0, 98}, {0.3f, 92}})
          .ring(31)
          .low(900)
          .shape(Curve{{0, 0}, {0.01f, 1}, {0.11f, 0.8f}, {0.13f, 0.1f}, {0.16f, 1}, {0.28f, 0.4f}, {0.3f, 0}}));
  tape.record("snd_menu_access", plain,
              wide(chime(d5, 0.6f) + chime(f5, 0.6f).later(0.07f) + chime(a5, 0.8f).later(0.14f), 0.5f, 0.3f));
  tape.record("snd_menu_copy", plain,
              wide(whoosh(random, 0.12f, 2500, 5200).gain(0.5f) + chime(d5, 0.35f).later(0.06f), 0.3f, 0.2f));
  tape.record("snd_menu_paste", plain,
              wide(whoosh(random, 0.12f, 5200, 2000).gain(0.5f) + tick(random, 0.8f).later(0.08f) +
                       chime(a4, 0.35f).later(0.08f),
                   0.3f, 0.2f));
  tape.record("snd_menu_erase", plain,
              noise(random, 0.42f)
                      .band(Curve{{0, 3800}, {0.42f, 900}}, 1.4f)
                      .tremble(19, 0.95f)
                      .shape(Curve{{0, 0}, {0.05f, 1}, {0.3f, 0.7f}, {0.42f, 0}}) +
                  thud(75, 0.25f).later(0.32f).gain(0.8f));
  tape.record("snd_menu_export", plain,
              wide(tick(random, 1.1f) + tick(random, 1.3f).later(0.09f) + tick(random, 1.0f).later(0.17f) +
                       chime(d5, 0.7f).later(0.27f) + chime(d6, 0.7f).later(0.31f).gain(0.4f),
                   0.5f, 0.3f));
  // It comes ten times a second: a nib on paper, and no tone.
  tape.record("snd_menu_typing", faint - 3,
              (noise(random, 0.045f).band(1900, 0.8f).decay(0.025f, 0.001f) + tick(random, 1.5f).gain(0.08f))
                  .cut(0.045f)
                  .fade(0, 0.01f));
  tape.record("snd_menu_typingB", faint, struck(random, wood, 0.6f, 2.2f).cut(0.05f).fade(0, 0.01f));
  tape.record("snd_menu_typingStart", quiet,
              struck(random, wood, 0.5f, 1.1f).cut(0.09f).fade(0, 0.02f) + tick(random, 1.2f).later(0.03f).gain(0.4f));
  tape.record("snd_menu_secret", plain,
              wide(chime(d4, 1.8f) + chime(b4, 1.6f).later(0.16f) + chime(a4, 1.6f).later(0.32f) +
                       chime(e5, 2.2f).later(0.48f) + chime(d6, 2.f).later(0.64f).gain(0.4f),
                   1.6f, 0.5f));
  // The page of the save turns while the world stands still; the end sound cuts the first one short.
  tape.record("snd_menu_savegame_begin", quiet,
              wide(whoosh(random, 1.6f, 500, 2200, 0.7f).gain(0.5f) +
                       sine(1.6f, Curve{{0, d4 / 2}, {1.6f, d4}}).shape(Curve{{0, 0}, {1.2f, 0.5f}, {1.6f, 0}}),
                   0.8f, 0.3f));
  tape.record(
      "snd_menu_savegame_end", plain,
      wide(struck(random, wood, 0.5f, 0.7f) + chime(a4, 1.1f).later(0.02f) + chime(d5, 1.3f).later(0.12f), 0.9f, 0.3f));
  tape.record("snd_menu_voice", plain,
              say(random, Throat{.pitch = 205, .breath = 0.25f, .press = 0.35f}, "'na:lo, ze'ri.",
                  Curve{{0, 1.05f}, {0.6f, 1.1f}, {1, 0.85f}}));
  tape.record_whole("snd_null", faint, Signal(0.1f));
  tape.record_whole("sound_NULL", faint, Signal(0.1f));
}

// Leather, cloth, paper, glass: what the hooves pick up, before the rune or the bell answers.
Signal cloth(Random& random, float seconds) {
  return noise(random, seconds)
      .band(Curve{{0, 900}, {seconds, 2600}}, 0.8f)
      .tremble(23, 0.7f)
      .shape(Curve{{0, 0}, {seconds * 0.3f, 1}, {seconds, 0}});
}

Signal paper(Random& random, float seconds, bool opening) {
  Signal made = (ticks(random, seconds, 900) + noise(random, seconds).gain(0.08f))
                    .band(Curve{{0, opening ? 2200.f : 4200.f}, {seconds, opening ? 4800.f : 1800.f}}, 0.7f);
  return std::move(made).shape(
      Curve{{0, 0}, {seconds * 0.15f, 0.9f}, {seconds * 0.45f, 0.3f}, {seconds * 0.7f, 1}, {seconds, 0}});
}

// Runes: a choir of air that opens on a chord and closes on the same one.
Stereo rune(Random& random, std::initializer_list<float> chord, float seconds, bool opening) {
  Stereo made;
  float place = -0.6f;
  for (float pitch : chord) {
    Signal voice = saw(seconds, pitch * 0.997f) + saw(seconds, pitch * 1.004f);
    const Curve edge =
        opening ? Curve{{0, 300}, {seconds * 0.3f, 3600}, {seconds, 500}} : Curve{{0, 2800}, {seconds, 180}};
    made.add(std::move(voice)
                 .low(edge, 1.5f)
                 .shape(opening ? Curve{{0, 0}, {seconds * 0.18f, 1}, {seconds, 0}}
                                : Curve{{0, 0}, {0.05f, 1}, {seconds, 0}}),
             0, 0.3f, place);
    place += 1.2f / static_cast<float>(chord.size());
  }
  made.add(opening ? whoosh(random, seconds * 0.5f, 300, 5000, 0.6f) : whoosh(random, seconds, 3000, 250, 0.1f), 0,
           0.7f, 0);
  made.add(reverb(made, 1.4f, 0.4f, 1.f), 0, 0.4f);
  return made;
}

// What a rune is for is said over its chord.
Stereo saying(Stereo rune, const Signal& what, float gain = 0.8f) {
  rune.add(Signal(what).gain(gain / std::max(what.peak(), 0.001f)), 0.12f, 1, 0);
  return rune;
}

Signal pulses(int times, float every, const Signal& one) {
  Signal made;
  for (int i = 0; i < times; ++i) made.add(one, every * static_cast<float>(i));
  return made;
}

void pickups(const Tape& tape) {
  Random random("pickups");
  tape.record("sound_getKey", strong,
              wide(struck(random, steel, 0.9f, 2.1f) + struck(random, steel, 0.7f, 2.6f).later(0.06f) +
                       struck(random, steel, 0.6f, 2.3f).later(0.11f) + chime(d5, 0.9f).later(0.08f).gain(0.5f),
                   0.5f, 0.2f));
  tape.record("snd_item_knife", strong,
              wide(through(whoosh(random, 0.35f, 3000, 7000, 0.3f), random, steel, 2.2f) +
                       struck(random, steel, 0.8f, 2.8f).later(0.22f).gain(0.6f),
                   0.4f, 0.2f));
  tape.record("snd_item_needles", strong,
              wide(struck(random, steel, 0.9f, 4.2f) + struck(random, steel, 0.9f, 4.9f).later(0.05f) +
                       struck(random, glass, 0.6f, 1.6f).later(0.12f),
                   0.4f, 0.2f));
  tape.record("snd_item_wrench", strong,
              wide(struck(random, iron, 0.8f, 1.7f) + struck(random, wood, 0.4f, 0.8f).gain(0.7f), 0.4f, 0.15f));
  tape.record("snd_item_medkit", strong,
              cloth(random, 0.3f) + struck(random, tin, 0.5f, 1.5f).later(0.05f).gain(0.5f) +
                  cloth(random, 0.35f).later(0.28f).gain(0.8f) + chime(f4, 0.7f).later(0.3f).gain(0.35f));
  tape.record("snd_item_plant", strong,
              cloth(random, 0.18f) + shards(random, {1500, 6, 5, 0.015f, 0.5f}, 26, 0.3f).gain(0.7f) +
                  chime(a4, 0.9f).later(0.2f).gain(0.4f) + chime(d5, 1.f).later(0.3f).gain(0.4f));
  tape.record("snd_item_spell", strong,
              wide(whoosh(random, 0.8f, 400, 4200, 0.55f).gain(0.8f) + chime(d4, 1.4f).later(0.25f) +
                       chime(a4, 1.4f).later(0.33f) + chime(f5, 1.5f).later(0.41f).gain(0.7f),
                   1.2f, 0.45f));
  tape.record("snd_item_teleport", strong,
              wide(whoosh(random, 0.7f, 5200, 300, 0.3f).reversed() + chime(a4, 1.2f).reversed().gain(0.7f) +
                       thud(62, 0.4f).later(0.72f),
                   1.f, 0.4f));
  tape.record("snd_item_sorcery", strong,
              wide(cry(random, Throat{.pitch = 110, .size = 1.15f, .breath = 0.6f}, "uoa", 1.5f,
                       Curve{{0, 1}, {1.5f, 1.5f}}, Curve{{0, 0}, {0.9f, 1}, {1.5f, 0}}) +
                       chime(b4, 1.5f).later(0.7f).gain(0.6f) + thud(48, 0.7f).later(0.7f),
                   1.8f, 0.5f));
  // A splinter of one's own mind: somebody breathes in, very near.
  tape.record(
      "snd_item_personal", strong,
      wide(cry(random, Throat{.pitch = 230, .breath = 0.95f}, "aio", 0.6f, 1.f, Curve{{0, 0}, {0.45f, 1}, {0.6f, 0}}) +
               struck(random, crystal, 0.5f, 1.4f).later(0.5f) + chime(d5, 1.6f).reversed().gain(0.3f),
           1.5f, 0.4f));
  // A heart that beats again.
  tape.record("snd_item_megahealth", strong,
              saying(rune(random, {d4 / 2, a4 / 2, d4, f4}, 1.7f, true),
                     pulses(2, 0.62f, thud(88, 0.18f, 2).drive(2) + thud(74, 0.2f, 2).drive(2).later(0.2f)), 1.2f));
  // What a rune is for is said as it begins, and taken back as it ends.
  const auto power = [&](const std::string& name, Level begins, Level ends, std::initializer_list<float> chord,
                         float seconds, const Signal& what, float gain) {
    tape.record("snd_item_" + name + "_start", begins, saying(rune(random, chord, seconds, true), what, gain));
    tape.record("snd_item_" + name + "_end", ends,
                saying(rune(random, chord, seconds - 0.15f, false), Signal(what).reversed(), 0.7f * gain));
  };
  // A beast's breath and a blow.
  power("quad", loud, strong, {d4 / 4, d4 / 2, a4 / 2, b4 / 2}, 1.8f,
        cry(random, Throat{.pitch = 73, .size = 1.6f, .rough = 0.8f, .press = 1}, "oae", 1.2f,
            Curve{{0, 0.8f}, {1.2f, 2}}, Curve{{0, 0}, {0.9f, 1}, {1.2f, 0}})
                .drive(5) +
            struck(random, iron, 1, 0.7f).later(1.05f).gain(0.4f),
        1.3f);
  tape.record("snd_item_quad_hit", loud,
              boom(55, 0.4f, 4).drive(3) + whoosh(random, 0.3f, 900, 200, 0.1f).gain(0.5f) +
                  pulse(0.3f, Curve{{0, 220}, {0.3f, 73}}).low(900).decay(0.3f).gain(0.3f));
  // Three plates of crystal close.
  power("protection", strong, strong, {d4, a4, d5, e5}, 1.7f, pulses(3, 0.17f, struck(random, crystal, 0.8f, 0.35f)),
        1.2f);
  tape.record("snd_item_protection_hit", strong, struck(random, crystal, 0.9f, 0.6f) + thud(140, 0.15f).gain(0.6f));
  // Little lights, higher and higher.
  power("vision", strong, strong, {f4, a4, e5, a5}, 1.7f,
        chime(a4 * 2, 0.5f) + chime(e5 * 2, 0.5f).later(0.12f) + chime(a5 * 2, 0.5f).later(0.24f) +
            chime(d6 * 2, 0.9f).later(0.36f),
        1.1f);
  // An alarm in another house.
  power("nuke", loud, loud, {73.4f, 77.8f, 110, 116.5f}, 2.f,
        pulses(4, 0.4f, pulse(0.4f, Curve{{0, 466}, {0.3f, 622}, {0.4f, 440}}).band(900, 0.8f).fade(0.02f, 0.1f)),
        0.9f);
  tape.record("snd_item_map_pickup", strong,
              paper(random, 0.35f, true) + tick(random, 0.8f).later(0.26f).gain(0.5f) +
                  chime(d4, 0.6f).later(0.28f).gain(0.3f));
  tape.record("snd_item_map_open", plain, paper(random, 0.42f, true));
  tape.record("snd_item_map_close", plain, paper(random, 0.3f, false) + thud(120, 0.06f).later(0.24f).gain(0.5f));
  tape.record("snd_item_map_error", plain,
              paper(random, 0.12f, false).gain(0.5f) + thud(110, 0.1f) + thud(98, 0.14f).later(0.13f));
}

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [](const Tape& tape) {
    menus(tape);
    pickups(tape);
  });
}
