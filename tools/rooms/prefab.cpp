#include "prefab.h"

#include "furniture_bodies.h"

namespace {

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
    objects.push_back(object_of(thing));
    if (const std::optional<Thing> wall = wall_under(thing, manifest)) objects.push_back(object_of(*wall));
  }
  return {{"width", plan.columns},
          {"height", plan.rows},
          {"tilewidth", cell},
          {"tileheight", cell},
          {"layers",
           Json::array({{{"type", "objectgroup"}, {"name", "things"}, {"visible", true}, {"objects", objects}}})}};
}
