#pragma once

#include "core/cursor_name.h"
#include "entities/core/usable_entity.h"
#include "world/walls/walls.h"

// A door. The player uses it, walks into it or shoots at it, or something elsewhere sets it off; with a lock it waits
// for its key.
class DoorEntity : public UsableEntity {
  OBJECT(DoorEntity, "ent_door", UsableEntity)
  CURSOR_NAME(name_by_lock())
  SHARED_FIELDS(activation, timers, falloff, sorting, picture, drawing_depth, inspector, use, shooter)
  VARIABLE(bool, e_useonly, true)     // opens by the use key, not by touch
  VARIABLE(bool, e_door_open, false)  // from fully open until shut again
  VARIABLE(bool, e_door_openAct, true)    // e_target is fired once it is open,
  VARIABLE(bool, e_door_closeAct, false)  // or once it is shut
  VARIABLE(double, e_door_openFrame, 2)   // from this frame on it lets pass
  VARIABLE(int, e_door_key, 0)  // 1 steel, 2 brass, 3 copper, 4 the colour below; anything else: no lock
  VARIABLE(int, e_door_key_color, 0xffffff)
  VARIABLE(double, e_door_lockDist, 48)  // from here on a key opens the lock
  VARIABLE(double, e_lock_xscale, 1)
  VARIABLE(double, e_lock_yscale, 1)
  VARIABLE(double, e_lock_alpha, 1)
  VARIABLE(double, e_lock_ox, 0)
  VARIABLE(double, e_lock_oy, 0)

  VARIABLE(bool, e_block, false)            // somebody stands in it and keeps it open
  VARIABLE_NOT_SAVED(int, e_temp_key, 0xffffff)  // colour of the lock
  VARIABLE_NOT_SAVED(bool, e_temp_block, false)  // somebody or something is in its opening
  Ref<DoorwallObject> e_temp_wall;

  DoorEntity();

  bool has_external_mask() const { return external_mask.is_external(); }
  int name_by_lock() const {
    constexpr int names[] = {31, 10, 11, 12, 166};
    return names[locked() ? e_door_key : 0];
  }
  bool locked() const { return e_door_key >= 1 && e_door_key <= 4; }

  // Frames count from 0. Whoever has drawn only two, or counts from 1, means the last one.
  bool lets_pass() const {
    const bool means_last = e_sprite.frames > 1 && e_door_openFrame == e_sprite.frames;
    return e_sprite.image >= (means_last ? e_sprite.last_frame() : e_door_openFrame);
  }

  Instance* own_wall() const override { return e_temp_wall.instance(); }
  void step() override;
  void draw() override;
  void clean_up() override;

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy_base", touch_creature);
  TAKES_HITS;

 private:
  int marker() const override {
    constexpr int handle = 7, padlock = 11;
    return e_usetype == handle && locked() ? padlock : e_usetype;
  }
  bool moves() const { return e_activated; }
  bool needs_use() const { return e_useonly || locked() || e_toggle; }
  bool stops_shots() const { return !e_door_open && !lets_pass() && e_collision; }

  void keep_wall();
  void look_for_key();
  void move();
  void open_further();
  void close_further();
  void rested() override;
  void finish(bool opened);
  void answer_locked();
  void offer_use();
  void tell_that_it_opens_elsewhere();
  void note_touches();

  void be_walked_into();
  void be_opened_by(Hit& hit);
  void play_from_here(Sound sound) const;

  Ref<Instance> hint_;  // that it opens elsewhere: wrong as soon as it moves
  bool e_term_collied_with_something_ = false, e_term_collied_with_player_ = false;  // since the last step
};
