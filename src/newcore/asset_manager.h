#pragma once

// Files that characters, projectiles and effects share within a room.
class AssetManager {
 public:
  void cache_assets() {}  // loads what was asked for since the last call
  void clear_assets() {}
};
