#pragma once

#include <memory>
#include <vector>

#include "core/input_gamepad.h"
#include "runtime/value.h"

// A pad that leads the player's character and aims.
class InputGamepadNocthera : public InputGamepad {
 public:
  explicit InputGamepadNocthera(int slot);

  void on_left_stick_axis(double across, double down) override;
  void on_left_stick_pressed() override;
  void on_right_stick_axis(double across, double down) override;
  void on_right_stick_pressed() override;
};

// All pads, as they are plugged in and out. They lead the same character.
class GamepadManager {
 public:
  void create_gamepad(int slot);
  void remove_gamepad(int slot);
  void update();
  void async_system(const Record& event);

  std::size_t get_gamepad_count() const { return gamepads_.size(); }
  InputGamepad* get_gamepad(std::size_t position) const;  // null where there is none
  InputGamepad* get_gamepad_by_id(int slot) const;
  void set_max_gamepads(int count) { max_gamepads_ = static_cast<std::size_t>(std::max(1, count)); }
  std::size_t get_max_gamepads() const { return max_gamepads_; }
  bool has_active_gamepads() const { return !gamepads_.empty(); }
  bool is_max_gamepads_reached() const { return gamepads_.size() >= max_gamepads_; }
  bool is_gamepad_on_use() const;
  bool is_right_stick_on_use() const;

 private:
  std::vector<std::unique_ptr<InputGamepadNocthera>> gamepads_;  // in the order in which they were found
  std::size_t max_gamepads_ = 4;
};
