#pragma once

#include <string>
#include <vector>

#include <gtest/gtest.h>

#include "runtime/instances.h"
#include "runtime/machine.h"
#include "runtime/program.h"
#include "runtime/room.h"

// An empty room in a program without a window, a frame at a time.
class TestWorld : public testing::Test {
 protected:
  void SetUp() override {
    program::begin({.title = "test", .first_room = "rm_loading", .before_first_room = {}}, quiet_machine(), {});
  }
  void TearDown() override { program::finish(); }

 public:
  static machine::Start quiet_machine() {
    machine::Start machine;
    machine.screen = machine::Screen::none;
    machine.silent = true;
    machine.virtual_time = true;
    machine.save_folder = testing::TempDir() + "world_test";
    return machine;
  }
  static bool frame() {
    machine::time::advance(1.0 / 60);
    return program::frame();
  }
};
