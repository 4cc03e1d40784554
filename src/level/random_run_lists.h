#pragma once

#include "runtime/globals.h"

class EnemyObject;
class Instance;
class ItemObject;

// A random run exchanges each monster and each pickup of a level for one drawn from these lists of object types. A type
// that stands there twice comes twice as often. Scripts and the console may change them.
namespace usual_lists {
ListRef items();
ListRef monsters();
ListRef flying_monsters();
}  // namespace usual_lists

GLOBAL(ListRef, itemlist, usual_lists::items())
GLOBAL(ListRef, monsterlist, usual_lists::monsters())
GLOBAL(ListRef, monsterlistfly, usual_lists::flying_monsters())
// The last index of each; whoever changes a list changes it, too.
GLOBAL(int, itemlist_size, static_cast<int>(itemlist->size()) - 1)
GLOBAL(int, monsterlist_size, static_cast<int>(monsterlist->size()) - 1)
GLOBAL(int, monsterlistfly_size, static_cast<int>(monsterlistfly->size()) - 1)
GLOBAL_READ_ONLY(ListRef, vanilla_itemlist, usual_lists::items())
GLOBAL_READ_ONLY(ListRef, vanilla_monsterlist, usual_lists::monsters())
GLOBAL_READ_ONLY(ListRef, vanilla_monsterlistfly, usual_lists::flying_monsters())

void reset_all_random_run_lists();  // to their usual content

// What waits for the old one waits for the new one: a secret for its pickup, a door for a death. Whoever gets one of
// these into their hands leaves it alone if it is immune.
Instance& rrun_replace_item(ItemObject& item);  // what lies there now; it stays the same instance to all that know it
void rrun_replace_monster(EnemyObject& monster);
