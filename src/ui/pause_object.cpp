#include "ui/pause_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/screens.h"
#include "entities/core/screen_layers.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "level/pause.h"
#include "player/combat_system_object.h"
#include "player/legacy_projectile_object.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/window.h"
#include "save/globals_save.h"
#include "ui/menu/load_page.h"
#include "ui/menu/options_pages.h"
#include "ui/menu/pause_page.h"
#include "world/levelflow/level_exit.h"
#include "world/levelflow/scripted_sequence_object.h"

namespace {

bool level_is_paused() {
  const PauseObject* pause = first<PauseObject>();
  return pause && pause->game_paused;
}
const ScreenShown pause(Screen::pause, level_is_paused, answer_of<PauseObject>);

// The rest is the fight's, whose keys and buttons are read where they do something.
void answer_in_level(Press press) {
  PauseObject* pause = first<PauseObject>();
  const bool closes_map = press == Press::back && map_lies_open();
  if (pause && !closes_map && (press == Press::back || press == Press::start)) pause->toggle_pause();
}
const ScreenShown level(Screen::level, [] { return true; }, answer_in_level);

// A pause switches things off. A save that is written meanwhile would lack them, and so would a level in its first
// steps. And whoever left a won level for the menu would have won nothing.
bool level_can_stop() {
  const ControllerObject* level = first<ControllerObject>();
  return !global::game_save_block && !global::gui_save && level && level->level_init && !level_is_over();
}

}  // namespace

void forbid_pause() {
  destroy_all<PauseObject>();
}

void PauseObject::created() {
  if (leaves_as_second(*this)) return;
  state[MenuPage::pause] = std::make_unique<LegacyMenuStatePause>(*this);
  add_options_pages(*this);
  state[MenuPage::load] = std::make_unique<LegacyMenuStateLoad>(*this);
  state_machine.set_state(state[MenuPage::pause].get(), false, false);
}

void PauseObject::answer(Press press) {
  if (press == Press::back || press == Press::start)
    toggle_pause();
  else
    MenuHostObject::answer(press);
}

void PauseObject::toggle_pause() {
  if (global::game_save_block || global::gui_save) return;
  if (game_paused)
    page().handle_back_action();
  else
    enable_pause();
}

void PauseObject::enable_pause() {
  if (game_paused || !level_can_stop()) return;
  page().enter_state();
  if (!global::sequence_enabled)
    for (PlayerObject& player : all<PlayerObject>()) player.stand();
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) weapons.abort_charges();
  const bool gift_plays = sound::playing("music_gift");
  sound::pause_all();
  if (gift_plays) sound::resume("music_gift");
  game_paused = true;
  hold_.take();
}

void PauseObject::disable_pause() {
  if (!game_paused) return;
  game_paused = false;
  hold_.give_back();
  thaw();
  switch_on<LegacyProjectileObject>();
  switch_on<ScriptedSequenceObject>();
  switch_on<CombatSystemObject>();
  sound::stop(music_instance_);
  music_instance_ = {};
  sound::resume_all();
  if (sound::playing("music_gift")) sound::pause(level_music_playing());
}

void PauseObject::begin_step() {
  if (window::left_by_player()) wanted_ = true;
  if (wanted_ && level_can_stop()) {
    wanted_ = false;
    enable_pause();
  }
}

void PauseObject::step() {
  page().update_state(frame_units());
  if (game_paused) hold_the_level();
}

void PauseObject::hold_the_level() {
  if (!sound::playing(music_instance_) && !sound::playing("music_gift")) music_instance_ = sound::play("music_pause");
  for (PlayerObject& player : all<PlayerObject>()) player.spd = 0;
  hold_.take();
  // A save that the console asks for must find everything in its place.
  if (global::game_save_block) return;
  switch_off<ScriptedSequenceObject>();
  switch_off<LegacyProjectileObject>();
  switch_off<CombatSystemObject>();
}

void PauseObject::draw_gui() {
  if (!game_paused) {
    sound::stop("music_pause");
    return;
  }
  ScreenLayers().draw_over_pause();
  const draw::Keep keep;
  // The picture dims the level. It covers a film, and is dark enough then for what stands on it.
  const bool covers = global::sequence_enabled;
  if (!covers) draw::set_blend(draw::Blend::multiply);
  draw::sprite("spr_menu_pause", 0, -80, -16, {.tint = covers ? color::dark_gray : color::white});
  draw::set_blend(draw::Blend::normal);
  draw::set_color(color::gray);
  draw_small_print(0);
  page().draw_state(shows(MenuPage::load) ? 32 : 64, 48);
}

void PauseObject::clean_up() {
  close_pages();
  hold_.give_back();
}
