#pragma once

// Files of maps that several entities share.
class EntitiesRawAssetController {
 public:
  void clear_all_assets() {}
};
