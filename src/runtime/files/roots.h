#pragma once

#include <string>

// Where the game's files lie.
namespace files {
// Absolute folders; empty for the user's own and for the one beside the program.
void start(const std::string& save_folder, const std::string& data_folder);
const std::string& save_folder();
const std::string& data_folder();
}  // namespace files
