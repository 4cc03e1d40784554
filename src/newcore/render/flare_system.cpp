#include "newcore/render/flare_system.h"

#include "core/array_tools.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/render/light_objects.h"

void LensFlareSystem::delete_flare_source(const std::shared_ptr<LensFlare>& flare) {
  array_remove_value(flare_sources_, flare);
}

void LensFlareSystem::draw() {
  const draw::Keep keep;
  const Surface& surface = picture_.prepare();
  draw::set_blend(draw::Blend::add);
  {
    const Surface::Target target(surface);
    draw::clear(color::black);
    draw_all_flares();
  }
  picture_.show();
}

void LensFlareSystem::draw_all_flares() {
  for (const auto& flare : flare_sources_) flare->draw_flare(picture_.corner());
  for (LensFlareObject& source : all<LensFlareObject>()) source.flare_source().draw_flare(picture_.corner());
  for (ProjectileObject& projectile : all<ProjectileObject>())
    if (LensFlare* flare = projectile.flare_source()) flare->draw_flare(picture_.corner());
}
