#include "custommap/cache_instances_layer_variable_object.h"

#include "core/game_centre.h"
#include "runtime/dialog.h"
#include "runtime/room.h"

bool cache_instances_layer_variable() {
  if (!is_export_wanted()) return false;
  debug::log("Caching instances layer variable...");
  switch_on_all();
  for (Instance& instance : all<Instance>()) instance.set("cached_layer", room::layer_of(instance));
  return true;
}
