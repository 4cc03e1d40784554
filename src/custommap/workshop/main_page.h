#pragma once

#include "ui/menu/legacy_menu_state.h"

class WorkshopObject;

// What the player wants of the workshop.
class LegacyMenuStateWorkshopMain : public LegacyMenuState {
 public:
  explicit LegacyMenuStateWorkshopMain(WorkshopObject& workshop);

  void switch_menu_option(int direction) override;
  void execute_menu_option() override;
  void handle_back_action() override;  // to the main menu, whatever is under way

 private:
  WorkshopObject& workshop_;
};
