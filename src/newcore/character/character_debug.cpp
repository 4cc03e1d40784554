#include "newcore/character/character_debug.h"

#include "core/fonts.h"
#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/game_controller.h"
#include "runtime/draw.h"

namespace {

struct Report {
  const char* state = "unknown";
  std::vector<std::string> lines;
  std::optional<Color> color;
  std::optional<Position> way;  // where it goes, or to whom
};

std::string figure(const char* name, const Value& value) { return std::string(name) + ": " + value.text(); }

Position place_of(const CharacterObject& character) { return {character.x, character.y}; }

Report report_on(const CharacterBody& body) {
  const CharacterStates& state = body.state;
  const auto is = [&](const AbstractState& current) { return body.state_machine.is_state(&current); };
  if (is(state.idle)) return {.state = "idle", .way = state.idle.wandering_position};
  if (is(state.aggression)) {
    const CharacterStateAggression& fight = state.aggression;
    Report report{"aggression",
                  {figure("range_attack_timer", fight.range_attack_timer.timer),
                   figure("melee_attack_timer", fight.melee_attack_timer.timer),
                   figure("state_update_timer", fight.state_update_timer.timer),
                   figure("forget_timer", fight.forget_timer.timer)}};
    if (fight.attacking_target_is_reachable()) {
      report.color = color::red;
      report.way = place_of(*fight.attacking_target());
    }
    return report;
  }
  if (is(state.dead_sanity) || is(state.dead_toxins) || is(state.dead_wounds) || is(state.dead_gibbed))
    return {.state = "dead", .color = color::red};
  if (is(state.scared))
    return {"scared",
            {figure("shivering_timer", state.scared.shivering.timer.timer),
             figure("state_update_timer", state.scared.state_update_timer.timer),
             figure("forget_timer", state.scared.forget_timer.timer)},
            color::green};
  if (is(state.following)) {
    const CharacterStateFollowing& following = state.following;
    CharacterObject* friend_of_it = following.following_target();
    Report report{"following",
                  {figure("addiction", body.config.addiction),
                   figure("following_target", friend_of_it ? friend_of_it->name : "none"),
                   figure("forget_timer", following.forget_timer.timer)},
                  color::aqua};
    if (following.following_target_is_reachable()) report.way = place_of(*friend_of_it);
    return report;
  }
  if (is(state.controlled)) return {.state = "player", .color = color::yellow};
  if (is(state.stunned))
    return {"stunned",
            {figure("stun_duration", state.stunned.stun_timer.duration), figure("stun_timer", state.stunned.stun_timer.timer)},
            color::maroon};
  return {};
}

}  // namespace

void draw_character_debug(CharacterObject& character) {
  constexpr double line = 8;
  const draw::Keep keep;
  const CharacterBody& body = *character.body();
  const Camera& camera = new_core().camera;
  const double x = camera.get_gui_xoffset(character.x), y = camera.get_gui_yoffset(character.y);
  draw::set_font(global::font_mini);
  body.mask_manager.draw(x, y, camera.get_gui_scale(1));
  const std::string figures[] = {figure("health", character.wounds),       figure("sanity", character.sanity),
                                 figure("toxins", character.toxins),       figure("direction", character.direction),
                                 figure("solid", character.solid), figure("z", character.z)};
  double below = y;
  for (const std::string& text : figures) draw::text(x, below += line, text);

  const Report report = report_on(body);
  double above = y - 32 - line * static_cast<double>(report.lines.size());
  for (const std::string& text : report.lines) draw::text(x, above += line, text);
  if (report.color) draw::set_color(*report.color);
  if (report.way) draw::line(x, y, camera.get_gui_xoffset(report.way->x), camera.get_gui_yoffset(report.way->y));
  draw::text(x, y + 56, std::string("state: ") + report.state);

  draw::set_color(color::green);
  const double fov = body.config.fov, reach = body.config.sight_distance;
  for (const double angle : {-fov, 0.0, fov})
    draw::line(x, y, x + offset_x(reach, character.direction + angle), y + offset_y(reach, character.direction + angle));
}
