#include "entities/motion/approach.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "core/game_time.h"
#include "enemies/enemy_base_object.h"
#include "entities/screen/open_talk.h"
#include "level/globals_level.h"
#include "runtime/collision.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"

bool Progress::stalls(double distance) {
  constexpr double hair = 0.25, moment = 8;
  if (least_ < 0 || distance < least_ - hair) {
    least_ = distance;
    since_ = 0;
  } else {
    since_ += frame_units();
  }
  return since_ >= moment;
}

namespace {

const Instance* wall_at(const Instance& walker, const Position& place) {
  static std::vector<Instance*> walls;
  collision::all_at(walker, place.x, place.y, SolidstructureObject::type(), walls);
  const auto wall = std::ranges::find_if(walls, [](const Instance* wall) { return !wall->is<DoorwallObject>(); });
  return wall == walls.end() ? nullptr : *wall;
}

// How far a body has to go that way until it has left the wall.
double way_past(const Box& wall, const Box& body, const Position& way) {
  const double across = way.x > 0 ? wall.right - body.left : body.right - wall.left;
  const double down = way.y > 0 ? wall.bottom - body.top : body.bottom - wall.top;
  return way.x == 0 ? down : way.y == 0 ? across : std::min(across, down);
}

}  // namespace

// Hundreds may ask in every frame, so it passes each wall in one leap.
Position place_to_stand(const Instance& walker, const Position& point) {
  const Box body = walker.box();
  Position nearest = point;
  double reach = 4 * std::max(body.width(), body.height());
  for (const Position& way : ways_out)
    for (double distance = 0; distance < reach;) {
      const Position place{point.x + way.x * distance, point.y + way.y * distance};
      if (const Instance* wall = wall_at(walker, place)) {
        distance += std::max(1.0, std::ceil(way_past(wall->box(), walker.box_at(place.x, place.y), way)));
      } else {
        nearest = place;
        reach = distance;
      }
    }
  return nearest;
}

bool Approach::finds_no_way() {
  constexpr double half_a_minute = 900;
  awaited_ = std::min(awaited_ + frame_units(), way_.stalled_for());
  return awaited_ > half_a_minute;
}

bool Approach::stalls(const Instance& walker, double distance) {
  way_.stalls(distance);
  if (is_behind_door(walker)) {  // it may open, perhaps by what is being said
    progress_ = {};
    player_may_open_ |= !global::sequence_enabled;
    if (player_may_open_ || somebody_talks()) way_ = {};
  }
  return progress_.stalls(distance);
}

bool Approach::is_walled_up(const Instance& walker) const { return wall_at(walker, place_); }

// Who is sent into the doorway itself may stop before it.
bool Approach::is_behind_door(const Instance& walker) const {
  return collision::line<DoorwallObject>(walker.x, walker.y, place_.x, place_.y) &&
         !collision::point<DoorwallObject>(place_.x, place_.y);
}

// Nobody walks closer to a wall than two steps.
bool Approach::is_beside(const Instance& walker, double step) const {
  const Box body = walker.box();
  const double reach = std::max(body.width(), body.height()) / 2 + 2 * step;
  if (body.contains(place_.x, place_.y) || distance_between(walker.x, walker.y, place_.x, place_.y) <= reach) return true;
  constexpr double touch = 2;
  for (const EnemyBaseObject& other : all<EnemyBaseObject>())
    if (&other != &walker && other.box().contains(place_.x, place_.y) &&
        collision::gap(walker, other) <= touch + 2 * step)
      return true;
  return false;
}
