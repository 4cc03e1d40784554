#include "entities/screen/open_talk.h"

#include "core/globals_game.h"
#include "entities/screen/dialogue_entity.h"
#include "level/globals_level.h"
#include "player/meters.h"

namespace {

bool is_turned_by_hand(const DialogueEntity& talk) {
  return talk.e_progress && (talk.e_diag_skip || global::sequence_enabled) && player_alive();
}

// One that neither the player nor time can close must not hold them for ever.
bool asks(const DialogueEntity& talk) {
  return talk.e_progress && talk.option_number > 1 && talk.offers_options() &&
         (is_turned_by_hand(talk) || talk.turns_by_itself());
}

bool any_talk(bool (*is_so)(const DialogueEntity&)) {
  for (const DialogueEntity& talk : all<DialogueEntity>())
    if (is_so(talk)) return true;
  return false;
}

}  // namespace

bool somebody_talks() {
  return any_talk([](const DialogueEntity& talk) { return talk.e_progress; });
}

bool covers_a_talk(double x, double y, double radius) {
  for (const DialogueEntity& talk : all<DialogueEntity>())
    if (talk.frame_on_screen().overlaps({x - radius, y - radius, x + radius, y + radius})) return true;
  return false;
}

bool talk_waits_for_player() { return any_talk(is_turned_by_hand); }

void turn_pages() {
  for (DialogueEntity& talk : all<DialogueEntity>()) {
    if (!is_turned_by_hand(talk)) continue;
    talk.textbox_flip();
    if (talk.offers_options()) sound::play("snd_menu_select");
  }
}

bool question_is_open() { return any_talk(asks); }

void choose_answer(int step) {
  if (global::game_freeze) return;
  for (DialogueEntity& talk : all<DialogueEntity>())
    if (asks(talk)) talk.option_flip(step);
}
