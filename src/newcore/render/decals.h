#pragma once

#include <optional>

#include "runtime/draw.h"
#include "runtime/instance.h"
#include "runtime/surface.h"

// Leaves a mark on the floor of the new core for as long as the room lasts, turned at random unless told. Beside the
// floor, and in rooms without a decal manager, nothing stays.
struct DecalLook {
  double xscale = 1, yscale = 1;
  std::optional<double> angle;
  Color color = color::white;
  double alpha = 1;
};
void add_decal(Sprite sprite, double frame, double x, double y, const DecalLook& look = {});

// Holds all marks of a room in one picture.
class DecalManagerObject : public Instance {
  OBJECT(DecalManagerObject, "obj_decal_manager", Instance)

  void decal_add(Sprite sprite, double frame, double x, double y, const DecalLook& look);

  void created() override;
  void room_start() override { initialise_surface(); }
  void draw() override;

 private:
  void initialise_surface();
  Surface surface_decal_;
};
