#include "art.h"

#include <map>
#include <stdexcept>
#include <string>

using namespace kit;

kit::Canvas pixels(std::string_view art) {
  static const std::map<char, Color> paints = {
      {'.', clear},
      {'#', palette::ink},
      {'w', palette::white},
      {'s', palette::iron[4]},
      {'i', palette::iron[3]},
      {'d', palette::iron[1]},
      {'r', palette::blood[3]},
      {'R', palette::blood[2]},
      {'o', palette::fire[2]},
      {'O', palette::fire[3]},
      {'y', palette::fire[4]},
      {'g', palette::toxin[3]},
      {'G', palette::toxin[2]},
      {'l', palette::toxin[4]},
      {'b', palette::frost[3]},
      {'B', palette::frost[2]},
      {'c', palette::frost[4]},
      {'m', palette::magic[3]},
      {'M', palette::magic[2]},
      {'p', palette::magic[4]},
      {'h', palette::brass[2]},
      {'H', palette::brass[4]},
      {'u', palette::copper[2]},
      {'U', palette::copper[4]},
      {'n', palette::wood[2]},
      {'N', palette::wood[4]},
      {'e', palette::bone[3]},
      {'E', palette::bone[4]},
  };
  std::vector<std::string> rows(1);
  for (char letter : art) {
    if (letter != ' ' && letter != '\n')
      rows.back() += letter;
    else if (!rows.back().empty())
      rows.emplace_back();
  }
  if (rows.back().empty()) rows.pop_back();
  Canvas picture(int(rows.at(0).size()), int(rows.size()));
  for (int y = 0; y < picture.height(); ++y) {
    const std::string& row = rows[std::size_t(y)];
    if (row.size() != rows[0].size()) throw std::runtime_error("uneven picture row " + row);
    for (int x = 0; x < picture.width(); ++x) picture.put(x, y, paints.at(row[std::size_t(x)]));
  }
  return picture;
}

kit::Canvas dimmed(const kit::Canvas& picture, double light) {
  Canvas result = picture;
  result.each([&](int, int, Color color) {
    int level = int((color.r * 3 + color.g * 5 + color.b * 2) / 10 * light);
    return Color{std::uint8_t(level), std::uint8_t(level), std::uint8_t(std::min(255, level + level / 8 + 4)), color.a};
  });
  return result;
}
