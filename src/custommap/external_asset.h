#pragma once

#include "entities/assets/external_asset.h"
