#pragma once

#include <algorithm>
#include <bit>
#include <vector>

#include "runtime/world/world.h"

// Runs an event for all instances that handle it, the oldest first. An instance takes part when it was active as
// the event began and is active at its turn.
namespace events {

template <class Act>
void for_each(Event event, Act&& act) {
  const Roster& roster = world().roster;
  // A copy, since the roster changes while the event runs. Events may run within events (a room change in a test).
  std::vector<std::uint64_t> waiting = roster.handlers(event).words();
  const auto& awake = roster.awake().words();
  waiting.resize(std::min(waiting.size(), awake.size()));
  for (std::size_t word = 0; word < waiting.size(); ++word) waiting[word] &= awake[word];
  for (std::size_t word = 0; word < waiting.size(); ++word)
    while (waiting[word]) {
      const std::size_t place = word * 64 + static_cast<std::size_t>(std::countr_zero(waiting[word]));
      waiting[word] &= waiting[word] - 1;
      if (roster.awake().has(place)) act(*roster.at(place));
    }
}

template <class Handler, class... Arguments>
void run(Event event, const char* name, Handler handler, const Arguments&... arguments) {
  for_each(event, [&](Instance& instance) {
    const Running running(instance, name);
    (instance.*handler)(arguments...);
  });
}

}  // namespace events
