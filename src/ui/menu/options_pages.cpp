/*
 * Builds the options pages, whose rows are bound straight to the global preferences. A row changes
 * its preference at once and, where that isn't enough, runs a callback that applies it to the
 * window, the frame rate or the sound buses. Saving comes later: PreferencesPage raises a flag on
 * entry, then saves and lowers it on exit, and keep_open_options() saves while the flag is up. A
 * page that overrides enter_state() or exit_state() must therefore still call the base.
 */
#include "ui/menu/options_pages.h"

#include <algorithm>
#include <cmath>

#include "core/display.h"
#include "core/preferences.h"
#include "level/globals_achievements.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/room.h"
#include "runtime/surface.h"
#include "runtime/window.h"
#include "ui/menu/menu_host_object.h"

using namespace global;

// Fills the host's map, which owns the pages. A second call would destroy the pages made by the
// first, even one that the state machine still points at.
void add_options_pages(MenuHostObject& host) {
  host.state[MenuPage::options] = std::make_unique<LegacyMenuStateOptions>(host);
  host.state[MenuPage::options_gameplay] = std::make_unique<LegacyMenuStateOptionsGameplay>(host);
  host.state[MenuPage::options_graphics] = std::make_unique<LegacyMenuStateOptionsGraphics>(host);
  host.state[MenuPage::options_sound] = std::make_unique<LegacyMenuStateOptionsSound>(host);
  host.state[MenuPage::options_touch_preferences] = std::make_unique<LegacyMenuStateOptionsTouchPreferences>(host);
}

// One flag for the preferences pages together. When one gives way to another, the old page's exit
// has to run before the new one's enter, or the flag would end up false with a page open.
static bool options_are_open = false;

void PreferencesPage::enter_state() { options_are_open = true; }

void PreferencesPage::exit_state() {
  config_save();
  options_are_open = false;
}

void keep_open_options() {
  // Leaves the flag as it is, so a later call saves again until the page is left. Outside the
  // options it writes nothing.
  if (options_are_open) config_save();
}

// The root.

LegacyMenuStateOptions::LegacyMenuStateOptions(MenuHostObject& host)
    : PreferencesPage(host),
      touch_preferences_button_(TouchButton::Anchor::none, 92, 200, 1.5, "spr_touch_button_gear") {
  using enum text::menu::Id;
  // The value of the language row is a callback and no fixed text, so the name shown follows each
  // change.
  set_options({
      {.id = 0, .label = game_settings, .execute = [this] { open(MenuPage::options_gameplay); }},
      {.id = 1, .label = graphics_settings, .execute = [this] { open(MenuPage::options_graphics); }},
      {.id = 2, .label = audio_settings, .execute = [this] { open(MenuPage::options_sound); }},
      {.id = 3, .label = language, .change = steps(config_language, language::count),
       .value = [] { return Label(language_name); }},
      {.id = 4, .label = gui, .change = steps(config_gui, 2), .value = text_of(config_gui, {off, on})},
      back_row(5),
  });
  touch_preferences_button_.background_sprite = "spr_touch_button_base_square";
  touch_preferences_button_.is_square = touch_preferences_button_.answers_mouse = true;
  // The gear is no row: it has no id and takes no part in option_index, and reaches its page
  // through this callback alone.
  touch_preferences_button_.on_press = [this] { open(MenuPage::options_touch_preferences); };
}

void LegacyMenuStateOptions::update_state(double step) {
  PreferencesPage::update_state(step);
  // Under the rows, which stand further left in the main menu. Home shows the place it has in a level.
  const bool further_left = room::current() == Room("rm_menu_main") && !keyboard::held(key::home);
  // Set ahead of update(), which then works with this step's place and not the last one's.
  touch_preferences_button_.button_xoffset = further_left ? 60 : 92;
  touch_preferences_button_.update();
}

void LegacyMenuStateOptions::draw_state(double x, double y) {
  PreferencesPage::draw_state(x, y);
  touch_preferences_button_.draw();
}

void LegacyMenuStateOptions::exit_state() {
  touch_preferences_button_.reset_device();
  PreferencesPage::exit_state();
}

// The game.

LegacyMenuStateOptionsGameplay::LegacyMenuStateOptionsGameplay(MenuHostObject& host) : PreferencesPage(host) {
  using enum text::menu::Id;
  // Whoever touches the controls doesn't play a whole run on one scheme, even if they are set back.
  const auto controls_changed = [] { achiev_stat_ctrlNotClassic = achiev_stat_ctrlNotRPG = true; };
  // Controls is the one row here with a callback. It hangs on the change, so merely opening the
  // page leaves the two achievement flags alone.
  set_options({
      {.id = 0, .label = tutorials, .change = steps(config_hints, 2), .value = text_of(config_hints, {off, on})},
      {.id = 1, .label = controls, .change = steps(config_controls, 3, controls_changed),
       .value = text_of(config_controls, {controls_classic, controls_rpg, controls_shooter, controls_one_tap,
                                          controls_classic})},
      {.id = 2, .label = hud, .change = steps(config_hud, 8),
       .value = text_of(config_hud, {disabled, classic, classic_advanced, simplified, accurate, abstract, hd,
                                     hd_advanced, disabled})},
      {.id = 3, .label = camera, .change = steps(config_camera, 2),
       .value = text_of(config_camera, {camera_follows_cursor, camera_follows_player, camera_follows_cursor})},
      {.id = 4, .label = flashlight, .change = steps(config_flashlight, 2),
       .value = text_of(config_flashlight, {flashlight_classic, flashlight_realistic})},
      {.id = 5, .label = score, .change = steps(config_score, 2), .value = text_of(config_score, {off, arcade_only})},
      {.id = 6, .label = monster_health, .change = steps(config_healthbars, 2),
       .value = text_of(config_healthbars, {off, arcade_only})},
      {.id = 7, .label = time, .change = steps(config_time, 3), .value = text_of(config_time, {off, on, arcade_only})},
      {.id = 8, .label = inspector, .change = steps(config_inspector, 2),
       .value = text_of(config_inspector, {off, on})},
      {.id = 9, .label = gamepad, .change = steps(config_gamepad_type, 5),
       .value = text_of(config_gamepad_type, {gamepad_auto, gamepad_playstation, gamepad_xbox, gamepad_generic,
                                              gamepad_unified, gamepad_auto})},
      back_row(10),
  });
}

void LegacyMenuStateOptionsGameplay::draw_state(double x, double y) {
  PreferencesPage::draw_state(x, y - gap);  // it has more rows than other pages
}

// The picture.

LegacyMenuStateOptionsGraphics::LegacyMenuStateOptionsGraphics(MenuHostObject& host) : PreferencesPage(host) {
  using enum text::menu::Id;
  // std::to_string prints a double with six decimals, so 1920 would read 1920.000000; lround makes
  // it an integer first.
  const auto whole = [](double number) { return std::to_string(std::lround(number)); };
  const auto windowed_changed = [] {
    // The preference says windowed and the call asks for full screen, hence the negation: a
    // preference of 1 passes false.
    window::set_full_screen(!config_windowed);
    game_set_resolution();  // a window that was never shown has yet to get its size
  };
  // Resolution and game speed show what is in force, read from the surface and the clock, and not
  // the preference itself. The callbacks of these two rows have to apply a change before the new
  // figure can appear.
  set_options({
      {.id = 0, .label = resolution, .change = steps(config_resolution, 25, [] { game_set_resolution(); }),
       .value = [whole] { return whole(application_surface::width()) + " x " + whole(application_surface::height()); }},
      {.id = 1, .label = noise, .change = steps(config_noise, 3),
       .value = text_of(config_noise, {noise_disabled, noise_small, noise_big})},
      {.id = 2, .label = shadows, .change = steps(config_shadows, 4),
       .value = text_of(config_shadows, {shadows_static, shadows_dynamic, shadows_basic, shadows_disabled,
                                         shadows_static})},
      {.id = 3, .label = glare, .change = steps(config_bloom, 3),
       .value = text_of(config_bloom, {glare_disabled, glare_classic, glare_cinematic})},
      {.id = 4, .label = windowed, .change = steps(config_windowed, 2, windowed_changed),
       .value = text_of(config_windowed, {off, on})},
      {.id = 5, .label = font, .change = steps(config_font, 2),
       .value = text_of(config_font, {classic, simplified, classic})},
      {.id = 6, .label = game_speed, .change = steps(config_gamespeed, 35, game_set_framerate),
       .value = [whole] { return whole(clock_time::frames_per_second()); }},
      back_row(7),
  });
}

// The sound.

namespace {

// One row of the sound page. The gain refers to the preference itself, so a write through it
// changes the preference. That works on a const Volume too, since const doesn't reach through a
// reference.
struct Volume {
  text::menu::Id label;
  double& gain;
  std::vector<Bus> buses;
  Sound sample;
};

// This order is that of the rows and of the bars that draw_state() puts beside them. Music drives
// two buses from one gain.
const Volume volumes[] = {
    {text::menu::sound_volume, config_sound, {Bus::sound}, "snd_menu_copy"},
    {text::menu::music_volume, config_music, {Bus::music1, Bus::music2}, "snd_null"},  // the music itself is heard
    {text::menu::voice_volume, config_voice, {Bus::voice}, "snd_menu_voice"},
};

}  // namespace

LegacyMenuStateOptionsSound::LegacyMenuStateOptionsSound(MenuHostObject& host) : PreferencesPage(host) {
  std::vector<MenuRow> rows;
  // Refers to an element of a static table, so the callbacks below can keep the reference after
  // the constructor has ended.
  for (const Volume& volume : volumes) {
    const auto set = [this, &volume](double gain) {
      // Keeps the gain within 0 and 1: a step up from 0.95 gives 1, not 1.05.
      volume.gain = std::clamp(gain, 0.0, 1.0);
      for (const Bus bus : volume.buses) sound::set_bus_gain(bus, volume.gain);
      // Comes after the gain is set, so that the sample lets the player hear the new volume.
      sound_play(volume.sample);
    };
    // Ids count the rows already there: 0, 1 and 2, then 3 for the way back. Confirm jumps to an
    // extreme, from 0.5 or less to 1 and from more than that to 0; left and right move by a tenth.
    rows.push_back({.id = static_cast<int>(rows.size()), .label = volume.label,
                    .execute = [set, &volume] { set(volume.gain <= 0.5 ? 1 : 0); },
                    .change = [set, &volume](int direction) { set(volume.gain + direction * 0.1); }});
  }
  rows.push_back(back_row(static_cast<int>(rows.size())));
  set_options(std::move(rows));
}

void LegacyMenuStateOptionsSound::draw_state(double x, double y) {
  PreferencesPage::draw_state(x, y);
  for (const Volume& volume : volumes) {
    // Tenths don't add up exactly in floating point, so the frame is rounded: a gain just below
    // 0.7 still gives 7. The range of the gain gives frames 0 to 10.
    draw::sprite("spr_gameVolume", std::round(10 * volume.gain), x + 96, y);
    // Moves on by one row, in step with the labels that the base class draws.
    y += gap;
  }
}
