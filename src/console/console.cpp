#include "console/console.h"

#include "console/dev_gameconsole_object.h"
#include "core/message_box.h"
#include "core/text_self_tests.h"
#include "player/meters_self_test.h"
#include "runtime/dialog.h"
#include "runtime/error.h"

void DevGameconsoleObject::step() {
  remove();
  execute_console_command(name, true);
}

void execute_console_command(std::string_view line, bool, const Record&, const ConsolePlace&) {
  debug::log("Console: " + std::string(line));
  if (line == "show_message_freeze test") {
    for (const char* text : {"Hello", "beutifull", "world", "!"}) show_message_freeze(text);
  } else if (line == "show_message_smart test") {
    for (const char* text : {"Your", "majesty", "is", "hungry", "!"}) show_message_smart(text);
  } else if (line == "rut") {
    test_apply_buffs_and_debuffs_to_damage();
    test_levenshtein_distance();
    test_ngram_simmilarity();
    test_string_split_ext_with_escaped_symbols();
    test_parse_user_input_string();
  } else if (line == "crash") {
    throw Error("ERROR! The game was asked to crash.");
  }
}

void type_console_command(std::string_view line) { create<DevGameconsoleObject>(0, 0).name = line; }

void open_console(const ConsolePlace& place) { create<DevGameconsoleObject>(place.x, place.y, place.depth); }

void free_console_resources() {}
