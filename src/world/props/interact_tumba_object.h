#pragma once

#include <vector>

#include "core/cursor_name.h"
#include "core/variable_notes.h"
#include "world/props/interact_usable_object.h"

// A cabinet. Used, it opens and closes again, and may drop something, once.
class InteractTumbaObject : public InteractUsableObject {
  OBJECT(InteractTumbaObject, "obj_interact_tumba", InteractUsableObject)
  CURSOR_NAME(42)
  VARIABLE(double, animation_speed, 0.5)
  VARIABLE(bool, empty, false)
  MAPS_LEAVE_OUT("empty")
  VARIABLE(bool, used, false)
  VARIABLE(double, drop_xoffset, 0)
  VARIABLE(double, drop_yoffset, 16)

  using Drops = std::vector<const char*>;
  Drops common, uncommon, rare;

  InteractTumbaObject() { interaction_type = 9; }

  void created() override;
  void interaction_start() override { used = true; }
  void step() override;

 protected:
  virtual void tumba_sound();
  bool enters(int frame) const;

 private:
  void drop_item();
  void complain();

  double image_previous_ = 666;
};

class InteractMedtumbaObject : public InteractTumbaObject {
  OBJECT(InteractMedtumbaObject, "obj_interact_medtumba", InteractTumbaObject)
  CURSOR_NAME(46)
  InteractMedtumbaObject();
  void tumba_sound() override;
};

class InteractKitchenTumba1Object : public InteractTumbaObject {
  OBJECT(InteractKitchenTumba1Object, "obj_interact_kitchenTumba1", InteractTumbaObject)
  CURSOR_NAME(52)
  InteractKitchenTumba1Object();
  void tumba_sound() override;
};

class InteractKitchenTumba2Object : public InteractKitchenTumba1Object {
  OBJECT(InteractKitchenTumba2Object, "obj_interact_kitchenTumba2", InteractKitchenTumba1Object)
  void tumba_sound() override;
};

class InteractKitchenTumba3Object : public InteractKitchenTumba1Object {
  OBJECT(InteractKitchenTumba3Object, "obj_interact_kitchenTumba3", InteractKitchenTumba1Object)
  void tumba_sound() override;
};

// A table with a drawer, in which the level's map lies until the player has it.
class InteractTableMapObject : public InteractTumbaObject {
  OBJECT(InteractTableMapObject, "obj_interact_tableMap", InteractTumbaObject)
  CURSOR_NAME(57)
  void created() override;
  void begin_step() override;
};
