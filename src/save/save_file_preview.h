#pragma once

#include "ui/save_file_preview.h"
