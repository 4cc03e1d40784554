#pragma once

// Gifts and snow.
inline void event_christmas_start() {}
