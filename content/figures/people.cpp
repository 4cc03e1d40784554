#include "kit/people.h"

#include "families.h"
#include "kinds.h"
#include "kit/palette.h"

namespace figures {

using namespace kit;

namespace {

void add_scarf(Figure& figure, const Pose& pose) {
  Vec throat = mix(figure.neck_base, figure.head, 0.2);
  for (double angle = 0; angle < 6.283; angle += 0.35)
    figure.solid.ball(throat + Vec{std::cos(angle) * 4.6, -0.6 * std::sin(angle), std::sin(angle) * 4}, 1.7,
                      part::cloth);
  Vec knot = throat + Vec{2.8, -0.3, 3};
  figure.solid.limb(knot, knot + Vec{1, -6, 0.6 - pose.sway}, 1.5, 1.3, part::cloth);
}

void draw_seated(Album& album, const std::string& name, const Character& character) {
  std::vector<Canvas> frames;
  for (double yaw : {right, back, left, front}) frames.push_back(portray_seated(character, yaw));
  album.save(name, frames);
}

void add_wounds(Figure& figure, const Pose&) {
  for (Vec place : {Vec{3.6, 2, 2}, Vec{-3.6, 1.6, 5}, Vec{2.6, 3.2, 6}, Vec{-2.4, 3.3, 1}, Vec{4.4, 0, 5}}) {
    figure.solid.limb(figure.on_body(place), figure.on_body(place + Vec{0, -1.5, 0.6}), 0.9, 0.7, part::spike);
  }
  figure.solid.ball(figure.on_head({4.6, 2.5, 2.5}), 1.2, part::spike);
}

}  // namespace

Pose sitting() {
  Pose pose;
  pose.pitch = 30;
  pose.crouch = 0.85;
  pose.forelegs = -0.4;  // straight down: who sits props itself up, who rears kicks
  return pose;
}

Canvas portray_seated(Character person, double yaw) {
  person.front_rise = 0.98;  // the chest is lifted already, and ears and horns need the room
  return portray(person, sitting(), yaw);
}

void draw_people(Album& album) {
  draw_steps(album, usual_names("Abel"), abel());
  Character wounded = abel();
  wounded.extras = add_wounds;
  wounded.build.neck_lean = 45;
  wounded.back_shift = 3;
  draw_steps(album, usual_names("AbelWounded_"), wounded, 1.8);
  draw_death(album, "spr_AbelDeath", abel(), palette::blood);
  draw_seated(album, "spr_AbelSeat", abel());
  draw_seated(album, "spr_PlayerSeat", zoz());

  const std::pair<const char*, Character> standing[] = {{"spr_customplayer_render", zoz()},
                                                        {"spr_claudia", claudia()},
                                                        {"spr_dismas", dismas()},
                                                        {"spr_gestas", gestas()}};
  for (auto [name, character] : standing) {  // seen as the player is
    character.front_rise = 1.2;
    album.save(name, {portray(character, {.spread = 0.45}, front, 25)});
  }

  // Only the scarf, cut from the player's own figure so that it sits right on every look
  Character scarfed = zoz();
  scarfed.front_rise = 1.2;
  scarfed.mane = {}, scarfed.tail = {}, scarfed.horn = 0;  // it is drawn over any hair
  scarfed.extras = add_scarf;
  Names names = usual_names("scarf");
  const double yaws[] = {right, back, left, front};
  auto steady = [](Pose pose) { return pose.lift = 0, pose; };
  auto scarf_on = [&](const Pose& pose_of_frame, double yaw) {
    Figure figure = pose(scarfed, pose_of_frame);
    Look look = figure.solid.look(stand_view(scarfed, figure, pose_of_frame, yaw), 32, 32);
    Canvas canvas = paint(look, scarfed.ramps);
    canvas.each([&](int x, int y, Color color) { return look.at(x, y).part == part::cloth ? color : clear; });
    canvas.outline(palette::blood[0]);
    if (yaw != front) return canvas;
    Canvas lower(32, 32);  // leaves the face free
    lower.draw(canvas, 0, 3);
    return lower;
  };
  for (int row = 0; row < 4; ++row) {
    album.save(names.stand[row], {scarf_on({}, yaws[row])});
    std::vector<Canvas> walk;
    for (int frame = 0; frame < 4; ++frame)
      walk.push_back(scarf_on(frame % 2 ? Pose{} : steady(walking(frame)), yaws[row]));
    album.save(names.walk[row], walk);
  }
}

}  // namespace figures
