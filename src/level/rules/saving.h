#pragma once

#include <string>

#include "core/hold.h"
#include "runtime/instance.h"

// Writes the saves that somebody asks for (request_save), and one as the level begins.
class Saving {
  OBJECT_PART(Saving)
  VARIABLE(bool, game_autosave, false)
  VARIABLE(int, onsave_state, 0)
  VARIABLE(double, onsave_alpha, 0)
  VARIABLE(double, onsave_index, 0)  // frame of the saving animation
  VARIABLE(bool, game_save_progress, false)
  VARIABLE(double, timer_game_saved, 0)
  VARIABLE(bool, term_game_saved, false)
  VARIABLE(bool, deathrunDelete, false)

  WorldHold hold;  // from the request on
  bool only_of_the_living = false;

  void begin();
  void save_at_the_start(bool player_alive);
  void run();
  void give_up();  // what isn't begun as the level ends

 private:
  void run_save();
  bool comes_too_late() const;
  void let_play_go_on();
  void write_requested_save();
  void note_save(const std::string& path, bool written);
  void tell_of_unwritten_save();
  void show_saved_notice();
  void delete_deathrun_saves();

  std::string unwritten_save_;  // the file of a save that failed, until the player is told
};
