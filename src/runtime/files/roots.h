#pragma once

#include <string>
#include <string_view>

// Where the game's files lie.
namespace files {
// Absolute folders; empty for the user's own and for the one beside the program.
void start(const std::string& save_folder, const std::string& data_folder);
const std::string& save_folder();
const std::string& data_folder();
void clear_unfinished();  // what programs that were killed have left behind
std::string shipped_place(std::string_view path);  // among the shipped data; "" when there is no such thing
}  // namespace files
