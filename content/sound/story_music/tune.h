// The tune that goes through the whole game, and what is made of it. Menus and endings know it whole. On the way each
// place remembers a little more of it than the one before, and somebody at an organ remembers all.
#pragma once

#include "sound/kit/score.h"

namespace sound {

// Eight bars that go down and come home, and eight that look out of the window.
inline const Phrase tune = melody(
    "a4 1.5 bb4 .5 a4 1 f4 1 e4 1.5 f4 .5 d4 2 g4 1.5 a4 .5 bb4 1 d5 1 c#5 3 - 1 "
    "d5 1.5 e5 .5 f5 1 d5 1 c5 1.5 bb4 .5 a4 2 g4 1 bb4 1 a4 1 c#4 1 d4 4");
inline const Phrase tune_chords =
    melody("d3+f3+a3 4 d3+f3+bb3 4 d3+g3+bb3 4 c#3+e3+a3 4 d3+f3+bb3 4 c3+f3+a3 4 d3+g3+bb3 2 c#3+e3+a3 2 d3+f3+a3 4");
inline const Phrase tune_bass = melody("d2 4 bb1 4 g1 4 a1 4 bb1 4 f1 4 g1 2 a1 2 d2 4");
inline const Phrase window =
    melody("f5 2 e5 1 c5 1 d5 3 a4 1 bb4 2 a4 1 g4 1 a4 4 f5 2 g5 1 a5 1 g5 1.5 f5 .5 e5 2 d5 1 c#5 1 e5 1 g4 1 a4 4");
inline const Phrase window_chords =
    melody("c3+f3+a3 4 d3+f3+a3 4 d3+g3+bb3 4 c#3+e3+a3 4 d3+f3+bb3 4 c3+e3+g3 4 c#3+e3+a3 4 c#3+e3+a3 4");
inline const Phrase window_bass = melody("f2 4 d2 4 g1 4 a1 4 bb1 4 c2 4 a1 4 a1 4");
// The tune in daylight: D major, for once.
inline const Phrase day = melody(
    "a4 1.5 b4 .5 a4 1 f#4 1 e4 1.5 f#4 .5 d4 2 g4 1.5 a4 .5 b4 1 d5 1 c#5 4 d5 1.5 e5 .5 f#5 1 d5 1 c#5 1.5 b4 .5 a4 "
    "2 g4 1 b4 1 a4 1 c#4 1 d4 4");
inline const Phrase sky = melody(
    "d3+f#3+a3 4 b2+f#3+d4 4 b2+g3+d4 4 c#3+e3+a3 4 b2+f#3+d4 4 c#3+f#3+a3 4 b2+g3+d4 2 c#3+e3+a3 2 d3+f#3+a3 4");
inline const Phrase day_bass = melody("d2 4 b1 4 g1 4 a1 4 b1 4 f#1 4 g1 2 a1 2 d2 4");
constexpr float eight_bars = 32;
// The tune in three-four time: sixteen bars.
inline const Phrase waltz = melody(
    "a4 2 bb4 1 a4 2 f4 1 e4 2 f4 1 d4 3 g4 2 a4 1 bb4 2 d5 1 c#5 3 - 3 d5 2 e5 1 f5 2 d5 1 c5 2 bb4 1 a4 3 g4 1 bb4 1 "
    "a4 1 g4 1 e4 1 c#4 1 d4 3 - 3");
inline const Phrase waltz_bars = melody(
    "- 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 g3+bb3 1 g3+bb3 1 - 1 "
    "g3+bb3 1 g3+bb3 1 - 1 e3+a3 1 e3+a3 1 - 1 e3+a3 1 e3+a3 1 "
    "- 1 f3+bb3 1 f3+bb3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 g3+bb3 1 g3+bb3 1 - 1 "
    "e3+a3 1 e3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1");
inline const Phrase waltz_bass =
    melody("d2 3 d2 3 bb1 3 bb1 3 g1 3 g1 3 a1 3 a1 3 bb1 3 bb1 3 f2 3 f2 3 g1 3 a1 3 d2 3 d2 3");
constexpr float sixteen_turns = 48;

// How far a place can follow the tune, in notes.
namespace remembers {
constexpr int wood = 3, house = 5, mansion = 7, works = 10, cave = 12, lake = 16, graveyard = 19, factory = 24;
}

// The tune up to its nth note.
Phrase hint(int notes, float beat, float up = 0);
Phrase slower(Phrase phrase, float factor);
// Chords, taken apart one tone after another.
Phrase broken(const Phrase& chords, float step, float strength, float up = 0);
// Now and then a tone, nobody knows when: for places that think of something else.
Phrase scattered(Random& random, const Phrase& tones, float beats, float share, float length, float strength);

}  // namespace sound
