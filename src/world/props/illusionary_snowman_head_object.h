#pragma once

#include "core/of_the_moment.h"
#include "runtime/sound.h"
#include "world/props/illusionary_object.h"

// The head of a snowman, knocked off. It slides, bounces and breaks windows.
class IllusionarySnowmanHeadObject : public IllusionaryObject {
  OBJECT(IllusionarySnowmanHeadObject, "obj_illusionary_snowmanHead", IllusionaryObject)
  OF_THE_MOMENT
  VARIABLE_NOT_SAVED(double, timer, 0)  // its age in units

  IllusionarySnowmanHeadObject() { depth_offset = 8; }

  void created() override;
  void step() override;
  void clean_up() override { emitter_.free(); }

  COLLISION("obj_world", touch_world);
  COLLISION("obj_window", touch_window);

 private:
  void bounce(const Instance& other);

  Emitter emitter_;
};
