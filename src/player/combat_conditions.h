#pragma once

// What every attack and teleport asks first.
bool combat_allowed();
bool weapon_owned();  // charges of the shaft alone are none
