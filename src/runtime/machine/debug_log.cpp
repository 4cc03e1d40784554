#include <cstdio>

#include "runtime/dialog.h"
#include "runtime/machine/debug_log.h"

namespace {
std::string everything;
bool to_terminal = true;

// A map that logs in every frame for hours must not eat the memory: the oldest half goes.
constexpr std::size_t largest_log = 32 << 20;
}  // namespace

namespace debug {

void log(std::string_view line) {
  if (everything.size() + line.size() > largest_log) {
    const std::size_t middle = everything.find('\n', everything.size() / 2);
    everything.erase(0, middle == std::string::npos ? middle : middle + 1);
  }
  everything.append(line.substr(0, largest_log / 2)).push_back('\n');
  if (to_terminal) {
    std::fwrite(line.data(), 1, line.size(), stderr);
    std::fputc('\n', stderr);
  }
}

const std::string& text() { return everything; }

}  // namespace debug

namespace debug_log {
void start(bool shown) {
  everything.clear();
  to_terminal = shown;
}
}  // namespace debug_log
