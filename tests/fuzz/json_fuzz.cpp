#include <cstdint>
#include <cstdlib>

#include "runtime/json.h"

// What could be read is written and read again without a difference.
extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size) {
  const json::Result first = json::parse({reinterpret_cast<const char*>(data), size});
  if (!first) return first.value.defined() ? std::abort(), 0 : 0;
  const std::string text = json::write(first.value);
  const json::Result second = json::parse(json::write(first.value, true));
  if (!second || json::write(second.value) != text) std::abort();
  return 0;
}
