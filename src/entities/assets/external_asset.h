#pragma once

#include <string>
#include <string_view>

#include "runtime/asset.h"

class Instance;
class EntitiesRawAssetController;

// A picture or a sound that a map entity names in its properties: a file that the map brings along, or else one of the
// game's own. It is looked up when the name changes, so that asking in every frame costs a comparison.
template <class Kind>
class ExternalAsset {
 public:
  ExternalAsset(const ExternalAsset&) = delete;
  ExternalAsset& operator=(const ExternalAsset&) = delete;

  // Answers the name in force. A missing file is reported and turns into a blank asset; the caller keeps the answer
  // in its property, or the report comes again.
  const std::string& cache(const std::string& name, std::string_view assets_folder);

  const std::string& name() const { return name_; }  // in force
  Kind index() const { return index_; }              // none before the first look and when the file is damaged
  bool is_external() const { return is_external_; }  // a file of the map

 protected:
  struct Folder {
    const char *name, *extension;
    Kind blank_asset;
  };
  ExternalAsset(const Instance& owner, const Folder& folder) : owner_(owner), folder_(folder) {}
  ~ExternalAsset() = default;

  // Both borrow from the files that all entities share.
  virtual Kind import(EntitiesRawAssetController& files, const std::string& path) = 0;
  virtual Kind create_basic_asset(EntitiesRawAssetController& files, const std::string& name) = 0;
  virtual void asset_clear() {
    index_ = {};
    is_external_ = false;
  }

  std::string owner_info() const;  // for messages: who it is, and where it came into the room

 private:
  Kind find(std::string_view assets_folder);

  const Instance& owner_;
  const Folder& folder_;
  std::string name_;
  Kind index_;
  bool is_external_ = false;
};
