#include "console/console_command.h"
#include "console/keeps_file.h"
#include "core/message_box.h"
#include "core/saved_games.h"
#include "core/text_self_tests.h"
#include "entities/logic/calculator_entity.h"
#include "player/meters_self_test.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/json.h"

namespace {

bool run_self_tests(ConsoleLine&) {
  test_apply_buffs_and_debuffs_to_damage();
  test_levenshtein_distance();
  test_ngram_simmilarity();
  test_string_split_ext_with_escaped_symbols();
  test_parse_user_input_string();
  return true;
}

bool show_four_boxes(ConsoleLine&) {
  for (const char* text : {"Hello", "beutifull", "world", "!"}) show_message_freeze(text);
  return true;
}

bool show_five_boxes(ConsoleLine&) {
  for (const char* text : {"Your", "majesty", "is", "hungry", "!"}) show_message_smart(text);
  return true;
}

// The smallest that loads: a game that begins in the cave. Whoever downloads a map or a script doesn't want it to
// replace their game.
bool write_empty_save(ConsoleLine& line) {
  if (!line.typed()) return false;
  const Value game = Value::record({{"gamemode_custommap", false}, {"room", "rm_level_cave"}});
  return keeps_file(line, slot_file(0)) ||
         files::write(slot_file(0), json::write(Value::list({game, Value::record()})) + '\0');
}

bool crash(ConsoleLine&) { throw Error("ERROR! The game was asked to crash."); }

// In the next frame, outside the console.
bool crash_harder(ConsoleLine&) {
  create<CalculatorEntity>(16, 16, 0, [](CalculatorEntity& calculator) {
    constexpr int cosine = 29;
    calculator.e_name = calculator.e_output_target = "intentional_error_producer";
    calculator.e_output_parm = "e_input_b";
    calculator.e_input_a = "Hello World";
    calculator.e_calc_type = cosine;
    calculator.e_activated = calculator.ends_the_game = true;
  });
  return true;
}

const ConsoleCommands self_tests_commands{{
    {.words = {"rut", "run unit tests"}, .run = run_self_tests},
    {.words = {"show_message_freeze test"}, .run = show_four_boxes},
    {.words = {"show_message_smart test"}, .run = show_five_boxes},
    {.words = {"generate empty save file"}, .run = write_empty_save},
    {.words = {"crash", "сломать"}, .run = crash},
    {.words = {"crash harder", "crash hard", "сломать сильно", "сломать сильнее"}, .run = crash_harder},
}};

}  // namespace
