#pragma once

#include "ui/menu/menu_host_object.h"

// The main menu: its pages, its music and its picture. Once a page has chosen a new game it fades out and enters the
// first room.
class MenuObject : public MenuHostObject {
  OBJECT(MenuObject, "obj_menu", Instance)
  VARIABLE(bool, game_started, false)  // chosen; the fade runs and keys are dead
  VARIABLE(double, screen_alpha, 0)    // of the fade
  PlayingSound music_instance;         // none: the next step chooses a tune

  // Colours of the character editor.
  void do_copy() { page().copy_color(); }
  void do_paste() { page().paste_color(); }
  void go_to_color_typing_mode() { page().type_color(); }
  void increase_color(int step) { page().increase_color(step); }

  void answer(Press press);

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override;

 private:
  void answer_letters();
  void play_music();
  void draw_background();
  void start_game();

};
