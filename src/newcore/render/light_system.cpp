#include "newcore/render/light_system.h"

#include "core/array_tools.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/render/light_objects.h"
#include "runtime/draw.h"

void LightSystem::set_ambient_light(Color color, double alpha) {
  ambient_color = color;
  ambient_alpha = clamped(alpha, 0, 1);
}

void LightSystem::delete_light_source(const std::shared_ptr<BaseLight>& light) { array_remove_value(light_sources_, light); }

void LightSystem::draw() {
  const draw::Keep keep;
  const Surface& surface = map_.prepare();
  {
    const Surface::Target target(surface);
    draw::clear(color::black);
    draw::set_blend(draw::Blend::add);
    draw::set_color(ambient_color);
    draw::set_alpha(ambient_alpha);
    draw::rectangle(0, 0, surface.width(), surface.height());
    draw::set_color(color::white);
    draw::set_alpha(1);
    draw_all_lights();
  }
  draw::set_blend(draw::Blend::multiply);
  map_.show();
}

void LightSystem::draw_all_lights() const {
  for (const auto& light : light_sources_) light->draw_light(map_.corner());
  for (PointLightObject& lamp : all<PointLightObject>()) lamp.light_source().draw_light(map_.corner());
  for (SpotLightObject& lamp : all<SpotLightObject>()) lamp.light_source().draw_light(map_.corner());
  for (const ProjectileObject& projectile : all<ProjectileObject>())
    if (const BaseLight* light = projectile.light_source()) light->draw_light(map_.corner());
}
