#pragma once

#include <memory>
#include <string_view>

// The whole room as a file, one pixel for each of its own. While it lives, the room is drawn for it: the view shows the
// whole room, or one part after another where the graphics card can't hold it all.
//
//   RoomPicture picture;
//   … a frame is drawn …
//   if (picture.collect()) picture.save("room.png");
class RoomPicture {
 public:
  enum class Ground { black, clear };  // where nothing is drawn
  explicit RoomPicture(Ground ground = Ground::black);
  ~RoomPicture();  // the view is as before
  RoomPicture(const RoomPicture&) = delete;
  RoomPicture& operator=(const RoomPicture&) = delete;

  // Keeps what was drawn in the last frame. False while parts are missing: they come in the next frames.
  bool collect();
  bool save(std::string_view path) const;  // PNG, into the save directory; false when it can't be, or is too large

 private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};
