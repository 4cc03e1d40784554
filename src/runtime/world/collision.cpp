#include "runtime/collision_boxes.h"

#include <algorithm>
#include <cmath>

#include "runtime/numbers.h"
#include "runtime/world/shape.h"
#include "runtime/world/world.h"

namespace collision {
namespace {

// Visits the active instances of a type that may touch the area.
template <class Visit>
void candidates(const Box& area, const ObjectType& what, const Instance* without, Visit&& visit) {
  World& all = world();
  const std::uint32_t first = what.first(), span = what.last() - first;
  const auto choose = [&](const CollisionIndex::Entry& entry) {
    if (entry.type - first <= span && entry.instance != without && all.awake(*entry.instance)) visit(*entry.instance);
  };
  if (what.family_felt())
    all.current_index().near_felt(area, choose);
  else
    all.current_index().near(area, choose);
}

// The newest that passes the test. Those older than the best so far needn't be tested.
template <class Test>
Instance* newest(const Box& area, const ObjectType& what, const Instance* without, Test&& test) {
  Instance* best = nullptr;
  candidates(area, what, without, [&](Instance& candidate) {
    if (best && world().place_of(candidate) < world().place_of(*best)) return;
    if (test(candidate)) best = &candidate;
  });
  return best;
}

void newest_first(std::vector<Instance*>& hits) {
  std::sort(hits.begin(), hits.end(),
            [](const Instance* a, const Instance* b) { return world().place_of(*a) > world().place_of(*b); });
}

Box round(double x, double y, double radius) { return {x - radius, y - radius, x + radius, y + radius}; }
Box along(double x1, double y1, double x2, double y2) {
  return {std::min(x1, x2), std::min(y1, y2), std::max(x1, x2), std::max(y1, y2)};
}

auto meets_point(double x, double y, Shape shape) {
  return [=](const Instance& other) {
    return shape == Shape::box ? other.box().contains(x, y) : PlacedShape(other).touches(x, y);
  };
}
auto meets_rectangle(const Box& area, Shape shape) {
  return [=](const Instance& other) {
    if (shape == Shape::precise) return PlacedShape(other).overlaps(area);
    const Box box = other.box();
    return !box.empty() && box.overlaps(area);
  };
}
auto meets_circle(double x, double y, double radius, Shape shape) {
  return [=](const Instance& other) {
    if (shape == Shape::precise) return PlacedShape(other).within(x, y, radius);
    const Box box = other.box();
    return !box.empty() && collision_gap(box, x, y) <= radius;
  };
}
auto meets_line(double x1, double y1, double x2, double y2, Shape shape) {
  return [=](const Instance& other) {
    if (shape == Shape::precise) return PlacedShape(other).on_line(x1, y1, x2, y2);
    const Box box = other.box();
    return !box.empty() && line_meets_box(x1, y1, x2, y2, box);
  };
}

template <class Test>
void collect(const Box& area, const ObjectType& what, const Instance* without, std::vector<Instance*>& hits,
             Test&& test) {
  hits.clear();
  candidates(area, what, without, [&](Instance& candidate) {
    if (test(candidate)) hits.push_back(&candidate);
  });
  newest_first(hits);
}

}  // namespace

Instance* at(const Instance& own, double x, double y, const ObjectType& what) {
  const PlacedShape shape(own, x, y);
  if (shape.box().empty()) return nullptr;
  return newest(shape.box(), what, &own,
                [&](const Instance& other) { return PlacedShape::overlap(shape, PlacedShape(other)); });
}

Instance* solid_at(const Instance& own, double x, double y) {
  const PlacedShape shape(own, x, y);
  if (shape.box().empty()) return nullptr;
  return newest(shape.box(), Instance::type(), &own, [&](const Instance& other) {
    return other.solid && PlacedShape::overlap(shape, PlacedShape(other));
  });
}

bool touches(const Instance& a, const Instance& b) { return PlacedShape::overlap(PlacedShape(a), PlacedShape(b)); }
bool touches_at(const Instance& own, double x, double y, const Instance& other) {
  return PlacedShape::overlap(PlacedShape(own, x, y), PlacedShape(other));
}

Instance* point(double x, double y, const ObjectType& what, Shape shape, const Instance* without) {
  return newest({x, y, x, y}, what, without, meets_point(x, y, shape));
}
Instance* rectangle(const Box& area, const ObjectType& what, Shape shape, const Instance* without) {
  return newest(area, what, without, meets_rectangle(area, shape));
}
Instance* circle(double x, double y, double radius, const ObjectType& what, Shape shape, const Instance* without) {
  return newest(round(x, y, radius), what, without, meets_circle(x, y, radius, shape));
}
Instance* line(double x1, double y1, double x2, double y2, const ObjectType& what, Shape shape,
               const Instance* without) {
  return newest(along(x1, y1, x2, y2), what, without, meets_line(x1, y1, x2, y2, shape));
}

void all_at(const Instance& own, double x, double y, const ObjectType& what, std::vector<Instance*>& hits) {
  const PlacedShape shape(own, x, y);
  collect(shape.box(), what, &own, hits,
          [&](const Instance& other) { return PlacedShape::overlap(shape, PlacedShape(other)); });
}
void all_in(const Box& area, const ObjectType& what, std::vector<Instance*>& hits, const Instance* without) {
  collect(area, what, without, hits, meets_rectangle(area, Shape::box));
}
void all_on_line(double x1, double y1, double x2, double y2, const ObjectType& what, std::vector<Instance*>& hits,
                 Shape shape) {
  collect(along(x1, y1, x2, y2), what, nullptr, hits, meets_line(x1, y1, x2, y2, shape));
  const auto entry = [&](const Instance* hit) {
    double part = 1;
    line_meets_box(x1, y1, x2, y2, hit->box(), &part);
    return part;
  };
  std::stable_sort(hits.begin(), hits.end(), [&](const Instance* a, const Instance* b) { return entry(a) < entry(b); });
}

double gap(const Box& a, const Box& b) {
  const double across = std::max({a.left - b.right, b.left - a.right, 0.0});
  const double down = std::max({a.top - b.bottom, b.top - a.bottom, 0.0});
  return std::hypot(across, down);
}
double gap(const Instance& a, const Instance& b) { return gap(a.box(), b.box()); }
double gap(const Instance& a, double x, double y) { return collision_gap(a.box(), x, y); }

}  // namespace collision
