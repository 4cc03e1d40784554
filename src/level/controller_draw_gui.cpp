#include "level/controller_object.h"

void ControllerObject::draw_gui() {
  overlay_wounds.draw();
  overlay_toxins.draw();
  agony_wounds.draw();
  agony_toxins.draw();
}
