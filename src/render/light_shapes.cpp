#include "render/light_shapes.h"

#include <algorithm>

#include "render/light_custom_object.h"
#include "render/light_rotating_object.h"
#include "render/spotlight01_object.h"
#include "runtime/numbers.h"
#include "world/props/cycler_christmastree_big_object.h"
#include "world/props/interact_fireplace_object.h"
#include "world/props/interact_plita_object.h"

void point_light(const RoomLayer& layer, double x, double y, double size, Color tint, double alpha) {
  layer.sprite("spr_light_point", 0, x, y, {.xscale = size, .yscale = size, .tint = tint, .alpha = alpha});
}

void custom_light(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const LightCustomObject&>(instance);
  layer.sprite(light.lightCustom_sprite, 0, light.x, light.y,
               {.xscale = light.lightCustom_sizeX, .yscale = light.lightCustom_sizeY,
                .angle = light.lightCustom_angle, .tint = light.lightCustom_color, .alpha = light.lightCustom_alpha});
}

void sweeping_beam(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const LightRotatingObject&>(instance);
  layer.sprite("spr_lightRotating", 0, light.x, light.y, {.angle = light.image_angle, .tint = light.light_color});
}

void own_picture(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const Spotlight01Object&>(instance);
  layer.sprite(light.sprite_index, light.image_index, light.x, light.y,
               {.xscale = light.image_xscale, .yscale = light.image_yscale, .angle = light.image_angle,
                .tint = light.light_color, .alpha = light.image_alpha});
}

void onto_the_hearth(const Instance& instance, const RoomLayer& layer) {
  const auto& fireplace = static_cast<const InteractFireplaceObject&>(instance);
  layer.sprite("spr_light_lantern", 0, fireplace.x, fireplace.y - 24,
               {.xscale = 0.5, .yscale = 0.6, .angle = -90, .tint = fireplace.fireplace_color_light,
                .alpha = chance::real(0.8, 1)});
}

void lantern_beam(const Instance& lantern, const RoomLayer& layer) {
  layer.sprite("spr_light_lantern", 0, lantern.x, lantern.y,
               {.xscale = 0.24, .yscale = 0.24, .angle = lantern.direction});
}

// One of four burners, or the explosion that ends all cooking.
void stove(const Instance& instance, const RoomLayer& layer) {
  const auto& stove = static_cast<const InteractPlitaObject&>(instance);
  const int state = stove.plita_state;
  const auto frame = static_cast<std::size_t>(std::max(whole_of(stove.image_index), 0));
  if (state == 12) {
    constexpr struct {
      double size, alpha;
    } blast[] = {{0.5, 0.75}, {0.5, 0.75}, {0.625, 1}, {0.625, 1}, {0.75, 1}, {0.625, 1}, {0.5, 0.75}, {0.375, 0.5},
                 {0.25, 0.25}};
    if (frame < std::size(blast)) point_light(layer, stove.x, stove.y, blast[frame].size, color::white, blast[frame].alpha);
    return;
  }
  constexpr struct {
    int state;
    double right, down;
  } burners[] = {{4, -4, -13}, {6, 4, -13}, {8, -4, -9}, {10, 4, -9}};
  if (!stove.plita_activated) return;
  for (const auto& burner : burners)
    if (burner.state == state)
      layer.sprite("spr_light_point", 0, stove.x + burner.right, stove.y + burner.down,
                   {.xscale = 0.0375, .yscale = 0.025, .alpha = 0.5});
}

void fairy_lights(const Instance& instance, const RoomLayer& layer) {
  const auto& tree = static_cast<const CyclerChristmastreeBigObject&>(instance);
  const int bulbs = whole_of(tree.lt);
  const Color tint = Tint("col", bulbs).of(tree);
  point_light(layer, tree.x + 3, tree.y - 75, 0.1875, tint, 0.075);
  point_light(layer, tree.x, tree.y, 0.375, tint, 0.25);
  layer.sprite("spr_lightTree", bulbs, tree.x, tree.y, {.alpha = 0.85});
}
