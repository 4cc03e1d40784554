#include "entities/unfinished_scene.h"

#include "core/globals_game.h"
#include "core/hold.h"
#include "core/message_box.h"
#include "entities/entity_object.h"
#include "runtime/instances.h"

// Scenes, talks, films and people on their way lead on in the end, and so does whatever waits for its delay.
static bool leads_on(const EntityObject& entity) {
  return entity.e_timer_delay > 0 || (!entity.e_target.empty() && entity.get("e_progress").truth());
}

static bool anybody_else_leads_on(const EntityObject& last) {
  for (const EntityObject& entity : all_even_switched_off<EntityObject>())
    if (&entity != &last && leads_on(entity)) return true;
  return false;
}

void end_unfinished_scene(const EntityObject& last) {
  if (!anybody_else_leads_on(last)) SceneHold::set(false);
}

void tell_of_missing_part(const EntityObject& last) {
  if (!global::sequence_enabled) return;
  report_recoverable_fault("WARNING! Nobody goes on with a scene: " + last.object_type().name() + " '" + last.e_name +
                           "' on position X: " + text_of(last.x) + ", Y: " + text_of(last.y) +
                           " sets off a name that nobody has");
  end_unfinished_scene(last);
}
