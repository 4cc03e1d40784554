#include <array>
#include <cmath>

#include "core/edged_text.h"
#include "core/fonts.h"
#include "core/preferences.h"
#include "enemies/corpse_object.h"
#include "enemies/enemy_object.h"
#include "enemies/npc_object.h"
#include "level/controller_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

// How well monsters and people are, above their heads, in the style of the HUD.

namespace {

constexpr double bar_height = 18, number_height = 24;
constexpr int empty_bar = 11;  // 0 is the full one

int frame_of(const EnemyBaseObject& monster) {
  if (monster.monster_hp <= 0) return empty_bar;
  if (monster.monster_hp >= monster.spawnHp) return 0;
  const double percent = round_half_even(monster.monster_hp * 100 / monster.spawnHp);
  return whole_of(std::ceil(10 - percent / 10));
}

void draw_large_bar(const Instance& creature, int frame, int icon) {
  const double y = creature.y - bar_height;
  const auto draw_part = [&](Sprite part, int shown, Color tint = color::white) {
    constexpr double size = 0.125;
    draw::sprite(part, shown, creature.x, y, {.xscale = size, .yscale = size, .tint = tint});
  };
  draw_part("spr_hud_monsterhp_hd_cell", 0, color::blue);
  draw_part("spr_hud_monsterhp_hd_scale", frame);
  draw_part("spr_hud_monsterhp_hd_icon", icon);
}

template <class Draw>
void for_fresh_corpses(Draw draw) {
  for (const CorpseObject& corpse : all<CorpseObject>())
    if (corpse.image_index < 1 && corpse.sprite_index != Sprite("spr_fleshGore") &&
        corpse.sprite_index != Sprite("spr_snowmanCorpse"))
      draw(corpse);
}

std::array<const ObjectType*, 2> living() { return {&EnemyObject::type(), &NPCObject::type()}; }

void draw_bars(ControllerObject& level, Sprite bar) {
  for (const ObjectType* type : living()) level.hud_draw_monsterhp(bar, *type);
  for_fresh_corpses([&](const Instance& corpse) { draw::sprite(bar, empty_bar, corpse.x, corpse.y - bar_height); });
}

void draw_large_bars(ControllerObject& level) {
  for (const ObjectType* type : living()) level.hud_draw_monsterhp_hd(*type);
  for_fresh_corpses([](const Instance& corpse) { draw_large_bar(corpse, empty_bar, 1); });
}

void draw_number(const EnemyBaseObject& monster) {
  constexpr double healthy_green = 96;
  const double share = monster.spawnHp > 0 ? monster.monster_hp / monster.spawnHp : monster.monster_hp > 0 ? 1 : 0;
  draw::set_color(color::hsv(clamped(round_half_even(share * healthy_green), 0, 255), 255, 255));
  draw_edged_text(monster.x, monster.y - number_height, text_of(round_half_even(monster.monster_hp)));
}

void draw_numbers() {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::center);
  for (const ObjectType* type : living())
    for (const Instance& monster : all(*type)) draw_number(static_cast<const EnemyBaseObject&>(monster));
  draw::set_color(color::silver);
  for_fresh_corpses([](const Instance& corpse) { draw_edged_text(corpse.x, corpse.y - number_height, "##"); });
}

}  // namespace

void ControllerObject::hud_draw_monsterhp(Sprite bar, const ObjectType& type) {
  for (const Instance& monster : all(type))
    draw::sprite(bar, frame_of(static_cast<const EnemyBaseObject&>(monster)), monster.x, monster.y - bar_height);
}

void ControllerObject::hud_draw_monsterhp_hd(const ObjectType& type) {
  for (const Instance& monster : all(type))
    draw_large_bar(monster, frame_of(static_cast<const EnemyBaseObject&>(monster)), 0);
}

void ControllerObject::draw_health() {
  using namespace hud_style;
  switch (global::config_hud) {
    case classic:
    case classic_advanced: return draw_bars(*this, "spr_hud_monsterhp_classic");
    case simplified:
    case abstract: return draw_bars(*this, "spr_hud_monsterhp_simple");
    case accurate: return draw_numbers();
    case hd:
    case hd_advanced: return draw_large_bars(*this);
  }
}
