#pragma once

#include "input/touch_button.h"
#include "ui/menu/legacy_menu_state.h"

// The main menu and the pause menu have the same options.
void add_options_pages(MenuHostObject& host);

// A page of preferences. A change holds at once; the file learns of it when the page is left.
class PreferencesPage : public LegacyMenuState {
 public:
  using LegacyMenuState::LegacyMenuState;
  void enter_state() override;
  void exit_state() override;
};

// A room that ends, if only with the program, leaves the open page, too. To be called before the preferences are read
// anew.
void keep_open_options();

// The root of the options. A gear below the rows opens the editor of the touch controls.
class LegacyMenuStateOptions : public PreferencesPage {
 public:
  explicit LegacyMenuStateOptions(MenuHostObject& host);
  void update_state(double step) override;
  void draw_state(double x, double y) override;
  void exit_state() override;

 private:
  TouchButton touch_preferences_button_;
};

class LegacyMenuStateOptionsGameplay : public PreferencesPage {
 public:
  explicit LegacyMenuStateOptionsGameplay(MenuHostObject& host);
  void draw_state(double x, double y) override;
};

class LegacyMenuStateOptionsGraphics : public PreferencesPage {
 public:
  explicit LegacyMenuStateOptionsGraphics(MenuHostObject& host);
};

class LegacyMenuStateOptionsSound : public PreferencesPage {
 public:
  explicit LegacyMenuStateOptionsSound(MenuHostObject& host);
  void draw_state(double x, double y) override;
};

// Empty: while it is open, the touch controls show the editor of their layout.
class LegacyMenuStateOptionsTouchPreferences : public LegacyMenuState {
 public:
  using LegacyMenuState::LegacyMenuState;
};
