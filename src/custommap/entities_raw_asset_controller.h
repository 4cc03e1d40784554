#pragma once

#include "entities/assets/entities_raw_asset_controller.h"
