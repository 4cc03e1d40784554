#pragma once

#include "core/cursor_name.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// A kind of decor that only its picture and a setting or two tell apart from its parent:
//
//   DECOR(CyclerGiftBObject, "obj_cycler_giftB", CyclerObject, depth_offset = 2)
#define DECOR(Class, asset_name, Parent, ...)  \
  class Class : public Parent {                \
    OBJECT(Class, asset_name, Parent)          \
    Class() { __VA_ARGS__; }                   \
  };

// The same with what the cursor calls it (core/cursor_name.h).
#define NAMED_DECOR(name, Class, asset_name, Parent, ...)  \
  class Class : public Parent {                            \
    OBJECT(Class, asset_name, Parent)                      \
    CURSOR_NAME(name)                                      \
    Class() { __VA_ARGS__; }                               \
  };

// Placed where any of several kinds will do; chance decides which.
#define ANY_OF(Class, asset_name, Parent, ...)                                             \
  class Class : public Parent {                                                            \
    OBJECT(Class, asset_name, Parent)                                                      \
    static const ObjectType& any_variant() {                                               \
      static constexpr const char* variants[] = {__VA_ARGS__};                             \
      return *ObjectType::named(chance::choose(variants));                                 \
    }                                                                                      \
  };

// Small things on furniture are drawn just in front of it, for every kind that is named here as a collision partner.
inline void stand_on(Instance& thing, const Instance& furniture) { thing.depth = furniture.depth - 1; }
