#pragma once

#include <string_view>

// Lines run scripts, and scripts run lines. One that runs itself would never end, so that a nest has a largest depth.
// Whoever goes deeper breaks it: then no line of it runs any more until the outermost has ended.
class LineNest {
 public:
  explicit LineNest(std::string_view line);
  ~LineNest();
  LineNest(const LineNest&) = delete;
  LineNest& operator=(const LineNest&) = delete;

  static bool holds();
};
