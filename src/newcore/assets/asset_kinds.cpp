#include "newcore/assets/asset_kinds.h"

#include <algorithm>

#include "newcore/assets/description.h"
#include "runtime/json.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

namespace {

ParticleRange read_range(Description& file, const std::string& member) {
  return {file.number(member + ".min"), file.number(member + ".max"), file.number(member + ".increase"),
          file.number(member + ".wiggle")};
}

bool is_json(const std::string& path) { return path.substr(path.rfind('.') + 1) == "json"; }

sprites::Mask mask_of(const MaskDescription& mask) {
  constexpr sprites::MaskKind kinds[] = {sprites::MaskKind::precise, sprites::MaskKind::box, sprites::MaskKind::ellipse,
                                         sprites::MaskKind::diamond};
  return {.kind = kinds[std::clamp(mask.kind, 0, 3)],
          .box = Box{mask.left, mask.top, mask.right + 1, mask.bottom + 1},
          .tolerance = mask.tolerance};
}

// One for all parts, or a list: left, top, right, bottom, centre.
void read_tiles(const Value& tiles, sprites::NineSlice& slice) {
  const List* list = tiles.as_list();
  for (std::size_t i = 0; i < std::size(slice.tile); ++i) {
    const int tile = !list ? tiles.whole() : i < list->size() ? (*list)[i].whole() : 0;
    slice.tile[i] = static_cast<sprites::NineSlice::Tile>(std::clamp(tile, 0, 4));
  }
}

// The path of the picture; none when something is missing.
std::optional<std::string> read_sprite(Description file, SpriteOptions& options) {
  SpriteOptions read;
  const std::string picture = file.get("file_name").text();
  read.parameters = {.frames = std::max(1, file.get("image_number").whole()),
                     .remove_background = file.get("remove_background").truth(),
                     .smooth = file.get("smooth").truth(),
                     .origin_x = file.number("origin.x"),
                     .origin_y = file.number("origin.y")};
  read.nineslice = {.left = file.number("nineslice.left"),
                    .top = file.number("nineslice.top"),
                    .right = file.number("nineslice.right"),
                    .bottom = file.number("nineslice.bottom"),
                    .enabled = file.get("nineslice.enabled").truth()};
  read_tiles(file.get("nineslice.tilemode"), read.nineslice);
  read.animation = {file.number("animation.speed"), file.get("animation.type").truth()};
  read.bbox = {file.get("bounding_box.separate_masks").truth(),
               file.get("bounding_box.mode").whole(),
               {file.number("bounding_box.left"), file.number("bounding_box.top"), file.number("bounding_box.right"),
                file.number("bounding_box.bottom"), file.get("bounding_box.kind").whole(),
                file.number("bounding_box.tolerance")}};
  if (!file.complete()) return std::nullopt;
  options = read;
  return picture;
}

std::optional<ParticleLook> read_particle(Description file) {
  ParticleLook look;
  look.shape = static_cast<ParticleShape>(std::clamp(file.get("shape").whole(), 0, static_cast<int>(ParticleShape::snow)));
  look.size = read_range(file, "size");
  look.xscale = file.number("scale.xscale");
  look.yscale = file.number("scale.yscale");
  look.speed = read_range(file, "speed");
  look.direction = read_range(file, "direction");
  look.gravity = file.number("gravity.amount");
  look.gravity_direction = file.number("gravity.direction");
  look.orientation = read_range(file, "orientation");
  look.along_motion = file.get("orientation.relative").truth();
  const char* const ages[] = {"start", "halfway", "finish"};
  for (std::size_t i = 0; i < std::size(ages); ++i) {
    look.colors[i] = file.get(std::string("colour.") + ages[i]).whole();
    look.alphas[i] = file.number(std::string("alpha.") + ages[i]);
  }
  look.additive = file.get("additive").truth();
  look.life_low = file.number("life.min");
  look.life_high = file.number("life.max");
  if (!file.complete()) return std::nullopt;
  return look;
}

}  // namespace

JSONAssetManager::JSONAssetManager(const bool& show_reports)
    : AbstractAssetManager(show_reports,
                           {.added = "JSON imported", .loading = "Loading JSON", .built_in = "Internal struct", .held = "Struct"},
                           std::make_shared<Record>(), std::make_shared<Record>()) {}

std::optional<RecordRef> JSONAssetManager::load(const std::string& path, NoAssetOptions&) {
  const std::optional<std::string> text = files::read_text(path);
  const json::Result parsed = json::parse(text.value_or(""));
  if (parsed && parsed.value.as_record()) return parsed.value.record_ref();
  debug::log("WARNING! \"" + path + "\" holds no record. " + parsed.error);
  return std::nullopt;
}

std::optional<RecordRef> JSONAssetManager::built_in(const std::string& name) const {
  const auto found = assets_.find(name);
  return found == assets_.end() ? std::nullopt : std::optional(found->second.held);
}

void JSONAssetManager::clear_assets() {
  report("All stored JSON (" + std::to_string(assets_.size()) + ") are deleted");
  assets_.clear();
  forget_broken_files();
}

SpriteAssetManager::SpriteAssetManager(const bool& show_reports, JSONAssetManager& descriptions)
    : AbstractAssetManager(show_reports,
                           {.added = "Sprite added", .deleted = "Sprite deleted", .loading = "Loading sprite"}, "spr_null",
                           "spr_illusionary_error"),
      descriptions_(descriptions) {}

std::optional<Sprite> SpriteAssetManager::built_in(const std::string& name) const {
  const Sprite sprite = Sprite::named(name);
  return sprite ? std::optional(sprite) : std::nullopt;
}

std::optional<Sprite> SpriteAssetManager::load(const std::string& path, SpriteOptions& options) {
  std::string picture = path;
  if (is_json(path)) {
    const RecordRef file = descriptions_.import_asset(path);
    if (file == descriptions_.error_asset) return std::nullopt;
    const std::optional<std::string> named = read_sprite({path, file}, options);
    if (!named) return std::nullopt;
    picture = *named;
  }
  const Sprite sprite = sprites::load(picture, options.parameters);
  if (!sprite) {
    report_broken_file("WARNING! The picture \"" + picture + "\" can't be loaded.");
    return std::nullopt;
  }
  sprites::set_nine_slice(sprite, options.nineslice);
  sprites::Mask mask = mask_of(options.bbox.shape);
  mask.per_frame = options.bbox.separate_masks;
  if (options.bbox.mode == options.bbox.automatic) mask.box.reset();
  if (options.bbox.mode == options.bbox.full) mask.box = Box{0, 0, sprites::width(sprite), sprites::height(sprite)};
  sprites::set_mask(sprite, mask);
  return sprite;
}

MaskAssetManager::MaskAssetManager(const bool& show_reports)
    : AbstractAssetManager(show_reports,
                           {.added = "Mask added",
                            .deleted = "Mask deleted",
                            .loading = "Loading mask",
                            .held = "Mask",
                            .before_key = ": "},
                           "spr_null", "spr_null") {}

std::string MaskAssetManager::key_of(const MaskDescription& mask) {
  return json::write(Value::record({{"left", mask.left},
                                    {"top", mask.top},
                                    {"right", mask.right},
                                    {"bottom", mask.bottom},
                                    {"kind", mask.kind},
                                    {"tolerance", mask.tolerance}}));
}

std::optional<Sprite> MaskAssetManager::load(const std::string&, MaskDescription& mask) {
  const Sprite sprite = sprites::copy("spr_null");
  sprites::set_mask(sprite, mask_of(mask));
  return sprite;
}

AudioAssetManager::AudioAssetManager(const bool& show_reports)
    : AbstractAssetManager(show_reports,
                           {.added = "Audio added", .deleted = "Audio deleted", .loading = "Loading audio"}, "snd_null",
                           "snd_menu_error") {}

std::optional<Sound> AudioAssetManager::built_in(const std::string& name) const {
  const Sound sound = Sound::named(name);
  return sound ? std::optional(sound) : std::nullopt;
}

std::optional<Sound> AudioAssetManager::load(const std::string& path, NoAssetOptions&) {
  const Sound sound = sound::open_stream(path, Bus::sound);
  if (!sound) {
    report("Failed to load audio: " + path);
    return std::nullopt;
  }
  return sound;
}

void AudioAssetManager::free(Sound sound) { sound::free_stream(sound); }

ParticleAssetManager::ParticleAssetManager(const bool& show_reports, JSONAssetManager& descriptions)
    : AbstractAssetManager(
          show_reports,
          {.added = "Particle type added", .deleted = "Particle type deleted", .loading = "Loading particle type"}, {}, {}),
      descriptions_(descriptions) {}

std::optional<ParticleType> ParticleAssetManager::load(const std::string& path, NoAssetOptions&) {
  if (!is_json(path)) return std::nullopt;
  const RecordRef file = descriptions_.import_asset(path);
  if (file == descriptions_.error_asset) return std::nullopt;
  const std::optional<ParticleLook> look = read_particle({path, file});
  return look ? std::optional(ParticleType::make(*look)) : std::nullopt;
}

ParticleType ParticleAssetManager::of_number(double number) const {
  for (const auto& [path, asset] : assets_)
    if (asset.held.key() == number) return asset.held;
  return {};
}
