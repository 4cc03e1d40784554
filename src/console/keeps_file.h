#pragma once

#include <string>

#include "console/console_line.h"
#include "runtime/dialog.h"
#include "runtime/files.h"

// The player may have painted on a picture that the console has saved, or have a game in that slot. Whoever types the
// line is asked before it is written over; closing the box or the window keeps it.
inline bool keeps_file(const ConsoleLine& line, const std::string& path) {
  return line.typed() && files::exists(path) && !dialog::question("\"" + path + "\" is there already.\nWrite over it?");
}
