#pragma once

void forbid_pause();  // nothing interrupts the level any more (ui/pause_object.h)
