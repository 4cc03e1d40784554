// Finds pictures, sounds and rooms that the code names and the game doesn't have.
//
//   check_names ASSETS_FOLDER SOURCE_FOLDER
#include <filesystem>
#include <fstream>
#include <iostream>
#include <regex>
#include <set>
#include <sstream>
#include <string>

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

}  // namespace

int main(int argument_count, char** arguments) {
  if (argument_count != 3) return 2;
  const std::set<std::string> known = known_names(arguments[1]);
  // A name that ends in "_" is the beginning of one that is put together at run time.
  const std::regex name(R"re("((?:spr|snd|sound|music|vox|cin|rm|obj|ent)_[A-Za-z0-9_]*[A-Za-z0-9])")re");
  int unknown = 0;
  for (const auto& file : fs::recursive_directory_iterator(arguments[2])) {
    if (file.path().extension() != ".cpp" && file.path().extension() != ".h") continue;
    std::istringstream lines(content_of(file.path()));
    int number = 0;
    for (std::string line; std::getline(lines, line);) {
      ++number;
      const std::string code = line.substr(0, line.find("//"));
      for (std::sregex_iterator found(code.begin(), code.end(), name), end; found != end; ++found) {
        if (known.count((*found)[1]) || line.find("not an asset") != std::string::npos) continue;
        std::cerr << file.path().string() << ":" << number << ": error: there is no asset " << (*found)[1] << "\n";
        ++unknown;
      }
    }
  }
  return unknown == 0 ? 0 : 1;
}
