#include "console/argument_values.h"
#include "console/console_command.h"
#include "console/globals_console.h"
#include "console/keeps_file.h"
#include "console/known_names.h"
#include "core/message_box.h"
#include "level/globals_gamemode.h"
#include "level/new_game.h"
#include "runtime/dialog.h"
#include "runtime/sprites.h"

namespace {

constexpr char help_of_sprite_save[] =
    "Command \"{0}\" allow you to save sprite from game as .png files.\n\nStructure of command is :\n\n"
    "{0} sprite_name\n\n\nHere is usage examples :\n\n{0} spr_menu_disclaimer\n\n{0} spr_gibs\n\n"
    "{0} spr_playerseat\n\n\n\n\n\n";

constexpr char help_of_global_set[] =
    "Command \"{0}\" allow you to set value in specific global property.\n\nStructure of command is :\n\n"
    "{0} _global_name value\n\n\nHere is usage examples :\n\n{0} arcade_score 123456789\n\n{0} level_lantern true\n\n"
    "{0} level_lightmap #ff00ff\n\n{0} stats_time 3000\n\n\n\n\n\n\n";

constexpr char help_of_global_get[] =
    "Command \"{0}\" allow you to look at what stored in specific global property.\n\nStructure of command is :\n\n"
    "{0} _global_name\n\n\nHere is usage examples :\n\n{0} arcade_score\n\n{0} level_lantern\n\n"
    "{0} stats_time\n\n\n\n\n\n";

constexpr char no_color[] =
    "Command failed. Color convertion error. Don't forget, if setted value start with # then it treats as collor and "
    "shold have format #rrggbb where r, g, and b are one of follow numbers - (0123456789abcdef). \n"
    "Technical details : ";

constexpr char no_number[] =
    "Command failed. Make sure that number value that you trying to set consist only with digits (013456789), point "
    "(.) and minus (-). If you intend to use string as value please add \" around it. \nTechnical details : ";

// So that a map can bring its own copy of a picture.
bool save_sprite(ConsoleLine& line) {
  const std::string& name = line.argument(0);
  const Sprite sprite = sprite_called(name);
  const std::string path = "saved_sprite_" + name + ".png";
  if (sprites::exists(sprite)) return keeps_file(line, path) || sprites::save_strip(sprite, path);
  if (line.typed())
    show_message_smart("Command failed. Can't save sprite \"" + name +
                       "\". Please use \"sprite list\" command to get a full list of game sprites in the current game "
                       "version.");
  return false;
}

// As it is really spelled; "" when there is none.
std::string name_of_global(const std::string& name) {
  const Record* names = global::globals_lowercase_names.as_record();
  return names ? names->get(name).as_text() : "";
}

void remember_global(const std::string& name) {
  if (Record* names = global::globals_lowercase_names.as_record()) (*names)[name] = name;
  debug::log("There is no global with name \"" + name + "\", but this is fine, game will create it.");
}

// What a map's script writes is saved and forgotten with the game, as what its entities write is.
void write_global(const ConsoleLine& line, const std::string& name, const Value& value) {
  if (!line.typed() && global::gamemode_custommap)
    set_global_for_this_game(name, value);
  else
    globals::set(name, value);
}

bool set_global(ConsoleLine& line) {
  std::string name = name_of_global(line.argument(0));
  if (name.empty()) remember_global(name = line.argument(0));
  const std::string& text = line.argument(1);
  if (const auto quoted = quoted_text(text)) {
    write_global(line, name, *quoted);
    return true;
  }
  const Value flag = string_to_bool(text);
  const bool is_color = text.starts_with('#');
  const ReadNumber value = !flag.is_text() ? ReadNumber{flag.number()}
                           : is_color      ? read_color(text)
                                           : read_number(text);
  if (!value.fault.empty()) {
    show_message_smart((is_color ? no_color : no_number) + value.fault);
    return false;
  }
  write_global(line, name, value.number);
  line.mark_cheat();
  return true;
}

bool show_global(ConsoleLine& line) {
  const std::string name = name_of_global(line.argument(0));
  if (name.empty()) {
    show_message_smart("There is no global with name \"" + line.argument(0) + "\"! You can't get what does not exist!");
    return true;
  }
  const Value value = globals::get(name);
  show_message_smart("global \"" + name + "\" have value \"" + value.text() + "\". typeof is \"" +
                     std::string(name_of(value.kind())) + "\"");
  return true;
}

const ConsoleCommands assets_and_globals_commands{{
    {.words = {"sprite save"}, .help = help_of_sprite_save, .run = save_sprite},
    {.words = {"global set", "g set"}, .help = help_of_global_set, .cheat = Cheat::by_itself, .run = set_global},
    {.words = {"global get", "g get"}, .help = help_of_global_get, .run = show_global},
}};

}  // namespace
