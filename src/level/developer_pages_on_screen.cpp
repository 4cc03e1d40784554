#include <algorithm>
#include <cmath>
#include <functional>

#include "core/fonts.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "entities/tracking.h"
#include "level/controller_object.h"
#include "level/developer_pages.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "player/combat_system_object.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "world/levelflow/scripted_sequence_object.h"

void developer_pages::turn(int& page, int pages, int letter) {
  if (!keyboard::pressed(letter)) return;
  page += keyboard::held(key::alt) ? -1 : 1;
  page = page < 0 ? pages : page > pages ? 0 : page;
}

namespace {

// A global, or else a variable of the level's rules or of the fight.
Value value_named(const std::string& name) {
  if (globals::has(name)) return globals::get(name);
  if (const auto* level = first<ControllerObject>(); level && level->has(name)) return level->get(name);
  const auto* fight = first<CombatSystemObject>();
  return fight ? fight->get(name) : Value();
}

// A name in braces stands for its value.
std::string filled_in(std::string_view line) {
  std::string text;
  while (!line.empty()) {
    const std::size_t open = line.find('{');
    text += line.substr(0, open);
    if (open == std::string_view::npos) break;
    const std::size_t close = line.find('}', open);
    text += value_named(std::string(line.substr(open + 1, close - open - 1))).text();
    line.remove_prefix(close + 1);
  }
  return text;
}

using Lines = std::vector<std::string>;

void write(const Lines& lines) {
  for (std::size_t i = 0; i < lines.size(); ++i) draw::text(8, 32 + 16.0 * i, filled_in(lines[i]));
}

std::string yes_or_no(bool value) { return value ? "true" : "false"; }

Lines fight() {
  Lines lines{"Can fight {player_allowcombat}", "Current spell {current_spell}", "Can fireball {inventory_fireball}",
              "Can plasma {inventory_plasma}", "Can teleport {inventory_teleport}", "Soul Sorcery {sorcery_progress}",
              "Sorcery charges {inventory_sorcery}", "Sorcery seconds{sorcerySeconds}"};
  if (exists<CombatSystemObject>())
    lines.insert(lines.end(), {"Plasma start {plasma_progress}", "Plasma timer {plasma_timer}",
                               "Plasma count {plasma_counter}"});
  else
    lines.push_back("??? - Can't find the fight system");
  return lines;
}

Lines achievements() {
  const bool perfect = !value_named("achiev_stat_noAvid").truth() && !value_named("achiev_stat_Cheated").truth();
  return {"100% Kills: {stats_100percent_kills}", "100% Items: {stats_100percent_items}",
          "100% Secrets: {stats_100percent_secrets}", "Cheated term: {achiev_stat_Cheated}",
          "Achievement term: " + yes_or_no(perfect)};
}

Lines self_defence() {
  const double killed = global::stats_kills_total + global::stats_soulkill_total;
  return {"Unforgiven kills: {stats_unforgiven_kills}", "Kills + souls destroyed: " + Value(killed).text(),
          "Souls saved: {stats_soulsave_total}", "Allowed kills: 20", "",
          "Self defence: " + yes_or_no(killed <= global::stats_soulsave_total + 20)};
}

void write_list(const List& list, double x) {
  draw::set_font(global::font_mini);
  for (std::size_t i = 0; i < list.size(); ++i) draw::text(x, 12.0 * i, list[i].text());
}

void scene() {
  const auto* sequence = first<ScriptedSequenceObject>();
  if (!sequence) return;
  write_list(*sequence->scene, 272);
  write_list(*sequence->scenario_timer, 288);
}

const std::function<void()> screen_pages[] = {
    [] {
      write({"Once Maniac {achiev_stat_Maniac}", "Once Cheated {achiev_stat_Cheated}",
             "Once Murdered {achiev_stat_Murderer}", "Once Magic {achiev_stat_Magic}",
             "Once Saved {achiev_stat_saveOnce}", "Once Loaded {achiev_stat_loadOnce}",
             "Classic Switched {achiev_stat_ctrlNotClassic}", "RPG Switched {achiev_stat_ctrlNotRPG}",
             "Achievements Disabled {game_disable_achievements}"});
    },
    [] {
      write({"Get Damage {achiev_stat_damageOnce}", "Teleport Moved {achiev_stat_ace_failed}",
             "Something Missed {achiev_stat_noAvid}", "Once Flashlight {achiev_stat_flashlightOnce}",
             "Once Teleport {achiev_stat_teleportOnce}", "Personal Encounters {personal_times}"});
    },
    [] {
      write({"Teleport Challenge {achiev_stat_ace_start}", "Teleport Timer {achiev_stat_ace_timer}",
             "Teleport Moved {achiev_stat_ace_failed}"});
    },
    [] { write(fight()); },
    [] {
      write({"Can wrench {mod_melee_wrench}", "Once magic {achiev_stat_Magic}",
             "Not wrench once {achiev_stat_notWrenchOnce}", "Cheated {achiev_stat_Cheated}",
             "Achievements Disabled {game_disable_achievements}"});
    },
    [] {
      write({"global.learn_attack {learn_attack}", "global.learn_attack_plasma {learn_attack_plasma}",
             "global.learn_attack_shaft {learn_attack_shaft}", "global.learn_attack_knife {learn_attack_knife}",
             "global.learn_attack_needle {learn_attack_needle}", "global.learn_attack_wrench {learn_attack_wrench}"});
    },
    [] {
      write({"Maniac points: {player_maniac_score}", "Maniac enter: 16.25", "Maniac leave: 13",
             "Souls saved total: {stats_soulsave_total}", "Souls killed total: {stats_soulkill_total}"});
    },
    [] {
      write({"Kills: {stats_kills} / {stats_kills_goal}", "Items: {stats_items} / {stats_items_goal}",
             "Secrets: {stats_secrets} / {stats_secrets_goal}", "Time: {stats_minutes} m {stats_seconds} s "});
    },
    scene,
    [] {
      write({"Fireball DMG multiplier: {powerup_fireball}", "Plasma DMG multiplier: {powerup_plasma}",
             "Knife DMG multiplier: {powerup_knife}", "Needles DMG multiplier: {powerup_needles}",
             "Wrench DMG multiplier: {powerup_wrench}"});
    },
    [] { write_list(*global::scenario_consequence, 272); },
    [] { write(achievements()); },
    [] { write(self_defence()); },
};

// Of the last whole second.
int frame_rate() {
  static double second = 0;
  static int counted = 0, rate = 0;
  const double now = std::floor(clock_time::program_seconds());
  if (now != second) {
    rate = counted;
    counted = 0;
    second = now;
  }
  ++counted;
  return rate;
}

void draw_tracked_entities() {
  const int mode = global::config_track_entities;
  if (mode == 0) return;
  draw::set_align(draw::Horizontal::right);
  draw::text(311, 24, std::string("Track entities mode ") + (mode == 2 ? "(screen)" : mode == 3 ? "(file)" : "(all)"));
  draw::set_align(draw::Horizontal::left);
  if (mode != 1 && mode != 2) return;
  constexpr std::size_t most = 34;
  const List& records = *global::tracked_entities;
  for (std::size_t i = 1; i <= std::min(most, records.size()); ++i) {
    const List& record = *records[records.size() - i].as_list();
    const double y = 26 + 6.0 * i;
    draw::text(142, y, record[0].text());
    draw::text(156, y, record[1].text());
    draw::text(180, y, "x" + record[2].text() + " y" + record[3].text());
    draw::text(230, y, record[4].text());
  }
}

}  // namespace

void draw_developer_page_on_screen() {
  const draw::Keep keep;
  draw::set_alpha(1);
  draw::set_color(color::white);
  draw::set_align(draw::Horizontal::left);
  draw::sprite("spr_camera_gui", 0, 0, 0);
  draw::set_font(global::font_mini);
  const bool verbose = !global::config_ignoreerrs || global::game_verbose_error_mode;
  if (verbose) draw::text(244, 0, "Verbose error mode");
  draw::text(288, verbose ? 8 : 0, "FPS: " + std::to_string(frame_rate()));
  draw_tracked_entities();

  developer_pages::turn(global::dev_info, std::size(screen_pages), 'Z');
  draw::set_font(global::font_default);
  draw::set_color(color::aqua);
  if (global::dev_info >= 1 && global::dev_info <= std::ssize(screen_pages)) screen_pages[global::dev_info - 1]();
}
