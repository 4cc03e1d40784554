#include "entities/assets/asset_path.h"

#include "core/custom_maps.h"
#include "core/message_box.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"

namespace {

std::string workshop_folder(std::string_view assets_folder) {
  if (!global::steam_workshop_folder.empty())
    return global::steam_workshop_folder + std::string(assets_folder.substr(2));
  const std::string fault = "Can't get asset path in \"" + std::string(assets_folder) + "\" due to steam error!";
  report_recoverable_fault(fault);
  return "get_file_dir_of_asset error : " + fault;  // what can't be found later names the reason
}

std::string directory_of(std::string_view kind_folder, std::string_view assets_folder, bool use_entry_map) {
  const bool begins_with_mark = assets_folder.size() > 1 && (assets_folder[1] == '/' || assets_folder[1] == '\\');
  if (begins_with_mark && assets_folder[0] == '%') return std::string(assets_folder.substr(2));
  if (begins_with_mark && assets_folder[0] == '>') return workshop_folder(assets_folder);
  if (!global::gamemode_custommap) return std::string(kind_folder);

  const std::string& map =
      use_entry_map && !global::entry_custommap_name.empty() ? global::entry_custommap_name : global::custommap_name;
  return folder_of_map(map) + (assets_folder.empty() ? custommap_get_name(map) : std::string(assets_folder));
}

}  // namespace

std::string get_file_dir_of_asset(std::string_view kind_folder, std::string_view assets_folder, std::string_view name,
                                  std::string_view extension, bool use_entry_map) {
  std::string path = directory_of(kind_folder, assets_folder, use_entry_map);
  // What is left of "%/" is the save directory itself, not the root of the disk.
  if (!path.empty()) path += '/';
  path += name;
  if (!extension.empty()) path.append(".").append(extension);
  return path;
}
