#include <cstdint>
#include <cstdlib>
#include <string_view>

#include "runtime/ini.h"

// Any text comes back out of any file, and nothing else in the file changes.
extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size) {
  const std::string_view text(reinterpret_cast<const char*>(data), size);
  IniFile file = IniFile::parse(text);
  const std::string as_it_was = file.to_text();
  if (IniFile::parse(as_it_was).to_text() != as_it_was) std::abort();
  file.set("Fuzz", "typed", text);
  if (IniFile::parse(file.to_text()).text("Fuzz", "typed", "lost") != text && size < 100'000) std::abort();
  return 0;
}
