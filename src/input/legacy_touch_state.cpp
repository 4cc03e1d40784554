#include "input/legacy_touch_state.h"

#include "console/dev_gameconsole_object.h"
#include "core/globals_game.h"
#include "save/globals_save.h"
#include "ui/helpmenu_object.h"
#include "world/levelflow/level_end_object.h"

void LegacyTouchState::draw_state(double, double) {
  const bool something_covers_the_level =
      exists<HelpmenuObject>() || exists<DevGameconsoleObject>() || exists<LevelEndObject>();
  if (!something_covers_the_level && !global::game_freeze && !global::gui_save) draw_buttons();
}
