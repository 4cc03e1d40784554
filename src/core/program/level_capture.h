#pragma once

#include <map>
#include <optional>
#include <string>

#include "runtime/globals.h"
#include "runtime/room_picture.h"

class GamecontrollerObject;
struct Layer;

GLOBAL(bool, tiled_save_flag, false)  // a level is being exported, and its map tells so

// Pictures of whole levels, and levels as maps of the Tiled editor with their floor under them, for those who build
// levels. A picture takes over the view for a second and a half; then everything is as before.
class LevelCapture {
 public:
  explicit LevelCapture(GamecontrollerObject& game) : game_(game) {}

  enum class Shows { things, room, layers };  // everything; the room without things; the floor and what lies in front
  void start(Shows what);
  void alarm(int which);  // the game controller's

  void export_requested_levels();  // in a frame in which nobody else has acted yet

  void end_of_room();  // an unfinished picture is given up, and the next room hears nothing of it

 private:
  enum class Export { plain, full };

  void take_layers();
  void show_layers(bool (*shown)(const Layer&));
  bool drawn(int alarm);  // false while parts of the picture are missing
  void save(const std::string& path);
  void end();

  void export_level(Export how, const std::string& usual_name);
  void go_on_with_tour();
  void end_tour();

  GamecontrollerObject& game_;
  std::optional<RoomPicture> picture_;
  std::string unwritten_;  // the first file that couldn't be
  bool only_awake_ = false;  // things that sleep stay away
  int stage_ = 0;            // of the picture of the layers
  std::map<std::uint32_t, bool> layers_before_;  // by number: could it be seen?
  std::string folder_;                           // of an export's pictures
  bool layers_finished_ = false;
};
