#include "world/walls/legacy_exit_solid.h"

#include <iterator>
#include <string>

#include "core/message_box.h"
#include "runtime/collision.h"

namespace {

void move(Instance& self, const Position& place) {
  self.x = place.x;
  self.y = place.y;
}

void warn(const Instance& self, const std::string& what, const Position& stuck, const std::string& outcome,
          const Position& end) {
  report_recoverable_fault("WARNING! Can't " + what + " for object " + self.object_type().name() + " in position " +
                           place_text(stuck) + outcome + place_text(end) + ".");
}

bool is_solid(const Instance& self, const Position& place, const ExitSolid& search) {
  return collision::at(self, place.x, place.y, search.obstacle);
}

bool is_free(const Instance& self, const Position& place, const ExitSolid& search) {
  return collision::at(self, place.x, place.y, search.zone) && !is_solid(self, place, search) &&
         !(search.body && collision::touches_at(self, place.x, place.y, *search.body));
}

// Along eight rays, the straight ones first. Out of a wall the way leads through it; out of a body it ends at walls.
std::optional<Position> nearest_free_place(const Instance& self, const ExitSolid& search) {
  const Box body = self.box();
  if (body.width() > room::width() || body.height() > room::height()) return std::nullopt;  // it fits nowhere
  const Position start{self.x, self.y};
  if (is_free(self, start, search)) return start;
  const bool stops_at_walls = search.body && !is_solid(self, start, search);
  bool ended[std::size(ways_out)] = {};
  for (double distance = 1; distance < search.limit; ++distance)
    for (std::size_t i = 0; i < std::size(ways_out); ++i) {
      if (ended[i]) continue;
      const Position place{start.x + ways_out[i].x * distance, start.y + ways_out[i].y * distance};
      if (is_free(self, place, search)) return place;
      ended[i] = stops_at_walls && is_solid(self, place, search);
    }
  return std::nullopt;
}

}  // namespace

std::string place_text(const Position& place) {
  return "[X:" + text_of(place.x) + ", Y:" + text_of(place.y) + "]";
}

void legacy_exit_solid(Instance& self, const ExitSolid& search) {
  const Position stuck{self.x, self.y};
  const CheckboxObject* zone = nearest<CheckboxObject>(stuck.x, stuck.y);
  if (!zone) {
    const Position previous = search.previous.value_or(Position{self.xprevious, self.yprevious});
    move(self, previous);
    warn(self, "find playable zones", stuck, " moving to previous position ", previous);
  } else if (const auto place = nearest_free_place(self, search)) {
    move(self, *place);
  } else if (!search.body || is_solid(self, stuck, search)) {  // the crowded stay where they are
    const Position marker{zone->x, zone->y};
    move(self, marker);
    warn(self, "exit solid structure", stuck, ", jumping to nearest playable zone ", marker);
  }
}

Position legacy_exit_solid_position(Instance& self, double x, double y, const ExitSolid& search) {
  move(self, {x, y});
  legacy_exit_solid(self, search);
  return {self.x, self.y};
}
