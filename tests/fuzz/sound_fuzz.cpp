#include <ogg/ogg.h>

#include <algorithm>

#include "fuzz/memory_file.h"
#include "runtime/sound/sound_file.h"

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size) {
  const MemoryFile file(data, size);
  SoundFile sound(file.path());
  for (int second = 0; second < 3 && !sound.read(8000).empty(); ++second) {
  }
  sound.seek(sound.seconds() / 2);
  sound.read(1000);
  return 0;
}

extern "C" std::size_t LLVMFuzzerMutate(std::uint8_t* data, std::size_t size, std::size_t largest);

// Pages with a wrong checksum are passed over, so that nonsense would never reach the decoder.
extern "C" std::size_t LLVMFuzzerCustomMutator(std::uint8_t* data, std::size_t size, std::size_t largest, unsigned) {
  size = LLVMFuzzerMutate(data, size, largest);
  constexpr char begin[] = {'O', 'g', 'g', 'S'};
  for (std::uint8_t* page = data;;) {
    page = std::search(page, data + size, begin, begin + sizeof begin);
    const std::ptrdiff_t left = data + size - page;
    if (left < 27 || left < 27 + page[26]) return size;
    long body = 0;
    for (int segment = 0; segment < page[26]; ++segment) body += page[27 + segment];
    ogg_page whole{page, 27 + page[26], page + 27 + page[26], std::min<long>(body, left - 27 - page[26])};
    ogg_page_checksum_set(&whole);
    page += 4;
  }
}
