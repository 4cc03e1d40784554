#include "render/dev_controller_bot_object.h"

#include "core/event_banner.h"
#include "level/one_of_a_kind.h"
#include "runtime/collision.h"
#include "runtime/room.h"
#include "world/checkbox_object.h"
#include "world/world_object.h"

void DevControllerBotObject::created() { abort_clean_up_ = leaves_as_second(*this); }

void DevControllerBotObject::clean_up() {
  if (abort_clean_up_) return;
  const EventBanner banner(*this, "Clean Up");
  if (surface_decal.exists()) debug::log("Decal surface deleted.");
  surface_decal.free();
}

void DevControllerBotObject::decal_add(Sprite sprite, double frame, double x, double y, const draw::Look& look) {
  if (!collision::point<CheckboxObject>(x, y, collision::Shape::box)) return;
  if (collision::point<WorldObject>(x, y, collision::Shape::box)) return;
  if (!surface_decal.exists()) surface_decal = Surface(room::width(), room::height());
  const Surface::Target target(surface_decal);
  draw::sprite(sprite, frame, x, y, look);
}

void DevControllerBotObject::clear_decals() {
  if (surface_decal.exists()) surface_decal = Surface(room::width(), room::height());
}

void DevControllerBotObject::draw() { surface_decal.draw(0, 0); }

void legacy_add_decal(Sprite sprite, double frame, double x, double y, double xscale, double yscale, double angle,
                      Color color, double alpha) {
  for (DevControllerBotObject& painter : all<DevControllerBotObject>())
    painter.decal_add(sprite, frame, x, y,
                      {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = color, .alpha = alpha});
}
