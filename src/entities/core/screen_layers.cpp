#include "entities/core/screen_layers.h"

#include <algorithm>
#include <tuple>

#include "entities/entity_object.h"
#include "runtime/draw.h"

ScreenLayers::ScreenLayers() {
  for (EntityObject& entity : all<EntityObject>()) {
    const ScreenPlaces places = entity.screen_places();
    if (places.below_hud) below_hud_.push_back({&entity, places});
    if (places.above_hud) above_hud_.push_back({&entity, places});
    if (places.over_pause) over_pause_.push_back({&entity, places});
  }
  for (List* list : {&below_hud_, &above_hud_, &over_pause_})
    std::stable_sort(list->begin(), list->end(), [](const Picture& a, const Picture& b) {
      return std::tie(a.places.priority, a.places.kind) < std::tie(b.places.priority, b.places.kind);
    });
}

void ScreenLayers::draw(const List& list) {
  for (const Picture& picture : list) {
    const draw::Keep keep;
    picture.entity->draw_on_screen();
  }
}
