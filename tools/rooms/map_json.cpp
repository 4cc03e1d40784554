#include "map_json.h"

#include "plan_text.h"

static Json property(const std::string& name, const std::string& value) {
  if (value == "true" || value == "false") return {{"name", name}, {"type", "bool"}, {"value", value == "true"}};
  if (!is_number(value)) return {{"name", name}, {"type", "string"}, {"value", value}};
  if (value.find('.') == std::string::npos) return {{"name", name}, {"type", "int"}, {"value", std::stoi(value)}};
  return {{"name", name}, {"type", "float"}, {"value", std::stod(value)}};
}

Json properties_of(const Properties& properties) {
  Json list = Json::array();
  for (const auto& [name, value] : properties) list.push_back(property(name, value));
  return list;
}
