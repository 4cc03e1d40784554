#include "level/level_hud.h"

#include <algorithm>
#include <cmath>

#include "core/edged_text.h"
#include "core/fonts.h"
#include "core/globals_game.h"
#include "core/line_breaks.h"
#include "core/preferences.h"
#include "entities/screen/dialogue_entity.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "player/globals_player.h"
#include "render/thunder_bolt.h"
#include "runtime/draw.h"
#include "save/globals_save.h"
#include "text/messages.h"
#include "ui/hud/hud_parts.h"

namespace {

std::string message(text::notice::Id id) { return with_line_breaks(text::extra_misc[global::config_language][id]); }

constexpr double center_x = 160;

void draw_save(const ControllerObject& level) {
  const Saving& saving = level.saving;
  if (saving.game_save_progress) draw::sprite("spr_savingScreen", saving.onsave_index, 0, 0, {.tint = color::silver});
  if (!saving.term_game_saved || level.map.enabled) return;
  draw::set_color(color::aqua);
  draw_edged_text(192, 16, message(text::notice::game_saved));
}

void draw_inspected(const ControllerObject& level) {
  if (global::sequence_enabled || !global::config_inspector || level.hud.inspector_array.empty()) return;
  const auto& frontmost = std::ranges::min(level.hud.inspector_array, {}, [](const auto& entry) { return entry.first; });
  draw::set_color(color::blue);
  draw_edged_text(center_x, 224, frontmost.second);
}

void draw_score_and_time() {
  using namespace global;
  enum { never, always, in_the_arcade };
  double y = 8;
  if (gamemode_arcade && config_score) {
    draw::set_color(color::blue);
    draw_edged_text(center_x, y, text_of(std::floor(arcade_score)));
    y += 16;
  }
  if (config_time == always || (config_time == in_the_arcade && gamemode_arcade)) {
    draw::set_color(color::gray);
    draw_edged_text(center_x, y, text_of(stats_minutes) + "m" + text_of(stats_seconds) + "s");
  }
}

// It gives way to what is said, which stands in the same place.
bool something_is_said() {
  for (const DialogueEntity& dialogue : all<DialogueEntity>())
    if (dialogue.e_progress) return true;
  return global::player_dialogue_enabled && !global::sequence_enabled;
}

void draw_achievement_warning() {
  using namespace global;
  if ((!game_disable_achievements && !achiev_stat_Cheated) || something_is_said()) return;
  draw::set_font(font_mini);
  draw::set_color(color::red);
  const std::string text = message(game_disable_achievements      ? text::notice::achievements_off
                                   : achiev_scripts_usage_warning ? text::notice::scripts_used
                                                                  : text::notice::cheated);
  const double x = std::min(250.0, 319 - std::ceil(draw::text_width(text) / 2));  // long lines end inside the screen
  draw_edged_text(x, 200, text, {.line_distance = 7});  // four lines end above the keys
}

void draw_notices(const ControllerObject& level) {
  const draw::Keep keep;
  draw_save(level);
  draw::set_align(draw::Horizontal::center);
  if (!level.map.enabled) {
    draw_score_and_time();
    draw_inspected(level);
  }
  draw_achievement_warning();
}

void draw_secret_message() {
  const draw::Keep keep;
  draw::set_alpha(0.1);
  thunder_start(0, 120, 320, 120, color::blue, color::yellow, color::blue, 8, 6);
  draw::set_alpha(1);
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw_edged_text(center_x, 120, message(text::notice::secret_found));
}

// ---- The HUD by the player's choice ----

using Part = void (*)(ControllerObject& level);

constexpr Part inventory_hd = [](ControllerObject& level) { hud_draw_inventory_hd(level); };

struct Style {
  Part in_the_story[4], in_the_arcade[4];
};
constexpr Style classic = {{hud_animate_big, hud_draw_big, hud_draw_inventory, hud_draw_ammo},
                           {hud_draw_arcade, hud_draw_inventory, hud_draw_ammo}};
constexpr Style simplified = {{hud_draw_simple, hud_draw_inventory, hud_draw_ammo_simple},
                              {hud_draw_simple, hud_draw_inventory, hud_draw_ammo_simple}};
constexpr Style accurate = {{hud_draw_accurate}, {hud_draw_accurate}};
constexpr Style abstract = {{hud_draw_small, hud_draw_inventory, hud_draw_ammo},
                            {hud_draw_small, hud_draw_inventory, hud_draw_ammo}};
constexpr Style hd = {{hud_animate_big, hud_draw_big_hd, inventory_hd, hud_draw_ammo_hd},
                      {hud_draw_arcade_hd, inventory_hd, hud_draw_ammo_hd}};

// By `config_hud`; the bars know the advanced styles.
constexpr Style styles[] = {{}, classic, classic, simplified, accurate, abstract, hd, hd};

void draw_hud(ControllerObject& level) {
  if (global::config_hud < 0 || global::config_hud >= static_cast<int>(std::size(styles))) return;
  const Style& style = styles[global::config_hud];
  for (const Part part : global::gamemode_arcade ? style.in_the_arcade : style.in_the_story)
    if (part) part(level);
}

}  // namespace

void draw_level_hud(ControllerObject& level) {
  if (!global::game_freeze || global::game_save_block) draw_notices(level);
  if (level.hud.secretMessage) draw_secret_message();
  if (global::gui_hud) draw_hud(level);
}
