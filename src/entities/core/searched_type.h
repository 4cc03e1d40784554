#pragma once

#include <string_view>

#include "entities/entity_object.h"

// The object type that e_sort_type means.

// For firing, which reaches map entities only: a word for anything else means all of them. Null, and a message that
// is always shown, for "".
const ObjectType* fired_type(const EntityObject& entity, std::string_view sort_type);

// For writing, reading and destroying. Null when there is no such type.
const ObjectType* searched_type(std::string_view sort_type);

std::string missing_type_message(const EntityObject& entity, std::string_view sort_type);
