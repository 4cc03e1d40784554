#include "ui/death_screen_object.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/level_music.h"
#include "core/line_breaks.h"
#include "core/preferences.h"
#include "core/saved_games.h"
#include "core/screens.h"
#include "custommap/custommap.h"
#include "entities/assets/asset_path.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "player/character_look.h"
#include "player/globals_character.h"
#include "player/globals_player.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"
#include "text/messages.h"
#include "text/statistics.h"
#include "ui/screens/death_animation.h"

namespace {

const ScreenShown death(Screen::death, exists<DeathScreenObject>, rows_of<DeathScreenObject>);

// What global::death_cinematic may say beside the common ones.
constexpr int by_lantern = 4, by_mimic = 8;

const death_animation::Row& pictures_of(int cinematic) {
  switch (cinematic) {
    case 1: return death_animation::horror;
    case 2: return death_animation::nightmare;
    case 3: return death_animation::slime;
    case 5: return death_animation::impendent;
    default: return death_animation::common;
  }
}

// Each picture has its own.
constexpr Sound sounds[] = {"snd_deathcam01", "snd_deathcam02", "snd_deathcam03", "snd_deathcam04", "snd_deathcam05",
                            "snd_deathcam06", "snd_deathcam07", "snd_deathcam08", "snd_deathcam09", "snd_deathcam10",
                            "snd_deathcam11", "snd_deathcam12", "snd_deathcam13", "snd_deathcam14", "snd_deathcam15",
                            "snd_deathcam16", "snd_deathcam17", "snd_deathcam18"};

// Covers the view with the sprite, each cell at a frame of its own.
template <class Look>
void tile_view(Sprite sprite, int first_frame, int last_frame, double cell, Look look) {
  for (double y = 0; y < global::camera_y + 240; y += cell)
    for (double x = 0; x < global::camera_x + 320; x += cell)
      draw::sprite(sprite, chance::whole(first_frame, last_frame), x, y, look());
}

void tile_with_noise(int first_frame, int last_frame) {
  tile_view("spr_deathBG", first_frame, last_frame, 16, [] { return draw::Look{}; });
}

void fill(double x, double y, double width, double height, Color color, double alpha = 1) {
  draw::pane(x, y, x + width - 1, y + height - 1, color, alpha);
}

void write(double x, double y, std::string_view text, Color color) {
  draw::set_color(color);
  draw::text(global::camera_x + x, global::camera_y + y, with_line_breaks(text));
}

std::string_view message(text::notice::Id id) { return text::extra_misc[global::config_language][id]; }

// Moves a frame on and back to the first once it has passed the last.
double advance(double& frame, double speed, double last) {
  frame += speed * frame_units();
  if (frame > last) frame = 0;
  return frame;
}

// Where the dead lie, left of the rows.
constexpr double ground_x = 62, ground_y = 178;

}  // namespace

void DeathScreenObject::created() {
  game_music_stop();
  const std::string& played = global::global_player_sprite;
  if (!played.empty() && !played.starts_with('!'))
    sheet_ = sprites::load(get_file_dir_of_asset("sprites", global::global_player_assets_folder, played, "png"));
}

void DeathScreenObject::clean_up() { sprites::free(sheet_); }

void DeathScreenObject::room_end() { sound::stop("music_deathScreen"); }

void DeathScreenObject::step() {
  if (!sound::playing("music_deathScreen")) sound::play("music_deathScreen", {.loop = true});
  save_exists_ = !global::game_last_save_file.empty() && files::exists(global::game_last_save_file);
  if (keyboard::pressed('E')) skip();
}

void DeathScreenObject::skip() {
  if (screenTimer < death_animation::length) screenTimer = death_animation::length;
}

void DeathScreenObject::switch_menu_option(int direction) {
  if (screenTimer < death_animation::length) return;
  sound::play("snd_menu_switch");
  deathMenu = (deathMenu + direction + 2) % 2;
}

void DeathScreenObject::execute_menu_option() {
  if (screenTimer >= death_animation::length) {
    if (deathMenu == 0)
      continue_game();
    else
      go_to_main_menu();
  }
  skip();
}

void DeathScreenObject::continue_game() {
  if (save_exists_) {
    sound::play("snd_menu_select");
    game_nload(global::game_last_save_file);
  } else if (global::gamemode_custommap) {
    restart_custommap();
  } else {
    sound::play("snd_menu_error");
  }
}

void DeathScreenObject::go_to_main_menu() {
  sound::play("snd_menu_select");
  sound::stop("snd_deathcamln");
  suppress_room_goto("rm_menu_main");
}

void DeathScreenObject::draw() {
  const draw::Keep keep;
  beat_ = clock_time::sixtieths() > 0;
  deathAnimationIsPlaying = screenTimer < death_animation::length;
  if (deathAnimationIsPlaying)
    draw_animation();
  else
    draw_menu();
  draw::set_alpha(1);
  tile_with_noise(5, 9);
}

void DeathScreenObject::draw_animation() {
  const int column = std::max(0, whole_of(screenTimer));
  if (global::death_cinematic != by_lantern) tile_with_noise(0, 4);
  if (global::death_cinematic == by_lantern) {
    draw_lantern(column);
  } else if (global::death_cinematic == by_mimic) {
    draw_mimic();
  } else {
    const int picture = pictures_of(global::death_cinematic)[column];
    draw::sprite("spr_DeathScreen_Common", picture, death_animation::x[column], death_animation::y[column]);
    if (beat_) sound::play(sounds[picture]);
  }
  screenTimer += 0.5 * frame_units();
}

void DeathScreenObject::draw_lantern(int column) {
  fill(0, 0, 480, 272, column < 54 ? color::white : color::black);
  draw::sprite("spr_DeathScreen_Lantern", death_animation::lantern[column], death_animation::x[column],
               death_animation::y[column]);
  if (!lantern_was_heard_) sound::play("snd_deathcamln");
  lantern_was_heard_ = true;
  if (screenTimer > 35 && lantern_veil_ < 1) lantern_veil_ += 0.035 * frame_units();
  fill(0, 0, room::width(), room::height(), color::white, lantern_veil_);
}

void DeathScreenObject::draw_mimic() {
  constexpr Sprite mouth = "spr_sequence_MimicOpen", face = "spr_DeathScreen_Mimic";
  const int last_mouth = sprites::frames(mouth) - 1;
  fill(0, 0, 320, 240, color::black);
  if (beat_ && screenTimer < 45)
    sound::play(sounds[screenTimer < 15 ? 17 : screenTimer < 25 ? 15 : screenTimer < 35 ? 13 : 16]);
  tile_view(mouth, 0, last_mouth, 32, [] {
    return draw::Look{.tint = color::red, .alpha = static_cast<double>(chance::whole(0, 1))};
  });
  if (chance::one_in(17)) {
    tile_view(mouth, 0, last_mouth, 32, [] {
      return draw::Look{.xscale = 6, .yscale = 6, .tint = color::gray, .alpha = static_cast<double>(chance::whole(0, 1))};
    });
  }
  flash_timer_ -= frame_units();
  if (flash_timer_ <= 0) {
    fill(global::camera_x - 80, global::camera_y - 16, 480, 272, color::white);
    flash_timer_ = 30;
  }
  if (screenTimer <= 33) return;
  mimic_frame_ = std::min(mimic_frame_ + 0.5 * frame_units(), sprites::frames(face) - 1.0);
  draw::sprite(face, mimic_frame_, global::camera_x, global::camera_y, {.xscale = 2, .yscale = 2});
}

void DeathScreenObject::draw_menu() {
  lantern_veil_ = 0;
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::left);
  draw_background();
  draw_rows();
}

void DeathScreenObject::draw_background() {
  const double left = global::camera_x, top = global::camera_y;
  const bool moves = !global::gamemode_arcade;
  if (global::death_cinematic == by_lantern) {
    draw_lantern_background();
  } else if (global::death_cinematic == by_mimic) {
    draw::sprite("spr_DeathBackground_PsyA", 0, left, top);
    draw_the_dead(Fate::wounds);
  } else if (global::death_type == 1) {
    draw::sprite("spr_DeathBackground_PsyA", 0, left, top);
    draw_the_dead(Fate::fear);
    if (!moves) return;
    draw::sprite("spr_DeathBackground_PsyB", advance(background_frame_, 0.1, 20), left, top);
    draw_last_thoughts();
  } else if (global::death_type == 2) {
    if (moves)
      draw::sprite("spr_DeathBackground_Toxic", advance(background_frame_, 0.05, 2), left, top);
    else
      draw::sprite("spr_DeathBackground_ToxicArcade", 0, left, top);
    draw_the_dead(Fate::toxins);
  } else {
    draw::sprite("spr_DeathBackground_PhysA", 0, left, top);
    draw_the_dead(Fate::wounds);
    if (moves) draw::sprite("spr_DeathBackground_PhysB", advance(background_frame_, 0.2, 13), left, top);
  }
}

void DeathScreenObject::draw_lantern_background() {
  fill(global::camera_x, global::camera_y, 320, 240, color::black);
  if (beat_ && chance::one_in(101)) lantern_flickers_ = true;
  if (lantern_flickers_) lantern_flickers_ = advance(lantern_frame_, 0.2, 5) > 0;
  draw::sprite("spr_DeathBackground_Lantern", lantern_frame_, global::camera_x, global::camera_y, {.alpha = 0.5});
}

void DeathScreenObject::draw_last_thoughts() {
  struct Thought {
    double from, until;
    text::notice::Id message;
  };
  using enum text::notice::Id;
  constexpr Thought thoughts[] = {{30, 120, who_are_you}, {120, 210, darkness_fills_you},
                                  {210, 300, not_suffered_enough}, {390, 480, who_are_you}};
  if (thoughts_timer_ < 500) thoughts_timer_ += frame_units();
  for (const Thought& thought : thoughts) {
    if (thoughts_timer_ <= thought.from || thoughts_timer_ >= thought.until) continue;
    draw::set_alpha(chance::real(1));
    const std::string text = with_line_breaks(message(thought.message));
    write(std::min(128.0, 319 - draw::text_width(text)), 112, text, color::red);  // long lines end inside the screen
    draw::set_alpha(1);
  }
}

// Whoever was played last: the heroine, or any other as they lay when they had fallen.
void DeathScreenObject::draw_the_dead(Fate fate) const {
  const double x = global::camera_x + ground_x, y = global::camera_y + ground_y;
  const std::string& played = global::global_player_sprite;
  if (played == "!Zoz") {
    draw::sprite("spr_DeathBackground_Zoz", static_cast<int>(fate), x, y);
    return;
  }
  if (played == "!Invisible") return;
  constexpr double cell = 32, last_of_the_fall = 9, size = 2;
  const double row = fate == Fate::toxins ? 0 : fate == Fate::wounds ? 1 : 2;
  const draw::Part fallen{last_of_the_fall * cell, row * cell, cell, cell};
  const double left = x - size * cell / 2, top = y + 6 - size * cell;
  if (sheet_) {
    draw::sprite_part(sheet_, 0, fallen, left, top, {.xscale = size, .yscale = size});
    return;
  }
  const CharacterMarks marks{.wounds = fate == Fate::wounds};
  const bool custom = played.empty() || global::presetplayer_name.empty();
  draw_character(custom ? custom_character_look() : preset_character_look(), &marks,
                 {.part = fallen, .x = left, .y = top, .xscale = size, .yscale = size});
}

void DeathScreenObject::draw_rows() {
  double y = 152;
  draw::set_alpha(chance::real(0.75, 1));
  if (global::gamemode_arcade) {
    write(128, y, text::stats[global::config_language][text::figure::score], color::dark_gray);
    write(192, y, text_of(std::floor(global::arcade_score)), color::blue);
    y -= 16;
  }
  write(128, y, message(text::notice::game_over), color::dark_gray);
  draw::set_alpha(1);

  const bool restarts = !save_exists_ && global::gamemode_custommap;
  const bool possible = save_exists_ || restarts;
  const bool first_chosen = deathMenu == 0;
  write(128, 168, message(restarts ? text::notice::restart : text::notice::load_latest_save),
        possible ? (first_chosen ? color::red : color::aqua) : (first_chosen ? color::gray : color::dark_gray));
  write(128, 184, message(text::notice::exit_to_menu), first_chosen ? color::aqua : color::red);
}
