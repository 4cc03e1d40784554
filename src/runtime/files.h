#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Files by paths with "/" ("\" in old maps reads the same). A path is resolved first and then must lie below the
// save directory, a workshop folder, or the folder of the map that the player opened; reading also finds shipped
// data where the save directory has nothing. Writing goes below the save directory or that map's folder only.
// Everything else reads as a missing file.
namespace files {

bool exists(std::string_view path);
bool exists_beside_built_in(std::string_view path);  // and isn't one of the pictures and sounds that the game names
bool folder_exists(std::string_view path);
std::optional<std::string> read(std::string_view path);  // the whole file
// The text up to the first zero byte.
std::optional<std::string> read_text(std::string_view path);
std::vector<std::string> lines_of(std::string_view text);  // both line ends

// Every write makes a new file, flushes it and renames it over the old one. False when that failed: the old file
// is then whole. Missing folders are made.
[[nodiscard]] bool write(std::string_view path, std::string_view content);
[[nodiscard]] bool append(std::string_view path, std::string_view content);
// Where on the disk the last file that failed should lie, and why it doesn't, if the text names it; otherwise "".
std::string why_unwritten(std::string_view text);
bool rename(std::string_view from, std::string_view to);
bool copy(std::string_view from, std::string_view to);
std::string copy_folder(const std::string& from, const std::string& to);  // the first copy that fails, or ""
bool remove(std::string_view path);
bool make_folder(std::string_view path);
bool remove_folder(std::string_view path);
std::uint64_t changes();  // files changed so far; who remembers what was read looks whether this has grown

// Names (without folder) that match "*.tmj", by name, dot files included.
enum class Listing { files, folders };
std::vector<std::string> list(std::string_view folder, std::string_view pattern = "*", Listing what = Listing::files);
std::int64_t size(std::string_view path);           // -1 when it is missing
std::int64_t changed_at(std::string_view path);     // seconds since 1970; 0 when it is missing
void date_like(std::string_view path, std::string_view other);  // as if changed at the same time, where the disk lets it

// The folder of a map that the player opened from outside the save directory; "" for none.
void open_map_folder(std::string_view absolute_folder);
// The folder of a map that a saved game goes on in. It is only read; "" closes it.
void open_saved_maps_folder(std::string_view absolute_folder);
// One that is only read, too.
void add_workshop_folder(std::string_view absolute_folder);

// The place of a path on the disk; empty when it may not be touched. For libraries that open files themselves.
enum class Purpose { read, write };
std::string resolve(std::string_view path, Purpose purpose);
// Whether a file lies there that may not be read or written. Renaming a new one to it would replace it all the same.
bool is_protected(const std::string& place);

}  // namespace files
