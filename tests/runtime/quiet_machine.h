#pragma once

#include <filesystem>

#include "runtime/machine.h"
#include "runtime/program.h"

inline std::filesystem::path folder_of_tests() {
  return std::filesystem::read_symlink("/proc/self/exe").parent_path();
}

// No window, no sound, and time that passes by frame() alone.
inline machine::Start quiet_machine() {
  machine::Start machine;
  machine.screen = machine::Screen::none;
  machine.silent = true;
  machine.virtual_time = true;
  machine.save_folder = (folder_of_tests() / "test_saves").string();
  return machine;
}

// A program whose one room is empty. The rooms of tests lie beside the program, like the game's.
inline void begin_in_empty_room() {
  machine::Start machine = quiet_machine();
  machine.data_folder = folder_of_tests() / "test_assets";
  program::begin({.title = "test", .first_room = "rm_empty", .before_first_room = {}}, machine, {});
}

inline bool next_frame() {
  machine::time::advance(1.0 / 60);
  return program::frame();
}
