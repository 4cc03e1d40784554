#include "runtime/object_type.h"

#include <algorithm>
#include <unordered_map>

#include "runtime/error.h"
#include "runtime/instance.h"
#include "runtime/world/types.h"

namespace {

std::vector<ObjectType*>& declared_types() {
  static std::vector<ObjectType*> types;
  return types;
}

struct Register {
  std::vector<const ObjectType*> ordered;
  std::unordered_map<std::string, const ObjectType*> by_name;
  std::unordered_map<std::uint32_t, const ObjectType*> by_number;
};
Register types;

template <class Map, class Key>
const ObjectType* found_in(const Map& map, const Key& key) {
  const auto found = map.find(key);
  return found == map.end() ? nullptr : found->second;
}

int generation_of(const ObjectType* type) {
  int generation = 0;
  while ((type = type->parent())) ++generation;
  return generation;
}

}  // namespace

ObjectType::ObjectType(const char* name, const char* class_name, ObjectType* parent)
    : name_(name), class_name_(class_name), parent_(parent) {
  declared_types().push_back(this);
}

const ObjectType* ObjectType::named(std::string_view name) { return found_in(types.by_name, std::string(name)); }
const ObjectType* ObjectType::numbered(std::uint32_t number) { return found_in(types.by_number, number); }
const std::vector<const ObjectType*>& ObjectType::all() { return types.ordered; }

const DeclaredVariable* ObjectType::variable(std::string_view name) const {
  const auto found = std::lower_bound(
      variables_by_name_.begin(), variables_by_name_.end(), name,
      [](const DeclaredVariable* variable, std::string_view wanted) { return variable->name < wanted; });
  return found != variables_by_name_.end() && (*found)->name == name ? *found : nullptr;
}

void VariableDeclaration::declare(ObjectType& type, std::string name, FieldKind kind, std::ptrdiff_t offset,
                                  bool saved) {
  type.own_variables_.push_back({std::move(name), kind, offset, saved});
}

struct ObjectTypes {
  // Numbers the family tree from the root down, children by name, so that the order is the same in every build.
  static void number(ObjectType& type, const std::unordered_map<ObjectType*, std::vector<ObjectType*>>& children) {
    type.first_ = static_cast<std::uint32_t>(types.ordered.size());
    types.ordered.push_back(&type);
    inherit_variables(type);
    if (const auto own = children.find(&type); own != children.end())
      for (ObjectType* child : own->second) number(*child, children);
    type.last_ = static_cast<std::uint32_t>(types.ordered.size()) - 1;
  }

  static void inherit_variables(ObjectType& type) {
    type.all_variables_.clear();
    if (type.parent_) type.all_variables_ = type.parent_->all_variables_;
    // A child that declares a name again replaces its parent's.
    for (const DeclaredVariable& own : type.own_variables_) {
      const auto same = std::find_if(type.all_variables_.begin(), type.all_variables_.end(),
                                     [&](const DeclaredVariable* known) { return known->name == own.name; });
      if (same != type.all_variables_.end())
        *same = &own;
      else
        type.all_variables_.push_back(&own);
    }
    type.variables_by_name_ = type.all_variables_;
    std::sort(type.variables_by_name_.begin(), type.variables_by_name_.end(),
              [](const auto* a, const auto* b) { return a->name < b->name; });
  }

  static void inherit_collisions(ObjectType& type) {
    type.collisions_.clear();
    for (const ObjectType* owner = &type; owner; owner = owner->parent_)
      for (const auto& [partner_name, handler] : owner->own_collisions_) {
        const ObjectType* partner = ObjectType::named(partner_name);
        if (!partner) throw Error("ERROR! " + owner->name_ + " names an unknown type: " + partner_name);
        const bool replaced = std::any_of(type.collisions_.begin(), type.collisions_.end(),
                                          [&](const auto& known) { return known.partner == partner; });
        if (!replaced) type.collisions_.push_back({partner, handler});
      }
    std::stable_sort(type.collisions_.begin(), type.collisions_.end(), [](const auto& a, const auto& b) {
      return generation_of(a.partner) > generation_of(b.partner);
    });
    type.partners_.assign(types.ordered.size(), false);
    for (const ObjectType::Collision& collision : type.collisions_)
      for (std::uint32_t felt = collision.partner->first_; felt <= collision.partner->last_; ++felt)
        type.partners_[felt] = true;
    if (!type.collisions_.empty()) type.events_ |= 1u << static_cast<int>(Event::collision);
  }

  static void complete() {
    if (!types.ordered.empty()) return;
    std::unordered_map<ObjectType*, std::vector<ObjectType*>> children;
    for (ObjectType* type : declared_types())
      if (type->parent_) children[type->parent_].push_back(type);
    for (auto& [parent, of_parent] : children)
      std::sort(of_parent.begin(), of_parent.end(), [](const auto* a, const auto* b) { return a->name_ < b->name_; });
    number(Instance::type(), children);
    for (const ObjectType* type : types.ordered) {
      if (!types.by_name.emplace(type->name_, type).second ||
          !types.by_number.emplace(type->number(), type).second)
        throw Error("ERROR! Two object types are called " + type->name_);
    }
    for (ObjectType* type : declared_types()) inherit_collisions(*type);
    note_who_is_felt();
  }

  static void note_who_is_felt() {
    std::vector<bool> felt(types.ordered.size(), false);
    for (const ObjectType* type : types.ordered)
      for (const ObjectType::Collision& collision : type->collisions_)
        std::fill(felt.begin() + collision.partner->first_, felt.begin() + collision.partner->last_ + 1, true);
    for (ObjectType* type : declared_types()) {
      type->felt_ = felt[type->first_];
      type->family_felt_ = std::all_of(felt.begin() + type->first_, felt.begin() + type->last_ + 1,
                                       [](bool one) { return one; });
    }
  }
};

void complete_object_types() { ObjectTypes::complete(); }
