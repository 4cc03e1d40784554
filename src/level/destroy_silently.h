#pragma once

class Instance;

// Nobody has found, taken or killed it: it leaves nothing behind and sets nothing off.
void destroy_silently(Instance& thing);
