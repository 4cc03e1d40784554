#pragma once

#include "core/variable_notes.h"
#include "entities/core/relay_entity.h"

// Makes a monster, an item, a prop or another entity where it stands, each time it is activated.
class SpawnerEntity : public RelayEntity {
  OBJECT(SpawnerEntity, "ent_spawner", RelayEntity)
  SHARED_FIELDS(activation, timers, sorting, falloff)
  SAVES_MAY_LACK("e_set_tag")
  VARIABLE(std::string, e_spawn, "")  // the type
  VARIABLE(bool, e_fx, true)          // it appears in a puff
  VARIABLE(bool, e_destroy_self, false)

  // What the new thing is given; "" and 0 leave it its own.
  VARIABLE(Value, e_set_dir, 0)  // degrees, "!Player", or the name of whom it faces
  VARIABLE(double, e_set_dmg, 0)
  VARIABLE(std::string, e_set_drop, "")
  VARIABLE(std::string, e_set_name, "")
  VARIABLE(std::string, e_set_tag, "")
  VARIABLE(std::string, e_set_target, "")
  VARIABLE(std::string, e_set_spawn, "")

  // Any other of its variables, by name.
  VARIABLE(bool, e_set_parameters, false)
  std::array<std::string, 20> parameters;
  std::array<Value, 10> first_values = object_detail::filled<Value, 10>(0);
  std::array<Value, 10> last_values = object_detail::filled<Value, 10>("");
  static inline const VariableDeclaration parameters_declared_[] = {
      {type(), "e_set_parm_", &Self::parameters, {.first = 1, .digits = 2}},
      {type(), "e_set_value_", &Self::first_values, {.first = 1, .digits = 2}},
      {type(), "e_set_value_", &Self::last_values, {.first = 11, .digits = 2}},
  };

  void initialize() override { external_audio.gain(0); }
  void step() override;

 protected:
  void on_activate() override;
  void fire() override;

 private:
  Instance& make();
  void turn(Instance& made) const;
  void endow(Instance& made) const;

  bool e_term_destroy_ = false;  // it has fired
};
