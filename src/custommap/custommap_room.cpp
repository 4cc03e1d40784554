#include "custommap/custommap_room.h"

#include <cmath>
#include <utility>

#include "core/game_centre.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "custommap/map_globals.h"
#include "custommap/map_layers.h"
#include "enemies/enemy_base_object.h"
#include "entities/entity_object.h"
#include "entities/observers.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "level/level_start.h"
#include "player/pickable_object.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "world/ways/checkbox_object.h"
#include "world/ways/trigger_secret_object.h"

namespace {

Value properties_of_new_room;  // until its first frame

void create_player_in_the_middle() {
  create<PlayerObject>(std::floor(room::width() / 2), std::floor(room::height() / 2), 0);
}

void set_usual_settings() {
  using namespace global;
  unload_entities = level_lantern = false;
  level_next = "rm_menu_main";
  level_lightmap = color::rgb(32, 32, 32);
  level_lightmap_alpha = 1;
  level_music = level_lantern_allowed = true;
  if (personal_return) return;
  debug::log("SET TO NOTHING C");
  observer_storage = 0;
}

// What lies outside every such box counts as outside the world.
CheckboxObject& mark_whole_room_as_world() {
  return create<CheckboxObject>(0, 0, 1000, [](CheckboxObject& world) {
    world.image_xscale = room::width() / 32;
    world.image_yscale = room::height() / 32;
  });
}

void remember_as_last_played() {
  using namespace global;
  config_last_entry_custommap_name = entry_custommap_name;
  config_last_custommap_name = custommap_current;
  config_last_custommap_folder = custommap_folder;
  config_save_last_custommap();
}

// Their removal is then no death and no find: nothing drops, no target fires, no secret is lost.
void tell_of_the_end(const ObjectType& type) {
  switch_on(type);
  for (Instance& instance : all(type)) instance.room_end();
}

template <class Does>
void each_layer_of(ListRef& numbers, Does does) {
  for (Layer* layer : room::layers())
    for (const Value& number : *numbers)
      if (number.number() == layer->number) {
        does(*layer);
        break;
      }
  numbers->clear();
}

}  // namespace

bool custommap_build() {
  using namespace global;
  debug::log("//---------- Building " + custommap_current + " custom map ----------//");
  const Value parsed = std::exchange(custommap_struct, -1);
  const Record* map = parsed.as_record();
  if (!map) {
    report_fault("Error! Cant build the map! Structure is broken!");
    debug::log(end_of_step);
    return false;
  }
  // On the way back from the personal hell and into a saved game, the save knows nearly all settings.
  properties_of_new_room = map->get("properties");
  set_globals_before_the_level(properties_of_new_room, personal_return || game_loading_progress);
  CheckboxObject& whole_room = mark_whole_room_as_world();  // things look for the world as they are made
  create_layers_using_array_of_structs(*map);
  if (count<CheckboxObject>() > 1) whole_room.destroy();  // the map tells more exactly
  if (!exists<PlayerObject>()) create_player_in_the_middle();
  debug::log("Map '" + custommap_current + "' building completed.");
  debug::log(end_of_step);
  remember_as_last_played();
  return true;
}

void finish_start_of_custommap() { set_globals_of_begun_level(std::exchange(properties_of_new_room, {})); }

ROOM_CREATION(rm_custommap) {
  // Up to here the map that led on was played, and what it keeps went into its own folder.
  choose_custommap(global::custommap_current);
  set_usual_settings();
  if (!custommap_build()) {
    create_player_in_the_middle();
    global::custommap_folder.clear();
    global::custommap_name = "dev_custommap";
  }
  create_all_basis();
}

void tell_custommap_of_its_end() {
  if (room::current() != Room("rm_custommap")) return;
  switch_on<EntityObject>();
  tell_of_the_end(ControllerObject::type());  // it tells the observers
}

void custommap_clear() {
  using namespace global;
  if (room::current() != Room("rm_custommap")) return;
  tell_of_the_end(EnemyBaseObject::type());
  tell_of_the_end(PickableObject::type());
  tell_of_the_end(TriggerSecretObject::type());
  if (const ObjectType* secret = ObjectType::named("ent_secret")) tell_of_the_end(*secret);
  tell_custommap_of_its_end();

  debug::log("//----- Cleaning the custom map... -----//");
  for (const Value& picture : *custommap_assets) sprites::free(Sprite::from(picture.asset()));
  custommap_assets->clear();
  debug::log("All level assets deleted.");
  each_layer_of(custommap_backgrounds, [](Layer& layer) {
    layer.background = {};
    layer.picture.reset();
  });
  debug::log("All level backgrounds destroyed.");
  each_layer_of(custommap_layers, [](Layer& layer) { room::destroy_layer(layer); });
  debug::log("All level layers destroyed.");

  // The console can remove anything. At the program's end the controller goes for good.
  if (!room::ending() && replace_lost_game_centre(camera_x + 160, camera_y + 120, -1000000000))
    show_message_smart("OOPS, i deleted a game controller! Making a new one :)");
  debug::log("//----- Custom map clear. -----//");
}
