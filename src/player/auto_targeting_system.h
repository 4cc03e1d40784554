#pragma once

#include <vector>

#include "runtime/instances.h"

// Picks whom shots aim at, among those in view. A new pick is the one nearest to the owner; from there one walks
// through the others as they stand on the screen, from left to right.
class AutoTargetingSystem {
 public:
  AutoTargetingSystem(const ObjectType& owner, std::vector<const ObjectType*> targets, double view_increase = 12,
                      double smart_target_x_threshold = 16);

  bool enabled() const { return enabled_; }
  void enable_auto_targeting() { enabled_ = true; }
  void disable_auto_targeting();

  void select_next_target() { select(+1); }
  void select_previous_target() { select(-1); }

  // Null when there is none. Who has died or left the view is replaced at once.
  Instance* get_selected_target();

  const Instance* selected() const { return selected_.instance(); }  // as it was picked last

  std::vector<Instance*> targets_in_view() const;

 private:
  void select(int step);
  bool in_view(const Instance& target) const;

  const ObjectType& owner_;
  std::vector<const ObjectType*> targets_;
  double view_increase_;              // pixels beyond the view on each side
  double smart_target_x_threshold_;  // those closer to each other than this count as one above the other
  bool enabled_ = false;
  InstanceRef selected_;
};
