#pragma once

class Instance;

// Whether the player uses a thing in this frame. While it is near enough, and no wall stands between, a marker invites
// to. Call it only while the thing can be used.
bool used_by_player(const Instance& thing, double distance, int marker);

// The same also through walls and in scenes.
bool used_through_walls(const Instance& thing, double distance, int marker);
