#pragma once

#include "core/cursor_name.h"
#include "runtime/sound.h"
#include "world/props/interact_usable_object.h"

// A gas stove. Who plays with its knobs long enough blows it up.
class InteractPlitaObject : public InteractUsableObject {
  OBJECT(InteractPlitaObject, "obj_interact_plita", InteractUsableObject)
  CURSOR_NAME(51)
  VARIABLE(double, explosion_power, 2.3)
  VARIABLE(double, dmg, 90)
  VARIABLE(int, plita_state, 0)  // see step(); 4, 6, 8, 10: a burner is turned on; 12: it explodes
  VARIABLE(bool, plita_activated, false)  // the burner burns
  VARIABLE(bool, used, false)             // a use waits to be heeded

  InteractPlitaObject() { interaction_distance = 8; }

  void created() override;
  void interaction_start() override { used = true; }
  void step() override;
  void clean_up() override { emitter_.free(); }

 private:
  void open_door();
  void close_door();
  void work_burner();
  void turn_last_knob();
  void explode();

  void become(int state, Sprite look);
  bool heed_use();  // true if there was one
  void move_door(double frames);
  void play(Sound sound) const { sound::play_on(emitter_, sound); }

  Emitter emitter_;
  double image_previous_ = 666;
};
