#include "level/rules/death.h"

#include "core/game_time.h"
#include "core/message_box.h"
#include "core/saved_games.h"
#include "core/service_statistics.h"
#include "entities/observers.h"
#include "level/globals_level.h"
#include "level/personal_hell.h"
#include "level/room_changes.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/files.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"

using namespace global;

namespace {

void keep_way_back() {
  ++personal_times;
  player_sanity = 1;
  if (PlayerObject* player = first<PlayerObject>())
    if (player->e_sprite == "!Invisible" && !player->e_term_sprite.empty()) player->reappear();
  observers_act_to(GameEvent::save_any);
  observers_act_to(GameEvent::save_personal_hell);
  // The death screen must never offer this file.
  const std::string last_save = game_last_save_file;
  const bool written = game_nsave(personal_hell_file);
  player_sanity = 0;
  game_last_save_file = last_save;
  if (written) return;
  files::remove(personal_hell_file);  // an older one would lead the player back into another game
  show_message_smart("ERROR! The way back from the personal hell could not be saved. The file can't be written: " +
                     std::string(personal_hell_file));
}

}  // namespace

void Death::run(bool player_alive) {
  if (player_alive && deathIsPlayed) revive();  // whoever has healed the meters, be it a map's entity
  bleed_over_the_screen();
  if (!player_alive) die();
  die_by_the_lantern();
}

void Death::take_back() {
  personal_begin = false;
  hell_preparation = 0;
  timerToDeath = 100;
  deathAlpha = bloodscreen_scaleA = bloodscreen_scaleB = 0;
  deathIsPlayed = false;
}

void Death::bleed_over_the_screen() {
  if (player_health > 0) return;
  if (bloodscreen_scaleA == 0) sound::play("sound_playerBleeding");
  bloodscreen_scaleA += 0.025 * frame_units();
  if (bloodscreen_scaleA > 0.5) bloodscreen_scaleB += 0.025 * frame_units();
}

void Death::die() {
  if (!deathIsPlayed) play_death();
  if (timerToDeath > 0) {
    timerToDeath -= 2 * frame_units();
    deathAlpha = 0;
  } else if (deathAlpha < 1) {
    deathAlpha += 0.02 * frame_units();
  } else if (player_health > 0 && player_toxins > 0 && !in_personal_hell()) {
    go_to_personal_hell();
  } else {
    suppress_room_goto("rm_menu_deathScreen");
  }
}

void Death::play_death() {
  deathIsPlayed = true;
  for (const char* pictures : {"tg_deathscreen", "tg_deathbackground"}) sprites::prefetch_group(pictures);
  pain_start = false;
  sound::stop(player_dialogue_current);
  const PlayerObject* player = first<PlayerObject>();
  if (!player || in_personal_hell() || lantern_death) return;
  count_statistic("STAT_DEATH");
  if (player_health <= 0) {
    sound::play(player->death_sound[0]);
    count_statistic("STAT_DEATH_PHYS");
  } else if (player_toxins <= 0) {
    sound::play(player->death_sound[1]);
    count_statistic("STAT_DEATH_TOXIC");
  } else {
    sound::play(player->death_sound[2]);
    count_statistic("STAT_DEATH_PSY");
  }
  spawn_score(*player, -200);
}

// When only the mind gave way, the game is kept for the return. It takes a frame each to wake the whole level, to
// write it, and to go.
void Death::go_to_personal_hell() {
  personal_begin = true;
  switch (hell_preparation++) {
    case 0: return switch_on_all();
    case 1: return keep_way_back();
  }
  player_sanity = 1;
  personal_begin = false;
  hell_preparation = 0;
  if (const PlayerObject* player = first<PlayerObject>()) personal_player_sprite = player->e_sprite;
  personal_enter = true;
  room::resize("rm_level_personalHell", level_personal_hell_width, level_personal_hell_height);
  suppress_room_goto("rm_level_personalHell");
}

void Death::die_by_the_lantern() {
  if (!lantern_death) return;
  if (lanternAlpha < 1)
    lanternAlpha += 0.05 * frame_units();
  else
    suppress_room_goto("rm_menu_deathScreen");
  if (soundLanternPlayed) return;
  soundLanternPlayed = true;
  if (!sound::playing("sound_playerDeathLantern")) sound::play("sound_playerDeathLantern");
  count_statistic("STAT_DEATH_LANT");
}
