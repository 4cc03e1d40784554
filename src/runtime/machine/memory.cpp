#include "runtime/machine/memory.h"

#include <malloc.h>

#include <cstdlib>
#include <cstring>

void keep_memory_at_hand() {
  constexpr int at_hand = 24 << 20;
  mallopt(M_MMAP_THRESHOLD, at_hand * 2);
  mallopt(M_TRIM_THRESHOLD, at_hand * 4);
  if (void* memory = std::malloc(at_hand)) {
    std::memset(memory, 1, at_hand);
    // The compiler would leave out what nobody reads.
    asm volatile("" : : "r"(memory) : "memory");
    std::free(memory);
  }
}
