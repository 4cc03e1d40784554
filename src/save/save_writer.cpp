#include "save/save_writer.h"

#include <algorithm>

#include "core/version.h"
#include "level/globals_gamemode.h"
#include "player/globals_player.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "save/globals_save.h"

bool game_nsave(const std::string& path) {
  Value stat_data = Value::record();
  Record& stats = *stat_data.as_record();
  stats["build_version"] = global::build_version;
  stats["room"] = room::name();
  stats["gamemode_deathrun"] = global::gamemode_deathrun;
  stats["player_sanity"] = std::max(global::player_sanity, 1.0);
  std::string text = json::write(Value::list({stat_data, Value::record()}));
  text += '\0';
  if (!files::write(path, text)) return false;
  global::game_last_save_file = path;
  return true;
}
