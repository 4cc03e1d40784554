#pragma once

#include <string_view>
#include <vector>

#include "core/position.h"
#include "runtime/instances.h"

struct Selection;

// Instances by distance or by chance. "!Any" stands for any name or tag, "" for no name and for any tag.
struct Wanted {
  const ObjectType* type;  // with all below it; null finds nothing
  std::string_view name, tag = "";
  double radius = 0;  // above 0: at most that far; below: at least
};

using Selected = std::vector<InstanceRef>;

// The n-th alone or, without `single`, the first n; of equally distant ones the newest first.
Selected instance_xth_nearest(Position from, int n, const Wanted& wanted, bool single);
Selected instance_xth_furtherest(Position from, int n, const Wanted& wanted, bool single);
Selected instance_xth_some(Position from, int n, const Wanted& wanted);  // up to n, in any order

// What an instance selects by one of the sorted methods, 1 to 5.
bool is_sorted(const Selection& selection);
Selected select_sorted(const Instance& from, const Selection& selection, const ObjectType& type, std::string_view name);

// The one that is meant where several could be: the n-th, or any of them. Null for none.
Instance* select_one(const Instance& from, Selection selection, const ObjectType& type, std::string_view name);

// All of that name, the newest first; none for "".
Selected all_named(const ObjectType& type, const std::string& name);
Instance* newest_named(const ObjectType& type, const std::string& name);  // null for none
Instance* oldest_named(const ObjectType& type, const std::string& name);

// What an instance selects in the way that it was told: by a sorted method, or all of that name.
Selected selected_by(const Instance& from, const Selection& selection, const ObjectType& type, const std::string& name);

// Whom maps aim at by name: an entity, a monster, a person or a soul. Of several the soul, and the oldest. Null for none.
Instance* somebody_named(const std::string& name);

// Letter by letter; false for instances without a name.
bool has_name(const Instance& instance, std::string_view name);
