#include "entities/logic/counter_entity.h"

#include "runtime/numbers.h"

// It counts on while it rests, and a goal that it reaches then is lost.
bool CounterEntity::lets_pass() {
  e_term_counter = whole_of(e_term_counter + 1.0);
  if (e_term_counter < e_counter) return false;
  if (e_counter_reset) e_term_counter = 0;
  return true;
}
