#pragma once

#include "level/score_number_object.h"
