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
//
// The declaration also says whose it is:
//
//   GLOBAL                      the program's
//   GLOBAL_OF_PLAYER            a preference or the player's character: only the player changes it for good
//   GLOBAL_OF_GAME              goes into saves, and a new game begins with its start value
//   GLOBAL_OF_GAME_NOT_SAVED    only the latter; saves tell what a map has made of it
//   GLOBAL_SAVED                only the former: it is chosen before the game begins

struct GlobalTraits {
  bool writable = true;  // by name
  bool of_player = false, of_game = false, saved = false;
  int choices = 0;  // it picks one of so many, counted from 0: by name it takes no other number
};

class GlobalDeclaration {
 public:
  template <class T>
  GlobalDeclaration(const char* name, T* variable, GlobalTraits traits) {
    declare(name, field_kind<T>(), variable, traits);
  }
  // One that is made when somebody first reads it, and whose writes are ignored.
  GlobalDeclaration(const char* name, std::function<Value()> make);

 private:
  static void declare(const char* name, FieldKind kind, void* variable, GlobalTraits traits);
};

#define GLOBAL_WITH_TRAITS(traits, Type, name, ...)                                      \
  namespace global {                                                                     \
  inline Type name = __VA_ARGS__;                                                        \
  inline const GlobalDeclaration name##_declared_{#name, &name, global_traits::traits}; \
  }
#define GLOBAL(...) GLOBAL_WITH_TRAITS(of_program, __VA_ARGS__)
#define GLOBAL_READ_ONLY(...) GLOBAL_WITH_TRAITS(read_only, __VA_ARGS__)
#define GLOBAL_OF_PLAYER(...) GLOBAL_WITH_TRAITS(of_player, __VA_ARGS__)
#define GLOBAL_OF_GAME(...) GLOBAL_WITH_TRAITS(of_game, __VA_ARGS__)
#define GLOBAL_OF_GAME_NOT_SAVED(...) GLOBAL_WITH_TRAITS(of_game_not_saved, __VA_ARGS__)
#define GLOBAL_SAVED(...) GLOBAL_WITH_TRAITS(saved, __VA_ARGS__)

namespace global_traits {
inline constexpr GlobalTraits of_program{}, read_only{.writable = false}, of_player{.of_player = true},
    of_game{.of_game = true, .saved = true}, of_game_not_saved{.of_game = true}, saved{.saved = true};
}

namespace globals {
Value get(std::string_view name);  // undefined when there is none
void set(std::string_view name, const Value& value);
bool has(std::string_view name);
std::vector<std::string> names();
GlobalTraits traits(std::string_view name);  // the program's for one that nobody declared
void reset();  // every declared one to its start value; the others go
void reset(std::string_view name);
}  // namespace globals
