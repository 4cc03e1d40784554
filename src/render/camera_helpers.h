#pragma once

// A blow of that strength rolls the level's view to a side; it straightens by itself.
void camera_damage(double amount);

// Surfaces as wide as this cover the view however it is rolled.
double camera_get_diagonal();

// At the start of a level: the view on the player, the cursor in front of them.
void set_camera_and_cursor_to_player();
