#pragma once

#include "core/position.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// The point itself, or the nearest place to it where no wall is in somebody's way. Doors may open.
Position place_to_stand(const Instance& walker, const Position& point);

// Watches a distance shrink.
class Progress {
 public:
  // Asked once a frame: true while nothing has come of it for a moment.
  bool stalls(double distance);

 private:
  double least_ = -1;  // so far; none yet
  double since_ = 0;   // units
};

// How somebody comes to a point that a scene sends them to.
class Approach {
 public:
  Approach() = default;
  template <class Walker>
  Approach(Walker& walker, const Instance& point)
      : waypoint_(point), place_(place_to_stand(walker, {point.x, point.y})) {
    walker.xx = place_.x;
    walker.yy = place_.y;
    walker.wpt = point;
  }

  // Asked once a frame: true when they stand there, or beside somebody who does. Whom a touch stops before that goes on. Whom
  // another scene has sent elsewhere or stopped is there as soon as nobody leads them any more.
  template <class Walker>
  bool ends(Walker& walker) {
    if (walker.wpt && walker.wpt != waypoint_) return false;
    constexpr double hair = 1;
    const double distance = distance_between(walker.x, walker.y, place_.x, place_.y);
    const bool stands = walker.spd == 0 && walker.x == walker.xx && walker.y == walker.yy;
    if (stands && (distance < hair || !walker.wpt)) return true;
    if (stands) {
      walker.xx = place_.x;
      walker.yy = place_.y;
    }
    if (is_behind_door(walker)) progress_ = {};  // it may open
    if (!progress_.stalls(distance) || !is_beside(walker, walker.spd)) return false;
    walker.stand();
    return true;
  }

 private:
  bool is_behind_door(const Instance& walker) const;
  bool is_beside(const Instance& walker, double step) const;

  InstanceRef waypoint_;
  Position place_;
  Progress progress_;
};
