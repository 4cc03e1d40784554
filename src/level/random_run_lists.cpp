#include "level/random_run_lists.h"

#include <algorithm>
#include <array>
#include <span>
#include <string_view>

#include "enemies/enemy_flying_object.h"
#include "level/destroy_silently.h"
#include "player/item_object.h"
#include "runtime/numbers.h"

namespace {

struct Share {
  std::string_view type;
  int times;
};

ListRef list_of(std::span<const Share> shares) {
  auto list = std::make_shared<List>();
  for (const auto& [type, times] : shares)
    list->insert(list->end(), static_cast<std::size_t>(times), Asset(AssetKind::object, asset_detail::key_of(type)));
  return list;
}

void reset(ListRef& list, int& last, const ListRef& usual) {
  list = std::make_shared<List>(*usual);
  last = static_cast<int>(list->size()) - 1;
}

// Null when a script has left nothing to draw.
const ObjectType* draw_type(const ListRef& list, int last) {
  if (!list || list->empty()) return nullptr;
  const int end = std::clamp(last, 0, static_cast<int>(list->size()) - 1);
  const Asset type = (*list)[static_cast<std::size_t>(chance::whole(0, end))].asset();
  return type.kind() == AssetKind::object ? ObjectType::numbered(type.key()) : nullptr;
}

}  // namespace

// Enough to live on, a weapon now and then, and rarely a rune.
ListRef usual_lists::items() {
  static constexpr Share shares[] = {
      {"obj_item_bandage", 6},      {"obj_item_bandage_blue", 4}, {"obj_item_bandage_black", 3},
      {"obj_item_medkit", 4},       {"obj_item_medkit_blue", 3},  {"obj_item_medkit_black", 2},
      {"obj_item_plant", 5},        {"obj_item_megahealth", 1},   {"obj_item_knife", 2},
      {"obj_item_needles", 2},      {"obj_item_wrench", 2},       {"obj_item_fireball", 3},
      {"obj_item_plasma", 3},       {"obj_item_shaft", 3},        {"obj_item_teleport", 2},
      {"obj_item_sorcery", 2},      {"obj_item_quad", 1},         {"obj_item_protection", 1},
      {"obj_item_vision", 1},       {"obj_item_nuke", 1},
  };
  return list_of(shares);
}

ListRef usual_lists::monsters() {
  static constexpr Share shares[] = {
      {"obj_monster_wandering", 8}, {"obj_monster_horror", 4},    {"obj_monster_impendent", 4},
      {"obj_monster_wraith", 2},    {"obj_monster_nightmare", 1}, {"obj_monster_exhausted", 1},
  };
  return list_of(shares);
}

ListRef usual_lists::flying_monsters() {
  static constexpr Share shares[] = {{"obj_monster_howling", 3}, {"obj_monster_flyingwraith", 2}};
  return list_of(shares);
}

void reset_all_random_run_lists() {
  using namespace global;
  reset(itemlist, itemlist_size, vanilla_itemlist);
  reset(monsterlist, monsterlist_size, vanilla_monsterlist);
  reset(monsterlistfly, monsterlistfly_size, vanilla_monsterlistfly);
}

Instance& rrun_replace_item(ItemObject& item) {
  if (item.randomrun_immunity) return item;
  const ObjectType* type = draw_type(global::itemlist, global::itemlist_size);
  if (!type) return item;
  constexpr const char* kept[] = {"e_target", "e_auto_pickup", "e_allowplayer", "e_name", "e_tag"};
  std::array<Value, std::size(kept)> values;
  std::ranges::transform(kept, values.begin(), [&](const char* name) { return item.get(name); });
  item.e_target.clear();  // it wasn't found
  item.destroyed();
  item.clean_up();
  Instance& found = turn_into(item, *type);
  for (std::size_t i = 0; i < values.size(); ++i) found.set(kept[i], values[i]);
  return found;
}

void rrun_replace_monster(EnemyObject& monster) {
  if (monster.randomrun_immunity) return;
  const ObjectType* type = monster.is<EnemyFlyingObject>()
                               ? draw_type(global::monsterlistfly, global::monsterlistfly_size)
                               : draw_type(global::monsterlist, global::monsterlist_size);
  if (!type) return;
  Instance& other = create(*type, monster.x, monster.y, monster.depth);
  for (const char* name : {"drop", "direction", "e_target"}) other.set(name, monster.get(name));
  destroy_silently(monster);
}
