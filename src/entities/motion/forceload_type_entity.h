#pragma once

#include <string>

#include "core/globals_game.h"
#include "entities/entity_object.h"

// Keeps all things of a type awake, wherever they are.
class ForceloadTypeEntity : public EntityObject {
  OBJECT(ForceloadTypeEntity, "ent_forceload_type", EntityObject)
  VARIABLE(std::string, e_forceload_type, "")
  SHARED_FIELDS(one_shot)  // works for one moment only

  ForceloadTypeEntity() { e_disable = false; }

  void entity_dojob() override {
    if (!e_activated) return;
    if (const ObjectType* type = ObjectType::named(e_forceload_type)) switch_on(*type);
    if (e_disable && !global::game_freeze) e_activated = false;
  }
 protected:
  void on_activate() override {
    e_activated = !e_activated;
    entity_dojob();
  }
};
