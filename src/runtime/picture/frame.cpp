#include "runtime/picture/frame.h"

#include <algorithm>
#include <cmath>

#include "runtime/files.h"
#include "runtime/machine.h"
#include "runtime/picture/quads.h"
#include "runtime/picture/read_back.h"
#include "runtime/picture/screen.h"
#include "runtime/room.h"
#include "runtime/window.h"

using picture::painter;

namespace {

Surface application, whole;  // the room's picture and the window's
double asked_width = 320, asked_height = 240;  // of the room's picture, from the next frame on
bool for_file = false, on_clear_ground = false;

// Their own opacity is never asked for, so that light and colours may share draw calls.
void make(Surface& surface, double width, double height) {
  if (surface.exists() && surface.width() == width && surface.height() == height) return;
  surface = Surface(width, height);
  surface.data()->shown = true;
  surface.data()->color[3] = 1;
}

// The surface gets a driver's whim like any other; the frame does not. Without a real window no card draws, and the
// room's picture is no finer than what a screenshot shows.
void keep_both() {
  const double finest = screen::has_window() || for_file
                            ? 1
                            : std::min({1.0, window::width() / asked_width, window::height() / asked_height});
  if (!application.data() || painter.target() != application.data().get())
    make(application, std::ceil(asked_width * finest), std::ceil(asked_height * finest));
  application.data()->shown = !on_clear_ground;
  make(whole, window::width(), window::height());
}

}  // namespace

namespace frame {

void start() {
  application = whole = Surface();
  draw_for_window();
  asked_width = 320;
  asked_height = 240;
  keep_both();
}

void stop() { application = whole = Surface(); }

void draw_for_file(bool clear_ground) {
  for_file = true;
  on_clear_ground = clear_ground;
}
void draw_for_window() { for_file = on_clear_ground = false; }

void finish() {
  keep_both();
  painter.end_frame();
  painter.device().present(painter.texture_of(*whole.data()), int(whole.width()), int(whole.height()));
}

Area shown_area() {
  const double width = std::max(1.0, application.width()), height = std::max(1.0, application.height());
  const double scale = std::min(window::width() / width, window::height() / height);
  return {(window::width() - width * scale) / 2, (window::height() - height * scale) / 2,
          width * scale, height * scale, scale};
}

}  // namespace frame

namespace machine::picture {

void begin_room() {
  keep_both();
  painter.change_brush().program = shader::Program::none;
  painter.enter(application.data());
  painter.clear(color::black, on_clear_ground ? 0 : 1);
  if (view::enabled)
    painter.set_view(view::x, view::y, view::width, view::height, view::angle);
  else
    painter.set_view(0, 0, std::max(1.0, room::width()), std::max(1.0, room::height()));
}

void end_room() {
  painter.leave();
  const draw::Keep keep;
  painter.change_brush() = ::picture::Brush();
  painter.enter(whole.data());
  painter.clear(color::black, 1);
  const frame::Area area = frame::shown_area();
  painter.change_brush().smooth = area.scale < 1;
  application.draw(area.left, area.top, {.xscale = area.scale, .yscale = area.scale});
  painter.leave();
}

void begin_gui() {
  keep_both();
  painter.enter(whole.data());
  painter.set_centered_view(window::gui_width(), window::gui_height());
}

void end_gui() { painter.leave(); }

bool save_window(std::string_view absolute_path) {
  if (!whole.exists()) return false;
  ::Surface::Data& data = *whole.data();
  return write_png(std::string(absolute_path), ::picture::read_back(data, 0, 0, data.columns, data.rows));
}

Pixel pixel(double gui_x, double gui_y) {
  const double scale = whole.width() / (window::gui_right() - window::gui_left());
  const Color found = whole.pixel((gui_x - window::gui_left()) * scale, (gui_y - window::gui_top()) * scale).color;
  return {color::red_of(found), color::green_of(found), color::blue_of(found)};
}

void look_away(bool away) { painter.look_away(away); }

void lose_surfaces() { painter.lose_surfaces(); }

}  // namespace machine::picture

namespace application_surface {

void resize(double width, double height) {
  asked_width = std::ceil(std::clamp(width, 1.0, 100000.0));
  asked_height = std::ceil(std::clamp(height, 1.0, 100000.0));
}
double width() { return asked_width; }
double height() { return asked_height; }
const Surface& surface() { return application; }
bool save(std::string_view path) { return application.save(path); }

}  // namespace application_surface

bool window::save(std::string_view path) { return whole.save(path); }
