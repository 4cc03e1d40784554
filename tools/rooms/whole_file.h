#pragma once

#include <filesystem>
#include <fstream>
#include <stdexcept>

// Replaces a file once all of it is written. Whatever goes wrong before leaves the old one as it was.
class WholeFile : public std::ofstream {
 public:
  explicit WholeFile(std::filesystem::path file)
      : std::ofstream(file.string() + ".new"), file_(std::move(file)), beside_(file_.string() + ".new") {}
  ~WholeFile() override {
    std::error_code ignored;  // after replace() there is nothing left to remove
    std::filesystem::remove(beside_, ignored);
  }

  void replace() {
    close();
    if (!*this) throw std::runtime_error("can't write " + beside_.string());
    std::filesystem::rename(beside_, file_);
  }

 private:
  std::filesystem::path file_, beside_;
};
