#pragma once

#include "world/ways/trigger_autosave_object.h"
