#pragma once

#include "text/text_table.h"

// What she thinks in passing where a level teaches or tells something, and what her friends answer at home. Maps reach
// this table by its name and its pages by their numbers, so new ones go to the end.
namespace text {

// Those that the game itself brings up.
namespace thought {
enum Id : int {
  it_had_done_nothing = 123,
  my_head_is_clearing = 124,
  tore_a_soul_apart = 134,
};
}  // namespace thought

inline constexpr std::size_t thoughts_count = 139;  // one more for each new thought
extern const TextRow<thoughts_count> EVERY_LANGUAGE(thoughts);
extern const TextTable<thoughts_count> thoughts;

}  // namespace text
