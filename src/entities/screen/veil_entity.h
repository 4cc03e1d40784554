#pragma once

#include "entities/entity_object.h"

// Lies over the view or over the screen; it comes and goes slowly. A class for its kinds to share, not an object type of
// its own.
class VeilEntity : public EntityObject {
 public:
  double e_fadein_spd = 0.02, e_fadeout_spd = 0.02;  // opacity a unit
  int e_blending = 0;                                // 0 normal, 1 adds, 2 subtracts, 3 multiplies, 4 maximum
  double e_depth = 0;
  double e_draw_priority = 0;

  VeilEntity() { e_refresh = -1; }

  void created() override { depth = e_depth = -y; }
  void draw_gui() override;
  ScreenPlaces screen_places() const override;

 protected:
  // Where it lies: 1 to 3 on the screen, by its depth; 2 once more below and above the HUD, 3 above it. Anything else:
  // over the view, in the room.
  struct Kind {
    ScreenKind kind;
    int type;
    double full_alpha;  // where it stops to grow
  };
  virtual Kind kind() const = 0;

  static void veiling(ObjectType& type);
  bool is_visible() const { return alpha_ > 0; }
  bool lies_in_room() const { return kind().type < 1 || kind().type > 3; }
  void set_blend() const;
  void on_activate() override;
  void entity_dojob() override;

  double alpha_ = 0;
};
