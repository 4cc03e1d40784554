#pragma once

#include "core/hold.h"
#include "ui/menu/menu_host_object.h"

// The pause menu, one for each level. Everything in the level stands still behind it.
class PauseObject : public MenuHostObject {
  OBJECT(PauseObject, "obj_pause", Instance)
  VARIABLE(bool, game_paused, false)

  void toggle_pause();  // on a page further in, back from it
  void enable_pause();
  void disable_pause();

  void answer(Press press);

  void created() override;
  void begin_step() override;
  void step() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  void hold_the_level();

  WorldHold hold_;
  PlayingSound music_instance_;
  bool wanted_ = false;  // by the system, at a moment when the level can't be stopped
};
