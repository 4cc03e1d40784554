#pragma once

#include "character_editor/character_page.h"
#include "ui/menu/file_list_page.h"

// The characters that were saved, and those of workshop items. The highlighted one turns beside the list; the chosen
// one is played from then on.
class LegacyMenuStateCustomCharacterList : public FileListPage {
 public:
  LegacyMenuStateCustomCharacterList(MenuHostObject& menu, SharedOverview overview);

  void enter_state() override;
  void exit_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override;
  void switch_menu_option(int direction) override;
  void execute_menu_option() override;

 protected:
  double likeness(const Item& item, const std::string& search) const override;

 private:
  void show_highlighted();

  const SharedOverview custom_character_;
};
