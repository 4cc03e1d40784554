#include "entities/core/shared_fields.h"

#include "entities/entity_object.h"

#define SAVED(field) VariableDeclaration(type, #field, &EntityObject::field)
#define NOT_SAVED(field) VariableDeclaration(type, #field, &EntityObject::field, false)

namespace shared_fields {

void target(ObjectType& type) { SAVED(e_target); }

void activation(ObjectType& type) {
  target(type);
  SAVED(e_delay);
  SAVED(e_refresh);
  SAVED(e_sound);
  SAVED(e_assets_folder);
}

void timers(ObjectType& type) {
  SAVED(e_timer_delay);
  SAVED(e_timer_refresh);
}

void sorting(ObjectType& type) {
  SAVED(e_sort_method);
  SAVED(e_sort_tag);
  SAVED(e_sort_type);
  SAVED(e_sort_position);
  SAVED(e_sort_radius);
  SAVED(e_sort_ox);
  SAVED(e_sort_oy);
}

void second_sorting(ObjectType& type) {
  SAVED(e_second_sort_method);
  SAVED(e_second_sort_tag);
  SAVED(e_second_sort_type);
  SAVED(e_second_sort_position);
  SAVED(e_second_sort_radius);
  SAVED(e_second_sort_ox);
  SAVED(e_second_sort_oy);
}

void output(ObjectType& type) {
  SAVED(e_output_target);
  SAVED(e_output_parm);
}

void indices(ObjectType& type) {
  SAVED(e_array_1st_dim);
  SAVED(e_array_2nd_dim);
}

void one_shot(ObjectType& type) { SAVED(e_disable); }

void result(ObjectType& type) { NOT_SAVED(e_temp_output); }

void reading(ObjectType& type) {
  result(type);
  NOT_SAVED(e_temp_who_grabbed);
}

}  // namespace shared_fields
