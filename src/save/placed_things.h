#pragma once

#include "runtime/value.h"

// The placed things of a room that have no list of their own in its snapshot: furniture, walls, floors, lamps, machines.
// The room makes them again. A save tells how it has changed since: "gone" lists what no longer stands where the room's
// plan puts it, "come" what stands there instead, or was brought by prefabs, spawners and the console
// (keep_in_saves in core/saved_games.h), and "changed", by its
// number in the plan (save/room_plan.h), what stands where it stood and looks or works otherwise. What is
// of the moment is in none of them (core/of_the_moment.h).

void note_placed_things();  // and all the rest of the room that was just made, before anything there acts

void write_placed_things(Record& snapshot);
void read_placed_things(const Record& snapshot);  // older files have no such lists
