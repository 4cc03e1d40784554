#pragma once

#include "core/hold.h"
#include "runtime/instances.h"

// A party at the place of its host. Whoever uses the host dances in two turning lights, until the music ends or they have
// had enough; then the lamp is lit again. The host lets it go on in every draw event:
//
//   PART(Party, party)
//
//   void created() override { party.light_lamp(*this); }
//   void draw() override { party.go_on(*this); }
//   void clean_up() override { party.clear_away(); }
class Party {
  OBJECT_PART(Party)
  VARIABLE_NOT_SAVED(bool, used, false)  // it begins in the next frame
  VARIABLE_NOT_SAVED(bool, rave, false)  // music and lights run
  VARIABLE_NOT_SAVED(double, timer, 0)   // units, until it can be stopped

  void light_lamp(const Instance& host);
  bool go_on(const Instance& host, bool uninvited = false);  // it needs no use. True in the frame in which it ends
  void clear_away();  // in the middle of it, too

 private:
  void begin();
  void start_music(const Instance& host);
  void draw_prompt() const;
  void end();

  InstanceRef lamp_, lights_[2];
  SceneHold hold_;
};
