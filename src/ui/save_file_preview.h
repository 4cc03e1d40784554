#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "runtime/asset.h"
#include "runtime/value.h"

// The card that shows what a saved game holds: its level, how the player was, and what they had done.
class SaveFilePreview {
 public:
  SaveFilePreview() = default;
  SaveFilePreview(const SaveFilePreview&) = delete;
  SaveFilePreview& operator=(const SaveFilePreview&) = delete;
  ~SaveFilePreview() { clear(); }

  // The picture's top left corner comes to the position. Draws nothing for a file that isn't there.
  void draw(double x, double y, const std::string& file);

  void update(std::string_view map_path);  // gets the custom map's own picture
  void clear();                            // frees it

 private:
  void read(const std::string& file);
  void draw_card(double x, double y);
  void draw_level(double x, double y);
  void draw_portrait(double x, double y) const;
  void draw_powers(double x, double y) const;
  void draw_map_name(double x, double y) const;

  // What was read last. As long as the file doesn't change, it isn't read again.
  std::string file_;
  std::int64_t changed_at_ = 0, size_ = -1;
  Record stats_;
  std::string fault_;
  bool no_save_ = false;  // it holds something else altogether

  Sprite preview_cache;      // two frames: the map, and the map as a lantern level
  std::string preview_path;  // the folder that was looked into
  double character_index = 0;  // frame of the portrait
};
