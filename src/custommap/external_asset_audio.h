#pragma once

#include "entities/assets/external_asset_audio.h"
