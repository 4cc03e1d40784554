/*
 * Counts what the player has gathered for publishing and derives the item's tags from the counts
 * and from the names of the tag files. A scan changes the folder as well as reading it: .json maps
 * are renamed to .tmj, and tag files may be renamed or removed. The counts have to come first,
 * since generate_tags picks the tags for the kinds of content from them before it adds the
 * player's own.
 */
#include "custommap/workshop/ugc_folder.h"

#include <algorithm>
#include <map>

#include "core/array_tools.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "core/string_similarity.h"
#include "custommap/prefab.h"
#include "runtime/characters.h"
#include "runtime/dialog.h"
#include "runtime/files.h"

namespace {

constexpr std::string_view reserved_tags[] = {
    "Map(s) & Character(s) pack", "Map pack", "Map", "Character pack", "Character", "Nscript pack", "Nscript",
    "Prefab pack", "Prefab", "Search NOCTHERA", "NOCTHERA"};
constexpr double least_uniqueness = 0.5;
constexpr int longest_tag = 64;  // characters

std::string in_folder(const std::string& name) { return UgcFolder::path + name; }
bool is_there(const std::string& name) { return files::exists(in_folder(name)); }
int count_files(const char* pattern) { return static_cast<int>(files::list(UgcFolder::path, pattern).size()); }

// Maps are published as the map editor names them today. What has that name already keeps it.
void rename_to_tmj(const std::string& file) {
  const std::string name = file.substr(0, file.size() - std::string_view(".json").size());
  const auto numbered = [&](int number) { return name + "(" + std::to_string(number) + ").tmj"; };
  // With a.tmj and a(1).tmj taken, the search for a.json starts at 1 and stops at the first free
  // number, giving a(2).tmj. 0 stands for the plain name.
  int number = is_there(name + ".tmj") ? 1 : 0;
  while (is_there(numbered(number))) ++number;
  files::rename(in_folder(file), in_folder(number == 0 ? name + ".tmj" : numbered(number)));
}

// Letters, digits, some signs, and no blank too many.
std::string cleaned_tag(const std::string& name) {
  // Counted in characters, not bytes. The empty result makes add_own_tag remove the file.
  if (count_characters(name) > longest_tag) return "";
  std::string cleaned;
  for (const char32_t character : characters_of(name)) {
    // Drops blanks at the front and after another blank: "  dark   woods" becomes "dark woods".
    if (character == ' ' && (cleaned.empty() || cleaned.back() == ' ')) continue;
    const bool allowed = is_letter(character) || (character >= '0' && character <= '9') ||
                         std::u32string_view(U" !$%'()-.;=[]^{}~@_`").find(character) != std::u32string_view::npos;
    append_character(cleaned, allowed ? character : '_');
  }
  // The loop lets no two blanks stand together, so at most one is left at the end.
  if (cleaned.ends_with(' ')) cleaned.pop_back();
  return cleaned;
}

// Uniqueness is the edit distance divided by the length of the reserved tag. "Maps" is one edit
// from "Map", so 1 / 3 = 0.33, which is below least_uniqueness and refused.
struct Likeness {
  std::string_view reserved;  // the tag that it is most like
  double uniqueness;          // 0: the same
};

// Remembered, since the folder is read every second.
const Likeness& likeness_of(const std::string& tag) {
  // Entries stay for the whole run. A std::map does not move its elements when it grows, so the
  // returned references remain valid.
  static std::map<std::string, Likeness> known;
  if (const auto found = known.find(tag); found != known.end()) return found->second;
  const std::string wanted = lower_case(tag);
  const auto distance = [&](std::string_view reserved) { return levenshtein_distance(wanted, lower_case(reserved)); };
  // The nearest is chosen by plain distance, before any division by length; of equals, the first
  // in the list wins.
  const std::string_view closest = *std::ranges::min_element(reserved_tags, {}, distance);
  return known[tag] = {closest, static_cast<double>(distance(closest)) / static_cast<double>(closest.size())};
}

// A pack is also found by who looks for a single one.
void add_pack(std::vector<std::string>& tags, int count, const std::string& kind) {
  // Three scripts give both "Nscript pack" and "Nscript", one gives "Nscript" alone, none gives
  // nothing.
  if (count > 1) tags.push_back(kind + " pack");
  if (count > 0) tags.push_back(kind);
}

// What the player has named a tag file becomes a tag, or the file goes.
void add_own_tag(std::vector<std::string>& tags, const std::string& file) {
  const std::string name = file.substr(0, file.size() - std::string_view(".tag").size()), tag = cleaned_tag(name);
  // Also true for an empty tag, so names that were too long end here as well.
  if (tag.find_first_not_of(" _") == std::string::npos) {
    files::remove(in_folder(file));
    return;
  }
  const Likeness& likeness = likeness_of(tag);
  if (likeness.uniqueness < least_uniqueness) {
    show_message_smart("It seems your tag \"" + name + "\" is too simmilar to reserved tag \"" +
                       std::string(likeness.reserved) +
                       "\". Please choose some other tag name to not confuse players.");
    // With the file gone, the next scan does not bring up the same message again.
    files::remove(in_folder(file));
    return;
  }
  // Once the file bears the cleaned name, later scans leave it alone. If another file has that
  // name already, it stands for the tag and this one is superfluous.
  if (tag != name) {
    if (is_there(tag + ".tag"))
      files::remove(in_folder(file));
    else
      files::rename(in_folder(file), in_folder(tag + ".tag"));
  }
  // Two files of one listing can be cleaned to the same tag.
  array_push_unique(tags, tag);
}

}  // namespace

void UgcFolder::scan() {
  scan_maps();
  scan_prefabs();
  scan_nscripts();
  scan_characters();
  debug::log("Maps: " + std::to_string(map_number) + "; Prefabs: " + std::to_string(prefab_number) +
             "; NScripts: " + std::to_string(nscript_number) + "; Characters: " + std::to_string(character_number));
  generate_tags();
}

void UgcFolder::scan_maps() {
  // Renaming comes before the listing, so that maps just renamed are counted in the same scan.
  for (const std::string& file : files::list(path, "*.json")) rename_to_tmj(file);
  const std::vector<std::string> maps = files::list(path, "*.tmj");
  // Prefabs end in .tmj too and are told apart by their prefix.
  map_number = static_cast<int>(
      std::ranges::count_if(maps, [](const std::string& map) { return !map.starts_with(prefab_prefix); }));
}

// Has to follow scan_maps, which may just have turned a prefab's .json into the .tmj looked for
// here.
void UgcFolder::scan_prefabs() { prefab_number = count_files("!prefab*.tmj"); }
void UgcFolder::scan_characters() { character_number = count_files("*.nchar"); }
void UgcFolder::scan_nscripts() { nscript_number = count_files("*.nscript"); }

void UgcFolder::generate_tags() {
  tags.clear();
  // Maps and characters together get one joint tag, whatever their numbers. Alone, two maps give
  // "Map pack" without "Map", unlike the kinds that go through add_pack.
  if (map_number > 0 && character_number > 0)
    tags = {"Map(s) & Character(s) pack"};
  else if (map_number > 0)
    tags = {map_number > 1 ? "Map pack" : "Map"};
  else if (character_number > 0)
    tags = {character_number > 1 ? "Character pack" : "Character"};
  add_pack(tags, nscript_number, "Nscript");
  add_pack(tags, prefab_number, "Prefab");
  for (const std::string& file : files::list(path, "*.tag")) add_own_tag(tags, file);
  // Keeps the list from being empty after a scan.
  if (tags.empty()) tags = {"???"};
}
