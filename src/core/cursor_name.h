#pragma once

#include "runtime/instance.h"

// What the cursor calls a thing: the number of its name in the tables of text/inspector.h. A type says it below its
// OBJECT, as a number or as an expression of its members; one that doesn't takes after its parent.
//
//   CURSOR_NAME(42)
//   CURSOR_NAME(soul_term ? 23 : nameless)
#define CURSOR_NAME(...)                                             \
  int cursor_name() const { return __VA_ARGS__; }                    \
  static int asked_for_cursor_name_(const Instance& thing) {         \
    return static_cast<const Self&>(thing).cursor_name();            \
  }                                                                  \
  static inline const CursorNameDeclaration cursor_name_declared_{type(), &asked_for_cursor_name_};

inline constexpr int nameless = -1;            // the cursor passes over it
inline constexpr int named_by_e_inspector = 0;

int cursor_name_of(const Instance& thing);

class CursorNameDeclaration {
 public:
  CursorNameDeclaration(const ObjectType& type, int (*name)(const Instance&));
};
