/*
 * Turns a number, a listed name or a lower-case "#rrggbb" into the text of one number, and throws
 * on anything else.
 */
#include "colors.h"

#include <map>
#include <stdexcept>

#include "plan_text.h"

std::string color_number(const std::string& color) {
  static const std::map<std::string, std::string> lights{
      {"white", "#ffffff"}, {"candle", "#ffd080"}, {"warm", "#ffb060"}, {"orange", "#ffa040"}, {"red", "#ff3020"},
      {"green", "#60ff80"}, {"cyan", "#60f0ff"},   {"blue", "#4060ff"}, {"moon", "#90b0e0"},   {"violet", "#b060ff"},
      {"pink", "#ff90b0"},  {"gold", "#ffc830"},   {"grey", "#808890"},
  };
  if (is_number(color)) return color;
  const auto known = lights.find(color);
  const std::string& code = known == lights.end() ? color : known->second;
  // Nothing but six hexadecimal digits after the "#" gets past this, so std::stoi below reads them
  // all.
  if (code.size() != 7 || code[0] != '#' || code.find_first_not_of("0123456789abcdef", 1) != std::string::npos)
    throw std::runtime_error("no colour: " + color);
  const int number = std::stoi(code.substr(1), nullptr, 16);
  // Red and blue change places: "#ff8040" is 0xff8040 and becomes 0x4080ff, written "4227327".
  return std::to_string((number & 0xff) << 16 | (number & 0xff00) | number >> 16);  // blue comes first
}
