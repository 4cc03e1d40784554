#pragma once

#include "custommap/workshop/workshop_button_object.h"
