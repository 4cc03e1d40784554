#include "ui/screens/language_buttons_object.h"

#include "core/globals_camera.h"
#include "core/preferences.h"
#include "level/room_changes.h"
#include "runtime/draw.h"
#include "runtime/sound.h"

void LanguageButtonsObject::pressed() {
  sound::play("snd_menu_beep");
  global::config_language = lang_cur;
  config_save();
}

bool LanguageButtonsObject::is_chosen() const { return lang_cur == global::config_language; }

void LanguageButtonsObject::draw_gui() {
  if (pointed_at() || is_chosen())
    draw::sprite("spr_langSelection", pointed_at() ? 1 : 0, x - global::camera_x,
                 y - global::camera_y + sprite_height(), {.xscale = image_xscale, .yscale = image_yscale});
  ScreenButtonObject::draw_gui();
}

void LangbuttonMenuObject::step() {
  sprite_index = text::languages[global::config_language].flag;
  Super::step();
}

void LangbuttonMenuObject::pressed() {
  sound::play("snd_menu_beep");
  suppress_room_goto("rm_langmenu");
}
