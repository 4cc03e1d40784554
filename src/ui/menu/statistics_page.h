#pragma once

#include "ui/menu/legacy_menu_state.h"

// What the player has done in all games so far, as the service remembers it. The highlighted row chooses what is shown;
// Enter leads back from each.
class LegacyMenuStateStatistics : public LegacyMenuState {
 public:
  explicit LegacyMenuStateStatistics(MenuHostObject& host);
  void execute_menu_option() override;
  void draw_state(double x, double y) override;
};
