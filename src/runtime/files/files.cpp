#include "runtime/files.h"

#include <fcntl.h>
#include <signal.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <set>
#include <utility>

#include "runtime/dialog.h"
#include "runtime/files/roots.h"

namespace fs = std::filesystem;

namespace files {
namespace {

// Nothing that the game reads comes near this. What does is no file for it, and must not fill the memory.
constexpr std::int64_t largest_file = 256 << 20;

std::uint64_t changed = 0;

// What a write that was cut short may leave behind. It is no file of the player's.
constexpr std::string_view unfinished = ".unfinished";

class Descriptor {
 public:
  explicit Descriptor(int number) : number_(number) {}
  ~Descriptor() { close(); }
  Descriptor(const Descriptor&) = delete;
  Descriptor& operator=(const Descriptor&) = delete;
  operator int() const { return number_; }
  bool close() {
    const int number = std::exchange(number_, -1);
    return number >= 0 && ::close(number) == 0;
  }

 private:
  int number_;
};

bool put(int file, std::string_view content) {
  while (!content.empty()) {
    const ssize_t written = ::write(file, content.data(), content.size());
    if (written < 0 && errno == EINTR) continue;
    if (written <= 0) return false;
    content.remove_prefix(static_cast<std::size_t>(written));
  }
  return true;
}

bool make_folder_of(const std::string& path) {
  std::error_code failed, missing;
  const fs::path folder = fs::path(path).parent_path();
  fs::create_directories(folder, failed);
  if (fs::is_directory(folder, missing)) return true;
  errno = failed.value();
  return false;
}

bool complain(std::string_view what, std::string_view path) {
  debug::log("Could not " + std::string(what) + " \"" + std::string(path) + "\": " + std::strerror(errno));
  return false;
}

std::pair<std::string, std::string> last_unwritten;  // its path, and what the player should know

bool complain_unwritten(std::string_view what, std::string_view path, const std::string& place) {
  last_unwritten = {std::string(path), place + ": " + std::strerror(errno)};
  return complain(what, path);
}

// "*" stands for any letters, "?" for one. What fits up to a star needs no second look: only the last one tries again.
bool fits(std::string_view name, std::string_view pattern) {
  std::size_t at = 0, in_pattern = 0, star = std::string_view::npos, taken_by_star = 0;
  while (at < name.size()) {
    if (in_pattern < pattern.size() && pattern[in_pattern] == '*') {
      star = in_pattern++;
      taken_by_star = at;
    } else if (in_pattern < pattern.size() && (pattern[in_pattern] == '?' || pattern[in_pattern] == name[at])) {
      ++at;
      ++in_pattern;
    } else if (star != std::string_view::npos) {
      in_pattern = star + 1;
      at = ++taken_by_star;
    } else {
      return false;
    }
  }
  return pattern.find_first_not_of('*', in_pattern) == std::string_view::npos;
}

// Else a new or replaced file may be forgotten when the power fails seconds later.
void keep_names_in_folder_of(const std::string& place) {
  const Descriptor folder(::open(fs::path(place).parent_path().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC));
  fsync(folder);
}

bool is_file(const std::string& place) {
  std::error_code failed;
  return !place.empty() && fs::is_regular_file(place, failed);
}

}  // namespace

std::string why_unwritten(std::string_view text) {
  const auto& [path, reason] = last_unwritten;
  return !path.empty() && text.find(path) != std::string_view::npos ? reason : "";
}

bool exists(std::string_view path) { return is_file(resolve(path, Purpose::read)); }

bool exists_beside_built_in(std::string_view path) {
  const std::string place = resolve(path, Purpose::read);
  return is_file(place) && !place.starts_with(data_folder() + "/sprites/") &&
         !place.starts_with(data_folder() + "/sounds/");
}

bool folder_exists(std::string_view path) {
  std::error_code failed;
  const std::string place = resolve(path, Purpose::read);
  return !place.empty() && fs::is_directory(place, failed);
}

std::optional<std::string> read(std::string_view path) {
  const std::string place = resolve(path, Purpose::read);
  if (!is_file(place)) return std::nullopt;
  const Descriptor file(::open(place.c_str(), O_RDONLY | O_CLOEXEC));
  struct stat about;
  if (file < 0 || fstat(file, &about) != 0) {
    complain("read", path);
    return std::nullopt;
  }
  if (about.st_size > largest_file) {
    debug::log("Too large to be read: \"" + std::string(path) + "\"");
    return std::nullopt;
  }
  std::string content(static_cast<std::size_t>(about.st_size), '\0');
  std::size_t length = 0;
  while (length < content.size()) {
    const ssize_t got = ::read(file, content.data() + length, content.size() - length);
    if (got < 0 && errno == EINTR) continue;
    if (got < 0) {
      complain("read", path);
      return std::nullopt;
    }
    if (got == 0) break;
    length += static_cast<std::size_t>(got);
  }
  content.resize(length);
  return content;
}

std::optional<std::string> read_text(std::string_view path) {
  std::optional<std::string> content = read(path);
  if (!content) return content;
  content->resize(std::min(content->size(), content->find('\0')));
  constexpr std::string_view mark = "\xef\xbb\xbf";  // some editors begin every file with it
  if (content->starts_with(mark)) content->erase(0, mark.size());
  return content;
}

std::vector<std::string> lines_of(std::string_view text) {
  std::vector<std::string> lines;
  while (!text.empty()) {
    const std::size_t end = text.find('\n');
    std::string_view line = text.substr(0, end);
    if (line.ends_with('\r')) line.remove_suffix(1);
    lines.emplace_back(line);
    text.remove_prefix(end == std::string_view::npos ? text.size() : end + 1);
  }
  return lines;
}

void clear_unfinished() {
  std::error_code failed;
  std::vector<fs::path> left;
  for (fs::recursive_directory_iterator entry(save_folder(), failed), end; !failed && entry != end;
       entry.increment(failed)) {
    const std::string name = entry->path().filename().string();
    if (!name.ends_with(unfinished)) continue;
    const std::string writer = fs::path(name.substr(0, name.size() - unfinished.size())).extension().string();
    const int process = std::atoi(writer.c_str() + !writer.empty());
    if (process > 0 && ::kill(process, 0) != 0 && errno == ESRCH) left.push_back(entry->path());
  }
  for (const fs::path& file : left) fs::remove(file, failed);
}

std::uint64_t changes() { return changed; }

bool is_protected(const std::string& place) { return ::access(place.c_str(), R_OK | W_OK) != 0 && errno != ENOENT; }

bool write(std::string_view path, std::string_view content) {
  ++changed;
  const std::string place = resolve(path, Purpose::write);
  if (place.empty()) {
    debug::log("Refused to write \"" + std::string(path) + "\"");
    return false;
  }
  if (!make_folder_of(place)) return complain_unwritten("make the folder of", path, place);
  if (is_protected(place)) return complain_unwritten("write", path, place);
  const std::string fresh = place + "." + std::to_string(getpid()) + std::string(unfinished);
  Descriptor file(::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0666));
  if (file < 0) return complain_unwritten("write", path, place);
  if (put(file, content) && fsync(file) == 0 && file.close() && ::rename(fresh.c_str(), place.c_str()) == 0) {
    keep_names_in_folder_of(place);
    if (last_unwritten.first == path) last_unwritten = {};
    return true;
  }
  complain_unwritten("write", path, place);
  ::unlink(fresh.c_str());
  return false;
}

bool append(std::string_view path, std::string_view content) {
  ++changed;
  const std::string place = resolve(path, Purpose::write);
  if (place.empty() || !make_folder_of(place)) return complain("find a place for", path);
  Descriptor file(::open(place.c_str(), O_WRONLY | O_CREAT | O_APPEND | O_CLOEXEC, 0666));
  struct stat before;
  if (file < 0 || fstat(file, &before) != 0) return complain("write", path);
  if (put(file, content) && file.close()) return true;
  complain("write", path);
  if (::truncate(place.c_str(), before.st_size) != 0) complain("take half a line back from", path);
  return false;
}

bool rename(std::string_view from, std::string_view to) {
  ++changed;
  const std::string source = resolve(from, Purpose::write), target = resolve(to, Purpose::write);
  if (source.empty() || target.empty() || !make_folder_of(target)) return false;
  return ::rename(source.c_str(), target.c_str()) == 0;
}

bool copy(std::string_view from, std::string_view to) {
  const std::optional<std::string> content = read(from);
  return content && write(to, *content);
}

std::string copy_folder(const std::string& from, const std::string& to) {
  for (const std::string& file : list(from))
    if (!copy(from + '/' + file, to + '/' + file)) return to + '/' + file;
  for (const std::string& folder : list(from, "*", Listing::folders))
    if (const std::string missing = copy_folder(from + '/' + folder, to + '/' + folder); !missing.empty())
      return missing;
  return "";
}

bool remove(std::string_view path) {
  ++changed;
  const std::string place = resolve(path, Purpose::write);
  return is_file(place) && ::unlink(place.c_str()) == 0;
}

bool make_folder(std::string_view path) {
  const std::string place = resolve(path, Purpose::write);
  if (place.empty()) return false;
  std::error_code failed;
  fs::create_directories(place, failed);
  return fs::is_directory(place, failed);
}

bool remove_folder(std::string_view path) {
  ++changed;
  const std::string place = resolve(path, Purpose::write);
  std::error_code failed;
  if (place.empty() || place == save_folder() || !fs::is_directory(place, failed)) return false;
  fs::remove_all(place, failed);
  return !failed;
}

std::vector<std::string> list(std::string_view folder, std::string_view pattern, Listing what) {
  std::set<std::string> names;
  const auto look_into = [&](const std::string& place) {
    std::error_code failed;
    for (fs::directory_iterator entry(place, failed), end; !failed && entry != end; entry.increment(failed)) {
      const std::string name = entry->path().filename().string();
      std::error_code unknown;
      const bool wanted = what == Listing::files ? entry->is_regular_file(unknown) : entry->is_directory(unknown);
      if (wanted && !name.ends_with(unfinished) && fits(name, pattern)) names.insert(name);
    }
  };
  const std::string own = resolve(folder, Purpose::read);
  if (own.empty()) return {};
  look_into(own);
  // Shipped files stand beside the player's own.
  if (const std::string shipped = shipped_place(folder); !shipped.empty()) look_into(shipped);
  return {names.begin(), names.end()};
}

std::int64_t size(std::string_view path) {
  struct stat about;
  const std::string place = resolve(path, Purpose::read);
  return !place.empty() && stat(place.c_str(), &about) == 0 && S_ISREG(about.st_mode) ? about.st_size : -1;
}

std::int64_t changed_at(std::string_view path) {
  struct stat about;
  const std::string place = resolve(path, Purpose::read);
  return !place.empty() && stat(place.c_str(), &about) == 0 ? about.st_mtime : 0;
}

void date_like(std::string_view path, std::string_view other) {
  struct stat about;
  const std::string place = resolve(path, Purpose::write), model = resolve(other, Purpose::read);
  if (place.empty() || model.empty() || stat(model.c_str(), &about) != 0) return;
  const timespec read_and_changed[] = {about.st_atim, about.st_mtim};
  utimensat(AT_FDCWD, place.c_str(), read_and_changed, 0);
}

}  // namespace files
