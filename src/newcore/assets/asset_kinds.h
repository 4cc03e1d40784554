#pragma once

#include <variant>

#include "newcore/assets/abstract_asset_manager.h"
#include "runtime/particles.h"
#include "runtime/sprites.h"

// The kinds of files that the new core uses, and how each is read.

using NoAssetOptions = std::monostate;

// The shape that touches, as files tell it: the right and lower edges are the last pixels within.
struct MaskDescription {
  double left = 0, top = 0, right = 0, bottom = 0;
  enum Kind { precise, rectangle, ellipse, diamond };
  int kind = rectangle;
  double tolerance = 0;
};

// How fast a sprite's frames follow each other, for whoever shows it.
struct SpriteAnimation {
  double speed = 8;
  bool per_game_frame = false;  // or else frames a second
};

struct SpriteOptions {
  sprites::FileOptions parameters;
  sprites::NineSlice nineslice{.enabled = false};
  SpriteAnimation animation;
  struct {
    bool separate_masks = false;
    enum Mode { automatic, full, manual };
    int mode = full;
    MaskDescription shape;
  } bbox;
};

class JSONAssetManager : public AbstractAssetManager<RecordRef, NoAssetOptions> {
 public:
  explicit JSONAssetManager(const bool& show_reports);
  void clear_assets() override;

 protected:
  std::optional<RecordRef> load(const std::string& path, NoAssetOptions&) override;
  std::optional<RecordRef> built_in(const std::string& name) const override;  // one that was read before
  void free(RecordRef) override {}
  Value value_of(const RecordRef& record) const override { return record; }
  std::string id_text(const RecordRef&) const override { return ""; }
};

// From a picture, or from a JSON file that tells how to use one.
class SpriteAssetManager : public AbstractAssetManager<Sprite, SpriteOptions> {
 public:
  SpriteAssetManager(const bool& show_reports, JSONAssetManager& descriptions);

 protected:
  std::optional<Sprite> load(const std::string& path, SpriteOptions& options) override;
  std::optional<Sprite> built_in(const std::string& name) const override;
  void free(Sprite sprite) override { sprites::free(sprite); }
  Value value_of(const Sprite& sprite) const override { return sprite; }
  std::string id_text(const Sprite& sprite) const override { return "; ID: " + std::to_string(sprite.key()); }

 private:
  JSONAssetManager& descriptions_;
};

// Sprites that only touch. They are known by their description, written as text.
class MaskAssetManager : public AbstractAssetManager<Sprite, MaskDescription> {
 public:
  explicit MaskAssetManager(const bool& show_reports);
  static std::string key_of(const MaskDescription& mask);
  std::optional<Sprite> find_asset(const std::string& key, const std::optional<Sprite>& = {}) const override {
    return find_held(key);
  }

 protected:
  std::optional<Sprite> load(const std::string& key, MaskDescription& mask) override;
  std::optional<Sprite> built_in(const std::string&) const override { return std::nullopt; }
  void free(Sprite sprite) override { sprites::free(sprite); }
  Value value_of(const Sprite& sprite) const override { return sprite; }
  std::string id_text(const Sprite&) const override { return ""; }
};

class AudioAssetManager : public AbstractAssetManager<Sound, NoAssetOptions> {
 public:
  explicit AudioAssetManager(const bool& show_reports);

 protected:
  std::optional<Sound> load(const std::string& path, NoAssetOptions&) override;
  std::optional<Sound> built_in(const std::string& name) const override;
  void free(Sound sound) override;
  Value value_of(const Sound& sound) const override { return sound; }
  std::string id_text(const Sound& sound) const override { return "; ID: " + std::to_string(sound.key()); }
};

// From JSON files. Owners in the queue get the number of the particle's type.
class ParticleAssetManager : public AbstractAssetManager<ParticleType, NoAssetOptions> {
 public:
  ParticleAssetManager(const bool& show_reports, JSONAssetManager& descriptions);
  ParticleType of_number(double number) const;

 protected:
  std::optional<ParticleType> load(const std::string& path, NoAssetOptions&) override;
  std::optional<ParticleType> built_in(const std::string&) const override { return std::nullopt; }
  void free(ParticleType type) override { type.destroy(); }
  Value value_of(const ParticleType& type) const override { return type ? Value(type.key()) : Value(-1); }
  std::string id_text(const ParticleType& type) const override { return "; ID: " + value_of(type).text(); }

 private:
  JSONAssetManager& descriptions_;
};
