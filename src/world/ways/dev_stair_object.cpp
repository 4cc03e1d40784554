#include "world/ways/dev_stair_object.h"

#include <algorithm>

#include "console/globals_cheats.h"
#include "core/globals_game.h"
#include "enemies/enemy_base_object.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

namespace {

constexpr double ahead = 6;

bool is_blocked(const PlayerObject& player) {
  const double x = player.x + offset_x(ahead, player.direction), y = player.y + offset_y(ahead, player.direction);
  return collision::at<SolidwallObject>(player, x, y) || collision::at<LegacyHalfwallObject>(player, x, y) ||
         !collision::at<CheckboxObject>(player, x, y);
}

}  // namespace

void StairBand::help(PlayerObject& player) const {
  if (global::player_teleport || global::cheat_noclip || global::game_freeze || player.spd <= 0) return;
  for (int way = 1; is_blocked(player);) {
    const bool meets_somebody = collision::at<EnemyBaseObject>(player, player.x, player.y);
    player.y += way;
    if (!meets_somebody && slide(player, way)) continue;
    if (way < 0) return;
    way = -1;
  }
}

void DevStairObject::touch_player(Instance& other) {
  auto& player = static_cast<PlayerObject&>(other);
  if (player.manual_control) help(player);
}

bool DevStairObject::slide(PlayerObject& player, int way) const {
  player.y += way;
  player.yy += way;
  return way > 0 ? player.y < std::min(y + sprite_height(), room::height()) : player.y > std::max(y(), 0.0);
}

void DevStairSideObject::touch_player(Instance& other) { help(static_cast<PlayerObject&>(other)); }

bool DevStairSideObject::slide(PlayerObject& player, int way) const {
  player.x += way;
  return way > 0 ? player.x <= std::min(x + sprite_width(), room::width()) : player.x >= std::max(x(), 0.0);
}

void StairBand::draw() {
  if (!global::developer) return;
  draw::self(*this);
  const PlayerObject* player = first<PlayerObject>();
  if (!player || !collision::touches(*this, *player)) return;
  const double x = player->x, y = player->y;
  const EnemyBaseObject* other = nearest<EnemyBaseObject>(x, y);
  if (!other || distance_between(x, y, other->x, other->y) > 32) {
    draw::sprite("spr_collitionbox", 0, x, y);
    draw::line(x, y, x + offset_x(ahead, player->direction), y + offset_y(ahead, player->direction));
  } else {
    draw::line(x - 8, y - 8, x + 8, y + 8);
    draw::line(x - 8, y + 8, x + 8, y - 8);
  }
}
