#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_object.h"
#include "runtime/globals.h"

class PlayerObject;

// One place for each lost one: undefined while free, else a list that holds its phantom.
GLOBAL(ListRef, monster_lost, std::make_shared<List>())

// Lies where it was lost, and sends a phantom after the player.
class MonsterLostObject : public EnemyObject {
  OBJECT(MonsterLostObject, "obj_monster_lost", EnemyObject)
  CURSOR_NAME(20)
  VARIABLE(int, index, 0)  // its place among the lost ones
  MAPS_LEAVE_OUT("index")
  VARIABLE(double, phantom_timer, 30)  // units until it looks after its phantom
  VARIABLE_NOT_SAVED(double, eye_position_x, 0)  // where its eye glows
  VARIABLE_NOT_SAVED(double, eye_position_y, 0)

  MonsterLostObject() : Super(monster_kinds::lost) {}

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override;

 private:
  Value& place() const;
  bool has_phantom() const;
  void send_phantom(const PlayerObject& player);
};
