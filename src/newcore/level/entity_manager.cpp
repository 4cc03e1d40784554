/*
 * Keeps a room's entities under their names and sets off all that share one; each may then set off
 * its target through the same manager.
 */
#include "newcore/level/entity_manager.h"

#include "newcore/game_controller.h"

void Entity::activate_next() const { new_core().entity_manager.activate_by_name(target); }

void EntityChangeLevel::activate() { new_core().level_controller.set_changelevel(next_level, landmark_name, new_unit); }

void EntityManager::add_entity(std::shared_ptr<Entity> entity) { entities_[entity->name].push_back(std::move(entity)); }

void EntityManager::activate_by_name(const std::string& name) const {
  const auto found = entities_.find(name);
  if (found == entities_.end()) return;
  // The copy also keeps them alive if room_end clears the map meanwhile.
  const auto together = found->second;  // one of them may add others
  for (const std::shared_ptr<Entity>& entity : together) entity->activate();
}
