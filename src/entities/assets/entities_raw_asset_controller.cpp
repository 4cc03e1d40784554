#include "entities/assets/entities_raw_asset_controller.h"

#include <array>
#include <utility>

#include "core/message_box.h"
#include "entities/core/digits.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

namespace {

double size_in(std::string_view field) {
  constexpr double largest = 12000;  // as high as a map can be
  return clamped(number_of_digits(field).value_or(1), 1, largest);
}

std::string label_of(Asset asset) { return asset ? std::to_string(asset.key()) : "-1"; }

}  // namespace

std::string RawSpriteManager::key_of(const RawSpriteOptions& options) const {
  const auto& [frames, remove_background, smooth, origin_x, origin_y] = options.base;
  std::string key;
  const auto add = [&key](const Value& value) { key += "_" + json::write(value); };
  for (const Value& value : {Value(frames), Value(origin_x), Value(origin_y), Value(remove_background), Value(smooth)})
    add(value);
  const sprites::NineSlice& slice = options.nineslice;
  if (!slice.enabled) return key;
  for (const double border : {slice.bottom, slice.left, slice.right, slice.top}) add(border);
  for (const sprites::NineSlice::Tile tile : slice.tile) add(static_cast<int>(tile));
  return key;
}

std::string RawSpriteManager::label(const Sprite& sprite) const { return label_of(sprite); }

Sprite RawSpriteManager::import(const std::string& path, const RawSpriteOptions& options) {
  const Sprite sprite = sprites::load(path, options.base);
  if (!sprite) debug::log("No picture can be read from \"" + path + "\"");
  return sprite;
}

Sprite RawBasicSpriteManager::import(const std::string& name, const RawSpriteOptions& options) {
  std::array<std::string_view, 2> fields;
  std::string_view rest = std::string_view(name).substr(1);  // behind the first colon
  for (std::string_view& field : fields) {
    const std::size_t end = rest.find(':');
    if (end == std::string_view::npos) break;
    field = rest.substr(0, end);
    rest.remove_prefix(end + 1);
  }
  const double width = size_in(fields[0]), height = size_in(fields[1]);
  constexpr double most_pixels = 32 << 20;
  if (width * height > most_pixels) return {};
  const Surface surface(width, height);
  {
    const Surface::Target target(surface);
    draw::clear(color::white);
  }
  return sprites::from_surface(surface, {0, 0, width, height}, options.base.origin_x, options.base.origin_y);
}

Sound RawAudioManager::import(const std::string& path, const NoOptions&) { return sound::open_stream(path); }
void RawAudioManager::free(const Sound& sound) { sound::free_stream(sound); }
std::string RawAudioManager::label(const Sound& sound) const { return label_of(sound); }

Value RawJsonManager::import(const std::string& path, const NoOptions&) {
  const std::optional<std::string> text = files::read_text(path);
  if (!text) throw Error("The file \"" + path + "\" can't be read. (RawJsonManager)");
  json::Result parsed = json::parse(*text);
  if (!parsed) {
    debug::log("Throwed up from RawJsonManager.import()");
    throw Error(parsed.error);
  }
  return parsed.value;
}

void RawJsonManager::clear_all() {
  debug::log("Deleting all stored JSONs (" + std::to_string(assets_container_.size()) + ")");
  assets_container_.clear();
}

void EntitiesRawAssetController::report_missing(const std::string& path) {
  if (reported_.insert(path).second) report_recoverable_fault("ERROR! File \"" + path + "\" not found.");
}

bool EntitiesRawAssetController::brings(const std::string& path) {
  if (std::exchange(changes_, files::changes()) != files::changes()) brought_.clear();
  const auto [known, is_new] = brought_.try_emplace(path);
  if (is_new) known->second = files::exists_beside_built_in(path);
  return known->second;
}

void EntitiesRawAssetController::clear_all_assets() {
  brought_.clear();
  reported_.clear();
  sprite_manager_.clear_all();
  basic_sprite_manager_.clear_all();
  audio_manager_.clear_all();
  json_manager_.clear_all();
}
