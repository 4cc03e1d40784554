#pragma once

#include <string>
#include <vector>

#include "entities/entity_object.h"

// Target names: how entities reach one another, and how the rest of the game sets them off.

// Activates every map entity of exactly that name; "" names nobody. For pickups, monsters, doors, souls …
void entity_target_activation(const std::string& name);

// The same with the entity's own way of finding; the targets of one that fires at once have acted before the next.
void entity_target_activation(EntityObject& entity, const std::string& name);

// Destroys what the name selects, of any type; by name alone monsters, too.
void entity_target_destroy(EntityObject& entity, const std::string& name);
