#pragma once

#include "entities/core/unique_id.h"
