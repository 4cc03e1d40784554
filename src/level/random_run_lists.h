#pragma once

// The lists of monsters and things that a random run draws from, back to their usual content.
inline void reset_all_random_run_lists() {}
