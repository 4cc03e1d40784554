#pragma once

#include <cstdint>
#include <string>
#include <string_view>

// Pictures, sounds, rooms and fonts are named in code by their asset name:
//
//   draw::sprite("spr_key", 0, x, y);
//
// The name turns into a number while the program is compiled, so that naming an asset costs nothing
// at run time. The build fails when the code names an asset that the manifest lacks.

enum class AssetKind : std::uint8_t { none, sprite, sound, room, font, object };

// Any asset, whatever its kind; as a value that maps, saves and scripts may hold.
class Asset {
 public:
  constexpr Asset() = default;
  constexpr Asset(AssetKind kind, std::uint32_t key) : kind_(kind), key_(key) {}

  // The asset of that name, whatever its kind; none if there is no such name.
  static Asset named(std::string_view name);

  constexpr AssetKind kind() const { return kind_; }
  constexpr std::uint32_t key() const { return key_; }
  constexpr explicit operator bool() const { return kind_ != AssetKind::none; }
  const std::string& name() const;  // "" for none and for assets made at run time without a name

  friend constexpr bool operator==(Asset, Asset) = default;

 private:
  AssetKind kind_ = AssetKind::none;
  std::uint32_t key_ = 0;
};

namespace asset_detail {
// Keys of named assets lie below 2^31, those of assets made at run time above.
constexpr std::uint32_t key_of(std::string_view name) {
  std::uint32_t hash = 2166136261u;
  for (char c : name) hash = (hash ^ static_cast<unsigned char>(c)) * 16777619u;
  hash &= 0x7fffffffu;
  return hash == 0 ? 1 : hash;
}
}  // namespace asset_detail

// A handle of one kind of asset. It stays harmless when the asset is freed: nothing is drawn or played.
template <AssetKind kind_>
class AssetHandle {
 public:
  constexpr AssetHandle() = default;
  consteval AssetHandle(const char* name) : key_(asset_detail::key_of(name)) {}
  static constexpr AssetHandle with_key(std::uint32_t key) {
    AssetHandle handle;
    handle.key_ = key;
    return handle;
  }
  // For names that are put together or read from a file; none if the name is unknown or of another kind.
  static AssetHandle named(std::string_view name) { return from(Asset::named(name)); }
  static constexpr AssetHandle from(Asset asset) {
    return asset.kind() == kind_ ? with_key(asset.key()) : AssetHandle();
  }

  constexpr std::uint32_t key() const { return key_; }
  constexpr explicit operator bool() const { return key_ != 0; }
  constexpr operator Asset() const { return key_ ? Asset(kind_, key_) : Asset(); }
  const std::string& name() const { return Asset(*this).name(); }

  friend constexpr bool operator==(AssetHandle, AssetHandle) = default;

 private:
  std::uint32_t key_ = 0;
};

using Sprite = AssetHandle<AssetKind::sprite>;
using Sound = AssetHandle<AssetKind::sound>;
using Room = AssetHandle<AssetKind::room>;
using Font = AssetHandle<AssetKind::font>;
