#include "level/seasonal_events.h"

#include <algorithm>
#include <vector>

#include "enemies/enemy_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/monster_snowman_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/collision.h"
#include "runtime/color.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/event_gift_object.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/ways/checkbox_object.h"

namespace {

constexpr int snowmen = 6;

// These rooms tell a story that nobody disturbs.
bool knows_christmas() {
  constexpr Room never[] = {"rm_level_personalHell", "rm_level_outro"};
  constexpr Room only_in_the_arcade[] = {"rm_level_final", "rm_level_organ", "rm_level_cathedral", "rm_level_intro"};
  const auto here = [](Room room) { return room == room::current(); };
  return std::ranges::none_of(never, here) &&
         (global::gamemode_arcade || std::ranges::none_of(only_in_the_arcade, here));
}

template <class T>
void put_somewhere(double depth_offset) {
  T& thing = create<T>(chance::whole(0, static_cast<int>(room::width())),
                       chance::whole(0, static_cast<int>(room::height())), 0);
  legacy_exit_solid(thing);
  thing.depth = depth_offset - thing.y;
}

void thin_out(int limit) {
  std::vector<EnemyObject*> monsters;
  for (EnemyObject& monster : all<EnemyObject>())
    if (!monster.lantern_immunity) monsters.push_back(&monster);
  const int too_many = count<EnemyObject>() - limit;
  if (too_many <= 0) return;
  chance::shuffle(monsters);
  monsters.resize(std::min(monsters.size(), static_cast<std::size_t>(too_many)));
  for (EnemyObject* monster : monsters) monster->destroy();
}

}  // namespace

void event_christmas_start() {
  if (!knows_christmas()) return;
  put_somewhere<EventGiftObject>(0);
  for (int i = 0; i < snowmen; ++i) put_somewhere<MonsterSnowmanObject>(1);
}

void event_lanterns_start(int limit) {
  // They come for those that sleep far away, too.
  switch_on<EnemyObject>();
  switch_on<CheckboxObject>();
  thin_out(limit);
  for (EnemyObject& monster : all<EnemyObject>()) {
    if (monster.lantern_immunity) continue;
    if (collision::point<CheckboxObject>(monster.x, monster.y))
      create<MonsterLanternObject>(monster.x, monster.y, monster.depth).direction = monster.direction;
    monster.destroy();
  }
  global::level_lantern = true;
  global::level_lightmap = color::black;
  global::level_lightmap_alpha = 1;
}
