#include "player/auto_targeting_system.h"

#include <algorithm>
#include <cmath>

#include "runtime/numbers.h"
#include "runtime/room.h"

namespace {

// "Left of" isn't a consistent order where three stand close together, which only an insertion sort bears.
template <class Before>
void sort_by(std::vector<Instance*>& instances, Before&& before) {
  for (std::size_t i = 1; i < instances.size(); ++i)
    for (std::size_t j = i; j > 0 && before(*instances[j], *instances[j - 1]); --j)
      std::swap(instances[j], instances[j - 1]);
}

}  // namespace

AutoTargetingSystem::AutoTargetingSystem(const ObjectType& owner, std::vector<const ObjectType*> targets,
                                         double view_increase, double smart_target_x_threshold)
    : owner_(owner),
      targets_(std::move(targets)),
      view_increase_(view_increase),
      smart_target_x_threshold_(smart_target_x_threshold) {}

void AutoTargetingSystem::disable_auto_targeting() {
  enabled_ = false;
  selected_ = {};
}

bool AutoTargetingSystem::in_view(const Instance& target) const {
  return target.x > view::x - view_increase_ && target.x < view::x + view::width + view_increase_ &&
         target.y > view::y - view_increase_ && target.y < view::y + view::height + view_increase_;
}

std::vector<Instance*> AutoTargetingSystem::targets_in_view() const {
  std::vector<Instance*> found;
  for (const ObjectType* type : targets_)
    for (Instance& target : all(*type))
      if (in_view(target)) found.push_back(&target);
  return found;
}

Instance* AutoTargetingSystem::get_selected_target() {
  const Instance* target = selected_.instance();
  if (!target || !target->active() || !in_view(*target)) select(+1);
  return selected_.instance();
}

void AutoTargetingSystem::select(int step) {
  if (!enabled_) return;
  std::vector<Instance*> targets = targets_in_view();
  const Instance* current = selected_.instance();
  if (!current || !current->active() || !in_view(*current)) {
    selected_ = {};
    const Instance* owner = first(owner_);
    if (targets.empty() || !owner) return;
    sort_by(targets, [&](const Instance& a, const Instance& b) {
      return distance_between(a.x, a.y, owner->x, owner->y) < distance_between(b.x, b.y, owner->x, owner->y);
    });
    selected_ = step > 0 ? targets.front() : targets.back();
    return;
  }
  sort_by(targets, [this](const Instance& a, const Instance& b) {
    return std::abs(a.x - b.x) < smart_target_x_threshold_ ? a.y < b.y : a.x < b.x;
  });
  const auto place = std::find(targets.begin(), targets.end(), current);
  if (place == targets.end()) return;
  const std::size_t next = static_cast<std::size_t>(place - targets.begin()) + targets.size() + step;
  selected_ = targets[next % targets.size()];
}
