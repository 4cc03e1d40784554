#include <cmath>

#include "console/console_command.h"
#include "core/globals_camera.h"
#include "runtime/room.h"

using namespace global;

namespace {

bool set_view(double width, double height) {
  camera_w = width;
  camera_h = height;
  return true;
}

bool zoom_in(ConsoleLine&) { return camera_w > 32 && camera_h > 24 && set_view(camera_w - 32, camera_h - 24); }

bool show_whole_room(ConsoleLine&) {
  constexpr double usual = 0.75;  // height by width
  const double width = room::width(), height = room::height(), shape = height / width;
  if (shape > usual) return set_view(width + std::round(width * (shape - usual)), height);
  return set_view(width, height + std::round(height * (usual - shape)));
}

bool toggle_hard_zoom(double factor) {
  const bool in_force = camera_w_hard_zoom == factor && camera_h_hard_zoom == factor;
  camera_w_hard_zoom = camera_h_hard_zoom = in_force ? 1 : factor;
  return true;
}

const ConsoleCommands zoom_commands{{
    {.words = {"zoom in"}, .run = zoom_in},
    {.words = {"zoom out"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return set_view(camera_w + 32, camera_h + 24); }},
    {.words = {"zoom max"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return set_view(448, 336); }},
    {.words = {"zoom map", "zoom level", "zoom room"}, .run = show_whole_room},
    {.words = {"zoom hard"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return toggle_hard_zoom(2); }},
    {.words = {"zoom super hard"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return toggle_hard_zoom(8); }},
    {.words = {"zoom reset", "zoom normal", "zoom off"}, .run = [](ConsoleLine&) { return set_view(320, 240); }},
}};

}  // namespace
