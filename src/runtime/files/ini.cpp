#include "runtime/ini.h"

#include <algorithm>
#include <charconv>
#include <cmath>

#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/value.h"

// A value stands bare or between the first and the last quotation mark of its line, so that quotation marks and
// backslashes in it need no care. Only a text with line breaks is written in a form of its own: \"one\ntwo".
namespace {

constexpr std::size_t largest_settings = 1 << 20;

std::string_view trimmed(std::string_view text) {
  const std::size_t first = text.find_first_not_of(" \t");
  if (first == std::string_view::npos) return {};
  return text.substr(first, text.find_last_not_of(" \t") - first + 1);
}

constexpr std::string_view with_line_breaks = "\\\"";

std::string written(std::string_view text) {
  if (text.find_first_of(std::string_view("\n\r\0", 3)) == std::string_view::npos)
    return '"' + std::string(text) + '"';
  std::string escaped(with_line_breaks);
  for (char letter : text) switch (letter) {
      case '\n': escaped += "\\n"; break;
      case '\r': escaped += "\\r"; break;
      case '\0': escaped += "\\0"; break;
      case '\\': escaped += "\\\\"; break;
      default: escaped += letter;
    }
  return escaped + '"';
}

std::string read(std::string_view value) {
  if (value.size() >= 3 && value.starts_with(with_line_breaks) && value.ends_with('"')) {
    std::string text;
    value = value.substr(2, value.size() - 3);
    for (std::size_t i = 0; i < value.size(); ++i) {
      if (value[i] != '\\' || i + 1 == value.size()) {
        text += value[i];
        continue;
      }
      const char letter = value[++i];
      text += letter == 'n' ? '\n' : letter == 'r' ? '\r' : letter == '0' ? '\0' : letter;
    }
    return text;
  }
  const bool quoted = value.size() >= 2 && value.starts_with('"') && value.ends_with('"');
  return std::string(quoted ? value.substr(1, value.size() - 2) : value);
}

}  // namespace

IniFile IniFile::parse(std::string_view text) {
  IniFile file;
  file.sections_.emplace_back();
  while (text.starts_with("\xef\xbb\xbf")) text.remove_prefix(3);
  if (text.size() > largest_settings) debug::log("Settings that go on for too long are cut short");
  for (std::string& line : files::lines_of(text.substr(0, largest_settings))) {
    line.resize(line.find_last_not_of('\r') + 1);
    const std::string_view content = trimmed(line);
    if (content.starts_with('[') && content.ends_with(']')) {
      file.sections_.push_back({std::string(content.substr(1, content.size() - 2)), {}});
      continue;
    }
    const std::size_t equals = content.find('=');
    Line entry;
    if (equals != std::string_view::npos && !content.starts_with(';') && !content.starts_with('#')) {
      entry.key = trimmed(content.substr(0, equals));
      entry.value = read(trimmed(content.substr(equals + 1)));
    }
    entry.text = std::move(line);
    file.sections_.back().lines.push_back(std::move(entry));
  }
  return file;
}

IniFile IniFile::load(std::string_view path) {
  if (files::size(path) > static_cast<std::int64_t>(16 * largest_settings)) {
    debug::log("These are no settings: \"" + std::string(path) + "\"");
    return parse("");
  }
  return parse(files::read_text(path).value_or(""));
}

std::string IniFile::to_text() const {
  std::string text;
  for (const Section& section : sections_) {
    if (!section.name.empty() || &section != &sections_.front()) text += '[' + section.name + "]\n";
    for (const Line& line : section.lines) text += line.text + '\n';
  }
  return text;
}

bool IniFile::save(std::string_view path) const { return files::write(path, to_text()); }

const IniFile::Line* IniFile::find(std::string_view section, std::string_view key) const {
  if (key.empty()) return nullptr;
  for (const Section& one : sections_)
    if (one.name == section)
      for (const Line& line : one.lines)
        if (line.key == key) return &line;
  return nullptr;
}

bool IniFile::has(std::string_view section, std::string_view key) const { return find(section, key) != nullptr; }

std::string IniFile::text(std::string_view section, std::string_view key, std::string_view otherwise) const {
  const Line* line = find(section, key);
  return line ? line->value : std::string(otherwise);
}

double IniFile::number(std::string_view section, std::string_view key, double otherwise) const {
  const Line* line = find(section, key);
  double number = 0;
  return line && spells_number(trimmed(line->value), number) && std::isfinite(number) ? number : otherwise;
}

void IniFile::put(std::string_view section, std::string_view key, std::string written, std::string value) {
  Line line{std::string(key) + '=' + std::move(written), std::string(key), std::move(value)};
  if (const Line* known = find(section, key)) {
    *const_cast<Line*>(known) = std::move(line);
    return;
  }
  if (sections_.empty()) sections_.emplace_back();
  auto home = std::find_if(sections_.begin(), sections_.end(), [&](const Section& one) { return one.name == section; });
  if (home == sections_.end()) home = sections_.insert(home, {std::string(section), {}});
  // Before the blank lines that part it from the next section.
  auto place = home->lines.end();
  while (place != home->lines.begin() && trimmed(std::prev(place)->text).empty()) --place;
  home->lines.insert(place, std::move(line));
}

void IniFile::set(std::string_view section, std::string_view key, std::string_view text) {
  put(section, key, written(text), std::string(text));
}

void IniFile::set(std::string_view section, std::string_view key, double number) {
  char digits[32];
  const std::string text(digits, std::to_chars(digits, digits + sizeof digits, number).ptr);
  put(section, key, text, text);
}

void IniFile::erase(std::string_view section, std::string_view key) {
  if (key.empty()) return;
  for (Section& one : sections_)
    if (one.name == section) std::erase_if(one.lines, [key](const Line& line) { return line.key == key; });
}

void IniFile::erase_section(std::string_view section) {
  std::erase_if(sections_, [section](const Section& one) { return one.name == section; });
}

std::vector<std::string> IniFile::sections() const {
  std::vector<std::string> names;
  for (const Section& one : sections_)
    if (!one.name.empty() && std::find(names.begin(), names.end(), one.name) == names.end()) names.push_back(one.name);
  return names;
}

std::vector<std::string> IniFile::keys(std::string_view section) const {
  std::vector<std::string> keys;
  for (const Section& one : sections_)
    if (one.name == section)
      for (const Line& line : one.lines)
        if (!line.key.empty()) keys.push_back(line.key);
  return keys;
}
