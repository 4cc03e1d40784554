#pragma once

#include <string>

#include "core/message_box.h"

// Answers whether a file was written, and tells the player of one that wasn't.
inline bool tell_unless_written(bool written, const std::string& path) {
  if (!written) show_message_smart("ERROR! The file can't be written: " + path);
  return written;
}
