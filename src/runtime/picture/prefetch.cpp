#include "runtime/picture/prefetch.h"

#include <chrono>
#include <deque>

#include "runtime/picture/pictures.h"

namespace picture {
namespace {
std::deque<Sprite> waiting;
constexpr std::int64_t largest_strip = 512 * 1024;  // pixels; films are read when they begin
}  // namespace

void prefetch(Sprite sprite) { waiting.push_back(sprite); }
void forget_prefetches() { waiting.clear(); }

void prefetch_some() {
  using clock = std::chrono::steady_clock;
  const clock::time_point end = clock::now() + std::chrono::milliseconds(1);
  while (!waiting.empty() && clock::now() < end) {
    const Sprite key = waiting.front();
    waiting.pop_front();
    StoredSprite* sprite = sprite_store::find(key);
    if (!sprite || !Pictures::fits_atlas(sprite->width, sprite->height) ||
        std::int64_t(sprite->width) * sprite->height * sprite->frames > largest_strip)
      continue;
    for (int frame = 0; frame < sprite->frames; ++frame) pictures.frame(key, *sprite, frame);
  }
}

}  // namespace picture
