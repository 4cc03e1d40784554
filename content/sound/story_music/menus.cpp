// Menus: a house by night, seen from outside.
#include "piece.h"
#include "tune.h"

namespace sound {

const Pieces menus{
    {"music_menu", 66, 112, loops, -23, 3.f,
     [](Score& s) {
       s.play(drone, melody("d2 32 d2 32 d2 33"), {0.35f, 0, 0.3f});
       s.play(piano, softer(tune, 0.9f) + softer(tune_bass, 0.6f), {0.8f, -0.1f, 0.5f});
       s.play(strings,
              softer(moved(tune_chords, eight_bars), 0.7f) + softer(moved(window_chords, eight_bars * 2), 0.8f),
              {0.5f, 0, 0.5f, 0.6f});
       s.play(piano,
              softer(moved(broken(tune_chords, 1, 0.4f, 12), eight_bars), 1) +
                  softer(moved(window_bass, eight_bars * 2, 12), 0.6f),
              {0.7f, 0.1f, 0.5f});
       s.play(music_box, softer(moved(tune, eight_bars, 12), 0.6f), {0.9f, 0.3f, 0.7f});
       s.play(lone_voice, softer(moved(window, eight_bars * 2), 0.7f), {0.83f, -0.2f, 0.8f});
       // The light in the window has gone out. It still snows.
       blow_wind(s, 112, 200, 700, 0.12f);
     }},
    {"music_menuNewYear", 104, 96, loops, -23, 2.4f,
     [](Score& s) {
       // Skating.
       s.play(music_box, moved(waltz, 0, 12) + softer(moved(waltz, 48, 12), 0.9f), {0.7f, 0.2f, 0.5f});
       s.play(soft_pluck, repeated(waltz_bars, 48, 2), {0.4f, -0.3f, 0.3f});
       s.play(low_pluck, repeated(waltz_bass, 48, 2), {0.6f, 0, 0.2f});
       s.play(strings, softer(moved(waltz, 48), 0.7f), {0.5f, -0.1f, 0.5f});
       s.play(shaker, repeated(rhythm("o.x.x.", 0.5f), 3, 32), {0.5f, 0.5f, 0.2f});
       s.play(bell, melody("- 48 d5 3 - 21 a4 3 - 21"), {0.25f, 0.4f, 0.8f});
     }},
    {"music_pause", 50, 40, rings_out, -27, 4.f,
     [](Score& s) {
       s.play(wet_glass, melody("d4+a4 8 d4+bb4 8 g4+bb4 8 c#4+a4 8 d4+a4 7"), {0.5f, 0, 0.6f, 0.5f});
       s.play(piano, hint(7, 2) + softer(hint(3, 18, 5), 0.8f) + softer(hint(5, 29), 0.7f), {0.5f, 0, 0.7f});
     }},
    {"music_disclaimer", 60, 10.5f, rings_out, -22, 1.2f,
     [](Score& s) {
       s.play(drone, melody("d2 10 "), {0.7f, 0, 0.3f});
       s.play(piano, melody("a4, 1.5 bb4, .5 a4, 1.7"), {0.6f, 0, 0.8f});
       s.play(trembling_strings, melody("- 3.7 d4+eb4+a4! 5.5"), {0.6f, 0, 0.5f, 0.7f});
       s.play(heartbeat, melody("- 3.7 d2! 1 d2! 1 d2 1 d2 1.2 d2, 1.2"), {1, 0, 0.2f});
       s.play(big_drum, melody("- 3.7 d2! 1"), {0.9f, 0, 0.8f});
     }},
    {"music_specialTamsel", 78, 64, loops, -22, 2.2f,
     [](Score& s) {
       s.play(old_piano, softer(tune, 0.9f) + softer(moved(window, eight_bars), 0.8f), {1.4f, -0.1f, 0.4f});
       s.play(bass, tune_bass + moved(window_bass, eight_bars), {0.6f, 0, 0.1f});
       s.play(strings, softer(tune_chords + moved(window_chords, eight_bars), 0.6f), {0.4f, 0, 0.5f, 0.6f});
       s.play(kick, repeated(rhythm("X......x..x....."), 4, 16), {0.6f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....x.......x..o"), 4, 16), {0.5f, 0.1f, 0.2f});
       s.play(hat, repeated(rhythm("o.xoo.x.o.xoo.xo"), 4, 16), {0.7f, 0.4f, 0.1f});
     }},
    {"music_specialOrvane", 112, 96, loops, -21, 1.6f,
     [](Score& s) {
       // A birthday among machines.
       s.play(square_lead, tune + moved(window, eight_bars) + softer(moved(tune, eight_bars * 2, 12), 0.8f),
              {0.85f, 0, 0.3f});
       s.play(
           bass,
           broken(softer(tune_bass + moved(window_bass, eight_bars) + moved(tune_bass, eight_bars * 2), 1), 0.5f, 0.7f),
           {0.42f, 0, 0.05f});
       s.play(
           soft_pluck,
           broken(tune_chords + moved(window_chords, eight_bars) + moved(tune_chords, eight_bars * 2), 0.5f, 0.5f, 12),
           {0.5f, 0.4f, 0.3f, 0.3f});
       s.play(strings, moved(softer(tune_chords, 0.7f), eight_bars * 2), {0.5f, 0, 0.4f, 0.6f});
       s.play(kick, repeated(rhythm("X...x...X...x..."), 4, 24), {0.6f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....x.......x..."), 4, 24), {0.5f, 0, 0.15f});
       s.play(hat, repeated(rhythm("o.x.o.x.o.x.o.xx"), 4, 24), {0.8f, 0.4f, 0.1f});
     }},
    {"music_levelEnd", 60, 20, loops, -21, 3.f,
     [](Score& s) {
       s.play(drone, melody("d2 9 c#2 9"), {0.7f, 0, 0.3f});
       s.play(trembling_strings, melody("d4+a4, 5 d4+bb4, 5 c#4+a4, 5 c#4+g4, 5"), {0.4f, 0, 0.6f, 0.7f});
       s.play(old_piano, hint(3, 2) + hint(3, 12, -1), {0.5f, 0.2f, 0.8f});
       s.play(heartbeat, repeated(melody("d2, 2"), 2, 10), {0.6f, 0, 0.1f});
     }},
    {"music_deathScreen", 54, 48, loops, -23, 4.f,
     [](Score& s) {
       s.play(drone, melody("d2 14 - 2 bb1 14 - 2 a1 14 - 2"), {0.6f, 0, 0.3f});
       s.play(old_piano, softer(slower(hint(7, 1, -12), 2), 0.8f) + softer(hint(4, 36, -12), 0.6f), {1.08f, 0, 0.7f});
       s.play(choir, melody("- 16 d4+f4, 8 bb3+f4, 8 a3+c#4, 14"), {0.35f, 0, 0.9f, 0.6f});
       blow_wind(s, 48, 150, 500, 0.2f);
     }},
    {"music_arcadeTheme", 120, 128, loops, -21, 1.6f,
     [](Score& s) {
       s.play(growling_bass, repeated(broken(tune_bass, 0.5f, 0.7f), eight_bars, 4), {0.42f, 0, 0.05f});
       s.play(kick, repeated(rhythm("X..x..x.X..x...."), 4, 32), {0.7f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....X.......X..o"), 4, 32), {0.55f, 0, 0.15f});
       s.play(hat, repeated(rhythm("x.xxx.xxx.xxx.xx"), 4, 32), {0.6f, 0.4f, 0.1f});
       s.play(soft_pluck,
              moved(broken(tune_chords, 0.25f, 0.5f, 12), eight_bars) +
                  moved(broken(tune_chords, 0.25f, 0.5f, 12), eight_bars * 3),
              {0.4f, 0.3f, 0.3f, 0.3f});
       s.play(square_lead, moved(tune, eight_bars) + moved(window, eight_bars * 2), {0.9f, -0.1f, 0.3f});
       s.play(horns, softer(moved(tune, eight_bars * 3), 1), {1.15f, 0.1f, 0.3f});
       s.play(strings, softer(repeated(tune_chords, eight_bars, 4), 0.7f), {0.35f, 0, 0.4f, 0.6f});
     }},
    {"music_arc", 100, 16, loops, -23, 2.f,
     [](Score& s) {
       s.play(piano, hint(7, 0), {0.7f, 0, 0.5f});
       s.play(strings, melody("d3+f3+a3 8 d3+f3+bb3 8"), {0.5f, 0, 0.5f, 0.6f});
       s.play(big_drum, melody("d2 8 d2, 8"), {0.6f, 0, 0.4f});
     }},
};

}  // namespace sound
