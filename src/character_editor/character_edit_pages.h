#pragma once

#include <functional>

#include "character_editor/character_page.h"

// The parts whose colours can be chosen, by the numbers under which pages name them to one another.
int CharacterLook::*colored_part(int character_part);
CharacterTrait trait_of_part(int character_part);

// The name, and a row for each part of the character. What is changed here and on the pages below it is kept as the
// page is left.
class LegacyMenuStateCustomCharacterEditMain : public LegacyMenuStateCustomCharacter {
 public:
  LegacyMenuStateCustomCharacterEditMain(MenuHostObject& menu, SharedOverview overview);

  void execute_menu_option() override;
  void exit_state() override;
  void draw_state(double x, double y) override;
  void on_write_mode_enabled() override;
  void on_write_mode_disabled() override;

 protected:
  void draw_panel(double x, double y) const override;
};

// A page that changes colours. They can be copied from one part and pasted onto another.
class LegacyMenuStateCustomCharacterEdit : public LegacyMenuStateCustomCharacter {
 public:
  using LegacyMenuStateCustomCharacter::LegacyMenuStateCustomCharacter;

  void set_character_part(int part) { character_part = part; }
  int character_part = 0;

 protected:
  Color& color_of_part() { return custom_character_->character.look.*colored_part(character_part); }
  // Opens the field or the numbers for a part.
  void choose_color(MenuPage page, int part);

  void draw_color_panel(double x, double y, int row) const;  // the keys for it, and the copied colour
  void draw_color_buffer(double x, double y, int row) const;
};

// What tells one part's page from another.
struct EditedPart {
  CharacterTrait trait;  // told under the figure
  int color, outline;    // the numbers of its colours
  // Its first row, where it has one: the text, what it changes, and the sheet whose frames are its styles; without a
  // sheet it is there or not.
  text::menu::Id label = {};
  int CharacterLook::*setting = nullptr;
  Sprite styles = {};
};

// A part of the character: its style, its colour and its outline.
class LegacyMenuStateCustomCharacterEditPart : public LegacyMenuStateCustomCharacterEdit {
 public:
  LegacyMenuStateCustomCharacterEditPart(MenuHostObject& menu, SharedOverview overview, const EditedPart& part);

  void exit_state() override;
  void copy_color() override;
  void paste_color() override;
  void type_color() override;

 protected:
  void draw_panel(double x, double y) const override;

 private:
  void change_setting(int direction);
  bool highlights_color();  // and if so, `character_part` is the highlighted one

  const EditedPart part_;
  const int main_color_;  // the row; that of the outline follows
};

#define PART_PAGE(Class, ...)                                               \
  struct Class : LegacyMenuStateCustomCharacterEditPart {                   \
    Class(MenuHostObject& menu, SharedOverview overview)                    \
        : LegacyMenuStateCustomCharacterEditPart(menu, std::move(overview), {__VA_ARGS__}) {} \
  };

PART_PAGE(LegacyMenuStateCustomCharacterEditBody, CharacterTrait::gender, 0, 7, text::menu::gender,
          &CharacterLook::gender)
PART_PAGE(LegacyMenuStateCustomCharacterEditEyes, CharacterTrait::name, 1, 8)
PART_PAGE(LegacyMenuStateCustomCharacterEditHooves, CharacterTrait::hooves, 4, 11, text::menu::hooves,
          &CharacterLook::hooves)
PART_PAGE(LegacyMenuStateCustomCharacterEditHorn, CharacterTrait::horn, 5, 12, text::menu::horn,
          &CharacterLook::horn)
PART_PAGE(LegacyMenuStateCustomCharacterEditWings, CharacterTrait::wings, 6, 13, text::menu::wings,
          &CharacterLook::wings, "spr_customplayer_wings")
PART_PAGE(LegacyMenuStateCustomCharacterEditMane, CharacterTrait::mane, 2, 9, text::menu::mane,
          &CharacterLook::mane, "spr_customplayer_mane")
PART_PAGE(LegacyMenuStateCustomCharacterEditTail, CharacterTrait::tail, 3, 10, text::menu::tail,
          &CharacterLook::tail, "spr_customplayer_tail")

#undef PART_PAGE
