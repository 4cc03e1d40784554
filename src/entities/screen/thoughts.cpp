// What she thinks in passing, and what is called after her: dialogues with the tag "thought" that turn their pages by
// themselves. They are read one after the other, in the order in which they came up. Whoever speaks in a box goes first,
// and so does a thought that e_draw_priority puts in front, for danger. What they interrupt is told once more.
#include "entities/screen/thoughts.h"

#include <algorithm>
#include <cmath>
#include <tuple>

#include "core/game_time.h"
#include "entities/screen/dialogue_entity.h"
#include "level/globals_gamemode.h"
#include "player/player_object.h"

bool DialogueEntity::is_thought() const { return e_tag == "thought" && !e_diag_skip && turns_by_itself(); }

bool DialogueEntity::somebody_comes_before() const {
  const auto turn = [](const DialogueEntity& talk) {
    return std::tuple(!talk.e_diag_skip, -talk.e_draw_priority, talk.waits_its_turn(), std::min(talk.e_timer_diag, 0.0),
                      talk.id());
  };
  for (const DialogueEntity& other : all<DialogueEntity>())
    if (other.e_progress && (other.e_diag_skip || other.is_thought()) && turn(other) < turn(*this)) return true;
  return false;
}

// She comes to an end the sooner when there is more to say.
double DialogueEntity::time_to_read() const {
  if (is_thought())
    for (const DialogueEntity& other : all<DialogueEntity>())
      if (other.e_progress && other.waits_its_turn() && other.e_draw_priority >= e_draw_priority) return 0.6 * e_diag_dur;
  return e_diag_dur;
}

// A thought whose turn comes when its place is out of the picture is dropped. Only what can wait for all others is said
// anywhere.
void DialogueEntity::take_turn() {
  constexpr double long_past = 176;
  const auto* player = first<PlayerObject>();
  const Position here = player ? Position{player->x, player->y} : Position{};
  if (!thought_of_at_) thought_of_at_ = here;
  if (somebody_comes_before()) {
    if (!waits_its_turn()) {
      if (page_is_typed()) textbox_flip();
      draw_char = 0;
      page_begins_ = true;
    }
    e_timer_diag = std::min(e_timer_diag, 0.0) - frame_units();
  } else if (waits_its_turn()) {
    e_timer_diag = 0;
    const double way = std::hypot(here.x - thought_of_at_->x, here.y - thought_of_at_->y);
    if (way > long_past && e_draw_priority >= 0) close();
  }
}

void think_once(bool& known, text::thought::Id page) {
  if (known || global::gamemode_arcade || global::gamemode_custommap) return;
  known = true;
  create<DialogueEntity>(0, 0, 0, [&](DialogueEntity& thought) {
    thought.e_tag = "thought";
    thought.e_text_file = "[,]thoughts";
    thought.pages[0].line = page;
    thought.e_text_col = 0xeaeaea;
    thought.e_diag_skip = false;
    thought.e_diag_dur = 75;
    thought.e_diag_Y = 196;
    thought.e_background.name = "";
  }).entity_activate();
}
