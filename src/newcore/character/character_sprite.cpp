#include "newcore/character/character_sprite.h"

#include <cmath>

#include "newcore/character/character_audio.h"
#include "newcore/character/character_object.h"

namespace {

const CharacterAnimation no_animation_yet;

}  // namespace

std::size_t stage_of_wounds(double wounds, std::size_t stages) {
  const double number = static_cast<double>(stages);
  return static_cast<std::size_t>(clamped(std::ceil((1 - wounds / 100) * number) - 1, 0, number - 1));
}

CharacterSprite::CharacterSprite(CharacterObject& character, const CharacterSheets& sheets, CharacterAudio& audio)
    : character_(character), sheets_(sheets), audio_(audio), current_animation_(&no_animation_yet) {}

void CharacterSprite::set_animation(const CharacterAnimation& animation, bool reset) {
  current_animation_ = &animation;
  if (reset) reset_animation();
}

void CharacterSprite::set_current_frame(double frame) {
  previous_frame = current_frame;
  current_frame = frame;
}

void CharacterSprite::reset_animation() {
  current_frame = 0;
  previous_frame = -1;
}

void CharacterSprite::enter_animation_loop() {
  if (current_frame >= get_frame_number()) reset_animation();
}

void CharacterSprite::go_to_last_frame() { current_frame = previous_frame = get_frame_number() - 1; }

bool CharacterSprite::has_entered(int frame) const {
  const double round = get_frame_number();
  const double from = previous_frame > current_frame ? previous_frame - round : previous_frame;  // a new round began
  const auto is_passed = [&](double place) { return from < place && place <= current_frame; };
  return is_passed(frame) || is_passed(frame - round);
}

bool CharacterSprite::play_animation(bool loop, double step) {
  play_cues(current_animation_->sound, false);
  play_cues(current_animation_->voice, true);
  set_current_frame(current_frame + step * current_animation_->speed);
  if (loop) {
    if (current_frame < get_frame_number()) return false;
    current_frame = 0;
    return true;
  }
  const double last = get_frame_number() - 1;
  current_frame = clamped(current_frame, 0, last);
  return current_frame == last;
}

void CharacterSprite::play_cues(const std::vector<CharacterAnimation::Cue>& cues, bool are_voices) {
  for (const CharacterAnimation::Cue& cue : cues)
    if (has_entered(cue.frame)) are_voices ? audio_.play_voice(cue.sounds, 1) : audio_.play_sound(cue.sounds, 1);
}

template <class Draw>
void CharacterSprite::for_each_sheet(Draw&& draw_sheet) const {
  const auto draw_all = [&](const std::vector<Sprite>& sheets) {
    for (const Sprite sheet : sheets) draw_sheet(sheet);
  };
  draw_all(sheets_.body);
  if (!sheets_.wounds.empty()) draw_sheet(sheets_.wounds[stage_of_wounds(character_.wounds, sheets_.wounds.size())]);
  if (is_maniac) draw_all(sheets_.maniac);
  if (is_devoured) draw_all(sheets_.personalhell);
}

// A change of side keeps the frame, also where the new side has fewer.
draw::Part CharacterSprite::cell() const {
  const double frame = clamped(std::floor(current_frame), 0, get_frame_number() - 1);
  const double column = current_animation_->xoffset + current_animation_->images[static_cast<std::size_t>(frame)];
  return {column * sheets_.width, current_animation_->yoffset * sheets_.height, sheets_.width, sheets_.height};
}

Position CharacterSprite::corner(double x, double y) const {
  return {x + draw_offset.x - sheets_.xorigin * mirror(), y + draw_offset.y - sheets_.yorigin - character_.z};
}

draw::Look CharacterSprite::look() const {
  return {.xscale = character_.image_xscale * mirror(),
          .yscale = character_.image_yscale,
          .tint = character_.image_blend,
          .alpha = character_.image_alpha};
}

void CharacterSprite::draw(double x, double y) {
  const Position place = corner(x, y);
  for_each_sheet([&](Sprite sheet) { draw::sprite_part(sheet, 0, cell(), place.x, place.y, look()); });
}

void CharacterSprite::update_surface() {
  if (!surface_.exists()) surface_ = Surface(sheets_.surface_width, sheets_.surface_height);
  const Surface::Target target(surface_);
  draw::clear(color::black, 0);
  for_each_sheet([](Sprite sheet) { draw::sprite(sheet, 0, 0, 0); });
}

void CharacterSprite::draw_composed(double x, double y) {
  update_surface();
  const Position place = corner(x, y);
  surface_.draw_part(cell(), place.x, place.y, look());
}

std::vector<draw::Vertex> CharacterSprite::quad(double x, double y, Color color, double alpha) const {
  const draw::Part part = cell();
  const draw::Look scale = look();
  const double left = x + draw_offset.x - sheets_.xorigin * scale.xscale;
  const double top = y + draw_offset.y - sheets_.yorigin - character_.z * scale.yscale;
  const double right = left + part.width * scale.xscale, bottom = top + part.height * scale.yscale;
  const double u = part.left / sheets_.surface_width, end_u = (part.left + part.width) / sheets_.surface_width;
  const double v = part.top / sheets_.surface_height, end_v = (part.top + part.height) / sheets_.surface_height;
  return {{left, top, color, alpha, u, v},
          {right, top, color, alpha, end_u, v},
          {right, bottom, color, alpha, end_u, end_v},
          {left, bottom, color, alpha, u, end_v}};
}

void CharacterSprite::draw_fan(double x, double y) {
  update_surface();
  draw::primitive(draw::Primitive::triangle_fan, quad(x, y, character_.image_blend, character_.image_alpha), surface_);
}

void CharacterSprite::draw_triangles(double x, double y) {
  update_surface();
  const std::vector<draw::Vertex> v = quad(x, y, character_.image_blend, character_.image_alpha);
  draw::primitive(draw::Primitive::triangles, {v[0], v[1], v[3], v[1], v[3], v[2]}, surface_);
}

void CharacterSprite::drop_basic_shadow() const {
  const draw::Keep keep;
  draw::set_color(color::black);
  draw::set_alpha(0.25);
  const double x = character_.x, y = character_.y, across = 0.275 * sheets_.width, down = 0.125 * sheets_.height;
  draw::ellipse(x - across, y - down, x + across, y + down);
}

void CharacterSprite::drop_shadow(double light_x, double light_y) {
  constexpr double reach = 120;
  const double distance = distance_between(character_.x, character_.y, light_x, light_y);
  if (distance >= reach) return;
  update_surface();
  std::vector<draw::Vertex> shadow = quad(character_.x, character_.y, color::black, (reach - distance) / reach);
  // The feet stay, and the head leans away from the light.
  const double lean_x = clamped(light_x - character_.x - draw_offset.x, -sheets_.width, sheets_.width);
  const double lean_y = clamped(light_y - character_.y - draw_offset.y, -sheets_.height, sheets_.height);
  for (const std::size_t top : {0, 1}) {
    shadow[top].x -= lean_x;
    shadow[top].y -= lean_y;
  }
  draw::primitive(draw::Primitive::triangle_fan, shadow, surface_);
}
