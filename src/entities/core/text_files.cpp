#include "entities/core/text_files.h"

#include "core/message_box.h"
#include "core/preferences.h"
#include "custommap/asset_path.h"
#include "runtime/files.h"

std::string entity_get_text_file(const std::string& assets_folder, const std::string& name) {
  constexpr const char* suffixes[] = {"_en", "_ru", "_fr", "_by", "_pl", "_ua", "_de", "_hu", "_cz", "_es", "_no"};
  const std::string stem = get_file_dir_of_asset("text", assets_folder, name, "");
  for (const char* suffix : {suffixes[global::config_language], "_en", ""})
    if (const std::string path = stem + suffix + ".txt"; files::exists(path)) return path;
  return "";
}

Value entity_get_text_line(const std::string& path, int line) {
  const std::optional<std::string> text = files::read_text(path);
  if (!text) report_recoverable_fault("Can't open " + path + "! File not exists!");
  if (!text || line < 0) return -1;
  const std::vector<std::string> lines = files::lines_of(*text);
  return static_cast<std::size_t>(line) < lines.size() ? Value(lines[static_cast<std::size_t>(line)]) : Value(-1);
}
