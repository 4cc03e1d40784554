#pragma once

#include "runtime/object_type.h"

// What a map can hold is placed in a room to stay, and saved games bring it back. Shots, sparks, explosions and the like
// only last a moment, whoever makes them. Their type says so below its OBJECT, and it holds for the types below, too:
//
//   class FireworkObject : public Instance {
//     OBJECT(FireworkObject, "obj_firework", Instance)
//     OF_THE_MOMENT
#define OF_THE_MOMENT static inline const MomentDeclaration of_the_moment_declared_{type()};

bool is_of_the_moment(const ObjectType& type);

class MomentDeclaration {
 public:
  explicit MomentDeclaration(const ObjectType& type);
};
