#pragma once

#include <string>
#include <string_view>

// Chance decides which bush grows where and which way a chain hangs. A room that is made again with the same luck looks
// the same.
namespace room {
std::string luck();                    // that of the running room, as a text
void make_next_with(std::string luck);  // once; any text that isn't such a luck leaves it to chance
}  // namespace room

namespace chance {
std::string luck();
bool resume(std::string_view luck);  // false, and nothing done, if it is none
}  // namespace chance
