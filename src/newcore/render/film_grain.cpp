#include "newcore/render/film_grain.h"

#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/shader.h"
#include "runtime/window.h"

void FilmGrain::update(double step) {
  if (noise_update_timer_.is_finished()) noise_update_timer_.start_timer();
  noise_update_timer_.update(step);
}

void FilmGrain::draw_gui() {
  using shader::Program;
  const draw::Keep keep;
  if (!noise_surface_.exists()) noise_surface_ = Surface(window::gui_width(), window::gui_height());
  {
    const Surface::Target target(noise_surface_);
    draw::clear(color::black);
    if (noise_update_timer_.is_finished()) shader::set(Program::film_grain, "u_time", clock_time::program_seconds());
    shader::set(Program::film_grain, "u_opacity", opacity);
    shader::set(Program::film_grain, "u_colored", colored);
    shader::use(Program::film_grain);
    draw::rectangle(0, 0, noise_surface_.width(), noise_surface_.height());
    shader::use(Program::none);
  }
  draw::set_blend(draw::Factor::destination_color, draw::Factor::one);
  noise_surface_.draw(0, 0);
}
