#include "entities/screen/dialogue_texts.h"

#include "core/preferences.h"
#include "entities/core/text_files.h"
#include "runtime/globals.h"
#include "text/tables_for_maps.h"

namespace {

Value element(const Value& value, int number) {
  const List* list = value.as_list();
  return list && number >= 0 && number < std::ssize(*list) ? (*list)[static_cast<std::size_t>(number)] : Value();
}

std::optional<std::string> text_when(bool there, const Value& value) {
  if (!there) return {};
  return value.text();
}

}  // namespace

DialogueTexts::DialogueTexts(std::string_view source, const std::string& assets_folder) {
  if (source.empty()) return;
  const bool by_language = source.starts_with("[,]");
  if (!by_language && !source.starts_with("[]")) {
    name_ = entity_get_text_file(assets_folder, std::string(source));
    if (!name_.empty()) kind_ = Kind::file;
    return;
  }
  source.remove_prefix(by_language ? 3 : 2);
  if (text::is_table_for_maps(source)) {
    name_ = source;
    kind_ = Kind::table;
  } else if (globals::has(source)) {
    list_ = globals::get(source);
    if (by_language) list_ = element(list_, global::config_language);
    kind_ = Kind::list;
  }
}

std::optional<std::string> DialogueTexts::text(int number, const std::string& own) const {
  switch (kind_) {
    case Kind::none: return text_when(!own.empty(), own);
    case Kind::table: return std::optional<std::string>(text::text_for_maps(name_, global::config_language, number));
    case Kind::list: {
      const Value found = element(list_, number);
      return text_when(found.is_text() || found.is_numeric(), found);
    }
    case Kind::file: {
      const Value line = entity_get_text_line(name_, number);
      return text_when(line.is_text(), line);
    }
  }
  return {};
}
