#pragma once

#include <optional>
#include <string>
#include <unordered_map>
#include <utility>
#include <vector>

#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/value.h"

// Writes an asset into a variable of an instance or a record; a path such as "voice.pain" leads into records.
void hand_asset_to(const Value& owner, std::string_view variable, const Value& asset);

// How one kind of asset is called in the reports.
struct AssetWords {
  std::string added, deleted, loading;  // "Sprite added", "Sprite deleted", "Loading sprite"
  std::string built_in = "Internal asset", held = "Asset", before_key = "; Path: ";
};

// One kind of file that the new core uses. A file is read once in a room, whoever asks; "@name" stands for what the game
// has already. What is missing or broken is looked for again the next time.
template <class Held, class Options>
class AbstractAssetManager {
 public:
  // Reports are shared by all kinds, and off unless somebody looks for a fault.
  AbstractAssetManager(const bool& show_reports, AssetWords words, Held empty_asset, Held error_asset)
      : empty_asset(std::move(empty_asset)),
        error_asset(std::move(error_asset)),
        show_reports_(show_reports),
        words_(std::move(words)) {}
  AbstractAssetManager(const AbstractAssetManager&) = delete;
  virtual ~AbstractAssetManager() = default;

  // Nothing as long as the file has yet to be read.
  virtual std::optional<Held> find_asset(const std::string& path, const std::optional<Held>& given = {}) const {
    if (given) {
      report(words_.built_in + " specified: " + path + id_text(*given));
      return given;
    }
    if (path.empty()) return empty_asset;
    if (path.front() == '@') {
      const std::optional<Held> found = built_in(path.substr(1));
      report(found ? words_.built_in + " specified: " + path + id_text(*found)
                   : "WARNING! " + words_.built_in + " not found: " + path);
      return found.value_or(error_asset);
    }
    if (!files::exists(path)) {
      report("WARNING! File not found in specified path: " + path);
      return error_asset;
    }
    return find_held(path);
  }

  Held import_asset(const std::string& path) {
    Options usual{};
    return import_asset(path, usual);
  }
  // The options tell afterwards how the file wants to be used.
  Held import_asset(const std::string& path, Options& options) {
    if (const std::optional<Held> known = find_asset(path)) {
      if (const auto held = assets_.find(path); held != assets_.end()) options = held->second.options;
      return *known;
    }
    const std::optional<Held> loaded = load(path, options);
    if (!loaded) return error_asset;
    assets_.emplace(path, Asset{*loaded, options});
    report(words_.added + ": " + path + id_text(*loaded));
    return *loaded;
  }

  // The owner gets at once what is known, and the rest at the end of the frame.
  std::optional<Held> add_asset_to_caching_queue(const std::string& path, const Value& owner, std::string variable,
                                                 const Options& options = {}, const std::optional<Held>& given = {}) {
    const std::optional<Held> known = find_asset(path, given);
    if (known)
      hand_asset_to(owner, variable, value_of(*known));
    else
      loading_queue_.push_back({owner, path, std::move(variable), options});
    return known;
  }

  void cache_assets() {
    std::vector<Wanted> queue = std::exchange(loading_queue_, {});
    int number = 0;
    for (Wanted& wanted : queue) {
      report(words_.loading + " " + std::to_string(++number) + "/" + std::to_string(queue.size()) + words_.before_key +
             wanted.path);
      hand_asset_to(wanted.owner, wanted.variable, value_of(import_asset(wanted.path, wanted.options)));
    }
  }

  virtual void clear_assets() {
    int number = 0;
    for (const auto& [path, asset] : assets_) {
      report(words_.deleted + " " + std::to_string(++number) + "/" + std::to_string(assets_.size()) + ": " + path);
      free(asset.held);
    }
    assets_.clear();
  }

  const Held empty_asset, error_asset;

 protected:
  struct Asset {
    Held held;
    Options options;
  };

  virtual std::optional<Held> load(const std::string& path, Options& options) = 0;  // nothing when it is broken
  virtual std::optional<Held> built_in(const std::string& name) const = 0;
  virtual void free(Held asset) = 0;
  virtual Value value_of(const Held& asset) const = 0;
  virtual std::string id_text(const Held& asset) const = 0;

  std::optional<Held> find_held(const std::string& path) const {
    const auto found = assets_.find(path);
    report(words_.held + (found == assets_.end() ? " not found in memory: " + path
                                                 : " found in memory: " + path + id_text(found->second.held)));
    return found == assets_.end() ? std::nullopt : std::optional(found->second.held);
  }
  void report(const std::string& text) const {
    if (show_reports_) debug::log(text);
  }

  std::unordered_map<std::string, Asset> assets_;

 private:
  struct Wanted {
    Value owner;
    std::string path, variable;
    Options options;
  };

  const bool& show_reports_;
  const AssetWords words_;
  std::vector<Wanted> loading_queue_;  // outlives rooms
};
