#include "render/dev_controller_bot_object.h"

#include <cmath>

#include "core/event_banner.h"
#include "core/preferences.h"
#include "level/one_of_a_kind.h"
#include "render/shadows.h"
#include "render/view_square.h"
#include "runtime/collision.h"
#include "runtime/room.h"
#include "runtime/shader.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

void DevControllerBotObject::created() { abort_clean_up_ = leaves_as_second(*this); }

void DevControllerBotObject::clean_up() {
  if (abort_clean_up_) return;
  const EventBanner banner(*this, "Clean Up");
  if (surface_decal.exists()) debug::log("Decal surface deleted.");
  surface_decal.free();
  if (surface_shadows.exists()) debug::log("Shadow surface deleted.");
  surface_shadows.free();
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

void DevControllerBotObject::draw() {
  surface_decal.draw(0, 0);
  draw_shadows();
}

void DevControllerBotObject::draw_shadows() {
  enum { fixed, dynamic, basic };
  if (global::config_shadows == basic) return shadow_fullbasic();
  if (global::config_shadows != fixed && global::config_shadows != dynamic) return;

  // Shadows of what stands beside the view reach into it.
  constexpr double beside = 160, above = 120;
  const double left = std::floor(view::x) - beside, top = std::floor(view::y) - above;
  const double width = in_steps(view::width + 2 * beside), height = in_steps(view::height + 2 * above);
  if (surface_shadows.width() != width || surface_shadows.height() != height) surface_shadows = Surface(width, height);
  {
    const Surface::Target target(surface_shadows);
    draw::clear(color::black, 0);
    if (global::config_shadows == fixed)
      shadow_fullstatic(left, top);
    else
      shadow_fulldynamic(left, top);
  }
  const draw::Keep keep;
  if (global::config_shadows == fixed) {
    shader::use(shader::Program::shadow);
    surface_shadows.draw(left, top);
    shader::use(shader::Program::none);
  } else {
    draw::set_fog(color::black);
    surface_shadows.draw(left, top, {.alpha = 0.5});
  }
}

void legacy_add_decal(Sprite sprite, double frame, double x, double y, double xscale, double yscale, double angle,
                      Color color, double alpha) {
  for (DevControllerBotObject& painter : all<DevControllerBotObject>())
    painter.decal_add(sprite, frame, x, y,
                      {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = color, .alpha = alpha});
}
