#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/asset.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"

// The rows of assets/manifest: every picture, sound and object type that the game ships, with what the rules
// rely on. The makers of the content, this layer and the checks read the same tables.
namespace manifest {

struct SpriteRow {
  std::string name;
  int frames = 1, width = 1, height = 1;
  double origin_x = 0, origin_y = 0;
  sprites::Mask mask;
  std::string group;
};
struct SoundRow {
  std::string name;
  Bus bus = Bus::sound;
  bool loop = false;
  double seconds = 0;
};

void load(const std::string& data_folder);  // holds assets/manifest, assets/rooms, sprites and sounds
void add_rooms(const std::string& folder);  // and all maps in it
const std::string& data_folder();

const SpriteRow* sprite(Sprite sprite);
const SoundRow* sound(Sound sound);
const std::vector<SpriteRow>& sprites();
const std::vector<SoundRow>& sounds();
std::vector<std::string> room_names();
const std::string& file_of_room(const std::string& name);
Sprite sprite_of_type(std::string_view object_name);  // none for types without one

// Names of assets made at run time and of fonts join the same register.
Asset find(std::string_view name);
const std::string& name_of(Asset asset);
void add(std::string_view name, Asset asset);

}  // namespace manifest
