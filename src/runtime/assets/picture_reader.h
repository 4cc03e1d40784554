#pragma once

#include <condition_variable>
#include <deque>
#include <mutex>
#include <optional>
#include <string>
#include <thread>
#include <unordered_map>

#include "runtime/assets/image.h"

// Reads pictures on a thread of its own before anybody looks at them. It knows nothing but paths and pixels: whose
// picture it is and where it goes stays with the program's own thread, which asks for it and takes it.
class PictureReader {
 public:
  PictureReader();
  ~PictureReader();  // what isn't begun is never read

  void ask(const std::string& path);
  void ask_first(const std::string& path);  // before all that wait
  bool has(const std::string& path);
  bool is_coming(const std::string& path);  // it was asked for and isn't read yet
  // None for what was never asked for or isn't begun: whoever needs that at once reads it sooner by themselves.
  std::optional<Image> take(const std::string& path);
  void forget(const std::string& path);  // also while it is being read
  void wait_until_idle(double seconds);  // at most, of the thread's own time: on a busy machine it gets little

 private:
  void run();
  bool waits(const std::string& path) const;

  std::mutex mutex_;
  std::condition_variable changed_;
  std::deque<std::string> waiting_;
  std::string reading_;  // "": nothing
  bool unwanted_ = false, ending_ = false;
  std::unordered_map<std::string, Image> read_;
  std::thread thread_;  // the last member: it uses the others
};
