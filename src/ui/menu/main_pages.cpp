/*
 * Holds the pages a player passes from the title to a running game. The welcome page leads to the
 * main one, whose rows open further pages or quit. The difficulty and arcade pages end in a start:
 * they set the global mode flags, log an event and raise game_started on the MenuObject they refer
 * to. The fade and the change of room are left to its draw(), so the flags must hold until then.
 */
#include "ui/menu/main_pages.h"

#include "core/fonts.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "custommap/workshop/workshop_button_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/draw.h"
#include "runtime/program.h"
#include "ui/menu_object.h"
#include "ui/rich_text.h"

void LegacyMenuStateWelcome::execute_menu_option() {
  LegacyMenuState::execute_menu_option();
  open(MenuPage::main);
}

void LegacyMenuStateWelcome::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::center);
  constexpr Sprite button = "spr_touch_button_ok";
  constexpr TextIcon icons[] = {{"<ENTER>,", button}, {"<ENTER>", button}, {"<ENTRÉE>", button}};
  draw_text_rich_sprite(global::camera_x + 160, global::camera_y + 192,
                        text::menu_text[global::config_language][text::menu::press_enter], icons,
                        {.spacing = -25, .tint = color::red, .y_offset = 5});
  draw::set_align(draw::Horizontal::left);
  draw::set_color(color::white);
}

LegacyMenuStateMain::LegacyMenuStateMain(MenuHostObject& host) : LegacyMenuState(host) {
  using enum text::menu::Id;
  set_options({
      {.id = 0, .label = arcade, .execute = [this] { open(MenuPage::arcade); }},
      {.id = 1, .label = new_game, .execute = [this] { open(MenuPage::difficulty); }},
      {.id = 2, .label = load_game, .execute = [this] { open(MenuPage::load); }},
      {.id = 3, .label = options, .execute = [this] { open(MenuPage::options); }},
      {.id = 4, .label = quit, .execute = [] {
         sound::stop_all();
         program::end();
       }},
  });
  // Highlights the new game at first, not the arcade in row 0.
  option_index = 1;
}

namespace {

// Also the first number that is no difficulty: rows 0 to 4 are stored as the difficulty itself, so
// one more difficulty would have to push this up.
constexpr int row_back = 5;  // below the five difficulties

void draw_difficulty_card(double x, double y, int difficulty) {
  using enum text::menu::Id;
  // Indexed by difficulty, in the order of the page's rows. The back row, 5, would read past the
  // end, so the caller has to filter it out.
  static constexpr int descriptions[] = {about_chicken, about_easy, about_normal, about_hard, about_nightmare};
  const draw::Keep keep;
  draw::pane(x - 4, y + 16, x + 132, y + 152, color::black, 0.65);
  draw::sprite("spr_difficultyNew", difficulty, x, y + 20);
  draw::set_font(global::font_mini);
  draw::set_color(color::aqua);
  draw::set_align(draw::Horizontal::center);
  draw::text(x + 64, y + 92, text::menu_text[global::config_language][descriptions[difficulty]],
             {.line_distance = 8, .wrap_width = 128});
}

}  // namespace

LegacyMenuStateDifficulty::LegacyMenuStateDifficulty(MenuObject& menu) : LegacyMenuState(menu), menu_(menu) {
  using enum text::menu::Id;
  set_options({{0, chicken}, {1, easy}, {2, normal}, {3, hard}, {4, nightmare}, {row_back, back}});
  option_index = 1;
}

void LegacyMenuStateDifficulty::switch_menu_option(int direction) {
  // The page is still updated during the fade, so it refuses moves itself and doesn't rely on
  // MenuObject::answer() to drop the presses.
  if (!menu_.game_started) LegacyMenuState::switch_menu_option(direction);
}

void LegacyMenuStateDifficulty::handle_back_action() {
  if (!menu_.game_started) LegacyMenuState::handle_back_action();
}

void LegacyMenuStateDifficulty::execute_menu_option() {
  // A second start during the fade would play the sound and log the event twice.
  if (menu_.game_started) return;
  if (option_index == row_back) {
    handle_back_action();
    return;
  }
  // The row number is the difficulty: row 3, hard, stores 3.
  global::difficulty = option_index;
  // Flags left from an arcade run or a custom map must go, because MenuObject::start_game() reads
  // them: either would force difficulty 2, and the custom one would also choose the custom map's
  // room.
  global::gamemode_custommap = false;
  global::gamemode_arcade = false;
  sound_play("sound_FX_lowboom");
  global::game_events_log->push_back("new_game_started");
  menu_.game_started = true;
}

void LegacyMenuStateDifficulty::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  if (option_index != row_back) draw_difficulty_card(global::camera_x + 152, global::camera_y + 16, option_index);
}

LegacyMenuStateArcade::LegacyMenuStateArcade(MenuObject& menu) : LegacyMenuState(menu), menu_(menu) {}

// Rows are laid out on entry and not in the constructor, since the columns of the values depend on
// the language, which the options can change between two visits.
void LegacyMenuStateArcade::enter_state() {
  using namespace global;
  // Labels differ in length from language to language.
  const int shown = config_language;
  const bool long_label = shown == language::russian || shown == language::french || shown == language::belarusian;
  const double random_run_x = shown == language::english ? 96 : 144;
  // French gives 192, Spanish 176, English 144.
  const double lanterns_x = long_label ? 192 : shown == language::spanish ? 176 : 144;
  using enum text::menu::Id;
  set_options({
      {.id = 0, .label = default_run, .execute = [this] { start_run(); }},
      {.id = 1, .label = custom_levels, .execute = [this] { open(MenuPage::custom_map_list); }},
      {.id = 2, .label = random_run, .change = steps(gamemode_randomrun, 2),
       .value = text_of(gamemode_randomrun, {off, on}), .value_x = random_run_x},
      {.id = 3, .label = lanterns_invasion, .change = steps(gamemode_lanterns, 2),
       .value = text_of(gamemode_lanterns, {off, on}), .value_x = lanterns_x},
      {.id = 4, .label = customize_character, .execute = [this] { open(MenuPage::custom_character); }},
      {.id = 5, .label = statistics, .execute = [this] { open(MenuPage::statistics); }},
      back_row(6),
  });
  // The button is an instance of its own and not a row, so exit_state() has to destroy it or it
  // would outlive the page.
  workshop_button_ = create<WorkshopButtonObject>(160, 206, menu_.depth - 1);
}

void LegacyMenuStateArcade::exit_state() {
  // The reference can yield null, for instance when the button is already gone.
  if (Instance* button = workshop_button_.instance()) button->destroy();
}

// Sets no difficulty: start_game() makes it 2 for the arcade. It also leaves the random run as the
// player switched it here.
void LegacyMenuStateArcade::start_run() {
  global::gamemode_arcade = true;
  global::gamemode_custommap = false;
  global::sequence_enabled = false;
  sound_play("sound_FX_lowboom");
  global::game_events_log->push_back("default_run_started");
  menu_.game_started = true;
}
