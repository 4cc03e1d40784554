#pragma once

#include <string_view>

// A check of the game's own rules that the console can run at any time. It writes what it found to the debug log,
// and tells the player when something failed.
class SelfTest {
 public:
  explicit SelfTest(std::string_view title);
  ~SelfTest();
  SelfTest(const SelfTest&) = delete;
  SelfTest& operator=(const SelfTest&) = delete;

  void section(std::string_view title);  // more cases of the same test
  void passed(std::string_view what);
  void failed(std::string_view what, std::string_view difference);

 private:
  bool some_failed_ = false;
};
