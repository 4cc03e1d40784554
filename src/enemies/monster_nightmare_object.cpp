#include "enemies/monster_nightmare_object.h"

void MonsterNightmareObject::act_from_afar(int frame) {
  if (frame != 5) return;
  monster_audio_play("snd_monster_nightmare_slime");
  throw_slime();
}
