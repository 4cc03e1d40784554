#pragma once

#include <string>

#include "level/placement_flags.h"
#include "runtime/draw.h"
#include "runtime/instances.h"
#include "runtime/sprites.h"

// Whatever the player can pick up: by touch, or with the use key, which fetches it.
class PickableObject : public Instance {
  OBJECT(PickableObject, "obj_pickable", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is taken or removed in play
  VARIABLE(bool, e_allowplayer, true)  // the player may take it
  VARIABLE(bool, e_auto_pickup, false)  // taken on touch, without the use key
  VARIABLE(std::string, e_inspector, "")  // what the cursor calls it: "#5" an entry of the table, else the text itself
  PLACEMENT_FLAGS
  VARIABLE_NOT_SAVED(bool, level_end_block, false)  // it activates nothing when it goes

  VARIABLE(int, interaction_type, 3)  // the sign above it
  VARIABLE(double, spd, 0)  // pixels per unit along `direction`; it slows down
  VARIABLE(double, stored_speed_on_freeeze, 0)  // put aside while the game stands still

  // What shadows are made of; from its foot for what stands upright.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = false;

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;
  void room_end() override { level_end_block = true; }
  void clean_up() override;

  // The player takes it.
  virtual void pickup() {}
  virtual bool revives() const { return false; }  // then the dying take it, too

  void ricochet(const Instance& other);

  // How far above its place the middle of its picture lies: what sparkles and turns does so there.
  double rise() const { return rise_of(sprite_index); }
  static double rise_of(Sprite picture) { return sprites::origin_y(picture) - sprites::height(picture) / 2; }

  // Drawn as a turning stack of slices if the player prefers it, and so is its shadow.
  void vox_setup(Sprite slices);
  bool vox_enabled() const;
  void vox_draw3d() const { vox_draw(x, y, image_blend, image_alpha); }
  void vox_draw_silhouette(double at_x, double at_y, double alpha) const { vox_draw(at_x, at_y, color::black, alpha); }

  COLLISION("obj_world", touch_world);
  COLLISION("obj_doorwall", touch_door);

 protected:
  bool always_flat = false;  // it has no slices

 private:
  void meet_player();
  void slide();
  void vox_draw(double at_x, double at_y, Color tint, double alpha) const;

  Sprite vox_sprite_;
  int vox_images_ = 0;
  double vox_angle_ = 0;
  double previous_x_ = 0, previous_y_ = 0;
};
