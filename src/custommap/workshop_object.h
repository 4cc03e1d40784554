#pragma once

#include "core/screens.h"
#include "ui/menu/menu_host_object.h"

// The menu in which players publish their maps.
class WorkshopObject : public MenuHostObject {
  OBJECT(WorkshopObject, "obj_workshop", Instance)
};
inline const ScreenShown workshop_menu(Screen::workshop, [] { return exists<WorkshopObject>(); });
