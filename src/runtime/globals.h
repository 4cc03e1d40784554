#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/object_type.h"
#include "runtime/value.h"

// Program-wide variables. Code uses them as plain variables (global::difficulty); maps, saves, scripts and
// the console reach the same ones by name, and may add others.
//
//   GLOBAL(double, stats_time, 0)     // seconds in this level

class GlobalDeclaration {
 public:
  template <class T>
  GlobalDeclaration(const char* name, T* variable, bool writable = true) {
    declare(name, field_kind<T>(), variable, writable);
  }
  // One that is made when somebody first reads it, and whose writes are ignored.
  GlobalDeclaration(const char* name, std::function<Value()> make);

 private:
  static void declare(const char* name, FieldKind kind, void* variable, bool writable);
};

#define GLOBAL(Type, name, ...)                                 \
  namespace global {                                            \
  inline Type name = __VA_ARGS__;                               \
  inline const GlobalDeclaration name##_declared_{#name, &name}; \
  }

// One that can be read by name, but whose writes are ignored.
#define GLOBAL_READ_ONLY(Type, name, ...)                              \
  namespace global {                                                   \
  inline Type name = __VA_ARGS__;                                      \
  inline const GlobalDeclaration name##_declared_{#name, &name, false}; \
  }

namespace globals {
Value get(std::string_view name);  // undefined when there is none
void set(std::string_view name, const Value& value);
bool has(std::string_view name);
bool writable(std::string_view name);
std::vector<std::string> names();
void reset();  // every declared one to its start value; the others go
void reset(std::string_view name);
}  // namespace globals
