#pragma once

#include <string_view>

#include "text/help.h"

// The keys of the chosen control scheme as texts write them: "<E> || <LMButton>".
struct ControlKeys {
  const char* scheme;
  text::help::Id list;  // all of them, in the help
  const char *attack, *use, *teleport, *teleport_modifier, *sorcery;
  const char *weapon_modifier = "<M>", *map = "<TAB>", *flashlight = "<F>", *run = "<Shift>", *sneak = "<Ctrl>",
             *sacrifice = "<X>";
};
const ControlKeys& control_keys();

// The picture of a key or a mouse button for hints, centred on the place. Where several keys do the same, it is the
// mouse's or else the first.
void draw_key(std::string_view keys, double x, double y, bool pressed);
