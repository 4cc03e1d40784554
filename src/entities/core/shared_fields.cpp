#include "entities/core/shared_fields.h"

#include "entities/core/usable_entity.h"

#define SAVED(field) VariableDeclaration(type, #field, &EntityObject::field)
#define PICTURE(field) VariableDeclaration(type, #field, &PictureEntity::field)
#define USABLE(field) VariableDeclaration(type, #field, &UsableEntity::field)
#define NOT_SAVED(field) VariableDeclaration(type, #field, &EntityObject::field, false)

namespace shared_fields {

void target(ObjectType& type) { SAVED(e_target); }

void delay(ObjectType& type) { SAVED(e_delay); }
void refresh(ObjectType& type) { SAVED(e_refresh); }
void assets_folder(ObjectType& type) { SAVED(e_assets_folder); }

void firing(ObjectType& type) {
  target(type);
  delay(type);
  SAVED(e_sound);
  assets_folder(type);
}

void activation(ObjectType& type) {
  firing(type);
  refresh(type);
}

void delay_timer(ObjectType& type) { SAVED(e_timer_delay); }

void refresh_timer(ObjectType& type) { SAVED(e_timer_refresh); }

void timers(ObjectType& type) {
  delay_timer(type);
  refresh_timer(type);
}

void falloff(ObjectType& type) {
  SAVED(e_falloff_ref);
  SAVED(e_falloff_dist);
  SAVED(e_falloff_factor);
}

static void declare_selection(ObjectType& type, const std::string& prefix, Selection EntityObject::*selection) {
  VariableDeclaration(type, prefix + "_method", selection, &Selection::method);
  VariableDeclaration(type, prefix + "_tag", selection, &Selection::tag);
  VariableDeclaration(type, prefix + "_type", selection, &Selection::type);
  VariableDeclaration(type, prefix + "_position", selection, &Selection::position);
  VariableDeclaration(type, prefix + "_radius", selection, &Selection::radius);
  VariableDeclaration(type, prefix + "_ox", selection, &Selection::ox);
  VariableDeclaration(type, prefix + "_oy", selection, &Selection::oy);
}

void sorting(ObjectType& type) { declare_selection(type, "e_sort", &EntityObject::selection); }
void second_sorting(ObjectType& type) { declare_selection(type, "e_second_sort", &EntityObject::second_selection); }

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

static void declare_picture(ObjectType& type, bool moves) {
  PosedPicture::Declared(type, "e_sprite", &PictureEntity::e_sprite, moves);
  PICTURE(e_mask);
  PICTURE(e_mask_remback);
  PICTURE(e_mask_ox);
  PICTURE(e_mask_oy);
}

void still_picture(ObjectType& type) { declare_picture(type, false); }
void picture(ObjectType& type) { declare_picture(type, true); }

void shadow(ObjectType& type) {
  PICTURE(e_shadow);
  PICTURE(e_shadow_bot);
  PICTURE(e_shadow_yoffset);
}

void solidity(ObjectType& type) { PICTURE(e_solid_type); }
void drawing_depth(ObjectType& type) { PICTURE(e_depth); }
void inspector(ObjectType& type) { PICTURE(e_inspector); }

void use(ObjectType& type) {
  USABLE(e_toggle);
  USABLE(e_usedistance);
  USABLE(e_usetype);
}

void people(ObjectType& type) {
  USABLE(e_allowplayer);
  USABLE(e_allowmonsters);
  USABLE(e_allownpc);
}

void hits(ObjectType& type) {
  people(type);
  USABLE(e_allowtele);
  USABLE(e_collision);
  USABLE(e_collied_only_ranged);
}

void shooter(ObjectType& type) {
  hits(type);
  USABLE(e_shooter);
}

}  // namespace shared_fields
