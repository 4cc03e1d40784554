#pragma once

#include "level/gamelogo_object.h"
