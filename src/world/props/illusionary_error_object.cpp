#include "world/props/illusionary_error_object.h"

#include <cmath>

#include "core/message_box.h"

Instance& create_error(const Instance& by, const std::string& name, const std::string& property) {
  report_recoverable_fault("ERROR! Object '" + name + "' not found for '" + property + "'! In " +
                           by.object_type().name() + " on position x: " + text_of(by.x) + "; y: " + text_of(by.y));
  return create<IllusionaryErrorObject>(std::floor(by.x), std::floor(by.y), by.depth,
                                        [&](IllusionaryErrorObject& error) { error.original_name = name; });
}
