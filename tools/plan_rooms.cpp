// Draws rooms from their plans: walls, floors, doors and furniture become maps that the Tiled editor opens.
//
//     plan_rooms ASSETS_FOLDER PLAN.txt...
//
// writes ASSETS_FOLDER/rooms/NAME.tmj for every plan, and the tileset of all placeable things, objects.tsj. docs/rooms.md
// tells the language of the plans.
#include <algorithm>
#include <array>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <map>
#include <optional>
#include <sstream>
#include <stdexcept>
#include <string>
#include <vector>

#include <nlohmann/json.hpp>

namespace {

namespace fs = std::filesystem;
using Json = nlohmann::ordered_json;
using Words = std::vector<std::string>;

// In pixels. Plans give rooms in cells and things in pixels, so a sum that mixes the two has to go
// through this number.
constexpr int cell = 16;
constexpr int face_height = 3;  // cells from the foot of a wall to its top
// Goes into the written files as text and is not opened here. Tiled resolves it from the folder of
// the map or tileset, which is ASSETS_FOLDER/rooms.
const std::string pictures = "../../build/assets/sprites/";

// ---- What the game knows -----------------------------------------------------------------------------

struct Picture {
  // Width is that of a single frame. The origin is the point of the picture that lands on a
  // thing's x and y.
  int frames, width, height, origin_x, origin_y;
};

// Pads short rows with empty texts to eight columns, so callers may index up to row[7] without a
// check. Longer rows keep their length.
std::vector<Words> read_table(const fs::path& file) {
  std::ifstream in(file);
  if (!in) throw std::runtime_error("can't read " + file.string());
  std::vector<Words> rows;
  std::string line;
  // The first line holds the column heads and is dropped.
  std::getline(in, line);
  while (std::getline(in, line)) {
    Words& row = rows.emplace_back();
    std::istringstream cells(line);
    for (std::string text; std::getline(cells, text, '\t');) row.push_back(text);
    row.resize(std::max<std::size_t>(row.size(), 8));
  }
  return rows;
}

// PlanReader, ObjectTiles and MapWriter keep a reference to this, so it has to outlive them all.
// If a name comes twice in a table, the later row wins.
struct Manifest {
  std::map<std::string, Picture> pictures;
  std::map<std::string, std::string> sprite_of_type;

  explicit Manifest(const fs::path& assets) {
    for (const Words& row : read_table(assets / "manifest/sprites.tsv"))
      pictures[row[0]] = {std::stoi(row[1]), std::stoi(row[2]), std::stoi(row[3]), std::stoi(row[4]), std::stoi(row[5])};
    // An empty third column is kept on purpose: it marks a type without a picture, which
    // write_thing turns into a zone or a point.
    for (const Words& row : read_table(assets / "manifest/objects.tsv")) sprite_of_type[row[0]] = row[2];
  }
  // Throws on an unknown name. When a door asks while a plan is being read, the message gains the
  // plan's file and line on its way out.
  const Picture& picture(const std::string& name) const {
    const auto found = pictures.find(name);
    if (found == pictures.end()) throw std::runtime_error("there is no picture " + name);
    return found->second;
  }
};

// How much of the floor a piece of furniture takes, up from its foot; tall ones hide who stands behind them.
struct Body {
  // In pixels, as is narrower.
  int depth = 10;
  bool tall = false;
  int narrower = 2;  // than the picture, on each side
};

// The table is asked first, then the prefix of the name. A type that is listed with nullopt can be
// walked through although its prefix would give it a body; an unlisted obj_cycler_ or
// obj_interact_ type gets the default 10 pixels, and anything else, such as a door, gets none.
std::optional<Body> body_of(const std::string& type) {
  static const std::map<std::string, std::optional<Body>> special{
      {"obj_cycler_bed1", Body{34}},
      {"obj_cycler_tableLibrary", Body{18}},
      {"obj_cycler_piano", Body{20}},
      {"obj_cycler_Deevan", Body{14}},
      {"obj_cycler_lavkaL", Body{30}},
      {"obj_cycler_mansionBooks", Body{10, true}},
      {"obj_cycler_organizerBig", Body{10, true}},
      {"obj_cycler_sideboard", Body{10, true}},
      {"obj_interact_fridge", Body{10, true}},
      {"obj_interact_pillar", Body{12, true, 4}},
      {"obj_interact_fireplace", Body{8}},
      {"obj_interact_graveyardLight", Body{5, false, 5}},
      {"obj_interact_factoryLamp", Body{5, false, 5}},
      {"obj_interact_abelLamp", Body{5, false, 6}},
      {"obj_interact_torchMansionBig", Body{6, false, 4}},
      {"obj_interact_torchMetal", Body{6, false, 4}},
      {"obj_interact_demonicTorch", Body{6, false, 4}},
      {"obj_interact_explosives", Body{8, false, 4}},
      {"obj_cycler_treeScaryA", Body{8, true, 22}},
      {"obj_cycler_treeScaryB", Body{8, true, 22}},
      {"obj_cycler_treeScaryC", Body{8, true, 22}},
      {"obj_cycler_treeScaryD", Body{8, true, 22}},
      {"obj_cycler_tree_classic", Body{8, true, 22}},
      {"obj_cycler_treeWebA", Body{8, true, 18}},
      {"obj_cycler_treeWebB", Body{8, true, 18}},
      {"obj_cycler_treeScaryRnd", std::nullopt},
      {"obj_cycler_snowTreeA", Body{10, true, 12}},
      {"obj_cycler_snowTreeB", Body{10, true, 12}},
      {"obj_cycler_snowTreeC", Body{10, true, 10}},
      {"obj_cycler_snowTreeD", Body{10, true, 10}},
      {"obj_cycler_snowTreeE", Body{10, true, 10}},
      {"obj_cycler_christmastree_big", Body{14, true, 12}},
      {"obj_cycler_christmastree_small", Body{8, false, 6}},
      {"obj_cycler_kitchenWallTumbaA", std::nullopt},
      {"obj_cycler_pentaHell", std::nullopt},
      {"obj_cycler_pentaSafe", std::nullopt},
      {"obj_cycler_fishDead", std::nullopt},
      {"obj_cycler_gazetaBig", std::nullopt},
      {"obj_cycler_metla", std::nullopt},
      {"obj_cycler_kocherga", std::nullopt},
      {"obj_cycler_bankaA", std::nullopt},
      {"obj_interact_tableTorch", std::nullopt},
      {"obj_interact_frog", std::nullopt},
      {"obj_interact_hangedClaudia", std::nullopt},
      {"obj_interact_wood", std::nullopt},  // these bring walls of their own
      {"obj_interact_steamWall", std::nullopt},
      {"obj_interact_mansionWindowBig", std::nullopt},
  };
  if (const auto known = special.find(type); known != special.end()) return known->second;
  const bool stands = type.starts_with("obj_cycler_") || type.starts_with("obj_interact_");
  return stands ? std::optional<Body>(Body{}) : std::nullopt;
}

// What steps on a floor sound like.
std::string material_of(const std::string& floor) {
  // A floor that isn't listed is its own material: parquet gives wood, but a floor called stone
  // stays stone. The result completes the name of an obj_dev_materials_ type.
  static const std::map<std::string, std::string> others{
      {"oldwood", "wood"}, {"parquet", "wood"}, {"tiles", "tile"}, {"bath", "tile"}, {"hell", "bog"}};
  const auto known = others.find(floor);
  return known == others.end() ? floor : known->second;
}

// ---- Plans -------------------------------------------------------------------------------------------

struct Area {
  int x = 0, y = 0, width = 0, height = 0;
};

// The area is the rectangle of the room line and serves as the origin for what follows in the
// plan. Floor added or taken away later shows in Plan::floor alone.
struct Space {
  std::string name, floor, wall;
  Area area;  // in cells
  bool wild() const { return wall == "wild"; }  // no walls: the ground goes on, out of reach
};

// For things with a picture x and y tell where its origin falls, for zones the upper left corner.
// Width and height must be set together, because write_thing tests the width and then reads both.
struct Thing {
  std::string type, picture = {};  // the picture only where it isn't the type's own
  double x = 0, y = 0;             // in pixels
  std::optional<double> width = {}, height = {};  // of zones
  std::vector<std::pair<std::string, std::string>> properties = {};
};

struct Patch {
  std::string tiles;
  Area area;
};

struct Plan {
  std::string name;
  int columns = 0, rows = 0;
  std::vector<std::pair<std::string, std::string>> properties;
  std::vector<Space> spaces;
  std::vector<Patch> patches;
  std::vector<Thing> things;
  Words forest;            // trees for the ground out of reach
  // Row by row, the index being y * columns + x. The numbers point into spaces, so spaces may grow
  // at the end but must not be reordered.
  std::vector<int> floor;  // by cell: the number of its space, or none

  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < columns && y < rows; }
  // Outside the map there is no floor, so code that looks at neighbours may step over the edge and
  // finds wall there.
  int space_at(int x, int y) const { return inside(x, y) ? floor[std::size_t(y * columns + x)] : none; }
  bool is_floor(int x, int y) const { return space_at(x, y) != none; }
  // The last call wins: floor laid over another space takes its cells, and Plan::none turns them
  // back into wall.
  void lay(const Area& area, int space) {
    for (int y = area.y; y < area.y + area.height; ++y)
      for (int x = area.x; x < area.x + area.width; ++x) {
        if (!inside(x, y)) throw std::runtime_error("a floor reaches out of the map");
        floor[std::size_t(y * columns + x)] = space;
      }
  }
  static constexpr int none = -1;
};

// Quotes keep blanks inside a word and are dropped themselves: set title "Old house" # note gives
// set, title and Old house. A # begins a comment just where a word could begin, so a#b stays
// whole.
Words words_of(const std::string& line) {
  Words words;
  std::string word;
  // The flag any tells an empty quoted word, which counts, from a second blank in a row, which
  // doesn't.
  bool quoted = false, any = false;
  // The added blank pushes out the last word of the line.
  for (char c : line + " ") {
    if (c == '"') {
      quoted = !quoted;
    } else if (!quoted && (c == ' ' || c == '\t')) {
      if (any) words.push_back(word);
      word.clear();
      any = false;
      continue;
    } else if (!quoted && c == '#' && !any) {
      break;
    } else {
      word += c;
    }
    any = true;
  }
  return words;
}

bool is_number(const std::string& text) {
  // A lone minus or point is turned away because std::stoi would throw on it.
  return !text.empty() && text.find_first_not_of("-.0123456789") == std::string::npos && text != "-" && text != ".";
}

// The constructor does all the reading. Lines are taken in order, and most of them refer to the
// latest room, so their order in the plan matters.
class PlanReader {
 public:
  PlanReader(const fs::path& file, const Manifest& manifest) : manifest_(manifest) {
    plan_.name = file.stem().string();
    plan_.properties.emplace_back("class", "level");
    std::ifstream in(file);
    if (!in) throw std::runtime_error("can't read " + file.string());
    int number = 0;
    for (std::string line; std::getline(in, line);) {
      ++number;
      try {
        if (const Words words = words_of(line); !words.empty()) take(words);
      } catch (const std::exception& fault) {
        // Faults from deeper down, such as words.at() on a line that is too short, get the plan's
        // file and line here.
        throw std::runtime_error(file.string() + ":" + std::to_string(number) + ": " + fault.what());
      }
    }
    // Waits for the last line, because a way may lead to a room that the plan describes further
    // down.
    for (const Opening& opening : openings_) open(opening);
  }
  // Moves the plan out, so call it once.
  Plan plan() { return std::move(plan_); }

 private:
  // Here y is the room's uppermost row of floor, so the lowest row of the wall is y - 1. The space
  // is the room being left, needed to name it in an error.
  struct Opening {
    int space, x, y, width;  // of the foot of the wall
  };

  // A fraction is cut off by std::stoi: 2.5 gives 2.
  static int whole(const Words& words, std::size_t index) {
    if (index >= words.size() || !is_number(words[index])) throw std::runtime_error("a number is missing");
    return std::stoi(words[index]);
  }
  Space& here() {
    if (plan_.spaces.empty()) throw std::runtime_error("no room yet");
    return plan_.spaces.back();
  }
  // Positions count from the corner of the latest room and may be negative. In a room at 10, 5 the
  // words 2 -3 4 3 give the area 12, 2, 4, 3.
  Area area_here(const Words& words, std::size_t first) {
    const Area& own = here().area;
    return {own.x + whole(words, first), own.y + whole(words, first + 1), whole(words, first + 2), whole(words, first + 3)};
  }

  void take(const Words& words) {
    const std::string& what = words[0];
    if (what == "size") {
      plan_.columns = whole(words, 1);
      plan_.rows = whole(words, 2);
      // Wipes the floor, so size has to come before the first room. Without it the map has no
      // cells and lay throws at once.
      plan_.floor.assign(std::size_t(plan_.columns * plan_.rows), Plan::none);
    } else if (what == "set") {
      plan_.properties.emplace_back(words.at(1), words.at(2));
    } else if (what == "room") {
      // The words are room NAME X Y WIDTH HEIGHT FLOOR WALL. The space is added before its floor
      // is laid, since its number is its place in the list.
      plan_.spaces.push_back({words.at(1), words.at(6), words.at(7), {whole(words, 2), whole(words, 3), whole(words, 4), whole(words, 5)}});
      plan_.lay(here().area, int(plan_.spaces.size()) - 1);
    } else if (what == "floor") {
      plan_.lay(area_here(words, 1), int(plan_.spaces.size()) - 1);
    } else if (what == "wall") {
      plan_.lay(area_here(words, 1), Plan::none);
    } else if (what == "patch") {
      plan_.patches.push_back({words.at(1), area_here(words, 2)});
    } else if (what == "forest") {
      // A second forest line replaces the first. A tree named twice in the line grows twice as
      // often, as write_forest picks by place in this list.
      plan_.forest.assign(words.begin() + 1, words.end());
    } else if (what == "way") {
      openings_.push_back({int(plan_.spaces.size()) - 1, here().area.x + whole(words, 1), here().area.y, whole(words, 2)});
    } else if (what == "door") {
      take_door(words);
    } else {
      // Whatever isn't a keyword is taken for a type, so a misspelt keyword ends in the message
      // that there is no such thing.
      take_thing(words);
    }
  }

  // door PICTURE CELL [steel|brass|copper] [property=value...]: in the wall above the room
  void take_door(const Words& words) {
    const Picture& look = manifest_.picture(words.at(1));
    // In whole cells, rounded down; the hole in the wall gets this width.
    const int width = look.width / cell;
    const Space& room = here();
    const int column = room.area.x + whole(words, 2);
    openings_.push_back({int(plan_.spaces.size()) - 1, column, room.area.y, width});
    Thing door{"obj_doors", words[1]};
    // The middle of the opening: a door 3 cells wide in column 10 gets 160 + 24 = 184.
    door.x = column * cell + width * cell / 2;
    // Puts the lower edge of the picture on the upper edge of the room's floor. With the floor at
    // row 10, a height of 48 and an origin_y of 8 the door's y is 160 - 40 = 120, and its picture
    // reaches from 112 to 160.
    door.y = room.area.y * cell - (look.height - look.origin_y);
    std::size_t next = 3;
    // A word without an equals sign is the kind of door: steel gives obj_door_steel.
    if (next < words.size() && words[next].find('=') == std::string::npos) door.type = "obj_door_" + words[next++];
    take_properties(door, words, next);
    // Properties turn the door into an ent_door, which names its picture in properties of its own,
    // placed before those of the plan.
    if (!door.properties.empty()) {
      door.type = "ent_door";
      door.properties.insert(door.properties.begin(), {{"e_sprite", words[1]}, {"e_mask", words[1]}});
    }
    plan_.things.push_back(door);
  }

  // TYPE X Y [WIDTH HEIGHT] [property=value...], in pixels from the upper left corner of the room's floor
  void take_thing(const Words& words) {
    Thing thing{words[0], ""};
    if (!manifest_.sprite_of_type.contains(thing.type)) throw std::runtime_error("there is no " + thing.type);
    thing.x = here().area.x * cell + whole(words, 1);
    thing.y = here().area.y * cell + whole(words, 2);
    std::size_t next = 3;
    // Two more numbers make the thing a zone. A property can't be mistaken for one, as its equals
    // sign fails is_number; a single number falls through to take_properties and is refused there.
    if (words.size() > 4 && is_number(words[3])) {
      thing.width = whole(words, 3);
      thing.height = whole(words, 4);
      next = 5;
    }
    take_properties(thing, words, next);
    plan_.things.push_back(thing);
  }

  static void take_properties(Thing& thing, const Words& words, std::size_t next) {
    for (; next < words.size(); ++next) {
      // Splits at the first equals sign, so the value may hold more of them. It stays text until
      // property() chooses its type.
      const std::size_t equals = words[next].find('=');
      if (equals == std::string::npos) throw std::runtime_error("not a property: " + words[next]);
      thing.properties.emplace_back(words[next].substr(0, equals), words[next].substr(equals + 1));
    }
  }

  // A hole through the wall above a room, as far as the next floor.
  void open(const Opening& opening) {
    constexpr int thickest_wall = 16;
    int top = opening.y - 1;
    while (top >= 0 && opening.y - top < thickest_wall && !plan_.is_floor(opening.x, top)) --top;
    // Reached without floor either at the upper edge of the map, where top is -1, or 16 rows up.
    if (!plan_.is_floor(opening.x, top))
      throw std::runtime_error(plan_.name + ": the way out of " + plan_.spaces[std::size_t(opening.space)].name + " leads nowhere");
    // The passage belongs to the space above and takes its floor, its walls and the sound of its
    // steps.
    plan_.lay({opening.x, top + 1, opening.width, opening.y - top - 1}, plan_.space_at(opening.x, top));
  }

  const Manifest& manifest_;
  Plan plan_;
  std::vector<Opening> openings_;
};

// ---- Maps --------------------------------------------------------------------------------------------

Json property(const std::string& name, const std::string& value) {
  Json entry{{"name", name}};
  if (value == "true" || value == "false") {
    entry["type"] = "bool";
    entry["value"] = value == "true";
  } else if (!is_number(value)) {
    entry["type"] = "string";
    entry["value"] = value;
  } else if (value.find('.') == std::string::npos) {
    entry["type"] = "int";
    entry["value"] = std::stoi(value);
  } else {
    entry["type"] = "float";
    entry["value"] = std::stod(value);
  }
  return entry;
}

Json properties_of(const std::vector<std::pair<std::string, std::string>>& properties) {
  Json list = Json::array();
  for (const auto& [name, value] : properties) list.push_back(property(name, value));
  return list;
}

// All pictures of placeable things, one tile each. A tile keeps its number for ever: maps name it.
class ObjectTiles {
 public:
  ObjectTiles(const fs::path& file, const Manifest& manifest) : manifest_(manifest) {
    int next = 0;
    if (std::ifstream old(file); old)
      for (const Json& tile : Json::parse(old)["tiles"]) {
        const std::string image = fs::path(tile["image"].get<std::string>()).stem();
        numbers_[{image, tile.value("type", "")}] = tile["id"];
        // New numbers begin above the highest old one and not at the count: with the ids 0, 1 and
        // 7 the next is 8.
        next = std::max(next, tile["id"].get<int>() + 1);
      }
    const auto number = [&](const std::string& picture, const std::string& type) {
      // A pair that is already known keeps its number, and next moves on just when a new one was
      // added.
      if (numbers_.try_emplace({picture, type}, next).second) ++next;
    };
    // Maps walk in order of their keys, so new tiles get the same numbers from the same tables.
    for (const auto& [type, picture] : manifest.sprite_of_type)
      if (!picture.empty() && (type.starts_with("obj_") || type.starts_with("ent_"))) number(picture, type);
    for (const auto& [picture, look] : manifest.pictures) {
      // Holds the first eight characters as they are; nothing is turned into lower case. A picture
      // counts as a door by its name and by having four frames.
      const std::string lower = picture.substr(0, 8);
      if ((lower == "spr_Door" || lower == "spr_door" || picture.find("Door_") != std::string::npos || picture == "spr_Gate_secondwing") &&
          look.frames == 4)
        number(picture, "obj_doors");
    }
  }

  // Looks under the thing's own type first, then under obj_doors. That is how obj_door_steel and
  // ent_door share the tiles of the plain doors.
  int tile(const std::string& type, const std::string& picture) const {
    for (const std::string& of : {type, std::string("obj_doors")})
      if (const auto found = numbers_.find({picture, of}); found != numbers_.end()) return found->second;
    throw std::runtime_error(type + " can't be placed with " + picture);
  }

  void write(const fs::path& file) const {
    std::vector<std::pair<int, std::pair<std::string, std::string>>> tiles;
    int widest = 0, highest = 0;
    for (const auto& [key, number] : numbers_) {
      // Without a picture in the manifest there is no size to write, and picture() would throw
      // further down. The tile is left out and the others keep their ids, so these may have gaps.
      if (!manifest_.pictures.contains(key.first)) continue;
      tiles.emplace_back(number, key);
      widest = std::max(widest, manifest_.picture(key.first).width);
      highest = std::max(highest, manifest_.picture(key.first).height);
    }
    // The map is sorted by picture and type; the file is to go by id.
    std::sort(tiles.begin(), tiles.end());
    std::ofstream out(file);
    out << "{\"type\":\"tileset\",\"version\":\"1.10\",\"name\":\"objects\",\"columns\":0,\"margin\":0,\"spacing\":0,"
        << "\"tilewidth\":" << widest << ",\"tileheight\":" << highest << ",\"tilecount\":" << tiles.size()
        << ",\"grid\":{\"orientation\":\"orthogonal\",\"width\":1,\"height\":1},\"tiles\":[";
    for (const char* comma = "\n"; const auto& [number, key] : tiles) {
      const Picture& look = manifest_.picture(key.first);
      // The image is the whole strip and the tile its first frame: 4 frames of 32 pixels give an
      // imagewidth of 128 and a width of 32.
      out << comma
          << Json{{"id", number}, {"type", key.second}, {"image", pictures + key.first + ".png"},
                  {"imagewidth", look.width * look.frames}, {"imageheight", look.height},
                  {"x", 0}, {"y", 0}, {"width", look.width}, {"height", look.height}};
      comma = ",\n";
    }
    out << "]}\n";
  }

 private:
  const Manifest& manifest_;
  std::map<std::pair<std::string, std::string>, int> numbers_;  // by picture and type
};

// The constructor chooses a tile for each cell and write puts out the result. This order is needed
// because drawing also finds out which tilesets the map uses and how many numbers they take.
class MapWriter {
 public:
  MapWriter(const Plan& plan, const Manifest& manifest, const ObjectTiles& objects)
      : plan_(plan), manifest_(manifest), objects_(objects), floor_(plan.floor.size()), walls_(plan.floor.size()),
        patches_(plan.floor.size()), faces_(plan.floor.size(), 0) {
    // Has to be complete before the first cell is drawn, since draw_cell and draw_top ask for the
    // faces of neighbours on all sides.
    find_faces();
    for (int y = 0; y < plan.rows; ++y)
      for (int x = 0; x < plan.columns; ++x) draw_cell(x, y);
    for (const Patch& patch : plan.patches) draw_patch(patch);
  }

  void write(const fs::path& file) {
    // The things' tiles are numbered after those of the cells. From here on tile() must not be
    // called, or a new tileset would take the same numbers.
    const int first_object = next_tile_;
    std::ofstream out(file);
    out << "{\"type\":\"map\",\"version\":\"1.10\",\"orientation\":\"orthogonal\",\"renderorder\":\"right-down\","
        << "\"infinite\":false,\"width\":" << plan_.columns << ",\"height\":" << plan_.rows << ",\"tilewidth\":" << cell
        << ",\"tileheight\":" << cell << ",\"class\":\"level\",\n\"properties\":" << properties_of(plan_.properties)
        << ",\n\"tilesets\":[";
    // Turns the map round, because tilesets_ is sorted by name while the file lists them by first
    // number.
    std::map<int, std::string> in_order;
    for (const auto& [name, first] : tilesets_) in_order[first] = name;
    for (const auto& [first, name] : in_order) {
      const Picture& look = manifest_.picture(name);
      out << Json{{"firstgid", first}, {"name", name}, {"image", pictures + name + ".png"}, {"imagewidth", look.width},
                  {"imageheight", look.height}, {"tilewidth", cell}, {"tileheight", cell},
                  {"tilecount", look.width / cell * (look.height / cell)}, {"columns", look.width / cell}, {"margin", 0},
                  {"spacing", 0}}
          << ",\n";
    }
    // Comes last, so a growing objects.tsj doesn't shift the numbers of the tilesets before it.
    out << Json{{"firstgid", first_object}, {"source", "objects.tsj"}} << "],\n\"layers\":[";
    write_tiles(out, "floor", 200, floor_);
    write_tiles(out, "carpets", 150, patches_);
    write_tiles(out, "walls", 100, walls_);

    begin_group(out, "floors", 95);
    // One pass for each space, so that a rectangle doesn't reach across two floors with different
    // sounds.
    for (std::size_t space = 0; space < plan_.spaces.size(); ++space)
      for (const Area& area : areas([&](int x, int y) { return plan_.space_at(x, y) == int(space); }))
        write_zone(out, "obj_dev_materials_" + material_of(plan_.spaces[space].floor), area);
    for (const Patch& patch : plan_.patches)
      if (patch.tiles.starts_with("carpet")) write_zone(out, "obj_dev_materials_carpet", patch.area);
    end_group(out);
    begin_group(out, "playable", 90);
    // Spaces don't matter here, so neighbouring rooms and passages may share a rectangle.
    for (const Area& area : areas([&](int x, int y) { return plan_.is_floor(x, y); })) write_zone(out, "obj_checkbox", area);
    end_group(out);
    // The lower two thirds of a wall's face stop walkers only, so that what hangs there can be reached, hit and seen.
    begin_group(out, "solid", 80);
    // Takes the third row of a face, the tops of walls and the ground around wild spaces, as far
    // as near_floor reaches. Wild spaces have no faces, so this zone is what closes them off.
    for (const Area& area : areas([&](int x, int y) { return !plan_.is_floor(x, y) && !is_low_face(x, y) && near_floor(x, y); }))
      write_zone(out, "obj_legacy_wall", area);
    for (const Area& area : areas([&](int x, int y) { return is_low_face(x, y); })) write_zone(out, "obj_legacy_halfwall", area);
    for (const Thing& thing : plan_.things) write_body(out, thing);
    end_group(out);
    begin_group(out, "things", 0);
    for (const Thing& thing : plan_.things) write_thing(out, thing, first_object);
    write_forest(out, first_object);
    end_group(out);
    // Both counters are final just now, after the last object.
    out << "],\n\"nextlayerid\":" << layer_ + 1 << ",\"nextobjectid\":" << object_ + 1 << "}\n";
  }

 private:
  // Doesn't check the cell: callers make sure that it lies inside the map.
  std::size_t at(int x, int y) const { return std::size_t(y * plan_.columns + x); }

  // Rows of a wall's face are counted from its foot, 1 to 3.
  void find_faces() {
    for (int y = 0; y < plan_.rows; ++y)
      for (int x = 0; x < plan_.columns; ++x)
        if (plan_.is_floor(x, y) && !space(x, y).wild())
          for (int row = 1; row <= face_height && plan_.inside(x, y - row) && !plan_.is_floor(x, y - row); ++row)
            faces_[at(x, y - row)] = row;
  }
  // The cell must be floor, because Plan::none would make a wild index.
  const Space& space(int x, int y) const { return plan_.spaces[std::size_t(plan_.space_at(x, y))]; }
  int face_row(int x, int y) const { return plan_.inside(x, y) ? faces_[at(x, y)] : 0; }
  bool is_low_face(int x, int y) const { return face_row(x, y) == 1 || face_row(x, y) == 2; }
  // True outside the map as well, so a wall that runs out of the map gets no edge there.
  bool is_top(int x, int y) const { return !plan_.is_floor(x, y) && face_row(x, y) == 0; }
  // Looks three cells to the sides and upwards but six down, for a face of three rows stands
  // between a floor and the wall's top above it. With floor from row 10, the tops in rows 4 to 6
  // still count.
  bool near_floor(int x, int y) const {
    constexpr int thickness = 3;
    for (int dy = -thickness; dy <= thickness + face_height; ++dy)
      for (int dx = -thickness; dx <= thickness; ++dx)
        if (plan_.is_floor(x + dx, y + dy)) return true;
    return false;
  }

  // The first use of a set reserves numbers for all its tiles. A picture of 128 by 96 pixels has 8
  // columns and 6 rows: if it starts at 1, the next set starts at 49, and column 4 in row 2 is 1 +
  // 2 * 8 + 4 = 21.
  int tile(const std::string& set, int column, int row) {
    const auto [found, added] = tilesets_.try_emplace("spr_tiles_" + set, next_tile_);
    const Picture& look = manifest_.picture(found->first);
    if (added) next_tile_ += look.width / cell * (look.height / cell);
    return found->second + row * (look.width / cell) + column;
  }

  // Mostly plain, a detail here and there.
  static int variant(int x, int y) {
    return (x * 7 + y * 3 + x * y) % 13 == 0 ? 4 + (x + y) % 4 : (x * 3 + y * 5) % 4;
  }

  void draw_cell(int x, int y) {
    if (plan_.is_floor(x, y)) {
      const bool open = space(x, y).wild();
      const bool wall_above = !open && !plan_.is_floor(x, y - 1), wall_left = !open && !plan_.is_floor(x - 1, y);
      const int plain = (x * 3 + y * 5) % 4;
      const std::string set = "floor_" + space(x, y).floor;
      // Row 0 of the set is open floor, row 1 floor under a wall, row 2 floor to the right of one.
      // In row 2 the columns 4 to 7 are the corner with walls on both sides, so details from
      // variant() have no place there.
      floor_[at(x, y)] = wall_left ? tile(set, plain + (wall_above ? 4 : 0), 2) : tile(set, variant(x, y), wall_above ? 1 : 0);
    } else if (const int row = face_row(x, y)) {
      // A face in row 2 has its floor two cells below, so y + row is a floor cell and space() may
      // be asked.
      const std::string set = "wall_" + space(x, y + row).wall;
      const bool left = face_row(x - 1, y) == 0, right = face_row(x + 1, y) == 0;
      // Column 4 is the left end and 5 the right one; a face one cell wide gets the left. Rows are
      // turned over, as the set has the top of the wall first: row 3 is drawn from 0, row 1 from
      // 2.
      walls_[at(x, y)] = tile(set, left ? 4 : right ? 5 : (x * 5 + row) % 4, face_height - row);
    } else if (const Space* near = nearest_space(x, y, wilderness); near && near->wild()) {
      floor_[at(x, y)] = tile("floor_" + near->floor, variant(x, y), 0);
    } else {
      draw_top(x, y);
    }
  }

  // The wall from above, with an edge wherever it ends.
  void draw_top(int x, int y) {
    const bool north = !is_top(x, y - 1), south = !is_top(x, y + 1), west = !is_top(x - 1, y), east = !is_top(x + 1, y);
    struct Look {
      int column, row;
    };
    // The plain inside of a wall, kept if no edge or corner is found but floor is near.
    Look look{7, 4};
    if (west && east)
      look = north && south ? Look{7, 3} : Look{5, north ? 3 : south ? 5 : 4};
    else if (north && south)
      look = {6, west ? 3 : east ? 5 : 4};
    else if (north || south || west || east)
      look = {west ? 0 : east ? 2 : 1, north ? 3 : south ? 5 : 4};
    else if (!is_top(x + 1, y + 1))
      look = {4, 4};
    else if (!is_top(x - 1, y + 1))
      look = {3, 4};
    else if (!is_top(x + 1, y - 1))
      look = {4, 3};
    else if (!is_top(x - 1, y - 1))
      look = {3, 3};
    else if (!near_floor(x, y))
      return;
    // The look comes from the nearest floor, up to 11 cells away. If that is wild or there is
    // none, the cell stays empty.
    for (int reach = 1; reach < 12; ++reach)
      if (const Space* near = nearest_space(x, y, reach); near && !near->wild()) {
        walls_[at(x, y)] = tile("wall_" + near->wall, look.column, look.row);
        return;
      }
  }

  // Searches in square rings, so a diagonal step counts as one. Within a ring the uppermost row
  // wins, then the leftmost cell. The cell itself isn't looked at.
  const Space* nearest_space(int x, int y, int reach) const {
    for (int distance = 1; distance <= reach; ++distance)
      for (int dy = -distance; dy <= distance; ++dy)
        for (int dx = -distance; dx <= distance; ++dx)
          if (std::max(std::abs(dx), std::abs(dy)) == distance && plan_.is_floor(x + dx, y + dy)) return &space(x + dx, y + dy);
    return nullptr;
  }

  void draw_patch(const Patch& patch) {
    const Area& area = patch.area;
    // Picks start, middle or end of the patch, with 3 for a side one cell long: a patch of 3 by 1
    // uses columns 0, 1 and 2 of row 3.
    const auto part = [](int position, int size) { return size == 1 ? 3 : position == 0 ? 0 : position == size - 1 ? 2 : 1; };
    for (int y = 0; y < area.height; ++y)
      for (int x = 0; x < area.width; ++x)
        patches_.at(at(area.x + x, area.y + y)) = tile(patch.tiles, part(x, area.width), part(y, area.height));
  }

  // The cells that belong, as few rectangles.
  template <class Belongs>
  std::vector<Area> areas(const Belongs& belongs) const {
    std::vector<Area> found;
    std::vector<bool> taken(plan_.floor.size());
    // Tests the map's edge first, so belongs is asked about cells inside the map alone.
    const auto free = [&](int x, int y) { return plan_.inside(x, y) && !taken[at(x, y)] && belongs(x, y); };
    for (int y = 0; y < plan_.rows; ++y)
      for (int x = 0; x < plan_.columns; ++x) {
        // Also makes sure that the width reaches at least one; with an empty row the test for
        // growing down would hold for ever.
        if (!free(x, y)) continue;
        Area area{x, y, 0, 0};
        while (free(x + area.width, y)) ++area.width;
        const auto row_is_free = [&](int row) {
          for (int column = x; column < x + area.width; ++column)
            if (!free(column, row)) return false;
          return true;
        };
        while (row_is_free(y + area.height)) ++area.height;
        for (int row = y; row < y + area.height; ++row)
          for (int column = x; column < x + area.width; ++column) taken[at(column, row)] = true;
        found.push_back(area);
      }
    return found;
  }

  // Leaves the layer's object open: the caller adds its own fields and closes it. The name is
  // written unescaped, so it must not hold quotes or backslashes.
  void begin_layer(std::ostream& out, const std::string& name, const char* type, int depth, double opacity = 1) {
    out << (layer_ == 0 ? "\n" : ",\n");
    ++layer_;
    out << "{\"id\":" << layer_ << ",\"name\":\"" << name << "\",\"type\":\"" << type
        << "\",\"x\":0,\"y\":0,\"opacity\":" << opacity << ",\"visible\":true,\"properties\":" << properties_of({{"depth", std::to_string(depth)}});
  }

  void write_tiles(std::ostream& out, const std::string& name, int depth, const std::vector<int>& cells) {
    begin_layer(out, name, "tilelayer", depth);
    out << ",\"width\":" << plan_.columns << ",\"height\":" << plan_.rows << ",\"data\":[";
    // A zero is an empty cell. The line breaks put one row of the map on each line.
    for (std::size_t i = 0; i < cells.size(); ++i)
      out << (i ? "," : "") << (i % std::size_t(plan_.columns) == 0 ? "\n" : "") << cells[i];
    out << "]}";
  }

  void begin_group(std::ostream& out, const std::string& name, int depth) {
    constexpr double faint = 0.1;  // only the editor shows zones
    begin_layer(out, name, "objectgroup", depth, name == "things" ? 1 : faint);
    out << ",\"draworder\":\"index\",\"objects\":[";
    // There is one flag for all groups, so a group must be ended before the next begins.
    first_in_group_ = true;
  }
  static void end_group(std::ostream& out) { out << "]}"; }

  void write_object(std::ostream& out, Json object) {
    // Counts on through all groups, since ids have to differ within the whole map.
    object["id"] = ++object_;
    object["rotation"] = 0;
    object["visible"] = true;
    out << (first_in_group_ ? "\n" : ",\n") << object;
    first_in_group_ = false;
  }

  void write_rectangle(std::ostream& out, const std::string& type, double x, double y, double width, double height,
                       const Json& properties = Json::array()) {
    Json object{{"name", ""}, {"type", type}, {"x", x}, {"y", y}, {"width", width}, {"height", height}};
    if (!properties.empty()) object["properties"] = properties;
    write_object(out, std::move(object));
  }
  void write_zone(std::ostream& out, const std::string& type, const Area& area) {
    write_rectangle(out, type, area.x * cell, area.y * cell, area.width * cell, area.height * cell);
  }

  // The result may refer into the thing itself, which therefore has to live as long as it is used.
  const std::string& picture_of(const Thing& thing) const {
    return thing.picture.empty() ? manifest_.sprite_of_type.at(thing.type) : thing.picture;
  }

  // The body is a strip at the picture's foot. With y 100, origin_y 40 and height 48 the foot is
  // at 108, and a depth of 10 covers 98 to 108; a picture 32 wide with the default margin gives a
  // strip of 28.
  void write_body(std::ostream& out, const Thing& thing) {
    const std::optional<Body> body = body_of(thing.type);
    if (!body) return;
    const Picture& look = manifest_.picture(picture_of(thing));
    const double foot = thing.y - look.origin_y + look.height;
    write_rectangle(out, body->tall ? "obj_cyclerwall_solid" : "obj_cyclerwall", thing.x - look.origin_x + body->narrower,
                    foot - body->depth, look.width - 2 * body->narrower, body->depth);
  }

  // Writes one of three forms: a zone if the thing has a size, a point if its type has no picture,
  // and otherwise a tile.
  void write_thing(std::ostream& out, const Thing& thing, int first_object) {
    const Json properties = properties_of(thing.properties);
    if (thing.width) return write_rectangle(out, thing.type, thing.x, thing.y, *thing.width, *thing.height, properties);
    const std::string& picture = picture_of(thing);
    Json object{{"name", ""}, {"type", thing.type}};
    if (picture.empty()) {
      object.update({{"x", thing.x}, {"y", thing.y}, {"width", 0}, {"height", 0}, {"point", true}});
    } else {
      const Picture& look = manifest_.picture(picture);
      // Tiled places a tile object by its lower left corner, hence the height added to y. The gid
      // is the tile's own number moved past the tilesets of the cells.
      object.update({{"gid", first_object + objects_.tile(thing.type, picture)}, {"x", thing.x - look.origin_x},
                     {"y", thing.y - look.origin_y + look.height}, {"width", look.width}, {"height", look.height}});
    }
    if (!properties.empty()) object["properties"] = properties;
    write_object(out, std::move(object));
  }

  // Trees close off what can't be reached. Each stands where its cells say, so that a plan always grows the same wood.
  void write_forest(std::ostream& out, int first_object) {
    // Also keeps the remainder by the forest's size below from dividing by zero.
    if (plan_.forest.empty()) return;
    for (int y = 0; y < plan_.rows; ++y)
      for (int x = y % 2; x < plan_.columns; x += 2) {
        if (plan_.is_floor(x, y) || face_row(x, y) != 0) continue;
        const Space* near = nearest_space(x, y, wilderness);
        // One number decides all: above 80 the place stays empty, and otherwise its remainders
        // choose the tree and its offset. At 1, 1 it is 112679 % 97 = 62, so of three trees the
        // last grows, at 16 + 10 and 16 + 7 pixels.
        const unsigned chance = unsigned(x * 7919 + y * 104729 + x * y * 31) % 97;
        if (!near || !near->wild() || chance > 80) continue;
        if (plan_.is_floor(x, y - 1) || plan_.is_floor(x, y - 2) || plan_.is_floor(x + 1, y - 2)) continue;  // it would hide the way
        // Trees get no body from write_body; the solid zones of the ground they stand on close it
        // off.
        write_thing(out, {plan_.forest[chance % plan_.forest.size()], "", x * cell + double(chance % 13), y * cell + double(chance % 11)},
                    first_object);
      }
  }

  const Plan& plan_;
  const Manifest& manifest_;
  const ObjectTiles& objects_;
  // Shared by draw_cell and write_forest, so that trees grow just where ground is drawn.
  static constexpr int wilderness = 6;  // cells of it around what can be reached
  // The first three hold tile numbers, faces_ the row of the face; in each of them 0 means
  // nothing.
  std::vector<int> floor_, walls_, patches_, faces_;
  std::map<std::string, int> tilesets_;  // the first number of each
  // Starts at 1 because Tiled reads 0 as no tile.
  int next_tile_ = 1;
  int layer_ = 0, object_ = 0;
  bool first_in_group_ = true;
};

}  // namespace

// Returns 2 for a wrong call and 1 for a fault. The first fault ends the run: maps written before
// it stay, and later plans aren't read. With no plans given, just the tileset is written.
int main(int argument_count, char** arguments) {
  if (argument_count < 2) {
    std::cerr << "usage: plan_rooms ASSETS_FOLDER PLAN.txt...\n";
    return 2;
  }
  try {
    const fs::path assets = arguments[1];
    const Manifest manifest(assets);
    const ObjectTiles objects(assets / "rooms/objects.tsj", manifest);
    // Written before any map, since the maps refer to its numbers. The old file has been read by
    // now and can be replaced.
    objects.write(assets / "rooms/objects.tsj");
    for (int i = 2; i < argument_count; ++i) {
      const Plan plan = PlanReader(arguments[i], manifest).plan();
      // The name is the plan's file name without its ending, so plans of the same name from
      // different folders write to the same map.
      MapWriter(plan, manifest, objects).write(assets / "rooms" / (plan.name + ".tmj"));
    }
    return 0;
  } catch (const std::exception& fault) {
    std::cerr << "plan_rooms: " << fault.what() << '\n';
    return 1;
  }
}
