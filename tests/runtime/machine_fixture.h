#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <string>
#include <string_view>

#include "runtime/machine.h"

// The machine without a window, without a sound device and on a clock of its own, with folders that vanish after
// the test.
class MachineTest : public testing::Test {
 protected:
  static constexpr double frame = 1.0 / 60;

  void SetUp() override {
    std::string name = testing::TempDir() + "nocthera_XXXXXX";
    ASSERT_NE(mkdtemp(name.data()), nullptr);
    home = std::filesystem::canonical(name);
    put("data/manifest/sprites.tsv", "name\tframes\twidth\theight\torigin_x\torigin_y\tmask\tgroup\n");
    put("data/manifest/objects.tsv", "name\tclass\tsprite\n");
    put("data/manifest/sounds.tsv",
        "name\tbus\tloop\tseconds\n"
        "snd_two_seconds\tsound\t0\t2\nmusic_tune\tmusic1\t1\t8\nsnd_null\tsound\t0\t0\n");
    start();
  }

  void TearDown() override {
    machine::stop();
    std::filesystem::remove_all(home);
  }

  void start() {
    machine::Start how;
    how.screen = machine::Screen::none;
    how.silent = how.virtual_time = true;
    how.save_folder = home / "save";
    how.data_folder = home / "data";
    machine::start(how);
  }

  void put(const std::string& path, std::string_view content) {
    std::filesystem::create_directories((home / path).parent_path());
    std::ofstream(home / path, std::ios::binary) << content;
  }

  std::string content(const std::string& path) {
    std::ifstream file(home / path, std::ios::binary);
    return {std::istreambuf_iterator<char>(file), {}};
  }

  // The game's part of a frame stands between these.
  void next_frame() {
    machine::end_frame();
    machine::time::advance(frame);
    machine::begin_frame();
  }
  void pass(int frames) {
    while (frames-- > 0) next_frame();
  }

  std::filesystem::path home;
};
