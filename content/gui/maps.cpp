// The paper map that the player unfolds: pages drawn from the plans of the levels, and what blood reveals on them
#include "maps.h"

#include "art.h"
#include "faces.h"
#include "kit/dice.h"
#include "rooms/locks.h"
#include "rooms/ways.h"

using namespace kit;

namespace {

// A level of the campaign as whoever drew the map knew it, and as it is
class Level {
 public:
  Level(const Plan& plan, const Manifest& manifest) : plan_(plan), doors_(last_doors(plan, manifest)) {
    for (const Thing& thing : with_contents(plan.things)) {
      if (const int metal = key_in(thing); is_metal(metal))
        keys_.push_back({on_paper_x(thing.x), on_paper_y(thing.y), metal});
      if (thing.type == "obj_trigger_secret" || thing.type == "ent_secret") hide(thing);
    }
  }

  int page() const { return plan_.map->page; }

  // The hand that drew the walls was unsteady.
  void draw_rooms(Canvas& canvas) const {
    each_pixel([&](int x, int y) {
      if (is_drawn(x, y)) {
        canvas.put(x, y, is_low(x, y) && (x + y) % 3 == 0 ? rgb(0x5e3a28, 150) : rgb(0x5e3a28, 40));
      } else if (is_drawn(x - 1, y) || is_drawn(x + 1, y) || is_drawn(x, y - 1) || is_drawn(x, y + 1)) {
        canvas.put(x, y, palette::wood[0]);
      }
    });
  }

  void light_behind(Canvas& canvas, int metal, Color color) const {
    light(canvas, color, [&](std::size_t cell) {
      return doors_[cell] == metal && !unknown_[cell] && !plan_.spaces[std::size_t(plan_.floor[cell])].low();
    });
    for (const Key& key : keys_) {
      if (key.metal != metal) continue;
      for (const auto& [dx, dy] : {std::pair{-3, -1}, {-3, 0}, {-3, 1}, {-2, -2}, {-1, -1}, {-1, 0}, {-1, 1}, {-2, 2},
                                   {0, 0}, {1, 0}, {2, 0}, {3, 0}, {3, 1}, {1, 1}})
        canvas.put(key.x + dx, key.y + dy, palette::white);
    }
  }
  void light_secrets(Canvas& canvas, Color color) const {
    for (const auto& [x, y] : secrets_) canvas.ellipse(x, y, 5, 5, color);  // however small it is
    light(canvas, color, [&](std::size_t cell) { return secret_[cell]; });
  }

 private:
  // A room of which a secret takes up much is secret as a whole, and only the last sacrifice shows it.
  void hide(const Thing& secret) {
    const double width = secret.width.value_or(0), height = secret.height.value_or(0);
    secrets_.emplace_back(on_paper_x(secret.x + width / 2), on_paper_y(secret.y + height / 2));
    if (width == 0) return;  // a mere place, found by something else
    const int left = int(secret.x) / cell, top = int(secret.y) / cell, right = int(secret.x + width) / cell,
              bottom = int(secret.y + height) / cell;
    const int room = plan_.space_at((left + right) / 2, (top + bottom) / 2);
    const bool all_of_it = (right - left) * (bottom - top) * 4 > std::ranges::count(plan_.floor, room);
    for (int y = 0; y < plan_.rows; ++y)
      for (int x = 0; x < plan_.columns; ++x) {
        const bool inside = x >= left && x < right && y >= top && y < bottom;
        const bool around = all_of_it && plan_.space_at(x, y) == room;
        if (!plan_.is_floor(x, y) || !(inside || around)) continue;
        secret_[at(x, y)] = true;
        if (all_of_it) unknown_[at(x, y)] = true;
      }
  }

  int on_paper_x(double x) const { return plan_.map->place.x + int(x / cell * plan_.map->place.width / plan_.columns); }
  int on_paper_y(double y) const { return plan_.map->place.y + int(y / cell * plan_.map->place.height / plan_.rows); }

  template <class Lit>
  void light(Canvas& canvas, Color color, const Lit& lit) const {
    each_pixel([&](int x, int y) {
      const auto [column, row] = cell_under(x, y);
      if (plan_.is_floor(column, row) && lit(at(column, row)))
        canvas.put(x, y, (x + y) % 4 ? mix(rgb(0x000000), color, 0.55) : color);
    });
    for (const Key& key : keys_) canvas.ellipse(key.x, key.y, 6, 5, rgb(0x000000));  // where only the key shines
  }

  template <class Draw>
  void each_pixel(const Draw& draw) const {
    const Area& paper = plan_.map->place;
    for (int y = paper.y - 1; y <= paper.y + paper.height; ++y)
      for (int x = paper.x - 1; x <= paper.x + paper.width; ++x) draw(x, y);
  }
  std::pair<int, int> cell_under(int x, int y) const {
    const Area& paper = plan_.map->place;
    const auto off = [&](std::uint64_t seed) { return noise(x / 7.0, y / 7.0, seed) * 1.6 - 0.3; };
    return {int(std::floor((x - paper.x + off(1)) * plan_.columns / paper.width)),
            int(std::floor((y - paper.y + off(2)) * plan_.rows / paper.height))};
  }
  bool is_drawn(int x, int y) const {
    const auto [column, row] = cell_under(x, y);
    return plan_.is_floor(column, row) && !unknown_[at(column, row)];
  }
  bool is_low(int x, int y) const {
    const auto [column, row] = cell_under(x, y);
    return plan_.is_low(column, row);
  }
  std::size_t at(int column, int row) const { return std::size_t(row * plan_.columns + column); }

  struct Key {
    int x, y, metal;  // on the paper
  };
  Plan plan_;
  std::vector<int> doors_;
  std::vector<bool> secret_ = std::vector<bool>(plan_.floor.size()), unknown_ = secret_;
  std::vector<Key> keys_;
  std::vector<std::pair<int, int>> secrets_;  // on the paper
};

std::vector<Level> levels_with_map() {
  const Manifest manifest(ASSETS_FOLDER);
  std::vector<Level> levels;
  for (const auto& entry : std::filesystem::directory_iterator(PLANS_FOLDER)) {
    if (entry.path().extension() != ".txt") continue;
    if (const Plan plan = read_plan(entry.path(), manifest); plan.map) levels.emplace_back(plan, manifest);
  }
  return levels;
}

}  // namespace

void draw_maps(Album& album) {
  album.draw("spr_map_background", [](Canvas& canvas, int) {
    canvas.each([](int x, int y, Color) {
      double fray = noise(x / 9.0, y / 9.0, 5) * 5 + 4;
      if (std::min({x, y, 319 - x, 239 - y}) < fray) return clear;
      double edge = std::min({x, y, 319 - x, 239 - y}) / 26.0, stain = noise(x / 45.0, y / 45.0, 6),
             fold = x % 80 == 0 || y % 120 == 0 ? 0.12 : 0;
      return dithered(palette::bone, 0.36 + 0.2 * std::min(1.0, edge) + 0.16 * stain - fold, x, y);
    });
    canvas.outline(palette::wood[0]);
  });
  const std::vector<Level> levels = levels_with_map();
  const auto draw_pages = [&](const std::string& name, const auto& draw) {
    album.draw(name, [&](Canvas& canvas, int page) {
      for (const Level& level : levels)
        if (level.page() == page) draw(level, canvas);
    });
  };
  draw_pages("spr_map_levels", [](const Level& level, Canvas& canvas) { level.draw_rooms(canvas); });
  // The price of each secret: the map is multiplied by these, white stays as it is.
  album.draw("spr_map_wounds", [](Canvas& canvas, int frame) {
    canvas.fill(palette::white);
    Dice dice(std::uint64_t(500 + frame));
    const double x = frame % 2 ? 28 : 292, y = frame / 2 ? 24 : 216;  // a corner each, so that the rooms stay readable
    for (int drop = 0; drop < 60; ++drop) {
      double angle = dice.between(0, 6.2831853), away = std::pow(dice.unit(), 2) * 75,
             size = dice.between(1, 13) * (1 - away / 90);
      canvas.ellipse(x + away * std::cos(angle), y + away * 0.8 * std::sin(angle), size, size * 0.85, rgb(0xc05048));
    }
  });
  // The game brightens the paper by these: black and nothing leave it as it is.
  const std::pair<const char*, Color> metals[] = {
      {"steel", metal::steel}, {"brass", metal::brass}, {"copper", metal::copper}};
  for (const auto& [name, color] : metals)
    draw_pages("spr_map_zones_" + std::string(name), [&](const Level& level, Canvas& canvas) {
      level.light_behind(canvas, key_number(name), color);
    });
  draw_pages("spr_map_zones_secrets",
             [](const Level& level, Canvas& canvas) { level.light_secrets(canvas, palette::magic[3]); });
}
