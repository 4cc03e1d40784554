#pragma once

#include <algorithm>

// Small services for lists of any kind.

template <class Array, class Element>
int array_find(const Array& array, const Element& element) {  // the first place, or -1
  const auto found = std::find(array.begin(), array.end(), element);
  return found == array.end() ? -1 : static_cast<int>(found - array.begin());
}

template <class Array, class Element>
Array& array_push_unique(Array& array, const Element& element) {
  if (array_find(array, element) < 0) array.push_back(element);
  return array;
}

template <class Array, class Element>
Array& array_remove_value(Array& array, const Element& element) {  // the first one only
  const auto found = std::find(array.begin(), array.end(), element);
  if (found != array.end()) array.erase(found);
  return array;
}
