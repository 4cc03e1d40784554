#pragma once

#include "render/light_sources.h"

inline constexpr Color vision_blue = 0xd24b4b;  // of the rune

// Lights of other forms than a round pool, for the table of what shines (light_kinds.h).

void point_light(const RoomLayer& layer, double x, double y, double size, Color tint, double alpha);  // the round pool

void custom_light(const Instance& light, const RoomLayer& layer);
void sweeping_beam(const Instance& light, const RoomLayer& layer);
void own_picture(const Instance& spotlight, const RoomLayer& layer);
void onto_the_hearth(const Instance& fireplace, const RoomLayer& layer);
void lantern_beam(const Instance& lantern, const RoomLayer& layer);
void stove(const Instance& stove, const RoomLayer& layer);
void fairy_lights(const Instance& tree, const RoomLayer& layer);
