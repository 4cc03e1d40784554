#include "map_writer.h"

#include <algorithm>
#include <set>

#include "furniture_bodies.h"
#include "map_json.h"
#include "prefab.h"
#include "surfaces.h"
#include "whole_file.h"

namespace {

// What steps on a floor sound like.
std::string material_of(const std::string& floor) {
  static const std::map<std::string, std::string> others{
      {"oldwood", "wood"}, {"parquet", "wood"}, {"tiles", "tile"}, {"bath", "tile"}, {"hell", "bog"},
      {"rust", "metal"}, {"rock", "earth"}, {"slate", "stone"}, {"nave", "stone"}};
  const auto known = others.find(floor);
  return known == others.end() ? floor : known->second;
}

// The cells that belong, as few rectangles.
template <class Belongs>
std::vector<Area> areas(const Plan& plan, const Belongs& belongs) {
  std::vector<Area> found;
  std::vector<bool> taken(plan.floor.size());
  const auto at = [&](int x, int y) { return std::size_t(y * plan.columns + x); };
  const auto free = [&](int x, int y) { return plan.inside(x, y) && !taken[at(x, y)] && belongs(x, y); };
  for (int y = 0; y < plan.rows; ++y)
    for (int x = 0; x < plan.columns; ++x) {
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

class MapWriter {
 public:
  MapWriter(const std::filesystem::path& file, const Plan& plan, const Manifest& manifest, const ObjectTiles& objects)
      : out_(file), plan_(plan), manifest_(manifest), objects_(objects), surfaces_(plan, manifest) {}

  void write() {
    Properties properties = plan_.properties;
    properties.emplace(properties.begin(), "class", plan_.map_class);
    out_ << R"({"type":"map","version":"1.10","orientation":"orthogonal","renderorder":"right-down","infinite":false,)"
         << R"("width":)" << plan_.columns << R"(,"height":)" << plan_.rows << R"(,"tilewidth":)" << cell
         << R"(,"tileheight":)" << cell << R"(,"class":")" << plan_.map_class << R"(",)" << "\n\"properties\":"
         << properties_of(properties) << ",\n\"tilesets\":[";
    write_tilesets();
    out_ << "],\n\"layers\":[";
    write_tiles("floor", 200, surfaces_.floor);
    write_tiles("carpets", 150, surfaces_.patches);
    for (const auto& [name, cells] : surfaces_.trails) write_tiles(name, 140, cells);
    write_tiles("walls", 100, surfaces_.walls);
    write_zones();
    begin_group("things", 0);
    for (const Thing& thing : plan_.things) write_thing(thing);
    write_forest();
    if (plan_.map) write_pointer_zone(plan_.map->place);
    end_group();
    out_ << "],\n\"nextlayerid\":" << layer_ + 1 << ",\"nextobjectid\":" << *numbers_.rbegin() + 1 << "}\n";
    out_.replace();
  }

 private:
  void write_tilesets() {
    std::map<int, std::string> in_order;
    for (const auto& [name, first] : surfaces_.tilesets) in_order[first] = name;
    for (const auto& [first, name] : in_order) {
      const Picture& look = manifest_.picture(name);
      const int columns = look.width / cell, rows = look.height / cell;
      out_ << Json{{"firstgid", first}, {"name", name}, {"image", path_of_picture(name)}, {"imagewidth", look.width},
                   {"imageheight", look.height}, {"tilewidth", cell}, {"tileheight", cell},
                   {"tilecount", columns * rows}, {"columns", columns}, {"margin", 0}, {"spacing", 0}}
           << ",\n";
    }
    out_ << Json{{"firstgid", first_thing()}, {"source", "objects.tsj"}};
  }

  bool is_level() const { return plan_.map_class == "level"; }

  void write_floor(const std::string& material, const Area& area) {
    if (is_level())
      write_zone("obj_dev_materials_" + material, area);
    else
      write_zone("obj_material", area, {{"material_name", material}});
  }

  void write_zones() {
    begin_group("floors", 95);
    for (std::size_t space = 0; space < plan_.spaces.size(); ++space)
      for (const Area& area : areas(plan_, [&](int x, int y) { return plan_.space_at(x, y) == int(space); }))
        write_floor(plan_.spaces[space].shallow ? "bog" : material_of(plan_.spaces[space].floor), area);
    for (const Patch& patch : plan_.patches)
      if (patch.tiles.starts_with("carpet")) write_floor("carpet", patch.area);
    end_group();

    if (is_level()) {
      begin_group("playable", 90);
      for (const Area& area : areas(plan_, [&](int x, int y) { return plan_.is_floor(x, y); }))
        write_zone("obj_checkbox", area);
      end_group();
    }

    begin_group("solid", 80);
    for (const Area& area : areas(plan_, [&](int x, int y) { return surfaces_.is_solid(x, y); }))
      write_zone(is_level() ? "obj_legacy_wall" : "obj_wall", area);
    const auto is_low = [&](int x, int y) { return surfaces_.is_low_face(x, y) || plan_.is_low(x, y); };
    for (const Area& area : areas(plan_, is_low))
      write_zone(is_level() ? "obj_legacy_halfwall" : "obj_wall_low", area);
    for (const Thing& thing : plan_.things)
      if (const std::optional<Thing> body = wall_under(thing, manifest_)) write_thing(*body);
    end_group();
  }

  // The whole level at once, so that the marker on the paper never jumps.
  void write_pointer_zone(const Area& paper) {
    write_rectangle("obj_map_pointer_zone", 0, 0, plan_.columns * cell, plan_.rows * cell,
                    {{"x1", std::to_string(paper.x)}, {"y1", std::to_string(paper.y)},
                     {"x2", std::to_string(paper.x + paper.width)}, {"y2", std::to_string(paper.y + paper.height)}});
  }

  void begin_layer(const std::string& name, const char* type, int depth, double opacity = 1) {
    out_ << (layer_ == 0 ? "\n" : ",\n");
    ++layer_;
    out_ << R"({"id":)" << layer_ << R"(,"name":")" << name << R"(","type":")" << type << R"(","x":0,"y":0,"opacity":)"
         << opacity << R"(,"visible":true,"properties":)" << properties_of({{"depth", std::to_string(depth)}});
  }

  void write_tiles(const std::string& name, int depth, const std::vector<int>& cells) {
    begin_layer(name, "tilelayer", depth);
    out_ << R"(,"width":)" << plan_.columns << R"(,"height":)" << plan_.rows << R"(,"data":[)";
    for (std::size_t i = 0; i < cells.size(); ++i)
      out_ << (i ? "," : "") << (i % std::size_t(plan_.columns) == 0 ? "\n" : "") << cells[i];
    out_ << "]}";
  }

  void begin_group(const std::string& name, int depth) {
    constexpr double faint = 0.1;  // only the editor shows zones
    begin_layer(name, "objectgroup", depth, name == "things" ? 1 : faint);
    out_ << R"(,"draworder":"index","objects":[)";
    first_in_group_ = true;
  }
  void end_group() { out_ << "]}"; }

  // What is new in a plan changes the lines of nothing else: things are numbered by what they are and where they stand,
  // and their pictures from a round number on, however many floors and walls there are.
  int number_of(const std::string& object) {
    unsigned number = 0;
    for (const unsigned char letter : object) number = (number ^ letter) * 16777619;
    number = number % 1'000'000 + 1;
    while (!numbers_.insert(int(number)).second) ++number;
    return int(number);
  }
  int first_thing() const { return (surfaces_.next_tile / 1000 + 1) * 1000; }

  void write_object(Json object, const Properties& properties) {
    if (!properties.empty()) object["properties"] = properties_of(properties);
    object["id"] = number_of(object.dump());
    object["rotation"] = 0;
    object["visible"] = true;
    out_ << (first_in_group_ ? "\n" : ",\n") << object;
    first_in_group_ = false;
  }

  void write_rectangle(const std::string& type, double x, double y, double width, double height,
                       const Properties& properties = {}) {
    write_object({{"name", ""}, {"type", type}, {"x", x}, {"y", y}, {"width", width}, {"height", height}}, properties);
  }
  void write_zone(const std::string& type, const Area& area, const Properties& properties = {}) {
    write_rectangle(type, area.x * cell, area.y * cell, area.width * cell, area.height * cell, properties);
  }

  void write_thing(const Thing& thing) {
    if (thing.width)
      return write_rectangle(thing.type, thing.x, thing.y, *thing.width, *thing.height, thing.properties);
    const std::string& picture = picture_of(thing, manifest_);
    Json object{{"name", ""}, {"type", thing.type}};
    if (picture.empty()) {
      object.update({{"x", thing.x}, {"y", thing.y}, {"width", 0}, {"height", 0}, {"point", true}});
    } else {
      // Pictures hang from their lower left corner.
      const Picture& look = manifest_.picture(picture);
      object.update({{"gid", first_thing() + objects_.tile(thing.type, picture)}, {"x", thing.x - look.origin_x},
                     {"y", thing.y - look.origin_y + look.height}, {"width", look.width}, {"height", look.height}});
    }
    Properties properties = thing.properties;
    if (!thing.content.empty())
      properties.emplace_back("e_pref_internal_storage", prefab_of(thing.content, plan_, manifest_).dump());
    write_object(std::move(object), properties);
  }

  // Those whose tops hide hardly anybody who walks so far above them. Undergrowth stands only where no tree can.
  std::vector<std::string> trees_below(int pixels_to_way) const {
    constexpr int hidden = 28, undergrowth = 30;  // pixels
    const auto height = [&](const std::string& type) {
      return manifest_.picture(manifest_.sprite_of_type.at(type)).height;
    };
    std::vector<std::string> low_enough;
    for (const std::string& type : plan_.forest)
      if (height(type) <= pixels_to_way + hidden) low_enough.push_back(type);
    const auto is_tree = [&](const std::string& type) { return height(type) > undergrowth; };
    if (std::ranges::any_of(low_enough, is_tree))
      std::erase_if(low_enough, [&](const std::string& type) { return !is_tree(type); });
    return low_enough;
  }

  // Each tree stands where its cell says, so that a plan always grows the same wood.
  void write_forest() {
    if (plan_.forest.empty()) return;
    for (int y = 0; y < plan_.rows; ++y)
      for (int x = y % 2; x < plan_.columns; x += 2) {
        const unsigned chance = unsigned(x * 7919 + y * 104729 + x * y * 31) % 97;
        if (!surfaces_.is_overgrown(x, y)) continue;
        const std::vector<std::string> trees = trees_below(surfaces_.cells_to_way_above(x, y) * cell);
        if (trees.empty()) continue;
        Thing tree{trees[chance % trees.size()]};
        tree.x = x * cell + int(chance % 13);
        tree.y = y * cell + int(chance % 11);
        write_thing(tree);
      }
  }

  WholeFile out_;
  const Plan& plan_;
  const Manifest& manifest_;
  const ObjectTiles& objects_;
  Surfaces surfaces_;
  int layer_ = 0;
  std::set<int> numbers_{0};  // of the objects
  bool first_in_group_ = true;
};

}  // namespace

void write_map(const std::filesystem::path& file, const Plan& plan, const Manifest& manifest,
               const ObjectTiles& objects) {
  MapWriter(file, plan, manifest, objects).write();
}
