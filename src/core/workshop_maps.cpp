/*
 * Reads the player's ids from the service and rebuilds the list of maps found in the folders of
 * subscribed items. Each map is recorded both in an array and in one joined text, with a separate
 * count, and the three must be changed together.
 */
#include "core/workshop_maps.h"

#include <algorithm>
#include <exception>

#include "core/globals_service.h"
#include "custommap/globals_custommap.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/service.h"

namespace {

void add_maps_in(std::string folder) {
  // With one kind of slash and none at the end, the part behind the last slash is the item's own
  // name.
  std::replace(folder.begin(), folder.end(), '\\', '/');
  while (folder.ends_with('/')) folder.pop_back();
  const std::size_t last_slash = folder.rfind('/');
  const std::string item = folder.substr(last_slash == std::string::npos ? 0 : last_slash + 1);
  for (const char* pattern : {"*.json", "*.tmj"}) {
    for (const std::string& file : files::list(folder, pattern)) {
      if (file.starts_with("!prefab")) continue;
      // For the item folder "/w/123" and the file "cave.tmj" this is ">/123/cave". Only the last
      // extension goes.
      const std::string entry = ">/" + item + "/" + file.substr(0, file.rfind('.'));
      global::workshop_custommaps_array->emplace_back(entry);
      ++global::workshop_custommaps_array_length;
      global::workshop_custommaps += entry;
      // The first map found sets the parent folder, slash included: "/w/" for "/w/123". Later ones
      // leave it, and so does a new listing.
      if (global::steam_workshop_folder.empty())
        global::steam_workshop_folder = folder.substr(0, last_slash == std::string::npos ? 0 : last_slash + 1);
    }
  }
}

}  // namespace

void read_service_ids() {
  global::steam_player_id = service::user_id();
  global::steam_app_id = service::application_id();
  // An unknown player is only logged; the ids are stored either way.
  const bool known = !global::steam_player_id.empty() && global::steam_player_id != "0";
  debug::log(std::string("Steam PlayerID - ") + (known ? "OK" : "ERROR"));
  debug::log("Steam AppID: " + global::steam_app_id);
}

void list_workshop_maps() {
  // A new list instead of a cleared one: whoever still holds the former one keeps its entries.
  global::workshop_custommaps_array = std::make_shared<List>();
  global::workshop_custommaps_array_length = 0;
  global::workshop_custommaps.clear();
  // An exception ends the listing, but the maps added before it stay.
  try {
    for (const std::string& item : service::subscribed_items())
      if (const std::string folder = service::item_folder(item); !folder.empty()) add_maps_in(folder);
    debug::log(global::steam_workshop_folder.empty()
                   ? "Can't get the Steam Workshop Folder Path!"
                   : "Steam Workshop Folder Path is - " + global::steam_workshop_folder);
  } catch (const std::exception& error) {
    debug::log(std::string("Critical error in Steam Workshop Folder Path getter :\n") + error.what());
  }
}
