#pragma once

#include "ui/menu/legacy_menu_state.h"

class PauseObject;

// The first page of the pause menu, with one of fifteen tips below its rows.
class LegacyMenuStatePause : public LegacyMenuState {
 public:
  explicit LegacyMenuStatePause(PauseObject& pause);
  void enter_state() override;
  void exit_state() override;
  void switch_menu_option(int direction) override;
  void execute_menu_option() override;
  void handle_back_action() override;
  void draw_state(double x, double y) override;

 private:
  void lay_out_rows();
  void restart_map();
  void exit_to_menu();

  PauseObject& pause_;
  bool may_leave_ = true;  // the player can't flee from a lost arcade run
  int tip_;
};
