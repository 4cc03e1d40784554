#pragma once

#include <algorithm>
#include <array>
#include <cstddef>
#include <cstdint>
#include <cstring>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

#include "runtime/asset.h"
#include "runtime/value.h"

class Instance;

// How a declared variable is kept in its object.
enum class FieldKind : std::uint8_t { real, whole, flag, text, value, list, instance, sprite, sound, room, font };

template <class T>
constexpr FieldKind field_kind() {
  if constexpr (std::is_same_v<T, double>) return FieldKind::real;
  else if constexpr (std::is_same_v<T, int>) return FieldKind::whole;
  else if constexpr (std::is_same_v<T, bool>) return FieldKind::flag;
  else if constexpr (std::is_same_v<T, std::string>) return FieldKind::text;
  else if constexpr (std::is_same_v<T, Value>) return FieldKind::value;
  else if constexpr (std::is_same_v<T, ListRef>) return FieldKind::list;
  else if constexpr (std::is_base_of_v<InstanceRef, T>) return FieldKind::instance;
  else if constexpr (std::is_same_v<T, Sprite>) return FieldKind::sprite;
  else if constexpr (std::is_same_v<T, Sound>) return FieldKind::sound;
  else if constexpr (std::is_same_v<T, Room>) return FieldKind::room;
  else {
    static_assert(std::is_same_v<T, Font>, "a variable of this type cannot be reached by name");
    return FieldKind::font;
  }
}

// Reads and writes a field of any kind; the one place where values turn into fields and back.
Value read_field(FieldKind kind, const void* field);
void write_field(FieldKind kind, void* field, const Value& value);

// A variable that maps, saves, scripts and the console reach by its name.
struct DeclaredVariable {
  std::string name;
  FieldKind kind;
  std::ptrdiff_t offset;  // within the instance
  bool saved;             // part of saved games
};

// The variables that a part brings into its object; see PART in instance.h.
using PartVariables = std::vector<DeclaredVariable>;

using CollisionHandler = void (*)(Instance& self, Instance& other);

// The events that an object type may handle. Types that leave one out cost nothing in it.
enum class Event : std::uint8_t {
  begin_step, alarm, input, step, end_step, draw, draw_gui,
  room_start, room_end, game_start, game_end, outside_room,
  dialog, system, service, collision,
};
inline constexpr std::size_t event_count = 16;

// A kind of thing in the game, with its asset name ("obj_key"), its parent, its variables by name and the
// partner types whose touch it feels. Types register themselves; see OBJECT in instance.h.
class ObjectType {
 public:
  ObjectType(const char* name, const char* class_name, ObjectType* parent);
  ObjectType(const ObjectType&) = delete;
  ObjectType& operator=(const ObjectType&) = delete;

  // Null when there is no such type.
  static const ObjectType* named(std::string_view name);
  static const ObjectType* numbered(std::uint32_t number);
  static const std::vector<const ObjectType*>& all();  // parents before their children

  const std::string& name() const { return name_; }
  const std::string& class_name() const { return class_name_; }
  const ObjectType* parent() const { return parent_; }
  std::uint32_t number() const { return asset_detail::key_of(name_); }  // the same in every build
  Asset asset() const { return Asset(AssetKind::object, number()); }

  // This type or one below `ancestor`.
  bool is(const ObjectType& ancestor) const { return first_ - ancestor.first_ <= ancestor.last_ - ancestor.first_; }

  // Its own and its parents' variables, the root's first.
  const std::vector<const DeclaredVariable*>& variables() const { return all_variables_; }
  const DeclaredVariable* variable(std::string_view name) const;

  bool handles(Event event) const { return events_ >> static_cast<int>(event) & 1; }

  struct Collision {
    const ObjectType* partner;
    CollisionHandler handler;
  };
  // For each partner type the nearest handler of the chain, the most specific partner first.
  const std::vector<Collision>& collisions() const { return collisions_; }

  // Whether some partner type is that type or above it; `type` is its place in the family tree.
  bool feels(std::uint32_t type) const { return partners_[type]; }

  Instance* construct() const { return construct_(); }

  // Whether anybody declares the touch of this type, and whether that holds for all the types below it, too.
  bool felt() const { return felt_; }
  bool family_felt() const { return family_felt_; }

  // Positions in the family tree: a type and all below it lie within [first, last].
  std::uint32_t first() const { return first_; }
  std::uint32_t last() const { return last_; }

 private:
  friend class ObjectRegistration;
  friend class VariableDeclaration;
  friend class CollisionDeclaration;
  friend struct ObjectTypes;

  std::string name_;
  std::string class_name_;
  ObjectType* parent_;
  Instance* (*construct_)() = nullptr;
  std::uint32_t events_ = 0;
  std::uint32_t first_ = 0, last_ = 0;
  std::vector<DeclaredVariable> own_variables_;
  std::vector<std::pair<const char*, CollisionHandler>> own_collisions_;
  std::vector<const DeclaredVariable*> all_variables_;
  std::vector<const DeclaredVariable*> variables_by_name_;
  std::vector<Collision> collisions_;
  std::vector<bool> partners_;
  bool felt_ = false, family_felt_ = false;
};

// What the macros of instance.h leave behind in a class: each is made once, before the program starts.

// A type with `static const ObjectType& any_variant()` only exists to be placed: what is made is one of its variants.
class ObjectRegistration {
 public:
  template <class T>
  ObjectRegistration(ObjectType& type, T*) {
    if constexpr (requires { T::any_variant(); })
      type.construct_ = []() -> Instance* { return T::any_variant().construct(); };
    else
      type.construct_ = []() -> Instance* { return new T; };
    type.events_ = T::template handled_events<T>();
  }
};

struct VariableNumbers {
  std::size_t first = 0, digits = 1;
};

class VariableDeclaration {
 public:
  template <class Owner, class T>
  VariableDeclaration(ObjectType& type, const char* name, T Owner::*member, bool saved = true) {
    declare(type, name, field_kind<T>(), offset_of(member), saved);
  }
  // Numbered variables: name0, name1, … or, from 1 with two digits, name01, name02, …
  template <class Owner, class T, std::size_t count>
  VariableDeclaration(ObjectType& type, const char* name, std::array<T, count> Owner::*member,
                      VariableNumbers numbers = {}, bool saved = true) {
    for (std::size_t i = 0; i < count; ++i)
      declare(type, name + numbered(numbers.first + i, numbers.digits), field_kind<T>(),
              offset_of(member) + static_cast<std::ptrdiff_t>(i * sizeof(T)), saved);
  }
  // A member of a part: {type(), "e_portrait_angle", &Self::portrait, &Picture::angle}.
  template <class Owner, class Part, class T>
  VariableDeclaration(ObjectType& type, std::string name, Part Owner::*part, T Part::*member) {
    declare(type, std::move(name), field_kind<T>(), offset_of(part) + offset_of(member), true);
  }
  // The same of numbered parts; "#" stands for the number.
  template <class Owner, class Part, class T, std::size_t count>
  VariableDeclaration(ObjectType& type, const char* name, std::array<Part, count> Owner::*parts, T Part::*member) {
    const std::string pattern = name;
    const std::ptrdiff_t first = offset_of(parts) + offset_of(member);
    for (std::size_t i = 0; i < count; ++i)
      declare(type, std::string(pattern).replace(pattern.find('#'), 1, std::to_string(i)), field_kind<T>(),
              first + static_cast<std::ptrdiff_t>(i * sizeof(Part)), true);
  }
  // A variable of a part itself, known to whatever has the part.
  template <class Owner, class T>
  VariableDeclaration(PartVariables& part, const char* name, T Owner::*member, bool saved = true) {
    part.push_back({name, field_kind<T>(), offset_of(member), saved});
  }
  // A member of something within the part.
  template <class Owner, class Inner, class Base, class T>
  VariableDeclaration(PartVariables& part, std::string name, Inner Owner::*inner, T Base::*member, bool saved = true) {
    part.push_back({std::move(name), field_kind<T>(), offset_of(inner) + offset_of(static_cast<T Inner::*>(member)), saved});
  }
  // Elements with names of their own; "" for one that has none.
  template <class Owner, class T, std::size_t count>
  VariableDeclaration(PartVariables& part, std::string (*name)(std::size_t), std::array<T, count> Owner::*member) {
    for (std::size_t i = 0; i < count; ++i)
      if (const std::string element = name(i); !element.empty())
        part.push_back({element, field_kind<T>(), offset_of(member) + static_cast<std::ptrdiff_t>(i * sizeof(T)), false});
  }
  template <class Owner, class Part>
  VariableDeclaration(ObjectType& type, Part Owner::*part) {
    for (const DeclaredVariable& variable : Part::type())
      declare(type, variable.name, variable.kind, offset_of(part) + variable.offset, variable.saved);
  }

 private:
  // Objects derive from Instance alone, so that a member lies at the same distance from both.
  template <class Owner, class T>
  static std::ptrdiff_t offset_of(T Owner::*member) {
    static_assert(sizeof member == sizeof(std::ptrdiff_t));
    std::ptrdiff_t offset;
    std::memcpy(&offset, &member, sizeof offset);
    return offset;
  }
  static std::string numbered(std::size_t number, std::size_t digits) {
    const std::string text = std::to_string(number);
    return std::string(digits - std::min(digits, text.size()), '0') + text;
  }
  static void declare(ObjectType& type, std::string name, FieldKind kind, std::ptrdiff_t offset, bool saved);
};

class CollisionDeclaration {
 public:
  CollisionDeclaration(ObjectType& type, const char* partner, CollisionHandler handler) {
    type.own_collisions_.emplace_back(partner, handler);
  }
};
