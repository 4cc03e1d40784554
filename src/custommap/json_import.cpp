#include "custommap/json_import.h"

#include "runtime/files.h"
#include "runtime/globals.h"
#include "runtime/json.h"

Value json_import(const std::string& name) {
  if (name.starts_with('@')) return globals::get(name);
  const std::optional<std::string> text = files::read_text(name);
  return text ? json::parse(*text).value : Value();
}
