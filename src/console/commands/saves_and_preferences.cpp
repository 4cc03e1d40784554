#include "console/console_command.h"
#include "core/clipboard.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "core/saved_games.h"
#include "core/version.h"
#include "runtime/files.h"
#include "runtime/sound.h"
#include "save/globals_save.h"

namespace {

const std::string preferences_backup = std::string(preferences_file) + ".backup";

bool copy_version(ConsoleLine&) {
  version_initialize();
  attempt_clipboard_set_text(global::build_version);
  return true;
}

bool load(ConsoleLine&) {
  if (global::game_save_block) return false;
  const std::string file = slot_file(console_slot);
  if (!files::exists(file)) {
    show_message_smart("There is no save file to load. You can create save file with \"game save\" command.");
    return false;
  }
  sound::stop_all();
  return game_nload(file);
}

bool copy_if_there(const std::string& from, const std::string& to) {
  return !files::exists(from) || files::copy(from, to);
}

const ConsoleCommands saves_and_preferences_commands{{
    {.words = {"build", "билд", "version", "ver", "версия"}, .run = copy_version},
    {.words = {"save", "game save", "save game", "сохранить", "сохранить игру"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return request_save(console_slot); }},
    {.words = {"load", "game load", "load game", "загрузить", "загрузить игру"}, .run = load},
    {.words = {"config load", "обновить конфиг", "config reload", "загрузить конфиг", "перезагрузить конфиг"},
     .run = just<config_load>},
    {.words = {"config save", "сохранить конфиг"}, .run = just<config_save>},
    {.words = {"config backup"},
     .run = [](ConsoleLine&) { return copy_if_there(preferences_file, preferences_backup); }},
    {.words = {"config restore"},
     .run = [](ConsoleLine&) { return copy_if_there(preferences_backup, preferences_file); }},
}};

}  // namespace
