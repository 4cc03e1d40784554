#include "world/props/illusionary_devilbox_object.h"

#include <utility>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_scenario.h"
#include "level/use_marker.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/levelflow/level_exit.h"
#include "world/props/illusionary_lamp_white_f_object.h"
#include "world/props/interact_fireplace_object.h"
#include "world/props/interact_torch_mansion_big_object.h"
#include "world/walls/walls.h"

namespace {

constexpr double pull = 64;
constexpr int marker = 10;
constexpr std::size_t first_lap_is_over = 7;  // of `scenario_consequence`

void put_out_all_lights() {
  for (InteractTableTorchObject& torch : all<InteractTableTorchObject>()) torch.flame->destroy_once();
  for (IllusionaryLampWhiteFObject& lamp : all<IllusionaryLampWhiteFObject>()) lamp.bulb->destroy_once();
  for (InteractFireplaceObject& fireplace : all<InteractFireplaceObject>())
    if (fireplace.fireplace_activated) fireplace.fireplace_deactivate();
  destroy_all<DevLampsObject>();
}

void count_lap() {
  List& consequences = *global::scenario_consequence;
  if (consequences.size() <= first_lap_is_over) consequences.resize(first_lap_is_over + 1, 0);
  if (consequences[first_lap_is_over].truth())
    ++global::gamemode_deathrun;
  else
    consequences[first_lap_is_over] = 1;
}

}  // namespace

void IllusionaryDevilboxObject::created() {
  Super::created();
  vox_angle_ = image_angle;
}

void IllusionaryDevilboxObject::step() {
  vox_angle_ -= world_units();
  if (!global::gamemode_arcade) return;
  if (!used) {
    if (is_used()) open();
  } else if ((timer -= world_units()) <= 0) {
    lead_out();
  }
}

// A level that became a custom map leads nowhere further.
void IllusionaryDevilboxObject::lead_out() {
  if (!used || !player_alive() || std::exchange(has_led_out_, true)) return;
  if (global::gamemode_custommap) return finish_run();
  set_level_next(next_level);
  if (ControllerObject* level = first<ControllerObject>()) level->level_completed = true;
}

bool IllusionaryDevilboxObject::is_used() const {
  const PlayerObject* player = first<PlayerObject>();
  if (!player || next_level.empty() || distance_between(x, y, player->x, player->y) > pull ||
      collision::line<SolidwallObject>(x, y, player->x, player->y))
    return false;
  show_use_marker(*this, marker);
  return global::interaction && !global::sequence_enabled;
}

void IllusionaryDevilboxObject::open() {
  used = true;
  timer = 30;
  image_blend = 13684991;
  hold_.take();
  sound::play("sound_FX_eldritchcube0");
  sound::play("sound_FX_eldritchcube1");
  put_out_all_lights();
  create<LightHugeObject>(x, y, depth).light_color = 2645498;
  if (global::gamemode_custommap) return;
  count_lap();
  count_finished_level();
  add_exit_score();
}

void IllusionaryDevilboxObject::draw() {
  draw::Look look{.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = image_blend};
  if (!global::config_voxel) {
    draw::sprite(sprite_index, 0, x, y, look);
    look.alpha = chance::real(0.5, 1);
    return draw::sprite(sprite_index, 1, x, y, look);
  }
  constexpr Sprite slices = "vox_devilbox";
  const int count = sprites::frames(slices);
  look.angle = vox_angle_;
  look.alpha = image_alpha;
  for (int slice = 0; slice < count; ++slice) draw::sprite(slices, slice, x, y + count / 2 - slice, look);
}
