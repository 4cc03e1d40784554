/*
 * Moves, shapes and draws the point of aim. update() carries it along with the view, eases it
 * towards the mouse or back into the view, and then works out tilt, spread, tremble and colour.
 * draw() serves both the picture on the screen and the shadow on the ground. The position is
 * always that on the ground, and z only lifts the picture. previous_ and previous_view_ keep
 * earlier places, from which speed and scrolling are measured.
 */
#include "newcore/input/cursor.h"

#include <cmath>

#include "core/stick_cursor.h"
#include "newcore/character/character_object.h"
#include "newcore/game_config.h"
#include "newcore/game_controller.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/room.h"

namespace {

constexpr Color default_colour = color::navy, dead_colour = color::dark_gray;
constexpr Color danger_colours[] = {default_colour, color::red};

Position within_view(double x, double y) {
  return {clamped(x, view::x, view::x + view::width), clamped(y, view::y, view::y + view::height)};
}

bool is_bound_to_body() { return new_core().gamepad_manager.is_gamepad_on_use() && game_config().gamepad.cursor_attached; }

}  // namespace

Cursor::Cursor() : previous_view_{view::x, view::y} {}

void Cursor::set_height(double height) { z = std::max(0.0, height); }

// Only the position is assigned, so z and the looks stay as they are.
void Cursor::move(double across, double down) { static_cast<Position&>(*this) = within_view(x + across, y + down); }

void Cursor::bend(double across, double down, const Instance* anchor) {
  const Position centre = anchor ? Position{anchor->x, anchor->y} : Position{new_core().camera.x, new_core().camera.y};
  static_cast<Position&>(*this) = bent(*this, across, down, centre);
}

void Cursor::update(double step) {
  follow_view();
  is_hidden_ = is_bound_to_body() && !new_core().gamepad_manager.is_right_stick_on_use();
  // An aim bound to the body may lie outside the view, so it is not pulled back.
  if (!is_bound_to_body()) stay_in_view();
  if (!visible || is_hidden_) return;
  tilt_and_spread(step);
  show_feelings(step);
  previous_ = *this;
}

void Cursor::follow_view() {
  // If the view scrolls from 100 to 104, the cursor moves by 4 too and stays at its place on the
  // screen.
  x += view::x - previous_view_.x;
  y += view::y - previous_view_.y;
  previous_view_ = {view::x, view::y};
}

void Cursor::stay_in_view() {
  constexpr double share = 0.35;
  // What is seen floats above the ground, so the place on the ground lies below the pointer.
  const bool follows_mouse = !new_core().gamepad_manager.is_gamepad_on_use();
  // With the mouse at y 100 and z at 16 the goal is 116, and draw_gui() takes the 16 off again. On
  // a pad the goal is the cursor's own place, so it is moved only when it lies outside the view.
  const Position goal = follows_mouse ? within_view(mouse::x(), mouse::y() + z) : within_view(x, y);
  ease(x, goal.x, share);
  ease(y, goal.y, share);
}

void Cursor::tilt_and_spread(double step) {
  constexpr double share = 0.2, degrees_per_pixel = 8, largest_tilt = 45, largest_spread = 4;
  // Dividing by the step makes this a speed, so the step must not be 0. At a step of 1, moving 3
  // pixels to the right aims at a tilt of 24 degrees, and the limit of 45 is reached at 5.625. The
  // spread reaches its limit of 4 at 2 pixels.
  const double across = (x - previous_.x) / step, down = (y - previous_.y) / step;
  ease(tilt_, clamped(across * degrees_per_pixel, -largest_tilt, largest_tilt), share);
  ease(spread_, clamped(2 * std::hypot(across, down), 0, largest_spread), share);
}

void Cursor::show_feelings(double step) {
  CharacterObject* character = new_core().player_controller.get_player_character();
  const bool is_dead = character && character->is_dead(), is_stunned = character && character->is_stunned();
  const bool in_danger = character && !is_dead && (character->is_scared() || character->is_dying() || is_stunned);
  // Between trembling and rest lies a third case: while the clock stands still, the last offset is
  // kept.
  if (!in_danger)
    tremble_ = {};
  else if (clock_time::sixtieths() > 0)
    tremble_ = {static_cast<double>(chance::whole(-2, 2)), static_cast<double>(chance::whole(-2, 2))};
  current_colour_ = is_dead ? dead_colour : default_colour;
  if (is_dead || !is_stunned) return;
  danger_colour_timer_ += step * 0.5;
  // The whole part of the timer picks the colour, so it has to wrap before it reaches the length
  // of the array. At a step of 1 each colour lasts two frames.
  if (danger_colour_timer_ >= static_cast<double>(std::size(danger_colours))) danger_colour_timer_ = 0;
  current_colour_ = danger_colours[static_cast<std::size_t>(danger_colour_timer_)];
}

void Cursor::draw(double centre_x, double centre_y, Color color, double alpha, double scale) const {
  if (!visible || is_hidden_) return;
  // One corner is drawn, and mirrored into the others.
  constexpr struct {
    double direction, across, down;
  } corners[] = {{315, 1, 1}, {45, 1, -1}, {135, -1, -1}, {225, -1, 1}};
  // The tremble shifts all corners together, the spread drives them apart along the diagonals, and
  // the tilt turns both these directions and the pictures.
  for (const auto& corner : corners)
    draw::sprite("spr_cursor", 0, centre_x + tremble_.x + offset_x(spread_, corner.direction + tilt_),
                 centre_y + tremble_.y + offset_y(spread_, corner.direction + tilt_),
                 {.xscale = scale * corner.across, .yscale = scale * corner.down, .angle = tilt_, .tint = color, .alpha = alpha});
}

void Cursor::draw_gui() {
  const Camera& camera = new_core().camera;
  draw(camera.get_gui_xoffset(x), camera.get_gui_yoffset(y - z), current_colour_, 1, camera.get_gui_scale(1));
}

void Cursor::drop_shadow() const { draw(x, y, color::black, 0.25, 1); }
