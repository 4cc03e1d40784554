#pragma once

#include <memory>

#include "core/message_box.h"
#include "core/program/level_capture.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "input/hands.h"
#include "input/legacy_gamepad.h"
#include "input/legacy_touch_controller.h"
#include "newcore/game_controller.h"
#include "runtime/instances.h"
#include "ui/mouse_pointer.h"

// Lives from the loading room to the end of the program: starts it, keeps its time, and owns what all rooms share.
class GamecontrollerObject : public Instance {
  OBJECT(GamecontrollerObject, "obj_gamecontroller", Instance)

  // Made one after another: a later one already finds those before it.
  std::unique_ptr<LegacyGamepad> legacy_gamepad;
  std::unique_ptr<LegacyTouchController> legacy_touch_controller;
  std::unique_ptr<GameController> game_controller;
  std::unique_ptr<EntitiesRawAssetController> entities_raw_asset_controller;

  VARIABLE(bool, game_init, false)               // the loading room was left
  VARIABLE(bool, e_term_level_start_init, false)  // this room's start was announced
  VARIABLE(double, particles_delta_progress, 0.05)  // game time that the particles have yet to live through

  // Dialogue that turns its pages by itself.
  VARIABLE(bool, auto_click_enabled, false)
  VARIABLE(double, auto_click_timer, 0)

  // Exports and pictures of whole levels.
  VARIABLE(bool, save_level_on_next_frame, false)
  VARIABLE(bool, save_full_level_on_next_frame, false)
  VARIABLE(int, save_all_story_levels, 0)
  VARIABLE(bool, save_all_story_levels_full, false)
  VARIABLE(bool, wrap_progress, false)  // a picture is being taken; clear it last

  MessageQueue messages;

  void created() override;
  void game_start() override;
  void room_start() override;
  void begin_step() override;
  void alarm(int which) override { capture_.alarm(which); }
  void step() override;
  void end_step() override;
  void draw() override;
  void draw_gui() override;
  void room_end() override;
  void clean_up() override;
  void game_end() override;
  void dialog_event(const Record& event) override;
  void system_event(const Record& event) override;

  void publish_view();  // tells everybody where the view is now; what sleeps depends on it

 private:
  void leave_loading_room();
  void apply_loaded_game();
  void announce_level_start();
  void advance_dialogue();

  LevelCapture capture_{*this};
  Hands hands_;
  MousePointer mouse_pointer_;
  bool abort_clean_up_ = false;  // a second controller, gone as soon as it came
};

// Null only before the first room.
GamecontrollerObject* gamecontroller();
