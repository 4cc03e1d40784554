#include "entities/observers.h"

#include "entities/logic/observer_entity.h"
#include "runtime/dialog.h"

namespace {

const char* name_of(GameEvent event) {
  switch (event) {
    case GameEvent::save_any: return "SAVE_ANY";
    case GameEvent::load_any: return "LOAD_ANY";
    case GameEvent::save_manual: return "SAVE_MANUAL";
    case GameEvent::load_manual: return "LOAD_MANUAL";
    case GameEvent::save_auto: return "SAVE_AUTO";
    case GameEvent::save_personal_hell: return "SAVE_PERSONAL_HELL";
    case GameEvent::load_personal_hell: return "LOAD_PERSONAL_HELL";
    case GameEvent::cheats_used: return "CHEATS_USED";
    case GameEvent::level_started: return "LEVEL_STARTED";
    case GameEvent::level_abandoned: return "LEVEL_ABANDONED";
    case GameEvent::level_finished: return "LEVEL_FINISHED";
  }
  return "";
}

}  // namespace

void observers_act_to(GameEvent event) {
  debug::log(name_of(event));
  const int bit = static_cast<int>(event);
  global::observer_storage |= bit;
  bool seen = false;
  for (ObserverEntity& observer : all<ObserverEntity>()) {
    observer.start();
    if (!observer.gone() && observer.e_activated && observer.look()) seen = true;
  }
  if (seen) global::observer_storage &= ~bit;
}
