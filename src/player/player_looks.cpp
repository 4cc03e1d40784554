#include <algorithm>
#include <cmath>
#include <cstdint>
#include <string>
#include <utility>

#include "core/achievements.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "entities/assets/asset_path.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/personal_hell.h"
#include "player/facing.h"
#include "player/globals_character.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/sprites.h"

namespace {

constexpr int cell = 32;

// Where things stand on a character's sheet.
constexpr int row_of_facing[] = {2, 3, 1, 0};
constexpr int walk_columns[] = {0, 1, 2, 1};
constexpr int panic_columns[] = {3, 4, 5, 6};
constexpr int panic_row = 3, dance_row = 4, dance_frames = 8;
constexpr int first_death_column = 3, death_frames = 7;
constexpr int toxin_death_row = 0, health_death_row = 1, sanity_death_row = 2;

// Frame counters are written by maps, too.
int frame_within(double counter, int frames) {
  return std::clamp(static_cast<int>(std::floor(counter)), 0, frames - 1);
}

// A file as it was written last.
struct Sheet {
  std::string path;
  std::int64_t size = -1, written = 0;
  friend bool operator==(const Sheet&, const Sheet&) = default;
};
Sheet unreadable_sheet;  // to try it in every frame could take seconds each time

}  // namespace

bool PlayerObject::player_set_character() {
  const auto forget_picture = [this] {
    sprites::free(e_temp_sprite);
    e_temp_sprite = {};
  };
  if (e_sprite.empty() || choose_preset_character(e_sprite)) {
    forget_picture();
    return true;
  }
  const bool is_current = sprites::exists(e_temp_sprite) && e_temp_sprite_name == e_sprite;
  if (e_sprite == "!Invisible") {
    if (is_current) return false;
    forget_picture();
    e_temp_sprite = sprites::copy("spr_null");
    e_temp_sprite_name = e_sprite;
    return false;
  }
  if (is_current && e_temp_asset_folder == e_assets_folder) return false;
  forget_picture();
  const std::string path = get_file_dir_of_asset("sprites", e_assets_folder, e_sprite, "png");
  Sheet sheet{path, files::size(path), files::changed_at(path)};
  if (sheet == unreadable_sheet) return true;
  e_temp_sprite = sprites::load(path);
  if (!e_temp_sprite) unreadable_sheet = std::move(sheet);
  e_temp_sprite_name = e_sprite;
  e_temp_asset_folder = e_assets_folder;
  return !e_temp_sprite;  // put together from parts until there is such a picture
}

void PlayerObject::reappear() {
  e_sprite = e_term_sprite;
  sprites::free(e_temp_sprite);
  e_temp_sprite = {};
}

void PlayerObject::dress() {
  if (global::gamemode_arcade || global::gamemode_custommap) return;
  for (std::string* look : {&e_sprite, &e_term_sprite})
    if (look->empty()) *look = "!Zoz";
}

bool PlayerObject::draws_from_picture() const { return sprites::exists(e_temp_sprite); }

CharacterLook PlayerObject::look() const {
  const bool custom = e_sprite.empty() || global::presetplayer_name.empty();
  return custom ? custom_character_look() : preset_character_look();
}

CharacterMarks PlayerObject::marks() const {
  return {.maniac = global::player_maniac_state,
          .personal_hell = in_personal_hell(),
          .wounds = std::clamp(wounds_state, 0, 3)};
}

void PlayerObject::draw_custom_character(const SheetPlace& place) const {
  const CharacterMarks left = marks();
  draw_character(custom_character_look(), &left, place);
}

void PlayerObject::draw_preset_character(const SheetPlace& place) const {
  const CharacterMarks left = marks();
  draw_character(preset_character_look(), &left, place);
}

// The cell that shows what it does; none while it has no body.
std::optional<SheetPlace> PlayerObject::current_cell() const {
  const int facing = known_facing(sprite);
  const auto at = [&](int column, int row) {
    return SheetPlace{.back_view = facing == faces_back, .part = {1.0 * column * cell, 1.0 * row * cell, cell, cell}};
  };
  if (a_meter_is_empty()) {
    if (telefraged) return std::nullopt;
    const int row = global::player_health <= 0   ? health_death_row
                    : global::player_toxins <= 0 ? toxin_death_row
                                                 : sanity_death_row;
    return at(first_death_column + frame_within(image_indexx, death_frames), row);
  }
  if (global::player_infected) return at(panic_columns[frame_within(image_indexx, 4)], panic_row);
  if (dance) {
    SheetPlace place = at(frame_within(anim_dance, dance_frames), dance_row);
    if (!anim_dance_side) {
      place.x = cell;
      place.xscale = -1;
    }
    return place;
  }
  if (global::player_teleport) return std::nullopt;
  return at(spd > 0 ? walk_columns[frame_within(image_indexx, 4)] : 1, row_of_facing[facing]);
}

void PlayerObject::render_character() {
  if (!player_surface.exists()) player_surface = Surface(cell, cell);
  const Surface::Target target(player_surface);
  draw::clear(color::black, 0);
  const std::optional<SheetPlace> place = current_cell();
  if (!place) return;
  if (!draws_from_picture()) {
    const CharacterMarks left = marks();
    draw_character(look(), &left, *place);
    return;
  }
  // A map's picture may be smaller than the sheet.
  const draw::Part& part = place->part;
  if (part.left + cell <= sprites::width(e_temp_sprite) && part.top + cell <= sprites::height(e_temp_sprite))
    draw::sprite_part(e_temp_sprite, 0, part, place->x, place->y, {.xscale = place->xscale});
}

void PlayerObject::draw() {
  if (player_sigil_buff > 0 && player_sigil_buff_visible) {
    const double strength = std::min(player_sigil_buff, 1.0);
    draw::sprite("spr_sigil_buff_circle", 0, x, y + player_sigil_buff_y_offset,
                 {.xscale = strength, .yscale = strength, .alpha = strength});
  }

  if (player_sprite_set) e_player_male = look().gender == 0;
  if (!a_meter_is_empty() && !global::player_infected && dance) {
    anim_dance += 0.29 * frame_units();
    if (anim_dance >= dance_frames) {
      anim_dance = 0;
      anim_dance_side = !anim_dance_side;
    }
  }
  render_character();
  if (seat)
    draw::sprite("spr_PlayerSeat", known_facing(sprite), x, y);
  else
    player_surface.draw(x - cell / 2, y - cell / 2);

  if (scarf_enabled && !dance && !seat && !global::player_infected) {
    constexpr Sprite scarf[][2] = {{"spr_scarfRStay", "spr_scarfRWalk"},
                                   {"spr_scarfBStay", "spr_scarfBWalk"},
                                   {"spr_scarfLStay", "spr_scarfLWalk"},
                                   {"spr_scarfFStay", "spr_scarfFWalk"}};
    draw::sprite(scarf[known_facing(sprite)][spd > 0], image_indexx, x, y);
    grant_achievement("ACHIEVEMENT_SCARFY");
  }

  const std::optional<SheetPlace> place = current_cell();
  if (global::flashlight && place) {
    draw::set_blend(draw::Blend::add);
    draw::sprite_part("spr_light_player", 0, place->part, x - cell / 2 + place->x, y - cell / 2 + place->y,
                      {.xscale = place->xscale});
    draw::set_blend(draw::Blend::normal);
  }
  draw_charge();
  if (global::developer) draw::sprite("spr_collitionbox", 0, x, y, {.alpha = 0.5});
}

// Magic glows at the tip of the horn.
void PlayerObject::draw_charge() {
  const bool has_horn = !player_sprite_set || look().horn;
  if (!magic_is_charging || !has_horn || global::player_teleport || global::sequence_enabled) return;
  constexpr Color of_slot[] = {color::red, color::orange, color::lime, color::aqua};
  if (global::current_spell >= 0 && global::current_spell < 4) horn_color = of_slot[global::current_spell];
  constexpr Sprite glow[] = {"spr_CastMagicR", "spr_CastMagicB", "spr_CastMagicL", "spr_CastMagicF"};
  draw::sprite(glow[known_facing(sprite)], magic_charging_image, x, y, {.tint = horn_color, .alpha = 0.5});
}
