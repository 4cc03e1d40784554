#include "runtime/world/paint.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

#include "runtime/clock.h"
#include "runtime/instances.h"
#include "runtime/machine.h"
#include "runtime/room.h"
#include "runtime/room_luck.h"
#include "runtime/world/events.h"
#include "runtime/world/tile_layer.h"

namespace {

struct Item {
  double depth;
  std::uint32_t order;
  enum class Kind : std::uint8_t { layer, instance, particles } kind;
  union {
    const Layer* layer;
    std::uint32_t place;  // in the roster
    std::uint32_t particles;
  };
  bool operator<(const Item& other) const { return depth != other.depth ? depth > other.depth : order < other.order; }
};

// Kept from frame to frame, so that nothing is allocated.
std::vector<Item> items;

void add_instances(bool with_gui_only) {
  const Roster& roster = world().roster;
  static std::vector<std::uint32_t> hidden_layers;
  hidden_layers.clear();
  for (const Layer* layer : room::layers())
    if (!layer->visible) hidden_layers.push_back(layer->number);
  const auto& words = roster.awake().words();
  for (std::size_t word = 0; word < words.size(); ++word)
    for (std::uint64_t left = words[word]; left; left &= left - 1) {
      const std::size_t place = word * 64 + static_cast<std::size_t>(std::countr_zero(left));
      if (with_gui_only && !roster.handlers(Event::draw_gui).has(place)) continue;
      const Instance& instance = *roster.at(place);
      if (!instance.visible) continue;
      if (!hidden_layers.empty() && std::find(hidden_layers.begin(), hidden_layers.end(),
                                              World::layer_of(instance)) != hidden_layers.end())
        continue;
      Item item{instance.depth, static_cast<std::uint32_t>(place) + 0x10000u, Item::Kind::instance, {}};
      item.place = static_cast<std::uint32_t>(place);
      items.push_back(item);
    }
}

void run_items(const char* event, void (Instance::*handler)()) {
  std::sort(items.begin(), items.end());
  const Roster& roster = world().roster;
  for (std::size_t i = 0; i < items.size(); ++i) {
    const Item item = items[i];
    if (item.kind == Item::Kind::layer) {
      draw_layer(*item.layer);
    } else if (item.kind == Item::Kind::particles) {
      machine::picture::draw_particles(item.particles);
    } else if (roster.awake().has(item.place)) {
      Instance& instance = *roster.at(item.place);
      const Running running(instance, event);
      (instance.*handler)();
    }
  }
}

void paint_all() {
  items.clear();
  std::uint32_t order = 0;
  for (const Layer* layer : room::layers()) {
    if (!layer->visible || (!layer->background && !layer->picture)) continue;
    Item item{layer->depth, order++, Item::Kind::layer, {}};
    item.layer = layer;
    items.push_back(item);
  }
  add_instances(false);
  machine::picture::particle_systems([](double depth, std::uint32_t key) {
    Item item{depth, 0xffffffffu, Item::Kind::particles, {}};
    item.particles = key;
    items.push_back(item);
  });
  machine::picture::begin_room();
  run_items("draw", &Instance::draw);
  machine::picture::end_room();

  items.clear();
  add_instances(true);
  machine::picture::begin_gui();
  run_items("draw gui", &Instance::draw_gui);
  machine::picture::end_gui();
}

}  // namespace

// What trembles and flickers is decided by the time alone: it does so no faster where more frames are shown, and no look
// that a player chooses changes how the game goes on.
void paint_frame() {
  const std::string of_the_rules = chance::luck();
  chance::seed(static_cast<std::uint64_t>(clock_time::program_seconds() * 60 + 1e-6));
  paint_all();
  chance::resume(of_the_rules);
}
