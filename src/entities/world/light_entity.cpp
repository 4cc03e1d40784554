#include "entities/world/light_entity.h"

#include <algorithm>
#include <cmath>

#include "core/game_time.h"
#include "enemies/npc_object.h"
#include "entities/core/instance_selectors.h"
#include "level/globals_level.h"
#include "player/player_object.h"

void LightEntity::initialize() {
  external_light_.setup({.frames = e_light_frames,
                         .remove_background = e_light_remback,
                         .smooth = e_light_smooth,
                         .origin_x = e_light_ox,
                         .origin_y = e_light_oy});
  external_bloom_.setup({.remove_background = e_glare_remback,
                         .smooth = e_glare_smooth,
                         .origin_x = e_glare_ox,
                         .origin_y = e_glare_oy});
}

// Also in a frozen game.
void LightEntity::step() {
  e_term_draw = e_activated && (!global::level_lantern || e_light_lant);
  if (!e_activated) return;
  animate();
  pulse();
  turn();
  follow();
}

void LightEntity::animate() {
  if (e_light_frames < 2) return;
  e_light_image += frame_units() * e_light_anim;
  if (e_light_image > e_light_frames - 1) e_light_image = 0;
}

void LightEntity::pulse() {
  if (e_light_pulse == 0) return;
  const double step = 2 * std::abs(e_light_pulse) * frame_units(), way = e_light_fadeIn ? 1 : -1;
  const double left = std::max(0.0, way * ((e_light_fadeIn ? 1 : e_light_minAlpha) - e_light_alpha));
  const bool turns = left < step;
  e_light_alpha += way * (turns ? 2 * left - step : step);  // what is left of the step leads back
  if (turns) e_light_fadeIn = !e_light_fadeIn;
}

void LightEntity::turn() {
  if (e_light_rot == 0) return;
  e_light_angle += frame_units() * e_light_rot;
  if (e_light_angle >= 360) e_light_angle = 0;
  if (e_light_angle < 0) e_light_angle = 360;
}

void LightEntity::follow() {
  if (e_follow == "!Player") {
    if (const PlayerObject* player = first<PlayerObject>()) go_to(*player);
  } else if (!e_follow.empty()) {
    entity_light_follow(e_follow, EntityObject::type());
  } else if (!e_follow_npc.empty()) {
    entity_light_follow(e_follow_npc, NPCObject::type());
  } else if (!e_follow_monst.empty()) {
    entity_light_follow(e_follow_monst, EnemyBaseObject::type());
  }
}

void LightEntity::entity_light_follow(const std::string& name, const ObjectType& type) {
  const Instance* followed = followed_.instance();
  if (!followed || !followed->is(type) || !has_name(*followed, name)) return look_for(name, type);
  if (followed->active()) return go_to(*followed);
  // Whoever sleeps can't be found, so all of them wake.
  switch_on(type);
  look_for(name, type);
}

// Who isn't found lets it go out, until somebody sets it off again.
void LightEntity::look_for(const std::string& name, const ObjectType& type) {
  followed_ = oldest_named(type, name);
  e_activated = bool(followed_);
  if (e_activated) go_to(*followed_.instance());
}

void LightEntity::go_to(const Instance& followed) {
  x = followed.x();
  y = followed.y();
}

void LightEntity::draw_light(double at_x, double at_y) {
  if (!e_term_draw) return;
  e_light_sprite = external_light_.draw_precache(e_light_sprite, e_assets_folder, e_light_image, at_x, at_y,
                                                 {.xscale = e_light_sizeX,
                                                  .yscale = e_light_sizeY,
                                                  .angle = e_light_angle,
                                                  .tint = e_light_color,
                                                  .alpha = e_light_alpha});
}

void LightEntity::draw_glare(double at_x, double at_y, double xscale, double yscale, double angle, double alpha) {
  e_glare_sprite =
      external_bloom_.draw_precache(e_glare_sprite, e_assets_folder, 0, at_x, at_y,
                                    {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = e_light_color, .alpha = alpha});
}
