#include "ui/screens/langbutton_object.h"

#include <algorithm>
#include <iterator>

#include "core/level_music.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "input/legacy_gamepad.h"
#include "level/room_changes.h"
#include "runtime/draw.h"
#include "runtime/pointer.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "runtime/sound.h"
#include "text/menu.h"
#include "ui/screens/language_buttons_object.h"

namespace {

const ScreenShown language_screen(Screen::language, exists<LangbuttonObject>, answer_of<LangbuttonObject>);

// The language below or above each one.
constexpr int neighbours[] = {6, 10, 8, 9, 10, 10, 0, 1, 2, 3, 4};
static_assert(std::size(neighbours) == language::count);

// "Language: " is longer in some languages.
double place_of_name(int shown) {
  using namespace language;
  return shown == english || shown == french || shown == german || shown == spanish ? 112 : 80;
}

bool is_open() { return room::current() == Room("rm_langmenu"); }

}  // namespace

// The flags stand in the room at the size that they have elsewhere.
ROOM_CREATION(rm_langmenu) {
  for (LanguageButtonsObject& flag : all<LanguageButtonsObject>()) {
    flag.x -= flag.sprite_width() / 4;
    flag.y -= flag.sprite_height() / 4;
    flag.image_xscale *= 1.5;
    flag.image_yscale *= 1.5;
  }
}

void LangbuttonObject::created() {
  if (is_first_run()) {
    const auto known = std::ranges::find(text::languages, service::interface_language(), &text::Language::name);
    global::config_language =
        known == std::end(text::languages) ? language::english : static_cast<int>(known - text::languages);
  }
  image_speed = 0;
  game_music_stop();
}

void LangbuttonObject::select() {
  sound::play("snd_menu_beep");
  end_first_run();
  config_save();
  suppress_room_goto("rm_disclaimer");
}

void LangbuttonObject::scroll_vertically() {
  if (is_open()) global::config_language = neighbours[global::config_language];
}

void LangbuttonObject::scroll_horizontally(int direction) {
  if (is_open()) global::config_language = (global::config_language + direction + language::count) % language::count;
}

void LangbuttonObject::answer(Press press) {
  if (press == Press::up || press == Press::down) scroll_vertically();
  if (press == Press::left) scroll_horizontally(-1);
  if (press == Press::right) scroll_horizontally(1);
  if (press == Press::confirm && is_open()) select();
}

void LangbuttonObject::input() {
  const bool pointed_at = box().contains(mouse::x(), mouse::y());
  image_index = pointed_at ? 1 : 0;
  if (pointed_at && mouse::pressed(mouse::left)) select();
}

void LangbuttonObject::draw() {
  if (const LegacyGamepad& pad = *the<LegacyGamepad>(); pad.is_gamepad_on_use())
    draw::sprite(pad.for_this_pad<Sprite>("spr_hint_interact_gamepad_playstation", "spr_hint_interact_gamepad_xbox",
                                          "spr_hint_interact_gamepad_generic", "spr_hint_interact_gamepad_universal"),
                 0, x + 8, y + 8);
  else
    draw::self(*this);
  const int language = global::config_language;
  draw::set_color(color::aqua);
  const std::string_view label = text::menu_text[language][text::menu::language];
  draw::text(x + 32, y + 4, label);
  draw::set_color(color::lime);
  draw::text(x + std::max(place_of_name(language), 32 + draw::text_width(label)), y + 4, text::menu_text[language][text::menu::language_name]);
  draw::set_color(color::white);
}
