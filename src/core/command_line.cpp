#include "core/command_line.h"

#include <algorithm>

#include "runtime/program.h"

Room game_parse_and_execute_start_parameters() {
  const auto& arguments = program::arguments();
  const bool without_logo = std::find(arguments.begin(), arguments.end(), "-nologo") != arguments.end();
  return without_logo ? Room("rm_menu_main") : Room();
}
