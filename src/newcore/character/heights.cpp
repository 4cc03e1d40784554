#include "newcore/character/heights.h"

#include "core/message_box.h"
#include "runtime/collision_boxes.h"

namespace {

bool overlap_in_height(const Instance& a, const Instance& b) {
  return a.z + a.height > b.z && a.z < b.z + b.height;
}

template <class Test>
bool meets_solid(const Instance& self, double x, double y, Test&& test) {
  std::vector<Instance*> hits;
  collision::all_in(self.box_at(x, y), Instance::type(), hits, &self);
  return std::ranges::any_of(hits, [&](const Instance* other) { return other->solid && test(*other); });
}

template <class Test>
Instance* first_solid(const Line& line, Test&& test) {
  std::vector<Instance*> hits;
  collision::all_on_line(line.x1, line.y1, line.x2, line.y2, *line.what, hits, line.shape);
  const auto found = std::ranges::find_if(
      hits, [&](const Instance* hit) { return hit != line.without && hit->solid && test(*hit); });
  return found == hits.end() ? nullptr : *found;
}

std::optional<Position> free_place_near(const Instance& self, const ObjectType& zone, double limit) {
  for (double distance = 0; distance < limit; ++distance)
    for (const Position& ray : ways_out) {
      const Position place{self.x + ray.x * distance, self.y + ray.y * distance};
      if (!place_meeting_solid_z(self, place.x, place.y) && collision::at(self, place.x, place.y, zone)) return place;
    }
  return std::nullopt;
}

}  // namespace

bool place_meeting_solid_z(const Instance& self, double x, double y) {
  return meets_solid(self, x, y, [&](const Instance& other) { return overlap_in_height(self, other); });
}

bool place_meeting_solid(const Instance& self, double x, double y) {
  return meets_solid(self, x, y, [](const Instance&) { return true; });
}

bool is_within_height(const Instance& thing, double z) { return thing.z < z && z < thing.z + thing.height; }

Instance* collision_line_solid_z(const Line& line, double height) {
  return first_solid(line, [&](const Instance& hit) { return is_within_height(hit, height); });
}

Instance* collision_line_solid(const Line& line) {
  return first_solid(line, [](const Instance&) { return true; });
}

const WallObject* wall_at(const Instance& thing, double x, double y) {
  std::vector<Instance*> walls;
  collision::all_at(thing, x, y, WallObject::type(), walls);
  const auto found = std::ranges::find_if(walls, [&](const Instance* wall) { return is_within_height(*wall, thing.z); });
  return found == walls.end() ? nullptr : static_cast<const WallObject*>(*found);
}

void exit_solid(Instance& self, const SolidExit& search) {
  const Position stuck{self.x, self.y}, previous = search.previous.value_or(Position{self.xprevious, self.yprevious});
  const bool is_any_floor = first(*search.zone);
  const std::optional<Position> free = is_any_floor ? free_place_near(self, *search.zone, search.limit) : std::nullopt;
  const Position place = free.value_or(previous);
  self.x = place.x;
  self.y = place.y;
  if (free) return;
  report_recoverable_fault(
      (is_any_floor ? "WARNING! Can't exit solid structure for object " : "WARNING! Can't find playable zones for object ") +
      self.object_type().name() + " in position " + place_text(stuck) + (is_any_floor ? ", " : " ") +
      "moving to previous position " + place_text(previous) + ".");
}
