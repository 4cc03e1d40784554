/*
 * Draws a set of touch controls unless the game is frozen or one of four covering screens is up.
 */
#include "input/legacy_touch_state.h"

#include "core/globals_game.h"
#include "core/screens.h"

void LegacyTouchState::draw_state(double, double) {
  for (const Screen screen : {Screen::save_menu, Screen::level_end, Screen::help, Screen::console})
    if (is_up(screen)) return;
  if (!global::game_freeze) draw_buttons();
}
