#include "level/rules/saving.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "core/saved_games.h"
#include "core/service_statistics.h"
#include "custommap/globals_custommap.h"
#include "entities/observers.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/lap_rules.h"
#include "level/personal_hell.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/sigil_object.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/levelflow/level_exit.h"
#include "world/walls/legacy_exit_solid.h"

using namespace global;

namespace {

// Observers of the map see the save before it is written, so that the file knows that they did.
void tell_observers(GameEvent kind) {
  observers_act_to(GameEvent::save_any);
  observers_act_to(kind);
}

bool autosave() {
  tell_observers(GameEvent::save_auto);
  const bool written = game_nsave(autosave_file);
  // It interrupts the play; nothing should leap because of that.
  delta_speed = 0.5;
  delta_speed_fixed_for_next_frames = 3;
  return written;
}

const std::string& first_map(const std::string& of_chain, const std::string& current) {
  return of_chain.empty() ? current : of_chain;
}

// The arcade's deathrun is one run. Each players' map that is as hard is another, with the maps that follow it.
bool is_of_this_run(const Record& save) {
  if (save.get("gamemode_custommap").truth() != gamemode_custommap) return false;
  return !gamemode_custommap ||
         first_map(save.get("entry_custommap_name").as_text(), save.get("custommap_name").as_text()) ==
             first_map(entry_custommap_name, custommap_name);
}

}  // namespace

void Saving::note_save(const std::string& path, bool written) {
  if (written) {
    timer_game_saved = 100;
    onsave_index = 0;
  } else {
    unwritten_save_ = path;
  }
}

void Saving::begin() {
  game_autosave = !game_loading_progress && !game_autosave_block && !in_force(LapRule::one_save_a_sigil);
  game_autosave_block = false;  // it holds for one level
  // A save that the last level was left before would write this one into its slot.
  game_save_block = false;
  game_save_slot = -1;
}

void Saving::run() {
  run_save();
  show_saved_notice();
  delete_deathrun_saves();
}

void Saving::save_at_the_start(bool player_alive) {
  const bool saves = game_autosave && player_alive && room::current() != Room("rm_level_outro") &&
                     !in_personal_hell();
  game_autosave = false;
  if (!saves) return;
  note_save(autosave_file, autosave());
  if (!unwritten_save_.empty()) tell_of_unwritten_save();
}

void Saving::tell_of_unwritten_save() {
  show_message_smart("ERROR! The game could not be saved. The file can't be written: " + unwritten_save_);
  unwritten_save_.clear();
}

// The screen turns red, then it takes a frame each to wake the whole level, to write it, and to go on.
void Saving::run_save() {
  if (!game_save_block) {
    if (onsave_alpha > 0) onsave_alpha -= 0.2 * frame_units();
    if (game_save_progress && (onsave_index += 0.5 * frame_units()) >= 18) {
      onsave_index = 0;
      game_save_progress = false;
    }
    return;
  }
  if (comes_too_late()) return give_up();
  if (onsave_alpha < 1) {
    onsave_alpha = std::max(onsave_alpha, 0.0) + 0.05 * frame_units();
    return;
  }
  switch (onsave_state++) {
    case 0:
      switch_on_all();
      return;
    case 1:
      write_requested_save();
      return;
  }
  let_play_go_on();
  if (unwritten_save_.empty()) {
    sound::play("snd_menu_savegame_end");
    game_save_progress = true;
  } else {
    tell_of_unwritten_save();
  }
}

// What has ended the level may act only once, and a load would find no other end. Whom the same moment has killed would
// die after each load.
bool Saving::comes_too_late() const { return level_is_over() || (only_of_the_living && !player_alive()); }

// A map that saves at its exit has led on before that was done: the next one begins with it.
void Saving::give_up() {
  if (!game_save_block) return;
  if (game_save_slot == autosave_slot && level_is_over() && player_alive()) game_autosave_block = false;
  let_play_go_on();
}

void Saving::let_play_go_on() {
  sound::stop("snd_menu_savegame_begin");
  onsave_state = 0;
  game_save_block = only_of_the_living = false;
  game_save_slot = -1;
  hold.give_back();
  thaw();
}

void Saving::write_requested_save() {
  if (game_save_slot == -1) {
    note_save(autosave_file, autosave());
    return;
  }
  // A sigil that serves once isn't in the file, but stays if that can't be written.
  SigilObject* const used_up = in_force(LapRule::one_save_a_sigil) ? current_sigil.get() : nullptr;
  if (used_up) switch_off(*used_up);
  PlayerObject* player = first<PlayerObject>();
  if (player) {
    legacy_exit_solid(*player);
    player->end_way();
  }
  const bool saved_before = achiev_stat_saveOnce;
  achiev_stat_saveOnce = true;
  tell_observers(GameEvent::save_manual);
  const std::string path = slot_file(game_save_slot);
  const bool written = game_nsave(path);
  note_save(path, written);
  if (written) {
    count_statistic("STAT_SAVES");
    if (player) spawn_score(*player, -25);
  } else {
    achiev_stat_saveOnce = saved_before;
  }
  if (used_up) switch_on(*used_up);
  if (used_up && written) used_up->destroy();
}

void Saving::show_saved_notice() {
  if (timer_game_saved > 0) {
    if (config_gui && config_hints) {
      term_game_saved = true;
      timer_game_saved -= frame_units();
    } else {
      timer_game_saved = 0;
    }
  }
  if (timer_game_saved <= 0) term_game_saved = false;
}

void Saving::delete_deathrun_saves() {
  const bool lost = player_health <= 0 || player_toxins <= 0 || lantern_death ||
                    (player_sanity <= 0 && in_personal_hell());
  if (deathrunDelete || !lost || !gamemode_arcade || !in_force(LapRule::death_is_for_good)) return;
  deathrunDelete = true;
  const auto delete_if_of_a_deathrun = [](const std::string& path) {
    const auto text = files::read_text(path);
    if (!text) return;
    const json::Result save = json::parse(*text);
    const List* parts = save.value.as_list();
    const Record* stat_data = parts && !parts->empty() ? parts->front().as_record() : nullptr;
    if (!stat_data || !is_of_this_run(*stat_data)) return;
    if (stat_data->get("gamemode_deathrun").number() > 0) files::remove(path);
  };
  delete_if_of_a_deathrun(autosave_file);
  for (int slot = 0; slot < save_slots; ++slot) delete_if_of_a_deathrun(slot_file(slot));
}
