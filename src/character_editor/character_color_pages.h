#pragma once

#include "character_editor/character_edit_pages.h"

// A colour is chosen on a field. The part shows what lies under the mark; Enter keeps it, going back drops it.
class LegacyMenuStateCustomCharacterEditColorPalette : public LegacyMenuStateCustomCharacterEdit {
 public:
  using LegacyMenuStateCustomCharacterEdit::LegacyMenuStateCustomCharacterEdit;

  void enter_state() override;
  void update_state(double step) override;
  void exit_state() override;
  void execute_menu_option() override;
  void copy_color() override;
  void paste_color() override;
  void type_color() override;

 protected:
  void draw_panel(double x, double y) const override;

 private:
  InstanceRef color_picker_;
};

// A colour is set by its red, green and blue, from 0 to 255: held keys change them, or they are typed. "Done" keeps
// it, going back drops it.
class LegacyMenuStateCustomCharacterEditColorRGB : public LegacyMenuStateCustomCharacterEdit {
 public:
  LegacyMenuStateCustomCharacterEditColorRGB(MenuHostObject& menu, SharedOverview overview);

  void enter_state() override;
  void update_state(double step) override;
  void execute_menu_option() override;
  void increase_color(int step) override;
  void copy_color() override;
  void paste_color() override;
  void draw_state(double x, double y) override;
  void on_write_mode_enabled() override;

 protected:
  void draw_panel(double x, double y) const override;

 private:
  enum Row { red, green, blue, done = 4 };
  void update_body_part_color();  // the numbers become those of the part
  Color get_color() const { return components_[red] | components_[green] << 8 | components_[blue] << 16; }
  void read_typed_number();
  void keep();

  int components_[3] = {255, 255, 255};
  bool changes_ = false, changed_before_ = false;  // in this frame, in the last one
  double steps_due_ = 0;
};
