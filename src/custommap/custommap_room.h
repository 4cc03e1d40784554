#pragma once

// Makes the room from the map that was read last. False when there is none.
bool custommap_build();
