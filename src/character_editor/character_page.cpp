#include "character_editor/character_page.h"

#include "character_editor/character_color_pages.h"
#include "character_editor/character_edit_pages.h"
#include "character_editor/character_list_page.h"
#include "core/achievements.h"
#include "core/message_box.h"
#include "player/globals_character.h"
#include "runtime/files.h"
#include "ui/menu/menu_host_object.h"

void add_character_pages(MenuHostObject& menu) {
  const auto overview = std::make_shared<LegacyCustomCharacterOverview>();
  const auto add = [&]<class Page>(MenuPage key, std::type_identity<Page>) {
    menu.state[key] = std::make_unique<Page>(menu, overview);
  };
  using enum MenuPage;
  add(custom_character, std::type_identity<LegacyMenuStateCustomCharacterMain>());
  add(custom_character_list, std::type_identity<LegacyMenuStateCustomCharacterList>());
  add(custom_character_edit, std::type_identity<LegacyMenuStateCustomCharacterEditMain>());
  add(custom_character_edit_body, std::type_identity<LegacyMenuStateCustomCharacterEditBody>());
  add(custom_character_edit_eyes, std::type_identity<LegacyMenuStateCustomCharacterEditEyes>());
  add(custom_character_edit_hooves, std::type_identity<LegacyMenuStateCustomCharacterEditHooves>());
  add(custom_character_edit_horn, std::type_identity<LegacyMenuStateCustomCharacterEditHorn>());
  add(custom_character_edit_wings, std::type_identity<LegacyMenuStateCustomCharacterEditWings>());
  add(custom_character_edit_mane, std::type_identity<LegacyMenuStateCustomCharacterEditMane>());
  add(custom_character_edit_tail, std::type_identity<LegacyMenuStateCustomCharacterEditTail>());
  add(custom_character_color_palette, std::type_identity<LegacyMenuStateCustomCharacterEditColorPalette>());
  add(custom_character_color_rgb, std::type_identity<LegacyMenuStateCustomCharacterEditColorRGB>());
}

LegacyMenuStateCustomCharacter::LegacyMenuStateCustomCharacter(MenuHostObject& menu, SharedOverview overview)
    : LegacyMenuState(menu), custom_character_(std::move(overview)) {}

void LegacyMenuStateCustomCharacter::enter_state() { custom_character_->enter(); }

void LegacyMenuStateCustomCharacter::exit_state() { custom_character_->leave(); }

void LegacyMenuStateCustomCharacter::update_state(double step) {
  LegacyMenuState::update_state(step);
  custom_character_->update_overview();
}

void LegacyMenuStateCustomCharacter::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  draw_character_beside(x, y);
}

void LegacyMenuStateCustomCharacter::draw_character_beside(double x, double y) const {
  const Position panel = custom_character_->draw_beside(x, y);
  draw_panel(panel.x, panel.y);
}

void LegacyMenuStateCustomCharacter::draw_panel(double x, double y) const { custom_character_->draw_info(x, y); }

LegacyMenuStateCustomCharacterMain::LegacyMenuStateCustomCharacterMain(MenuHostObject& menu, SharedOverview overview)
    : LegacyMenuStateCustomCharacter(menu, std::move(overview)) {
  using enum text::menu::Id;
  set_options({
      {.id = 0, .label = edit_character, .execute = [this] { open(MenuPage::custom_character_edit); }},
      {.id = 1, .label = save_character, .execute = [this] { save(); }},
      {.id = 2, .label = load_character, .execute = [this] { open(MenuPage::custom_character_list); }},
      {.id = 3, .label = reset_character, .execute = [this] { reset(); }},
      {.id = 4, .label = delete_character, .execute = [this] { flush(); }},
      back_row(5),
  });
}

void LegacyMenuStateCustomCharacterMain::save() {
  const std::string path = saved_character_path(global::customplayer_name);
  const bool saved = config_player_save_custom();
  sound_play(saved ? Sound("snd_menu_export") : Sound("snd_menu_error"));
  if (!saved) return show_message_smart("ERROR! The character can't be written to \"" + path + "\" .");
  tell_and_grant_achievement("ACHIEVEMENT_CHARACTER");
}

void LegacyMenuStateCustomCharacterMain::reset() {
  sound_play("snd_menu_access");
  config_player_reset();
  custom_character_->character.reset();
}

void LegacyMenuStateCustomCharacterMain::flush() {
  const std::string path = saved_character_path(custom_character_->character.name);
  const bool deleted = files::exists(path) && files::remove(path);
  sound_play(deleted ? Sound("snd_menu_erase") : Sound("snd_menu_error"));
}
