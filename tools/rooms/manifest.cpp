#include "manifest.h"

#include <fstream>
#include <sstream>
#include <stdexcept>
#include <vector>

namespace {

using Cells = std::vector<std::string>;

// Rows of cells between tabs, without the first, which names the columns.
std::vector<Cells> read_table(const std::filesystem::path& file, std::size_t columns) {
  std::ifstream in(file);
  if (!in) throw std::runtime_error("can't read " + file.string());
  std::vector<Cells> rows;
  std::string line;
  std::getline(in, line);
  while (std::getline(in, line)) {
    Cells& row = rows.emplace_back();
    std::istringstream cells(line);
    for (std::string text; std::getline(cells, text, '\t');) row.push_back(text);
    row.resize(std::max(row.size(), columns));
  }
  return rows;
}

}  // namespace

Manifest::Manifest(const std::filesystem::path& assets) {
  for (const Cells& row : read_table(assets / "manifest/sprites.tsv", 6)) {
    const auto number = [&](std::size_t column) { return std::stoi(row[column]); };
    pictures[row[0]] = {number(1), number(2), number(3), number(4), number(5)};
  }
  for (const Cells& row : read_table(assets / "manifest/objects.tsv", 3)) sprite_of_type[row[0]] = row[2];
}

const Picture& Manifest::picture(const std::string& name) const {
  const auto found = pictures.find(name);
  if (found == pictures.end()) throw std::runtime_error("there is no picture " + name);
  return found->second;
}
