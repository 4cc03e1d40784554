#include "entities/core/slot_flags.h"

void entity_update_cache_of_desired_slots(Instance& instance, const Value& source, std::string_view remembered,
                                          std::string_view prefix) {
  if (instance.has(remembered) && instance.get(remembered) == source) return;
  bool wanted[10] = {};
  const std::string digits = source.text().substr(0, 9);
  for (const char digit : digits.substr(0, digits.find_first_not_of("0123456789"))) wanted[digit - '0'] = true;
  for (int slot = 1; slot <= 9; ++slot) instance.set(std::string(prefix) + std::to_string(slot), wanted[slot]);
  instance.set(remembered, source);
}
