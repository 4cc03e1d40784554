#pragma once

#include <functional>

#include "render/prop_light.h"
#include "runtime/draw.h"
#include "runtime/instances.h"

// The words in which the tables of lights, glares and shadows tell what shines. What shines belongs to every corner of
// the game, so kinds and fields go by their names; a unit test finds those that the game lacks.

// Hears the names of a table: a kind, and a field that it must have, or null.
using NameListener = std::function<void(const char* kind, const char* field)>;

// A picture that lies somewhere in the room. What is drawn into it comes to its place in the room.
struct RoomLayer {
  double left, top;
  void sprite(Sprite sprite, double frame, double x, double y, const draw::Look& look) const {
    draw::sprite(sprite, frame, x - left, y - top, look);
  }
};

// A number: fixed, anew by chance each time it is asked for, or that of a field.
class Amount {
 public:
  constexpr Amount(double fixed) : low_(fixed), high_(fixed) {}
  constexpr Amount(int fixed) : Amount(double(fixed)) {}
  constexpr Amount(double low, double high) : low_(low), high_(high) {}
  constexpr Amount(const char* field, double factor = 1) : field_(field), low_(factor), high_(factor) {}
  double of(const Instance& instance) const;
  constexpr double most() const { return high_; }  // of a number that is no field's
  constexpr const char* field() const { return field_; }

 private:
  const char* field_ = nullptr;
  double low_, high_;
};

// A colour: fixed, that of a field or an element of a list, or that of the bulb or flame.
class Tint {
 public:
  constexpr Tint(Color fixed) : fixed_(fixed) {}
  constexpr Tint(const char* field, int element = -1) : field_(field), element_(element) {}
  constexpr Tint(Color PropLight::*own) : own_(own) {}
  constexpr Tint(Color (*rule)(const Instance&)) : rule_(rule) {}
  Color of(const Instance& instance) const;
  constexpr const char* field() const { return field_; }

 private:
  Color fixed_ = color::white;
  const char* field_ = nullptr;
  int element_ = -1;
  Color PropLight::*own_ = nullptr;
  Color (*rule_)(const Instance&) = nullptr;
};

// A place: so far beside the instance, where its bulb or flame is, or where two fields tell.
class Place {
 public:
  constexpr Place(double right = 0, double down = 0) : right_(right), down_(down) {}
  constexpr Place(const char* x_field, const char* y_field) : x_field_(x_field), y_field_(y_field) {}
  static constexpr Place bulb() {
    Place place;
    place.at_bulb_ = true;
    return place;
  }
  draw::Corner of(const Instance& instance) const;
  constexpr const char* x_field() const { return x_field_; }
  constexpr const char* y_field() const { return y_field_; }

 private:
  double right_ = 0, down_ = 0;
  const char *x_field_ = nullptr, *y_field_ = nullptr;
  bool at_bulb_ = false;
};

using Condition = bool (*)(const Instance&);

// The conditions that several tables share.
namespace shines {
bool always(const Instance&);
bool intact(const Instance& prop);       // its bulb or flame
bool broken(const Instance& prop);
bool breaking(const Instance& prop);     // the bulb bursts at this moment
bool switched_on(const Instance& lamp);  // and intact
bool lamp(const Instance& lamp);         // a placed lamp: dark on lantern levels, unless immune
bool locked(const Instance& door);
bool open(const Instance& fridge);
bool fireplace(const Instance& fireplace);  // it burns
bool blown(const Instance& explosives);
bool scary(const Instance& picture);     // its eyes glow
bool eye(const Instance& horror);        // of a monster with one eye, as far as the player sees its face
bool attacking(const Instance& monster);
bool right_eye(const Instance& monster);  // as the monster faces
bool left_eye(const Instance& monster);
bool both_eyes(const Instance& monster);
}  // namespace shines

Color devilbox_color(const Instance& devilbox);

// The position lies in the view or up to 64 pixels beside it.
bool near_view(const Instance& instance);

// Calls `shine` for every instance of a kind, kinds below it included.
template <class Shine>
void for_each_of_kind(const char* name, Shine shine) {
  const ObjectType* type = ObjectType::named(name);
  if (!type) return;
  for (const Instance& instance : all(*type)) shine(instance);
}
