#include "newcore/render/decals.h"

#include "newcore/character/material_object.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

void add_decal(Sprite sprite, double frame, double x, double y, const DecalLook& look) {
  if (auto* manager = first<DecalManagerObject>()) manager->decal_add(sprite, frame, x, y, look);
}

void DecalManagerObject::created() {
  if (count<DecalManagerObject>() > 1) return remove();
  depth = 1;
  initialise_surface();
}

void DecalManagerObject::initialise_surface() {
  if (!surface_decal_.exists()) surface_decal_ = Surface(room::width(), room::height());
}

void DecalManagerObject::decal_add(Sprite sprite, double frame, double x, double y, const DecalLook& look) {
  if (!collision::point<MaterialObject>(x, y, collision::Shape::box)) return;
  initialise_surface();
  const Surface::Target target(surface_decal_);
  draw::sprite(sprite, frame, x, y,
               {.xscale = look.xscale,
                .yscale = look.yscale,
                .angle = look.angle ? *look.angle : chance::whole(0, 360),
                .tint = look.color,
                .alpha = look.alpha});
}

void DecalManagerObject::draw() {
  if (surface_decal_.exists()) surface_decal_.draw(0, 0);
}
