#include "player/custom_character.h"

#include <cmath>

#include "player/character_fields.h"
#include "player/globals_character.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/ini.h"

namespace {

constexpr const char* section = "Custom Character";
constexpr const char* own_file = "config/nocthera_character.nchar";

LegacyCustomCharacter& own() {
  static LegacyCustomCharacter character;
  return character;
}

// Files may come from anybody.
int whole_number(const IniFile& file, const CharacterField& field, int otherwise) {
  const double number = file.number(section, field.key, otherwise);
  return std::abs(number) <= 0x7fffffff ? static_cast<int>(number) : otherwise;
}

bool save(const std::string& path) {
  IniFile file = IniFile::load(path);
  const std::string before = file.to_text();
  file.set(section, "Name", global::customplayer_name);
  for (const CharacterField& field : character_fields()) file.set(section, field.key, *field.custom);
  return (files::exists(path) && file.to_text() == before) || file.save(path);
}

}  // namespace

void LegacyCustomCharacter::import(std::string_view path) {
  if (!files::exists(path)) return debug::log("File \"" + std::string(path) + "\" not found");
  const IniFile file = IniFile::load(path);
  name = file.text(section, "Name", "Cain");
  for (const CharacterField& field : character_fields())
    look.*field.member = whole_number(file, field, field.standard);
  debug::log("Character \"" + std::string(path) + "\" loaded");
}

void LegacyCustomCharacter::override() const {
  global::customplayer_name = name;
  for (const CharacterField& field : character_fields()) *field.custom = look.*field.member;
}

void LegacyCustomCharacter::set_default() {
  name = "Cain";
  for (const CharacterField& field : character_fields()) look.*field.member = field.standard;
}

void LegacyCustomCharacter::reset() {
  name = global::customplayer_name;
  look = custom_character_look();
}

void config_player_load(std::string_view path) {
  const IniFile file = IniFile::load(path);
  global::customplayer_name = file.text(section, "Name", global::customplayer_name);
  for (const CharacterField& field : character_fields()) *field.custom = whole_number(file, field, *field.custom);
  own().reset();
}

void config_player_reset() {
  LegacyCustomCharacter standard;
  standard.set_default();
  standard.override();
}

bool config_player_save() {
  own().reset();
  return save(own_file);
}

void config_player_give_back() { own().override(); }

std::string saved_character_path(const std::string& name) {
  std::string file = name;
  for (char& letter : file)
    if (static_cast<unsigned char>(letter) < 32 || std::string_view("/\\:*?\"<>|").find(letter) != std::string_view::npos)
      letter = '_';
  // Another's file may be called the same: what no file name can hold became "_", and friends choose any name.
  std::string path = "characters/" + file + ".nchar";
  for (int number = 1; files::exists(path) && IniFile::load(path).text(section, "Name", name) != name; ++number)
    path = "characters/" + file + "(" + std::to_string(number) + ").nchar";
  return path;
}

bool config_player_save_custom() { return save(saved_character_path(global::customplayer_name)); }
