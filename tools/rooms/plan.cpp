#include "plan.h"

#include <fstream>

namespace {

using Words = std::vector<std::string>;

Words words_of(const std::string& line) {
  Words words;
  std::string word;
  bool quoted = false, any = false;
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

class PlanReader {
 public:
  PlanReader(const std::filesystem::path& file, const Manifest& manifest) : manifest_(manifest) {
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
        throw std::runtime_error(file.string() + ":" + std::to_string(number) + ": " + fault.what());
      }
    }
    for (const Opening& opening : openings_) open(opening);
  }
  Plan plan() { return std::move(plan_); }

 private:
  struct Opening {
    int space, x, y, width;  // of the foot of the wall
  };

  static int whole(const Words& words, std::size_t index) {
    if (index >= words.size() || !is_number(words[index])) throw std::runtime_error("a number is missing");
    return std::stoi(words[index]);
  }
  Space& here() {
    if (plan_.spaces.empty()) throw std::runtime_error("no room yet");
    return plan_.spaces.back();
  }
  int number_here() const { return int(plan_.spaces.size()) - 1; }
  Area area_here(const Words& words, std::size_t first) {
    const Area& own = here().area;
    return {own.x + whole(words, first), own.y + whole(words, first + 1), whole(words, first + 2),
            whole(words, first + 3)};
  }

  void take(const Words& words) {
    const std::string& what = words[0];
    if (what == "size") {
      plan_.columns = whole(words, 1);
      plan_.rows = whole(words, 2);
      plan_.floor.assign(std::size_t(plan_.columns * plan_.rows), Plan::none);
    } else if (what == "set") {
      plan_.properties.emplace_back(words.at(1), words.at(2));
    } else if (what == "room") {
      const Area area{whole(words, 2), whole(words, 3), whole(words, 4), whole(words, 5)};
      plan_.spaces.push_back({words.at(1), words.at(6), words.at(7), area});
      plan_.lay(area, number_here());
    } else if (what == "floor") {
      plan_.lay(area_here(words, 1), number_here());
    } else if (what == "wall") {
      plan_.lay(area_here(words, 1), Plan::none);
    } else if (what == "patch") {
      plan_.patches.push_back({words.at(1), area_here(words, 2)});
    } else if (what == "forest") {
      plan_.forest.assign(words.begin() + 1, words.end());
    } else if (what == "way") {
      openings_.push_back({number_here(), here().area.x + whole(words, 1), here().area.y, whole(words, 2)});
    } else if (what == "door") {
      take_door(words);
    } else {
      take_thing(words);
    }
  }

  // door PICTURE CELL [steel|brass|copper] [property=value...]: in the wall above the room
  void take_door(const Words& words) {
    const Picture& look = manifest_.picture(words.at(1));
    const int width = look.width / cell;
    const Space& room = here();
    const int column = room.area.x + whole(words, 2);
    openings_.push_back({number_here(), column, room.area.y, width});
    Thing door{"obj_doors", words[1]};
    door.x = column * cell + width * cell / 2;
    door.y = room.area.y * cell - (look.height - look.origin_y);
    std::size_t next = 3;
    if (next < words.size() && words[next].find('=') == std::string::npos) door.type = "obj_door_" + words[next++];
    take_properties(door, words, next);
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
    if (!plan_.is_floor(opening.x, top))
      throw std::runtime_error(plan_.name + ": the way out of " + plan_.spaces[std::size_t(opening.space)].name +
                               " leads nowhere");
    plan_.lay({opening.x, top + 1, opening.width, opening.y - top - 1}, plan_.space_at(opening.x, top));
  }

  const Manifest& manifest_;
  Plan plan_;
  std::vector<Opening> openings_;
};

}  // namespace

bool is_number(const std::string& text) {
  return !text.empty() && text.find_first_not_of("-.0123456789") == std::string::npos && text != "-" && text != ".";
}

Plan read_plan(const std::filesystem::path& file, const Manifest& manifest) {
  return PlanReader(file, manifest).plan();
}
