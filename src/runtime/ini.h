#pragma once

#include <string>
#include <string_view>
#include <vector>

// Settings in sections. Sections, keys and their order that the game doesn't know stay as they are, and any text
// comes back as it was written.
class IniFile {
 public:
  static IniFile parse(std::string_view text);  // what lies beyond a megabyte is left out
  static IniFile load(std::string_view path);  // empty when there is no such file
  std::string to_text() const;
  [[nodiscard]] bool save(std::string_view path) const;

  bool has(std::string_view section, std::string_view key) const;
  std::string text(std::string_view section, std::string_view key, std::string_view otherwise) const;
  double number(std::string_view section, std::string_view key, double otherwise) const;
  void set(std::string_view section, std::string_view key, std::string_view text);
  void set(std::string_view section, std::string_view key, double number);
  void erase(std::string_view section, std::string_view key);
  void erase_section(std::string_view section);
  std::vector<std::string> sections() const;
  std::vector<std::string> keys(std::string_view section) const;

 private:
  struct Line {
    std::string text;        // as it stands in the file
    std::string key, value;  // empty for blank lines and remarks
  };
  struct Section {
    std::string name;  // "" for what stands before the first one
    std::vector<Line> lines;
  };
  std::vector<Section> sections_;
  const Line* find(std::string_view section, std::string_view key) const;
  void put(std::string_view section, std::string_view key, std::string written, std::string value);
};
