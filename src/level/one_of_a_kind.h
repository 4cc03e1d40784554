#pragma once

#include "runtime/instances.h"

// Some things exist once in a level. A second one goes as soon as it came, and the first stays as it is:
//
//   void PauseObject::created() {
//     if (leaves_as_second(*this)) return;
template <class T>
bool leaves_as_second(T& own) {
  for (const T& other : all_even_switched_off<T>()) {
    if (other.id() >= own.id()) continue;
    own.remove();
    return true;
  }
  return false;
}
