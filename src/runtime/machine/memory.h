#pragma once

// The system hands out memory a page at a time as it is first touched. This touches enough for a large fight, so that
// the first one doesn't stutter.
void keep_memory_at_hand();
