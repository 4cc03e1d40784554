#include "level/editor_markers.h"

#include "level/personal_spawners.h"
#include "render/dev_lamps_object.h"
#include "world/levelflow/changelevel_object.h"
#include "world/levelflow/steammachinetrigger_object.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"
#include "world/ways/legacy_trigger_object.h"
#include "world/ways/trigger_push_object.h"
#include "world/ways/trigger_secret_object.h"

namespace {

template <class... Markers>
void set_visibility(bool visible) {
  for (const ObjectType* type : {&Markers::type()...})
    for (Instance& marker : all(*type)) marker.visible = visible;
}

}  // namespace

void debug_set_visibility(bool visible) {
  set_visibility<LegacyWallObject, LegacyHalfwallObject, LegacyVoidwallObject, CheckboxObject, LegacyTriggerObject,
                 ChangelevelObject, SteammachinetriggerObject, TriggerSecretObject, TriggerPushObject, DevLampsObject,
                 PersonalMassSpawnerManiacObject, PersonalMassSpawnerNormalObject, PersonalPersonalSpawnerObject,
                 PersonalPlayerSpawnerObject>(visible);
}
