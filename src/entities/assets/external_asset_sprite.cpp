#include "entities/assets/external_asset_sprite.h"

#include "entities/assets/entities_raw_asset_controller.h"

static Sprite touching_as_a_whole(Sprite sprite) {
  sprites::set_mask(sprite, {.kind = sprites::MaskKind::full, .per_frame = true});
  return sprite;
}

void ExternalAssetSprite::setup_nineslice(bool enabled, double left, double right, double top, double bottom) {
  nineslice_ = {.left = left, .top = top, .right = right, .bottom = bottom, .enabled = enabled};
}

Sprite ExternalAssetSprite::draw(double frame, double x, double y, const draw::Look& look) const {
  if (index()) draw::sprite(index(), frame, x, y, look);
  return index();
}

const std::string& ExternalAssetSprite::draw_precache(const std::string& name, std::string_view assets_folder,
                                                      double frame, double x, double y, const draw::Look& look) {
  const std::string& in_force = cache(name, assets_folder);
  draw(frame, x, y, look);
  return in_force;
}

Sprite ExternalAssetSprite::import(EntitiesRawAssetController& files, const std::string& path) {
  const Sprite sprite = files.get_sprite(path, {sprite_, nineslice_});
  if (nineslice_.enabled) sprites::set_nine_slice(sprite, nineslice_);
  return touching_as_a_whole(sprite);
}

Sprite ExternalAssetSprite::create_basic_asset(EntitiesRawAssetController& files, const std::string& name) {
  return touching_as_a_whole(files.get_basic_sprite(name, {.base = sprite_}));
}
