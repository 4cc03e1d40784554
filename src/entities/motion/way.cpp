#include "entities/motion/way.h"

#include <algorithm>

#include "entities/core/instance_selectors.h"
#include "entities/motion/node_entity.h"
#include "entities/motion/waypoint_entity.h"

// Where a map lets its entities sleep, those do that lie out of sight.
EntityObject* point_named(const std::string& name) {
  switch_on<WaypointEntity>();
  switch_on<NodeEntity>();
  return static_cast<EntityObject*>(oldest_named(EntityObject::type(), name));
}

EntityObject* next_point(const Instance& point) {
  const auto* waypoint = point.as<WaypointEntity>();
  return waypoint ? point_named(waypoint->e_next) : nullptr;
}

std::vector<EntityObject*> way_from(EntityObject* point) {
  std::vector<EntityObject*> way;
  for (bool twice = false; point && !twice; point = next_point(*point)) {
    twice = std::ranges::find(way, point) != way.end();
    way.push_back(point);
  }
  return way;
}
