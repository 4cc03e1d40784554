#pragma once

#include "ui/menu/file_list_page.h"

// The maps that players have made. The chosen one is played at once.
class LegacyMenuStateCustomMapList : public FileListPage {
 public:
  explicit LegacyMenuStateCustomMapList(MenuObject& menu);
  void execute_menu_option() override;

 protected:
  void load_items() override;
  double likeness(const Item& item, const std::string& search) const override;
};
