#include "console/argument_values.h"
#include "console/console_command.h"
#include "console/known_names.h"
#include "core/message_box.h"
#include "core/replace_all.h"
#include "core/saved_games.h"
#include "entities/core/full_room.h"
#include "runtime/dialog.h"
#include "runtime/instances.h"

namespace {

constexpr char help_of_spawn[] =
    "Command \"{0}\" allow you to spawn instace of specific object type on specific coordinates, and optionally you "
    "can even programm properties of spawned object instance.\n\nStructure of command is :\n\n"
    "{0} obj_object_type [x] [y] [property_name_1=value] [property_name_2=value] [etc..]\n\n"
    "Note y axis is inverted! If coordinates arguments not prefixed with any symbol then they relative to top left "
    "corner of the map. But you can use \"~\" prefix to make coordinates relative to the player, and \"^\" prefix to "
    "make coordinates relative to the cursor. Absence of coordinate argument treated as \"^0\".\n"
    "For scripts compatability in this command any \"?/\" within properties values are expands in to script folder "
    "path same as in \"inject\" command.\n\nHere is usage examples :\n\n{0} obj_shaft\n\n{0} obj_shaft 500 800\n\n"
    "{0} obj_shaft ~-10 ~40\n\n{0} obj_shaft ^ ^-10\n\n"
    "{0} obj_shaft ~ ~ direction=90 dmg=100 spd=0.5\n\n\n\n\n\n\n\n\n\n\n\n";

constexpr PlaceFaults nowhere_to_spawn{
    "Command failed. Spawn Canceled. There is no obj_Player on map!",
    "Command failed. Spawn Canceled. There is no obj_Cursor on map!",
    "Command failed. Something goes wrong in type convertion of the x or y. ",
};

constexpr char no_color_of_thing[] =
    "Command failed. Spawn Canceled. Color convertion error. Don't forget, if setted value start with # then it "
    "treats as collor and shold have format #rrggbb where r, g, and b are one of follow numbers - "
    "(0123456789abcdef). \nTechnical details : ";

constexpr char no_number_of_thing[] =
    "Setting of variable failed. Spawn Canceled. Make sure that number value that you trying to set consist only "
    "with digits (013456789), point (.) and minus (-). If you intend to use string as value please add \" around it. "
    "\nTechnical details : ";

constexpr char no_property[] =
    "\". Spawn Canceled. Make sure that your _named_binary_tag have structure like this name=value for real numbers, "
    "name=\"value\" for strings and name=#ffffff for colors. \nTechnical details : ";

// "name=value". What is wrong with it, or "".
std::string set_property(Instance& instance, const std::vector<std::string>& variables, const std::string& property,
                         const std::string& assets_folder) {
  const std::size_t equals = property.find('=');
  if (equals == std::string::npos || equals == 0)
    return "Error while parsing _named_binary_tag\"" + property + no_property +
           "Equal sign (=) missing or placed incorectly";
  const std::string name = as_spelled_in(variables, property.substr(0, equals));
  if (!instance.has(name))
    debug::log("There is no propety with name \"" + name + "\", but this is fine, game will create it.");
  const std::string text = property.substr(equals + 1);
  if (const auto quoted = quoted_text(text)) {
    instance.set(name, replace_all(std::string(*quoted), "?/", assets_folder));  // beside the script
    return "";
  }
  const bool is_color = text.starts_with('#');
  const ReadNumber value = text == "true"    ? ReadNumber{1}
                           : text == "false" ? ReadNumber{0}
                           : is_color        ? read_color(text)
                                             : read_number(text);
  if (!value.fault.empty()) return (is_color ? no_color_of_thing : no_number_of_thing) + value.fault;
  instance.set(name, value.number);
  return "";
}

bool set_properties(Instance& instance, const ConsoleLine& line) {
  const std::vector<std::string> variables = instance.variable_names();
  for (std::size_t place = 3; !line.argument(place).empty(); ++place) {
    const std::string fault = set_property(instance, variables, line.argument(place), line.assets_of_script());
    if (fault.empty()) continue;
    show_message_smart(fault);
    instance.destroy();
    return false;
  }
  return true;
}

bool spawn(ConsoleLine& line) {
  const std::optional<Place> place = read_place(line.argument(1), line.argument(2), nowhere_to_spawn);
  if (!place) return false;
  const ObjectType* type = type_called(line.argument(0));
  if (!type) {
    show_no_such_type(line.argument(0));
    return false;
  }
  if (room_is_full()) return false;
  Instance& instance = create(*type, place->x, place->y, 0);
  keep_in_saves(instance);
  // Things that exist once leave as a second one, and that is fine.
  const bool succeeded = instance.gone() || set_properties(instance, line);
  line.mark_cheat();
  return succeeded;
}

const ConsoleCommands spawn_commands{{
    {.words = {"spawn", "sp", "summon", "sm"}, .help = help_of_spawn, .cheat = Cheat::by_itself, .run = spawn},
}};

}  // namespace
