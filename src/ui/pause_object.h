#pragma once

#include "ui/menu/menu_host_object.h"

// The pause menu, one for each level. Everything in the level stands still behind it.
class PauseObject : public MenuHostObject {
  OBJECT(PauseObject, "obj_pause", Instance)
  VARIABLE(bool, game_paused, false)

  void toggle_pause();
  void enable_pause();
  void disable_pause();

  void created() override;
  void begin_step() override;
  void step() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  PlayingSound music_instance_;
};
