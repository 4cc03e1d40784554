#pragma once

#include "runtime/draw.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"
#include "runtime/surface.h"

// Paints the floor, below everything that stands on it: blood, gore and scorches that stay for the whole level, and
// the shadows that the player has chosen.
class DevControllerBotObject : public Instance {
  OBJECT(DevControllerBotObject, "obj_dev_controller_bot", Instance)

  // Stamps a picture onto the floor. Its middle must lie in a playable zone and on no wall, or nothing happens.
  void decal_add(Sprite sprite, double frame, double x, double y, const draw::Look& look);
  void clear_decals();

  void created() override;
  void draw() override;
  void clean_up() override;

 private:
  void draw_shadows();

  Surface surface_decal;    // as large as the room; made by the first decal
  Surface surface_shadows;  // those of the current frame, around the view
  bool abort_clean_up_ = false;  // a second painter, gone as soon as it came
};

// Stamps a picture onto the level's floor, turned any way unless told otherwise.
void legacy_add_decal(Sprite sprite, double frame, double x, double y, double xscale = 1, double yscale = 1,
                      double angle = chance::whole(0, 360), Color color = color::white, double alpha = 1);
