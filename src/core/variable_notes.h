#pragma once

#include <initializer_list>
#include <string_view>

class ObjectType;

// What a type notes of some of its variables:
//
//   class RotatingEntity : public PictureEntity {
//     OBJECT(RotatingEntity, "ent_rotating", PictureEntity)
//     SAVES_MAY_LACK("e_target")
//
// It holds for the types below, too. One name stands for all that differ from it by their number only.

// Saves of this version may lack it: it was left out at first, or the file was written by hand. It keeps the value that
// the creation gave it; any other that is missing breaks the save.
#define SAVES_MAY_LACK(...) VARIABLE_NOTE(saves_may_lack, __VA_ARGS__)

// A running level that becomes a map leaves it behind: it tells of the moment, or the type sets it anyway.
#define MAPS_LEAVE_OUT(...) VARIABLE_NOTE(maps_leave_out, __VA_ARGS__)

#define VARIABLE_NOTE(note, ...) \
  static inline const variable_notes::Declared note##_declared_{variable_notes::note, type(), {__VA_ARGS__}};

namespace variable_notes {

enum Note { saves_may_lack, maps_leave_out, count };

struct Declared {
  Declared(Note note, const ObjectType& type, std::initializer_list<const char*> names);
};

bool is_noted(Note note, const ObjectType& type, std::string_view variable);

}  // namespace variable_notes
