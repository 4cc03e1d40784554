#include "hair.h"

#include <array>

namespace kit {

Hair mane_style(int style) {
  static const std::array<Hair, 22> styles{{
      {.fringe = 4, .crest = 1, .locks = 4},                             // the plain mane of the editor's first picture
      {.fringe = 4, .crest = 1, .locks = 5},                             // combed to both sides
      {.fringe = 5, .side = 1, .crest = 1, .locks = 7},                  // long, to one side
      {.fringe = 2, .crest = 2.5, .thick = 0.9},                         // brush
      {.fringe = 6, .side = -1, .crest = 1.2, .locks = 4, .cheeks = 4},  // over one eye
      {.crest = 1.4, .thick = 0.8},                                      // cropped
      {.fringe = 3, .crest = 1, .locks = 9, .cheeks = 7},                // to the knees
      {.fringe = 4, .crest = 2.6, .locks = 4, .thick = 1, .ragged = true},                // unkempt
      {.fringe = 3, .side = 1, .crest = 0.8, .bun = 2.6},                                 // bun
      {.fringe = 5, .crest = 1.5, .locks = 3, .cheeks = 3, .thick = 1.5},                 // bob
      {.fringe = 2, .crest = 2.1, .thick = 0.8, .ragged = true},                          // spikes
      {.fringe = 4, .side = -1, .crest = 1, .locks = 8, .thick = 1.4},                    // heavy, to one side
      {.fringe = 3, .crest = 0.8, .cheeks = 8, .thick = 0.9},                             // two braids
      {.fringe = 6, .side = 1, .crest = 1.6, .locks = 7, .cheeks = 5, .thick = 1.2},      // a fall of hair
      {.fringe = 3.5, .side = -1, .crest = 1.8, .locks = 3, .thick = 1.1, .ragged = true},  // windblown
      {.fringe = 5, .crest = 2, .thick = 1.7},                                            // mop
      {.fringe = 4, .side = 1, .crest = 1, .locks = 6, .cheeks = 6, .thick = 1.3},        // soft waves
      {.crest = 1, .locks = 6, .thick = 0.9, .bun = 2},                                   // tied back
      {.fringe = 2.5, .crest = 2.2, .locks = 2.5, .thick = 1.2},                          // short and full
      {.fringe = 5, .side = 1, .crest = 1.8, .locks = 4, .thick = 1, .ragged = true},       // shaggy
      {.fringe = 6, .crest = 1, .locks = 5, .cheeks = 5, .thick = 1.6},                   // curtain
      {.fringe = 3, .side = -1, .crest = 2.4, .locks = 6, .thick = 1.2, .ragged = true},  // wild
  }};
  return styles.at(std::size_t(style));
}

Tail tail_style(int style) {
  static const std::array<Tail, 14> styles{{
      {.length = 10, .thick = 1.4, .bush = 0.4},
      {.length = 10, .thick = 1.4, .bush = 0.5},                  // plain
      {.length = 14, .thick = 1.3, .bush = 0.5},                  // to the ground
      {.length = 6, .thick = 1.5, .bush = 0.6},                   // docked
      {.length = 12, .thick = 1.1, .tuft = true},                 // bare with a tuft
      {.length = 13, .thick = 1.4, .curl = 1, .bush = 0.4},       // curled up
      {.length = 13, .thick = 1.5, .bush = 0.8},                  // full
      {.length = 12, .thick = 1.3, .bush = 0.4, .ragged = true},  // ragged
      {.length = 9, .thick = 1.8, .bush = 0.9},                   // bush
      {.length = 15, .thick = 1.5, .curl = 0.6, .bush = 0.6},     // long wave
      {.length = 8, .thick = 1.3, .bush = 0.5, .ragged = true},   // short and rough
      {.length = 11, .thick = 1, .bush = 0.3},                    // thin
      {.length = 14, .thick = 1.4, .curl = 1.4},                  // spiral
      {.length = 14, .thick = 1.7, .bush = 0.7, .ragged = true},  // wild
  }};
  return styles.at(std::size_t(style));
}

}  // namespace kit
