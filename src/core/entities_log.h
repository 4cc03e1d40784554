#pragma once

#include <string_view>

// "entities.log" tells which map entities were activated, as far as the player asked for it.
void rotate_entities_log();  // a run begins with an empty one and leaves the last one beside it
void log_to_entities_file(std::string_view line);  // while "Track Entities" asks for the file
