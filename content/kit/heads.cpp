#include "bust.h"
#include "people.h"

namespace kit {

namespace {

Head head_of(const Character& person) {
  return {.coat = person.ramps.at(part::skin),
          .hair = person.ramps.at(part::mane),
          .iris = person.iris,
          .horn = person.horn > 0,
          .broad = person.build.muzzle > 4};
}

}  // namespace

// A fall of hair over her left shoulder
Head zoz_head() {
  Head head = head_of(zoz());
  head.iris = rgb(0xe02020);
  for (const double strand : {0.0, 1.0, 2.0})
    head.behind.push_back({{32, 24, 0.6}, {45 + strand, 36, 0.4}, {43 - strand * 4, 78 - strand * 4, 0}, 5.6});
  head.behind.push_back({{17, 24, 0.6}, {5, 30, 0.4}, {9, 52, 0}, 4});
  head.on_shoulders = {{{37, 30, 0.7}, {45, 50, 0}, {34, 77, 0}, 4.2}};
  head.over = {{{22, 20}, {12, 20}, {7, 37}, 4},
               {{25, 20}, {18, 18}, {12, 29}, 3.6},
               {{27, 20}, {38, 19}, {40, 40}, 4.2},
               {{26, 20}, {31, 20}, {36, 27}, 3.4}};
  return head;
}

// The wind has been in it
Head abel_head() {
  Head head = head_of(abel());
  head.behind = {{{34, 28, 0.6}, {46, 36, 0.4}, {44, 56, 0}, 5},
                 {{16, 26, 0.6}, {6, 32, 0.4}, {8, 46, 0}, 3.6},
                 {{20, 24, 0.9}, {24, 10, 0.9}, {35, 8, 0.9}, 5},
                 {{26, 24, 0.9}, {34, 12, 0.9}, {45, 15, 0.9}, 5}};
  head.over = {{{17, 22}, {11, 23}, {9, 33}, 3},
               {{18, 21}, {28, 16}, {41, 31}, 4},
               {{17, 21}, {25, 20}, {34, 27}, 3.8}};
  return head;
}

// Soft waves on both sides
Head claudia_head() {
  Head head = head_of(claudia());
  head.behind = {{{31, 24, 0.6}, {48, 42, 0.4}, {44, 76, 0}, 6},
                 {{17, 24, 0.6}, {0, 42, 0.4}, {4, 76, 0}, 6}};
  head.on_shoulders = {{{37, 30, 0.7}, {47, 48, 0}, {35, 72, 0}, 4.8}, {{11, 30, 0.7}, {1, 48, 0}, {13, 72, 0}, 4.8}};
  head.over = {{{21, 20}, {10, 20}, {7, 41}, 4.4},
               {{20, 21}, {32, 14}, {41, 39}, 4.6},
               {{20, 21}, {30, 19}, {36, 28}, 3.8}};
  return head;
}

// Short and full
Head dismas_head() {
  Head head = head_of(dismas());
  head.behind = {{{35, 28, 0.6}, {43, 36, 0.4}, {41, 46, 0}, 4.4},
                 {{15, 25, 0.9}, {13, 12, 0.9}, {23, 12, 0.9}, 5.6},
                 {{33, 25, 0.9}, {36, 12, 0.9}, {25, 11, 0.9}, 5.6}};
  head.over = {{{20, 20}, {14, 20}, {12, 28}, 3.8},
               {{28, 20}, {34, 20}, {36, 28}, 3.8},
               {{24, 13}, {27, 19}, {23, 28}, 4.4}};
  return head;
}

// Shaggy, round a horn
Head gestas_head() {
  Head head = head_of(gestas());
  head.behind = {{{34, 28, 0.6}, {46, 38, 0.4}, {41, 60, 0}, 5.4},
                 {{15, 28, 0.6}, {3, 38, 0.4}, {7, 56, 0}, 4.8},
                 {{30, 23, 0.9}, {38, 14, 0.9}, {45, 24, 0.9}, 4.8},
                 {{18, 23, 0.9}, {10, 14, 0.9}, {3, 24, 0.9}, 4.8}};
  head.over = {{{21, 20}, {12, 21}, {9, 36}, 3.8},
               {{25, 20}, {20, 22}, {18, 30}, 3.2},
               {{27, 20}, {36, 19}, {41, 37}, 4.2},
               {{25, 20}, {31, 22}, {32, 30}, 3.2}};
  return head;
}

}  // namespace kit
