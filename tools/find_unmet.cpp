// Lists what the game has and no player meets: types, pictures, sounds, music, texts and achievements that are in no
// room, made by no code and picked by no list.
//
//   find_unmet ASSETS_FOLDER SOURCE_FOLDER
//
// A type is met if a room places it or names it in a property, or if code that is itself met creates it. Pictures,
// sounds and achievements are met if a room, a met type or code that belongs to no type names them.
#include <filesystem>
#include <fstream>
#include <iostream>
#include <map>
#include <nlohmann/json.hpp>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <string_view>
#include <vector>

namespace fs = std::filesystem;

namespace {

using Names = std::set<std::string, std::less<>>;

// Where those who build the game have one of everything, or all names in a list.
constexpr std::string_view workbenches[] = {
    "rm_devroom", "rm_monstertest", "rm_entitytest", "rm_changelevel_test", "rm_import_from_tiled", "gallery_room",
    "entity_test_room", "self_test", "/console/", "core/achievements.h", "core/service_statistics.h"};

bool is_workbench(const fs::path& path) {
  const std::string name = path.generic_string();
  return std::ranges::any_of(workbenches, [&](std::string_view part) { return name.find(part) != std::string::npos; });
}

// What nobody needs to meet, and why.
constexpr std::pair<std::string_view, std::string_view> explained[] = {
    {"ACHIEVEMENT_BETA_TESTER", "a word for the console"},
    {"obj_dev_gameconsole", "the console"},
    {"spr_menu_console", "the console"},
    {"obj_gallery_sign", "a label in the gallery"},
    {"obj_gear", "the levels' wheels are entities with its picture, which can halt"},
    {"obj_null", "removes itself, for maps that are being made"},
    {"spr_flagUS", "the flag of a language that the game doesn't speak"},
    {"exp_objects 170: Razoomniy key", "a name for keys of players' maps"},
};

// Those that the game itself never gives: the distribution service does, as it counts.
constexpr std::pair<std::string_view, std::string_view> given_for_statistics[] = {
    {"ACHIEVEMENT_KILLS", "STAT_KILLS"},
    {"ACHIEVEMENT_PLANTS", "STAT_PLANTS"},
    {"ACHIEVEMENT_PANIC", "STAT_PANIC"},
    {"ACHIEVEMENT_SOULS_SAVED", "STAT_SOUL_SAVE"},
    {"ACHIEVEMENT_SOULS_KILLED", "STAT_SOUL_KILL"},
    {"ACHIEVEMENT_TELEFRAGS", "STAT_TELEFRAGS"},
    {"ACHIEVEMENT_MASSMURDER", "STAT_KILLS"},
    {"ACHIEVEMENT_SERIALKILLER", "STAT_KILLS"},
    {"ACHIEVEMENT_SHARPSHOOTER", "STAT_SNIPER"},
    {"ACHIEVEMENT_STEAMMACHINE", "STAT_LEVELS"},
    {"ACHIEVEMENT_MOMTELE", "STAT_TELESUICIDE"},
    {"ACHIEVEMENT_CUSTOMMAPLOW", "STAT_CUSTOMLEV"},
    {"ACHIEVEMENT_CUSTOMMAPHIGH", "STAT_CUSTOMLEV"},
    {"ACHIEVEMENT_DEATHRUNLOW", "STAT_DEATHRUN"},
    {"ACHIEVEMENT_DEATHRUNMED", "STAT_DEATHRUN"},
    {"ACHIEVEMENT_DEATHRUN", "STAT_DEATHRUN"},
    {"ACHIEVEMENT_RRUNLOW", "STAT_RANDOMRUN"},
    {"ACHIEVEMENT_RRUNMED", "STAT_RANDOMRUN"},
    {"ACHIEVEMENT_RRUNHIGH", "STAT_RANDOMRUN"},
    {"ACHIEVEMENT_GAS", "STAT_GASKILLS"},
    {"ACHIEVEMENT_CUSTOMLANTERN", "STAT_CUSTOMLANTERN"},
    {"ACHIEVEMENT_LANTERNDIE", "STAT_DEATH_LANT"},
    {"ACHIEVEMENT_GIFTS", "STAT_GIFTS"},
};

std::string content_of(const fs::path& path) {
  std::stringstream content;
  content << std::ifstream(path).rdbuf();
  return content.str();
}

std::vector<std::vector<std::string>> rows_of(const fs::path& table) {
  std::vector<std::vector<std::string>> rows;
  std::ifstream file(table);
  std::string row;
  std::getline(file, row);  // the titles
  while (std::getline(file, row)) {
    std::istringstream cells(row);
    rows.emplace_back();
    for (std::string cell; std::getline(cells, cell, '\t');) rows.back().push_back(cell);
  }
  return rows;
}

template <typename Take>
void each_match(const std::string& text, const std::regex& pattern, Take take) {
  for (std::sregex_iterator found(text.begin(), text.end(), pattern), end; found != end; ++found) take(*found);
}

const std::regex asset_name(R"((?:spr|snd|sound|music|vox|cin|obj|ent|ACHIEVEMENT|STAT)_\w*)");

// ---- Rooms ----

// The pages of each table of texts that somebody in a room says or shows, and the entries that name its things.
struct Rooms {
  Names names;
  std::map<std::string, std::set<int>, std::less<>> pages;

  void read(const nlohmann::json& part) {
    if (part.is_string()) return read_text(part.get<std::string>());
    if (part.is_object()) {
      if (part.contains("properties")) read_pages(part["properties"]);
      for (const auto& value : part) read(value);
    } else if (part.is_array()) {
      for (const auto& value : part) read(value);
    }
  }

 private:
  void read_text(const std::string& text) {
    // A container holds a map of its own.
    if (text.starts_with("{"))
      if (const auto inner = nlohmann::json::parse(text, nullptr, false); !inner.is_discarded()) return read(inner);
    each_match(text, asset_name, [&](const std::smatch& found) { names.insert(found.str()); });
    if (std::smatch found; std::regex_match(text, found, std::regex(R"(#(\d+))")))
      pages["exp_objects"].insert(std::stoi(found[1]));
  }

  void read_pages(const nlohmann::json& properties) {
    std::string table;
    std::set<int> lines;
    for (const auto& property : properties) {
      const std::string name = property.value("name", "");
      const auto& value = property["value"];
      if (name == "e_text_file" && value.is_string()) table = value.get<std::string>();
      const bool is_page = name.starts_with("e_text_line") || name.starts_with("e_option_line");
      if (is_page && value.is_number()) lines.insert(value.get<int>());
    }
    if (const auto bracket = table.rfind(']'); bracket != std::string::npos)
      pages[table.substr(bracket + 1)].insert(lines.begin(), lines.end());
  }
};

// ---- Code ----

struct Type {
  std::string name, parent_class, sprite;
};

// A piece of code acts once one of its types is met, or from the start if it belongs to none.
struct Piece {
  std::vector<std::string> classes;
  Names named, begun, created;  // asset names, beginnings of names that are put together, classes
  Names words;                  // all its other literals
  std::set<int> cursor_names;
};

struct Code {
  std::map<std::string, Type, std::less<>> types;  // by class
  std::vector<Piece> pieces;

  explicit Code(const fs::path& assets) {
    for (const auto& row : rows_of(assets / "manifest/objects.tsv"))
      types[row.at(1)] = {row.at(0), "", row.size() > 2 ? row[2] : ""};
  }

  void read(std::string text) {
    text = std::regex_replace(text, std::regex("//[^\n]*"), "");
    text = std::regex_replace(text, std::regex(R"(COLLISION\("\w+")"), "");
    text = std::regex_replace(text, std::regex(R"(tracks\[\] = \{[^}]*)"), "");  // what falls silent
    // Many small types are a line each.
    const std::regex line(R"re((?:^|\n)[A-Z_]+\((?:(\d+), *)?(\w+), *"(\w+)", *(\w+)([^;{}]*?)\)(?=\n|$))re");
    each_match(text, line, [&](const std::smatch& found) {
      declare(found[2], found[4]);
      Piece piece = piece_of(found[5]);
      piece.classes = {found[2]};
      if (found[1].matched) piece.cursor_names.insert(std::stoi(found[1]));
      pieces.push_back(std::move(piece));
    });
    text = std::regex_replace(text, line, "\n");

    Names classes;
    const std::regex declared(R"re(OBJECT\((\w+), *"\w+", *(\w+)\))re");
    each_match(text, declared, [&](const std::smatch& found) {
      declare(found[1], found[2]);
      classes.insert(found[1]);
    });
    text = std::regex_replace(text, declared, "");
    each_match(text, std::regex(R"(\n[^\s/#][^\n;=]*?\b(\w+)::~?\w+\([^\n;]*\{)"), [&](const std::smatch& found) {
      if (types.contains(found[1].str())) classes.insert(found[1]);
    });
    Piece piece = piece_of(text);
    piece.classes.assign(classes.begin(), classes.end());
    pieces.push_back(std::move(piece));
  }

 private:
  void declare(const std::string& type, const std::string& parent) { types[type].parent_class = parent; }

  static Piece piece_of(const std::string& text) {
    Piece piece;
    each_match(text, std::regex(R"re("([^"\n]*)"(\)? *\+| +\w)?)re"), [&](const std::smatch& literal) {
      piece.words.insert(literal[1]);
      each_match(literal[1], asset_name, [&](const std::smatch& found) {
        (literal[2].matched || found.str().ends_with("_") ? piece.begun : piece.named).insert(found.str());
      });
    });
    each_match(text, std::regex(R"(\b(?:create|shoot|strike|throw_gib|put_somewhere)<(\w+)>|&(\w+)::type\(\))"),
               [&](const std::smatch& found) { piece.created.insert(found[found[1].matched ? 1 : 2]); });
    // What the cursor calls a thing: CURSOR_NAME(42), name_of_souls = 23, inspector = "#33"
    const std::regex naming(R"re((?:CURSOR_NAME\(|\bname\w*(?:\[\])? *=|inspector = "#)([^\n]*))re");
    each_match(text, naming, [&](const std::smatch& name) {
      each_match(name[1], std::regex(R"(\b\d+\b)"),
                 [&](const std::smatch& id) { piece.cursor_names.insert(std::stoi(id.str())); });
    });
    return piece;
  }
};

// ---- What follows from what ----

struct Met {
  Names names, begun, classes;
  std::set<int> cursor_names;

  Met(const Code& code, Names from_rooms) : names(std::move(from_rooms)) {
    std::map<std::string, std::string, std::less<>> class_of;
    for (const auto& [type, facts] : code.types) class_of[facts.name] = type;
    std::vector<bool> acts(code.pieces.size());
    for (bool more = true; more;) {
      more = false;
      for (const std::string& name : Names(names))
        if (const auto found = class_of.find(name); found != class_of.end()) more |= meet(code, found->second);
      for (std::size_t i = 0; i < code.pieces.size(); ++i) {
        const Piece& piece = code.pieces[i];
        if (acts[i] || !(piece.classes.empty() || std::ranges::any_of(piece.classes, [&](const std::string& type) {
              return classes.contains(type);
            })))
          continue;
        acts[i] = more = true;
        names.insert(piece.named.begin(), piece.named.end());
        for (const std::string& beginning : piece.begun) {
          if (beginning.find('_') + 1 < beginning.size())
            begun.insert(beginning);
          else  // only the kind: the rest stands beside it
            for (const std::string& first : piece.words)
              for (const std::string& second : piece.words) names.insert(beginning + first + second);
        }
        cursor_names.insert(piece.cursor_names.begin(), piece.cursor_names.end());
        for (const std::string& type : piece.created) meet(code, type);
      }
    }
  }

  bool has(const std::string& name) const {
    return names.contains(name) ||
           std::ranges::any_of(begun, [&](const std::string& beginning) { return name.starts_with(beginning); });
  }

 private:
  // Whoever meets a thing meets what it inherits as well. "obj_dev_materials_wood" is one of "obj_dev_materials".
  bool meet(const Code& code, const std::string& type) {
    const auto found = code.types.find(type);
    if (found == code.types.end() || !classes.insert(type).second) return false;
    const auto& [name, parent_class, sprite] = found->second;
    names.insert(name);
    if (!sprite.empty()) names.insert(sprite);
    meet(code, parent_class);
    for (const auto& [other, facts] : code.types)
      if (name.starts_with(facts.name + "_")) meet(code, other);
    return true;
  }
};

std::map<int, std::string> texts_of(const fs::path& table) {
  std::map<int, std::string> texts;
  each_match(content_of(table), std::regex(R"re(\{(\d+), *"((?:[^"\\]|\\.)+)")re"),
             [&](const std::smatch& found) { texts[std::stoi(found[1])] = found[2]; });
  return texts;
}

}  // namespace

int main(int argument_count, char** arguments) {
  if (argument_count != 3) return 2;
  const fs::path assets = arguments[1], source = arguments[2];

  Rooms rooms;
  for (const char* folder : {"rooms", "maps", "characters", "particles", "projectiles"})
    for (const auto& file : fs::recursive_directory_iterator(assets / folder))
      if ((file.path().extension() == ".tmj" || file.path().extension() == ".json") && !is_workbench(file.path()))
        rooms.read(nlohmann::json::parse(std::ifstream(file.path())));

  Code code(assets);
  for (const auto& file : fs::recursive_directory_iterator(source)) {
    const auto extension = file.path().extension();
    if ((extension != ".cpp" && extension != ".h") || is_workbench(file.path())) continue;
    code.read(content_of(file.path()));
  }
  Met met(code, rooms.names);
  for (const auto& [achievement, statistic] : given_for_statistics)
    if (met.has(std::string(statistic))) met.names.emplace(achievement);
  rooms.pages["exp_objects"].insert(met.cursor_names.begin(), met.cursor_names.end());
  each_match(content_of(source / "text/thoughts.h"), std::regex(R"(= (\d+),)"),  // whoever has a name is needed by code
             [&](const std::smatch& found) { rooms.pages["thoughts"].insert(std::stoi(found[1])); });

  int unmet = 0;
  const auto report = [&](std::string_view kind, const std::string& what) {
    if (std::ranges::any_of(explained, [&](const auto& one) { return one.first == what; })) return;
    std::cout << kind << "\t" << what << "\n";
    ++unmet;
  };
  for (const auto& [type, facts] : code.types)
    if (!met.classes.contains(type)) report("type", facts.name);
  for (const auto& row : rows_of(assets / "manifest/sprites.tsv"))
    if (!met.has(row[0])) report("picture", row[0]);
  for (const auto& row : rows_of(assets / "manifest/sounds.tsv"))
    if (!met.has(row[0])) report("sound", row[0]);
  const std::string achievements = content_of(source / "core/achievements.h");
  each_match(achievements, std::regex(R"(ACHIEVEMENT_\w+)"), [&](const std::smatch& found) {
    if (!met.has(found.str())) report("achievement", found.str());
  });
  constexpr std::pair<const char*, const char*> tables[] = {{"diag", "dialogue"}, {"thoughts", "thoughts"},
      {"encounters", "encounters"}, {"deathrun_message", "deathrun"}, {"exp_objects", "inspector"}};
  for (const auto& [table, file] : tables)
    for (const auto& [id, text] : texts_of(source / "text/english" / (std::string(file) + ".cpp")))
      if (!rooms.pages[table].contains(id)) report("text", std::string(table) + " " + std::to_string(id) + ": " + text);
  if (unmet > 0)
    std::cout << "What a new function makes, as create<Type>() does, is met once find_unmet.cpp knows its name.\n";
  return unmet == 0 ? 0 : 1;
}
