#pragma once

#include <string>

#include "entities/core/instance_selectors.h"

class EntityObject;

// All map entities in a plain row. Maps fire hundreds of names in a frame, and here they are found several times faster
// than by a walk over the room.
class EntityDirectory {
 public:
  // Its place in the row lasts as long as its owner.
  class Place {
   public:
    explicit Place(EntityObject& entity);
    ~Place();
    Place(const Place&) = delete;

   private:
    friend class EntityDirectory;
    std::size_t number_;
  };

  // The active ones of that name and type, the newest first.
  static Selected named(const ObjectType& type, const std::string& name);
};
