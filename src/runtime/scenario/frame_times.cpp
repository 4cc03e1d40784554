#include "runtime/scenario/frame_times.h"

#include <time.h>

#include <algorithm>
#include <iomanip>
#include <iostream>
#include <sstream>

#include "runtime/assets/sprite_store.h"
#include "runtime/room.h"

namespace {

// A busy machine hardly shows in it.
double milliseconds_of_this_thread() {
  timespec used{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &used);
  return double(used.tv_sec) * 1e3 + double(used.tv_nsec) / 1e6;
}

}  // namespace

FrameTimes::FrameTimes(const std::string& file) : file_(file) {
  file_ << "milliseconds,room,frame of the room,pictures that came late\n";
  sprite_store::tell_of_late_pictures([this](const std::string& name, double waited) {
    late_pictures_ += (late_pictures_.empty() ? "" : " ") + name;
    waited_ += waited * 1e3;
  });
}

FrameTimes::~FrameTimes() { sprite_store::tell_of_late_pictures(nullptr); }

std::ostream& operator<<(std::ostream& out, const FrameTimes::Frame& frame) {
  return out << std::fixed << std::setprecision(3) << frame.milliseconds << "," << frame.room << "," << frame.in_room
             << "," << frame.late_pictures << "\n";
}

void FrameTimes::measure(double frame_length, const std::function<void()>& frame) {
  late_pictures_.clear();
  waited_ = 0;
  const std::string room = room::name();  // the next one's start belongs to the frame that leads there
  const double before = milliseconds_of_this_thread();
  frame();
  const double taken = milliseconds_of_this_thread() - before + waited_;
  sprite_store::wait_for_reader(frame_length);
  const bool same_room = !frames_.empty() && frames_.back().room == room;
  frames_.push_back({room, same_room ? frames_.back().in_room + 1 : 1, taken, late_pictures_});
  file_ << frames_.back();
}

void FrameTimes::tell_the_worst() const {
  std::vector<Frame> worst(std::min<std::size_t>(10, frames_.size()));
  std::ranges::partial_sort_copy(frames_, worst, std::ranges::greater(), &Frame::milliseconds, &Frame::milliseconds);
  std::vector<double> times;
  for (const Frame& frame : frames_) times.push_back(frame.milliseconds);
  std::ranges::sort(times);
  const auto share = [&](double part) { return times[std::size_t(part * double(times.size() - 1))]; };
  if (times.empty()) return;
  std::cout << times.size() << " frames, half of them within " << share(0.5) << " ms, 99 % within " << share(0.99)
            << " ms. The longest:\n";
  for (const Frame& frame : worst) std::cout << frame;
}
