#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// Directs the scripted scenes of a level. The camera follows it during sequences.
class ScriptedSequenceObject : public Instance {
  OBJECT(ScriptedSequenceObject, "obj_scriptedSequence", Instance)
  VARIABLE(ListRef, scene, std::make_shared<List>(21, Value(0)))  // how far each scene is
  VARIABLE(ListRef, scenario_timer, std::make_shared<List>(21, Value(0)))
  VARIABLE(ListRef, arcade_track, std::make_shared<List>(10, Value(-1)))  // the playing stems of the arcade's music
  VARIABLE(bool, init, false)

  void created() override { leaves_as_second(*this); }
};
