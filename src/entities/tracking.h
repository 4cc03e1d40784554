#pragma once

#include "runtime/globals.h"

class EntityObject;

// What the player asked to see with "Track Entities": a list of [code, number, x, y, name], the newest last.
GLOBAL(ListRef, tracked_entities, std::make_shared<List>())

// Notes the activation in that list and in "entities.log", as the mode in force asks.
void track_activation(const EntityObject& entity);
