#include "entities/core/full_room.h"

#include "core/message_box.h"
#include "runtime/instances.h"

bool room_is_full() {
  constexpr std::size_t most_things = 100'000;
  static bool told = false;
  const bool full = count_even_switched_off() >= most_things;
  if (full && !told)
    report_recoverable_fault("ERROR! The room is full: beside " + std::to_string(most_things) +
                             " things no more are spawned or placed. Does a spawner or a prefab make itself?");
  return told = full;
}
