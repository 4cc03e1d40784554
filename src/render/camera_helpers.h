#pragma once

// A blow of that strength rolls the level's view to a side; it straightens by itself.
void camera_damage(double amount);

// How far a blow rolls a view, in degrees, and to which side: 1 or -1.
struct ViewRoll {
  int side;
  double angle;
};
ViewRoll roll_of_blow(double strength);

// The left or upper edge of a view that stays within the room; a room that is smaller stands in its middle.
double view_edge(double centre, double view_size, double room_size);

// Surfaces as wide as this cover the view however it is rolled.
double camera_get_diagonal();

// At the start of a level: the view on the player, the cursor in front of them.
void set_camera_and_cursor_to_player();
