#pragma once

#include "entities/core/job_entity.h"

// Calculates with two numbers or texts and writes the result into a variable.
class CalculatorEntity : public JobEntity {
  OBJECT(CalculatorEntity, "ent_calculator", JobEntity)
  SHARED_FIELDS(sorting, output, indices, one_shot, result)
  VARIABLE(Value, e_input_a, 0)
  VARIABLE(Value, e_input_b, 0)
  VARIABLE(bool, e_input_a_multiplied, false)  // by the time step
  VARIABLE(bool, e_input_b_multiplied, false)
  VARIABLE(int, e_calc_type, 0)  // see calculator_operations.cpp

  // The inputs as the last operation saw them.
  VARIABLE_NOT_SAVED(Value, e_temp_input_a, Value())
  VARIABLE_NOT_SAVED(Value, e_temp_input_b, Value())

  bool ends_the_game = false;  // by a fault: the console tries out what a crash does

 protected:
  void entity_dojob() override;

 private:
  void report(const std::string& fault);
  std::string reported_fault_;
};
