/*
 * Takes the first rule that fits: the room, then a vital value that has run out, then a hue from
 * the health.
 */
#include "input/light_bar.h"

#include <algorithm>
#include <iterator>

#include "player/globals_player.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

using namespace global;

namespace {

constexpr Room menus[] = {"rm_credits",   "rm_disclaimer", "rm_langmenu",     "rm_loading",
                          "rm_menu_logo", "rm_menu_main",  "rm_menu_workshop"};

}  // namespace

Color light_bar_color() {
  const Room room = room::current();
  if (std::ranges::find(menus, room) != std::end(menus)) return color::aqua;
  if (room == Room("rm_menu_totalstats")) return 0xeeeeee;
  if (room == Room("rm_menu_rip")) return color::black;
  // Health comes first, so a player who has run out of several values shows maroon.
  if (player_health <= 0) return color::maroon;
  if (player_toxins <= 0) return color::green;
  if (player_sanity <= 0 || room == Room("rm_menu_deathScreen")) return color::navy;
  // Health 100 gives hue 96, a green; 50 gives 48, a yellow; near 0 it is red.
  return color::hsv(round_half_even(player_health / (100.0 / 96)), 255, 255);
}
