#pragma once

#include <vector>

#include "save/snapshot.h"

// The map entities of a room. A record of one holds every variable that its type declares as saved.
const std::vector<SnapshotKind>& entity_kinds();

Value game_nsave_room_entities();

// Removes all map entities and makes those of the snapshot. False and errors as for the room's other instances; an
// error in a file of this build leaves the entities as they are.
bool game_nload_room_entities(const Value& snapshot, SaveOrigin origin = SaveOrigin::this_build);
