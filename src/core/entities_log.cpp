#include "core/entities_log.h"

#include <string>

#include "core/preferences.h"
#include "runtime/dialog.h"
#include "runtime/files.h"

namespace {
constexpr const char* path = "entities.log";
constexpr const char* previous_path = "entities.log.previous";
}  // namespace

void rotate_entities_log() {
  if (files::size(path) <= 0) return;
  files::remove(previous_path);
  files::rename(path, previous_path);
}

// A tick left running overnight must not fill the disk.
void log_to_entities_file(std::string_view line) {
  if (global::config_track_entities != 1 && global::config_track_entities != 3) return;
  constexpr int largest_log = 32 << 20;
  if (files::size(path) > largest_log) rotate_entities_log();
  if (!files::append(path, std::string(line) + "\n")) debug::log(std::string("Can't write to ") + path);
}
