#include "runtime/world/rooms.h"

#include <algorithm>
#include <list>
#include <map>
#include <memory>
#include <unordered_map>

#include "runtime/assets/manifest.h"
#include "runtime/clock.h"
#include "runtime/error.h"
#include "runtime/instances.h"
#include "runtime/room_luck.h"
#include "runtime/sprites.h"
#include "runtime/world/tile_layer.h"
#include "runtime/world/events.h"
#include "runtime/world/room_file.h"
#include "runtime/world/world.h"

namespace {

struct State {
  Room current;
  std::string name;
  double width = 0, height = 0, entered_at = 0;
  Record properties;
  std::vector<std::unique_ptr<Layer>> layers;
  std::uint32_t last_layer = 0;

  std::string luck, next_luck;

  Room requested;
  bool is_requested = false;
  std::unordered_map<std::uint32_t, std::pair<double, double>> sizes;  // asked for before entering

  std::list<std::pair<std::string, std::shared_ptr<const RoomFile>>> last_read;  // by room, the newest first
};
State state;

std::map<std::string, void (*)()>& creation_codes() {
  static std::map<std::string, void (*)()> codes;
  return codes;
}

// Whoever dies, loads a game or looks at the menu is soon back in the room that they came from.
std::shared_ptr<const RoomFile> read_file(std::string_view room) {
  constexpr std::size_t remembered = 3;
  const auto known = std::ranges::find_if(state.last_read, [&](const auto& one) { return one.first == room; });
  if (known != state.last_read.end()) {
    state.last_read.splice(state.last_read.begin(), state.last_read, known);
  } else {
    const std::string path = manifest::file_of_room(std::string(room));
    state.last_read.emplace_front(room, std::make_shared<const RoomFile>(RoomFile::read(path)));
    if (state.last_read.size() > remembered) state.last_read.pop_back();
  }
  return state.last_read.front().second;
}

void set_up(Instance& instance, const RoomFile::Object& object) {
  for (const auto& [name, value] : object.properties) instance.set(name, value);
  instance.image_angle = object.angle;
  instance.visible = instance.visible && object.visible;
  if (object.width && instance.sprite_width() != 0) instance.image_xscale *= *object.width / instance.sprite_width();
  if (object.height && instance.sprite_height() != 0)
    instance.image_yscale *= *object.height / instance.sprite_height();
}

void build(const RoomFile& file) {
  state.properties = file.properties;
  std::vector<std::pair<Instance*, const RoomFile::Object*>> placed;
  for (const RoomFile::Layer& source : file.layers) {
    Layer& layer = room::create_layer(source.name, source.depth);
    layer.x = source.x;
    layer.y = source.y;
    layer.visible = source.visible;
    layer.background = Sprite::named(source.image);
    if (!source.cells.empty()) layer.picture = bake_tiles(file, source);
    for (const RoomFile::Object& object : source.objects) {
      const ObjectType* type = ObjectType::named(object.type);
      if (!type) throw Error("ERROR! The room " + state.name + " holds an unknown type: " + object.type);
      Instance& instance = world().construct(*type, object.x + layer.x, object.y + layer.y, layer.depth);
      World::put_on_layer(instance, layer.number, layer.depth);
      // One type may be placed with many pictures, as doors are.
      if (object.sprite && &instance.object_type() == type) instance.sprite_index = object.sprite;
      placed.emplace_back(&instance, &object);
    }
  }
  for (const auto& [instance, object] : placed) {
    world().run_created(*instance);
    if (!instance->gone()) set_up(*instance, *object);
  }
  auto code = creation_codes().find(state.name);
  if (code == creation_codes().end()) code = creation_codes().find(file.map_class);
  if (code != creation_codes().end()) code->second();
}

}  // namespace

namespace rooms {

bool change_requested() { return state.is_requested; }

void enter_requested() {
  if (state.current) {
    leave_for_good();
    world().end_room(false);
    state.layers.clear();
  }
  // Clean-up code may have asked for another room: the last request wins.
  state.is_requested = false;
  state.current = state.requested;
  state.name = state.current.name();
  state.entered_at = clock_time::program_seconds();
  const std::shared_ptr<const RoomFile> plan = read_file(state.name);
  const RoomFile& file = *plan;
  const auto size = state.sizes.find(state.current.key());
  state.width = size != state.sizes.end() ? size->second.first : file.width;
  state.height = size != state.sizes.end() ? size->second.second : file.height;
  world().resize_room(state.width, state.height);
  const std::string going_on = chance::luck();
  const bool repeats = chance::resume(std::exchange(state.next_luck, ""));
  state.luck = chance::luck();
  build(file);
  if (repeats) chance::resume(going_on);
}

void start_requested() { events::run(Event::room_start, "room start", &Instance::room_start); }

void leave_for_good() {
  if (!state.current) return;
  world().ending_room = true;  // what goes now doesn't go in play
  events::run(Event::room_end, "room end", &Instance::room_end);
}

void reset() { state = State(); }

}  // namespace rooms

namespace room {

CreationCode::CreationCode(const char* room, void (*code)()) { creation_codes().emplace(room, code); }

Room current() { return state.current; }
const std::string& name() { return state.name; }
double width() { return state.width; }
double height() { return state.height; }
double seconds() { return clock_time::program_seconds() - state.entered_at; }
const Record& properties() { return state.properties; }

void resize(double width, double height) {
  state.width = width;
  state.height = height;
  world().resize_room(width, height);
}
void resize(Room room, double width, double height) { state.sizes[room.key()] = {width, height}; }

bool exists(std::string_view name) { return static_cast<bool>(Room::named(name)); }
std::vector<std::string> names() { return manifest::room_names(); }
std::string map_class(std::string_view room) { return exists(room) ? read_file(room)->map_class : ""; }

void go_to(Room room) {
  if (room.name().empty()) throw Error("ERROR! The next room does not exist.");
  state.requested = room;
  state.is_requested = true;
}
void restart() { go_to(state.current); }
std::string luck() { return state.luck; }
void make_next_with(std::string luck) { state.next_luck = std::move(luck); }
bool leaving() { return state.is_requested; }
bool ending() { return world().ending_room; }

Layer& create_layer(std::string_view name, double depth) {
  auto& layer = state.layers.emplace_back(std::make_unique<Layer>());
  layer->name = name;
  layer->depth = depth;
  layer->number = ++state.last_layer;
  return *layer;
}

Layer* layer(std::string_view name) {
  for (const auto& layer : state.layers)
    if (layer->name == name) return layer.get();
  return nullptr;
}

std::vector<Layer*> layers() {
  std::vector<Layer*> sorted;
  for (const auto& layer : state.layers) sorted.push_back(layer.get());
  std::stable_sort(sorted.begin(), sorted.end(), [](const Layer* a, const Layer* b) { return a->depth > b->depth; });
  return sorted;
}

std::vector<Instance*> instances_on(const Layer& layer) {
  std::vector<Instance*> found;
  for (Instance& instance : all_even_switched_off<Instance>())
    if (World::layer_of(instance) == layer.number && instance.depth == layer.depth) found.push_back(&instance);
  std::reverse(found.begin(), found.end());
  return found;
}

std::uint32_t layer_of(const Instance& instance) { return World::layer_of(instance); }

void destroy_layer(Layer& layer) {
  for (Instance* instance : instances_on(layer)) instance->remove();
  std::erase_if(state.layers, [&](const auto& known) { return known.get() == &layer; });
}

}  // namespace room

Instance& create_on_layer(const ObjectType& type, double x, double y, std::string_view layer_name) {
  const Layer* layer = room::layer(layer_name);
  if (!layer) throw Error("ERROR! The room " + room::name() + " has no layer " + std::string(layer_name));
  return create_on_layer(type, x, y, *layer);
}

Instance& create_on_layer(const ObjectType& type, double x, double y, const Layer& layer, const Record& values) {
  Instance& instance = world().construct(type, x, y, layer.depth);
  World::put_on_layer(instance, layer.number, layer.depth);
  for (const auto& [name, value] : values) instance.set(name, value);
  world().run_created(instance);
  return instance;
}
