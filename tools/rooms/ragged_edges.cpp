#include "ragged_edges.h"

#include <cmath>
#include <map>

#include "plan.h"

namespace {

// What most of the cells round a spot are.
int common(const Ground& ground, int x, int y, int radius) {
  std::map<int, int> votes;
  for (int dy = -radius; dy <= radius; ++dy)
    for (int dx = -radius; dx <= radius; ++dx)
      if (dx * dx + dy * dy <= radius * radius + 1)
        ++votes[ground.inside(x + dx, y + dy) ? ground.at(x + dx, y + dy) : Plan::none];
  int most = ground.at(x, y);
  for (const auto& [space, count] : votes)
    if (count > votes[most]) most = space;
  return most;
}

// Puts back as drawn whatever has become too thin along one row or column.
class Mender {
 public:
  Mender(Ground& ground, const Ground& drawn) : ground_(ground), drawn_(drawn) {}

  bool mend(int x, int y, int dx, int dy, int thinnest_rock) {
    constexpr int narrowest_way = 3;
    bool mended = false;
    while (ground_.inside(x, y)) {
      const int space = ground_.at(x, y);
      int length = 1;
      while (ground_.inside(x + length * dx, y + length * dy) && ground_.at(x + length * dx, y + length * dy) == space)
        ++length;
      const int least = space == Plan::none ? thinnest_rock : narrowest_way;
      if (length < least)
        for (int i = -least; i < length + least; ++i) mended = put_back(x + i * dx, y + i * dy) || mended;
      x += length * dx;
      y += length * dy;
    }
    return mended;
  }

 private:
  bool put_back(int x, int y) {
    if (!ground_.inside(x, y) || ground_.at(x, y) == drawn_.at(x, y)) return false;
    ground_.at(x, y) = drawn_.at(x, y);
    return true;
  }

  Ground& ground_;
  const Ground& drawn_;
};

}  // namespace

Ground ragged_edges(const Ground& drawn, const std::vector<bool>& stay) {
  Ground ground = drawn;
  for (int y = 0; y < drawn.rows; ++y)
    for (int x = 0; x < drawn.columns; ++x) {
      if (stay[std::size_t(y * drawn.columns + x)]) continue;
      const int from_x =
          x + int(std::lround(1.8 * std::sin(y * 0.5 + 3 * std::sin(x * 0.13)) + 0.6 * std::sin(y * 0.83)));
      const int from_y =
          y + int(std::lround(1.5 * std::sin(x * 0.6 + 3 * std::sin(y * 0.17)) + 0.8 * std::sin(x * 1.3)));
      if (drawn.inside(from_x, from_y)) ground.at(x, y) = common(drawn, from_x, from_y, 2);
    }
  constexpr int face_and_top = 4, side = 2;
  Mender mender(ground, drawn);
  for (bool mended = true; mended;) {
    mended = false;
    for (int x = 0; x < drawn.columns; ++x) mended = mender.mend(x, 0, 0, 1, face_and_top) || mended;
    for (int y = 0; y < drawn.rows; ++y) mended = mender.mend(0, y, 1, 0, side) || mended;
  }
  return ground;
}
