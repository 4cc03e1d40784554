#pragma once

namespace picture {
void forget_particles();  // all systems and types
}
