#include "custommap/tiled_dump.h"

#include <algorithm>
#include <iterator>
#include <map>
#include <ranges>

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "core/progress.h"
#include "core/variable_notes.h"
#include "custommap/cache_instances_layer_variable_object.h"
#include "custommap/mode_of_map.h"
#include "custommap/tiled_properties.h"
#include "entities/world/changelevel_entity.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/level_start.h"
#include "level/new_game.h"
#include "runtime/files.h"
#include "runtime/instances.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "world/ways/dev_materials_object.h"

namespace {

template <std::size_t count>
bool among(const std::string_view (&names)[count], std::string_view name) {
  return std::ranges::find(names, name) != std::end(names);
}

// Those without an owner stand under furniture.
constexpr std::string_view companion_walls[] = {"obj_doorwall", "obj_cyclerwall", "obj_cyclerwall_solid"};

// Their size matters even when it is that of their picture.
constexpr std::string_view areas[] = {"ent_forceload_area", "ent_secret", "ent_trigger", "obj_trigger_secret",
                                      "obj_checkbox", "obj_legacy_wall", "obj_legacy_halfwall", "obj_legacy_voidwall",
                                      "obj_trigger_push"};

constexpr const char* usual_built_in[] = {"direction", "speed"};
constexpr const char* further_built_in[] = {
    "xprevious", "yprevious", "xstart", "ystart", "alarm", "depth", "sprite_index", "image_alpha", "image_angle",
    "image_blend", "image_index", "image_speed", "image_xscale", "image_yscale", "mask_index", "sprite_width",
    "sprite_height", "sprite_xoffset", "sprite_yoffset", "image_number", "bbox_bottom", "bbox_left", "bbox_right",
    "bbox_top"};

// Where Tiled names itself.
constexpr const char* writer = "gm_to_tiled_dump";

// The last of a map's properties: they speak for all that was written before them.
constexpr std::string_view found_flags[] = {
    "gm_to_tiled_dump_array_found", "gm_to_tiled_dump_undefined_found", "gm_to_tiled_dump_infinity_found",
    "gm_to_tiled_dump_nan_found", "gm_to_tiled_dump_method_found", "gm_to_tiled_dump_struct_found",
    "gm_to_tiled_dump_unknown_found", "gm_to_tiled_dump_pointer_found"};

// By the level or by their owners.
bool is_made_anew(const Instance& instance) {
  return belongs_to_basis(instance) || instance.is<DevGameconsoleObject>() ||
         instance.is<CacheInstancesLayerVariableObject>() ||
         instance.get("e_temp_owner").instance();
}

bool is_point(const Instance& instance) {
  const std::string& type = instance.object_type().name();
  const bool is_area = among(areas, type) || among(companion_walls, type) || instance.is<DevMaterialsObject>();
  const double x_scale = instance.image_xscale, y_scale = instance.image_yscale;
  return (x_scale == 0 && y_scale == 0) || (x_scale == 1 && y_scale == 1 && !is_area) ||
         (instance.sprite_width() == 0 && instance.sprite_height() == 0);
}

// Tombstones, lockers and the like look as their frame tells; entities choose theirs anew.
bool frame_is_look(const Instance& instance) {
  return instance.image_speed == 0 && sprites::frames(instance.sprite_index) > 1 && !instance.is<EntityObject>();
}

std::vector<std::string> variables_to_write(const Instance& instance, bool every_variable) {
  std::vector<std::string> names = instance.variable_names();
  if (!every_variable)
    std::erase_if(names, [&](const std::string& name) {
      return name == "cached_layer" || is_noted(variable_notes::maps_leave_out, instance.object_type(), name);
    });
  names.insert(names.end(), std::begin(usual_built_in), std::end(usual_built_in));
  if (every_variable)
    names.insert(names.end(), std::begin(further_built_in), std::end(further_built_in));
  else if (frame_is_look(instance))
    names.push_back("image_index");
  return names;
}

// Where a level leads anyway only the game knows, and no map.
void name_next_level(List& properties) {
  for (Value& property : properties)
    if (Value& value = (*property.as_record())["value"];
        property.as_record()->get("name").as_text() == "e_level_next" && value.as_text().empty())
      value = global::level_next.name();
}

struct Written {
  const Instance* instance;
  Value object;
};

// Undefined for what the new map makes by itself.
Value instance_to_tiled_object(Instance& instance, const TiledDump& how) {
  if (!how.every_variable && (is_made_anew(instance) || !exists_in_this_mode(instance))) return {};
  const bool point = is_point(instance);
  Value properties = get_array_of_properties(instance, variables_to_write(instance, how.every_variable));
  if (!how.every_variable) forget_modes(*properties.as_list());
  if (instance.is<ChangelevelEntity>() && !global::gamemode_custommap) name_next_level(*properties.as_list());
  Value object = Value::record({
      {"id", instance.id()},
      {"name", ""},
      {"width", point ? 0 : instance.sprite_width()},
      {"height", point ? 0 : instance.sprite_height()},
      {"rotation", -instance.image_angle},
      {"type", instance.object_type().name()},
      {"visible", instance.visible},
      {"x", instance.x + how.offset_x},
      {"y", instance.y + how.offset_y},
      {"properties", std::move(properties)},
  });
  if (point) (*object.as_record())["point"] = true;
  return object;
}

// The objects come in the order of a visit, which begins with the newest; a map makes the first of its list first.
Value object_layer(double id, const std::string& name, List objects, Value property) {
  std::ranges::reverse(objects);
  return Value::record({
      {"draworder", "topdown"},
      {"id", id},
      {"name", name},
      {"objects", Value::list(std::move(objects))},
      {"opacity", 1},
      {"properties", Value::list({std::move(property)})},
      {"type", "objectgroup"},
      {"visible", true},
      {"x", 0},
      {"y", 0},
  });
}

Value depth_property(double depth) { return Value::record({{"name", "depth"}, {"type", "int"}, {"value", depth}}); }

// Where the room placed it; the layer cache knows that of things that have moved since. 0 stands for none.
std::uint32_t layer_of(const Instance& instance, const std::vector<Layer*>& layers) {
  const auto number = instance.has("cached_layer") ? static_cast<std::uint32_t>(instance.get("cached_layer").whole())
                                                   : room::layer_of(instance);
  return std::ranges::find(layers, number, &Layer::number) == layers.end() ? 0 : number;
}

const Value note_of_no_layer = Value::record(
    {{"name", "note"},
     {"type", "string"},
     {"value", "The dumper script was unable to determine the layers on which these objects were initially placed"}});

void add_one_layer(List& layers, const std::vector<Written>& objects) {
  List all;
  for (const Written& written : objects) all.push_back(written.object);
  layers.push_back(object_layer(0, "All objects", std::move(all), depth_property(0)));
}

void add_layers_of_room(List& layers, const std::vector<Written>& objects) {
  const std::vector<Layer*> of_room = room::layers();
  std::map<std::uint32_t, List> by_layer;
  for (const auto& [instance, object] : objects) by_layer[layer_of(*instance, of_room)].push_back(object);
  if (by_layer.contains(0))
    layers.push_back(object_layer(-1, "Dynamic depth objects", std::move(by_layer[0]), note_of_no_layer));
  // A map makes its last layer first. Whoever came into the room earlier does so in the map, too.
  for (const Layer* layer : std::views::reverse(of_room))
    if (const auto found = by_layer.find(layer->number); found != by_layer.end())
      layers.push_back(
          object_layer(layer->number, layer->name, std::move(found->second), depth_property(layer->depth)));
}

// Custom maps are arcade games, wherever the level comes from.
constexpr std::string_view modes_of_maps[] = {"gamemode_arcade", "gamemode_custommap"};

// What belongs to the level and its hero, and not to the program or to what this player did; and what a map has set.
bool is_setting_of_level(const std::string& global) {
  if (global == "console_complex_commands_enabled_not_manually")
    return global::console_complex_commands_enabled_not_manually;
  const GlobalTraits traits = globals::traits(global);
  const bool of_level = traits.of_game && traits.saved && !is_progress(global);
  const bool of_hero = traits.of_player && !global.starts_with("config_");
  return of_level || of_hero || among(modes_of_maps, global) || is_set_by_map(global);
}

Value properties_of_map(const TiledDump& how) {
  if (!how.with_globals) return Value::list();
  std::vector<std::string> names = globals::names();
  std::erase_if(names, [&](const std::string& name) {
    return name == "steam_player_id" || among(found_flags, name) || !(how.every_variable || is_setting_of_level(name));
  });
  names.insert(names.end(), std::begin(found_flags), std::end(found_flags));
  const bool arcade = std::exchange(global::gamemode_arcade, true),
             custom_map = std::exchange(global::gamemode_custommap, true);
  Value properties = get_array_of_properties(variables::Holder::globals(), names);
  global::gamemode_arcade = arcade;
  global::gamemode_custommap = custom_map;
  return properties;
}

}  // namespace

Value image_layer(double id, const std::string& name, const std::string& image, double depth) {
  return Value::record({
      {"id", id},
      {"image", image},
      {"name", name},
      {"opacity", 1},
      {"properties", Value::list({depth_property(depth)})},
      {"type", "imagelayer"},
      {"visible", true},
      {"x", 0},
      {"y", 0},
  });
}

std::string gm_to_tiled_dump(const TiledDump& how) {
  std::vector<Instance*> instances;
  for (Instance& instance : all<Instance>()) instances.push_back(&instance);
  return gm_to_tiled_dump(instances, how);
}

std::string gm_to_tiled_dump(const std::vector<Instance*>& instances, const TiledDump& how) {
  global::gm_to_tiled_dump_all_non_json_rejected = !how.keep_strange;
  for (const std::string_view flag : found_flags) globals::set(flag, false);

  std::vector<Written> objects;
  for (Instance* instance : instances)
    if (Value object = instance_to_tiled_object(*instance, how); object.defined())
      objects.push_back({instance, std::move(object)});
  List layers = how.first_layers;
  if (how.one_layer)
    add_one_layer(layers, objects);
  else
    add_layers_of_room(layers, objects);

  double last_object = 0, last_layer = 0;
  for (const Written& written : objects) last_object = std::max<double>(last_object, written.instance->id());
  for (const Value& layer : layers) last_layer = std::max(last_layer, layer.as_record()->get("id").number());

  constexpr double tile_size = 8;
  return json::write(Value::record({
                         {"height", room::height() / tile_size},
                         {"infinite", false},
                         {"layers", Value::list(std::move(layers))},
                         {"nextlayerid", last_layer + 1},
                         {"nextobjectid", last_object + 1},
                         {"orientation", "orthogonal"},
                         {"properties", properties_of_map(how)},
                         {"renderorder", "right-down"},
                         {"tiledversion", writer},
                         {"tileheight", tile_size},
                         {"tilesets", Value::list()},
                         {"tilewidth", tile_size},
                         {"type", "map"},
                         {"version", "1.1"},
                         {"width", room::width() / tile_size},
                     }),
                     global::force_gm_to_tiled_dump_prettify_output);
}

bool is_drawn_by_hand(const std::string& map) {
  return files::exists(map) &&
         files::read_text(map).value_or("").find('"' + std::string(writer) + '"') == std::string::npos;
}

// Where that fails, the next map is written beside this one.
void date_pictures_of_dump(const std::string& map) {
  for (const std::string& picture : files::list(map, "*.png")) files::date_like(map + '/' + picture, map + ".tmj");
}

// Pictures of another date than their map are the work of whoever has painted on them.
static bool is_painted_on(const std::string& map) {
  return std::ranges::any_of(files::list(map, "*.png"), [&](const std::string& picture) {
    return files::changed_at(map + '/' + picture) != files::changed_at(map + ".tmj");
  });
}

std::string name_of_dump(const std::string& folder, const std::string& usual) {
  std::string name = usual;
  for (int number = 1; is_drawn_by_hand(folder + name + ".tmj") || is_painted_on(folder + name); ++number)
    name = usual + '(' + std::to_string(number) + ')';
  return name;
}
