#pragma once

// Add a glow for everything that shines to the picture that is laid over the dark scene. The picture's top left lies at
// that place of the room; it is the target, and blending adds.
void light_set_glow(double xview, double yview);
void light_set_glow_cinema(double xview, double yview);  // with a streak across each, as a camera's lens shows them
