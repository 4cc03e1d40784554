#pragma once

#include "entities/assets/asset_path.h"
