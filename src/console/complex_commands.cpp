#include "console/complex_commands.h"

#include "console/argument_values.h"
#include "console/console_line.h"
#include "console/globals_console.h"
#include "console/known_names.h"
#include "core/globals_game.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "core/replace_all.h"
#include "runtime/asset_names.h"
#include "runtime/dialog.h"

void enable_complex_commands(std::string_view label) {
  using namespace global;
  const std::string rule(40, '=');
  debug::log("\n" + rule);
  debug::log("Invoked complex commands cache initialisation by " + std::string(label) + " :");
  debug::log("Initialising objects array ...");
  objects_lowercase_names->clear();
  for (const ObjectType* type : game_types()) objects_lowercase_names->emplace_back(lower_case(type->name()));
  debug::log("Initialising sprite array ...");
  sprites_lowercase_names->clear();
  for (const std::string& name : sprites::names()) sprites_lowercase_names->emplace_back(lower_case(name));
  debug::log("Initialising globals map ...");
  globals_lowercase_names = Value::record();
  for (const std::string& name : globals::names()) (*globals_lowercase_names.as_record())[lower_case(name)] = name;
  game_events_log->emplace_back(label);
  debug::log("\nDone, complex commands are ready to use.");
  debug::log(rule + "\n");
}

std::string_view warning_of_complex_commands(const ConsoleLine& line) {
  if (line.typed())
    return "\"complex commands\" are not enabled! You can enable them with command \"enable complex commands\".";
  return "\"level complex commands\" are not enabled! You can enable them with command "
         "\"level enable complex commands\".";
}

bool complex_commands_serve(const ConsoleLine& line) {
  using namespace global;
  if (line.typed() ? console_complex_commands_enabled : console_complex_commands_enabled_not_manually) return true;
  if (line.typed() || !config_ignoreerrs || game_verbose_error_mode)
    show_message_smart(warning_of_complex_commands(line));
  return false;
}

bool answers_call_for_help(const ConsoleLine& line, std::string_view help) {
  if (!line.argument(1).empty() || !argument_is_a_call_for_help(line.argument(0))) return false;
  show_message_smart(replace_all(std::string(help), "{0}", line.word));
  return true;
}
