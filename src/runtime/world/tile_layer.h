#pragma once

#include <memory>

#include "runtime/room.h"
#include "runtime/world/room_file.h"

std::shared_ptr<LayerPicture> bake_tiles(const RoomFile& room, const RoomFile::Layer& layer);

// The layer's background and tiles.
void draw_layer(const Layer& layer);
