#pragma once

#include <string>

#include "entities/entity_object.h"

// Target names: how entities reach one another, and how the rest of the game sets them off.

// Activates every map entity of exactly that name; "" names nobody. For pickups, monsters, doors, souls …
void entity_target_activation(const std::string& name);

// The same with the entity's own way of finding; the targets of one that fires at once have acted before the next.
void entity_target_activation(EntityObject& entity, const std::string& name);

// Destroys what the name selects, of any type; by name alone monsters, too.
void entity_target_destroy(EntityObject& entity, std::string name);

// In pixels, from its place to the nearest point of the other's box or, `between_places`, to its place. Asking for
// somebody who isn't there is an error.
double distance_from_here_to_object(const Instance& here, const Instance* target, bool between_places = false);
double distance_from_here_to_object(const Instance& here, const ObjectType& target, bool between_places = false);
