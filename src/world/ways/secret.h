#pragma once

#include "runtime/instance.h"

// Secret places count for the level's goal from their creation on.
void secret_comes();

// The player has found it: that counts, is rewarded, and the place is no more.
void secret_found(Instance& secret);

// One that leaves the level unfound no longer counts. The end of the room is no such case.
void secret_leaves(bool found);
