#include "plan.h"

#include <algorithm>
#include <fstream>
#include <set>

#include "colors.h"
#include "drawing.h"
#include "group.h"
#include "locks.h"
#include "plan_text.h"

namespace {

using Words = std::vector<std::string>;

std::vector<std::string> read_lines(const std::filesystem::path& file) {
  std::ifstream in(file);
  if (!in) throw std::runtime_error("can't read " + file.string());
  std::vector<std::string> lines;
  for (std::string line; std::getline(in, line);) lines.push_back(line);
  return lines;
}

int whole(const Words& words, std::size_t index) {
  if (index >= words.size() || !is_number(words[index])) throw std::runtime_error("a number is missing");
  return std::stoi(words[index]);
}

const std::string& word(const Words& words, std::size_t index) {
  if (index >= words.size()) throw std::runtime_error("a word is missing");
  return words[index];
}

// Pickups lie above their place, so that the player reaches them from every side; plans tell where they are seen.
bool is_pickup(const std::string& type) { return type.starts_with("obj_item") || type.starts_with("obj_key"); }
constexpr int pickup_lies_above = 12;

const std::map<std::string, std::vector<std::string>> placement_flags{
    {"gamemode", {"story", "arcade"}}, {"difficulty", {"chicken", "easy", "normal", "hard", "nightmare"}}};

class PlanReader {
 public:
  PlanReader(const std::filesystem::path& file, const Manifest& manifest) : manifest_(manifest) {
    plan_.name = file.stem().string();
    for (const std::filesystem::path& groups : shared_groups(file)) take_file(groups);
    take_file(file);
    for (const Opening& opening : openings_) open(opening);
    if (plan_.map && plan_.map->place.width == 0) plan_.map->place = whole_page();
  }
  Plan plan() { return std::move(plan_); }

 private:
  // What the lines below refer to: a room, or every place with a certain mark.
  struct Place {
    Area area;    // in cells
    double x, y;  // things are placed from here, in pixels
    int space;
    bool is_mark;
  };
  struct Opening {
    int space, x, y, width;  // of the foot of the wall
  };

  // What levels share lies in a folder beside them.
  static std::set<std::filesystem::path> shared_groups(const std::filesystem::path& plan) {
    const std::filesystem::path folder = plan.parent_path() / "groups";
    std::set<std::filesystem::path> files;
    if (exists(folder)) files.insert(std::filesystem::directory_iterator(folder), {});
    return files;
  }

  void take_file(const std::filesystem::path& file) {
    for (const Statement& statement : read_statements(read_lines(file))) {
      try {
        take(statement);
      } catch (const std::exception& fault) {
        throw std::runtime_error(file.string() + ":" + std::to_string(statement.line) + ": " + fault.what());
      }
    }
  }

  void take(const Statement& statement) {
    static const std::map<std::string, void (PlanReader::*)(const Statement&)> lines{
        {"size", &PlanReader::take_size},     {"set", &PlanReader::take_setting},
        {"room", &PlanReader::take_room},     {"in", &PlanReader::take_return},
        {"ground", &PlanReader::take_ground}, {"drawing", &PlanReader::take_drawing},
        {"at", &PlanReader::take_mark},       {"each", &PlanReader::take_mark},
        {"floor", &PlanReader::take_floor},   {"wall", &PlanReader::take_wall},
        {"patch", &PlanReader::take_patch},   {"forest", &PlanReader::take_forest},
        {"way", &PlanReader::take_way},       {"door", &PlanReader::take_door},
        {"group", &PlanReader::take_group},   {"container", &PlanReader::take_container},
        {"flying", &PlanReader::take_flying}, {"for", &PlanReader::take_whom},
        {"map", &PlanReader::take_map},       {"trail", &PlanReader::take_trail},
    };
    if (const auto line = lines.find(statement.words[0]); line != lines.end())
      (this->*line->second)(statement);
    else if (const auto group = groups_.find(statement.words[0]); group != groups_.end())
      place_group(group->second, statement);
    else
      take_thing(statement.words);
  }

  void take_size(const Statement& line) { set_size(whole(line.words, 1), whole(line.words, 2)); }
  void set_size(int columns, int rows) {
    plan_.columns = columns;
    plan_.rows = rows;
    plan_.floor.assign(std::size_t(columns * rows), Plan::none);
  }
  void take_setting(const Statement& line) {
    const std::string &name = word(line.words, 1), &value = word(line.words, 2);
    if (name == "class")
      plan_.map_class = value;
    else
      plan_.properties.emplace_back(name, value);
  }
  void take_flying(const Statement&) { plan_.flying = true; }

  // map PAGE [LEFT TOP WIDTH HEIGHT]: on the paper, in pixels
  void take_map(const Statement& line) {
    const Words& words = line.words;
    plan_.map = {whole(words, 1), {}};
    plan_.properties.emplace_back("map_page", words[1]);
    if (words.size() > 2) plan_.map->place = {whole(words, 2), whole(words, 3), whole(words, 4), whole(words, 5)};
  }
  // As large as the level fits between the margins, in its middle.
  Area whole_page() const {
    constexpr int width = 320, height = 240, margin = 20;
    const double scale = std::min(double(width - 2 * margin) / plan_.columns, double(height - 2 * margin) / plan_.rows);
    const int across = int(plan_.columns * scale), down = int(plan_.rows * scale);
    return {(width - across) / 2, (height - down) / 2, across, down};
  }

  void take_forest(const Statement& line) { plan_.forest.assign(line.words.begin() + 1, line.words.end()); }

  // ---- Ground ----

  void take_room(const Statement& line) {
    const Words& words = line.words;
    const Area area{whole(words, 2), whole(words, 3), whole(words, 4), whole(words, 5)};
    const int number = add_space({word(words, 1), word(words, 6), word(words, 7), area});
    plan_.lay(area, number);
    stand_at(area, number);
  }
  // in ROOM: back to a room that stands further up
  void take_return(const Statement& line) {
    const std::string& name = word(line.words, 1);
    const auto found = std::ranges::find(plan_.spaces, name, &Space::name);
    if (found == plan_.spaces.end()) throw std::runtime_error("there is no room " + name);
    stand_at(found->area, int(found - plan_.spaces.begin()));
  }
  int add_space(const Space& space) {
    plan_.spaces.push_back(space);
    return int(plan_.spaces.size()) - 1;
  }
  void stand_at(const Area& area, int space) {
    places_ = {{area, double(area.x * cell), double(area.y * cell), space, false}};
  }

  // ground CHARACTER FLOOR WALL [COVER [shallow]]
  void take_ground(const Statement& line) {
    const std::string& character = word(line.words, 1);
    if (character.size() != 1) throw std::runtime_error("one character stands for a ground, not " + character);
    Space space{character, word(line.words, 2), word(line.words, 3), {}};
    if (line.words.size() > 4) space.cover = line.words[4];
    space.shallow = line.words.size() > 5 && line.words[5] == "shallow";
    grounds_[character[0]] = {add_space(space), space.low()};
  }

  // drawing X Y [ragged] [CELLS ACROSS and DOWN a character]
  void take_drawing(const Statement& line) {
    const Words& words = line.words;
    const bool ragged = words.size() > 3 && words[3] == "ragged";
    const std::size_t size = ragged ? 4 : 3;
    const bool sized = words.size() > size;
    drawing_.emplace(line.block, whole(words, 1), whole(words, 2), sized ? whole(words, size) : 2,
                     sized ? whole(words, size + 1) : 4, grounds_);
    const Drawing& drawing = *drawing_;
    if (plan_.floor.empty())
      set_size(drawing.area().x + drawing.area().width, drawing.area().y + drawing.area().height);
    drawing.lay(plan_, ragged);
    stand_at(drawing.area(), Plan::none);
  }

  // at MARK, each MARK
  void take_mark(const Statement& line) {
    const std::string& mark = word(line.words, 1);
    const std::vector<Area> areas =
        drawing_ && mark.size() == 1 ? drawing_->marked(mark[0], line.words[0] == "each") : std::vector<Area>();
    if (areas.empty()) throw std::runtime_error("nothing is marked " + mark);
    places_.clear();
    for (const Area& area : areas)
      places_.push_back({area, (area.x + area.width / 2.0) * cell, (area.y + area.height / 2.0) * cell,
                         plan_.space_at(area.x, area.y), true});
  }

  const std::vector<Place>& here() const {
    if (places_.empty()) throw std::runtime_error("no room yet");
    return places_;
  }
  const Place& room() const {
    if (here().front().is_mark) throw std::runtime_error("only a room has this");
    return places_.front();
  }
  static Area area_in(const Place& place, const Words& words, std::size_t first) {
    return {place.area.x + whole(words, first), place.area.y + whole(words, first + 1), whole(words, first + 2),
            whole(words, first + 3)};
  }
  void take_floor(const Statement& line) {
    for (const Place& place : here()) plan_.lay(area_in(place, line.words, 1), place.space);
  }
  void take_wall(const Statement& line) {
    for (const Place& place : here()) plan_.lay(area_in(place, line.words, 1), Plan::none);
  }
  void take_patch(const Statement& line) {
    for (const Place& place : here()) plan_.patches.push_back({word(line.words, 1), area_in(place, line.words, 2)});
  }

  // trail TILES X Y X Y …: a cell wide, from corner to corner
  void take_trail(const Statement& line) {
    const Words& words = line.words;
    for (const Place& place : here()) {
      const auto corner = [&](std::size_t first) {
        return std::pair(place.area.x + whole(words, first), place.area.y + whole(words, first + 1));
      };
      Patch patch{word(words, 1), {0, 0, plan_.columns, plan_.rows}, {corner(2)}};
      for (std::size_t next = 4; next < words.size(); next += 2) tread(patch.trail, corner(next - 2), corner(next));
      plan_.patches.push_back(std::move(patch));
    }
  }
  // One cell at a time, aside whenever the way is behind on that side.
  static void tread(std::set<std::pair<int, int>>& trail, std::pair<int, int> from, std::pair<int, int> to) {
    auto [x, y] = from;
    const int across = std::abs(to.first - x), down = std::abs(to.second - y);
    for (int gone_across = 0, gone_down = 0; gone_across + gone_down < across + down;) {
      if ((2 * gone_across + 1) * down < (2 * gone_down + 1) * across) {
        x += to.first > x ? 1 : -1;
        ++gone_across;
      } else {
        y += to.second > y ? 1 : -1;
        ++gone_down;
      }
      trail.emplace(x, y);
    }
  }

  // ---- Doors ----

  void take_way(const Statement& line) {
    const Place& from = room();
    openings_.push_back({from.space, from.area.x + whole(line.words, 1), from.area.y, whole(line.words, 2)});
  }

  // door PICTURE [CELL] [steel|brass|copper] [property=value...]: in the wall above the room, or in the one with the
  // mark
  void take_door(const Statement& line) {
    const Words& words = line.words;
    const int width = manifest_.picture(word(words, 1)).width / cell;
    for (const Place& place : here()) {
      if (place.is_mark) {
        const int column = place.area.x + std::max(0, (place.area.width - width) / 2);
        plan_.lay(place.area, Plan::none);
        break_through({column, place.area.y, width, place.area.height}, place.space);
        add_door(words, 2, column, place.area.y + place.area.height);
      } else {
        const int column = place.area.x + whole(words, 2);
        openings_.push_back({place.space, column, place.area.y, width});
        add_door(words, 3, column, place.area.y);
      }
    }
  }
  static bool is_of_door_entity(const std::pair<std::string, std::string>& property) {
    return property.first.starts_with("e_") && property.first != "e_sound";
  }
  void add_door(const Words& words, std::size_t next, int column, int foot) {
    const Picture& look = manifest_.picture(words[1]);
    Thing door{"obj_doors", words[1]};
    door.x = column * cell + look.width / cell * cell / 2;
    door.y = foot * cell - (look.height - look.origin_y);
    std::string key;
    if (next < words.size() && words[next].find('=') == std::string::npos) key = words[next++];
    take_properties(door, words, next);
    const int lock = key.empty() ? 0 : key_number(key);
    if (std::ranges::none_of(door.properties, is_of_door_entity)) {
      if (lock) door.type = "obj_door_" + key;
    } else {
      door.type = "ent_door";
      if (lock) door.properties.emplace_back("e_door_key", std::to_string(lock));
      door.properties.insert(door.properties.begin(), {{"e_sprite", words[1]}, {"e_mask", words[1]}});
    }
    things_->push_back(door);
  }

  // A hole through the wall above a room, as far as the next floor.
  void open(const Opening& opening) {
    constexpr int thickest_wall = 16;
    int top = opening.y - 1;
    while (top >= 0 && opening.y - top < thickest_wall && !plan_.is_floor(opening.x, top)) --top;
    if (!plan_.is_floor(opening.x, top))
      throw std::runtime_error(plan_.name + ": the way out of " + plan_.spaces[std::size_t(opening.space)].name +
                               " leads nowhere");
    break_through({opening.x, top + 1, opening.width, opening.y - top - 1}, plan_.space_at(opening.x, top));
  }
  void break_through(const Area& wall, int space) {
    plan_.lay(wall, space);
    plan_.openings.push_back(wall);
  }

  // ---- Things ----

  // TYPE X Y [WIDTH HEIGHT] [property=value...], in pixels
  void take_thing(const Words& words) {
    if (!manifest_.sprite_of_type.contains(words[0])) throw std::runtime_error("there is no " + words[0]);
    for (const Place& place : here()) {
      Thing thing{words[0]};
      thing.x = place.x + whole(words, 1);
      thing.y = place.y + whole(words, 2) + (is_pickup(thing.type) ? pickup_lies_above : 0);
      std::size_t next = 3;
      if (words.size() > 4 && is_number(words[3])) {
        thing.width = whole(words, 3);
        thing.height = whole(words, 4);
        next = 5;
      }
      take_properties(thing, words, next);
      place_before(thing);
      things_->push_back(thing);
    }
  }

  // before=N: what lies on furniture is seen before all that stands up to so many pixels further down.
  static void place_before(Thing& thing) {
    for (auto& [name, value] : thing.properties) {
      if (name != "before") continue;
      name = thing.type.starts_with("ent_") ? "e_depth" : "depth";
      value = std::to_string(-int(thing.y) - whole({value}, 0));
    }
  }

  void take_properties(Thing& thing, const Words& words, std::size_t next) const {
    for (; next < words.size(); ++next) {
      const std::size_t equals = words[next].find('=');
      if (equals == std::string::npos) throw std::runtime_error("not a property: " + words[next]);
      const std::string name = words[next].substr(0, equals), value = words[next].substr(equals + 1);
      const bool is_color = name.find("colo") != std::string::npos;
      thing.properties.emplace_back(name, is_color ? color_number(value) : value);
    }
    thing.properties.insert(thing.properties.end(), for_whom_.begin(), for_whom_.end());
  }

  // ---- Things that belong together ----

  // for story|arcade|chicken|easy|normal|hard|nightmare|all...: where the things below exist
  void take_whom(const Statement& line) {
    for_whom_.clear();
    for (const auto& [kind, names] : placement_flags) {
      const auto named = [&](const std::string& name) { return std::ranges::count(line.words, name) > 0; };
      if (std::ranges::none_of(names, named)) continue;
      for (const std::string& name : names)
        if (!named(name)) for_whom_.emplace_back("f_" + kind + "_" + name, "false");
    }
    if (for_whom_.empty() && line.words != Words{"for", "all"}) throw std::runtime_error("for whom?");
  }

  void take_group(const Statement& definition) {
    groups_.insert_or_assign(word(definition.words, 1), Group(definition));
  }

  void place_group(const Group& group, const Statement& placed) {
    const std::vector<Place> before = here();
    for (Place& place : places_) {
      place.x += whole(placed.words, 1);
      place.y += whole(placed.words, 2);
      place.area = {int(place.x) / cell, int(place.y) / cell, 0, 0};
      place.is_mark = false;
    }
    for (const Statement& line : group.lines(placed)) take(line);
    places_ = before;
  }

  // container NAME X Y [property=value...]: holds what stands up to its end
  void take_container(const Statement& statement) {
    const Words& words = statement.words;
    Thing container{"ent_prefaber"};
    container.x = here().front().x + whole(words, 2);
    container.y = here().front().y + whole(words, 3);
    const std::vector<Place> before = places_;
    std::vector<Thing> content, *const outside = things_;
    things_ = &content;
    for (const Statement& line : read_statements(statement.block, statement.line + 1)) take(line);
    things_ = outside;
    places_ = before;
    container.properties = {{"e_name", words[1]}, {"e_pref_mode", "2"}, {"e_pref_relative_coordinates", "false"}};
    take_properties(container, words, 4);
    container.content = std::move(content);
    things_->push_back(std::move(container));
  }

  const Manifest& manifest_;
  Plan plan_;
  Drawing::Grounds grounds_;
  std::optional<Drawing> drawing_;  // the one that marks belong to
  std::map<std::string, Group> groups_;
  std::vector<Thing>* things_ = &plan_.things;  // where the next ones go
  Properties for_whom_;                         // flags that they get
  std::vector<Place> places_;
  std::vector<Opening> openings_;
};

}  // namespace

std::vector<Thing> with_contents(const std::vector<Thing>& things) {
  std::vector<Thing> found;
  for (const Thing& thing : things) {
    found.push_back(thing);
    for (Thing& held : with_contents(thing.content)) found.push_back(std::move(held));
  }
  return found;
}

Plan read_plan(const std::filesystem::path& file, const Manifest& manifest) {
  return PlanReader(file, manifest).plan();
}
