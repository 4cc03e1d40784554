#pragma once

#include "runtime/instances.h"

// What follows a death: an animation, then a choice between the last saved game and the main menu.
class DeathScreenObject : public Instance {
  OBJECT(DeathScreenObject, "obj_death_screen", Instance)
  VARIABLE(double, screenTimer, 0)  // of the animation, in its columns
  VARIABLE(bool, deathAnimationIsPlaying, false)
  VARIABLE(int, deathMenu, 0)  // the highlighted row

  void skip();  // the animation
  void switch_menu_option(int direction);
  void execute_menu_option();
  void handle_back_action() { skip(); }

  void created() override;
  void step() override;
  void draw() override;
  void room_end() override;
  void clean_up() override;

 private:
  enum class Fate { wounds, toxins, fear };  // in the order of the heroine's pictures

  void continue_game();
  void go_to_main_menu();

  void draw_animation();
  void draw_lantern(int column);
  void draw_mimic();
  void draw_menu();
  void draw_background();
  void draw_lantern_background();
  void draw_last_thoughts();
  void draw_the_dead(Fate fate) const;
  void draw_rows();

  Sprite sheet_;  // of a map's own hero
  bool save_exists_ = false;
  bool beat_ = false;  // once in a sixtieth of a second, for sounds and flickers

  // What moves in the animations and behind the menu.
  bool lantern_was_heard_ = false;
  double lantern_veil_ = 0;
  bool lantern_flickers_ = true;
  double lantern_frame_ = 0;
  double background_frame_ = 0;
  double thoughts_timer_ = 0;
  double mimic_frame_ = 0;
  double flash_timer_ = 0;
};
