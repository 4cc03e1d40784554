/*
 * Shows counters from the service in six groups, one for each row but the last. The highlighted
 * row chooses the group while the page is drawn, so the rows need no actions of their own. Row ids
 * double as indices into the table of groups, and the back row takes the first index past its end.
 * Table and rows must therefore keep the same order.
 */
#include "ui/menu/statistics_page.h"

#include <cmath>

#include "core/fonts.h"
#include "runtime/draw.h"
#include "runtime/service.h"
#include "runtime/value.h"

namespace {

// The same in every language.
struct Figure {
  // The label is drawn as it stands, so it brings its own colon and space.
  const char *label, *statistic;
};

// A line added to a group shows up by itself, while a new group also needs a row in the
// constructor.
const std::vector<Figure> groups[] = {
    {{"Panic attacks: ", "STAT_PANIC"},
     {"Game saves: ", "STAT_SAVES"},
     {"Game loads: ", "STAT_LOADS"},
     {"Secrets found: ", "STAT_SECRETS"},
     {"Keys collected: ", "STAT_KEYS"},
     {"Levels completed: ", "STAT_LEVELS"},
     {"Custom levels completed: ", "STAT_CUSTOMLEV"},
     {"Custom levels Lanterns: ", "STAT_CUSTOMLANTERN"},
     {"Deathrun Record: ", "STAT_DEATHRUN"},
     {"Random levels completed: ", "STAT_RANDOMRUN"}},
    {{"Kills total: ", "STAT_KILLS"},
     {"Common kills: ", "STAT_KILLS_NORMAL"},
     {"Violent kills: ", "STAT_KILLS_GIBBED"},
     {"Shaft kills: ", "STAT_KILLS_SHAFT"},
     {"Melee kills: ", "STAT_KILLS_MELEE"},
     {"Gas kills: ", "STAT_GASKILLS"},
     {"Distant kills: ", "STAT_SNIPER"},
     {"Silent kills: ", "STAT_KILLS_SILENT"},
     {"Explosion kills: ", "STAT_KILLS_EXPLOSED"}},
    {{"Collected total: ", "STAT_ITEMS"},
     {"Plants collected: ", "STAT_PLANTS"},
     {"Bandages collected: ", "STAT_BANDAGES"},
     {"Medkits collected: ", "STAT_MEDKITS"},
     {"Weapons collected: ", "STAT_WEAPONS"},
     {"Sorcery collected: ", "STAT_ITEMS_SORCERY"},
     {"Maps collected: ", "STAT_MAPS"},
     {"Runes collected ", "STAT_RUNES"}},
    {{"Souls saved: ", "STAT_SOUL_SAVE"}, {"Souls destroyed: ", "STAT_SOUL_KILL"}},
    {{"Deaths total: ", "STAT_DEATH"},
     {"Deaths by sanity: ", "STAT_DEATH_PSY"},
     {"Deaths by toxin: ", "STAT_DEATH_TOXIC"},
     {"Deaths by wounds: ", "STAT_DEATH_PHYS"},
     {"Deaths by Lanterns: ", "STAT_DEATH_LANT"},
     {"Self-telefrags: ", "STAT_TELESUICIDE"}},
    {{"Personality collected: ", "STAT_PERSONAL_SHARDS"},
     {"Resurections: ", "STAT_PERSONAL_REVIVE"},
     {"Deaths by the Darkness: ", "STAT_PERSONAL_DEATHS"}},
};
// Follows the table: six groups take 0 to 5, so back is 6.
constexpr int back_option = std::size(groups);

constexpr std::string_view greeting =
    " HELLO THERE :)\r\n\t                   ##  ##\r\n\t                 ## ## ##\r\n\t                   ##  ##\r\n\t"
    "                    ####\r\n\t                      ##\r\n\t                ";

}  // namespace

LegacyMenuStateStatistics::LegacyMenuStateStatistics(MenuHostObject& host) : LegacyMenuState(host) {
  using enum text::menu::Id;
  set_options({{0, general}, {1, combat}, {2, items}, {3, sorcery}, {4, deaths}, {5, personal_hell}, {back_option, back}});
}

void LegacyMenuStateStatistics::execute_menu_option() {
  LegacyMenuState::execute_menu_option();
  // Called whichever row is highlighted, and after the base class, which thus handles the press
  // while this page is still in force.
  handle_back_action();
}

void LegacyMenuStateStatistics::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  const draw::Keep keep;
  // Drawn before x and y move on, so the text starts 8 inside the left and top edges. The height
  // follows the number of groups, not the lines in the one shown.
  draw::pane(x + 128, y, x + 288, y + back_option * gap, color::black, 0.5);
  draw::set_color(color::aqua);
  draw::set_font(global::font_mini);
  x += 136;
  y += 8;
  // Must come before the loop, as groups[6] would read past the table.
  if (option_index == back_option) {
    draw::text(x, y, greeting);
    return;
  }
  for (const Figure& figure : groups[option_index]) {
    // Asked anew at each draw, and rounded so that a count shows no fraction.
    draw::text(x, y, figure.label + text_of(std::round(service::statistic(figure.statistic))));
    // Lines stand 8 apart: the ten of the first group start from 8 to 80 below the page's top.
    y += 8;
  }
}
