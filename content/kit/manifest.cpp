#include "manifest.h"

#include <fstream>
#include <stdexcept>

namespace kit {

std::filesystem::path manifest_folder() { return MANIFEST_FOLDER; }

std::vector<std::vector<std::string>> read_table(const std::filesystem::path& file, std::size_t columns) {
  std::ifstream input(file);
  if (!input) throw std::runtime_error("can't read " + file.string());
  std::vector<std::vector<std::string>> rows;
  std::string line;
  std::getline(input, line);
  for (int number = 2; std::getline(input, line); ++number) {
    std::vector<std::string> cells;
    for (std::size_t start = 0, end; start != std::string::npos; start = end == std::string::npos ? end : end + 1) {
      end = line.find('\t', start);
      cells.push_back(line.substr(start, end - start));
    }
    if (cells.size() != columns)
      throw std::runtime_error(file.string() + ":" + std::to_string(number) + ": " + std::to_string(cells.size()) +
                               " columns in place of " + std::to_string(columns));
    rows.push_back(std::move(cells));
  }
  return rows;
}

namespace {

template <class Row, class Read>
std::map<std::string, Row> read_rows(const std::filesystem::path& file, std::size_t columns, Read read) {
  std::map<std::string, Row> rows;
  for (const auto& cells : read_table(file, columns)) {
    try {
      if (!rows.emplace(cells[0], read(cells)).second) throw std::runtime_error("named twice");
    } catch (const std::exception& fault) {
      throw std::runtime_error(file.string() + ": " + cells[0] + ": " + fault.what());
    }
  }
  return rows;
}

}  // namespace

SpriteRows read_sprite_rows(const std::filesystem::path& file) {
  return read_rows<SpriteRow>(file, 8, [](const std::vector<std::string>& cells) {
    return SpriteRow{std::stoi(cells[1]),
                     std::stoi(cells[2]),
                     std::stoi(cells[3]),
                     std::stoi(cells[4]),
                     std::stoi(cells[5]),
                     cells[6],
                     cells[7]};
  });
}

SoundRows read_sound_rows(const std::filesystem::path& file) {
  return read_rows<SoundRow>(file, 4, [](const std::vector<std::string>& cells) {
    return SoundRow{cells[1], cells[2] == "1", std::stod(cells[3])};
  });
}

}  // namespace kit
