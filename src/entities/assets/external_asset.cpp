#include "entities/assets/external_asset.h"

#include "core/message_box.h"
#include "entities/assets/asset_path.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "runtime/instance.h"

template <class Kind>
const std::string& ExternalAsset<Kind>::cache(const std::string& name, std::string_view assets_folder) {
  if (index_ && name == name_) return name_;
  name_ = name;
  asset_clear();
  index_ = find(assets_folder);
  return name_;
}

template <class Kind>
Kind ExternalAsset<Kind>::find(std::string_view assets_folder) {
  const std::string path = get_file_dir_of_asset(folder_.name, assets_folder, name_, folder_.extension);
  EntitiesRawAssetController* files = the<EntitiesRawAssetController>();
  if (files && files->brings(path)) {
    is_external_ = true;
    return import(*files, path);
  }
  if (files && name_.starts_with(':') && name_.ends_with(':')) {
    if (const Kind basic = create_basic_asset(*files, name_)) return basic;
  } else if (const Kind built_in = Kind::named(name_)) {
    return built_in;
  } else {
    report_recoverable_fault("ERROR! File \"" + path + "\" not found for " + owner_info() + ".");
  }
  name_ = folder_.blank_asset.name();
  return folder_.blank_asset;
}

template <class Kind>
std::string ExternalAsset<Kind>::owner_info() const {
  return owner_.object_type().name() + " in position: x " + text_of(owner_.xstart) + ", y " + text_of(owner_.ystart) +
         " with id: " + std::to_string(owner_.id());
}

template class ExternalAsset<Sprite>;
template class ExternalAsset<Sound>;
