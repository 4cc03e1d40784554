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

// What the player tells a screen, whatever they hold in their hands. input/ makes it of keys, pads and touch buttons.
enum class Press { up, down, left, right, confirm, back, erase, start };

// Who watches a film can only go on, and each film tells by what. A finger anywhere is a click.
namespace film_end {
enum : unsigned {
  enter = 1, escape = 2, space = 4, click = 8, right_click = 16,
  pad_start = 32, pad_confirm = 64, any_pad_face = 128,
  usual = enter | escape | space | click | pad_start | any_pad_face
};
}

// All presses of a frame are meant for the screen that the player saw: the one in front as the frame began. They are
// lost once it closes or another one comes, so that one press never reaches two. Keys that a screen reads by itself
// follow the same rule, by asking whether it hears them.
void begin_presses();
void player_presses(Press press);
void player_ends_film(unsigned by);
bool hears_presses(Screen screen);

// Keys that went down in the level: what was pressed to choose in a menu doesn't walk as that closes.
bool pressed_in_level(int key);
bool held_in_level(int key);
bool released_in_level(int key);
void take_from_level(int key);  // this press means something else, until the key is let go
bool is_for_level(int key);     // whatever happens to it now
bool mouse_is_for_level(int button);
bool pad_is_for_level(int button);  // of the pad that counts

bool takes_letters();  // a text is typed there: letters, Space and Backspace mean nothing else

// Whoever shows a screen says here when it is up, and what answers the player there:
//   const ScreenShown help(Screen::help, exists<HelpmenuObject>, rows_of<HelpmenuObject>);
class ScreenShown {
 public:
  using Answer = void (*)(Press);
  ScreenShown(Screen screen, bool (*is_up)(), Answer answer, bool (*takes_letters)() = [] { return false; });
};

// The same for a film:
//   const FilmShown logo(exists<CutsceneLogoObject>, film_end::usual, skip<CutsceneLogoObject>);
class FilmShown {
 public:
  FilmShown(bool (*is_up)(), unsigned ends, void (*end)(), Screen screen = Screen::film);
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

template <class T>
void skip() {
  if (T* film = first<T>()) film->skip();
}
