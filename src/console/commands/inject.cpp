#include <algorithm>

#include "console/argument_values.h"
#include "console/console_command.h"
#include "console/globals_console.h"
#include "core/message_box.h"
#include "custommap/map_globals.h"
#include "custommap/prefab.h"
#include "custommap/prefab_layers.h"
#include "entities/core/full_room.h"
#include "entities/core/unique_id.h"
#include "runtime/files.h"

// Builds a prefab into the running level.

namespace {

constexpr char help_of_inject[] =
    "Command \"{0}\" allow you to inject all objects from specified prefab file in to current map.\nprefab_name "
    "should be with prefix \"!prefab\" and without file extension.\nasset_folder by default are \"?/\".\n\"?/\" "
    "expanded in to \"{folder of script}/{folder with the same name as the script name}\" (in case when command "
    "executed in script) (_i.e. it work same as folders for cutommaps resources) or in to \"\" (in case of simple "
    "command execution without any scripts).\nSo , except \"?/\" , _asset_folder work in the same way as "
    "e_assets_folder in Entity Prefaber. If you want to use prefab from your cutommap then define _asset_folder as \""
    "\" or \"your_custommap_resources_folder\". If you want for example use prefab from \""
    "%localappdata%/nocthera/my_prefabs/\" then, write \"%/my_prefabs\". And if you want to use prefab from steam "
    "workshop you needd to use for example \">/4170953862/GRAVEWICK\"\nNote - _asset_folder are \"sticky\". It will "
    "be inherited by all entities and objects in their e_assets_folder , unless you are explicitly redefine "
    "e_assets_folder for them inside prefab.\nmake_unique by default are false. Please read Entity Prefaber "
    "(ent_prefaber) documentation in Entity List to uderstand how to use enabled _make_unique.\nIf you want so your "
    "entities and objects from your injection would not have a name collisions with other peoples injected entities "
    "and objects - learn how to use _make_unique!\nNote x and y by default are \"0\" (unlike \"^0\" in other "
    "commands).\nNote y axis is inverted! If coordinates arguments not prefixed with any symbol then they relative "
    "to top left corner of the map. But you can use \"~\" prefix to make coordinates relative to the player, and \"^"
    "\" prefix to make coordinates relative to the cursor.\nBoth x and y can be \"AUTO\". This keyword replaced with "
    "auto incremented position outside of map (negative coordinates), wich is also accounts for prefab width/height "
    "respectively. Use this keyword if you need to make sure that yours/others prefabs doesn't collide with each "
    "others.\ncreate_image_layers and _create_tile_layers by default are false. This is an experimental features "
    "that still work in progress. Don't use them unless you really need to.\n\n"
    "\nStructure of command is :\n\n{0} _prefab_name [_asset_folder] [_make_unique] [x] [y] [_create_image_layers] "
    "[_create_tile_layers]\n";

constexpr PlaceFaults nowhere_to_inject{
    "Command failed. Injection Canceled. There is no obj_Player on map!",
    "Command failed. Injection Canceled. There is no obj_Cursor on map!",
    "Command failed. Something goes wrong in type convertion of the x or y. ",
};

// An empty folder and "?/" are the script's own. `""` is the empty one, which means the map's.
std::string folder_beside(const ConsoleLine& line) {
  if (line.argument(1).empty()) return line.assets_of_script();
  const std::string folder = without_quotes(line.argument(1));
  return folder.starts_with("?/") ? line.assets_of_script() + folder.substr(2) : folder;
}

struct Flags {
  bool make_unique = false, image_layers = false, tile_layers = false;
};

std::optional<Flags> read_flags(const ConsoleLine& line) {
  Flags flags;
  const std::tuple<std::size_t, const char*, bool*> arguments[] = {
      {2, "make_unique", &flags.make_unique},
      {5, "create_image_layers", &flags.image_layers},
      {6, "create_tile_layers", &flags.tile_layers},
  };
  for (const auto& [place, name, flag] : arguments) {
    const ReadNumber read = read_flag(line.argument(place));
    if (!read.fault.empty()) {
      show_message_smart("Command failed. Injection Canceled. Wrong value in \"" + std::string(name) +
                         "\" argument - \"" + line.argument(place) +
                         "\". \nYou need to use either \"true\" or \"false\".");
      return {};
    }
    *flag = read.number != 0;
  }
  return flags;
}

// A coordinate that the prefab chooses by itself: beside all that did so before, where no level reaches.
constexpr std::string_view automatic = "AUTO";

std::string coordinate(const ConsoleLine& line, std::size_t place) {
  const std::string text = without_quotes(line.argument(place));
  return text.empty() ? "0" : text;
}

double next_free(double& taken, double size) { return taken -= size; }

bool inject(ConsoleLine& line) {
  const std::string folder = folder_beside(line);
  const std::optional<std::string> path = find_prefab(without_quotes(line.argument(0)), folder);
  const std::optional<Flags> flags = path ? read_flags(line) : std::nullopt;
  if (!flags) return false;

  const std::string x = coordinate(line, 3), y = coordinate(line, 4);
  const bool finds_x = x == automatic, finds_y = y == automatic;
  std::optional<Place> place = read_place(finds_x ? "0" : x, finds_y ? "0" : y, nowhere_to_inject);
  if (!place) return false;

  const std::string text = files::read_text(*path).value_or("");
  const std::optional<Value> content = parse_prefab(
      text,
      "Reading of the prefab is failed! If you manually edited prefab then check it in the external editor that have "
      "JSON syntax highlighting (like \"VS Code\") to find out what the problem is.");
  const RecordRef prefab = content ? prefab_in(*content, *path, text) : nullptr;
  if (!prefab || room_is_full()) return false;
  line.mark_cheat();

  const auto pixels = [&](const char* cells, const char* size) {
    return prefab->get(cells).number() * prefab->get(size).number();
  };
  if (finds_x) place->x = next_free(global::injected_prefabs_auto_x, pixels("width", "tilewidth"));
  if (finds_y) place->y = next_free(global::injected_prefabs_auto_y, pixels("height", "tileheight"));
  set_globals_using_array_of_structs(prefab->get("properties"));
  if (flags->make_unique) make_unique_id();
  create_layers_of_prefab(*prefab, {without_quotes(line.argument(0)), folder},
                          {.image_layers = flags->image_layers,
                           .tile_layers = flags->tile_layers,
                           .x = place->x,
                           .y = place->y,
                           .make_unique = flags->make_unique,
                           .assets_folder = folder,
                           .tiles_folder = folder});
  return true;
}

const ConsoleCommands inject_commands{{
    {.words = {"inject", "injection"}, .help = help_of_inject, .cheat = Cheat::by_itself, .run = inject},
}};

}  // namespace
