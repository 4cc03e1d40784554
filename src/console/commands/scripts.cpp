#include <algorithm>

#include "console/argument_values.h"
#include "console/complex_commands.h"
#include "console/console_command.h"
#include "console/known_names.h"
#include "console/line_nest.h"
#include "core/console.h"
#include "core/message_box.h"
#include "entities/assets/asset_path.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "runtime/files.h"
#include "runtime/room.h"

// Scripts are files of console lines. Each line runs as if a map had sent it.

namespace {

constexpr char extension[] = ".nscript";

struct Script {
  std::vector<std::string> lines;
  std::string assets_folder;  // what its lines mean by "?/"
};

Script read_script(const std::string& path, std::string assets_folder) {
  const std::optional<std::string> text = files::read_text(path);
  if (!text) report_recoverable_fault("ERROR! File \"" + path + "\" not found.");
  return {files::lines_of(text.value_or("")), std::move(assets_folder)};
}

// The folder that has the script's name and stands beside it.
std::string folder_of(const std::string& path) { return path.substr(0, path.size() - (sizeof extension - 1)) + '/'; }

using Condition = bool (*)(std::string_view operand);

bool in_room(std::string_view name) { return room::name() == name; }
bool has_global(std::string_view name) { return any_type_to_ansi_bool(globals::get(name)); }
bool in_personal_hell(std::string_view) { return in_room("rm_level_personalHell"); }
bool in_arcade(std::string_view) { return global::gamemode_arcade; }
bool in_default_run(std::string_view) { return global::gamemode_arcade && !global::gamemode_custommap; }
bool in_custommap(std::string_view) { return global::gamemode_custommap; }
bool always(std::string_view) { return true; }

// A line that ends its script. Where the word ends in a blank, the rest of the line belongs to the condition.
struct Stop {
  std::string_view word;
  Condition condition;
  bool stops_when = true;
};
constexpr Stop stops[] = {
    {"#stopifnotroom ", in_room, false},
    {"#stopifroom ", in_room},
    {"#stopifnotglobal ", has_global, false},
    {"#stopifglobal ", has_global},
    {"#stopifnotpersonalhell", in_personal_hell, false},
    {"#stopifpersonalhell", in_personal_hell},
    {"#stopifnotarcade", in_arcade, false},
    {"#stopifarcade", in_arcade},
    {"#stopifnotdefaultrun", in_default_run, false},
    {"#stopifdefaultrun", in_default_run},
    {"#stopifnotcustommap", in_custommap, false},
    {"#stopifcustommap", in_custommap},
    {"#stop", always},
};

bool ends_script(std::string_view line) {
  if (!line.starts_with('#')) return false;
  return std::ranges::any_of(stops, [&](const Stop& stop) {
    const bool called = stop.word.ends_with(' ') ? line.starts_with(stop.word) : line == stop.word;
    return called && stop.condition(line.substr(stop.word.size())) == stop.stops_when;
  });
}

bool run_scripts(const ConsoleLine& line, const std::vector<Script>& scripts, bool may_mark_cheats) {
  for (const Script& script : scripts) {
    const ConsoleOrigin origin{.place = line.origin.place,
                               .marks_cheats = may_mark_cheats,
                               .sounds = false,
                               .assets_folder = script.assets_folder};
    for (const std::string& command : script.lines) {
      if (!LineNest::holds() || ends_script(command)) break;
      execute_console_command(command, origin);
    }
  }
  return true;
}

// "scripts_3" and "scripts_auto" are folders.
bool run_folder(ConsoleLine& line) {
  global::achiev_scripts_usage_warning = true;
  const std::string folder = "scripts/" + line.word.substr(line.word.find("scripts_")) + '/';
  std::vector<Script> scripts;
  for (const std::string& name : files::list(folder, std::string("*") + extension))
    scripts.push_back(read_script(folder + name, folder_of(folder + name)));
  return run_scripts(line, scripts, true);
}

void run_named(const ConsoleLine& line, const std::string& name, std::string folder, bool may_mark_cheats) {
  folder = without_quotes(std::move(folder));
  // A map's lines have no folder but the map's own.
  if (!line.typed() && folder.empty() && !line.origin.assets_folder.empty())
    folder = line.assets_of_script();
  else if (!line.typed() && folder.starts_with("?/"))
    folder = line.assets_of_script() + folder.substr(2);
  const std::string path = get_file_dir_of_asset("scripts", folder, without_quotes(name), &extension[1]);
  const Script script = line.typed() ? read_script(path_called(path), "") : read_script(path, folder_of(path));
  run_scripts(line, {script}, may_mark_cheats);
}

bool run_script(ConsoleLine& line) {
  global::achiev_scripts_usage_warning = true;
  if (!complex_commands_serve(line)) return false;
  if (!answers_call_for_help(line, "Command \"{0}\" allow you to execute nscript .\n\nStructure of command is :\n\n"
                                   "{0} script_name [asset_folder]\n\n\n\n\n\n\n\n"))
    run_named(line, line.argument(0), line.argument(1), line.origin.script_marks_cheats);
  return true;
}

// As the game starts.
bool run_internal_script(ConsoleLine& line) {
  if (line.typed()) return false;
  global::achiev_scripts_usage_warning = true;
  run_named(line, line.origin.script, line.origin.assets_folder, true);
  return true;
}

bool run_script_of_map(ConsoleLine& line) {
  const ConsoleOrigin& origin = line.origin;
  const std::string path = get_file_dir_of_asset("scripts", origin.assets_folder, origin.script, &extension[1]);
  return run_scripts(line, {read_script(path, "")}, origin.script_marks_cheats);
}

const ConsoleCommands scripts_commands{{
    {.words = {"run scripts_0", "scripts_0", "run scripts_1", "scripts_1", "run scripts_2", "scripts_2",
               "run scripts_3", "scripts_3", "run scripts_4", "scripts_4", "run scripts_5", "scripts_5",
               "run scripts_6", "scripts_6", "run scripts_7", "scripts_7", "run scripts_8", "scripts_8",
               "run scripts_9", "scripts_9", "run scripts_auto", "scripts_auto"},
     .run = run_folder},
    {.words = {"run script_internal"}, .run = run_internal_script},
    {.words = {"run script"}, .checks_by_itself = true, .run = run_script},
    // "run scripts 3" is a slip: folders are called with an underscore.
    {.words = {"run scripts"}, .checks_by_itself = true, .run = [](ConsoleLine&) { return false; }},
    {.words = {"run script_personal_hell", "run script_entity"}, .run = run_script_of_map},
}};

}  // namespace
