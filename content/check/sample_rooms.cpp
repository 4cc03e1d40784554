// Furnishes small rooms with the tile sets and props, to judge whether they sit well together.
//
//     sample_rooms ASSETS ROOMS.txt OUT.png
//
// ROOMS.txt holds rooms of 12 by 8 cells of floor, three rows of wall above them:
//     room WALL FLOOR [PATCH]         the tile sets; the patch lies in the middle of the floor
//     SPRITE X Y [FRAME]              a prop, its origin in pixels from the floor's upper left corner
#include "kit/manifest.h"
#include "kit/palette.h"
#include "kit/png_file.h"

#include <fstream>
#include <iostream>
#include <sstream>

namespace {

using namespace kit;
namespace fs = std::filesystem;

constexpr int cell = 16, columns = 12, rows = 8, face = 3, across = 4;
constexpr int room_width = (columns + 2) * cell, room_height = (rows + face + 2) * cell;

struct Prop {
  std::string sprite;
  int x = 0, y = 0, frame = 0;
};
struct Room {
  std::string wall, floor, patch;
  std::vector<Prop> props;
};

std::vector<Room> read_rooms(const fs::path& file) {
  std::ifstream in(file);
  if (!in) throw std::runtime_error("can't read " + file.string());
  std::vector<Room> result;
  for (std::string line; std::getline(in, line);) {
    std::istringstream words(line);
    std::string first;
    if (!(words >> first) || first[0] == '#') continue;
    if (first == "room") {
      Room& room = result.emplace_back();
      words >> room.wall >> room.floor >> room.patch;
    } else {
      Prop prop{first};
      words >> prop.x >> prop.y >> prop.frame;
      if (result.empty() || !words.eof()) throw std::runtime_error("bad line: " + line);
      result.back().props.push_back(prop);
    }
  }
  return result;
}

class Painter {
 public:
  explicit Painter(fs::path sprites)
      : sprites_(std::move(sprites)), rows_(read_sprite_rows(kit::manifest_folder() / "sprites.tsv")) {}

  Canvas paint(Room room) const {
    Canvas picture(room_width, room_height, rgb(0x08070d));
    Canvas wall = read_png(sprites_ / ("spr_tiles_wall_" + room.wall + ".png"));
    Canvas floor = read_png(sprites_ / ("spr_tiles_floor_" + room.floor + ".png"));
    auto put = [&](const Canvas& set, int from_x, int from_y, int x, int y) {
      picture.draw(set.part(from_x * cell, from_y * cell, cell, cell), x * cell, y * cell);
    };
    for (int x = 0; x < columns; ++x) {
      for (int y = 0; y < face; ++y) put(wall, x == 0 ? 4 : x == columns - 1 ? 5 : (x * 5 + y) % 4, y, x + 1, y + 1);
      for (int y = 0; y < rows; ++y) {
        int variant = (x * 7 + y * 3 + x * y) % 11 == 0 ? 4 + (x + y) % 4 : (x * 3 + y * 5) % 4;
        put(floor, x == 0 ? variant % 4 + (y == 0 ? 4 : 0) : variant, x == 0 ? 2 : y == 0 ? 1 : 0, x + 1, y + 1 + face);
      }
      put(wall, 1, 5, x + 1, 0);
      put(wall, 1, 3, x + 1, rows + face + 1);
    }
    for (int y = 0; y < rows + face; ++y) put(wall, 2, 4, 0, y + 1), put(wall, 0, 4, columns + 1, y + 1);
    put(wall, 4, 4, 0, 0), put(wall, 3, 4, columns + 1, 0), put(wall, 4, 3, 0, rows + face + 1),
        put(wall, 3, 3, columns + 1, rows + face + 1);
    if (!room.patch.empty()) {
      Canvas patch = read_png(sprites_ / ("spr_tiles_" + room.patch + ".png"));
      for (int y = 0; y < 4; ++y)
        for (int x = 0; x < 6; ++x)
          put(patch, x == 0 ? 0 : x == 5 ? 2 : 1, y == 0 ? 0 : y == 3 ? 2 : 1, x + 4, y + face + 3);
    }
    std::stable_sort(room.props.begin(), room.props.end(), [](const Prop& a, const Prop& b) { return a.y < b.y; });
    for (const Prop& prop : room.props) {
      const SpriteRow& row = rows_.at(prop.sprite);
      picture.draw(read_png(sprites_ / (prop.sprite + ".png")).part(prop.frame * row.width, 0, row.width, row.height),
                   cell + prop.x - row.origin_x, (face + 1) * cell + prop.y - row.origin_y);
    }
    return picture;
  }

 private:
  fs::path sprites_;
  SpriteRows rows_;
};

}  // namespace

int main(int argc, char** argv) {
  if (argc != 4) {
    std::cerr << "usage: sample_rooms ASSETS ROOMS.txt OUT.png\n";
    return 2;
  }
  try {
    std::vector<Room> rooms = read_rooms(argv[2]);
    Painter painter(fs::path(argv[1]) / "sprites");
    Canvas sheet(across * (room_width + 8), (int(rooms.size()) + across - 1) / across * (room_height + 8),
                 rgb(0x30303a));
    for (int index = 0; const Room& room : rooms) {
      sheet.draw(painter.paint(room), index % across * (room_width + 8) + 4, index / across * (room_height + 8) + 4);
      ++index;
    }
    fs::create_directories(fs::absolute(argv[3]).parent_path());
    write_png(argv[3], sheet);
    return 0;
  } catch (const std::exception& fault) {
    std::cerr << "sample_rooms: " << fault.what() << '\n';
    return 1;
  }
}
