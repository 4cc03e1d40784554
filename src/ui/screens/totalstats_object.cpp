#include "ui/screens/totalstats_object.h"

#include <algorithm>
#include <cmath>
#include <string>
#include <vector>

#include "core/edged_text.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/line_breaks.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "core/version.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/numbers.h"
#include "text/statistics.h"

using namespace global;

namespace {

const FilmShown end_statistics(exists<TotalstatsObject>, film_end::usual, skip<TotalstatsObject>);

constexpr double fading = 0.02;  // per unit
constexpr double first_line = 48, line_height = 16;
constexpr double labels_x = 32, values_x = 168, short_values_x = 112;

struct Row {
  text::figure::Id label;
  std::string value;
  double value_x = values_x;
  Color label_color = color::red, value_color = color::green;
};

std::string of_goal(int found, int goal) { return text_of(found) + " / " + text_of(goal); }

// The word for laps is longer in some languages.
double laps_x() {
  using namespace language;
  const int shown = config_language;
  return short_values_x + (shown == polish                         ? 80
                           : shown == russian || shown == ukrainian ? 64
                           : shown == french || shown == belarusian ? 48
                                                                    : 0);
}

std::vector<Row> rows() {
  using enum text::figure::Id;
  const int souls = std::max(stats_soulsave_total, stats_kills_total + stats_soulkill_total - 20);
  std::vector<Row> rows;
  if (gamemode_randomrun) rows.push_back({.label = random_run, .value = "", .label_color = color::yellow});
  rows.insert(rows.end(), {
      {kills, of_goal(stats_kills_total, stats_kills_total_goal)},
      {items, of_goal(stats_items_total, stats_items_total_goal)},
      {time,
       text_of(stats_hours_total) + "h" + text_of(stats_minutes_total) + "m" + text_of(stats_seconds_total) + "s"},
      {secrets, of_goal(stats_secrets_total, stats_secrets_total_goal)},
      {souls_saved, of_goal(stats_soulsave_total, souls)},
      {souls_destroyed, text_of(stats_soulkill_total)},
  });
  if (gamemode_arcade)
    rows.push_back({.label = score, .value = text_of(std::floor(arcade_score)), .value_x = short_values_x,
                    .value_color = color::blue});
  if (gamemode_deathrun > 0) rows.push_back({.label = laps, .value = text_of(gamemode_deathrun), .value_x = laps_x()});
  return rows;
}

// The map that the run began with, as its maker called it.
std::string name_of_map() {
  const std::string& path = entry_custommap_name.empty() ? custommap_name : entry_custommap_name;
  if (!files::exists(path)) return "";
  const std::string file = path.substr(folder_of_map(path).size());
  const std::size_t end = file.rfind('.');
  return end == std::string::npos ? "" : remove_hidden_prefix_from_custommap_name(file.substr(0, end));
}

}  // namespace

void TotalstatsObject::created() {
  game_music_stop();
  audio_instance = sound::play(gamemode_arcade ? Sound("music_arcadeTheme") : "music_theend", {.loop = true});
}

void TotalstatsObject::skip() {
  if (theend) return;
  sound::stop(audio_instance);
  sound::play("sound_FX_finalhit");
  theend = true;
}

void TotalstatsObject::draw() {
  const draw::Keep keep;
  if (gamemode_arcade || gamemode_custommap) draw_arcade_background();
  if (gamemode_custommap) draw_map_name();
  if (black <= 0) draw_figures();
  draw_cover();
}

void TotalstatsObject::draw_arcade_background() const {
  const bool lanterns = gamemode_custommap ? level_lantern : gamemode_lanterns;
  const int picture = (gamemode_custommap ? 0 : 1) + (lanterns ? 5 : 0), flicker = gamemode_custommap ? 3 : 4;
  draw::sprite("spr_arcade_stats", picture, x, y);
  draw::sprite("spr_arcade_stats", flicker, x, y, {.alpha = chance::real(0.1, 0.2)});
}

void TotalstatsObject::draw_map_name() const {
  const draw::Keep keep;
  draw::pane(camera_x, camera_y + 216, camera_x + 320, camera_y + 240, color::black, 0.65);
  draw::set_font(font_mini);
  draw::set_color(color::aqua);
  draw::set_align(draw::Horizontal::left, draw::Vertical::middle);
  draw::text(camera_x + 16, camera_y + 228, "Map name: " + name_of_map(), {.line_distance = 8, .wrap_width = 224});
}

void TotalstatsObject::draw_figures() {
  const std::vector<Row> all_rows = rows();
  const auto& labels = text::stats[config_language];
  const auto write = [](double column, double line, std::string_view text, Color color) {
    draw::set_color(color);
    const bool shadow = color == color::black;
    (shadow ? draw::text : draw_edged_text)(camera_x + column, camera_y + line, with_line_breaks(text), {});
  };
  const auto write_all = [&](bool shadow) {
    double line = first_line + shadow;
    for (const Row& row : all_rows) {
      write(labels_x, line, labels[row.label], shadow ? color::black : row.label_color);
      write(row.value_x, line, row.value, shadow ? color::black : row.value_color);
      line += line_height;
    }
  };
  draw::set_alpha(textalpha / 1.5);
  write_all(true);
  draw::set_alpha(textalpha);
  write_all(false);

  const double below = camera_y + first_line + line_height * static_cast<double>(all_rows.size());
  const draw::Look look{.alpha = textalpha};
  if (game_disable_achievements)
    draw::sprite("spr_datashow_disable_ach", 0, camera_x + labels_x, below, look);
  else if (achiev_stat_Cheated)
    draw::sprite("spr_datashow_Cheater", 0, camera_x + labels_x, below, look);

  draw::set_font(font_mini);
  draw::set_color(color::dark_gray);
  draw::text(camera_x + 16, gamemode_custommap ? 200 : 224, build_version);
  draw::set_alpha(1);
  approach(textalpha, 1, fading);
}

void TotalstatsObject::draw_cover() {
  if (approach(black, theend, fading) && theend)
    suppress_room_goto(gamemode_arcade || gamemode_custommap ? Room("rm_menu_main") : "rm_menu_rip");
  draw::pane(0, 0, 320, 240, color::black, black);
}
