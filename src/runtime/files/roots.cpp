#include "runtime/files/roots.h"

#include <pwd.h>
#include <unistd.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <vector>

#include "runtime/files.h"

namespace fs = std::filesystem;

namespace {

struct Roots {
  std::string save, data, map, saved_map;
  std::vector<std::string> workshop;
};
Roots roots;

std::string with_slashes(std::string_view path) {
  std::string separated(path);
  std::replace(separated.begin(), separated.end(), '\\', '/');
  return separated;
}

std::string real_path(const fs::path& path) {
  std::error_code failed;
  const fs::path real = fs::weakly_canonical(path, failed);
  if (failed) return "";
  std::string text = real.string();
  while (text.size() > 1 && text.back() == '/') text.pop_back();
  return text;
}

std::string place_of(std::string_view absolute_folder) {
  return absolute_folder.starts_with('/') ? real_path(fs::path(absolute_folder)) : "";
}

std::string users_own_folder() {
  const char* config = std::getenv("XDG_CONFIG_HOME");
  if (config && config[0] == '/') return std::string(config) + "/Nocthera";
  const char* home = std::getenv("HOME");
  if (!home || home[0] != '/') {
    const passwd* user = getpwuid(getuid());
    home = user ? user->pw_dir : "/tmp";
  }
  return std::string(home) + "/.config/Nocthera";
}

std::string folder_beside_program() {
  std::error_code failed;
  return (fs::read_symlink("/proc/self/exe", failed).parent_path() / "assets").string();
}

bool lies_in(const std::string& path, const std::string& root) {
  return !root.empty() && path.starts_with(root) &&
         (path.size() == root.size() || path[root.size()] == '/' || root.back() == '/');
}

bool may(const std::string& path, files::Purpose purpose) {
  if (lies_in(path, roots.save) || lies_in(path, roots.map)) return true;
  if (purpose == files::Purpose::write) return false;
  return lies_in(path, roots.data) || lies_in(path, roots.saved_map) ||
         std::any_of(roots.workshop.begin(), roots.workshop.end(),
                     [&](const std::string& root) { return lies_in(path, root); });
}

}  // namespace

namespace files {

void start(const std::string& save_folder, const std::string& data_folder) {
  roots = Roots{};
  const std::string save = save_folder.empty() ? users_own_folder() : save_folder;
  std::error_code failed;
  fs::create_directories(save, failed);  // where this fails, every write will say so
  roots.save = real_path(save);
  roots.data = real_path(data_folder.empty() ? folder_beside_program() : data_folder);
}

const std::string& save_folder() { return roots.save; }
const std::string& data_folder() { return roots.data; }

void open_map_folder(std::string_view absolute_folder) { roots.map = place_of(absolute_folder); }
void open_saved_maps_folder(std::string_view absolute_folder) { roots.saved_map = place_of(absolute_folder); }

void add_workshop_folder(std::string_view absolute_folder) {
  if (absolute_folder.starts_with('/')) roots.workshop.push_back(real_path(fs::path(absolute_folder)));
}

std::string resolve(std::string_view path, Purpose purpose) {
  if (path.find('\0') != std::string_view::npos) return "";
  const std::string separated = with_slashes(path);
  const bool names_a_drive = separated.size() > 1 && separated[1] == ':';
  if (names_a_drive) return "";

  // Links are followed before the place is judged.
  const bool absolute = separated.starts_with('/');
  const std::string real = real_path(absolute ? fs::path(separated) : fs::path(roots.save) / separated);
  if (real.empty() || !may(real, purpose)) return "";
  std::error_code failed;
  if (absolute || purpose == Purpose::write || fs::exists(real, failed)) return real;
  const std::string shipped = shipped_place(separated);
  return shipped.empty() ? real : shipped;
}

std::string shipped_place(std::string_view path) {
  // Links among the game's own files lead where its makers wanted.
  const fs::path within = fs::path(with_slashes(path)).lexically_normal();
  std::error_code failed;
  if (within.is_absolute() || (!within.empty() && *within.begin() == "..")) return "";
  const fs::path place = fs::path(roots.data) / within;
  return fs::exists(place, failed) ? place.string() : "";
}

}  // namespace files
