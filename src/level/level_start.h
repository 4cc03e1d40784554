#pragma once

#include <span>

class Instance;
class ObjectType;

// Makes a level of a room, in its creation code.
void begin_level();

// The two steps of it, for rooms that have something to do between them.
void read_level_settings();  // from the properties of its map
void create_all_basis();     // its controllers, the view and the cursor on the player

void wake_all_basis();                         // they never sleep, however far the view is
bool belongs_to_basis(const Instance& thing);  // every level makes its own

// Those that steer a level or lie over it, the undermost first.
std::span<const ObjectType* const> level_controllers();
