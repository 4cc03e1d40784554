#include "render/lightmap.h"

#include <algorithm>
#include <vector>

#include "core/preferences.h"
#include "entities/world/light_entity.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/light_kinds.h"
#include "render/light_shapes.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/levelflow/scripted_sequence_object.h"

namespace {

double flashlight_alpha() { return global::flashlight_flick > 0 ? chance::real(1) : 1; }

// A scene of the crystal cave takes the flashlight away.
bool crystal_blackout() {
  if (room::current() != Room("rm_level_crystal") || global::gamemode_arcade) return false;
  ScriptedSequenceObject* director = first<ScriptedSequenceObject>();
  if (!director) return false;
  const double stage = (*director)[crystal_scene::stage].number();
  return stage >= crystal_scene::blackout_begins && stage < crystal_scene::blackout_ends;
}

draw::Corner tremble() {
  if (a_meter_is_empty() || !hands_tremble()) return {0, 0};
  return {double(chance::whole(-2, 2)), double(chance::whole(-2, 2))};
}

void light_of_the_player(const PlayerObject& player, const RoomLayer& layer, bool flashlight, draw::Corner shake) {
  if (flashlight && global::config_flashlight) {
    double angle = player.direction;
    const CursorObject* cursor = first<CursorObject>();
    if (player.is_flashlight_free && cursor)
      angle = direction_to(player.x, player.y, cursor->x + shake.x, cursor->y + shake.y);
    layer.sprite("spr_light_flashlight", 1, player.x, player.y,
                 {.xscale = 0.75, .yscale = 0.75, .angle = angle, .alpha = flashlight_alpha()});
  }
  if (global::rune_vision) {
    point_light(layer, player.x, player.y, 3.75, vision_blue, player.vision_alpha_a);
    point_light(layer, player.x, player.y, 3.75, color::white, player.vision_alpha_b);
  }
  if (player.horn_light_on && !a_meter_is_empty())
    point_light(layer, player.horn_y, player.horn_x, 0.0375, player.horn_color, chance::real(0.8, 1));
  if (player.player_sigil_buff > 0 && player.player_sigil_buff_visible) {
    const double buff = std::min<double>(player.player_sigil_buff, 1);
    point_light(layer, player.x, player.y + player.player_sigil_buff_y_offset, 0.125 * 0.75 * buff, color::red, buff);
  }
}

void light_at_the_cursor(const CursorObject& cursor, const RoomLayer& layer, draw::Corner shake) {
  const double alpha = flashlight_alpha();
  point_light(layer, cursor.x + shake.x, cursor.y + shake.y, 0.375, color::white, alpha);
  if (const PlayerObject* player = first<PlayerObject>())
    point_light(layer, player->x, player->y, 0.1875, color::white, alpha / 4);
}

}  // namespace

void light_set_lightmap(double xview, double yview) {
  const RoomLayer layer{xview, yview};
  const bool flashlight = global::flashlight && !crystal_blackout();
  const draw::Corner shake = tremble();
  for (const PlayerObject& player : all<PlayerObject>()) light_of_the_player(player, layer, flashlight, shake);
  if (flashlight && !global::config_flashlight)
    for (const CursorObject& cursor : all<CursorObject>()) light_at_the_cursor(cursor, layer, shake);
  for (LightEntity& light : all<LightEntity>()) light.draw_light(light.x - xview, light.y - yview);

  for (const LightKind& kind : light_kinds())
    for_each_of_kind(kind.kind, [&](const Instance& instance) {
      if (!kind.shines(instance)) return;
      for (const Pool& pool : kind.pools) {
        const draw::Corner at = pool.place.value_or(kind.place).of(instance);
        point_light(layer, at.x, at.y, pool.size.of(instance), pool.tint.value_or(kind.tint).of(instance),
                    pool.alpha.of(instance));
      }
      if (kind.shape) kind.shape(instance, layer);
    });
}
