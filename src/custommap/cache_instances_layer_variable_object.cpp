#include "custommap/cache_instances_layer_variable_object.h"

#include "core/program/gamecontroller_object.h"
#include "runtime/dialog.h"
#include "runtime/room.h"

bool cache_instances_layer_variable() {
  const GamecontrollerObject* game = gamecontroller();
  const bool requested = game && (game->save_level_on_next_frame || game->save_full_level_on_next_frame ||
                                  game->save_all_story_levels > 0);
  if (!requested) return false;
  debug::log("Caching instances layer variable...");
  switch_on_all();
  for (Instance& instance : all<Instance>()) instance.set("cached_layer", room::layer_of(instance));
  return true;
}
