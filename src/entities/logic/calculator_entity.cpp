#include "entities/logic/calculator_entity.h"

#include "core/game_time.h"
#include "core/message_box.h"
#include "entities/core/programming.h"
#include "entities/logic/calculator_operations.h"
#include "runtime/error.h"

static Value scaled(const Value& input, bool by_time) {
  return by_time ? Value(calculator_number(input) * frame_units()) : input;
}

// Where a number belongs, a text without one leaves everything as it is.
void CalculatorEntity::entity_dojob() {
  try {
    e_temp_input_a = scaled(e_input_a, e_input_a_multiplied);
    e_temp_input_b = scaled(e_input_b, e_input_b_multiplied);
    e_temp_output = calculate(e_calc_type, {e_temp_input_a, e_temp_input_b, x, y});
  } catch (const Error& error) {
    if (ends_the_game) throw;
    return report(error.what());
  }
  write_output(*this, e_temp_output);
}

// It may try again in every frame.
void CalculatorEntity::report(const std::string& fault) {
  if (fault == reported_fault_) return;
  reported_fault_ = fault;
  report_recoverable_fault(fault + " (\"" + e_name + "\", at " + text_of(x) + ", " + text_of(y) + ")");
}
