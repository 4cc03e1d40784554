#include "custommap/custommap.h"

#include <algorithm>
#include <utility>

#include "core/message_box.h"
#include "custommap/globals_custommap.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"

namespace {

constexpr double largest_height = 12000;
constexpr double widest_room = 1e6;  // whoever flies there looks at each pixel of the way

// What keeps the parsed map from being played; "" when nothing does.
std::string fault_of(const json::Result& parsed, const std::string& path) {
  const std::string unreadable = "Error! Can't load '" + path + "'!";
  if (!parsed) return unreadable + "\n" + parsed.error + "\nA map is a JSON file of Tiled (.tmj).";
  const Record* map = sized_map(parsed.value);
  if (!map) return unreadable;
  if (map->get("infinite").truth()) return "Error! Can't load infinite map!";
  if (map->get("height").number() * map->get("tileheight").number() > largest_height)
    return "Error! Map height is more than 12000px!";
  const bool packed = std::ranges::any_of(map->list("layers"), [](const Value& entry) {
    const Record* layer = entry.as_record();
    return layer && layer->get("type").as_text() == "tilelayer" && !layer->get("data").as_list();
  });
  return packed ? "Error! Only CSV tile layer format is supported!" : "";
}

}  // namespace

const Record* sized_map(const Value& parsed) {
  const Record* map = parsed.as_record();
  if (!map) return nullptr;
  for (const char* size : {"width", "height", "tilewidth", "tileheight"})
    if (!map->get(size).is(Value::Kind::number) || !(map->get(size).number() > 0)) return nullptr;
  return map->get("width").number() * map->get("tilewidth").number() <= widest_room ? map : nullptr;
}

std::string folder_of_map(std::string_view path) { return std::string(path.substr(0, path.rfind('/') + 1)); }

std::string custommap_get_name(std::string_view path) {
  const std::string folder = folder_of_map(path);
  std::string name(path.substr(folder.size()));
  if (!files::exists(path)) {
    const std::vector<std::string> fitting = files::list(folder, name);
    name = fitting.empty() ? "" : fitting.front();
  }
  return name.substr(0, name.find('.'));
}

std::string remove_hidden_prefix_from_custommap_name(std::string_view name) {
  for (const std::string_view prefix : {"!hidden_", "!hidden"})
    if (name.starts_with(prefix)) return std::string(name.substr(prefix.size()));
  return std::string(name);
}

void choose_custommap(std::string path) {
  std::ranges::replace(path, '\\', '/');
  global::custommap_folder = folder_of_map(path);
  global::custommap_name = std::move(path);
}

bool custommap_load() { return custommap_load(global::custommap_name); }

bool custommap_load_from_anywhere() {
  using namespace global;
  if (files::exists(custommap_name)) return custommap_load();
  // The maps of a chain lie around its first.
  files::open_saved_maps_folder(folder_of_map(entry_custommap_name));
  const std::optional<std::string> first = files::read_text(entry_custommap_name);
  if (!first || !sized_map(json::parse(*first).value)) files::open_saved_maps_folder(folder_of_map(custommap_name));
  const bool loaded = custommap_load();
  if (!loaded) files::open_saved_maps_folder("");
  return loaded;
}

bool custommap_load(const std::string& path) {
  debug::log("//---------- Now loading a custom map ----------//");
  debug::log("Map path: " + path);
  const std::optional<std::string> text = files::read_text(path);
  if (!text) {
    report_fault("Map '" + path + "' not found!");
    return false;
  }

  global::custommap_current = path;
  const json::Result parsed = json::parse(*text);
  global::custommap_struct = parsed.value;
  const std::string fault = fault_of(parsed, path);
  if (!fault.empty()) {
    report_fault(fault);
    debug::log(end_of_step);
    return false;
  }
  const Record& map = *global::custommap_struct.as_record();
  debug::log("This map was made in Tiled " + map.get("tiledversion").text());
  debug::log("Map version: " + map.get("version").text());
  room::resize("rm_custommap", map.get("width").number() * map.get("tilewidth").number(),
               map.get("height").number() * map.get("tileheight").number());
  debug::log("Map '" + path + "' loading completed.");
  debug::log(end_of_step);
  return true;
}
