#pragma once

#include <initializer_list>
#include <string>
#include <vector>

#include "runtime/object_type.h"

// Saved games bring furniture, props and other placed things back as new ones of their type. What one of them has to
// remember, its type names below its OBJECT, for the types below, too. Map entities remember whatever they declare.
//
//   VARIABLE(bool, empty, false)
//   SAVES_KEEP("empty")
#define SAVES_KEEP(...) static inline const SavesKeepDeclaration saves_keep_declared_{type(), {__VA_ARGS__}};

const std::vector<std::string>& kept_in_saves(const ObjectType& type);

class SavesKeepDeclaration {
 public:
  SavesKeepDeclaration(const ObjectType& type, std::initializer_list<const char*> variables);
};
