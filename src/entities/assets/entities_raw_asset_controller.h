#pragma once

#include <cstdint>
#include <set>
#include <string>
#include <unordered_map>

#include "core/the_only.h"
#include "entities/assets/raw_asset_manager.h"
#include "runtime/sprites.h"
#include "runtime/value.h"

// How a picture is asked for.
struct RawSpriteOptions {
  sprites::FileOptions base;
  sprites::NineSlice nineslice{.enabled = false};
};
struct NoOptions {};

class RawSpriteManager : public AbstractRawAssetManager<Sprite, RawSpriteOptions> {
 protected:
  Sprite import(const std::string& path, const RawSpriteOptions& options) override;
  void free(const Sprite& sprite) override { sprites::free(sprite); }
  std::string key_of(const RawSpriteOptions& options) const override;
  std::string label(const Sprite& sprite) const override;
  std::string plural() const override { return "sprites"; }
};

// White rectangles, named by their size: ":32:8:".
class RawBasicSpriteManager : public RawSpriteManager {
 protected:
  Sprite import(const std::string& name, const RawSpriteOptions& options) override;
  std::string plural() const override { return "basic sprites"; }
};

class RawAudioManager : public AbstractRawAssetManager<Sound, NoOptions> {
 protected:
  Sound import(const std::string& path, const NoOptions&) override;
  void free(const Sound& sound) override;
  std::string key_of(const NoOptions&) const override { return ""; }
  std::string label(const Sound& sound) const override;
  std::string plural() const override { return "sounds"; }
};

// A file that is no JSON is an Error for the caller, and isn't remembered.
class RawJsonManager : public AbstractRawAssetManager<Value, NoOptions> {
 public:
  void clear_all() override;

 protected:
  Value import(const std::string& path, const NoOptions&) override;
  void free(const Value&) override {}
  std::string key_of(const NoOptions&) const override { return ""; }
  std::string label(const Value&) const override { return "JSON"; }
  std::string plural() const override { return "JSONs"; }
};

// The files of maps that entities share. They belong to it: whoever asked for one only borrows it, until the end of the
// level. The game controller owns the one instance.
class EntitiesRawAssetController : public TheOnly<EntitiesRawAssetController> {
 public:
  Sprite get_sprite(const std::string& path, const RawSpriteOptions& options = {}) {
    return sprite_manager_.get_asset(path, options);
  }
  Sprite get_basic_sprite(const std::string& name, const RawSpriteOptions& options = {}) {
    return basic_sprite_manager_.get_asset(name, options);
  }
  Sound get_audio(const std::string& path) { return audio_manager_.get_asset(path, {}); }
  Value get_json(const std::string& path) { return json_manager_.get_asset(path, {}); }
  void forget_json(const std::string& path) { json_manager_.forget(path, {}); }  // it was written anew
  void report_missing(const std::string& path);  // once, however often somebody asks for it
  bool brings(const std::string& path);  // it is a file beside the game's own; the disk is asked once for each name
  void clear_all_assets();

 private:
  RawSpriteManager sprite_manager_;
  RawBasicSpriteManager basic_sprite_manager_;
  RawAudioManager audio_manager_;
  RawJsonManager json_manager_;
  std::set<std::string> reported_;
  std::unordered_map<std::string, bool> brought_;
  std::uint64_t changes_ = 0;  // of files when that was true
};
