#pragma once
#include "sculpture.h"

#include <array>
#include <functional>
#include <optional>

// The one rig of all hoofed characters: a build, dressed with hair, wings and horn, set in a pose
// and looked at from any side.
namespace kit {

namespace part {
enum : int { skin, hoof, mane, tail, wing, horn, maw, cloth, metal, spike };
}

// Measures in pixels of a figure of 32 by 32
struct Build {
  double leg = 8, leg_width = 1.25, hoof = 1.6, stance = 2.9;  // stance: from the middle to a leg
  double length = 7, chest = 3.7, rump = 3.5;                  // length: from hip to shoulder
  double neck = 5, neck_width = 2.4, neck_lean = 65;           // lean: 90 stands upright, 0 points forward
  double head = 5, muzzle = 3.6, muzzle_width = 2.5, ear = 2.8;
  double breadth = 1.2;  // trunk and head are that much wider than high, to each side
  double eyes_apart = 3.4, eye_height = 0.2;
  bool legless = false;  // hovers
};

struct Pose {
  double step = 0, stride = 0;     // where in the walk's circle (0 to 1), how far the legs swing
  double lift = 0;                 // whole body up
  double crouch = 0;               // legs bent, 0 to 1
  double pitch = 0;                // reared up, degrees
  double nod = 0, look_aside = 0;  // head, degrees; nod up, aside to its left hand
  double reach = 0;                // neck stretched forward, pixels
  double forelegs = 0;             // raised forelegs kick forward, 0 to 1
  double roll = 0;                 // lies on its side at 90
  double limp = 0;                 // neck and legs give way, 0 to 1
  double sway = 0;                 // hair, tail and wings lag behind, -1 to 1
  double spread = 0;               // wings, 0 folded to 1
};

struct Hair {
  double fringe = 0, side = 0;  // forelock's length; side -1 or 1 combs it over, 0 parts it
  double crest = 0;             // stands up along head and neck
  double locks = 0;             // hangs down the neck
  double cheeks = 0;            // falls beside the face
  double thick = 1.1;
  double bun = 0;
  bool ragged = false;
};

struct Tail {
  double length = 0, thick = 1.2, curl = 0, bush = 0;  // bush: thicker towards the end
  bool ragged = false, tuft = false;                   // tuft: a bare tail with hair at its tip
};

enum class Wings { none, bat, feathers, moth, dragonfly };

struct Figure {
  Sculpture solid;
  Vec hip, shoulder, neck_base, head, muzzle;
  std::array<Vec, 2> eyes;
  std::array<Vec, 4> hooves;                 // front left, front right, hind left, hind right
  std::function<Vec(Vec)> on_head, on_body;  // from the head's and the trunk's own axes into the figure's

  template <class Change>
  void move(const Change& change) {
    solid.move(change);
    for (Vec* point : {&hip, &shoulder, &neck_base, &head, &muzzle, &eyes[0], &eyes[1], &hooves[0], &hooves[1],
                       &hooves[2], &hooves[3]})
      *point = change(*point);
  }
};

Figure stand_up(const Build& build, const Pose& pose);
void add_mane(Figure& figure, const Build& build, const Hair& hair, const Pose& pose);
void add_tail(Figure& figure, const Build& build, const Tail& tail, const Pose& pose);
void add_wings(Figure& figure, const Build& build, Wings wings, const Pose& pose);
void add_horn(Figure& figure, const Build& build, double length);
void lay_down(Figure& figure, const Pose& pose);  // last: rolls what stands and lets it sink to the ground

// Everything that makes one kind of character
struct Character {
  Build build;
  std::map<int, Ramp> ramps;
  Hair mane;
  Tail tail;
  Wings wings = Wings::none;
  double horn = 0;
  Color eye_white = clear, iris = rgb(0xffffff), socket = clear;  // a dark socket lets small eyes burn
  int eyes = 2;                                                   // 1: only the one on its left hand
  std::function<void(Figure&, const Pose&)> extras;               // what only this kind has
  double front_rise = 1.1;                 // in front view the head is the near end and would hang low
  double front_shift = 0, back_shift = 0;  // moves the picture: to its left hand in front view, backwards in side views
};

Figure pose(const Character& character, const Pose& pose);
// The view that puts the figure's hooves on the last row but one, where the outline has its place.
View stand_view(const Character& character, const Figure& figure, const Pose& pose, double yaw, double tilt = 18);
// A finished 32 by 32 frame with eyes and outline.
Canvas portray(const Character& character, const Pose& pose, double yaw, double tilt = 18);

// The poses that all kinds share
Pose walking(int frame, double stride = 2.6);
Pose striking(int frame);    // of 8: draws back, falls forward on entering frame 5
Pose falling(double share);  // topples from 0 to 1, its legs away from the viewer when seen from the right

}  // namespace kit
