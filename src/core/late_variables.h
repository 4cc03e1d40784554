#pragma once

#include <initializer_list>
#include <string_view>

class ObjectType;

// Saves of this version may lack a variable: it was left out at first, or the file was written by hand. A type names
// such ones, and they keep the value that the creation gave them; any other that is missing breaks the save.
//
//   class RotatingEntity : public PictureEntity {
//     OBJECT(RotatingEntity, "ent_rotating", PictureEntity)
//     SAVES_MAY_LACK("e_target")
//
// One name stands for all that differ from it by their number only.
#define SAVES_MAY_LACK(...) \
  static inline const late_variables::Declared late_variables_declared_{type(), {__VA_ARGS__}};

namespace late_variables {

struct Declared {
  Declared(const ObjectType& type, std::initializer_list<std::string_view> names);
};

bool may_lack(const ObjectType& type, std::string_view name);

}  // namespace late_variables
