#pragma once

// The room's things by name.
class EntityManager {
 public:
  void update(double) {}
  void room_start() {}
  void room_end() {}
};
