#pragma once

#include "core/position.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"
#include "world/ways/put_elsewhere.h"

// The point itself, or the nearest place to it where no wall is in somebody's way. Doors may open.
Position place_to_stand(const Instance& walker, const Position& point);

// Watches a distance shrink.
class Progress {
 public:
  // Asked once a frame: true while nothing has come of it for a moment.
  bool stalls(double distance);
  double stalled_for() const { return since_; }  // units

 private:
  double least_ = -1;  // so far; none yet
  double since_ = 0;
};

// How somebody comes to a point that a scene sends them to.
class Approach {
 public:
  Approach() = default;
  template <class Walker>
  Approach(Walker& walker, const Instance& point) : Approach(point, place_to_stand(walker, {point.x, point.y})) {
    walker.xx = place_.x;
    walker.yy = place_.y;
    walker.wpt = point;
  }

  // After a load they still go where they went. Of several scenes, the one that leads there had sent them last.
  template <class Walker>
  static Approach resumed(Walker& walker, const Instance& point) {
    const auto from_goal = [&](const Instance& to) { return distance_between(walker.xx, walker.yy, to.x, to.y); };
    const Instance* other = walker.wpt.instance();
    if (!other || from_goal(point) < from_goal(*other)) walker.wpt = point;
    return {point, place_to_stand(walker, {point.x, point.y})};
  }

  template <class Walker>
  bool leads(const Walker& walker) const {  // and no other scene
    return walker.wpt == waypoint_;
  }

  // Asked once a frame: true when they stand there, or beside somebody who does. Whom a touch stops before that goes on. Whom
  // another scene has sent elsewhere or stopped is there as soon as nobody leads them any more.
  template <class Walker>
  bool ends(Walker& walker) {
    if (walker.wpt && walker.wpt != waypoint_) return false;
    constexpr double hair = 1;
    const double distance = distance_between(walker.x, walker.y, place_.x, place_.y);
    // Whom nobody leads may fall asleep on the way.
    const bool stands = !walker.active() || (walker.spd == 0 && walker.x == walker.xx && walker.y == walker.yy);
    if (stands && (distance < hair || !walker.wpt)) return true;
    const bool finds_wall = walker.wpt && is_walled_up(walker);  // made, or awake, since they set out
    if (finds_wall) place_ = place_to_stand(walker, point_);
    if (stands || finds_wall) {
      walker.xx = place_.x;
      walker.yy = place_.y;
    }
    if (!stalls(walker, distance) || !is_beside(walker, walker.spd)) return false;
    walker.stand();
    return true;
  }

  // Asked once in each frame in which the player waits for them; how long they stood about before doesn't count. Nobody
  // feels their way out of a room without a waypoint at its door. A shut door may open, or not.
  bool finds_no_way();
  template <class Walker>
  void put(Walker& walker) const {
    put_elsewhere(walker, place_.x, place_.y);
  }

 private:
  Approach(const Instance& point, const Position& place) : waypoint_(point), point_{point.x, point.y}, place_(place) {}

  bool stalls(const Instance& walker, double distance);
  bool is_walled_up(const Instance& walker) const;
  bool is_behind_door(const Instance& walker) const;
  bool is_beside(const Instance& walker, double step) const;

  InstanceRef waypoint_;
  Position point_, place_;
  Progress progress_;  // a shut door begins it anew
  Progress way_;       // only one that the player may open does, or a talk behind it
  bool player_may_open_ = false;  // since the player was free while they were on their way
  double awaited_ = 0;  // units without progress
};
