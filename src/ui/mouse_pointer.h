#pragma once

// The arrow over menus, where clicks count, unless the player holds a gamepad.
void draw_mouse_pointer();
