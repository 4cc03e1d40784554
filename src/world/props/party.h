#pragma once

#include "level/scene_hold.h"
#include "runtime/instances.h"

// A party at the place of its host. Whoever uses the host dances in two turning lights, until the music ends or they have
// had enough; then the lamp is lit again. The host keeps what maps know of it, and lets it go on in every draw event:
//
//   VARIABLE_NOT_SAVED(bool, used, false)
//   VARIABLE_NOT_SAVED(bool, rave, false)
//   VARIABLE_NOT_SAVED(double, timer, 0)
//   Party party{*this, used, rave, timer};
//
//   void created() override { party.light_lamp(); }
//   void draw() override { party.go_on(); }
//   void clean_up() override { party.clear_away(); }
class Party {
 public:
  Party(Instance& host, bool& used, bool& rave, double& timer) : host_(host), used_(used), rave_(rave), timer_(timer) {}

  void light_lamp();
  bool go_on(bool uninvited = false);  // `uninvited`: it needs no use. True in the frame in which it ends
  void clear_away();                   // in the middle of it, too

 private:
  bool is_wanted(bool uninvited) const;
  void begin();
  void start_music();
  void draw_prompt() const;
  void end();

  Instance& host_;
  bool& used_;     // it begins in the next frame
  bool& rave_;     // music and lights run
  double& timer_;  // units, until it can be stopped
  InstanceRef lamp_, lights_[2];
  SceneHold hold_;
};
