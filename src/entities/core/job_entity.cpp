#include "entities/core/job_entity.h"

#include "core/globals_game.h"

void JobEntity::on_activate() {
  if (accept_call()) do_job_or_switch();
}

void JobEntity::step() {
  if (!global::game_freeze) do_job_while_on();
}
