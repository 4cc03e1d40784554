#include "core/program/crash_handler.h"

#include <cmath>
#include <exception>

#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/replace_all.h"
#include "core/version.h"
#include "custommap/globals_custommap.h"
#include "custommap/tiled_dump.h"
#include "level/globals_gamemode.h"
#include "level/globals_stats.h"
#include "player/player_object.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/instances.h"
#include "runtime/json.h"
#include "runtime/room.h"

// The dump of the level carries what went wrong.
GLOBAL(std::string, _crash_error_raw, "")
GLOBAL(std::string, _crash_error_pretty, "")
GLOBAL(std::string, _crash_time, "")

namespace {

// Where players send their reports; a place that doesn't exist is left out of the message.
constexpr std::string_view report_channel = "";
constexpr std::string_view chat_invitation = "";

constexpr int exit_code = 69;
constexpr double seconds_to_paste = 600;
const std::string log_name = "game_crashes.log";
constexpr std::int64_t largest_log = 10240;
const std::string dump_name = "dump_of_last_game_crash.tmj";

std::string list_text(const Value& list) { return replace_all(list.text(), ",", ", "); }

std::string positions_of_players() {
  Value positions = Value::list();
  for (const PlayerObject& player : all_even_switched_off<PlayerObject>())
    positions.as_list()->push_back(Value::record({{"x", player.x()}, {"y", player.y()}}));
  return json::write(positions);
}

std::string yes_or_no_of_complex_commands() {
  if (global::console_complex_commands_enabled) return "Yes";
  return global::console_complex_commands_enabled_not_manually ? "Yes (set by level)" : "No";
}

// The log fills up again when it can't be written.
void append_to_log(const std::string& text) {
  if (!files::append(log_name, text)) throw Error("\"" + log_name + "\" can't be written.");
}

// One crash. Each step guards itself, so that one that fails doesn't keep the others from their work.
class CrashReport {
 public:
  explicit CrashReport(const Error& error) : message_(replace_all(error.what(), "\n\n", "")) {
    Value stack = Value::list();
    for (const std::string& handler : error.stack()) stack.as_list()->emplace_back(handler);
    stack_ = list_text(stack);
    raw_ = std::string(error.what()) + "\nSTACKTRACE " + stack_;
  }

  void handle() {
    guarded([&] { make_room_in_log(); }, "Something goes wrong with log files manipulations :\n");
    guarded([&] { write_raw(); }, "Something goes wrong while RAW crash message writed in to file :\n");
    if (!guarded([] { version_initialize(); }, "Error in version_initialize() : "))
      global::build_version = "Error in version_initialize()";
    try {
      build_report();
      guarded([&] { write_pretty(); }, "Something goes wrong while PTRETTY crash message writed in to file :\n");
      guarded([&] { dump_level(); }, "Can't dump \"last breath\" state of the level !\nReason :\n");
      show_report();
      if (!guarded([&] { copy_report(); }, "Failed to set clipboard text !\nException of clipboard :\n")) {
        debug::log("Raw exception of game crush :\n" + raw_);
        dialog::message_now("Sorry, it seems our game engine doesn't support clipboard functions on your OS\n"
                            "You still can copy last error mesage from file " + log_name +
                            " . On linux it located in ~/.config/Nocthera/");
      }
    } catch (const std::exception& second) {
      tell_of_second_crash(second);
    }
    dialog::keep_clipboard(seconds_to_paste);
    if (troubled_) {
      const std::string row(52, '!');
      debug::log(row);
      debug::log("!!! WARNING - CATCHED ERROR IN UNHANDLED HANDLER !!!");
      debug::log(row);
    }
    debug::log("End of unhandled handler work");
    debug::log("Goodbye");
  }

 private:
  template <class Act>
  bool guarded(Act&& act, std::string_view complaint) {
    try {
      act();
      return true;
    } catch (const std::exception& error) {
      debug::log(std::string(complaint) + error.what());
      troubled_ = true;
      return false;
    }
  }

  void make_room_in_log() {
    if (files::size(log_name) <= largest_log) return;
    files::remove(log_name + ".previous");
    if (!files::rename(log_name, log_name + ".previous")) throw Error("\"" + log_name + "\" can't be moved aside.");
  }

  void write_raw() {
    append_to_log("\n\n" + std::string(123, '|') + "\n\n============RAW CRUSH DATA============\n" + raw_);
    debug::log("RAW crash data saved in to \"" + log_name + "\"");
  }

  void build_report() {
    using namespace global;
    const bool on_custom_map = gamemode_arcade && gamemode_custommap;
    const auto seconds = [](double thirtieths) { return text_of(std::floor(thirtieths) / 30) + "s"; };
    history_ = console_command_list->empty() ? " No" : list_text(console_command_list);
    events_ = list_text(game_events_log);
    const std::string lines[] = {
        "Error message :",
        message_ + "\nSTACKTRACE " + stack_,
        "",
        on_custom_map ? "Arcade map name : " + custommap_name : "Map name : " + room::name(),
        "Time : level = " + seconds(stats_time) + " , total = " + seconds(stats_time_total) +
            " , game = " + text_of(clock_time::program_microseconds() / 1'000'000) + "s",
        "Commands used : " + history_,
        "Complex commands enabled : " + yes_or_no_of_complex_commands(),
        "Player position : " + positions_of_players(),
        "Game events log : " + events_,
        "",
        "Build version : " + build_version,
    };
    for (const std::string& line : lines) report_ += (report_.empty() ? "" : "\r\n") + line;
    debug::log("=========MAIN ERROR MESSAGE=========");
    debug::log(report_);
    debug::log("=====END OF MAIN ERROR MESSAGE=====");
  }

  // Ready to be pasted into a chat.
  std::string fenced_report() const { return "```\r\n" + report_ + "\r\n```"; }

  void write_pretty() {
    append_to_log("\n\n===========PRETTY CRUSH DATA===========\n" + fenced_report());
    debug::log("PRETTY crash data saved in to \"" + log_name + "\"");
  }

  void dump_level() {
    debug::log("Dumping \"last breath\" state of the level ...");
    const clock_time::Date now = clock_time::utc();
    char time[64];
    std::snprintf(time, sizeof time, "%04d-%02d-%02d %02d:%02d:%02d UTC", now.year, now.month, now.day, now.hour,
                  now.minute, now.second);
    global::_crash_time = time;
    global::_crash_error_raw = raw_;
    global::_crash_error_pretty = report_;
    switch_on_all();
    const std::string dump =
        gm_to_tiled_dump({.one_layer = true, .keep_strange = true, .every_variable = true, .with_globals = true});
    if (dump.empty()) return;
    if (!files::write(dump_name, dump)) throw Error("\"" + dump_name + "\" can't be written.");
    debug::log("Succesfully dumped \"last breath\" state of the level in to \"" + dump_name + "\"");
  }

  static std::string where_to_send() {
    std::string text;
    if (!report_channel.empty())
      text += "Please send this message to #" + std::string(report_channel) + " on our discord server.\n";
    if (!chat_invitation.empty()) text += std::string(chat_invitation) + "\n";
    return text;
  }

  void show_report() {
    dialog::message_now("The game has crashed.\n" + where_to_send() + "\n" + report_ +
                        "\n\n\nGame will be closed and error message copied to the clipboard...\n"
                        "It also lies in the file " +
                        files::resolve(log_name, files::Purpose::write));
  }

  void copy_report() const {
    const std::string report = fenced_report();
    if (!dialog::set_clipboard(report) || dialog::clipboard() != report)
      throw Error("CLIPBOARD ERROR . In the crash handler !");
  }

  void tell_of_second_crash(const std::exception& second) {
    troubled_ = true;
    const std::string reason = "Reason of game crash :\n" + raw_;
    dialog::message_now("Game crashed, but our normal error loger is crashed too. Raw error data is copied in to "
                        "clipboard (if not, check the file " + log_name + "). " + where_to_send());
    debug::log(reason);
    debug::log(std::string("Exception of exception :\n") + second.what());
    dialog::set_clipboard(reason + "\n\nException inside exception :\n" + second.what());
  }

  std::string message_, stack_, raw_, report_, history_, events_;
  bool troubled_ = false;
};

}  // namespace

int handle_crash(const Error& error) {
  try {
    CrashReport(error).handle();
  } catch (const std::exception& third) {
    debug::log(third.what());
  }
  return exit_code;
}
