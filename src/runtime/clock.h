#pragma once

// Time, from one place that a scenario can set.
namespace clock_time {
// The length of the last frame. A sixtieth of a second times 30 is exactly 0.5.
double frame_seconds();
int sixtieths();                // that end with this frame: what trembles does so once in each, at every frame rate
double program_seconds();       // since the program started
double program_microseconds();  // runs on while the game is frozen
void set_frames_per_second(double frames);  // 30 to 1050
double frames_per_second();                 // as asked for
void wait(double seconds);                  // holds the whole game; scenarios don't really wait

struct Date {
  int year, month, day, hour, minute, second;
  int weekday;  // 0 is Sunday
};
Date local();
Date local(double unix_seconds);  // at that moment
Date utc();
double unix_seconds();
}  // namespace clock_time
