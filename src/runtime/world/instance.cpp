#include "runtime/instance.h"

#include <algorithm>
#include <cmath>

#include "runtime/assets/sprite_store.h"
#include "runtime/declared_variables.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/world/built_in.h"
#include "runtime/world/extras.h"
#include "runtime/world/world.h"

ObjectType& Instance::type() {
  static ObjectType type("instance", "Instance", nullptr);
  return type;
}
static const ObjectRegistration instance_registration{Instance::type(), static_cast<Instance*>(nullptr)};

Instance::Instance() { alarms.fill(-1); }
Instance::~Instance() = default;

void Instance::draw() { draw::self(*this); }

void Instance::destroy() { world().destroy(*this, true); }
void Instance::remove() { world().destroy(*this, false); }
bool Instance::active() const { return world().awake(*this); }

void Instance::mark_moved() {
  moved_ = true;
  world().moved(*this);
}

namespace {

// A box of the frame as it lies in the room, round the turned shape.
Box placed(const Instance& instance, const StoredSprite& sprite, const Box& box, double x, double y) {
  if (box.empty()) return {x, y, x, y};
  const double left = (box.left - sprite.origin_x) * instance.image_xscale;
  const double right = (box.right - sprite.origin_x) * instance.image_xscale;
  const double top = (box.top - sprite.origin_y) * instance.image_yscale;
  const double bottom = (box.bottom - sprite.origin_y) * instance.image_yscale;
  if (std::fmod(instance.image_angle, 360) == 0)
    return {x + std::min(left, right), y + std::min(top, bottom), x + std::max(left, right),
            y + std::max(top, bottom)};
  const double cosine = offset_x(1, instance.image_angle), sine = -offset_y(1, instance.image_angle);
  Box around{INFINITY, INFINITY, -INFINITY, -INFINITY};
  for (const double u : {left, right})
    for (const double v : {top, bottom}) {
      const double across = x + u * cosine + v * sine, down = y - u * sine + v * cosine;
      around = {std::min(around.left, across), std::min(around.top, down), std::max(around.right, across),
                std::max(around.bottom, down)};
    }
  return around;
}

StoredSprite* mask_of(const Instance& instance) {
  return sprite_store::find(instance.mask_index() ? instance.mask_index() : instance.sprite_index());
}

}  // namespace

Box Instance::box_at(double x, double y) const {
  StoredSprite* mask = mask_of(*this);
  return mask ? placed(*this, *mask, mask->box(image_index), x, y) : Box{x, y, x, y};
}

Box Instance::largest_box() const {
  StoredSprite* mask = mask_of(*this);
  return mask ? placed(*this, *mask, mask->largest_box(), x, y) : Box{x, y, x, y};
}

double Instance::sprite_width() const { return sprites::width(sprite_index) * image_xscale; }
double Instance::sprite_height() const { return sprites::height(sprite_index) * image_yscale; }

Instance::Extras& World::make_extras(Instance& instance) {
  if (!instance.extras_) instance.extras_ = std::make_unique<Instance::Extras>();
  return *instance.extras_;
}

Value variables::read(const Instance& instance, const DeclaredVariable& variable) {
  const void* field = reinterpret_cast<const char*>(&instance) + variable.offset;
  const auto* extras = World::extras_of(instance);
  return extras ? extras->written.read(variable.kind, field) : read_field(variable.kind, field);
}

void variables::write(Instance& instance, const DeclaredVariable& variable, const Value& value) {
  void* field = reinterpret_cast<char*>(&instance) + variable.offset;
  if (!World::extras_of(instance)) {
    write_field(variable.kind, field, value);
    if (reads_as_written(variable.kind, field, value)) return;
  }
  World::make_extras(instance).written.write(variable.kind, field, value);
}

const Record& variables::undeclared(const Instance& instance) {
  static const Record none;
  const auto* extras = World::extras_of(instance);
  return extras ? extras->own : none;
}

Value Instance::get(std::string_view name) const {
  if (const DeclaredVariable* variable = object_type().variable(name)) return variables::read(*this, *variable);
  if (const BuiltInVariable* variable = built_in_variable(name)) return variable->read(*this);
  return extras_ ? extras_->own.get(name) : Value();
}

void Instance::set(std::string_view name, const Value& value) {
  if (const DeclaredVariable* variable = object_type().variable(name)) return variables::write(*this, *variable, value);
  if (const BuiltInVariable* variable = built_in_variable(name)) {
    if (variable->write) variable->write(*this, value);
    return;
  }
  if (!extras_) extras_ = std::make_unique<Extras>();
  Value& own = extras_->own[name];
  if (!own.operation() || value.operation()) own = value;
}

bool Instance::has(std::string_view name) const {
  return object_type().variable(name) || built_in_variable(name) || (extras_ && extras_->own.has(name));
}

std::vector<std::string> Instance::variable_names() const {
  std::vector<std::string> names;
  for (const DeclaredVariable* variable : object_type().variables()) names.push_back(variable->name);
  if (extras_)
    for (const auto& [name, value] : extras_->own) names.push_back(name);
  return names;
}
