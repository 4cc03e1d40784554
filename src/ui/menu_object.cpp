/*
 * Runs the main menu up to the start of a game. created() fills the map of pages and opens the
 * welcome page; step() then updates the page in force, reads letter keys and keeps music playing.
 * Once a page raises game_started, presses are dropped and draw() fades to black, after which
 * start_game() resets the run and changes the room. clean_up() closes the open page, which lets it
 * save or remove what it holds.
 */
#include "ui/menu_object.h"

#include "character_editor/character_page.h"
#include "core/achievements.h"
#include "core/calendar.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/screens.h"
#include "input/globals_gamepad.h"
#include "level/globals_gamemode.h"
#include "level/new_game.h"
#include "level/room_changes.h"
#include "player/inventory.h"
#include "player/meters.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"
#include "ui/menu/custom_map_list_page.h"
#include "ui/menu/load_page.h"
#include "ui/menu/main_pages.h"
#include "ui/menu/options_pages.h"
#include "ui/menu/statistics_page.h"
#include "ui/screens/language_buttons_object.h"

namespace {
const ScreenShown main_menu(Screen::main_menu, exists<MenuObject>, answer_of<MenuObject>, text_is_typed_in<MenuObject>);
}

ROOM_CREATION(rm_menu_main) {
  allow_achievements_again();
  global::ignore_gamepad = false;  // or a map could lock out who has no other device
  give_back_what_is_the_players();
  files::open_saved_maps_folder("");
}

void MenuObject::created() {
  state[MenuPage::welcome] = std::make_unique<LegacyMenuStateWelcome>(*this);
  state[MenuPage::main] = std::make_unique<LegacyMenuStateMain>(*this);
  state[MenuPage::load] = std::make_unique<LegacyMenuStateLoad>(*this);
  state[MenuPage::difficulty] = std::make_unique<LegacyMenuStateDifficulty>(*this);
  state[MenuPage::arcade] = std::make_unique<LegacyMenuStateArcade>(*this);
  state[MenuPage::custom_map_list] = std::make_unique<LegacyMenuStateCustomMapList>(*this);
  state[MenuPage::statistics] = std::make_unique<LegacyMenuStateStatistics>(*this);
  add_options_pages(*this);
  add_character_pages(*this);
  // Comes after the pages are made, and before the first step or draw, since page() dereferences
  // the current state unchecked.
  state_machine.set_state(state[MenuPage::welcome].get(), false, false);
}

void MenuObject::step() {
  // The page goes on during the fade; letters and music below don't.
  page().update_state(frame_units());
  if (game_started) return;
  answer_letters();
  // The handle is also empty after MenuStyleButtonObject has cleared it, which is how a new style
  // gets its tune.
  if (!music_instance) play_music();
}

void MenuObject::answer(Press press) {
  // The base class ignores start, so it counts as confirm here.
  if (!game_started) MenuHostObject::answer(press == Press::start ? Press::confirm : press);
}

// What colours and lists know beside.
void MenuObject::answer_letters() {
  // Letters belong to a text that is being typed.
  const auto held = [this](int code, int letter) {
    // Arrows work even while the player types; A and D then belong to the text.
    return keyboard::held(code) || (!page().write_mode && keyboard::held(letter));
  };
  if (held(key::left, 'A')) increase_color(-1);
  if (held(key::right, 'D')) increase_color(1);
  if (keyboard::pressed('F') && keyboard::held(key::control)) page().handle_search_action();
  if (keyboard::pressed('C')) do_copy();
  if (keyboard::pressed('V')) do_paste();
  if (keyboard::pressed('B')) go_to_color_typing_mode();
}

void MenuObject::play_music() {
  // The logo's own tune plays on into the menu.
  if (sound::playing("music_specialOrvane")) return;
  // The first match wins: the anniversary, then style 1, then Christmas. With style 1 at
  // Christmas, the style's tune plays.
  const Sound music = is_anniversary()                 ? Sound("music_specialOrvane")
                      : global::config_menu_style == 1 ? Sound("music_specialTamsel")
                      : is_christmas()                 ? Sound("music_menuNewYear")
                                                       : Sound("music_menu");
  game_music_stop();
  music_instance = sound::play(music, {.loop = true});
}

void MenuObject::draw() {
  draw_background();
  if (game_started) {
    // These buttons are instances of their own, so they would stay on after the page is no longer
    // drawn.
    destroy_all<LanguageButtonsObject>();
    // The fade advances with draws, not steps: by 0.1 at a time, so about ten of them from clear
    // to black.
    if (approach(screen_alpha, 1, 0.1)) start_game();
    draw::pane(0, 0, room::width(), room::height(), color::black, screen_alpha);
    return;
  }
  draw::set_color(color::dark_gray);
  draw_small_print(global::camera_x);
  draw::set_color(color::white);
  page().draw_state(global::camera_x + 32, 48);
}

void MenuObject::draw_background() {
  if (is_anniversary()) {
    draw::pane(0, 0, 480, 272, color::black);
    // About one draw in eleven shows the picture, each time with a random frame, so it flickers on
    // the black.
    if (chance::one_in(11))
      draw::sprite("spr_special_OrvaneMenu", chance::whole(0, sprites::frames("spr_special_OrvaneMenu") - 1),
                   global::camera_x + 16, -32, {.xscale = 1.2, .yscale = 1.2});
    // The anniversary shuts out the other pictures, as it does the other tunes.
    return;
  }
  if (is_christmas()) draw::sprite("spr_menu_christmas", 0, 0, 0);
  // Drawn after the Christmas picture, and so over it when both apply.
  if (global::config_menu_style == 1) draw::sprite("spr_special_patreon", 0, 0, 0);
}

void MenuObject::start_game() {
  refresh_stats();
  inventory_reset();
  new_game_start();
  game_music_stop();
  global::game_autosave_block = true;
  // Arcade runs and custom maps are played at difficulty 2, whatever was set before. A campaign
  // keeps the chosen difficulty but drops the random run, which may still be on from the arcade
  // page.
  if (global::gamemode_arcade || global::gamemode_custommap)
    global::difficulty = 2;
  else
    global::gamemode_randomrun = false;
  // Campaign and arcade both go through the level intro; custom maps skip it.
  suppress_room_goto(global::gamemode_custommap ? Room("rm_custommap") : Room("rm_level_intro"));
}

void MenuObject::clean_up() {
  // The tune loops, so it wouldn't end by itself when the menu goes.
  sound::stop(music_instance);
  close_pages();
}
