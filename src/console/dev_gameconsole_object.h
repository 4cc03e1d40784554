#pragma once

#include <string>

#include "core/screens.h"
#include "core/text_behind.h"
#include "runtime/surface.h"

// The window of the developer console. It stops the world while the player types a line, carries it out and goes. After
// Enter the world wakes for a frame before the line runs.
class DevGameconsoleObject : public Instance {
  OBJECT(DevGameconsoleObject, "obj_dev_gameconsole", Instance)
  VARIABLE(std::string, name, "")  // the line
  VARIABLE(int, cur_pos, 0)        // the caret: characters before it
  VARIABLE(std::string, cur, " ")  // how it looks at the moment
  VARIABLE(double, timer, 0)       // since the line was last touched

  // How long the keys of the line are held; from `hold_actions_time` on they repeat.
  VARIABLE(double, backspace_holded_time, 0)
  VARIABLE(double, delete_holded_time, 0)
  VARIABLE(double, left_holded_time, 0)
  VARIABLE(double, right_holded_time, 0)
  VARIABLE(double, hold_actions_time, 20)

  // What keys and touch buttons do; Enter and Escape take effect in the next frame.
  void press_enter();
  void press_escape();
  void close();  // at once
  void answer(Press press);
  void previous_command() { walk_commands(-1); }
  void next_command() { walk_commands(+1); }
  void copy();
  void paste();

  void created() override;
  void alarm(int which) override;
  void input() override;
  void step() override;
  void draw() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  void walk_commands(int step);
  void show_line(const Value& line);
  void repeat_newest_line();
  void edit_line();
  void count_held_keys();
  bool repeats(double held_time) const { return held_time > hold_actions_time && timer > 2; }
  void touch_line();
  void wake_world();

  bool world_awake_ = false;
  TextBehind text_behind_;
  Surface stopped_world_;
};
