#pragma once

#include <string>

#include "runtime/value.h"

// Leads from room to room: the picture fades out, the player's character is carried over to a landmark, and the picture
// fades in again.
class LevelController {
 public:
  void set_level_name(std::string name) { level_name_ = std::move(name); }
  const std::string& get_level_name() const { return level_name_; }

  void start_level();
  // A new unit forgets all rooms that were left.
  void set_changelevel(std::string next_level, std::string landmark, bool new_unit);
  void end_level();
  void reset_changelevel();

  void update(double step);
  void draw_gui();

 private:
  void leave();
  void find_somebody_to_lead();
  void land(const Value& character) const;

  std::string level_name_;
  bool level_started_ = false;
  double level_fade_alpha_ = 1;  // black
  bool changelevel_started_ = false;
  Value changelevel_player_data_;
  std::string next_level_, changelevel_landmark_;
  bool changelevel_new_unit_ = false;
};
