#pragma once

#include "entities/assets/raw_asset_manager.h"
