#include "world/props/event_gift_object.h"

#include <cmath>
#include <utility>

#include "core/achievements.h"
#include "core/calendar.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/service_statistics.h"
#include "effects/legacy_particles.h"
#include "level/globals_level.h"
#include "render/firework_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/gift_rewards.h"
#include "world/props/use_check.h"

namespace {

constexpr double reach = 32;
constexpr int most_fireworks = 10, confetti_frames = 10;
constexpr double voice_comes = 30, between_fireworks = 30, party_lasts = 150;  // units
constexpr std::size_t voice = 0, firework = 1;                                 // of `gift_timer`

}  // namespace

void EventGiftObject::created() {
  x = std::floor(x);
  y = std::floor(y);
  depth = -y;
  shadow_sprite = sprite_index;
}

void EventGiftObject::begin_step() {
  if (!is_christmas()) destroy();
}

void EventGiftObject::step() {
  shadow_frame = gift_open;
  if (!gift_open) {
    if (used_through_walls(*this, reach, interaction_type)) open();
    return;
  }
  if (confetti_frame_ < confetti_frames) confetti_frame_ += 0.5 * frame_units();
  if (global::game_freeze) return;
  celebrate();
  if (!sound::playing("music_gift") && !global::sorcery_progress) sound::resume(level_music_playing());
  if (gift_timer_delete > party_lasts) give();
}

void EventGiftObject::open() {
  gift_open = true;
  sound::pause(level_music_playing());
  constexpr Sound horns[] = {"sound_FX_partyHorn1", "sound_FX_partyHorn2", "sound_FX_partyHorn3",
                             "sound_FX_partyHorn4"};
  for (const Sound sound : {Sound("music_gift"), Sound("sound_FX_fireworkWhistle"), Sound("sound_FX_eventGift"),
                            chance::choose(horns)})
    sound::play(sound);
  tell_and_grant_achievement("ACHIEVEMENT_GIFT");
  count_statistic("STAT_GIFTS");
}

void EventGiftObject::celebrate() {
  if (gift_timer->size() < 2) gift_timer->resize(2, 0);
  const auto run = [&](std::size_t clock) {
    return ((*gift_timer)[clock] = (*gift_timer)[clock].number() + frame_units()).number();
  };
  if ((*gift_timer)[voice].number() <= voice_comes) {
    run(voice);
  } else if (!std::exchange(has_spoken_, true)) {
    constexpr Sound wishes[] = {"sound_FX_eventNY1", "sound_FX_eventNY2", "sound_FX_eventNY3", "sound_FX_eventNY4"};
    sound::play(chance::choose(wishes));
  }
  if ((*gift_timer)[firework].number() < between_fireworks) {
    run(firework);
  } else if (gift_count < most_fireworks) {
    create<FireworkObject>(x + chance::whole(-48, 48), y - chance::whole(48, 128), -room::height());
    ++gift_count;
    (*gift_timer)[firework] = chance::whole(15, 27);
  }
  gift_timer_delete += frame_units();
}

void EventGiftObject::give() {
  give_gift(x, y);
  global::partsystem.emit(x, y, pt_smoke, 5, 128);
  global::partsystem.emit(x, y, pt_present_disappear, 15);
  sound::play("sound_FX_magicWhoosh");
  if (!global::sorcery_progress) sound::resume(level_music_playing());
  destroy();
}

void EventGiftObject::draw() {
  draw::self_with(*this, sprite_index, gift_open);
  if (gift_open && confetti_frame_ < confetti_frames) draw::sprite("spr_confetti", confetti_frame_, x, y);
}
