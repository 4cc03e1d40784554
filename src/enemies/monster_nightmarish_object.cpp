#include "enemies/monster_nightmarish_object.h"

#include <algorithm>

#include "core/achievements.h"
#include "core/game_time.h"
#include "enemies/nightmarish_hook_object.h"
#include "enemies/nightmarish_pike_object.h"
#include "level/globals_achievements.h"
#include "player/melee_attacks.h"
#include "runtime/dialog.h"

void MonsterNightmarishObject::created() {
  Super::created();
  nightmarishPhase = chance::whole(0, 2);
}

void MonsterNightmarishObject::step() {
  NightmareHunter::step();
  // From behind, the eyes stay where they were.
  const auto place = [this](double& eye_x, double& eye_y, double across) {
    eye_x = x + across;
    eye_y = y - 7;
  };
  if (sprite == faces_right) place(eyeRX, eyeRY, 6);
  if (sprite == faces_left) place(eyeLX, eyeLY, -6);
  if (sprite == faces_front) {
    place(eyeLX, eyeLY, -3.5);
    place(eyeRX, eyeRY, 0.5);
  }
}

void MonsterNightmarishObject::draw() {
  if (!wpt && !slimeAtack) {
    if (nightmarishPhaseTimer > 30) {
      nightmarishPhaseTimer = 0;
      nightmarishPhase = chance::whole(0, 2);
    } else {
      nightmarishPhaseTimer += world_units();
    }
  }
  NightmareHunter::draw();
}

std::size_t MonsterNightmarishObject::cells_from_afar() const {
  return 6 + static_cast<std::size_t>(std::clamp(nightmarishPhase, 0, 2));
}

void MonsterNightmarishObject::act_from_afar(int frame) {
  if (frame == 1 && nightmarishPhase == 1) monster_audio_play("snd_monster_nightmarish_hook");
  if (frame == 1 && nightmarishPhase == 2) monster_audio_play("snd_monster_nightmarish_pike");
  if (frame != 5) return;
  if (nightmarishPhase == 0) {
    monster_audio_play("snd_monster_nightmarish_slime");
    throw_slime(-chance::real(4, 24));
    throw_slime(chance::real(4, 24));
  } else if (nightmarishPhase == 1) {
    NightmarishHookObject& hook = create<NightmarishHookObject>(x, y, depth);
    hook.direction = aim(12);
    hook.owner = *this;
    slimeTimer = 0;
  }
}

// A blow that the hook or the spikes cut off begins anew.
void MonsterNightmarishObject::end_from_afar() {
  if (nightmarishPhase == 0) monsterAtack = false;
  if (nightmarishPhase != 2) return;
  for (int way = 0; way < 360; way += 45) {
    NightmarishPikeObject& pike = create<NightmarishPikeObject>(x, y, depth);
    pike.direction = way;
    pike.owner = *this;
  }
  slimeTimer = 0;
}

void MonsterNightmarishObject::touch_weapon(Instance& other) {
  WeaponProjectileObject& weapon = static_cast<WeaponProjectileObject&>(other);
  if (!weapon.collied && !weapon.is<WrenchAttackObject>() && sees_no_wall_before(weapon)) wrenchTerm = false;
  monster_hit(weapon);
  if (!killed_by_player || !wrenchTerm) return;
  if (!global::achiev_stat_Cheated) grant_achievement("ACHIEVEMENT_NIGHTWRENCH");
  debug::log("ACHIEVEMENT_NIGHTWRENCH");
  debug::log("Achievement got: Did you call a pipe fitter?");
}
