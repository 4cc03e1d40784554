/*
 * Asks once per call which keys and mouse buttons went down and passes them on as presses and as
 * ways to end a film. An open question in a level is answered first, before the same keys go out
 * as general presses.
 */
#include "input/pressed_keys.h"

#include "core/screens.h"
#include "entities/screen/open_talk.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

namespace {

struct Key {
  Press press;
  int key;
  int stand_in;  // while no text is typed
};
constexpr Key keys[] = {{Press::up, key::up, 'W'},
                        {Press::down, key::down, 'S'},
                        {Press::left, key::left, 'A'},
                        {Press::right, key::right, 'D'},
                        {Press::confirm, key::enter, key::space},
                        {Press::back, key::escape, key::backspace},
                        {Press::erase, key::del, key::del}};

void answer_question() {
  if (!hears_presses(Screen::level) || !question_is_open()) return;
  for (const Key& one : keys) {
    if (one.press != Press::up && one.press != Press::down) continue;
    // Each key counts by itself here: the up arrow and W struck together move the choice two
    // steps, while the general loop below makes one press of them.
    for (const int key : {one.key, one.stand_in}) {
      if (!keyboard::pressed(key)) continue;
      choose_answer(one.press == Press::up ? -1 : 1);
      take_from_level(key);
    }
  }
}

}  // namespace

void answer_pressed_keys() {
  answer_question();
  // While letters are typed, W, A, S, D, space and backspace belong to the text. The arrows,
  // enter, escape and delete still count.
  const bool letters_are_typed = takes_letters();
  for (const Key& one : keys)
    if (keyboard::pressed(one.key) || (!letters_are_typed && keyboard::pressed(one.stand_in)))
      player_presses(one.press);
  // These come on top of the presses above: enter both confirms and ends a film.
  if (keyboard::pressed(key::enter)) player_ends_film(film_end::enter);
  if (keyboard::pressed(key::escape)) player_ends_film(film_end::escape);
  if (keyboard::pressed(key::space)) player_ends_film(film_end::space);
  if (mouse::pressed(mouse::left)) player_ends_film(film_end::click);
  if (mouse::pressed(mouse::right)) player_ends_film(film_end::right_click);
}
