#pragma once

// What a level asks of its pause (ui/pause_object.h).
bool pause_just_ended();  // the press that ended it is spent
void forbid_pause();      // nothing interrupts the level any more
