#include "newcore/render/shadow_manager_object.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/game_controller.h"
#include "newcore/render/blood_splatter_object.h"

void ShadowManagerObject::created() {
  if (count<ShadowManagerObject>() > 1) return remove();
  depth = 0;
}

void ShadowManagerObject::draw() {
  new_core().cursor.drop_shadow();
  for (const BloodSplatterObject& drop : all<BloodSplatterObject>()) drop.drop_shadow();
  for (const ProjectileObject& projectile : all<ProjectileObject>()) projectile.drop_shadow();
  for (CharacterObject& character : all<CharacterObject>())
    if (const CharacterBody* body = character.body()) body->sprite_manager.drop_basic_shadow();
}
