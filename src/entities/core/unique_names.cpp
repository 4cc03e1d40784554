#include "entities/core/instance_selectors.h"
#include "entities/core/programming.h"
#include "entities/core/searched_type.h"
#include "entities/core/unique_id.h"

namespace {

void make_unique(Instance& entity) {
  for (const std::string& variable : entity.variable_names()) {
    const Value value = entity.get(variable);
    if (value.is_text() && value.as_text().find(unique_id_placeholder) != std::string::npos)
      entity.set(variable, with_last_unique_id(value.as_text()));
  }
}

}  // namespace

void entity_target_make_unique(EntityObject& entity, const std::string& name) {
  const Selection& selection = entity.second_selection;
  const ObjectType* type = fired_type(entity, selection.type);
  if (!type) return;
  for (const InstanceRef& selected : selected_by(entity, selection, *type, name)) make_unique(*selected.instance());
}
