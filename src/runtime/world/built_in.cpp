#include "runtime/world/built_in.h"

#include <unordered_map>

#include "runtime/assets/sprite_store.h"
#include "runtime/instance.h"

namespace {

#define NUMBER(name) \
  {#name, [](const Instance& i) { return Value(double(i.name)); }, [](Instance& i, const Value& v) { i.name = v.number(); }}
#define FLAG(name) \
  {#name, [](const Instance& i) { return Value(i.name); }, [](Instance& i, const Value& v) { i.name = v.truth(); }}
#define SPRITE(name)                                              \
  {#name, [](const Instance& i) { return Value(i.name()); }, \
   [](Instance& i, const Value& v) { i.name = Sprite::from(v.asset()); }}
#define READ_ONLY(name, expression) {name, [](const Instance& i) { return Value(expression); }, nullptr}

constexpr BuiltInVariable variables[] = {
    NUMBER(x), NUMBER(y), NUMBER(xprevious), NUMBER(yprevious), NUMBER(xstart), NUMBER(ystart),
    NUMBER(direction), NUMBER(speed), NUMBER(friction), NUMBER(depth), NUMBER(z), NUMBER(height),
    NUMBER(image_index), NUMBER(image_speed), NUMBER(image_xscale), NUMBER(image_yscale), NUMBER(image_angle),
    NUMBER(image_alpha), FLAG(visible), FLAG(solid), FLAG(persistent), SPRITE(sprite_index), SPRITE(mask_index),
    {"image_blend", [](const Instance& i) { return Value(i.image_blend); },
     [](Instance& i, const Value& v) { i.image_blend = v.whole(); }},
    READ_ONLY("id", i.id()),
    READ_ONLY("object_index", i.object_type().asset()),
    READ_ONLY("bbox_left", i.box().left),
    READ_ONLY("bbox_top", i.box().top),
    READ_ONLY("bbox_right", i.box().right),
    READ_ONLY("bbox_bottom", i.box().bottom),
    READ_ONLY("sprite_width", i.sprite_width()),
    READ_ONLY("sprite_height", i.sprite_height()),
    READ_ONLY("sprite_xoffset", sprites::origin_x(i.sprite_index) * i.image_xscale),
    READ_ONLY("sprite_yoffset", sprites::origin_y(i.sprite_index) * i.image_yscale),
    READ_ONLY("image_number", sprites::frames(i.sprite_index)),
};

}  // namespace

const BuiltInVariable* built_in_variable(std::string_view name) {
  static const auto by_name = [] {
    std::unordered_map<std::string_view, const BuiltInVariable*> map;
    for (const BuiltInVariable& variable : variables) map.emplace(variable.name, &variable);
    return map;
  }();
  const auto found = by_name.find(name);
  return found == by_name.end() ? nullptr : found->second;
}
