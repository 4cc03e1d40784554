#pragma once

#include <string>

#include "ui/menu/file_deletion.h"
#include "ui/menu/legacy_menu_state.h"

// The saved games: the player loads one, or deletes it with two presses. The highlighted one shows what it holds.
class LegacyMenuStateLoad : public LegacyMenuState {
 public:
  using LegacyMenuState::LegacyMenuState;

  void delete_selected_file();
  void delete_item() override { delete_selected_file(); }

  void enter_state() override;
  void update_state(double step) override;
  void exit_state() override;
  void draw_state(double x, double y) override;

 private:
  void update_options();  // with a row for the autosave if there is one
  std::string file_of(int row) const;  // "" for the way back
  std::string label_of(int row) const;
  void load(const std::string& file);
  void delete_file(const std::string& file);

  bool autosave_file_exists_ = false;
  int rows_ = 0;
  FileDeletion deletion_{0.015};
};
