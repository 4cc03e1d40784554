#include "entities/core/entity_directory.h"

#include "entities/entity_object.h"

namespace {

std::vector<EntityObject*> entities;  // the oldest first; null where one has gone
std::size_t gaps = 0;

// Thousands are asked for their names. Those of a map often begin alike, so the end tells more.
bool is_called(const EntityObject& entity, const std::string& name) {
  return entity.e_name.size() == name.size() && entity.e_name.back() == name.back() && entity.e_name == name;
}

}  // namespace

EntityDirectory::Place::Place(EntityObject& entity) {
  if (gaps > 100 && gaps > entities.size() / 2) {
    std::erase(entities, nullptr);
    gaps = 0;
    for (std::size_t number = 0; number < entities.size(); ++number) entities[number]->directory_place.number_ = number;
  }
  number_ = entities.size();
  entities.push_back(&entity);
}

EntityDirectory::Place::~Place() {
  entities[number_] = nullptr;
  ++gaps;
}

Selected EntityDirectory::named(const ObjectType& type, const std::string& name) {
  Selected found;
  if (name.empty()) return found;
  for (std::size_t number = entities.size(); number-- > 0;) {
    const EntityObject* entity = entities[number];
    if (entity && is_called(*entity, name) && entity->active() && entity->is(type)) found.emplace_back(entity);
  }
  return found;
}
