#pragma once

#include <string>

#include "runtime/dialog.h"
#include "runtime/instance.h"

// Frames what an instance's event writes into the debug log.
class EventBanner {
 public:
  EventBanner(const Instance& instance, const std::string& event) {
    debug::log("//---------- " + instance.object_type().name() + " " + event + " ----------//");
  }
  ~EventBanner() { debug::log("//" + std::string(50, '-') + "//"); }
  EventBanner(const EventBanner&) = delete;
  EventBanner& operator=(const EventBanner&) = delete;
};
