#pragma once
#include "kit/album.h"
#include "kit/figure.h"
#include "kit/people.h"

#include <string>

// What every kind of monster and person has in rows of frames, made from one Character.
namespace figures {

// Somebody sits on their haunches.
kit::Pose sitting();
kit::Canvas portray_seated(kit::Character person, double yaw);

struct Names {
  std::string stand[4], walk[4];  // right, back, left, front
};
Names usual_names(const std::string& stem);  // spr_StemRStay ... spr_StemFWalk

void draw_steps(kit::Album& album, const Names& names, const kit::Character& character, double stride = 2.6);
// `pose_of` gives the frame's pose; both sides are drawn.
void draw_strike(kit::Album& album, const std::string& left_name, const std::string& right_name,
                 const kit::Character& character, const std::function<kit::Pose(int frame)>& pose_of = kit::striking);
std::vector<kit::Canvas> dying(const kit::Character& character, const kit::Ramp& blood, int count);
void draw_death(kit::Album& album, const std::string& name, const kit::Character& character, const kit::Ramp& blood);
// The body bursts: pieces of the standing figure fly, fall and lie in a pool. The name decides how they fly.
std::vector<kit::Canvas> bursting(const kit::Character& character, const kit::Ramp& blood, int count,
                                  const std::string& name);
void draw_gibbed(kit::Album& album, const std::string& name, const kit::Character& character, const kit::Ramp& blood);

// A pool that spreads under everything already drawn
void spill(kit::Canvas& canvas, double x, double y, double width, double height, const kit::Ramp& blood);

}  // namespace figures
