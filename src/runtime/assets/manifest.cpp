#include "runtime/assets/manifest.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <sstream>
#include <unordered_map>

#include "runtime/error.h"
#include "runtime/object_type.h"

namespace manifest {
namespace {

struct Tables {
  std::string folder;
  std::vector<SpriteRow> sprites;
  std::vector<SoundRow> sounds;
  std::unordered_map<std::string, Sprite> sprites_of_types;
  std::map<std::string, std::string> room_files;
  std::unordered_map<std::uint32_t, std::size_t> sprite_rows, sound_rows;
  std::unordered_map<std::string, Asset> by_name;
  std::unordered_map<std::uint64_t, std::string> names;
};
Tables tables;

std::uint64_t name_key(Asset asset) { return std::uint64_t{static_cast<std::uint8_t>(asset.kind())} << 32 | asset.key(); }

using Cells = std::vector<std::string>;

// The cells of a table below its heading, at least `columns` to a row.
std::vector<Cells> rows_of(const std::string& path, std::size_t columns) {
  std::ifstream file(path);
  if (!file) throw Error("ERROR! The game's data is incomplete: " + path + " is missing.");
  std::vector<Cells> rows;
  std::string line;
  std::getline(file, line);
  while (std::getline(file, line)) {
    if (line.empty()) continue;
    Cells cells;
    std::stringstream parts(line);
    for (std::string cell; std::getline(parts, cell, '\t');) cells.push_back(cell);
    cells.resize(std::max(cells.size(), columns));
    rows.push_back(std::move(cells));
  }
  return rows;
}

double number_in(const std::string& cell) {
  double number = 0;
  spells_number(cell, number);
  return number;
}

sprites::Mask mask_named(const std::string& cell) {
  using sprites::MaskKind;
  sprites::Mask mask;
  static const std::unordered_map<std::string, MaskKind> kinds = {
      {"box", MaskKind::box},         {"full", MaskKind::full},       {"ellipse", MaskKind::ellipse},
      {"diamond", MaskKind::diamond}, {"precise", MaskKind::precise}, {"none", MaskKind::none}};
  std::string kind = cell.substr(0, cell.find(':'));
  if (const std::size_t frames = kind.find("_frames"); frames != std::string::npos) {
    mask.per_frame = true;
    kind.resize(frames);
  }
  const auto found = kinds.find(kind);
  if (found == kinds.end()) throw Error("ERROR! The manifest names an unknown mask: " + cell);
  mask.kind = found->second;
  if (cell.find(':') != std::string::npos) {
    double sides[4] = {};
    std::stringstream parts(cell.substr(cell.find(':') + 1));
    std::string side;
    for (double& value : sides)
      if (std::getline(parts, side, ',')) value = number_in(side);
    mask.box = Box{sides[0], sides[1], sides[2] + 1, sides[3] + 1};
  }
  return mask;
}

}  // namespace

void add(std::string_view name, Asset asset) {
  const auto [entry, added] = tables.by_name.try_emplace(std::string(name), asset);
  if (!added && entry->second != asset) entry->second = asset;
  const auto [known, first] = tables.names.try_emplace(name_key(asset), name);
  if (!first && known->second != name && asset.key() < 0x80000000u)
    throw Error("ERROR! Two assets share a key: " + known->second + " and " + std::string(name));
}

void load(const std::string& data_folder) {
  tables = Tables();
  tables.folder = data_folder;
  for (const Cells& cells : rows_of(data_folder + "/manifest/sprites.tsv", 8)) {
    SpriteRow row;
    row.name = cells[0];
    row.frames = std::max(1, static_cast<int>(number_in(cells[1])));
    row.width = std::max(1, static_cast<int>(number_in(cells[2])));
    row.height = std::max(1, static_cast<int>(number_in(cells[3])));
    row.origin_x = number_in(cells[4]);
    row.origin_y = number_in(cells[5]);
    row.mask = mask_named(cells[6]);
    row.group = cells[7];
    tables.sprites.push_back(std::move(row));
  }
  for (const Cells& cells : rows_of(data_folder + "/manifest/sounds.tsv", 4)) {
    SoundRow row;
    row.name = cells[0];
    row.bus = cells[1] == "voice" ? Bus::voice : cells[1] == "music1" ? Bus::music1 : cells[1] == "music2" ? Bus::music2 : Bus::sound;
    row.loop = cells[2] == "1";
    row.seconds = number_in(cells[3]);
    tables.sounds.push_back(std::move(row));
  }
  for (std::size_t i = 0; i < tables.sprites.size(); ++i) {
    const Sprite sprite = Sprite::with_key(asset_detail::key_of(tables.sprites[i].name));
    tables.sprite_rows[sprite.key()] = i;
    add(tables.sprites[i].name, sprite);
  }
  for (std::size_t i = 0; i < tables.sounds.size(); ++i) {
    const Sound sound = Sound::with_key(asset_detail::key_of(tables.sounds[i].name));
    tables.sound_rows[sound.key()] = i;
    add(tables.sounds[i].name, sound);
  }
  for (const Cells& cells : rows_of(data_folder + "/manifest/objects.tsv", 3))
    if (!cells[2].empty()) tables.sprites_of_types[cells[0]] = Sprite::with_key(asset_detail::key_of(cells[2]));
  add_rooms(data_folder + "/rooms");
  for (const ObjectType* type : ObjectType::all()) add(type->name(), type->asset());
}

void add_rooms(const std::string& folder) {
  if (!std::filesystem::is_directory(folder)) return;
  for (const auto& entry : std::filesystem::directory_iterator(folder))
    if (entry.path().extension() == ".tmj") {
      const std::string name = entry.path().stem().string();
      tables.room_files[name] = entry.path().string();
      add(name, Room::with_key(asset_detail::key_of(name)));
    }
}

const std::string& data_folder() { return tables.folder; }

const SpriteRow* sprite(Sprite sprite) {
  const auto found = tables.sprite_rows.find(sprite.key());
  return found == tables.sprite_rows.end() ? nullptr : &tables.sprites[found->second];
}

const SoundRow* sound(Sound sound) {
  const auto found = tables.sound_rows.find(sound.key());
  return found == tables.sound_rows.end() ? nullptr : &tables.sounds[found->second];
}

const std::vector<SpriteRow>& sprites() { return tables.sprites; }
const std::vector<SoundRow>& sounds() { return tables.sounds; }

std::vector<std::string> room_names() {
  std::vector<std::string> names;
  for (const auto& [name, file] : tables.room_files) names.push_back(name);
  return names;
}
const std::string& file_of_room(const std::string& name) { return tables.room_files.at(name); }

Sprite sprite_of_type(std::string_view object_name) {
  const auto found = tables.sprites_of_types.find(std::string(object_name));
  return found == tables.sprites_of_types.end() ? Sprite() : found->second;
}

Asset find(std::string_view name) {
  const auto found = tables.by_name.find(std::string(name));
  return found == tables.by_name.end() ? Asset() : found->second;
}

const std::string& name_of(Asset asset) {
  static const std::string none;
  const auto found = tables.names.find(name_key(asset));
  return found == tables.names.end() ? none : found->second;
}

}  // namespace manifest

Asset Asset::named(std::string_view name) { return manifest::find(name); }
const std::string& Asset::name() const { return manifest::name_of(*this); }
