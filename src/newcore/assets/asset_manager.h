#pragma once

#include "newcore/assets/asset_kinds.h"

// Files that characters, projectiles and effects share within a room: a path in, an asset out. What is missing shows as
// the game's error picture, sounds as its error sound, and reads as an empty record.
class AssetManager {
 public:
  Sprite import_sprite(const std::string& path) { return sprite_manager.import_asset(path); }
  Sprite import_sprite(const std::string& path, SpriteOptions& options) { return sprite_manager.import_asset(path, options); }
  Sprite import_mask(MaskDescription mask) { return mask_manager.import_asset(mask_manager.key_of(mask), mask); }
  Sound import_audio(const std::string& path) { return audio_manager.import_asset(path); }
  RecordRef import_json(const std::string& path) { return json_manager.import_asset(path); }
  ParticleType import_particle(const std::string& path) { return patricle_manager.import_asset(path); }

  // Into a variable of the owner, an instance or a record, by the end of the frame.
  void add_sprite_to_caching_queue(const std::string& path, const Value& owner, const std::string& variable,
                                   const SpriteOptions& options = {}, const std::optional<Sprite>& given = {}) {
    sprite_manager.add_asset_to_caching_queue(path, owner, variable, options, given);
  }
  void add_mask_to_caching_queue(const MaskDescription& mask, const Value& owner, const std::string& variable) {
    mask_manager.add_asset_to_caching_queue(mask_manager.key_of(mask), owner, variable, mask);
  }
  void add_audio_to_caching_queue(const std::string& path, const Value& owner, const std::string& variable,
                                  const std::optional<Sound>& given = {}) {
    audio_manager.add_asset_to_caching_queue(path, owner, variable, {}, given);
  }
  void add_json_to_caching_queue(const std::string& path, const Value& owner, const std::string& variable,
                                 const std::optional<RecordRef>& given = {}) {
    json_manager.add_asset_to_caching_queue(path, owner, variable, {}, given);
  }
  void add_particle_to_caching_queue(const std::string& path, const Value& owner, const std::string& variable,
                                     const std::optional<ParticleType>& given = {}) {
    patricle_manager.add_asset_to_caching_queue(path, owner, variable, {}, given);
  }

  void cache_assets();  // loads what was asked for since the last call
  void clear_assets();
  void enable_reports() { show_reports_ = true; }
  void disable_reports() { show_reports_ = false; }

 private:
  bool show_reports_ = false;

 public:
  JSONAssetManager json_manager{show_reports_};
  SpriteAssetManager sprite_manager{show_reports_, json_manager};
  MaskAssetManager mask_manager{show_reports_};
  AudioAssetManager audio_manager{show_reports_};
  ParticleAssetManager patricle_manager{show_reports_, json_manager};
};
