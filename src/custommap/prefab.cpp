#include "custommap/prefab.h"

#include "core/message_box.h"
#include "custommap/custommap.h"
#include "entities/assets/asset_path.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/json.h"

namespace {

void report_unreadable(std::string_view step, std::string_view reason, std::string_view advice) {
  debug::log("Prefaber error : " + std::string(step) + " crashed.\nReason :\n" + std::string(reason));
  show_message_smart(std::string(advice) + "\n" + std::string(reason));
}

}  // namespace

std::string prefab_path(const std::string& name, const std::string& assets_folder) {
  return get_file_dir_of_asset("prefab", assets_folder, name, "tmj");
}

std::optional<std::string> find_prefab(const std::string& name, const std::string& assets_folder) {
  const std::string path = prefab_path(name, assets_folder), opening = "Can't open \"" + name + ".tmj\"! File ",
                    folder = "\nasset_folder is - " + assets_folder;
  if (!files::exists(path)) {
    report_recoverable_fault(opening + "not exists!" + folder);
    return {};
  }
  if (!name.starts_with(prefab_prefix)) {
    report_fault(opening + "exists but it should have \"!prefab\" in the begining of his name!" + folder);
    return {};
  }
  return path;
}

RecordRef read_prefab(const std::string& name, const std::string& assets_folder, bool cached) {
  const std::optional<std::string> path = find_prefab(name, assets_folder);
  if (!path) return nullptr;
  Value content;
  std::string text;
  try {
    if (cached) {
      content = the<EntitiesRawAssetController>()->get_json(*path);
    } else {
      text = files::read_text(*path).value_or("");
      const json::Result parsed = json::parse(text);
      if (!parsed) throw Error(parsed.error);
      content = parsed.value;
    }
  } catch (const Error& error) {
    report_unreadable("ENTITIES_RAW_ASSET_CONTROLLER.get_json", error.what(),
                      "Reading of the prefab file is failed! If you manually edited prefab file then check it in the "
                      "external editor that have JSON syntax highlighting (like \"VS Code\") to find out what the "
                      "problem is.");
  }
  return prefab_in(content, *path, text);
}

RecordRef prefab_in_storage(const std::string& text) {
  if (text.empty()) {
    report_recoverable_fault("Reading of the prefab is canceled! Prefaber can't read \"e_pref_internal_storage\" that "
                             "contains an empty string!");
    return nullptr;
  }
  const std::optional<Value> content = parse_prefab(
      text,
      "Reading of the prefab is failed! If you manually if you edited e_pref_internal_storage then try to write it with "
      "Entity Writer and check it in the external editor that have JSON syntax highlighting (like \"VS Code\") to find "
      "out what the problem is.");
  return prefab_in(content.value_or(Value()), "Internal storage of this prefaber (e_pref_internal_storage)", text);
}

std::optional<Value> parse_prefab(const std::string& text, std::string_view advice) {
  json::Result parsed = json::parse(text);
  if (parsed) return std::move(parsed.value);
  report_unreadable("json_parse", parsed.error, advice);
  return {};
}

RecordRef prefab_in(const Value& content, const std::string& source, const std::string& text) {
  if (sized_map(content)) return content.record_ref();
  report_recoverable_fault("Error! Can't load '" + source +
                           "'!\nPOSSIBLE content of the prefab that attempted to be loaded :\n" + text);
  return nullptr;
}
