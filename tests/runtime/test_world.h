#pragma once

#include <gtest/gtest.h>

#include "runtime/instances.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"

// An empty room in a program without a window, a frame at a time.
class TestWorld : public testing::Test {
 protected:
  void SetUp() override { begin_in_empty_room(); }
  void TearDown() override { program::finish(); }
  static bool frame() { return next_frame(); }
};
