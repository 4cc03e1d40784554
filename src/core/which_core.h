#pragma once

// Which of the two cores this frame belongs to. The player may choose the other one in the middle of a frame: it begins
// with the next frame, or with the room that comes before.
bool in_new_core();
void choose_core();
