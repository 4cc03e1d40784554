#pragma once

#include <memory>

#include "character_editor/character_overview.h"
#include "ui/menu/legacy_menu_state.h"

class MenuHostObject;

// What all pages of the character editor share. None of them is there without the others.
using SharedOverview = std::shared_ptr<LegacyCustomCharacterOverview>;
void add_character_pages(MenuHostObject& menu);

// A page of the character editor: the character turns beside its rows. Leaving it keeps the character in force.
class LegacyMenuStateCustomCharacter : public LegacyMenuState {
 public:
  LegacyMenuStateCustomCharacter(MenuHostObject& menu, SharedOverview overview);

  void enter_state() override;
  void exit_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override;

 protected:
  void draw_character_beside(double x, double y) const;  // of the page
  virtual void draw_panel(double x, double y) const;     // what stands under the figure

  const SharedOverview custom_character_;
};

// The first page: the player edits, saves, loads, resets or deletes the character.
class LegacyMenuStateCustomCharacterMain : public LegacyMenuStateCustomCharacter {
 public:
  LegacyMenuStateCustomCharacterMain(MenuHostObject& menu, SharedOverview overview);

 private:
  void save();
  void reset();
  void flush();
};
