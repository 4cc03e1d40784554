#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/asset.h"
#include "runtime/value.h"

class Instance;
class LayerPicture;

// A named sheet of the room. Several may share a name. Its picture is drawn at its depth, and instances that
// are placed on it take that depth.
struct Layer {
  std::string name;
  double depth = 0;
  double x = 0, y = 0;
  bool visible = true;

  // One background picture, repeated or stretched over the room on request.
  Sprite background;
  double background_frame = 0;
  bool repeat_x = false, repeat_y = false, stretch = false;
  int blend = 0xffffff;
  double alpha = 1;

  std::uint32_t number = 0;                // tells it from others of its name
  std::shared_ptr<LayerPicture> picture;  // tiles, baked; see runtime/tiles.h
};

namespace room {

Room current();
const std::string& name();  // "" before the first room
double width();
double height();
void resize(double width, double height);             // the current room
void resize(Room room, double width, double height);  // before it is entered
bool exists(std::string_view name);
std::vector<std::string> names();
std::string map_class(std::string_view room);  // of any room's map; "" when there is none

// Takes effect at the end of the frame; the last request wins. The caller's next statements still run.
void go_to(Room room);
void restart();
bool leaving();   // a change has been asked for
bool ending();    // the room is being taken down: clean_up runs for every instance that doesn't persist
double seconds();  // since it was entered

// The properties that stand in the room's map, by name.
const Record& properties();

// Runs when the room is entered, after its instances were created and set up, before room_start. It belongs to a
// room of that name or, for rooms without one, to their map's class: ROOM_CREATION(level) { … }
struct CreationCode {
  CreationCode(const char* room, void (*code)());
};
#define ROOM_CREATION(room_or_class)                                                                \
  static void room_or_class##_creation();                                                           \
  static const ::room::CreationCode room_or_class##_code{#room_or_class, room_or_class##_creation}; \
  static void room_or_class##_creation()

// Layers; references stay good until the layer is destroyed or the room ends.
Layer& create_layer(std::string_view name, double depth);
Layer* layer(std::string_view name);  // the first of that name; null if there is none
std::vector<Layer*> layers();         // furthest first
void destroy_layer(Layer& layer);     // with its instances: clean_up only
std::vector<Instance*> instances_on(const Layer& layer);
std::uint32_t layer_of(const Instance& instance);  // the number of its first layer, whatever its depth is now; 0: none

}  // namespace room

// The part of the room that the picture shows. A room smaller than the view stands where the view puts it.
namespace view {
inline double x = 0, y = 0, width = 320, height = 240, angle = 0;
inline bool enabled = true;  // off: the whole room
}  // namespace view
