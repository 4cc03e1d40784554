#pragma once

// Adds every light of the level to the picture that the scene is multiplied by. The picture's top left lies at that
// place of the room; it is the target, and blending adds.
void light_set_lightmap(double xview, double yview);
