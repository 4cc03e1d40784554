#include "ui/mouse_pointer.h"

#include <algorithm>

#include "core/device_in_hand.h"
#include "core/game_time.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "runtime/draw.h"
#include "runtime/pointer.h"
#include "runtime/window.h"
#include "text/messages.h"
#include "ui/death_screen_object.h"
#include "ui/screen_button_object.h"

namespace {

bool is_wanted() {
  const DeathScreenObject* death = first<DeathScreenObject>();
  if (death && death->deathAnimationIsPlaying) return false;
  for (const Screen screen : {Screen::language, Screen::main_menu, Screen::workshop, Screen::death, Screen::pause,
                              Screen::save_menu, Screen::help})
    if (is_up(screen)) return true;
  return false;
}

// The others have buttons in their middle, or go on with a click.
bool is_for_keys(Screen screen) {
  for (const Screen one : {Screen::main_menu, Screen::death, Screen::pause, Screen::save_menu, Screen::help})
    if (screen == one) return true;
  return false;
}

bool points_at_a_button() {
  for (const Instance& thing : all<Instance>())
    if (const auto* button = dynamic_cast<const ScreenButtonObject*>(&thing); button && button->takes_the_click())
      return true;
  return false;
}

}  // namespace

void MousePointer::draw() {
  const bool shown = device_in_hand() == Device::keyboard_and_mouse && is_wanted();
  if (!shown || !is_for_keys(screen_in_front()))
    note_alpha_ = 0;
  else if (mouse::pressed(mouse::left))
    note_ = {mouse::gui_x(), mouse::gui_y()}, note_alpha_ = 1;
  if (note_alpha_ > 0) draw_note();
  if (!shown) return;
  // A shade of itself where a click does nothing.
  const bool answers = !is_for_keys(screen_in_front()) || points_at_a_button();
  draw::sprite("spr_mouseCursor", 0, mouse::gui_x(), mouse::gui_y(), {.alpha = answers ? 1.0 : 0.3});
}

void MousePointer::draw_note() {
  const draw::Keep keep;
  const std::string_view text = text::extra_misc[global::config_language][text::notice::use_keyboard];
  const double half = draw::text_width(text) / 2;
  draw::set_color(color::red);
  draw::set_alpha(note_alpha_);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::text(std::clamp(note_.x, window::gui_left() + half, window::gui_right() - half), note_.y, text);
  note_.y -= frame_units();
  note_alpha_ -= 0.02 * frame_units();
}
