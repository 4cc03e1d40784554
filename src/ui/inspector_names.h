#pragma once

#include "level/inspector_names.h"
