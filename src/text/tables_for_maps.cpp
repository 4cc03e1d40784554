#include "text/tables_for_maps.h"

#include <algorithm>
#include <array>
#include <span>

#include "runtime/globals.h"
#include "text/deathrun.h"
#include "text/dialogue.h"
#include "text/encounters.h"
#include "text/messages.h"
#include "text/statistics.h"
#include "text/thoughts.h"

namespace text {
namespace {

class TableForMaps {
 public:
  template <std::size_t COUNT>
  TableForMaps(const char* name, const TextTable<COUNT>& table) : name_(name), global_(name, [this] { return list(); }) {
    std::ranges::copy(table, languages_.begin());
  }

  std::string_view name() const { return name_; }

  std::optional<std::string_view> text(int language, int id) const {
    if (language < 0 || language >= std::ssize(languages_)) return {};
    const auto& texts = languages_[static_cast<std::size_t>(language)];
    if (id < 0 || id >= std::ssize(texts)) return {};
    return texts[static_cast<std::size_t>(id)];
  }

 private:
  Value list() const {
    List languages;
    for (const auto& texts : languages_) languages.push_back(Value::list({texts.begin(), texts.end()}));
    return Value::list(std::move(languages));
  }

  std::string_view name_;
  std::array<std::span<const std::string_view>, language::count> languages_;
  GlobalDeclaration global_;
};

const TableForMaps tables[] = {
    {"diag", diag},
    {"extra_misc", extra_misc},
    {"encounters", encounters},
    {"deathrun_message", deathrun_message},
    {"stats", stats},
    {"thoughts", thoughts},
};

const TableForMaps* find(std::string_view name) {
  const auto found = std::ranges::find(tables, name, &TableForMaps::name);
  return found == std::end(tables) ? nullptr : found;
}

}  // namespace

bool is_table_for_maps(std::string_view name) { return find(name) != nullptr; }

std::optional<std::string_view> text_for_maps(std::string_view table, int language, int id) {
  const TableForMaps* found = find(table);
  return found ? found->text(language, id) : std::nullopt;
}

}  // namespace text
