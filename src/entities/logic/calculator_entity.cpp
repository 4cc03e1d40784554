#include "entities/logic/calculator_entity.h"

#include "core/game_time.h"
#include "entities/core/programming.h"
#include "entities/logic/calculator_operations.h"

static Value scaled(const Value& input, bool by_time) {
  return by_time ? Value(calculator_number(input) * frame_units()) : input;
}

void CalculatorEntity::entity_dojob() {
  e_temp_input_a = scaled(e_input_a, e_input_a_multiplied);
  e_temp_input_b = scaled(e_input_b, e_input_b_multiplied);
  e_temp_output = calculate(e_calc_type, {e_temp_input_a, e_temp_input_b, x, y});
  write_output(*this, e_temp_output);
}
