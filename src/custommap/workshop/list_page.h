#pragma once

#include <vector>

#include "runtime/service.h"
#include "ui/menu/legacy_menu_state.h"
#include "ui/menu/list_window.h"

class WorkshopObject;

// What the player has published, to send a new version of it.
class LegacyMenuStateWorkshopList : public LegacyMenuState {
 public:
  explicit LegacyMenuStateWorkshopList(WorkshopObject& workshop);

  void load_items(const Value& found);  // as the service tells them
  bool items_found() const { return !items_.empty(); }

  void enter_state() override;
  void switch_menu_option(int direction) override;
  void execute_menu_option() override;
  void draw_state(double x, double y) override;

 private:
  struct Item {
    service::ItemUpdate published;
    std::string updated;
    bool banned;
    std::string row() const;
  };
  void reset_current_selection_index();

  WorkshopObject& workshop_;
  std::vector<Item> items_;
  ListWindow window_;
};
