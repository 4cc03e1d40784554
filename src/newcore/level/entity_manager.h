#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

// Something in a room of the new core that is set off by its name, and sets off others by theirs.
class Entity {
 public:
  Entity(std::string name, std::string target) : name(std::move(name)), target(std::move(target)) {}
  virtual ~Entity() = default;
  virtual void activate() { activate_next(); }
  void activate_next() const;

  const std::string name, target;
};

// The way to another room, where a character arrives at a landmark.
class EntityChangeLevel : public Entity {
 public:
  EntityChangeLevel(std::string name, std::string next_level, std::string landmark_name, bool new_unit = false)
      : Entity(std::move(name), ""),
        next_level(std::move(next_level)),
        landmark_name(std::move(landmark_name)),
        new_unit(new_unit) {}
  void activate() override;

  const std::string next_level, landmark_name;
  const bool new_unit;
};

// The room's entities by name. Their targets must not lead back to themselves.
class EntityManager {
 public:
  void add_entity(std::shared_ptr<Entity> entity);
  void activate_by_name(const std::string& name) const;  // in the order in which they were added

  void update(double) {}
  void room_start() {}
  void room_end() { entities_.clear(); }

 private:
  std::map<std::string, std::vector<std::shared_ptr<Entity>>> entities_;
};
