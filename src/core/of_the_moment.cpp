#include "core/of_the_moment.h"

#include <algorithm>
#include <vector>

namespace {

std::vector<const ObjectType*>& declared_types() {
  static std::vector<const ObjectType*> types;
  return types;
}

}  // namespace

MomentDeclaration::MomentDeclaration(const ObjectType& type) { declared_types().push_back(&type); }

bool is_of_the_moment(const ObjectType& type) {
  return std::ranges::any_of(declared_types(), [&](const ObjectType* known) { return type.is(*known); });
}
