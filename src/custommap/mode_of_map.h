#pragma once

#include "runtime/instance.h"

// Custom maps are played in the arcade. A level that becomes one shows there what it shows now: the things of the other
// mode stay away, and the rest tells of no mode any more.
bool exists_in_this_mode(const Instance& thing);
void forget_modes(List& properties);  // as they are written for a thing, or for a container of things
