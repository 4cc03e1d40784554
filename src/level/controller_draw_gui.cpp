#include "level/controller_object.h"

void ControllerObject::draw_gui() {}
