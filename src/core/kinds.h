#pragma once

#include "core/cursor_name.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// A type that only its name and a setting or two tell apart from its parent:
//
//   KIND(CyclerGiftBObject, "obj_cycler_giftB", CyclerObject, depth_offset = 2)
#define KIND(Class, asset_name, Parent, ...)  \
  class Class : public Parent {               \
    OBJECT(Class, asset_name, Parent)         \
    Class() { __VA_ARGS__; }                  \
  };

// The same with what the cursor calls it (core/cursor_name.h).
#define NAMED_KIND(name, Class, asset_name, Parent, ...)  \
  class Class : public Parent {                           \
    OBJECT(Class, asset_name, Parent)                     \
    CURSOR_NAME(name)                                     \
    Class() { __VA_ARGS__; }                              \
  };

// Placed where any of several kinds will do; chance decides which.
#define ANY_OF(Class, asset_name, Parent, ...)                  \
  class Class : public Parent {                                 \
    OBJECT(Class, asset_name, Parent)                           \
    static const ObjectType& any_variant() {                    \
      static constexpr const char* variants[] = {__VA_ARGS__};  \
      return *ObjectType::named(chance::choose(variants));      \
    }                                                           \
  };
