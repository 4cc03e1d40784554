#include "runtime/sound/loudspeaker.h"

namespace loudspeaker {
void start() {}
void stop() {}
bool present() { return false; }
void follow(Soundscape) {}
void load(Bus, std::vector<std::string>) {}
bool loaded(Bus) { return true; }
}  // namespace loudspeaker
