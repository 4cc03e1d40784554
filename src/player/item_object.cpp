#include "player/item_object.h"

#include "core/animation.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "entities/screen/thoughts.h"
#include "level/globals_learned.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"

void ItemObject::be(const Kind& kind) {
  item_sound = kind.sound;
  item_score = kind.score;
  item_scorename = kind.text;
  statistic_ = kind.statistic;
  e_inspector = kind.inspector;
  vox_setup(kind.slices);
}

void ItemObject::created() {
  image_speed = 0;
  if (frames_per_unit > 0) image_index = chance::whole(0, sprites::frames(sprite_index) - 1);
  if (flicker) image_indexx = chance::whole(flicker->first, flicker->end - 1);
  if (pulse) visionAlpha = chance::real(1);
  Super::created();
  ++global::stats_items_goal;
}

void ItemObject::step() {
  Super::step();
  if (!gone()) animate();
}

void ItemObject::animate() {
  if (frames_per_unit > 0) {
    anim_loop(*this, frames_per_unit, sprites::frames(sprite_index));
    shadow_frame = image_index;
  }
  if (flicker) anim_loop_custom(image_indexx, flicker->speed, flicker->end, flicker->first);
  constexpr double time_of_a_spark = 1.5;
  for (int due = sparks && !global::game_freeze ? beats(sparks->timer, time_of_a_spark) : 0; due > 0; --due)
    global::partsystem.emit(x + chance::real(-sparks->across, sparks->across),
                            y - rise() + chance::real(-sparks->up, sparks->down), pt_Book, 1, sparks->color);
  if (!pulse) return;
  if (pulse->rising ? visionAlpha < 1 : visionAlpha > 0) {
    visionAlpha = clamped(visionAlpha + (pulse->rising ? 0.01 : -0.01) * world_units(), 0, 1);
  } else if ((pulse->timer += world_units()) > (pulse->rising ? pulse->shown_for : pulse->hidden_for)) {
    pulse->timer = 0;
    pulse->rising = !pulse->rising;
  }
}

void ItemObject::draw() {
  if (flicker)
    draw::sprite(flicker->sprite, image_indexx, x, y - rise() + rise_of(flicker->sprite), {.tint = flicker->tint});
  if (vox_enabled()) return vox_draw3d();
  draw::self(*this);
  if (pulse) draw::sprite(sprite_index, 1, x, y, {.alpha = visionAlpha});
}

void ItemObject::clean_up() {
  Super::clean_up();
  if (!got_by_player && !room::ending()) --global::stats_items_goal;
}

void ItemObject::show_score() const {
  const auto& texts = text::extra_misc[global::config_language];
  const bool known = item_scorename >= 0 && item_scorename < static_cast<int>(texts.size());
  spawn_score(*this, item_score, known ? texts[item_scorename] : "");
}

void ItemObject::pickup() {
  const double mind = global::player_sanity;
  if (revives()) revive();
  item_get();
  if (global::learn_mercy && global::player_sanity > mind)
    think_once(global::learn_solace, text::thought::my_head_is_clearing);
  for (const Burst& part : burst) {
    if (part.tint)
      global::partsystem.emit(x, y, part.type, part.count, *part.tint);
    else
      global::partsystem.emit(x, y, part.type, part.count);
  }
  sound::play(item_sound);
  ++global::stats_items_total;
  ++global::stats_items;
  global::collect_alpha = 0.25;
  show_score();
  count_statistic("STAT_ITEMS");
  if (statistic_) count_statistic(*statistic_);
  got_by_player = true;
  destroy();
}
