#pragma once

#include "entities/core/picture_entity.h"
#include "player/hit.h"

// A thing that the player uses and that hits set off, as its map allows. A class for its kinds to share, not an object
// type of its own; each says when it can be used or hit, and what it does then:
//
//   TAKES_HITS {
//     if (!e_block && sets_off(hit)) be_set_off(hit);
//   }
//   void step() override {
//     …
//     if (!e_block && !e_toggle && used()) entity_activate();
//   }
class UsableEntity : public PictureEntity {
 public:
  bool e_toggle = false;        // only others work it
  double e_usedistance = 24;    // from its place to the player
  int e_usetype = 0;            // the marker that invites to use it

  bool e_shooter = false;       // hits set it off,
  bool e_allowplayer = true;    // the player's
  bool e_allowmonsters = false;  // or those of monsters
  bool e_allownpc = false;
  bool e_allowtele = false;     // or a teleball,
  bool e_collision = true;      // and end there,
  bool e_collied_only_ranged = false;  // but blows go on

  void begin_step() override;

 protected:
  // Whether the player uses it in this frame. All things in reach answer one press, also through walls; while it is in
  // reach, the marker shows. Asked only while it can be used.
  bool used();
  virtual int marker() const { return e_usetype; }

  // Whether its map lets this hit set it off. A blow sets off one thing at most that it isn't stopped by.
  bool sets_off(const Hit& hit) const;
  void be_set_off(Hit& hit);
  void end(Hit& hit) const;  // as the map wants it

  void play_sound_here() { play_sound({.on_emitter = true}); }

 private:
  InstanceRef set_off_by_;
};
