#include <algorithm>
#include <cmath>
#include <functional>

#include "core/fonts.h"
#include "core/game_centre.h"
#include "core/globals_camera.h"
#include "core/globals_time.h"
#include "enemies/enemy_base_object.h"
#include "entities/entity_object.h"
#include "entities/observers.h"
#include "level/controller_object.h"
#include "level/developer_pages.h"
#include "level/globals_level.h"
#include "level/instance_nearest_ext.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/item_object.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/sprites.h"
#include "world/props/interact_object.h"

namespace {

constexpr Color maroon = 0x000080, navy = 0x800000, dark_green = 0x008000, orange = 0x285dfa;

bool in_view(const Instance& thing) {
  return std::abs(thing.x - global::camera_x - global::camera_w / 2) < global::camera_w / 2 + 64 &&
         std::abs(thing.y - global::camera_y - global::camera_h / 2) < global::camera_h / 2 + 64;
}

void label(const Instance& thing, Color color) {
  if (!in_view(thing)) return;
  draw::set_color(color);
  draw::text(thing.x - 8, thing.y + 8, Value(thing.x()).text() + " " + Value(thing.y()).text());
}

template <class Kind>
void label_all(Color color) {
  for (const Kind& thing : all<Kind>()) label(thing, color);
}

void player_positions() {
  label_all<PlayerObject>(color::blue);
  label_all<CursorObject>(color::blue);
  if (const Instance* centre = game_centre()) label(*centre, color::blue);
}

void all_positions() {
  label_all<EnemyBaseObject>(maroon);
  label_all<CyclerObject>(navy);
  label_all<InteractObject>(dark_green);
  label_all<ItemObject>(color::lime);
  player_positions();
}

void say(double y, std::string_view text) {
  draw::set_color(color::aqua);
  draw::text(global::camera_x + 16, global::camera_y + y, text);
}

// Nothing ever blocks a cell: monsters find their way without the grid.
void grid() {
  constexpr double cell = 16;
  draw::set_color(color::lime);
  draw::set_alpha(0.25);
  const auto clamped = [](double place, int cells) { return std::clamp(static_cast<int>(place / cell), 0, cells); };
  const int right = clamped(global::camera_x + global::camera_w + cell, global::level_grid.columns);
  const int bottom = clamped(global::camera_y + global::camera_h + cell, global::level_grid.rows);
  for (int column = clamped(global::camera_x, global::level_grid.columns); column < right; ++column)
    for (int row = clamped(global::camera_y, global::level_grid.rows); row < bottom; ++row)
      draw::rectangle(column * cell, row * cell, (column + 1) * cell - 1, (row + 1) * cell - 1, true);
  draw::set_alpha(1);
}

void number(const Instance& thing) {
  if (!in_view(thing)) return;
  draw::text(thing.x, thing.y,
             std::to_string(thing.id()) + " " + (keyboard::held(key::shift) ? thing.object_type().name() : ""));
}

void numbers() {
  draw::set_color(orange);
  draw::set_alpha(0.9);
  if (keyboard::held(key::control)) {
    for (const CursorObject& cursor : all<CursorObject>())
      if (const Instance* thing = instance_nearest_ext(Instance::type(), cursor, true)) number(*thing);
  } else {
    for (const Instance& thing : all<Instance>()) number(thing);
  }
  draw::set_alpha(1);
  say(172, "(Hold shift to also display type name)");
  say(184, "(Hold ctrl to display only nearest to cursor)");
}

void frame_round(const Instance& thing, double margin, Color color) {
  const Box box = thing.box();
  draw::set_color(color);
  draw::rectangle(box.left - margin, box.top - margin, box.right + margin, box.bottom + margin, true);
}

void door_at_the_player() {
  draw::set_color(color::white);
  draw::text(global::camera_x + 260, global::camera_y + 160,
             "SUS : " + std::to_string(global::player_is_suspected_in_teleportation));
  const auto* level = first<ControllerObject>();
  const auto show = [](const Instance* thing, double margin, Color color, double y, const char* otherwise) {
    if (thing) return frame_round(*thing, margin, color);
    draw::set_color(color::white);
    draw::text(global::camera_x + 16, global::camera_y + y, otherwise);
  };
  show(level ? level->doorFixDoorID.instance() : nullptr, 21, color::red, 148, "There is no door detected");
  show(level ? level->doorFixDoorWallID.instance() : nullptr, 19, color::white, 136, "There is no doorwall detected");
  draw::set_alpha(0.7);
  if (const auto* player = first<PlayerObject>()) {
    draw::circle_gradient(player->player_far_from_door_last_x, player->player_far_from_door_last_y, 5, color::yellow,
                          color::blue);
    frame_round(*player, 20, color::blue);
  }
  draw::set_alpha(1);
}

void observers() {
  static constexpr struct {
    const char* label;
    int bit;  // 0: not shown
  } lines[] = {
      {"           SAVE_ANY = ", 1},      {"           LOAD_ANY = ", 2},     {"       SAVE_MANUAL = ", 4},
      {"      LOAD_MANUAL = ", 8},        {"          SAVE_AUTO = ", 16},    {"           UNUSED", 0},
      {"SAVE_PERSONAL_HELL = ", 64},      {"LOAD_PERSONAL_HELL = ", 128},     {"         CHEATS_USED = ", 256},
      {"      LEVEL_STARTED = ", 512},    {"   LEVEL_ABANDONED = ", 1024},    {"      LEVEL_FINISHED = ", 2048},
  };
  std::vector<std::string> texts;
  double widest = 0;
  for (const auto& [label, bit] : lines) {
    texts.push_back(label + std::string(!bit ? "" : global::observer_storage & bit ? "true" : "false"));
    widest = std::max(widest, draw::text_width(texts.back()));
  }
  draw::set_color(color::aqua);
  double y = global::camera_y + 40;
  for (const std::string& text : texts) {
    draw::text(global::camera_x + std::min(240.0, 312 - widest), y, text);
    y += 12;
  }
}

void aim_targets() {
  const auto* fight = first<CombatSystemObject>();
  if (!fight) return;
  if (const Instance* target = fight->auto_aiming.selected()) {
    draw::set_color(color::yellow);
    draw::line(target->x - 10, target->y, target->x + 10, target->y);
    draw::line(target->x, target->y - 10, target->x, target->y + 10);
    draw::set_color(color::red);
    draw::circle(target->x, target->y, 20, true);
  }
  draw::set_font(global::font_default);
  draw::set_color(color::blue);
  const std::vector<Instance*> targets = fight->auto_aiming.targets_in_view();
  for (std::size_t i = targets.size(); i-- > 0;) draw::text(targets[i]->x - 10, targets[i]->y - 5, std::to_string(i));
  draw::set_font(global::font_mini);
}

// Red as a rule; green for what stops walkers, blue for what stops sight as well, and for doors that are shut.
int shift_of(const EntityObject& entity) {
  if (entity.has("e_solid_type")) {
    const double kind = entity.get("e_solid_type").number();
    return kind == 1 ? 8 : kind == 2 ? 16 : 0;
  }
  return entity.has("e_door_open") && !entity.get("e_door_open").truth() ? 16 : 0;
}

void masks() {
  int shades[3];
  for (int i = 0; i < 3; ++i)
    shades[i] = static_cast<int>(159 + 96 * std::sin(6.28318531 * (global::timer_debug_300_steps / 75.0 + i / 5.0)));
  for (const EntityObject& entity : all<EntityObject>()) {
    const Sprite mask = entity.mask_index;
    if (!sprites::exists(mask) || !in_view(entity)) continue;
    const int shift = shift_of(entity);
    if (sprites::has_precise_mask(mask)) {
      draw::sprite(mask, 0, entity.x, entity.y, {.tint = shades[entity.id() % 3] << shift, .alpha = 0.6});
      continue;
    }
    const Box box = entity.box();
    draw::set_alpha(0.35);
    draw::rectangle_gradient(box.left, box.top, box.right, box.bottom, shades[0] << shift, shades[1] << shift,
                             shades[2] << shift, shades[1] << shift);
    draw::set_alpha(1);
  }
}

const struct {
  const char* caption;
  std::function<void()> draw;
} pages[] = {
    {"Player pos...", player_positions},
    {"NPC pos...", [] { label_all<EnemyBaseObject>(maroon); }},
    {"Cycler pos...", [] { label_all<CyclerObject>(navy); }},
    {"Interact pos...", [] { label_all<InteractObject>(dark_green); }},
    {"Item pos...", [] { label_all<ItemObject>(color::lime); }},
    {"All pos...", all_positions},
    {"Player Grid...", grid},
    {"Lantern Grid...", grid},
    {"All ID...", numbers},
    {"Non-Door waypoint...", door_at_the_player},
    {"Observers storage...", observers},
    {"Materials ...", [] {}},
    {"Autoaim targets...", aim_targets},
    {"Entities masks...", masks},
};
constexpr int player_grid = 7;

}  // namespace

void draw_developer_page_in_room() {
  developer_pages::turn(global::dev_level, std::size(pages), 'X');
  const int page = global::dev_level;
  if (page < 1 || page > std::ssize(pages) || (page == player_grid && !exists<PlayerObject>())) return;
  const draw::Keep keep;
  draw::set_alpha(1);
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::left);
  pages[page - 1].draw();
  say(160, pages[page - 1].caption);
}
