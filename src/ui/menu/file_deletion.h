#pragma once

#include <string>

#include "runtime/color.h"

// Deletes a file at the second press, if the question can still be read by then. What came of it stands over the page
// until it has faded.
class FileDeletion {
 public:
  explicit FileDeletion(double fading) : fading_(fading) {}

  struct Texts {
    std::string missing, deleted, refused;
  };
  enum class Outcome { asked, deleted, failed };
  Outcome press(const std::string& file, const Texts& texts);

  void fade(double step);
  void forget();
  void draw(double x, double y, Color color) const;

 private:
  double fading_;  // of the notice, per unit
  std::string asked_for_, notice_;
  double alpha_ = 0;
};
