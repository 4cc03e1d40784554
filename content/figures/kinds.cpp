#include "kinds.h"

#include <cmath>

#include "kit/dice.h"
#include "kit/palette.h"

namespace figures {

using namespace kit;

Names usual_names(const std::string& stem) {
  Names names;
  const std::string facing[] = {"R", "B", "L", "F"};
  for (int row = 0; row < 4; ++row) {
    names.stand[row] = "spr_" + stem + facing[row] + "Stay";
    names.walk[row] = "spr_" + stem + facing[row] + "Walk";
  }
  return names;
}

void draw_steps(Album& album, const Names& names, const Character& character, double stride) {
  const double yaws[] = {right, back, left, front};
  for (int row = 0; row < 4; ++row) {
    album.save(names.stand[row], {portray(character, {}, yaws[row])});
    std::vector<Canvas> walk;
    for (int frame = 0; frame < 4; ++frame) walk.push_back(portray(character, walking(frame, stride), yaws[row]));
    album.save(names.walk[row], walk);
  }
}

void draw_strike(Album& album, const std::string& left_name, const std::string& right_name, const Character& character,
                 const std::function<Pose(int)>& pose_of) {
  for (bool to_left : {true, false}) {
    const std::string& name = to_left ? left_name : right_name;
    std::vector<Canvas> frames;
    for (int frame = 0; frame < album.row(name).frames; ++frame)
      frames.push_back(portray(character, pose_of(frame), to_left ? left : right));
    album.save(name, frames);
  }
}

void spill(Canvas& canvas, double x, double y, double width, double height, const Ramp& blood) {
  if (width < 1) return;
  Canvas above = canvas;
  canvas.each([&](int column, int row, Color color) {
    if (!color.empty()) return color;
    double dx = (column + 0.5 - x) / width, dy = (row + 0.5 - y) / height;
    double edge = 0.7 + 0.5 * noise(column * 0.45, row * 0.6, 11);
    double inside = dx * dx + dy * dy;
    if (inside > edge) return clear;
    return inside > edge * 0.72 ? blood[1] : dy < -0.15 && dx < 0 ? blood[3] : blood[2];
  });
}

std::vector<Canvas> dying(const Character& character, const Ramp& blood, int count) {
  std::vector<Canvas> frames;
  for (int frame = 0; frame < count; ++frame) {
    double share = (frame + 1.0) / count;
    Character fallen = character;
    if (share > 0.7) fallen.eyes = 0, fallen.iris = clear, fallen.eye_white = clear, fallen.socket = clear;
    Pose pose = falling(std::min(1.0, share * 1.15));
    if (character.build.legless) pose.lift = -character.build.leg * share;
    Canvas canvas(32, 32);
    canvas.draw(portray(fallen, pose, right, 18 + 40 * share), 0, -int(4.4 * share));  // room for the pool below
    const double spilt = std::max(0.0, share - 0.45) / 0.55;
    spill(canvas, 15, 27.5, 15.5 * spilt, 4.4 * std::sqrt(spilt), blood);
    frames.push_back(canvas);
  }
  return frames;
}

void draw_death(Album& album, const std::string& name, const Character& character, const Ramp& blood) {
  album.save(name, dying(character, blood, album.row(name).frames));
}

std::vector<Canvas> bursting(const Character& character, const Ramp& blood, int count, const std::string& name) {
  struct Piece {
    Canvas picture;
    double x, y, vx, vy, rest;
  };
  Canvas body = portray(character, {}, right);
  Dice dice(name);
  std::vector<Piece> pieces;
  constexpr int size = 4;
  for (int y = 0; y < 32; y += size)
    for (int x = 0; x < 32; x += size) {
      Canvas part = body.part(x, y, size, size);
      int solid = 0;
      part.each([&](int, int, Color color) {
        solid += !color.empty();
        return color.empty() || color == palette::ink ? color : dice.chance(0.6) ? blood[dice.whole(1, 3)] : color;
      });
      if (solid < 7) continue;
      pieces.push_back({part, double(x), double(y), (x - 14) * 0.22 + dice.between(-0.9, 0.9), -dice.between(0.6, 3.2),
                        dice.between(22, 28)});
    }
  std::vector<Canvas> frames;
  for (int frame = 0; frame < count; ++frame) {
    Canvas canvas(32, 32);
    for (Piece& piece : pieces) {
      if (frame > 0 && piece.y < piece.rest) {
        piece.x = std::clamp(piece.x + piece.vx, 0.0, 28.0);
        piece.y = std::min(piece.rest, std::max(0.0, piece.y + piece.vy));
        piece.vy += 1.1;
      }
      bool lies = piece.y >= piece.rest;
      canvas.draw(lies ? piece.picture.part(0, 0, size, 3) : piece.picture, int(piece.x), int(piece.y));
      if (!lies && frame > 0) canvas.put(int(piece.x) + 1, int(piece.y) - 1, blood[3]);
    }
    spill(canvas, 16, 27.5, std::min(15.0, frame * 3.2), 4.2, blood);
    frames.push_back(canvas);
  }
  return frames;
}

void draw_gibbed(Album& album, const std::string& name, const Character& character, const Ramp& blood) {
  album.save(name, bursting(character, blood, album.row(name).frames, name));
}

}  // namespace figures
