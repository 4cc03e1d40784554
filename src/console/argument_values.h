#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "runtime/color.h"
#include "runtime/value.h"

// What players and map makers write as the arguments of a command.

bool argument_is_a_call_for_help(std::string_view text);  // also an empty one
Value string_to_bool(std::string_view text);              // "true", "false" or ""; any other stays a text
bool any_type_to_ansi_bool(const Value& value);           // every text is true

std::optional<std::string_view> quoted_text(std::string_view text);  // what stands between the quotes
std::string without_quotes(std::string text);                        // wherever they stand

// Of what can't be read, `fault` tells why.
struct ReadNumber {
  double number = 0;
  std::string fault;
};
ReadNumber read_number(std::string_view text);
ReadNumber read_flag(std::string_view text);   // "true", "false", "" or a number
ReadNumber read_color(std::string_view text);  // "#rrggbb"; the last six digits count

std::string parse_prefixed_position_argument(std::string_view text);  // without its mark; "0" behind a mark alone

// A place in the room: "100", "~-20" from the player, "^" the cursor's. Nothing is the cursor's, too.
struct Place {
  double x, y;
};
struct PlaceFaults {
  std::string_view no_player, no_cursor, no_number;
};
std::optional<Place> read_place(std::string x, std::string y, const PlaceFaults& faults);  // or shows the fault
