#pragma once

#include "render/mobile_hint.h"
