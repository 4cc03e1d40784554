#include "entities/logic/observer_entity.h"

#include "core/globals_game.h"
#include "entities/observers.h"
#include "entities/targets.h"

static constexpr int no_event = 32;  // a bit that maps and old saves may have set, for nothing

bool ObserverEntity::look() {
  if (!accept_call() || e_observed_event < 1 || e_observed_event > 12) return false;
  const int bit = 1 << (e_observed_event - 1);
  if (bit == no_event || !(global::observer_storage & bit)) return false;
  global::observer_clear_bits |= bit;
  entity_target_activation(*this, e_target);
  return true;
}

void ObserverEntity::on_activate() {
  e_activated = !e_activated;
  e_term_step_allowed = !look();
}

void ObserverEntity::step() {
  if (global::game_freeze || !e_activated) return;
  if (e_term_step_allowed) look();
  e_term_step_allowed = true;
}
