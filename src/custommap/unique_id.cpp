#include "custommap/unique_id.h"

#include "custommap/globals_custommap.h"

std::string with_last_unique_id(std::string text) {
  const std::string& id = global::prefabers_unique_id_last;
  for (std::size_t at = 0; (at = text.find(unique_id_placeholder, at)) != std::string::npos; at += id.size())
    text.replace(at, unique_id_placeholder.size(), id);
  return text;
}
