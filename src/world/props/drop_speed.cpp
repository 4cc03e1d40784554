#include "world/props/drop_speed.h"

#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/snowmangib_object.h"
#include "player/pickable_object.h"
#include "render/blood_splash_object.h"
#include "world/props/illusionary_snowman_head_object.h"

template <class... Types>
static bool is_any(const ObjectType& kind) {
  return (kind.is(Types::type()) || ...);
}

bool object_have_speed_reduction(const ObjectType& kind) {
  return is_any<PickableObject, GibObject, IllusionarySnowmanHeadObject, BloodSplashObject>(kind);
}

bool object_have_adjustable_spd(const ObjectType& kind) {
  return is_any<LegacyProjectileObject, MonsterSpawnClaudiaObject, BloodSplashObject>(kind);
}
