#pragma once

#include "core/hold.h"
#include "level/globals_scenario.h"
#include "level/scene_state.h"
#include "runtime/instances.h"
#include "world/levelflow/credits.h"

// Directs the scenes of a room: it keeps how far they are, runs them, and leads the camera while a sequence plays.
class ScriptedSequenceObject : public Instance {
  OBJECT(ScriptedSequenceObject, "obj_scriptedSequence", Instance)

  // Phases and clocks of the room's scenes; saves carry them. scene_state.h names the places.
  VARIABLE(ListRef, scene, std::make_shared<List>(scenario_entries, Value(0)))
  VARIABLE(ListRef, scenario_timer, std::make_shared<List>(scenario_entries, Value(0)))

  // The arcade's music in this room: intro, four calm stems, four for fights, end; -1 for none.
  VARIABLE(ListRef, arcade_track, std::make_shared<List>(10, Value(-1)))
  VARIABLE(bool, init, false)  // it has been chosen

  Value& operator[](ScenePhase phase) { return entry(scene, phase.place); }
  Value& operator[](SceneClock clock) { return entry(scenario_timer, clock.place); }
  static Value& entry(const ListRef& list, std::size_t index);  // whatever a map has done to the list

  Credits credits;
  VARIABLE(double, logo_index, 0)  // frame of the logo that closes the story

  // What the camera looks at during a sequence: someone that it follows, or else the way to a point.
  VARIABLE(InstanceRef, customFollow, {})
  VARIABLE(InstanceRef, wpt, {})
  VARIABLE(double, xx, 0)
  VARIABLE(double, yy, 0)
  VARIABLE(double, cam_spd, 8)
  VARIABLE(double, spd, 0)  // length of its last step; 0 when it stands
  VARIABLE(bool, manualFlashlight, false)  // the player may switch the flashlight meanwhile

  SceneHold hold;  // of a scene that the room plays out by itself

  void put_at(double x, double y);  // and let it stand there

  void created() override;
  void step() override;
  void draw() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  void run_credits();
  void lead_camera();
  void go_on();
};
