#pragma once

#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "runtime/object_type.h"
#include "runtime/reference.h"
#include "runtime/value.h"

class Instance;

// A field whose change moves or reshapes its instance, so that the next collision query knows.
template <class T>
class Tracked {
 public:
  Tracked(Instance* owner, T value) : value_(value), owner_(owner) {}
  Tracked(const Tracked& other) : value_(other.value_), owner_(nullptr) {}  // a copy is a mere number
  Tracked& operator=(const Tracked& other) { return *this = other.value_; }
  Tracked& operator=(T value) {
    if (!(value == value_)) {
      value_ = value;
      moved();
    }
    return *this;
  }
  operator const T&() const { return value_; }
  const T& operator()() const { return value_; }

  Tracked& operator+=(T amount) { return *this = value_ + amount; }
  Tracked& operator-=(T amount) { return *this = value_ - amount; }
  Tracked& operator*=(T amount) { return *this = value_ * amount; }
  Tracked& operator/=(T amount) { return *this = value_ / amount; }

 private:
  void moved();
  T value_;
  Instance* owner_;
};

// A box in the room: real edges, the right and lower ones just outside.
struct Box {
  double left = 0, top = 0, right = 0, bottom = 0;
  bool empty() const { return !(left < right && top < bottom); }
  bool overlaps(const Box& other) const {
    return left < other.right && other.left < right && top < other.bottom && other.top < bottom;
  }
  bool contains(double x, double y) const { return x >= left && x < right && y >= top && y < bottom; }
  double width() const { return right - left; }
  double height() const { return bottom - top; }
};

// A thing in the room. Object types derive from it and override the events that they act in:
//
//   // Counts its activations and fires its target at every third.
//   class CounterEntity : public EntityObject {
//     OBJECT(CounterEntity, "ent_counter", EntityObject)
//     VARIABLE(double, e_counter_goal, 3)      // activations before it fires
//     void step() override;
//   };
//
// An instance that is destroyed is gone at once for everybody else, but its running handler ends normally
// and may still read and write its fields; the memory goes at the end of the frame.
class Instance {
 public:
  using Self = Instance;
  Instance();
  virtual ~Instance();
  Instance(const Instance&) = delete;
  Instance& operator=(const Instance&) = delete;

  static ObjectType& type();
  virtual const ObjectType& object_type() const { return type(); }

  // Where it stands and how it is drawn.
  Tracked<double> x{this, 0}, y{this, 0};
  Tracked<double> image_xscale{this, 1}, image_yscale{this, 1}, image_angle{this, 0};
  Tracked<Sprite> sprite_index{this, Sprite()};
  Tracked<Sprite> mask_index{this, Sprite()};  // another sprite's shape for collisions
  double image_index = 0;                      // the frame shown; its whole part counts
  double image_speed = 1;                      // frames a sixtieth of a second; 0 for those that animate themselves
  int image_blend = 0xffffff;
  double image_alpha = 1;
  double depth = 0;  // larger is further away
  bool visible = true;
  bool solid = false;
  bool persistent = false;  // survives room changes
  double z = 0, height = 0;

  // Built-in motion: `speed` pixels a sixtieth of a second along `direction`, slowed by `friction` in the same time.
  double direction = 0, speed = 0, friction = 0;
  double xprevious = 0, yprevious = 0;  // at the start of the frame
  double xstart = 0, ystart = 0;

  std::array<int, 12> alarms;  // frames until the alarm; -1 is off

  // Events, in the order in which a frame runs them.
  virtual void created() {}
  virtual void begin_step() {}
  virtual void alarm(int) {}
  virtual void input() {}  // keys, mouse and touch
  virtual void step() {}
  virtual void outside_room() {}  // in each frame in which it lies wholly outside
  virtual void end_step() {}
  virtual void draw();      // its own sprite
  virtual void draw_gui() {}
  // Collisions run between motion and end_step; see COLLISION.

  virtual void game_start() {}
  virtual void room_start() {}
  virtual void room_end() {}   // only while active
  virtual void game_end() {}
  virtual void destroyed() {}  // removed in play, not by remove() or the room's end
  virtual void clean_up() {}   // whenever it goes, also while switched off

  virtual void dialog_event(const Record&) {}   // a message box has closed
  virtual void system_event(const Record&) {}   // a gamepad was found or lost
  virtual void service_event(const Record&) {}  // the distribution service answers

  // Ways to go. Doing it twice is doing it once.
  void destroy();
  void remove();  // without the destroyed event
  bool gone() const { return gone_; }
  bool active() const;  // neither gone nor switched off

  std::int64_t id() const { return id_; }  // shown and logged; never used again for another

  template <class T>
  bool is() const { return object_type().is(T::type()); }
  bool is(const ObjectType& ancestor) const { return object_type().is(ancestor); }
  template <class T>
  T* as() { return is<T>() ? static_cast<T*>(this) : nullptr; }
  template <class T>
  const T* as() const { return is<T>() ? static_cast<const T*>(this) : nullptr; }

  // The shape that touches, as a box.
  Box box() const { return box_at(x, y); }
  Box box_at(double x, double y) const;
  Box largest_box() const;  // over all frames of its shape
  double sprite_width() const;   // as drawn, with its scale
  double sprite_height() const;

  // Variables by name: declared ones, built-in ones and those given to this instance alone.
  Value get(std::string_view name) const;  // undefined when there is none
  void set(std::string_view name, const Value& value);
  bool has(std::string_view name) const;
  std::vector<std::string> variable_names() const;  // without the built-in ones

  template <class T>
  static constexpr std::uint32_t handled_events();

 private:
  friend class World;
  friend class Roster;
  friend class CollisionIndex;
  template <class T>
  friend class Tracked;
  struct Extras;  // what most instances do without

  void mark_moved();

  std::int64_t id_ = 0;
  std::uint32_t place_ = 0;  // in the table of references
  std::uint32_t layer_ = 0;  // the layer that it was placed on, as long as it keeps that depth
  std::int32_t order_ = -1;  // in the roster
  std::int32_t cell_ = -1;   // in the collision index
  std::uint32_t cell_position_ = 0;
  bool gone_ = false;
  bool moved_ = false;
  std::unique_ptr<Extras> extras_;
};

template <class T>
T* Ref<T>::get() const {
  Instance* found = instance();
  return found && found->is<T>() ? static_cast<T*>(found) : nullptr;
}

template <class T>
inline void Tracked<T>::moved() {
  if (owner_ && !owner_->moved_) owner_->mark_moved();
}

namespace object_detail {
// A member function names the class that defines it, so an event counts as handled when that is not Instance.
template <class Owner, class... Arguments>
constexpr bool overridden(void (Owner::*)(Arguments...)) {
  return !std::is_same_v<Owner, Instance>;
}
}  // namespace object_detail

template <class T>
constexpr std::uint32_t Instance::handled_events() {
  using object_detail::overridden;
  const bool handled[event_count] = {
      overridden(&T::begin_step), overridden(&T::alarm),      overridden(&T::input),
      overridden(&T::step),       overridden(&T::end_step),   overridden(&T::draw),
      overridden(&T::draw_gui),   overridden(&T::room_start), overridden(&T::room_end),
      overridden(&T::game_start), overridden(&T::game_end),   overridden(&T::outside_room),
      overridden(&T::dialog_event), overridden(&T::system_event), overridden(&T::service_event),
      false};  // collisions are known from their declarations
  std::uint32_t events = 0;
  for (std::size_t i = 0; i < event_count; ++i) events |= std::uint32_t{handled[i]} << i;
  return events;
}

// Opens an object type: its class, its asset name and its parent.
#define OBJECT(Class, asset_name, Parent)                              \
 public:                                                               \
  using Self = Class;                                                  \
  using Super = Parent;                                                \
  static ObjectType& type() {                                          \
    static ObjectType type(asset_name, #Class, &Parent::type());       \
    return type;                                                       \
  }                                                                    \
  const ObjectType& object_type() const override { return type(); }    \
  static inline const ObjectRegistration object_registration_{type(), static_cast<Self*>(nullptr)};

// Declares a variable with its default, reachable by its name from maps, saves, scripts and the console.
#define VARIABLE(Type, name, ...) \
  Type name = __VA_ARGS__;        \
  static inline const VariableDeclaration name##_declared_{type(), #name, &Self::name};

// The same, but left out of saved games.
#define VARIABLE_NOT_SAVED(Type, name, ...) \
  Type name = __VA_ARGS__;                  \
  static inline const VariableDeclaration name##_declared_{type(), #name, &Self::name, false};

// Numbered variables name0, name1, … with one default.
#define VARIABLES(Type, name, count, ...)                                       \
  std::array<Type, count> name = object_detail::filled<Type, count>(__VA_ARGS__); \
  static inline const VariableDeclaration name##_declared_{type(), #name, &Self::name};

// A part of an object is a class with rules and variables of its own. Maps, saves and scripts know the variables as the
// object's.
//
//   class LevelPowers {               class ControllerObject : public Instance {
//     OBJECT_PART(LevelPowers)          OBJECT(ControllerObject, "obj_controller", Instance)
//     VARIABLE(double, quadTimer, 0)    PART(LevelPowers, powers)
#define OBJECT_PART(Class)           \
 public:                             \
  using Self = Class;                \
  static PartVariables& type() {     \
    static PartVariables variables;  \
    return variables;                \
  }
#define PART(Class, name) \
  Class name;             \
  static inline const VariableDeclaration name##_declared_{type(), &Self::name};

// A handler for the touch of any instance of the partner type, named by its asset name:
//
//   COLLISION("obj_wall", touch_wall);   // then: void DoorObject::touch_wall(Instance& wall) { … }
#define COLLISION(partner, handler)                                                             \
  template <class Own>                                                                          \
  static void handler##_called_(Instance& self, Instance& other) {                              \
    static_cast<Own&>(self).handler(other);                                                     \
  }                                                                                             \
  static inline const CollisionDeclaration handler##_declared_{type(), partner, &handler##_called_<Self>}; \
  void handler([[maybe_unused]] Instance& other)

namespace object_detail {
template <class T, std::size_t count>
std::array<T, count> filled(const T& value) {
  std::array<T, count> all;
  all.fill(value);
  return all;
}
}  // namespace object_detail
