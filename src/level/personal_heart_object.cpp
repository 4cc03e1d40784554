#include "level/personal_heart_object.h"

#include "runtime/numbers.h"
#include "runtime/sound.h"

void PersonalHeartObject::created() {
  depth = -y - 24;
  set_sprite();
}

void PersonalHeartObject::set_sprite() {
  constexpr Sprite by_quarter[] = {"spr_personal_heart_100", "spr_personal_heart_75", "spr_personal_heart_50",
                                   "spr_personal_heart_25", "spr_personal_heart"};
  sprite_index = by_quarter[static_cast<int>(clamped(heart_health, 0, 100) / 25)];
}

void PersonalHeartObject::catch_memory(Instance& ball) {
  heart_health += 10;
  sound::play(chance::choose<Sound>({"sound_playerPersonal1", "sound_playerPersonal2", "sound_playerPersonal3"}));
  set_sprite();
  ball.destroy();
}
