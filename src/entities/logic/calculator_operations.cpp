#include "entities/logic/calculator_operations.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdint>
#include <numbers>

#include "core/lower_case.h"
#include "entities/core/digits.h"
#include "runtime/characters.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/numbers.h"

double calculator_number(const Value& input) {
  if (!input.is_text()) return input.number();
  double number = 0;
  if (!input.as_text().empty() && !spells_number(input.as_text(), number))
    throw Error("ERROR! A calculator can't count with the text \"" + input.as_text() + "\"");
  return number;
}

namespace {

using Text = std::u32string;
using Bits = std::int64_t;

constexpr std::size_t longest_text = 1000000;
constexpr double degrees = 180 / std::numbers::pi;

// What the operations see of their inputs.
struct Inputs {
  const Calculation& given;

  double a() const { return calculator_number(given.a); }
  double b() const { return calculator_number(given.b); }
  double ratio() const { return std::clamp(a(), -1.0, 1.0); }
  Bits bits_a() const { return bits(a()); }
  Bits bits_b() const { return bits(b()); }
  Text text_a() const { return characters(given.a); }
  Text text_b() const { return characters(given.b); }

  // A count of characters, held within the text.
  std::size_t count(const Text& text) const { return b_up_to(text.size()); }
  // The place of the b-th character of a text that isn't empty.
  std::size_t place(const Text& text) const { return std::max<std::size_t>(count(text), 1) - 1; }
  // The least length of a result.
  std::size_t width() const { return b_up_to(longest_text); }

 private:
  std::size_t b_up_to(std::size_t most) const {
    return static_cast<std::size_t>(std::clamp(whole_of(b()), 0, static_cast<int>(most)));
  }
  static Bits bits(double number) {
    constexpr double limit = 9223372036854775808.0;
    if (std::isnan(number)) return 0;
    if (number >= limit) return INT64_MAX;
    return number < -limit ? INT64_MIN : static_cast<Bits>(number);
  }
  static Text characters(const Value& value) { return characters_of(value.text()); }
};

Value as_value(const Text& text) { return text_of(text.substr(0, longest_text)); }

template <class Wanted>
Value only(const Text& text, Wanted wanted) {
  Text kept;
  std::copy_if(text.begin(), text.end(), std::back_inserter(kept), wanted);
  return as_value(kept);
}

template <class Change>
Value each(Text text, Change change) {
  std::transform(text.begin(), text.end(), text.begin(), change);
  return as_value(text);
}

bool is_digit(char32_t character) { return character >= U'0' && character <= U'9'; }

// The n-th place where the part stands, counted without overlaps; npos for none.
std::size_t found(const Text& text, const Text& part) { return part.empty() ? Text::npos : text.find(part); }
std::size_t found_last(const Text& text, const Text& part) { return part.empty() ? Text::npos : text.rfind(part); }

Value position(std::size_t place) { return place == Text::npos ? 0.0 : static_cast<double>(place + 1); }

Value without(Text text, std::size_t place, std::size_t length) {
  if (place != Text::npos) text.erase(place, length);
  return as_value(text);
}

// Cuts the text at every part; answers how many there were.
int cut_at(const Text& text, const Text& part, Text& rest) {
  int count = 0;
  std::size_t from = 0;
  for (std::size_t at; !part.empty() && (at = text.find(part, from)) != Text::npos; from = at + part.size()) {
    rest += text.substr(from, at - from);
    ++count;
  }
  rest += text.substr(from);
  return count;
}

Value repeated(const Text& text, double times) {
  Text result;
  for (double i = 1; i <= times && !text.empty() && result.size() < longest_text; ++i) result += text;
  return as_value(result);
}

Value with_decimals(double number, double decimals) {
  char text[512];
  std::snprintf(text, sizeof text, "%.*f", std::clamp(whole_of(decimals), 0, 100), number);
  return text;
}

// Texts of bits and of hexadecimal digits.

Bits bits_of(const Text& text) {
  std::uint64_t value = 0;
  for (const char32_t character : text) value = value << 1 | (character == U'1');
  return static_cast<Bits>(value);
}

// -1, and so all bits, for what is no such digit.
int hexadecimal_digit(char32_t character) {
  if (is_digit(character)) return static_cast<int>(character - U'0');
  const char32_t letter = upper_case(character);
  return letter >= U'A' && letter <= U'F' ? static_cast<int>(letter - U'A') + 10 : -1;
}

Bits hexadecimal_value(const Text& text) {
  std::uint64_t value = 0;
  for (const char32_t character : text) value = value << 4 | static_cast<std::uint64_t>(Bits{hexadecimal_digit(character)});
  return static_cast<Bits>(value);
}

// With at least `width` digits; a negative number has exactly as many as its two's complement needs, or `width`.
Value digits_of(Bits value, int bits_a_digit, std::size_t width) {
  const bool negative = value < 0;
  if (negative) {
    const std::uint64_t magnitude = -static_cast<std::uint64_t>(value);
    const int bits = std::bit_width(2 * magnitude - 1);
    width = std::max(width, static_cast<std::size_t>((bits + bits_a_digit - 1) / bits_a_digit));
  }
  std::string digits;
  for (; digits.size() < width || (!negative && value > 0); value >>= bits_a_digit)
    digits += "0123456789ABCDEF"[value & ((1 << bits_a_digit) - 1)];
  std::reverse(digits.begin(), digits.end());
  return digits;
}

Value hexadecimal_as_bits(const Text& text) {
  std::string bits;
  for (const char32_t character : text)
    for (int bit = 3; bit >= 0; --bit) bits += hexadecimal_digit(character) >> bit & 1 ? '1' : '0';
  return bits;
}

Value bits_as_hexadecimal(Text text) {
  text.insert(0, (4 - text.size() % 4) % 4, U'0');
  std::string digits;
  for (std::size_t at = 0; at < text.size(); at += 4) digits += "0123456789ABCDEF"[bits_of(text.substr(at, 4))];
  return digits;
}

// Colours are blue-green-red, those of the web red-green-blue.
Bits turned_color(Bits color) { return (color & 0xff) << 16 | (color & 0xff00) | (color >> 16 & 0xff); }

Value web_color(Bits color) {
  char text[8] = "";
  if (const Bits turned = turned_color(color)) std::snprintf(text, sizeof text, "%x", static_cast<unsigned>(turned));
  return text;
}

Bits shifted_left(Bits value, Bits by) {
  if (by < 0 || by > 63) return by < 0 ? value : 0;
  return static_cast<Bits>(static_cast<std::uint64_t>(value) << by);
}
Bits shifted_right(Bits value, Bits by) { return value >> std::clamp<Bits>(by, 0, 63); }

using Operation = Value (*)(const Inputs&);

constexpr Operation operations[] = {
    // 0: arithmetic
    [](const Inputs& in) -> Value {
      if (in.given.a.is_text() && in.given.b.is_text()) return as_value(in.text_a() + in.text_b());
      return in.a() + in.b();
    },
    [](const Inputs& in) -> Value { return in.a() - in.b(); },
    [](const Inputs& in) -> Value { return in.a() * in.b(); },
    [](const Inputs& in) -> Value { return in.a() / in.b(); },
    [](const Inputs& in) -> Value { return std::trunc(in.a() / in.b()); },
    [](const Inputs& in) -> Value { return std::fmod(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return in.a() * in.a(); },
    [](const Inputs& in) -> Value { return std::sqrt(in.a()); },
    [](const Inputs& in) -> Value { return std::pow(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return std::log2(in.b()) / std::log2(in.a()); },
    // 10: exponents and logarithms, then rounding
    [](const Inputs& in) -> Value { return std::exp(in.a()); },
    [](const Inputs& in) -> Value { return std::log(in.a()); },
    [](const Inputs& in) -> Value { return std::log2(in.a()); },
    [](const Inputs& in) -> Value { return std::log10(in.a()); },
    [](const Inputs& in) -> Value { return in.a() - std::trunc(in.a()); },
    [](const Inputs& in) -> Value { return round_half_even(in.a()); },
    [](const Inputs& in) -> Value { return std::floor(in.a()); },
    [](const Inputs& in) -> Value { return std::ceil(in.a()); },
    [](const Inputs& in) -> Value { return std::abs(in.a()); },
    // 19: chance and comparison
    [](const Inputs& in) -> Value { return chance::whole(whole_of(in.a()), whole_of(in.b())); },
    [](const Inputs& in) -> Value { return chance::real(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return sign_of(in.a()); },
    [](const Inputs& in) -> Value { return std::max(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return std::min(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return (in.a() + in.b()) / 2; },
    [](const Inputs&) -> Value { return clock_time::program_microseconds(); },
    // 26: angles in radians
    [](const Inputs& in) -> Value { return in.a() / degrees; },
    [](const Inputs& in) -> Value { return in.a() * degrees; },
    [](const Inputs& in) -> Value { return std::sin(in.a()); },
    [](const Inputs& in) -> Value { return std::cos(in.a()); },
    [](const Inputs& in) -> Value { return std::tan(in.a()); },
    [](const Inputs& in) -> Value { return std::asin(in.ratio()); },
    [](const Inputs& in) -> Value { return std::acos(in.ratio()); },
    [](const Inputs& in) -> Value { return std::atan(in.ratio()); },
    [](const Inputs& in) -> Value { return std::atan2(in.a(), in.b()); },
    // 35: and in degrees
    [](const Inputs& in) -> Value { return std::sin(in.a() / degrees); },
    [](const Inputs& in) -> Value { return std::cos(in.a() / degrees); },
    [](const Inputs& in) -> Value { return std::tan(in.a() / degrees); },
    [](const Inputs& in) -> Value { return std::asin(in.ratio()) * degrees; },
    [](const Inputs& in) -> Value { return std::acos(in.ratio()) * degrees; },
    [](const Inputs& in) -> Value { return std::atan(in.ratio()) * degrees; },
    [](const Inputs& in) -> Value { return std::atan2(in.a(), in.b()) * degrees; },
    // 42: places and directions in the room
    [](const Inputs& in) -> Value { return distance_between(in.given.x, in.given.y, in.a(), in.b()); },
    [](const Inputs& in) -> Value { return direction_to(in.given.x, in.given.y, in.a(), in.b()); },
    [](const Inputs& in) -> Value { return angle_difference(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return offset_x(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return offset_y(in.a(), in.b()); },
    // 47: numbers and texts
    [](const Inputs& in) -> Value { return number_of_digits(in.given.a.text()).value_or(-1); },
    [](const Inputs& in) -> Value { return in.a(); },
    [](const Inputs& in) -> Value { return with_decimals(in.a(), in.b()); },
    [](const Inputs& in) -> Value { return as_value(in.text_a() + in.text_b()); },
    // 51: characters by their number
    [](const Inputs& in) -> Value {
      Text rest;
      return cut_at(in.text_a(), in.text_b(), rest);
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return text.empty() ? "" : as_value(text.substr(in.place(text), 1));
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return text.empty() ? "" : without(text, in.place(text), 1);
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return as_value(text.substr(0, in.count(text)));
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return as_value(text.substr(text.size() - in.count(text)));
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return as_value(text.substr(in.count(text)));
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a();
      return as_value(text.substr(0, text.size() - in.count(text)));
    },
    // 58: searching
    [](const Inputs& in) -> Value { return position(found(in.text_a(), in.text_b())); },
    [](const Inputs& in) -> Value { return position(found_last(in.text_a(), in.text_b())); },
    [](const Inputs& in) -> Value { return only(in.text_a(), is_letter); },
    [](const Inputs& in) -> Value { return only(in.text_a(), [](char32_t c) { return is_letter(c) || is_digit(c); }); },
    [](const Inputs& in) -> Value { return in.text_a().size(); },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a(), part = in.text_b();
      return without(text, found(text, part), part.size());
    },
    [](const Inputs& in) -> Value {
      const Text text = in.text_a(), part = in.text_b();
      return without(text, found_last(text, part), part.size());
    },
    [](const Inputs& in) -> Value {
      Text rest;
      cut_at(in.text_a(), in.text_b(), rest);
      return as_value(rest);
    },
    [](const Inputs& in) -> Value { return each(in.text_a(), [](char32_t c) { return lower_case(c); }); },
    [](const Inputs& in) -> Value { return each(in.text_a(), upper_case); },
    [](const Inputs& in) -> Value { return repeated(in.text_a(), in.b()); },
    [](const Inputs& in) -> Value { return name_of(in.given.a.kind()); },
    // 70: bits, hexadecimal digits and colours
    [](const Inputs& in) -> Value { return bits_of(in.text_a()); },
    [](const Inputs& in) -> Value { return digits_of(in.bits_a(), 1, in.width()); },
    [](const Inputs& in) -> Value { return hexadecimal_value(in.text_a()); },
    [](const Inputs& in) -> Value { return digits_of(in.bits_a(), 4, in.width()); },
    [](const Inputs& in) -> Value { return hexadecimal_as_bits(in.text_a().substr(0, longest_text / 4)); },
    [](const Inputs& in) -> Value { return bits_as_hexadecimal(in.text_a()); },
    [](const Inputs& in) -> Value { return web_color(in.bits_a()); },
    [](const Inputs& in) -> Value { return turned_color(hexadecimal_value(in.text_a())); },
    [](const Inputs& in) -> Value { return in.bits_a() & in.bits_b(); },
    [](const Inputs& in) -> Value { return in.bits_a() | in.bits_b(); },
    // 80
    [](const Inputs& in) -> Value { return in.bits_a() ^ in.bits_b(); },
    [](const Inputs& in) -> Value { return shifted_left(in.bits_a(), in.bits_b()); },
    [](const Inputs& in) -> Value { return shifted_right(in.bits_a(), in.bits_b()); },
    [](const Inputs& in) -> Value { return ~in.bits_a(); },
};
static_assert(std::size(operations) == calculator_operations);

}  // namespace

Value calculate(int operation, const Calculation& inputs) {
  const int known = std::clamp(operation, 0, calculator_operations - 1);
  const Value result = operations[known](Inputs{inputs});
  if (result.is_text() || std::isfinite(result.number())) return result;
  debug::log("Calculator operation " + std::to_string(known) + " has no result for " + inputs.a.text() + " and " +
             inputs.b.text());
  return 0;
}
