#pragma once

// Switches the flashlight by the player's own hand, if it is free to do so.
void toggle_flashlight();
