#pragma once

#include "runtime/instances.h"

// Some things exist once in a level. A second one goes as soon as it came, and the first stays as it is:
//
//   void PauseObject::created() {
//     if (leaves_as_second(*this)) return;
//     …
//   void PauseObject::clean_up() {
//     if (is_second(*this)) return;  // it has nothing to clean up
template <class T>
bool is_second(const T& own) {
  for (const T& other : all_even_switched_off<T>())
    if (other.id() < own.id()) return true;
  return false;
}

template <class T>
bool leaves_as_second(T& own) {
  if (!is_second(own)) return false;
  own.remove();
  return true;
}
