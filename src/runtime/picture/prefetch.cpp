#include "runtime/picture/prefetch.h"

#include <chrono>
#include <deque>

#include "runtime/picture/pictures.h"

namespace picture {
namespace {

// Pictures are read on a thread of their own and sent in their order. Only a few are read and not yet sent, so that
// they take little memory.
std::deque<Sprite> unread, being_read;
std::int64_t pixels_on_the_way = 0;
constexpr std::int64_t most_on_the_way = 4 << 20;
int next_frame = 0;  // of the first that is being read

void read_more() {
  while (!unread.empty() && pixels_on_the_way < most_on_the_way) {
    const Sprite key = unread.front();
    unread.pop_front();
    StoredSprite* sprite = sprite_store::find(key);
    if (!sprite || !Pictures::fits_atlas(sprite->width, sprite->height)) continue;
    sprite->read_ahead();
    being_read.push_back(key);
    pixels_on_the_way += sprite->pixels();
  }
}

}  // namespace

void prefetch(Sprite key) {
  // A film begins soon, and is sent frame by frame while it runs.
  StoredSprite* sprite = sprite_store::find(key);
  if (sprite && Pictures::is_film(*sprite))
    sprite->read_ahead_first();
  else
    unread.push_back(key);
}

void forget_prefetches() {
  unread.clear();
  being_read.clear();
  pixels_on_the_way = next_frame = 0;
}

void prefetch_some() {
  using clock = std::chrono::steady_clock;
  const clock::time_point end = clock::now() + std::chrono::milliseconds(1);
  read_more();
  while (!being_read.empty()) {
    const Sprite key = being_read.front();
    StoredSprite* sprite = sprite_store::find(key);
    for (; sprite && next_frame < sprite->frames; ++next_frame) {
      if (clock::now() >= end || sprite->is_coming()) return;
      pictures.frame(key, *sprite, next_frame);
    }
    next_frame = 0;
    being_read.pop_front();
    if (sprite) {
      sprite->stop_reading();  // the game may have drawn it sooner
      pixels_on_the_way -= sprite->pixels();
    }
    read_more();
  }
}

}  // namespace picture
