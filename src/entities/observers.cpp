#include "entities/observers.h"

void observers_act_to(int bit) { global::observer_storage |= bit; }
