#include "runtime/machine/memory.h"

#include <malloc.h>

#include <cstdlib>
#include <cstring>

void keep_memory_at_hand() {
  constexpr int at_hand = 24 << 20, large_block = 4 << 20;
  mallopt(M_TRIM_THRESHOLD, at_hand * 4);  // what was freed stays at hand, too
  // Large blocks come from the system and go back to it; this one must stay. 32 MB is the most that can be asked for.
  mallopt(M_MMAP_THRESHOLD, 32 << 20);
  if (void* memory = std::malloc(at_hand)) {
    std::memset(memory, 1, at_hand);
    // The compiler would leave out what nobody reads.
    asm volatile("" : : "r"(memory) : "memory");
    std::free(memory);
  }
  mallopt(M_MMAP_THRESHOLD, large_block);
}
