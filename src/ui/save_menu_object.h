#pragma once

#include "core/hold.h"
#include "runtime/instances.h"
#include "runtime/sound.h"
#include "ui/save_file_preview.h"

// The menu in which the player saves, over a sigil or where a map wants it. Pads and touch buttons drive it like a page
// of any menu.
class SaveMenuObject : public Instance {
  OBJECT(SaveMenuObject, "obj_save_menu", Instance)

  void open();  // the world goes on behind it

  void switch_menu_option(int direction);  // up is -1, down 1
  void execute_menu_option();
  void handle_back_action();

  void created() override;
  void clean_up() override;
  void step() override;
  void draw_gui() override;

 private:
  void look_for_sigil();
  void close();
  void sound_play(Sound sound);

  SaveFilePreview save_file_preview;
  PlayingSound audio_instance;
  WorldHold hold_;  // over a sigil the world waits until the menu closes
};
