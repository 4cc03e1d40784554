#include "newcore/render/player_overlays.h"

#include <cmath>

#include "core/game_time.h"
#include "newcore/game_controller.h"
#include "newcore/get_chance.h"
#include "player/player_voices.h"
#include "runtime/clock.h"
#include "runtime/numbers.h"
#include "runtime/shader.h"
#include "runtime/sprites.h"
#include "runtime/window.h"

namespace {

template <class Paint>
void paint(const Surface& layer, Color ground, double ground_alpha, Paint&& paint_on) {
  const Surface::Target target(layer);
  draw::clear(ground, ground_alpha);
  paint_on();
}

// White leaves the screen as it is, black blacks it out.
template <class Paint>
void multiply_layer(const Surface& layer, Color ground, double ground_alpha, Paint&& paint_on) {
  const draw::Keep keep;
  paint(layer, ground, ground_alpha, paint_on);
  draw::set_blend(draw::Blend::multiply);
  layer.draw(0, 0);
}

template <class Paint>
void lay_over(const Surface& layer, Paint&& paint_on) {
  const draw::Keep keep;
  paint(layer, color::black, 0, paint_on);
  layer.draw(0, 0);
}

}  // namespace

void Vignette::draw(const Surface& layer) const {
  multiply_layer(layer, color::black, 0, [&] {
    shader::set(shader::Program::vignette, "strength", strength);
    shader::use(shader::Program::vignette);
    draw::rectangle(0, 0, layer.width(), layer.height());
    shader::use(shader::Program::none);
  });
}

void SanityOverlay::update(double sanity, double step) {
  const double target = max_alpha_ * severity(sanity), deepest = clamped(max_alpha_ * 2, 0, 1);
  is_visible_ = target > 0;
  if (!is_visible_) {
    alpha_ = 0;
    is_pulsing_ = false;
    return;
  }
  const bool is_gone = sanity <= 0;
  if (!is_gone || alpha_ < deepest) is_pulsing_ = true;
  if (!is_pulsing_) return;
  pulse_time_ += 0.05 * step;
  const double ceiling = is_gone ? deepest : target;
  alpha_ = ceiling * (0.5 + 0.5 * std::sin(pulse_time_));
  if (!is_gone || ceiling - alpha_ > 0.001) return;
  alpha_ = ceiling;
  is_pulsing_ = false;
}

void SanityOverlay::draw(const Surface& layer) const {
  if (!is_visible_) return;
  multiply_layer(layer, color::white, 1, [&] {
    draw::set_color(color::black);
    draw::set_alpha(alpha_);
    draw::rectangle(0, 0, layer.width(), layer.height());
  });
}

void HealthOverlay::update(double health) { alpha_ = severity(health); }

void HealthOverlay::draw(const Surface& layer) const {
  if (alpha_ == 0) return;
  multiply_layer(layer, color::white, 1, [&] {
    draw::sprite_stretched(sprite_, 0, 0, 0, layer.width(), layer.height(), color::white, alpha_);
  });
}

void PanicOverlay::update(bool is_in_panic, double step) {
  if (!is_in_panic || clock_time::sixtieths() > 0) is_visible_ = false;  // each face flashes up for a sixtieth of a second
  if (!is_in_panic) return;
  if (screamer_timer_.update(step)) {
    is_visible_ = get_chance(33);
    screamer_timer_.start_timer();
  }
  if (!sound::playing("sound_playerPanicHeartbeat")) sound::play("sound_playerPanicHeartbeat");
  if (!sound_timer_.update(step)) return;
  if (get_chance(50)) hallucinate();
  sound_timer_.start_timer();
}

void PanicOverlay::draw(const Surface& layer) const {
  if (!is_visible_) return;
  static constexpr Sprite faces[] = {"spr_panicscreamer1", "spr_panicscreamer2", "spr_panicscreamer3"};
  lay_over(layer, [&] {
    const Sprite face = chance::choose(faces);
    draw::sprite(face, sprites::frames(face) - 1, layer.width() / 2 + chance::whole(-32, 32),
                 layer.height() / 2 + chance::whole(-16, 16),
                 {.xscale = chance::real(1, 1.25),
                  .yscale = chance::real(1, 1.25),
                  .angle = static_cast<double>(chance::whole(-16, 16)),
                  .alpha = 0.75});
  });
}

void PainOverlay::start() {
  is_active_ = true;
  color_component_ = 0;
}

void PainOverlay::update(double step) {
  if (!is_active_) return;
  color_component_ += 7.5 * step;
  if (color_component_ >= 255) is_active_ = false;
}

void PainOverlay::draw() const {
  if (!is_active_) return;
  const draw::Keep keep;
  draw::set_blend(draw::Blend::multiply);
  draw::set_color(color::rgb(255, color_component_, color_component_));
  draw::rectangle(0, 0, window::gui_width(), window::gui_height());
}

void AgonyPulse::draw(const Surface& layer) const {
  if (!(alpha > 0)) return;
  lay_over(layer, [&] {
    draw::clear(color, 0);
    LegacyAgonyPulse::draw(layer.width() / 2, layer.height() / 2);
  });
}

void Concussion::start() {
  stage_ = flash;
  stage_time_ = 0;
  flash_intensity_ = tunnel_radius_ = fade_alpha_ = 1;
  tunnel_alpha_ = 0;
  if (!sound_) sound_ = sound::play("snd_ear_ring", {.priority = 8});
}

void Concussion::update(double step) {
  if (!sound::playing(sound_)) sound_ = {};
  if (stage_ == over) return;
  stage_time_ += step;
  if (stage_ == flash) ease(flash_intensity_, 0, 0.15);
  if (stage_ == tunnel) {
    tunnel_alpha_ = clamped(tunnel_alpha_ + 0.02 * step, 0, 1);
    ease(tunnel_radius_, 1.5, 0.05);
    const double fading = stage_time_ / stage_duration - 0.66;
    if (fading > 0) fade_alpha_ = clamped(1 - fading / 0.34, 0, 1);
  }
  if (stage_time_ < stage_duration) return;
  ++stage_;
  stage_time_ = 0;
}

void Concussion::draw(const Surface& layer) const {
  if (stage_ == over || fade_alpha_ == 0) return;
  const double strengths[] = {flash_intensity_, chance::real(0.4, 0.8), 1};
  lay_over(layer, [&] {
    const double width = layer.width(), height = layer.height();
    draw::sprite_stretched("spr_concussion", stage_, 0, 0, width, height, color::white, strengths[stage_] * fade_alpha_);
    if (stage_ != tunnel) return;
    draw::set_color(color::black);
    draw::set_alpha(tunnel_alpha_ * fade_alpha_);
    draw::circle(width / 2, height / 2, std::max(width, height) * tunnel_radius_);
  });
}

void DrippingBloodOverlay::update(double wounds) {
  if (wounds > 0) {
    is_active_ = false;
    return;
  }
  if (!is_active_) {
    front_height_ = back_height_ = 0;
    sound::play("sound_playerBleeding");
    is_active_ = true;
  }
  const double limit = 4 * new_core().camera.height;
  if (front_height_ < limit) ease(front_height_, limit, drip_speed_);
  if (front_height_ > 0.65 * sprites::height(sprite_) && back_height_ < limit)
    ease(back_height_, limit, 2 * drip_speed_);
}

void DrippingBloodOverlay::draw(const Surface& layer) const {
  if (!is_active_) return;
  constexpr double above = -32;
  multiply_layer(layer, color::white, 1, [&] {
    draw::set_blend(draw::Blend::multiply);
    draw::sprite_stretched(sprite_, 0, 0, above, layer.width(), front_height_);
    draw::sprite_stretched(sprite_, 1, 0, above, layer.width(), back_height_);
  });
}
