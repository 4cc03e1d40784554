#pragma once

#include <fstream>
#include <functional>
#include <string>
#include <vector>

// Writes down what every frame of a script takes: the program's own time on the processor, and what it stood still for.
class FrameTimes {
 public:
  explicit FrameTimes(const std::string& file);  // a line a frame, for a spreadsheet
  ~FrameTimes();

  void measure(double frame_length, const std::function<void()>& frame);
  void tell_the_worst() const;

 private:
  struct Frame {
    std::string room;
    int in_room = 0;  // since the room began
    double milliseconds = 0;
    std::string late_pictures;
  };
  friend std::ostream& operator<<(std::ostream& out, const Frame& frame);

  std::ofstream file_;
  std::vector<Frame> frames_;
  std::string late_pictures_;  // of the running frame
  double waited_ = 0;
};
