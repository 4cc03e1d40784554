#include "ui/helpmenu_object.h"

#include <algorithm>

#include "core/game_centre.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/sound.h"
#include "text/help.h"
#include "ui/help_pages.h"

namespace {

const ScreenShown help(Screen::help, [] { return exists<HelpmenuObject>(); });

std::string_view title(int topic) { return text::help_paragraph[global::config_language][topic]; }
constexpr int topics = 10;

}  // namespace

void HelpmenuObject::created() {
  depth = -15840;
  switch_off_all(this);
  switch_on(*game_centre());
  sound::play("snd_menu_select");
}

void HelpmenuObject::switch_menu_option(int direction) {
  help_current += direction;
  if (help_current >= topics) help_current = 0;
  if (help_current < 0) help_current = topics - 1;
  sound::play("snd_menu_switch");
}

void HelpmenuObject::execute_menu_option() {
  sound::play(help_selected ? Sound("snd_menu_back") : Sound("snd_menu_select"));
  help_selected = !help_selected;
}

void HelpmenuObject::handle_back_action() {
  if (help_selected)
    execute_menu_option();
  else
    destroy();
}

void HelpmenuObject::step() {
  const auto pressed = [](int code, int stand_in) { return keyboard::pressed(code) || keyboard::pressed(stand_in); };
  const int direction = pressed(key::down, 'S') - pressed(key::up, 'W');
  if (direction != 0) switch_menu_option(direction);
  if (pressed(key::enter, key::space)) execute_menu_option();
  if (pressed(key::escape, key::backspace)) handle_back_action();
}

void HelpmenuObject::draw_gui() {
  help_current = std::clamp(help_current, 0, topics - 1);  // a map may name any
  const draw::Keep keep;
  draw::set_alpha(1);
  draw::set_align(draw::Horizontal::left);
  draw::sprite("spr_menu_help", 0, 0, 0);
  if (help_selected) {
    draw::set_color(color::red);
    draw::text(48, 16, ">>> " + std::string(title(help_current)));
    draw_help_page(help_current);
    return;
  }
  for (int topic = 0; topic < topics; ++topic) {
    draw::set_color(topic == help_current ? color::red : color::aqua);
    draw::text(32, 16 + topic * 16, title(topic));
  }
}

void HelpmenuObject::clean_up() {
  switch_on_all();
  sound::play("snd_menu_back");
}
