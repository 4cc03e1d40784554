#pragma once

#include "player/legacy_projectile_object.h"
#include "runtime/sound.h"

// The ball that the player teleports to. It bounces until its time runs out.
class TeleballObject : public LegacyProjectileObject {
  OBJECT(TeleballObject, "obj_teleball", LegacyProjectileObject)
  VARIABLE(double, teleball_timer, 0)
  VARIABLE(bool, independent, true)  // nobody has thrown it
  VARIABLE(InstanceRef, owner, InstanceRef())
  VARIABLE(bool, manual_burst_immune, false)
  VARIABLE(bool, bounced, false)  // in this frame

  Emitter teleport_emitter;  // its owner's, or its own

  TeleballObject();

  void created() override;
  void begin_step() override;
  void input() override;
  void step() override;
  void outside_room() override { destroy(); }
  void destroyed() override;
  void clean_up() override;

  void manual_burst();
  void do_bounce(const Instance& other);  // for all that turns it back, at most once a frame

  COLLISION("obj_solidwall", touch_wall);

 private:
  Emitter own_emitter_;
};
