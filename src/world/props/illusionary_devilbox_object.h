#pragma once

#include <string>

#include "core/cursor_name.h"
#include "core/hold.h"
#include "world/props/illusionary_object.h"

// A turning cube that leads out of an arcade level, at the price of all its lights. In the story it only turns.
class IllusionaryDevilboxObject : public IllusionaryObject {
  OBJECT(IllusionaryDevilboxObject, "obj_illusionary_devilbox", IllusionaryObject)
  CURSOR_NAME(164)
  VARIABLE(std::string, next_level, "")  // the room that it leads to; without one it can't be used
  VARIABLE_NOT_SAVED(bool, used, false)
  VARIABLE_NOT_SAVED(double, timer, 0)  // units until the level ends

  IllusionaryDevilboxObject() { depth_offset = 12; }

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override { hold_.give_back(); }
  void lead_out();  // unless nobody has used it

 private:
  bool is_used() const;
  void open();

  double vox_angle_ = 0;
  bool has_led_out_ = false;
  SceneHold hold_;
};
