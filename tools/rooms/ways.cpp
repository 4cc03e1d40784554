#include "ways.h"

#include <algorithm>
#include <utility>

#include "furniture_bodies.h"
#include "locks.h"

namespace {

struct Box {
  double left, top, right, bottom;  // pixels
};

constexpr int step = 8;               // pixels between two places to stand on
constexpr Box player{-6, -4, 6, 16};  // round their position
constexpr double arm = 24;            // as far as they reach

bool is_worth_it(const Thing& thing) {
  for (const char* kind : {"obj_item_", "obj_key_", "obj_trigger_secret", "ent_secret", "obj_changelevel", "obj_steammachinetrigger"})
    if (thing.type.starts_with(kind)) return true;
  return false;
}

Box box_of(const Thing& thing) {
  return {thing.x, thing.y, thing.x + thing.width.value_or(0), thing.y + thing.height.value_or(0)};
}

class Walker {
 public:
  Walker(const Plan& plan, const std::vector<Thing>& things, const Manifest& manifest)
      : things_(things),
        manifest_(manifest),
        columns_(plan.columns * cell / step),
        rows_(plan.rows * cell / step),
        blocked_(std::size_t(columns_ * rows_)),
        reached_(std::size_t(columns_ * rows_)),
        behind_(std::size_t(columns_ * rows_)) {
    keys_[teleport] = plan.flying;
    for (int y = 0; y < plan.rows; ++y)
      for (int x = 0; x < plan.columns; ++x)
        if (!plan.is_floor(x, y) || plan.is_low(x, y)) block(cell_box(x, y), plan.is_low(x, y) ? teleport : always);
    for (const Thing& thing : things) {
      if (const std::optional<Thing> wall = wall_under(thing, manifest)) block(box_of(*wall), always);
      if (const int lock = lock_of(thing)) block(opening(thing), lock);
    }
  }

  void explore(const Thing& start) {
    visit(int(start.x) / step, int(start.y) / step, 0);
    for (bool found_key = true; found_key;) {
      found_key = false;
      while (!next_.empty()) {
        const auto [x, y] = next_.back();
        next_.pop_back();
        for (const auto& [dx, dy] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
          visit(x + dx, y + dy, behind_[at(x, y)]);
      }
      for (const Thing& thing : things_)
        if (const int key = opens(thing); key && !keys_[key] && reaches(thing)) keys_[key] = found_key = true;
      for (const auto& [x, y, behind] : std::exchange(waiting_, {})) visit(x, y, behind);
    }
  }

  // The metal of the last locked door before a cell, 0 where there is none, and nothing where nobody stands.
  std::optional<int> last_door(int column, int row) const {
    constexpr int steps = cell / step;
    for (int y = row * steps; y < (row + 1) * steps; ++y)
      for (int x = column * steps; x < (column + 1) * steps; ++x)
        if (reached_[at(x, y)]) return behind_[at(x, y)];
    return std::nullopt;
  }

  bool reaches(const Thing& thing) const {
    const Box box = box_of(thing);
    if (thing.width) {  // a zone: it acts on whoever touches it
      for (int y = 0; y < rows_; ++y)
        for (int x = 0; x < columns_; ++x)
          if (reached_[at(x, y)] && x * step + player.right > box.left && x * step + player.left < box.right &&
              y * step + player.bottom > box.top && y * step + player.top < box.bottom)
            return true;
      return false;
    }
    for (int y = int((box.top - arm) / step); y <= int((box.bottom + arm) / step); ++y)
      for (int x = int((box.left - arm) / step); x <= int((box.right + arm) / step); ++x)
        if (inside(x, y) && reached_[at(x, y)]) return true;
    return false;
  }

 private:
  static constexpr int always = -1, teleport = 5;  // besides the keys

  static int opens(const Thing& thing) { return thing.type == "obj_item_teleport" ? teleport : key_in(thing); }

  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < columns_ && y < rows_; }
  std::size_t at(int x, int y) const { return std::size_t(y * columns_ + x); }
  static Box cell_box(int x, int y) {
    return {double(x * cell), double(y * cell), double((x + 1) * cell), double((y + 1) * cell)};
  }
  Box opening(const Thing& door) const {
    const Picture& look = manifest_.picture(picture_of(door, manifest_));
    const double left = door.x - look.origin_x, top = door.y - look.origin_y;
    return {left, top, left + look.width, top + look.height};
  }

  // Where the player can't stand because of the box; with a number, until they have the key.
  void block(const Box& box, int lock) {
    for (int y = int((box.top - player.bottom) / step); y * step + player.top < box.bottom; ++y)
      for (int x = int((box.left - player.right) / step); x * step + player.left < box.right; ++x) {
        const bool touches = x * step + player.right > box.left && y * step + player.bottom > box.top;
        if (touches && inside(x, y) && blocked_[at(x, y)] != always) blocked_[at(x, y)] = lock;
      }
  }

  // The last door on the way there was of the metal `behind`.
  void visit(int x, int y, int behind) {
    if (!inside(x, y) || reached_[at(x, y)] || blocked_[at(x, y)] == always) return;
    if (const int lock = blocked_[at(x, y)]; lock && !keys_[lock]) {
      waiting_.push_back({x, y, behind});
      return;
    }
    reached_[at(x, y)] = true;
    behind_[at(x, y)] = is_metal(blocked_[at(x, y)]) ? blocked_[at(x, y)] : behind;
    next_.emplace_back(x, y);
  }

  const std::vector<Thing>& things_;
  const Manifest& manifest_;
  int columns_, rows_;
  std::vector<int> blocked_;
  std::vector<bool> reached_;
  std::vector<int> behind_;
  struct Locked {
    int x, y, behind;
  };
  std::vector<std::pair<int, int>> next_;  // places to go on from
  std::vector<Locked> waiting_;            // those without their key yet
  bool keys_[6] = {};
};

}  // namespace

std::vector<std::string> out_of_reach(const Plan& plan, const Manifest& manifest) {
  const std::vector<Thing> things = with_contents(plan.things);
  const auto start = std::ranges::find(things, "obj_Player", &Thing::type);
  if (start == things.end()) return {};
  Walker walker(plan, things, manifest);
  walker.explore(*start);
  std::vector<std::string> missed;
  for (const Thing& thing : things)
    if ((is_worth_it(thing) || key_in(thing)) && !walker.reaches(thing))
      missed.push_back(thing.type + " at " + std::to_string(int(thing.x)) + ", " + std::to_string(int(thing.y)));
  return missed;
}

std::vector<int> last_doors(const Plan& plan, const Manifest& manifest) {
  std::vector<int> doors(plan.floor.size());
  const std::vector<Thing> things = with_contents(plan.things);
  const auto start = std::ranges::find(things, "obj_Player", &Thing::type);
  if (start == things.end()) return doors;
  Walker walker(plan, things, manifest);
  walker.explore(*start);
  std::vector<std::pair<int, int>> known;
  std::vector<bool> is_known(doors.size());
  const auto learn = [&](int x, int y, int door) {
    const std::size_t at = std::size_t(y * plan.columns + x);
    if (is_known[at]) return;
    is_known[at] = true;
    doors[at] = door;
    known.emplace_back(x, y);
  };
  for (int y = 0; y < plan.rows; ++y)
    for (int x = 0; x < plan.columns; ++x)
      if (const std::optional<int> door = walker.last_door(x, y)) learn(x, y, *door);
  // What lies under furniture or water belongs to the floor round it.
  for (std::size_t i = 0; i < known.size(); ++i) {
    const auto [x, y] = known[i];
    for (const auto& [dx, dy] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
      if (plan.is_floor(x + dx, y + dy)) learn(x + dx, y + dy, doors[std::size_t(y * plan.columns + x)]);
  }
  return doors;
}
