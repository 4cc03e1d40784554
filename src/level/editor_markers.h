#pragma once

// Shows or hides what only level makers see: walls, zones, triggers, lamps and spawners. Hidden ones still act.
void debug_set_visibility(bool visible);
