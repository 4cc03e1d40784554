#pragma once

class Instance;

// Takes back the step that an instance has just made if it led through something solid or further than 64 pixels.
void delta_movement_fix(Instance& self);
