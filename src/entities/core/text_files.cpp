#include "entities/core/text_files.h"

#include <optional>
#include <unordered_map>
#include <vector>

#include "core/message_box.h"
#include "core/preferences.h"
#include "entities/assets/asset_path.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "runtime/clock.h"
#include "runtime/files.h"

namespace {

// Displays and dialogues ask in every frame. What was found is remembered until the game writes a file or, for those
// who work on a map while it runs, half a second has passed.
struct Memory {
  std::unordered_map<std::string, std::string> paths;  // by stem and language
  std::unordered_map<std::string, std::optional<std::vector<std::string>>> lines;  // by path; nothing for a missing file
  std::uint64_t changes = 0;
  double since = 0;
};

Memory& memory() {
  static Memory memory;
  const double now = clock_time::program_seconds();
  if (memory.changes != files::changes() || now < memory.since || now > memory.since + 0.5)
    memory = {.changes = files::changes(), .since = now};
  return memory;
}

std::string find_text_file(const std::string& stem, const char* language) {
  for (const char* suffix : {language, "_en", ""})
    if (const std::string path = stem + suffix + ".txt"; files::exists(path)) return path;
  return "";
}

std::optional<std::vector<std::string>> lines_of_file(const std::string& path) {
  const std::optional<std::string> text = files::read_text(path);
  if (!text) return {};
  return files::lines_of(*text);
}

template <class Found, class Find>
const Found& remembered(std::unordered_map<std::string, Found>& found, const std::string& key, Find&& find) {
  const auto known = found.find(key);
  return known != found.end() ? known->second : found.emplace(key, find()).first->second;
}

}  // namespace

std::string entity_get_text_file(const std::string& assets_folder, const std::string& name, bool may_write_it) {
  const char* language = text::languages[global::config_language].suffix;
  const std::string stem = get_file_dir_of_asset("text", assets_folder, name, "");
  const std::string& found = remembered(memory().paths, stem + language, [&] { return find_text_file(stem, language); });
  if (auto* files = the<EntitiesRawAssetController>(); found.empty() && files && !may_write_it)
    files->report_missing(stem + ".txt");
  return found;
}

Value entity_get_text_line(const std::string& path, int line) {
  const auto& lines = remembered(memory().lines, path, [&] { return lines_of_file(path); });
  if (!lines) report_recoverable_fault("Can't open " + path + "! File not exists!");
  if (!lines || line < 0 || static_cast<std::size_t>(line) >= lines->size()) return -1;
  return (*lines)[static_cast<std::size_t>(line)];
}
