#pragma once

#include <string>

#include "runtime/value.h"

// The texts of a map, a file for each language: "intro_ru.txt", "intro_en.txt" or just "intro.txt".

// The one in the player's language, else the English, else the plain one; "" when there is none. The map's maker is told,
// unless somebody `may_write_it` yet.
std::string entity_get_text_file(const std::string& assets_folder, const std::string& name, bool may_write_it = false);

// Lines count from 0; one that isn't there is the number -1.
Value entity_get_text_line(const std::string& path, int line);
