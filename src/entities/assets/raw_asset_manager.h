#pragma once

#include <string>
#include <unordered_map>

#include "runtime/dialog.h"

// One kind of file that maps bring along. A file is read once for each way of asking, whoever asks, and stays until
// the end of the level. What can't be read is remembered, too.
template <class Held, class Options>
class AbstractRawAssetManager {
 public:
  virtual ~AbstractRawAssetManager() = default;

  Held get_asset(const std::string& path, const Options& options) {
    const std::string key = path + key_of(options);
    if (const auto held = assets_container_.find(key); held != assets_container_.end()) {
      debug::log("Get from cache " + label(held->second) + " hash: \"" + key + "\"");
      return held->second;
    }
    Held asset = import(path, options);
    debug::log("Created and cached " + label(asset) + " hash: \"" + key + "\"");
    return assets_container_.emplace(key, std::move(asset)).first->second;
  }

  // One that has changed on the disk, so that it is read anew.
  void forget(const std::string& path, const Options& options) {
    const auto held = assets_container_.find(path + key_of(options));
    if (held == assets_container_.end()) return;
    free(held->second);
    assets_container_.erase(held);
  }

  virtual void clear_all() {
    const std::string count = std::to_string(assets_container_.size());
    debug::log("Deleting all stored " + plural() + " (" + count + ")");
    int number = 0;
    for (const auto& [key, asset] : assets_container_) {
      debug::log("Deleting " + label(asset) + " " + std::to_string(++number) + "/" + count + " hash: " + key);
      free(asset);
    }
    assets_container_.clear();
  }

 protected:
  virtual Held import(const std::string& path, const Options& options) = 0;
  virtual void free(const Held& asset) = 0;
  virtual std::string key_of(const Options& options) const = 0;
  virtual std::string label(const Held& asset) const = 0;  // in the log
  virtual std::string plural() const = 0;

  std::unordered_map<std::string, Held> assets_container_;
};
