#include "custommap/prefab_layers.h"

#include <algorithm>
#include <vector>

#include "custommap/globals_custommap.h"
#include "custommap/prefab.h"
#include "runtime/json.h"
#include "runtime/room.h"

namespace {

struct Laid {
  std::uint32_t last_layer;
  std::string told;  // as a save tells it
};
std::vector<Laid> laid;

void forget_those_of_other_rooms() {
  const std::vector<Layer*> layers = room::layers();
  std::erase_if(laid, [&](const Laid& one) {
    return std::ranges::find(layers, one.last_layer, &Layer::number) == layers.end();
  });
}

bool shows_something(const Record& prefab, const Placement& how) {
  const List* layers = prefab.get("layers").as_list();
  return layers && std::ranges::any_of(*layers, [&](const Value& layer) {
    const std::string type = layer.as_record() ? layer.as_record()->get("type").as_text() : "";
    return (how.image_layers && type == "imagelayer") || (how.tile_layers && type == "tilelayer");
  });
}

}  // namespace

void create_layers_of_prefab(const Record& prefab, const PrefabSource& source, const Placement& how) {
  create_layers_using_array_of_structs(prefab, how);
  if (!shows_something(prefab, how)) return;
  const std::string told = json::write(Value::record({{"name", source.name},
                                                      {"assets_folder", source.assets_folder},
                                                      {"storage", source.storage},
                                                      {"tiles_folder", how.tiles_folder},
                                                      {"image_layers", how.image_layers},
                                                      {"tile_layers", how.tile_layers}}));
  forget_those_of_other_rooms();
  // Laid twice, it looks as if laid once.
  if (std::ranges::find(laid, told, &Laid::told) == laid.end())
    laid.push_back({static_cast<std::uint32_t>(global::custommap_layers->back().number()), told});
}

Value layers_of_prefabs() {
  forget_those_of_other_rooms();
  List all;
  for (const Laid& one : laid) all.push_back(json::parse(one.told).value);
  return Value::list(std::move(all));
}

void lay_again(const Value& layers_of_prefabs) {
  const List* all = layers_of_prefabs.as_list();
  if (!all) return;
  forget_those_of_other_rooms();
  const std::vector<Laid> by_the_room = laid;
  for (const Value& entry : *all) {
    const Record* one = entry.as_record();
    if (!one || std::ranges::find(by_the_room, json::write(entry), &Laid::told) != by_the_room.end()) continue;
    const PrefabSource source{one->get("name").text(), one->get("assets_folder").text(), one->get("storage").text()};
    const RecordRef prefab = source.storage.empty() ? read_prefab(source.name, source.assets_folder, false)
                                                    : prefab_in_storage(source.storage);
    if (prefab)
      create_layers_of_prefab(*prefab, source, {.image_layers = one->get("image_layers").truth(),
                                                .tile_layers = one->get("tile_layers").truth(),
                                                .things = false,
                                                .assets_folder = source.assets_folder,
                                                .tiles_folder = one->get("tiles_folder").text()});
  }
}
