#include "console/argument_values.h"

#include <algorithm>
#include <cmath>
#include <iterator>

#include "core/message_box.h"
#include "player/cursor_object.h"
#include "player/player_object.h"

bool argument_is_a_call_for_help(std::string_view text) {
  constexpr std::string_view calls[] = {"",     " ",     "?",      "/?",     "\\?", "-?", "--?",
                                        "help", "/help", "\\help", "--help", "h",   "-h", "--h"};
  return std::ranges::find(calls, text) != std::end(calls);
}

Value string_to_bool(std::string_view text) {
  if (text == "true") return true;
  if (text == "false" || text.empty()) return false;
  return text;
}

bool any_type_to_ansi_bool(const Value& value) {
  return value.is_numeric() ? value.number() != 0 : value.defined();
}

std::optional<std::string_view> quoted_text(std::string_view text) {
  if (text.size() < 2 || text.front() != '"' || text.back() != '"') return {};
  return text.substr(1, text.size() - 2);
}

std::string without_quotes(std::string text) {
  std::erase(text, '"');
  return text;
}

ReadNumber read_number(std::string_view text) {
  double number = 0;
  if (spells_number(text, number) && std::isfinite(number)) return {number, ""};
  return {0, "\"" + std::string(text) + "\" is no number."};
}

ReadNumber read_flag(std::string_view text) {
  const Value flag = string_to_bool(text);
  return flag.is_text() ? read_number(text) : ReadNumber{flag.number(), ""};
}

ReadNumber read_color(std::string_view text) {
  constexpr std::string_view digits = "0123456789abcdef";
  unsigned rgb = 0;
  for (const char letter : text.substr(1)) {
    const std::size_t digit = digits.find(letter);
    if (digit == std::string_view::npos) return {0, "\"" + std::string(1, letter) + "\" is no hexadecimal digit."};
    rgb = rgb << 4 | static_cast<unsigned>(digit);
  }
  return {static_cast<double>(color::rgb(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255)), ""};
}

std::string parse_prefixed_position_argument(std::string_view text) {
  return text.size() > 1 ? std::string(text.substr(1)) : "0";
}

namespace {

// One of the two coordinates, and what it counts from.
struct Coordinate {
  std::string text;
  double from = 0;

  bool counts_from(char mark) const { return text.starts_with(mark); }
  void count_from(double place) {
    text = parse_prefixed_position_argument(text);
    from = place;
  }
};

}  // namespace

std::optional<Place> read_place(std::string x_text, std::string y_text, const PlaceFaults& faults) {
  Coordinate x{x_text.empty() ? "^" : std::move(x_text)}, y{y_text.empty() ? "^" : std::move(y_text)};
  const auto resolve = [&](char mark, const Instance* whose, std::string_view fault) {
    const bool for_x = x.counts_from(mark), for_y = y.counts_from(mark);
    if (!for_x && !for_y) return true;
    if (!whose) {
      show_message_smart(fault);
      return false;
    }
    if (for_x) x.count_from(whose->x);
    if (for_y) y.count_from(whose->y);
    return true;
  };
  if (!resolve('~', first<PlayerObject>(), faults.no_player) || !resolve('^', first<CursorObject>(), faults.no_cursor))
    return {};

  const ReadNumber across = read_number(x.text), down = read_number(y.text);
  const std::string& fault = across.fault.empty() ? down.fault : across.fault;
  if (fault.empty()) return Place{x.from + across.number, y.from + down.number};
  show_message_smart(std::string(faults.no_number) +
                     "Make sure that x and y arguments of command consist only with digits (013456789), point (.) and "
                     "minus (-). \nTechnical details : " +
                     fault);
  return {};
}
