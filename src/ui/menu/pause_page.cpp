/*
 * Runs the first page of the pause menu. Entering it judges whether the arcade rules let the
 * player go, then lays out the rows for the current mode. Moves, confirm and back count only while
 * the PauseObject has game_paused set, and going back runs the page's exit before it lifts the
 * pause. The highlighted row and the tip are members, so they carry over from one visit to the
 * next.
 */
#include "ui/menu/pause_page.h"

#include "core/globals_game.h"
#include "custommap/custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/lap_rules.h"
#include "level/personal_hell.h"
#include "level/room_changes.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "ui/pause_object.h"
#include "ui/rich_text.h"

namespace {

constexpr int first_tip = text::pause::tip_flashlight, last_tip = text::pause::tip_courage;

// In the arcade a run that goes badly can't be left or taken back.
bool may_leave_the_run() {
  using namespace global;
  if (!gamemode_arcade) return true;
  // Lantern levels and the others have a rule each; where it isn't in force the player is free to
  // go.
  if (!in_force(level_lantern ? LapRule::stay_with_lanterns : LapRule::stay_to_the_end)) return true;
  // With the rule in force, a lantern level bars the player outright. Elsewhere the run must still
  // go well.
  return !level_lantern && !player_infected && player_alive() && !in_personal_hell();
}

}  // namespace

LegacyMenuStatePause::LegacyMenuStatePause(PauseObject& pause)
    : LegacyMenuState(pause), pause_(pause), tip_(chance::whole(first_tip, last_tip)) {
  // No row is chosen yet: lay_out_rows() picks one once it knows the mode.
  option_index = no_option;
}

void LegacyMenuStatePause::enter_state() {
  // Judged once per entry. The rows for loading and leaving read the stored answer through barred.
  may_leave_ = may_leave_the_run();
  lay_out_rows();
}

void LegacyMenuStatePause::lay_out_rows() {
  // A custom map gives id 0 to restart and moves the others by one: resume is 1 and leave 4,
  // otherwise 0 and 3.
  const int first = global::gamemode_custommap ? 1 : 0;
  const auto barred = [this] { return !may_leave_; };
  std::vector<MenuRow> rows = {
      {.id = first, .label = text::pause::resume, .execute = [this] { handle_back_action(); }},
      {.id = first + 1, .label = text::pause::load_game, .execute = [this] { open(MenuPage::load); },
       .refused = barred},
      {.id = first + 2, .label = text::pause::options, .execute = [this] { open(MenuPage::options); }},
      {.id = first + 3, .label = text::pause::leave, .execute = [this] { exit_to_menu(); }, .refused = barred},
  };
  if (global::gamemode_custommap)
    rows.push_back({.id = 0, .label = text::notice::restart, .execute = [this] { restart_map(); }});
  set_options(std::move(rows));
  // Resume is highlighted at first, never restart; a later entry keeps the row the player was on.
  if (option_index == no_option) option_index = first;
}

// The next visit shows the next tip, and the first follows the last.
void LegacyMenuStatePause::exit_state() { tip_ = tip_ == last_tip ? first_tip : tip_ + 1; }

void LegacyMenuStatePause::switch_menu_option(int direction) {
  if (pause_.game_paused) LegacyMenuState::switch_menu_option(direction);
}

void LegacyMenuStatePause::execute_menu_option() {
  if (pause_.game_paused) LegacyMenuState::execute_menu_option();
}

void LegacyMenuStatePause::handle_back_action() {
  if (!pause_.game_paused) return;
  LegacyMenuState::handle_back_action();
  exit_state();
  pause_.disable_pause();
}

void LegacyMenuStatePause::restart_map() {
  // The mode flag that adds the row isn't enough: a restart also needs the map's own room to be
  // the current one.
  if (room::current() == Room("rm_custommap"))
    restart_custommap();
  else
    sound_play("snd_menu_error");
}

void LegacyMenuStatePause::exit_to_menu() {
  global::sequence_enabled = false;
  if (global::game_freeze) sound::stop_all();
  suppress_room_goto("rm_menu_main");
  sound_play("snd_menu_select");
}

void LegacyMenuStatePause::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  // Returns before colour and alignment are changed, so there is nothing to set back.
  if (!global::config_hints) return;
  constexpr TextIcon icons[] = {{"<Alt>", "spr_touch_button_manual_burst"}};
  draw::set_color(color::silver);
  draw::set_align(draw::Horizontal::center);
  draw_text_rich_sprite_multiline(160, 136, text::pause_text[global::config_language][tip_], icons,
                                  {.scale = 0.35, .spacing = -9, .tint = 14079488, .y_offset = 4},
                                  {.line_height = 10, .width = 224});
  draw::set_align(draw::Horizontal::left);
  draw::set_color(color::white);
}
