#pragma once

// Makes the room from the map that was read last. False when there is none.
bool custommap_build();

// In the first frame of its room, before a saved game comes into force: the map's word on what every level begins with.
void finish_start_of_custommap();
