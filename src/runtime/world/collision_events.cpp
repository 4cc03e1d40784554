#include "runtime/world/collision_events.h"

#include <algorithm>
#include <vector>

#include "runtime/collision.h"
#include "runtime/world/events.h"

namespace {

// The partners that lie near, the newest first.
void find_partners(const Instance& instance, std::vector<Instance*>& partners) {
  partners.clear();
  const Box box = instance.box();
  if (box.empty()) return;
  World& all = world();
  const ObjectType& type = instance.object_type();
  all.current_index().near_felt(box, [&](const CollisionIndex::Entry& entry) {
    if (type.feels(entry.type) && entry.instance != &instance && entry.box.overlaps(box) && all.awake(*entry.instance))
      partners.push_back(entry.instance);
  });
  std::sort(partners.begin(), partners.end(),
            [&](const Instance* a, const Instance* b) { return all.place_of(*a) > all.place_of(*b); });
}

}  // namespace

void run_collisions() {
  // Handlers may run other collisions only by calling them as functions, so one list serves all.
  static std::vector<Instance*> partners;
  events::for_each(Event::collision, [](Instance& instance) {
    find_partners(instance, partners);
    for (Instance* partner : partners)
      for (const ObjectType::Collision& collision : instance.object_type().collisions()) {
        if (!partner->is(*collision.partner)) continue;
        // Either may have gone, or been pushed away, in an earlier handler.
        if (!instance.active() || !partner->active() || !collision::touches(instance, *partner)) break;
        const Running running(instance, "collision");
        collision.handler(instance, *partner);
      }
  });
}
