#include "prefab.h"

#include <algorithm>

#include "furniture_bodies.h"

namespace {

// Nothing but a picture: no flame, no lamp, nothing that moves or chooses its look.
bool is_mere_picture(const std::string& type) {
  const auto has = [&](const char* part) { return type.find(part) != std::string::npos; };
  for (const char* alive :
       {"andle", "lamp", "torch", "devilbox", "Chain", "bats", "christmastree", "Rnd", "Rand", "fish"})
    if (has(alive)) return false;
  return has("obj_cycler_") || has("obj_illusionary_") || type == "obj_claudia" || type == "obj_dismas" ||
         type == "obj_gestas";
}

Thing entity_like(const Thing& furniture, const Manifest& manifest) {
  Thing decor{"ent_decor", {}, furniture.x, furniture.y};
  decor.properties = {{"e_activated", "true"}, {"e_sprite", picture_of(furniture, manifest)}, {"e_mask", ""}};
  for (const auto& [name, value] : furniture.properties)
    decor.properties.emplace_back(name == "image_index" ? "e_sprite_image" : name, value);
  return decor;
}

// A row of blocks in place of a wall.
std::vector<Thing> blocks_like(const Thing& wall) {
  std::vector<Thing> blocks;
  const int count = std::max(1, int(*wall.width + cell / 2) / cell);
  const double left = wall.x + (*wall.width - count * cell) / 2;
  for (int i = 0; i < count; ++i) {
    Thing& block = blocks.emplace_back(Thing{"ent_decor", {}, left + i * cell, wall.y + *wall.height - cell});
    block.properties = {{"e_mask", "spr_cyclerwall"}, {"e_solid_type", "1"}};
  }
  return blocks;
}

Json object_of(const Thing& thing) {
  Json object{{"type", thing.type}, {"x", thing.x}, {"y", thing.y}, {"visible", true}};
  if (thing.width)
    object.update({{"width", *thing.width}, {"height", *thing.height}});
  else
    object["point"] = true;
  object["properties"] = properties_of(thing.properties);
  return object;
}

}  // namespace

Json prefab_of(const std::vector<Thing>& things, const Plan& plan, const Manifest& manifest) {
  Json objects = Json::array();
  for (const Thing& thing : things) {
    objects.push_back(object_of(is_mere_picture(thing.type) ? entity_like(thing, manifest) : thing));
    if (const std::optional<Thing> wall = wall_under(thing, manifest))
      for (const Thing& block : blocks_like(*wall)) objects.push_back(object_of(block));
  }
  return {{"width", plan.columns},
          {"height", plan.rows},
          {"tilewidth", cell},
          {"tileheight", cell},
          {"layers",
           Json::array({{{"type", "objectgroup"}, {"name", "things"}, {"visible", true}, {"objects", objects}}})}};
}
