#pragma once

#include "ui/menu/legacy_menu_state.h"

class MenuObject;

// The title: one line that invites the player in.
class LegacyMenuStateWelcome : public LegacyMenuState {
 public:
  using LegacyMenuState::LegacyMenuState;
  void switch_menu_option(int) override {}
  void execute_menu_option() override;
  void handle_back_action() override {}
  void draw_state(double x, double y) override;
};

// The root of all menus.
class LegacyMenuStateMain : public LegacyMenuState {
 public:
  explicit LegacyMenuStateMain(MenuHostObject& host);
};

// Starts a campaign.
class LegacyMenuStateDifficulty : public LegacyMenuState {
 public:
  explicit LegacyMenuStateDifficulty(MenuObject& menu);
  void switch_menu_option(int direction) override;
  void execute_menu_option() override;
  void handle_back_action() override;
  void draw_state(double x, double y) override;

 private:
  MenuObject& menu_;
};

// Starts an arcade run, in the variants that the player switches on here.
class LegacyMenuStateArcade : public LegacyMenuState {
 public:
  explicit LegacyMenuStateArcade(MenuObject& menu);
  void enter_state() override;
  void exit_state() override;

 private:
  void start_run();

  MenuObject& menu_;
  InstanceRef workshop_button_;
};
