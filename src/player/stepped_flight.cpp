#include "player/stepped_flight.h"

#include <algorithm>
#include <cmath>

#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

namespace {

template <class Query>
Instance* first_hit(const Obstacles& obstacles, Query&& query) {
  for (const ObjectType* type : obstacles)
    if (Instance* hit = query(*type)) return hit;
  return nullptr;
}

// Most flights meet nothing: one look at the whole way saves all the small ones.
bool way_is_empty(const Instance& flyer, double to_x, double to_y, const Obstacles& obstacles) {
  const Box from = flyer.box(), to = flyer.box_at(to_x, to_y);
  const Box way{std::min({from.left, to.left, flyer.x(), to_x}) - 1, std::min({from.top, to.top, flyer.y(), to_y}) - 1,
                std::max({from.right, to.right, flyer.x(), to_x}) + 1,
                std::max({from.bottom, to.bottom, flyer.y(), to_y}) + 1};
  return !first_hit(obstacles, [&](const ObjectType& type) {
    return collision::rectangle(way, type, collision::Shape::box, &flyer);
  });
}

void creep_to(Instance& flyer, const Instance& obstacle, double longest) {
  constexpr double creep = 0.1;
  for (double crept = 0; crept < longest && !collision::touches(flyer, obstacle); crept += creep) {
    flyer.x += offset_x(creep, flyer.direction);
    flyer.y += offset_y(creep, flyer.direction);
  }
}

}  // namespace

void stepped_flight(Instance& flyer, double distance, const Obstacles& obstacles, double& previous_x,
                    double& previous_y) {
  if (!(distance > 0)) return;
  // A map may write any speed, an endless one too.
  const double steps = std::min(std::ceil(distance), room::width() + room::height());
  const double step = std::isfinite(distance) ? distance / std::ceil(distance) : 1;
  const double across = offset_x(step, flyer.direction), down = offset_y(step, flyer.direction);
  const double end_x = flyer.x + steps * across, end_y = flyer.y + steps * down;
  if (way_is_empty(flyer, end_x, end_y, obstacles)) {
    flyer.x = previous_x = end_x;
    flyer.y = previous_y = end_y;
    return;
  }
  for (int i = 0; i < steps; ++i) {
    const double x = flyer.x + across, y = flyer.y + down;
    const Instance* hit = first_hit(obstacles, [&](const ObjectType& type) {
      return collision::line(flyer.x, flyer.y, x, y, type, collision::Shape::precise, &flyer);
    });
    if (hit) return creep_to(flyer, *hit, step);
    flyer.x = x;
    flyer.y = y;
    if (first_hit(obstacles, [&](const ObjectType& type) { return collision::at(flyer, x, y, type); })) continue;
    previous_x = x;
    previous_y = y;
  }
}

void bounce_off(Instance& flyer, const Instance& other, double previous_x, double previous_y) {
  flyer.x = previous_x;
  flyer.y = previous_y;
  const Box box = flyer.box();
  const bool beside =
      collision::touches_at(flyer, box.right, flyer.y, other) || collision::touches_at(flyer, box.left, flyer.y, other);
  const bool above_or_below =
      collision::touches_at(flyer, flyer.x, box.bottom, other) || collision::touches_at(flyer, flyer.x, box.top, other);
  double& direction = flyer.direction;
  if (beside) direction = 180 - direction;
  if (above_or_below) direction = 360 - direction;
  if (!beside && !above_or_below) direction += 180;
  direction = std::fmod(direction + 360, 360);
}
