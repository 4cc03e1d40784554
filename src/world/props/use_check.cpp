#include "world/props/use_check.h"

#include "core/globals_game.h"
#include "level/globals_level.h"
#include "level/use_marker.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "world/walls/walls.h"

bool used_by_player(const Instance& thing, double distance, int marker) {
  const PlayerObject* player = first<PlayerObject>();
  if (!player || collision::gap(thing, *player) >= distance) return false;
  if (collision::line<SolidwallObject>(thing.x, thing.y, player->x, player->y, collision::Shape::precise, &thing))
    return false;
  if (global::interaction && !global::sequence_enabled) return true;
  show_use_marker(thing, marker);
  return false;
}

bool used_through_walls(const Instance& thing, double distance, int marker) {
  const PlayerObject* player = first<PlayerObject>();
  if (!player || collision::gap(thing, *player) >= distance) return false;
  show_use_marker(thing, marker);
  return global::interaction;
}
