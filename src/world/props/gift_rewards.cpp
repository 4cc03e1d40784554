#include "world/props/gift_rewards.h"

#include <algorithm>

#include "enemies/abel_dance_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/soul_object.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "runtime/numbers.h"
#include "world/walls/legacy_exit_solid.h"

using namespace global;

namespace {

Instance& put(const char* type, double x, double y) { return create(*ObjectType::named(type), x, y, 0); }

void heal(double x, double y) {
  collect_alpha = 0.25;
  double* const meters[][3] = {{&player_health, &player_sanity, &player_toxins},
                               {&player_sanity, &player_toxins, &player_health},
                               {&player_toxins, &player_health, &player_sanity}};
  const int order = chance::whole(0, 3);
  const bool all_of_them = order == 0;
  bool healed = false;
  for (double* meter : meters[all_of_them ? 0 : order - 1]) {
    if (*meter >= 100) continue;
    *meter = 100;
    healed = true;
    if (!all_of_them) return;
  }
  if (healed) return;
  player_maniac_score = std::max(player_maniac_score - 50, 0.0);
  put("obj_illusionary_tableCake", x, y);
}

void supply(double x, double y) {
  constexpr const char* kinds[] = {"obj_item_bandage", "obj_item_medkit", "obj_item_plant"};
  constexpr double places[][2] = {{-12, -24}, {12, -24}, {-12, 24}, {12, 24}, {-24, -12}, {-24, 12}, {24, -12}, {24, 12}};
  const int kind = chance::whole(0, 3);  // 0: some of each
  for (const auto& [right, down] : places)
    legacy_exit_solid(put(kind == 0 ? chance::choose(kinds) : kinds[kind - 1], x + right, y + down));
}

void empower(double x, double y) {
  constexpr const char* runes[] = {"obj_item_megahealth", "obj_item_nuke", "obj_item_protection", "obj_item_quad",
                                   "obj_item_vision"};
  put(chance::choose(runes), x, y);
}

void arm(double x, double y) {
  constexpr const char* weapons[] = {"obj_item_fireball", "obj_item_knife", "obj_item_needles", "obj_item_plasma",
                                     "obj_item_shaft", "obj_item_teleport", "obj_item_wrench"};
  put(chance::choose(weapons), x, y);
}

void free_souls(double x, double y) {
  constexpr double corners[][2] = {{12, 24}, {12, 48}, {24, 12}, {48, 12}, {24, 24}, {32, 32}};
  for (const auto& [right, down] : corners)
    for (const double side : {-1, 1})
      for (const double end : {-1, 1}) create<SoulObject>(x + side * right, y + end * down, 0);
  create<SoulObject>(x, y, 0);
  put("obj_item_sorcery", x, y);
}

void surprise(double x, double y) {
  if (chance::one_in(2)) {
    create<AbelDanceObject>(x, y, 0);
    return;
  }
  constexpr double places[][2] = {{0, -16}, {-8, 16}, {8, 16}};
  for (const auto& [right, down] : places) create<MonsterSpawnClaudiaObject>(x + right, y + down, 0);
}

}  // namespace

void give_gift(double x, double y) {
  if (chance::one_in(67)) return surprise(x, y);
  constexpr void (*gifts[])(double, double) = {heal, supply, empower, arm, free_souls};
  chance::choose(gifts)(x, y);
}
