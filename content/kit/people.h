#pragma once
#include "figure.h"

// The people of the story, the same in every picture: built, combed and coloured as the game dresses a player who looks
// like them.
namespace kit {

// The heroine's own tones, for pictures in which she is large
inline constexpr Ramp zoz_coat{{rgb(0x2a2834), rgb(0x45434f), rgb(0x62616a), rgb(0x7c7b84), rgb(0x9c9aa0)}},
    zoz_hair{{rgb(0x08070c), rgb(0x0e0d13), rgb(0x17151d), rgb(0x25222d), rgb(0x3c3846)}};

Build person_build(bool female);
Character zoz(), abel(), claudia(), dismas(), gestas();

}  // namespace kit
