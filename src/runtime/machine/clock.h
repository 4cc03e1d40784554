#pragma once

// How the loop drives the clock that the game reads in runtime/clock.h.
namespace frame_clock {
void start(bool is_virtual);
double begin_frame();  // answers the seconds since the last call, which become the length of the last frame
void wait_for_next_frame();

// While this lives, a box of the system holds the game. That time belongs to no frame: nobody wants a minute of
// reading to pass in the level at once.
class Held {
 public:
  Held();
  ~Held();
  Held(const Held&) = delete;
  Held& operator=(const Held&) = delete;

 private:
  double since_;
};
}  // namespace frame_clock
