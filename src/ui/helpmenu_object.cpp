#include "ui/helpmenu_object.h"

#include <algorithm>

#include "core/game_centre.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "text/help.h"
#include "ui/help_pages.h"

namespace {

const ScreenShown help(Screen::help, exists<HelpmenuObject>, rows_of<HelpmenuObject>);

std::string_view title(int topic) { return text::help_paragraph[global::config_language][topic]; }
constexpr int topics = text::topic::count;

}  // namespace

void HelpmenuObject::created() {
  depth = -15840;
  text_behind_.put_aside();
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
  text_behind_.give_back();
  switch_on_all();
  sound::play("snd_menu_back");
}
