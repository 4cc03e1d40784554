#include "console/argument_values.h"
#include "console/console_command.h"
#include "console/known_names.h"
#include "core/game_centre.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "entities/entity_object.h"
#include "player/player_object.h"
#include "runtime/dialog.h"

namespace {

constexpr char help_of_teleport[] =
    "Command \"{0}\" allow you to teleport yourself in to specific location.\n\nStructure of command is :\n\n"
    "{0} [x] [y]\n\n"
    "Note y axis is inverted! If coordinates arguments not prefixed with any symbol then they relative to top left "
    "corner of the map. But you can use \"~\" prefix to make coordinates relative to the player, and \"^\" prefix to "
    "make coordinates relative to the cursor. Absence of coordinate argument treated as \"^0\".\n\n"
    "Here is usage examples :\n\n{0}\n\n{0} 500 800\n\n{0} ~ ~30\n\n{0} ^-40 ^\n\n\n\n\n\n\n\n\n";

constexpr char help_of_destroy[] =
    "Command \"{0}\" allow you to destroy all instaces of the specific object.\n\nStructure of command is :\n\n"
    "{0} destroyed_object_type\n\n\nHere is usage examples :\n\n{0} obj_dev_lamps\n\n{0} ent_door\n\n"
    "{0} obj_legacy_wall\n\n\n\n\n\n";

constexpr char help_of_activate[] =
    "Command \"{0}\" allow you to activate entities with specified name.\n\nStructure of command is :\n\n"
    "{0} target [case_insensetive]\n\n"
    "Note - names of entities are case sensetive, but all characters are lowercased in manual console. To get around "
    "this - set case_insensetive to true when using this command in manual console. Keep in mind that nscripts and "
    "Entity Console are case sensetive and don't requre usage of case_insensetive argument.\n\n"
    "Here is usage examples :\n\n{0} name_of_entity\n\n{0} \"name\\ of\\ entity\" //whitespaces in name\n\n"
    "{0} \"\"\" //just \" as name\n\n{0} nameOfAnotherEntity true\n\n\n\n\n\n";

constexpr char wrong_flag[] =
    "\". \nYou need to use either \"true\" or \"false\" or don't use \"case_insensetive\" at all. \n"
    "And don't forget to wrap your \"target\" string in to \"\" and add \\ before whitespaces in it.";

constexpr PlaceFaults nowhere_to_go{
    "Command failed. Teleport Canceled. There is no obj_Player on map !",
    "Command failed. Teleport Canceled. There is no obj_Cursor on map!",
    "Command failed. Something goes wrong in type convertion .",
};

bool teleport(ConsoleLine& line) {
  PlayerObject* player = first<PlayerObject>();
  if (!player) {
    show_message_smart(nowhere_to_go.no_player);
    return false;
  }
  const std::optional<Place> place = read_place(line.argument(0), line.argument(1), nowhere_to_go);
  if (!place) return false;
  player->x = place->x;
  player->y = place->y;
  return true;
}

bool destroy_all(ConsoleLine& line) {
  const ObjectType* type = type_called(line.argument(0));
  if (!type) {
    show_no_such_type(line.argument(0));
    return false;
  }
  switch_on(*type);
  for (Instance& instance : all(*type)) instance.destroy();
  replace_lost_game_centre(0, 0, 0);
  return true;
}

bool activate(ConsoleLine& line) {
  std::string target = line.argument(0);
  if (target == "\"")
    target.clear();
  else if (const auto quoted = quoted_text(target))
    target = std::string(*quoted);
  const ReadNumber any_case = read_flag(line.argument(1));
  if (!any_case.fault.empty()) {
    show_message_smart("Wrong value in \"case_insensetive\" argument - \"" + line.argument(1) + wrong_flag);
    debug::log(any_case.fault);
    return false;
  }
  if (target.empty()) return false;

  const auto spelled = [&](const std::string& name) { return any_case.number != 0 ? lower_case(name) : name; };
  const std::string wanted = spelled(target);
  bool found = false;
  for (EntityObject& entity : all<EntityObject>()) {
    if (spelled(entity.e_name) != wanted) continue;
    entity.entity_activate();
    found = true;
  }
  return found;
}

const ConsoleCommands teleport_destroy_activate_commands{{
    {.words = {"teleport", "tp"},
     .help = help_of_teleport,
     .acts_without_arguments = true,
     .cheat = Cheat::marks,
     .run = teleport},
    {.words = {"destroy", "dst", "delete", "dlt"}, .help = help_of_destroy, .cheat = Cheat::marks, .run = destroy_all},
    {.words = {"activate", "act"}, .help = help_of_activate, .run = activate},
}};

}  // namespace
