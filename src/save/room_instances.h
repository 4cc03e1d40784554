#pragma once

#include <vector>

#include "save/snapshot.h"

// What is in a room beside its map entities and changes in play: pickups, monsters, corpses, props, zones …
const std::vector<SnapshotKind>& instance_kinds();

Value game_nsave_room_instances();

// Removes what the room itself has placed, and makes what was saved. False when the snapshot is none or, in a file of
// another build, lacks a list; throws when it is broken.
bool game_nload_room_instances(const Value& snapshot, SaveOrigin origin = SaveOrigin::this_build);
