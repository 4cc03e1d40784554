#include "level/controller_object.h"

void ControllerObject::show_hints() {}
