// The orchestra. Every player takes a pitch in Hz, how long the note is held and how hard it is
// played (0 to 1), and lets it ring out after that.
#pragma once

#include "signal.h"

namespace sound {

using Instrument = Signal (*)(Random& random, float pitch, float seconds, float strength);

// Held
Signal strings(Random&, float pitch, float seconds, float strength);
Signal trembling_strings(Random&, float pitch, float seconds, float strength);
Signal choir(Random&, float pitch, float seconds, float strength);
Signal organ(Random&, float pitch, float seconds, float strength);
Signal small_organ(Random&, float pitch, float seconds, float strength);
Signal horns(Random&, float pitch, float seconds, float strength);
Signal flute(Random&, float pitch, float seconds, float strength);
Signal wet_glass(Random&, float pitch, float seconds, float strength);
Signal drone(Random&, float pitch, float seconds, float strength);
Signal broken_machine(Random&, float pitch, float seconds, float strength);
Signal lone_voice(Random&, float pitch, float seconds, float strength);
// Struck and plucked
Signal piano(Random&, float pitch, float seconds, float strength);
Signal old_piano(Random&, float pitch, float seconds, float strength);
Signal music_box(Random&, float pitch, float seconds, float strength);
Signal bell(Random&, float pitch, float seconds, float strength);
Signal ice(Random&, float pitch, float seconds, float strength);
Signal harpsichord(Random&, float pitch, float seconds, float strength);
Signal low_pluck(Random&, float pitch, float seconds, float strength);
Signal soft_pluck(Random&, float pitch, float seconds, float strength);
// Driven by electricity
Signal bass(Random&, float pitch, float seconds, float strength);
Signal growling_bass(Random&, float pitch, float seconds, float strength);
Signal power_chord(Random&, float pitch, float seconds, float strength);
Signal square_lead(Random&, float pitch, float seconds, float strength);
// Drums, which don't mind the pitch
Signal kick(Random&, float pitch, float seconds, float strength);
Signal snare(Random&, float pitch, float seconds, float strength);
Signal hat(Random&, float pitch, float seconds, float strength);
Signal open_hat(Random&, float pitch, float seconds, float strength);
Signal tom(Random&, float pitch, float seconds, float strength);
Signal big_drum(Random&, float pitch, float seconds, float strength);
Signal heartbeat(Random&, float pitch, float seconds, float strength);
Signal anvil(Random&, float pitch, float seconds, float strength);
Signal rim(Random&, float pitch, float seconds, float strength);
Signal shaker(Random&, float pitch, float seconds, float strength);
Signal steam(Random&, float pitch, float seconds, float strength);
Signal bones(Random&, float pitch, float seconds, float strength);

}  // namespace sound
