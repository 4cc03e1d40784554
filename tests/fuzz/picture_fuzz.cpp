#include <cstdlib>

#include "fuzz/memory_file.h"
#include "runtime/assets/sprite_store.h"

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size) {
  const MemoryFile file(data, size);
  const Image image = read_picture(file.path());
  if (image.pixels.size() != std::size_t(image.width) * image.height * 4) std::abort();
  return 0;
}
