#include "console/console_command.h"
#include "core/message_box.h"
#include "runtime/dialog.h"

namespace {

constexpr char help_of_logv[] =
    "Command \"{0}\" allow you to show dialogue message with your own text.\n"
    "Note - this dialogue message will _stop game, so try to use it only for you own criticall errors displaying or "
    "consider using of just \"log\" command that are invisible for player, unless he look in to game debug output.\n"
    "In this command you don't need to escape whitespaces with \\ like in other complex commands.\n\n"
    "Structure of command is :\n\n{0} your_message\n\n\nHere is usage examples :\n\n{0} hello world\n\n\n\n\n\n";

constexpr char help_of_log[] =
    "Command \"{0}\" allow you to print your message in to game debug output log.\n"
    "Note - this debug output log is not visible by default and didn't interupt game flaw. You need to either - use "
    "console command \"debug log\" or start game with arguments \"-output output.txt -debugoutput output.txt\" and "
    "then read this file with any text editor (but as advice try to google \"how to use tail in notepad++\").\n"
    "In this command you don't need to escape whitespaces with \\ like in other complex commands.\n\n"
    "Structure of command is :\n\n{0} your_message\n\n\nHere is usage examples :\n\n{0} hello world\n\n\n\n\n\n";

// Capitals, blanks and backslashes as they were written.
std::string message_in(const ConsoleLine& line) { return line.received.substr(line.word.size() + 1); }

bool show(ConsoleLine& line) {
  show_message_smart(message_in(line));
  return true;
}

bool write(ConsoleLine& line) {
  debug::log(message_in(line));
  return true;
}

const ConsoleCommands log_commands{{
    {.words = {"logv"}, .help = help_of_logv, .run = show},
    {.words = {"log"}, .help = help_of_log, .run = write},
}};

}  // namespace
