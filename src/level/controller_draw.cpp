#include "level/controller_object.h"

void ControllerObject::draw() { interactions.clear(); }
