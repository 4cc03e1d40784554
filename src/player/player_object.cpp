#include "player/player_object.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "core/circumference.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "effects/legacy_particles.h"
#include "enemies/mass_object.h"
#include "enemies/nightmarish_hook_object.h"
#include "entities/world/door_entity.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "level/personal_hell.h"
#include "player/cursor_object.h"
#include "player/facing.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_voices.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"
#include "world/levelflow/scripted_sequence_object.h"
#include "world/walls/walls.h"

// What somebody has knitted for her goes along to the next level. Maps of players dress theirs themselves.
GLOBAL_OF_GAME_NOT_SAVED(bool, player_keeps_scarf, false)

void PlayerObject::created() {
  if (leaves_as_second(*this)) return;
  scarf_enabled = global::player_keeps_scarf && !global::gamemode_custommap;
  xx = player_last_x = player_far_from_door_last_x = x;
  yy = player_last_y = player_far_from_door_last_y = y;
  sprite = facing_of(direction);
  shadow_sprite = sprite_index;
  shadow_frame = image_index;
  global::player_infected = global::player_teleport = false;
  take_voice(*this, false);
  if (!in_personal_hell()) return;
  e_sprite = global::personal_player_sprite;
  e_assets_folder = global::global_player_assets_folder;
  e_player_male = global::global_player_male;
}

void PlayerObject::clean_up() {
  if (room::ending()) global::player_keeps_scarf = scarf_enabled;
  player_surface.free();
  sprites::free(e_temp_sprite);
  teleport_emitter.free();
  sound::stop(flashlight_burn_sound);
  flashlight_burn_sound = {};
}

void PlayerObject::step() {
  notice_doors();
  if (global::config_shadows <= 1) {
    shadow_surface = player_surface;
    shadow_frame = 0;
  }
  if (!global::game_freeze) live();
  player_setup();
}

// What the last collisions told about its place holds until the middle of this.
void PlayerObject::live() {
  follow_hook();
  if (!global::player_teleport && player_in_zone && !player_stuck) {
    player_last_x = x;
    player_last_y = y;
  }
  if (!a_meter_is_empty()) {
    crawl_past_monsters();
    if (global::player_infected)
      panic();
    else
      act();
    animate();
  } else {
    die();
  }

  constexpr struct { double across, down; } horn_tips[] = {{10, -10}, {0, -13}, {-10, -10}, {0, -13}};
  const auto& horn_tip = horn_tips[known_facing(sprite)];
  horn_y = x + horn_tip.across;
  horn_x = y + horn_tip.down;
  if (global::sequence_enabled) horn_light_on = false;
  depth = -y;
  player_stuck = player_in_zone = false;

  burn_darkness();
  fade_sigil_buff();
  wounds_state = global::player_health >= 75   ? 0
                 : global::player_health >= 50 ? 1
                 : global::player_health >= 25 ? 2
                                               : 3;
  if (frostbite_level > 0 && (freeze_timer -= frame_units()) <= 0) {
    freeze_timer = 60;
    frostbite_level = 0;
  }
  if (spd > 0) {
    push_followers();
    count_walls();
  }
  pulse_vision();
}

void PlayerObject::end_step() {
  joystick_on_use = allow_monster_telefrag = manual_control = false;
  if (!global::game_freeze) shot_moment = false;  // by now every monster has heard it
}

void PlayerObject::player_setup() {
  global::global_player_sprite = e_sprite;
  global::global_player_assets_folder = e_assets_folder;
  global::global_player_male = e_player_male;
  take_voice(*this, e_player_male);
  player_sprite_set = player_set_character();
}

// Near doors the way back leads to where it last stood away from them, lest it ends on their other side.
void PlayerObject::notice_doors() {
  player_near_door = false;
  if (!player_alive()) return;
  double probe_x = x, probe_y = y;
  if (const DoorEntity* door = nearest<DoorEntity>(x, y); door && door->has_external_mask()) {
    const Box box = door->box();
    probe_x -= box.width() / 2;
    probe_y -= box.height() / 2;
  }
  const DoorEntity* door = nearest<DoorEntity>(probe_x, probe_y);
  const DoorwallObject* wall = nearest<DoorwallObject>(probe_x, probe_y);
  for (ControllerObject& level : all<ControllerObject>()) {
    level.doorFixDoorID = door;
    level.doorFixDoorWallID = wall;
  }

  const auto grown = [](const Instance& instance) {
    constexpr double by = 20;
    const Box box = instance.box();
    return Box{box.left - by, box.top - by, box.right + by, box.bottom + by};
  };
  const Box around = grown(*this);
  player_near_door = (door && grown(*door).overlaps(around)) || (wall && grown(*wall).overlaps(around));
  if (!player_near_door && player_in_zone && !player_stuck) {
    player_far_from_door_last_x = x;
    player_far_from_door_last_y = y;
  }
}

void PlayerObject::follow_hook() {
  if (!hooked) return;
  const NightmarishHookObject* hook = nearest<NightmarishHookObject>(x, y);
  if (!hook || player_is_spared()) {
    hooked = false;
    return;
  }
  global::player_teleport = false;
  x = hook->x;
  y = hook->y;
  hooked = collision::circle<NightmarishHookObject>(x, y, 8);
}

void PlayerObject::crawl_past_monsters() {
  if (!std::exchange(scary_crawling, false) || !player_can_be_hurt()) return;
  const double fear = (spd > 0 ? walking_speed(spd) / 20 : 0.05) * global::crawling_sanity_damage_multiplier;
  global::player_sanity -= apply_buffs_and_debuffs_to_damage(fear * frame_units(), Meter::sanity, true);
}

void PlayerObject::animate() {
  const auto loop = [this](double speed, double end) {
    image_indexx += speed;
    if (image_indexx >= end) image_indexx = 0;
  };
  image_lindexx = image_indexx;
  if (spd > 0)
    loop(spd / 12, 4);
  else if (global::player_infected)
    loop(0.15 * frame_units(), 4);
  else if (dance)
    loop(0.29 * frame_units(), 16);
  else
    image_indexx = 0;
}

void PlayerObject::die() {
  if (!ded) {
    ded = true;
    image_indexx = 0;
    for (ControllerObject& level : all<ControllerObject>()) level.hud.hud_image_index = 0;
  } else if (image_indexx < 6) {
    image_indexx += 0.2 * frame_units();
  }
  stand();
}

void PlayerObject::burn_darkness() {
  bool burns = false;
  if (global::flashlight) {
    const CursorObject* cursor = first<CursorObject>();
    const ScriptedSequenceObject* scene = first<ScriptedSequenceObject>();
    is_flashlight_free = !global::sequence_enabled || (scene && scene->manualFlashlight);
    const double beam = is_flashlight_free && cursor ? direction_to(x, y, cursor->x, cursor->y) : direction;
    for (MassObject& mass : all<MassObject>()) {
      constexpr double half_cone = 22.5, reach = 128;
      if (std::abs(angle_difference(direction_to(x, y, mass.x, mass.y), beam)) > half_cone) continue;
      if (collision::gap(*this, mass) >= reach) continue;
      mass.burn();
      burns = true;
    }
  }
  if (burns && !sound::playing(flashlight_burn_sound)) {
    const Sound burning = "sound_FX_massburning";
    flashlight_burn_sound =
        sound::play(burning, {.priority = 9, .loop = true, .offset = chance::real(sound::length(burning))});
  } else if (!burns && flashlight_burn_sound) {
    sound::stop(flashlight_burn_sound);
    flashlight_burn_sound = {};
  }
}

// Two seconds from a save to the last spark.
void PlayerObject::fade_sigil_buff() {
  if (player_sigil_buff <= 0) return;
  player_sigil_buff_visible = true;
  const bool shrinking = player_sigil_buff <= 1;
  player_sigil_buff -= 0.025 * frame_units() / (shrinking ? player_sigil_buff : 1);
  player_sigil_buff = std::max(0.0, player_sigil_buff);
  if (player_sigil_buff <= 0.25) return;
  const double size = 0.75 * (shrinking ? player_sigil_buff : 1);
  for (int i = 0; i < 3; ++i) {
    const double angle = chance::real(-35, 215);
    part_particles_create_color_aware(x + circumference_x(angle, 12 * size),
                                      y + player_sigil_buff_y_offset + circumference_y(angle, 10 * size), pt_Book, 200,
                                      1);
  }
}

void PlayerObject::pulse_vision() {
  if (!global::rune_vision) return;
  const double sign = vision_side ? 1 : -1;
  if (vision_side ? vision_alpha_a < 1 : vision_alpha_a > 0) {
    vision_alpha_a = clamped(vision_alpha_a + sign * 0.01 * frame_units(), 0, 1);
    vision_alpha_b = clamped(vision_alpha_b - sign * 0.01 * frame_units(), 0, 1);
  } else if ((vision_timer += frame_units()) > 60) {
    vision_timer = 0;
    vision_side = !vision_side;
  }
}
