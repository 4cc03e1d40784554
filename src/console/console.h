#pragma once

#include "core/console.h"
