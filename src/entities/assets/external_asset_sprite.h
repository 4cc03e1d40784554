#pragma once

#include "entities/assets/external_asset.h"
#include "runtime/draw.h"
#include "runtime/sprites.h"

// One picture that a map entity names. Besides files and the game's own pictures there are white rectangles of any
// size, ":32:8:", for the entity to tint.
class ExternalAssetSprite final : public ExternalAsset<Sprite> {
 public:
  explicit ExternalAssetSprite(const Instance& owner) : ExternalAsset(owner, folder) {}

  // How the next file is read: frames, remove_background, smooth, origin_x, origin_y.
  void setup(const sprites::FileOptions& options) { sprite_ = options; }
  void setup_nineslice(bool enabled, double left, double right, double top, double bottom);

  // Draws what is there; answers it.
  Sprite draw(double frame, double x, double y, const draw::Look& look = {}) const;
  const std::string& draw_precache(const std::string& name, std::string_view assets_folder, double frame, double x,
                                   double y, const draw::Look& look = {});

 private:
  static constexpr Folder folder{"sprites", "png", "spr_null"};
  Sprite import(EntitiesRawAssetController& files, const std::string& path) override;
  Sprite create_basic_asset(EntitiesRawAssetController& files, const std::string& name) override;

  sprites::FileOptions sprite_;
  sprites::NineSlice nineslice_{.enabled = false};
};
