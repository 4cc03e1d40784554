#include "enemies/monster_lost_object.h"

#include <algorithm>

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/monster_phantom_object.h"
#include "level/globals_level.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "runtime/variables.h"

void MonsterLostObject::created() {
  Super::created();
  List& places = *global::monster_lost;
  const auto free = std::find_if(places.begin(), places.end(), [](const Value& place) { return !place.defined(); });
  index = static_cast<int>(free - places.begin());
  place() = Value::list({InstanceRef()});
  eye_position_x = x + 2;
  eye_position_y = y - 4;
}

// Maps may write anything into the index, and the console into the list.
Value& MonsterLostObject::place() const {
  List& places = *global::monster_lost;
  const auto own = static_cast<std::size_t>(std::clamp(index, 0, variables::largest_index));
  if (own >= places.size()) places.resize(own + 1);
  return places[own];
}

bool MonsterLostObject::has_phantom() const {
  const List* phantom = place().as_list();
  return phantom && !phantom->empty() && phantom->front().instance();
}

void MonsterLostObject::step() {
  monsterAtack = has_phantom();
  if (monster_hp <= 0) {
    place() = Value::list({InstanceRef()});
    return;
  }
  if (player_alive() && !global::sequence_enabled) phantom_timer -= world_units();
  if (phantom_timer >= 1) return;
  phantom_timer = 120;
  const PlayerObject* player = first<PlayerObject>();
  if (player && collision::gap(*this, *player) < 300 && !global::cheat_notarget && !global::game_freeze &&
      !global::sequence_enabled && !has_phantom())
    send_phantom(*player);
}

// It comes from anywhere around the player.
void MonsterLostObject::send_phantom(const PlayerObject& player) {
  const auto inside = [](double place, double size) { return place > 0 && place < size; };
  double phantom_x = 0, phantom_y = 0;
  for (int draws = 0; draws < 64; ++draws) {
    const double distance = chance::real(150, 300), way = chance::whole(0, 360);
    phantom_x = player.x + offset_x(distance, way);
    phantom_y = player.y + offset_y(distance, way);
    if (inside(phantom_x, room::width()) && inside(phantom_y, room::height())) break;
  }
  phantom_x = clamped(phantom_x, 1, room::width() - 1);  // the room may be too small for any
  phantom_y = clamped(phantom_y, 1, room::height() - 1);

  MonsterPhantomObject& phantom = create<MonsterPhantomObject>(phantom_x, phantom_y, depth);
  phantom.owner_id = *this;
  phantom.owner_x = x;
  phantom.owner_y = y;
  place() = Value::list({InstanceRef(phantom)});
  phantom.alert();
}

void MonsterLostObject::draw() {
  shadow_frame = monsterAtack;
  draw::self_with(*this, sprite_index, monsterAtack);
}

void MonsterLostObject::clean_up() {
  Super::clean_up();
  place() = Value();
}
