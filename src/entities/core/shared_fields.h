#pragma once

class ObjectType;

// Fields that many entity types share are members of EntityObject. Maps, saves and scripts know them only in the types
// that take part, a group at a time:
//
//   class ActivatorEntity : public RelayEntity {
//     OBJECT(ActivatorEntity, "ent_activator", RelayEntity)
//     SHARED_FIELDS(activation, sorting, timers)
namespace shared_fields {

void target(ObjectType&);          // e_target
void delay(ObjectType&);           // e_delay
void refresh(ObjectType&);         // e_refresh
void assets_folder(ObjectType&);   // e_assets_folder
void firing(ObjectType&);          // e_target, e_delay, e_sound, e_assets_folder
void activation(ObjectType&);      // the same and e_refresh
void delay_timer(ObjectType&);     // e_timer_delay
void refresh_timer(ObjectType&);   // e_timer_refresh
void timers(ObjectType&);          // both
void falloff(ObjectType&);         // e_falloff_…
void sorting(ObjectType&);         // e_sort_…
void second_sorting(ObjectType&);  // e_second_sort_…
void output(ObjectType&);          // e_output_target, e_output_parm
void indices(ObjectType&);         // e_array_1st_dim, e_array_2nd_dim
void one_shot(ObjectType&);        // e_disable
void result(ObjectType&);          // e_temp_output; not saved
void reading(ObjectType&);         // the same and e_temp_who_grabbed

// Of entities with a picture; see picture_entity.h.
void still_picture(ObjectType&);  // e_sprite… and e_mask…
void picture(ObjectType&);        // the same and e_sprite_anim
void shadow(ObjectType&);         // e_shadow, e_shadow_bot, e_shadow_yoffset
void solidity(ObjectType&);       // e_solid_type
void drawing_depth(ObjectType&);  // e_depth
void inspector(ObjectType&);      // e_inspector

// Of those that are used and hit; see usable_entity.h.
void use(ObjectType&);      // e_toggle, e_usedistance, e_usetype
void people(ObjectType&);   // e_allowplayer, e_allowmonsters, e_allownpc
void hits(ObjectType&);     // the same, e_allowtele, e_collision, e_collied_only_ranged
void shooter(ObjectType&);  // the same and e_shooter

struct Declared {
  template <class... Groups>
  explicit Declared(ObjectType& type, Groups... groups) {
    (groups(type), ...);
  }
};

}  // namespace shared_fields

#define SHARED_FIELDS(...)                                                            \
  static inline const shared_fields::Declared shared_fields_declared_ = [] {          \
    using namespace shared_fields;                                                    \
    return Declared(type(), __VA_ARGS__);                                             \
  }();
