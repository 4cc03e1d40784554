#include "level/level_map.h"

#include <array>
#include <cmath>
#include <optional>
#include <string>

#include "core/custom_maps.h"
#include "core/globals_game.h"
#include "core/screens.h"
#include "custommap/globals_custommap.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/spawn_score.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"
#include "world/ways/map_pointer_zone_object.h"

using namespace global;

namespace {

constexpr double price = 13;  // in health
constexpr double paper_width = 320, paper_height = 240;

// The page on which this level is drawn, as its plan says.
std::optional<int> story_page() {
  const Value* page = room::properties().find("map_page");
  return page ? std::optional(page->whole()) : std::nullopt;
}

// Where the player stands, as far as a zone of the level knows its place on the paper.
void draw_pointer() {
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  for (const MapPointerZoneObject& zone : all<MapPointerZoneObject>()) {
    if (!zone.collied) continue;
    draw::sprite("spr_dev_waypoint", 0, lerp(zone.x1, zone.x2, (player->x - zone.x) / zone.image_xscale),
                 lerp(zone.y1, zone.y2, (player->y - zone.y) / zone.image_yscale));
    if (developer) draw::rectangle(zone.x1, zone.y1, zone.x2, zone.y2, true);
    return;
  }
}

void draw_paper() { draw::sprite("spr_map_background", 0, 0, 0); }

void draw_story_page(int page) {
  draw_paper();
  draw::sprite("spr_map_levels", page, 0, 0);
  constexpr Sprite layers[] = {"spr_map_zones_steel", "spr_map_zones_brass", "spr_map_zones_copper",
                               "spr_map_zones_secrets"};
  const int revealed = static_cast<int>(clamped(inventory_map_score, 0, std::size(layers)));
  const draw::Keep keep;
  draw::set_blend(draw::Blend::multiply);
  for (int i = 0; i < revealed; ++i) draw::sprite("spr_map_wounds", i, 0, 0);
  draw::set_blend(draw::Factor::destination_color, draw::Factor::destination_alpha);  // it lights the paper up
  for (int i = 0; i < revealed; ++i) draw::sprite(layers[i], page, 0, 0);
}

}  // namespace

bool map_lies_open() {
  const ControllerObject* level = first<ControllerObject>();
  return level && level->map.enabled;
}

void LevelMap::start() {
  if (!gamemode_arcade || !gamemode_custommap) return;
  const std::string folder = custommap_folder + custommap_get_name(custommap_name) + "/map/";
  for (const std::string& file : files::list(folder, "*.png")) {
    sprite_custom.push_back(sprites::load(folder + file));
    debug::log("Asset loaded: " + folder + file + ". Asset ID: " + std::to_string(sprite_custom.back().key()));
  }
  sacrifices = static_cast<int>(sprite_custom.size()) - 1;
}

void LevelMap::clear() {
  for (const Sprite page : sprite_custom) sprites::free(page);
  sprite_custom.clear();
}

void LevelMap::toggle() {
  if (sequence_enabled || game_freeze) return;
  const bool free_to_read = inventory_map && player_alive() && !player_infected;
  const bool has_pages = gamemode_custommap ? enabled || !sprite_custom.empty() : story_page().has_value();
  if (!free_to_read || !has_pages) {
    sound::play("snd_item_map_error");
    return;
  }
  enabled = !enabled;
  sound::play(enabled ? Sound("snd_item_map_open") : "snd_item_map_close");
}

bool LevelMap::can_sacrifice() const {
  return enabled && player_health > price && inventory_map_score < sacrifices;
}

void LevelMap::do_sacrifice() {
  if (!can_sacrifice()) return;
  camera_damage(price);
  pain_start = true;
  player_health -= price;
  ++inventory_map_score;
  if (const ControllerObject* level = first<ControllerObject>()) spawn_score(*level, 150);
  constexpr Sound blood[] = {"sound_playerSacrificeBlood1", "sound_playerSacrificeBlood2",
                             "sound_playerSacrificeBlood3"};
  sound::play("sound_playerSacrifice");
  sound::play(chance::choose(blood));
}

void LevelMap::progress() {
  const bool reads = hears_presses(Screen::level);
  if (reads && keyboard::pressed(key::tab)) toggle();
  if (!enabled) return;
  if (can_sacrifice()) {
    for (ControllerObject& level : all<ControllerObject>()) level.hints.hint_sacrifice = true;
    if (reads && keyboard::pressed('X')) do_sacrifice();
  }
  if (reads && keyboard::pressed(key::escape)) toggle();
  if (enabled && sequence_enabled) {
    enabled = false;
    sound::play("snd_item_map_close");
  }
  if (!player_alive() || player_infected) enabled = false;
}

// A picture that can't be read leaves the paper empty.
void LevelMap::draw_custom_page() const {
  if (inventory_map_score < 0 || inventory_map_score >= static_cast<int>(sprite_custom.size())) return;
  const Sprite page = sprite_custom[inventory_map_score];
  if (sprites::exists(page))
    draw::sprite_stretched(page, 0, 0, 0, paper_width, paper_height);
  else
    draw_paper();
}

void LevelMap::draw() {
  if (!enabled) return;
  const std::optional<int> page = story_page();
  if (!gamemode_custommap && !page) {
    enabled = false;
    return;
  }
  const Surface paper(paper_width, paper_height);
  {
    const Surface::Target target(paper);
    draw::clear(color::black, 0);
    if (!gamemode_custommap)
      draw_story_page(*page);
    else
      draw_custom_page();
    draw_pointer();
  }
  // It is held upright, however the view shakes or turns.
  const double corner = std::hypot(view::width, view::height) / 2;
  const double direction = direction_to(0, 0, -view::width, -view::height) - view::angle;
  paper.draw(view::x + view::width / 2 + offset_x(corner, direction),
             view::y + view::height / 2 + offset_y(corner, direction),
             {.xscale = view::width / paper_width, .yscale = view::height / paper_height, .angle = -view::angle});
}
