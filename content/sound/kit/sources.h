// Where sounds begin: waves, noise, plucked strings and things that are struck.
#pragma once

#include "signal.h"

namespace sound {

Signal sine(float seconds, const Curve& pitch);
Signal saw(float seconds, const Curve& pitch);
Signal pulse(float seconds, const Curve& pitch, float width = 0.5f);
// One wave that bends another: glass, bells, old electronics.
Signal bent_sine(float seconds, const Curve& pitch, float ratio, const Curve& depth);

Signal noise(Random& random, float seconds);
// Deep noise, as of wind, fire and distant ground.
Signal rumble(Random& random, float seconds);
// Single ticks at random moments, each with its own strength.
Signal ticks(Random& random, float seconds, float per_second);

Signal string(Random& random, float seconds, float pitch, float brightness, float ring);

// What a thing sounds like when it is struck: the lowest of its modes, how far they
// spread, how long the lowest rings and how much sooner the high ones die.
struct Material {
  float pitch;
  int modes;
  float spread;
  float ring;
  float damping;
};

inline constexpr Material wood{190, 14, 9.f, 0.12f, 0.9f};
inline constexpr Material board{95, 18, 16.f, 0.2f, 0.8f};
inline constexpr Material stone{240, 16, 14.f, 0.06f, 0.5f};
inline constexpr Material tile{900, 12, 7.f, 0.05f, 0.5f};
inline constexpr Material glass{1900, 16, 5.5f, 0.35f, 0.5f};
inline constexpr Material crystal{1300, 14, 7.f, 1.2f, 0.6f};
inline constexpr Material iron{330, 26, 17.f, 0.9f, 0.6f};
inline constexpr Material steel{820, 20, 10.f, 0.5f, 0.5f};
inline constexpr Material tin{420, 22, 15.f, 0.18f, 0.35f};
inline constexpr Material bone{620, 9, 6.f, 0.05f, 0.7f};

// Hard blows wake the high modes, soft ones only the low.
Signal struck(Random& random, const Material& material, float hardness, float pitch = 1.f);
// The thing sings along with a sound that is led through it.
Signal through(const Signal& sound, Random& random, const Material& material, float pitch = 1.f);
// Many small blows on pieces of the same material, dense at first: something breaks.
Signal shards(Random& random, const Material& material, int pieces, float seconds, float pitch = 1.f);
// Soft, wet and heavy: flesh, slime, mud.
Signal squelch(Random& random, float seconds, float pitch, float wetness);
// A dull body falls or is hit.
Signal thud(float pitch, float seconds, float drop = 2.5f);
// The same from the deep, with the overtones by which a small loudspeaker knows it.
Signal boom(float pitch, float seconds, float drop = 2.5f);
// Air that a moving thing pushes aside.
Signal whoosh(Random& random, float seconds, float from, float to, float peak_at = 0.5f);
// Drops and bubbles.
Signal drop(Random& random, float pitch);

}  // namespace sound
