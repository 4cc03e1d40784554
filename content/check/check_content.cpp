// Finds what would surprise a rule of the game: a name without its file, a file of another size than
// its row, a row that breaks what the rules count on, a name in the code that no row has.
//
//     check_content ASSETS SOURCE_ROOT [PICTURE...]
//
// With pictures it looks at no more than their sizes. Those with a JSON file beside them tell their own.
#include "kit/manifest.h"
#include "kit/png_file.h"

#include <fnmatch.h>
#include <vorbis/vorbisfile.h>

#include <fstream>
#include <iostream>
#include <regex>
#include <set>
#include <sstream>

namespace {

using namespace kit;
namespace fs = std::filesystem;

class Faults {
 public:
  void add(const std::string& fault) { found_.push_back(fault); }
  bool any() const { return !found_.empty(); }
  int report() const {
    for (const std::string& fault : found_) std::cout << fault << '\n';
    std::cout << (found_.empty() ? "All content is there and fits its rows.\n"
                                 : std::to_string(found_.size()) + " faults\n");
    return found_.empty() ? 0 : 1;
  }

 private:
  std::vector<std::string> found_;
};

void check_pictures(const SpriteRows& rows, const fs::path& folder, Faults& faults) {
  for (const auto& [name, row] : rows) {
    fs::path file = folder / (name + ".png");
    if (!fs::exists(file)) {
      faults.add(name + ": no picture");
      continue;
    }
    Canvas picture = read_png(file);
    if (picture.width() != row.width * row.frames || picture.height() != row.height)
      faults.add(name + ": the picture is " + std::to_string(picture.width()) + " by " +
                 std::to_string(picture.height()) + ", its row asks for " + std::to_string(row.frames) + " frames of " +
                 std::to_string(row.width) + " by " + std::to_string(row.height));
    bool empty =
        std::all_of(picture.pixels().begin(), picture.pixels().end(), [](Color color) { return color.empty(); });
    bool unseen = name == "spr_null" || (empty && row.mask == "full");  // walls and zones are only a shape
    if (empty != unseen) faults.add(name + (empty ? ": nothing is drawn" : ": must be empty"));
  }
}

// Pictures that are multiplied onto the screen or always lie over it must leave its middle as it is.
void check_calm_screen(const SpriteRows& rows, const fs::path& folder, Faults& faults) {
  struct {
    const char* name;
    double x, y;  // where nothing may change, as shares of the first frame
    Color calm;
  } calm_places[] = {
      {"spr_overlay_wounds", 0.5, 0.5, rgb(0xffffff)},
      {"spr_overlay_toxins", 0.5, 0.5, rgb(0xffffff)},
      {"spr_map_wounds", 0.02, 0.02, rgb(0xffffff)},
      {"spr_bloodscreen", 0.5, 0.999, rgb(0xffffff)},
      {"spr_panicPulse", 0, 0, clear},
      {"spr_gameborder", 0.5, 0.5, clear},
      {"spr_map_zones_steel", 0.01, 0.01, clear},
  };
  for (const auto& place : calm_places) {
    fs::path file = folder / (std::string(place.name) + ".png");
    if (!rows.contains(place.name) || !fs::exists(file)) continue;  // told already
    const SpriteRow& row = rows.at(place.name);
    Color found = read_png(file).at(int(place.x * row.width), int(place.y * row.height));
    if (found != place.calm) faults.add(std::string(place.name) + ": changes the screen where it should be calm");
  }
}

void check_sounds(const SoundRows& rows, const fs::path& folder, Faults& faults) {
  for (const auto& [name, row] : rows) {
    OggVorbis_File sound;
    fs::path file = folder / (name + ".ogg");
    if (ov_fopen(file.c_str(), &sound) != 0) {
      faults.add(name + (fs::exists(file) ? ": not a sound" : ": no sound"));
      continue;
    }
    double seconds = ov_time_total(&sound, -1);
    ov_clear(&sound);
    if (std::abs(seconds - row.seconds) > 0.05 + row.seconds * 0.01) {
      std::ostringstream text;
      text << name << ": lasts " << seconds << " seconds, its row says " << row.seconds;
      faults.add(text.str());
    }
  }
}

// Frame counts and sizes that rules of the game count on
void check_measures(const SpriteRows& rows, const fs::path& table, Faults& faults) {
  for (const auto& cells : read_table(table, 5)) {
    int least = std::stoi(cells[1]), most = std::stoi(cells[2]), width = std::stoi(cells[3]),
        height = std::stoi(cells[4]), met = 0;
    for (const auto& [name, row] : rows) {
      if (fnmatch(cells[0].c_str(), name.c_str(), 0) != 0) continue;
      ++met;
      if (row.frames < least || row.frames > most)
        faults.add(name + ": " + std::to_string(row.frames) + " frames, the rules need " + cells[1] +
                   (least == most ? "" : " to " + cells[2]));
      if ((width && row.width != width) || (height && row.height != height))
        faults.add(name + ": the rules need " + cells[3] + " by " + cells[4]);
    }
    if (met == 0) faults.add(cells[0] + ": the rules need it, and it has no row");
  }
}

// A quoted name in the code must have its row, or be the beginning of names that have.
void check_code(const fs::path& root, const std::set<std::string>& names, Faults& faults) {
  static const std::regex quoted("\"((?:spr|vox|cin|snd|sound|music)_\\w+)\"");
  std::set<std::string> told;
  for (const auto& entry : fs::recursive_directory_iterator(root / "src")) {
    if (entry.path().extension() != ".cpp" && entry.path().extension() != ".h") continue;
    std::ifstream input(entry.path());
    std::string text;
    for (std::string line; std::getline(input, line);)
      if (line.find("not an asset") == std::string::npos) text += line.substr(0, line.find("//")) + '\n';
    for (std::sregex_iterator match(text.begin(), text.end(), quoted), end; match != end; ++match) {
      std::string name = (*match)[1];
      auto near = names.lower_bound(name);
      if ((near == names.end() || !near->starts_with(name)) && told.insert(name).second)
        faults.add(name + ": named in " + fs::relative(entry.path(), root).string() + ", and has no row");
    }
  }
}

}  // namespace

int main(int argc, char** argv) try {
  if (argc < 3) {
    std::cerr << "usage: check_content ASSETS SOURCE_ROOT [PICTURE...]\n";
    return 2;
  }
  const fs::path assets = argv[1], root = argv[2], manifest = root / "assets/manifest";
  SpriteRows sprites = read_sprite_rows(manifest / "sprites.tsv");
  SoundRows sounds = read_sound_rows(manifest / "sounds.tsv");
  Faults faults;
  if (argc > 3) {
    SpriteRows asked;
    for (const fs::path file : std::vector<std::string>(argv + 3, argv + argc)) {
      if (file.extension() != ".png" || fs::exists(fs::path(file).replace_extension(".json"))) continue;
      if (const auto row = sprites.find(file.stem()); row != sprites.end())
        asked.insert(*row);
      else
        faults.add(file.stem().string() + ": no row in sprites.tsv, so nothing shows it");
    }
    check_pictures(asked, assets / "sprites", faults);
    return faults.any() ? faults.report() : 0;
  }
  check_pictures(sprites, assets / "sprites", faults);
  check_calm_screen(sprites, assets / "sprites", faults);
  check_sounds(sounds, assets / "sounds", faults);
  check_measures(sprites, root / "content/check/rules.tsv", faults);

  std::set<std::string> names;
  std::map<std::string, std::string> small;
  auto enter = [&](const std::string& name) {
    names.insert(name);
    std::string lower = name;
    for (char& letter : lower) letter = char(std::tolower(static_cast<unsigned char>(letter)));
    if (auto [before, fresh] = small.emplace(lower, name); !fresh)
      faults.add(name + ": differs from " + before->second + " only in letter case");
  };
  for (const auto& row : sprites) enter(row.first);
  for (const auto& row : sounds) enter(row.first);
  for (const auto& cells : read_table(manifest / "objects.tsv", 3)) {
    enter(cells[0]);
    if (!cells[2].empty() && !sprites.contains(cells[2]))
      faults.add(cells[0] + ": its sprite " + cells[2] + " has no row");
  }
  check_code(root, names, faults);
  return faults.report();
} catch (const std::exception& fault) {
  std::cerr << "check_content: " << fault.what() << '\n';
  return 1;
}
