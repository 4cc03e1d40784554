#pragma once

class Instance;

// The game controller, as everybody below it knows it. It lives from the first room to the end of the program and
// stands in the middle of the view. Whoever stops a level leaves it awake: time, sound and the player's devices go on.
Instance* game_centre();  // null only before the first room

// Tells everybody where the view is now; what sleeps depends on it.
void publish_view();

// The console can remove anything, but the game can't do without this. True if it had to be made again.
bool replace_lost_game_centre(double x, double y, double depth);

bool is_export_wanted();  // in the room's first frame
bool is_picture_taken();  // of the whole level: nobody else may stop or move it meanwhile
