#pragma once

#include "runtime/asset.h"
#include "runtime/particles.h"

namespace picture {

// The built-in shapes, white and 64 pixels wide; the pixel is a pixel.
Sprite particle_shape(ParticleShape shape);
void forget_particle_shapes();

}  // namespace picture
