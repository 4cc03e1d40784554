// Lays sprites out with their names, to be judged by eye: on a floor in full light, and in the dark
// with the light falling off from left to right as it does along the flashlight's cone.
//
//     contact_sheet ASSETS LIST.tsv OUT_DIR          every sheet of the list
//     contact_sheet ASSETS SCALE OUT.png PATTERN...  the sprites of your choice, say 'spr_Door_*'
#include "kit/manifest.h"
#include "kit/palette.h"
#include "kit/png_file.h"

#include <fnmatch.h>

#include <cstdlib>
#include <iostream>
#include <iterator>
#include <sstream>

namespace {

using namespace kit;
namespace fs = std::filesystem;

constexpr int sheet_width = 1280, gap = 4, label_height = 11, widest_picture = 640;

struct Strip {
  std::string label;
  Canvas picture;
};

// Long strips break into rows of whole frames, so that no frame is cut.
Canvas in_rows(const Canvas& strip, const SpriteRow& row, int scale) {
  int a_row = std::clamp(sheet_width / ((row.width + 1) * scale), 1, row.frames),
      rows = (row.frames + a_row - 1) / a_row;
  Canvas result(a_row * (row.width + 1), rows * (row.height + 1));
  for (int frame = 0; frame < row.frames; ++frame)
    result.draw(strip.part(frame * row.width, 0, row.width, row.height), frame % a_row * (row.width + 1),
                frame / a_row * (row.height + 1));
  return result;
}

Canvas shrunk(const Canvas& picture) {
  Canvas result = picture;
  while (result.width() > widest_picture) {
    Canvas half(result.width() / 2, std::max(1, result.height() / 2));
    half.each([&](int x, int y, Color) { return result.at(x * 2, y * 2); });
    result = half;
  }
  return result;
}

Canvas sheet_of(const std::vector<Strip>& strips) {
  struct Place {
    int x, y;
  };
  std::vector<Place> places;
  int x = gap, y = gap, row_height = 0;
  for (const Strip& strip : strips) {
    int width = std::max(strip.picture.width(), int(strip.label.size()) * 5 + 4);
    if (x > gap && x + width > sheet_width) x = gap, y += row_height + gap, row_height = 0;
    places.push_back({x, y});
    x += width + gap;
    row_height = std::max(row_height, strip.picture.height() + label_height);
  }
  int height = y + row_height + gap;
  Canvas sheet(sheet_width, height * 2, palette::stone[1]);
  for (std::size_t i = 0; i < strips.size(); ++i) {
    sheet.draw(strips[i].picture, places[i].x, places[i].y + label_height);
    sheet.draw(strips[i].picture, places[i].x, places[i].y + label_height + height);
  }
  for (int row = height; row < height * 2; ++row)
    for (int column = 0; column < sheet_width; ++column) {
      double reach = double(column % 320) / 320;
      sheet.put(column, row, multiply(sheet.at(column, row), mix(rgb(0xfff2d0), rgb(0x14141e), std::pow(reach, 0.6))));
    }
  sheet.paint([&](cairo_t* context) {
    cairo_select_font_face(context, "sans-serif", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(context, 9);
    cairo_set_source_rgb(context, 0.9, 0.85, 0.6);
    for (std::size_t i = 0; i < strips.size(); ++i) {
      cairo_move_to(context, places[i].x, places[i].y + 8);
      cairo_show_text(context, strips[i].label.c_str());
    }
  });
  return sheet;
}

void write_sheet(const fs::path& assets, const SpriteRows& rows, int scale, const fs::path& file,
                 const std::vector<std::string>& patterns) {
  std::vector<Strip> strips;
  for (const std::string& pattern : patterns)
    for (const auto& [name, row] : rows) {
      fs::path made = assets / "sprites" / (name + ".png");
      if (fnmatch(pattern.c_str(), name.c_str(), 0) != 0 || !fs::exists(made)) continue;
      strips.push_back({name, shrunk(in_rows(read_png(made), row, scale).scaled(scale))});
    }
  if (strips.empty()) {
    std::cout << file.filename().string() << ": no such sprites made yet\n";
    return;
  }
  write_png(file, sheet_of(strips));
}

}  // namespace

int main(int argc, char** argv) try {
  SpriteRows rows = read_sprite_rows(kit::manifest_folder() / "sprites.tsv");
  if (argc == 4) {
    fs::create_directories(argv[3]);
    for (const auto& cells : read_table(argv[2], 3)) {
      std::istringstream words(cells[2]);
      std::vector<std::string> patterns((std::istream_iterator<std::string>(words)),
                                        std::istream_iterator<std::string>());
      write_sheet(argv[1], rows, std::stoi(cells[1]), fs::path(argv[3]) / (cells[0] + ".png"), patterns);
    }
  } else if (argc > 4 && std::atoi(argv[2]) > 0) {
    write_sheet(argv[1], rows, std::atoi(argv[2]), argv[3], std::vector<std::string>(argv + 4, argv + argc));
  } else {
    std::cerr << "usage: contact_sheet ASSETS LIST.tsv OUT_DIR | ASSETS SCALE OUT.png PATTERN...\n";
    return 2;
  }
  return 0;
} catch (const std::exception& fault) {
  std::cerr << "contact_sheet: " << fault.what() << '\n';
  return 1;
}
