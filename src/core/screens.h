#pragma once

#include "runtime/instances.h"

// What the player looks at: the level, or something before it that takes their input. The further down in this list,
// the further in front.
enum class Screen {
  level,
  film,  // logos, credits, statistics at the end of a run: the player can only go on
  language,
  main_menu,
  workshop,
  death,
  pause,
  save_menu,
  touch_layout,  // the editor of the on-screen controls
  level_end,
  help,
  console
};
Screen screen_in_front();
bool is_up(Screen screen);  // perhaps behind others

// What the player tells a screen, whatever they hold in their hands. input/ makes it of keys, pads and touch buttons. A
// click, or a finger anywhere, ends films.
enum class Press { up, down, left, right, click, confirm, back, erase, start };

// All presses of a frame are meant for the screen that the player saw: the one in front as the frame began. They are
// lost once it closes or another one comes, so that one press never reaches two. Keys that a screen reads by itself
// follow the same rule, by asking whether it hears them.
void begin_presses();
void player_presses(Press press);
bool hears_presses(Screen screen);

// Keys that went down in the level: what was pressed to choose in a menu doesn't walk as that closes.
bool pressed_in_level(int key);
bool held_in_level(int key);
bool released_in_level(int key);
void take_from_level(int key);  // this press means something else, until the key is let go

bool takes_letters();  // a text is typed there: letters, Space and Backspace mean nothing else

// Whoever shows a screen says here when it is up, and what answers the player there:
//   const ScreenShown help(Screen::help, exists<HelpmenuObject>, rows_of<HelpmenuObject>);
class ScreenShown {
 public:
  using Answer = void (*)(Press);
  ScreenShown(Screen screen, bool (*is_up)(), Answer answer, bool (*takes_letters)() = [] { return false; });
};

// The object's answer(Press).
template <class T>
void answer_of(Press press) {
  if (T* one = first<T>()) one->answer(press);
}

// The rows that the object lists, with a highlight that goes up and down.
template <class T>
void rows_of(Press press) {
  T* list = first<T>();
  if (!list) return;
  if (press == Press::up) list->switch_menu_option(-1);
  if (press == Press::down) list->switch_menu_option(1);
  if (press == Press::confirm) list->execute_menu_option();
  if (press == Press::back) list->handle_back_action();
}

// Whoever shows a film that the player can only end.
template <class T>
void skip_of(Press press) {
  if (T* film = first<T>(); film && press >= Press::click) film->skip();
}
