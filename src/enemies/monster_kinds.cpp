#include <string>

#include "enemies/monster_attacks.h"
#include "enemies/monster_kind.h"

SpriteTable MonsterKind::sprites() const {
  SpriteTable sprites{};
  if (!cells) return sprites;
  for (std::size_t row = 0; row < sprites.size(); ++row)
    for (std::size_t column = 0; column < 2; ++column)
      if (const char* cell = (*cells)[row][column])
        sprites[row][column] = Sprite::named(std::string("spr_") + pictures + cell);
  return sprites;
}

namespace monster_kinds {
namespace {

constexpr CellNames standing{{{"RStay", "RWalk"}, {"BStay", "BWalk"}, {"LStay", "LWalk"}, {"FStay", "FWalk"}}};

constexpr CellNames with(CellNames names, std::size_t row, std::array<const char*, 2> cells) {
  names[row] = cells;
  return names;
}

constexpr CellNames harmless = with(standing, 4, {"Death", "Gibbed"});
constexpr CellNames usual = with(harmless, 5, {"LAtack", "RAtack"});
constexpr CellNames spitting = with(usual, 6, {"LSlime", "RSlime"});
constexpr CellNames many_armed = with(
    with(with(with(harmless, 5, {"LAttackMelee", "RAttackMelee"}), 6, {"LAttackSlime", "RAttackSlime"}), 7,
         {"LAttackChain", "RAttackChain"}), 8, {"LAttackPike", "RAttackPike"});
constexpr CellNames flying{{{"RightIdle", "RightMove"}, {"BackIdle", "BackMove"}, {"LeftIdle", "LeftMove"},
                            {"FrontIdle", "FrontMove"}, {"Death", "Gibbed"}, {"LeftAtack", "RightAtack"}}};
constexpr CellNames weeping{{{"stayR", "walkR"}, {"stayB", "walkB"}, {"stayL", "walkL"}, {"stayF", "walkF"},
                             {"death", "gibbed"}}};
constexpr CellNames lying{{{}, {}, {}, {}, {"Death", "Gibbed"}}};

using namespace monster_attacks;

}  // namespace

// clang-format off
//                            health sight forget speed range  attack          unstoppable  pictures, alert, pain, death
const MonsterKind none;
const MonsterKind wandering       { 100, 175,  90, 2,    11, &claws,           false, "Monster", &usual,
    "snd_monster_wandering_alert", "snd_monster_wandering_pain", "snd_monster_wandering_death"};
const MonsterKind howling         { 100, 175,  80, 1.5,  75, &spit,            false, "Fly", &flying,
    "snd_monster_howling_alert", "snd_monster_howling_pain", "snd_monster_howling_death"};
const MonsterKind horror          { 150, 175,  75, 1,    64, &terror,          false, "Horror", &usual,
    "snd_monster_horror_alert", "snd_monster_horror_pain", "snd_monster_horror_death"};
const MonsterKind impendent       { 250, 175, 115, 1,    15, &heavy_blow,      false, "Redwalker", &usual,
    "snd_monster_impendent_alert", "snd_monster_impendent_pain", "snd_monster_impendent_death"};
const MonsterKind flyingwraith    { 150, 175, 100, 1.7,  75, &ice_pike,        false, "flyingwraith", &usual,
    "snd_monster_flyingwraith_alert", {}, "snd_monster_flyingwraith_death"};
const MonsterKind wraith          { 425, 175, 100, 1,    15, &freezing_touch,  false, "Icewalker", &usual,
    "snd_monster_wraith_alert", {}, "snd_monster_wraith_death"};
const MonsterKind nightmare       { 500, 175, 120, 1.5,  25, &double_blow,     true,  "Nightmare", &spitting,
    "snd_monster_nightmare_alert", "snd_monster_nightmare_pain", "snd_monster_nightmare_death"};
const MonsterKind nightmarish     {2000, 225, 200, 2,    25, &nightmarish_blow, true, "Nightmarish", &many_armed,
    "snd_monster_nightmarish_alert", "snd_monster_nightmarish_pain", "snd_monster_nightmarish_death"};

const MonsterKind exhausted       { 100, 0, 0, 0.5, 0, nullptr, false, "monster_exhausted_", &weeping};
const MonsterKind exhausted_claudia{100, 0, 0, 0.5, 0, nullptr, false, "cursedClaudia", &harmless};
const MonsterKind exhausted_dismas{ 100, 0, 0, 0.5, 0, nullptr, false, "cursedDismas", &harmless};
const MonsterKind exhausted_gestas{ 100, 0, 0, 0.5, 0, nullptr, false, "cursedGestas", &harmless};
const MonsterKind lost            { 200, 0, 0, 0,   0, nullptr, false, "Degan", &lying,
    {}, {}, "snd_monster_lost_death"};
const MonsterKind phantom         {  75, 0, 0, 2.5, 0, nullptr, false, "Phantom", &standing,
    "snd_monster_phantom_alert"};
const MonsterKind lantern         {   0, 0, 0, 0,   0, nullptr, false, "Lantern", &standing};
// clang-format on

}  // namespace monster_kinds
