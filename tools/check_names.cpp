// Finds pictures, sounds and rooms that the code names and the game doesn't have, and includes that lead up.
//
//   check_names ASSETS_FOLDER SOURCE_FOLDER
#include <filesystem>
#include <fstream>
#include <iostream>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <string_view>

namespace fs = std::filesystem;

namespace {

std::string content_of(const fs::path& path) {
  std::stringstream content;
  content << std::ifstream(path).rdbuf();
  return content.str();
}

std::set<std::string> known_names(const fs::path& assets) {
  std::set<std::string> names;
  for (const char* table : {"sprites.tsv", "sounds.tsv", "objects.tsv"}) {
    std::ifstream rows(assets / "manifest" / table);
    for (std::string row; std::getline(rows, row);) names.insert(row.substr(0, row.find('\t')));
  }
  for (const auto& room : fs::directory_iterator(assets / "rooms")) names.insert(room.path().stem().string());
  return names;
}

// The game is built in storeys. Each file knows its own and those below; see docs/architecture.md.
struct Storey {
  std::string_view beginning;  // of the path below the source folder
  int height;
};
constexpr Storey storeys[] = {
    {"core/program/", 6}, {"main/", 7}, {"custommap/workshop/", 5},
    {"runtime/", 1}, {"text/", 1},
    {"core/", 2},
    {"player/", 3}, {"enemies/", 3}, {"world/", 3}, {"entities/", 3}, {"render/", 3}, {"effects/", 3}, {"level/", 3},
    {"newcore/", 3},
    {"save/", 4}, {"custommap/", 4}, {"console/", 4},
    {"input/", 5}, {"ui/", 5}, {"character_editor/", 5},
};

// 0 for files that belong to no storey.
int height_of(std::string_view path) {
  if (path.substr(path.rfind('/') + 1).starts_with("globals_")) return 2;
  for (const Storey& storey : storeys)
    if (path.starts_with(storey.beginning)) return storey.height;
  return 0;
}

}  // namespace

int main(int argument_count, char** arguments) {
  if (argument_count != 3) return 2;
  const std::set<std::string> known = known_names(arguments[1]);
  // A name that ends in "_" is the beginning of one that is put together at run time.
  const std::regex name(R"re("((?:spr|snd|sound|music|vox|cin|rm|obj|ent)_[A-Za-z0-9_]*[A-Za-z0-9])")re");
  const std::regex include(R"re(^#include "([^"]+)")re");
  int faults = 0;
  for (const auto& file : fs::recursive_directory_iterator(arguments[2])) {
    if (file.path().extension() != ".cpp" && file.path().extension() != ".h") continue;
    const int storey = height_of(fs::relative(file.path(), arguments[2]).generic_string());
    std::istringstream lines(content_of(file.path()));
    int number = 0;
    for (std::string line; std::getline(lines, line);) {
      ++number;
      const auto fault = [&](const std::string& what) {
        std::cerr << file.path().string() << ":" << number << ": error: " << what << "\n";
        ++faults;
      };
      if (std::smatch found; std::regex_search(line, found, include) && height_of(found[1].str()) > storey)
        fault(found[1].str() + " lies on a higher storey (docs/architecture.md)");
      const std::string code = line.substr(0, line.find("//"));
      for (std::sregex_iterator found(code.begin(), code.end(), name), end; found != end; ++found) {
        if (known.count((*found)[1]) || line.find("not an asset") != std::string::npos) continue;
        fault("there is no asset " + found->str(1));
      }
    }
  }
  return faults == 0 ? 0 : 1;
}
