#include "player/meters_self_test.h"

#include <cmath>
#include <utility>

#include "core/self_test.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"

namespace {

struct Case {
  double sanity, damage, expected;
};

constexpr Case unprotected[] = {
    {25, 15, 15}, {10, 15, 15}, {0, 15, 15}, {1, 1, 1}, {1, 0, 0}, {0, 0, 0}, {0.1, 0.1, 0.1}, {0.05, 0.1, 0.1},
    {-1, 15, 15}, {-10, 15, 15}, {-100, 15, 15}, {10, 1, 1}, {10, 0.5, 0.5}, {1, 0.5, 0.5}, {0.01, 0.5, 0.5}};

constexpr Case protected_by_sigil[] = {
    {10, 1000, 9}, {10, 40, 9}, {10, 36, 9}, {1, 1, 0}, {1, 0, 0}, {0, 0, 0}, {0.1, 0.1, 0}, {0.05, 0.1, 0},
    {-1, 15, 0}, {-10, 15, 0}, {-100, 15, 0}, {10, 35, 8.75}, {10, 8, 2}, {10, 7, 1.75}, {10, 20, 5}};

void check(SelfTest& test, const Case& one) {
  global::player_sanity = one.sanity;
  const double actual = apply_buffs_and_debuffs_to_damage(one.damage, Meter::sanity);
  const std::string what = text_of(one.sanity) + " health takes " + text_of(one.damage) + " damage";
  if (std::abs(actual - one.expected) < 1e-5)
    test.passed(what);
  else
    test.failed(what, "Should be " + text_of(one.expected) + " | Actual is : " + text_of(actual));
}

}  // namespace

void test_apply_buffs_and_debuffs_to_damage() {
  PlayerObject* present = first<PlayerObject>();
  PlayerObject& player = present ? *present : create<PlayerObject>(0, 0, 0);
  const double sanity = global::player_sanity, buff = player.player_sigil_buff;
  const double multiplier = std::exchange(global::sanity_damage_multiplier, 1);
  {
    SelfTest test(std::string(18, ' ') + "No buffs Sanity");
    player.player_sigil_buff = 0;
    for (const Case& one : unprotected) check(test, one);
    test.section(std::string(16, ' ') + "Sigil buffed Sanity");
    player.player_sigil_buff = 2;
    for (const Case& one : protected_by_sigil) check(test, one);
  }
  global::sanity_damage_multiplier = multiplier;
  global::player_sanity = sanity;
  player.player_sigil_buff = buff;
  if (!present) player.remove();
}
