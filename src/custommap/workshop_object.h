#pragma once

#include "custommap/workshop/workshop_object.h"
