#pragma once

#include "core/globals_game.h"
#include "entities/entity_object.h"

// Keeps what lies within its rectangle awake, however far the player is.
class ForceloadAreaEntity : public EntityObject {
  OBJECT(ForceloadAreaEntity, "ent_forceload_area", EntityObject)
  SHARED_FIELDS(one_shot)  // works for one moment only

  ForceloadAreaEntity() {
    e_activated = true;
    e_disable = false;
  }

  void wake_area() { switch_on(area()); }

  void step() override {
    if (!global::game_freeze && e_disable) e_activated = false;
  }

  void draw() override {
    depth = -y - 500;  // its marker lies over what stands in it
    Super::draw();
  }

 protected:
  void on_activate() override {
    e_activated = !e_activated;
    if (!e_activated) return;
    wake_area();
    if (e_disable) e_activated = false;
  }
};
