#include "console/strong_cheats.h"

#include "enemies/monster_lantern_object.h"
#include "enemies/monster_phantom_object.h"
#include "player/globals_player.h"
#include "player/meters.h"

void kill_all_monsters() {
  switch_on<EnemyBaseObject>();
  for (EnemyObject& monster : all<EnemyObject>()) {
    if (&monster.object_type() == &MonsterPhantomObject::type())
      monster.destroy();
    else
      monster.monster_death(true);
  }
  destroy_all<MonsterLanternObject>();
}

void overfill_meters() {
  global::player_health = global::player_toxins = global::player_sanity = 666;
  revive();
}
