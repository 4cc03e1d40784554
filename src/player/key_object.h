#pragma once

#include "core/cursor_name.h"
#include "player/inventory_glare.h"
#include "player/pickable_object.h"
#include "runtime/sound.h"

// A key that opens doors of its colour. The player holds one of each colour; another stays on the floor until that one
// is used.
class KeyObject : public PickableObject {
  OBJECT(KeyObject, "obj_key", PickableObject)
  CURSOR_NAME(165)
  VARIABLE(int, key_color, 0xffffff)

  KeyObject() { vox_setup("vox_key"); }

  void created() override;
  void end_step() override { image_blend = key_color; }

  void pickup() override;

 protected:
  void key_get(int text);  // it is the player's; the text is an entry of extra_misc
  void refuse();
  void pickup_as(bool& held, double InventoryGlare::*cell, int text);

 private:
  PlayingSound refusal_;
};

// The keys of the story. Doors know them by their kind.
class KeySteelObject : public KeyObject {
  OBJECT(KeySteelObject, "obj_key_steel", KeyObject)

  KeySteelObject();
  void pickup() override;
};

class KeyBrassObject : public KeyObject {
  OBJECT(KeyBrassObject, "obj_key_brass", KeyObject)

  KeyBrassObject();
  void pickup() override;
};

class KeyCopperObject : public KeyObject {
  OBJECT(KeyCopperObject, "obj_key_copper", KeyObject)

  KeyCopperObject();
  void pickup() override;
};
