#include "ui/save_menu_object.h"

#include "core/edged_text.h"
#include "core/fonts.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/saved_games.h"
#include "core/screens.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "level/use_marker.h"
#include "player/combat_system_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/sigil_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "save/globals_save.h"
#include "text/menu.h"

using namespace global;

namespace {

const ScreenShown save_menu(Screen::save_menu, [] { return gui_save; }, rows_of<SaveMenuObject>);

constexpr int back = save_slots, rows = save_slots + 1;

// Longer words begin further to the left.
double left_edge() {
  return 210 - (config_language == language::french ? 32 : config_language == language::ukrainian ? 16 : 0);
}

std::string label_of(int row) {
  const auto& texts = text::save_text[config_language];
  if (row == back) return std::string(texts[text::save_menu::back]);
  if (!files::exists(slot_file(row))) return std::string(texts[text::save_menu::empty_slot]);
  return std::string(texts[text::save_menu::saved_game]) + std::to_string(row + 1);
}

}  // namespace

void open_save_menu() {
  for (SaveMenuObject& menu : all<SaveMenuObject>()) menu.open();
}

void SaveMenuObject::created() {
  if (leaves_as_second(*this)) return;
  gui_save = false;
}

// The room may end behind the menu, which would then lie before the next screen.
void SaveMenuObject::clean_up() {
  if (!is_second(*this)) close();
}

void SaveMenuObject::open() {
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) weapons.abort_charges();
  for (PlayerObject& player : all<PlayerObject>()) player.stand();
  sound_play("snd_menu_select");
  gui_save = true;
}

void SaveMenuObject::close() {
  gui_save = false;
  hold_.give_back();
}

void SaveMenuObject::step() {
  if (gui_save) {
    if (!exists<PlayerObject>() || !player_alive() || player_infected) close();
  } else if (!game_freeze && !sequence_enabled) {
    look_for_sigil();
  }
}

void SaveMenuObject::look_for_sigil() {
  const PlayerObject* player = first<PlayerObject>();
  if (player) current_sigil = collision::point<SigilObject>(player->x, player->y, collision::Shape::box);
  const SigilObject* sigil = current_sigil;
  if (!sigil || !player_alive()) return;
  show_use_marker(*sigil, sigil->interaction_type);
  if (!interaction) return;
  open();
  hold_.take();
}

void SaveMenuObject::switch_menu_option(int direction) {
  if (!gui_save) return;
  sound_play("snd_menu_switch");
  gui_save_slot = (gui_save_slot + direction + rows) % rows;
}

void SaveMenuObject::execute_menu_option() {
  if (!gui_save) return;
  if (gui_save_slot == back) return handle_back_action();
  // The game may be saving by itself just now: the player has to press again.
  if (!request_save(gui_save_slot)) return sound_play("snd_menu_error");
  close();
  // The file knows of the protection; its circle appears once the game goes on.
  for (PlayerObject& player : all<PlayerObject>()) {
    player.player_sigil_buff = 2;
    player.player_sigil_buff_visible = false;
  }
}

void SaveMenuObject::handle_back_action() {
  if (!gui_save) return;
  sound_play("snd_menu_back");
  close();
}

void SaveMenuObject::sound_play(Sound sound) {
  sound::stop(audio_instance);
  audio_instance = sound::play(sound);
}

void SaveMenuObject::draw_gui() {
  if (!gui_save) return;
  const draw::Keep keep;
  draw::set_font(font_default);
  draw::set_align(draw::Horizontal::left);
  draw::set_alpha(1);
  const double x = left_edge();
  for (int row = 0; row < rows; ++row) {
    draw::set_color(row == gui_save_slot ? color::red : color::aqua);
    draw_edged_text(x, 32 + row * 16, label_of(row));
  }
  if (gui_save_slot != back) save_file_preview.draw(32, 36, slot_file(gui_save_slot));
}
