#pragma once

#include <string>

#include "console/console_line.h"
#include "runtime/dialog.h"
#include "runtime/files.h"

// Players paint on the pictures that the console has saved for them, and play the games. Whoever has typed the line is
// asked first, and keeps them by closing the box or the window.
inline bool keeps_file(const ConsoleLine& line, const std::string& path) {
  return line.typed() && files::exists(path) && !dialog::question("\"" + path + "\" is there already.\nWrite over it?");
}
