#pragma once

#include "ui/save_menu_object.h"
