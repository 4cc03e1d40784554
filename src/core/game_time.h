#pragma once

// What passes in a frame. Whatever counts by these is as quick at 30 frames a second as at 1000.
//
// Times are in units of a thirtieth of a second, speeds are so much a unit. Fields that maps and saves know stay the
// plain numbers that they are: these only move them.

// Of this frame: 0.5 at 60 frames a second. Never 0, and never more than a tenth of a second, however long it took.
double frame_units();
// The same for the things of a level: 0 while `game_freeze` is set.
double world_units();

// Counts down to 0. True in the frame in which it gets there; one that stands at 0 isn't running.
bool run_out(double& left);

// How often something is due in this frame that comes every so many units. `since` keeps what is left over.
int beats(double& since, double every);

// Goes to the goal, so much a unit, and stops there. True once it is there.
bool approach(double& value, double goal, double speed);

// Goes a part of the way to the goal, the faster the further off. The share is what a sixtieth of a second takes.
void ease(double& value, double goal, double share);
double eased_share(double share);  // in this frame

// How fast somebody walks, in pixels a unit. Those who walk keep in `spd` the pixels of this frame's step.
double walking_speed(double step);
