#pragma once

#include "runtime/instance.h"

// Nobody runs into it until the end of the scope.
class WithoutBody {
 public:
  explicit WithoutBody(Instance& instance) : instance_(instance), was_solid_(instance.solid) { instance_.solid = false; }
  ~WithoutBody() { instance_.solid = was_solid_; }
  WithoutBody(const WithoutBody&) = delete;
  WithoutBody& operator=(const WithoutBody&) = delete;

 private:
  Instance& instance_;
  const bool was_solid_;
};
