#include <cmath>
#include <compare>

#include "entities/core/job_entity.h"
#include "entities/core/programming.h"

namespace {

// Numbers that are nearly equal are equal; texts follow the codes of their characters. A number and a text are
// unordered: neither equal nor larger.
std::partial_ordering compare(const Value& a, const Value& b) {
  if (a.is_text() && b.is_text()) return a.as_text() <=> b.as_text();
  if (!a.is_numeric() || !b.is_numeric())
    return a == b ? std::partial_ordering::equivalent : std::partial_ordering::unordered;
  constexpr double tolerance = 0.00001;
  if (std::abs(a.number() - b.number()) < tolerance) return std::partial_ordering::equivalent;
  return a.number() <=> b.number();
}

bool is_true(const Value& value) { return !value.is_text() && value.truth(); }

bool result_of(int comparison, const Value& a, const Value& b) {
  switch (comparison) {
    case 1: return compare(a, b) < 0;
    case 2: return compare(a, b) > 0;
    case 3: return compare(a, b) <= 0;
    case 4: return compare(a, b) >= 0;
    case 5: return compare(a, b) != 0;
    case 6: return is_true(a) && is_true(b);
    case 7: return is_true(a) || is_true(b);
    case 8: return is_true(a) != is_true(b);
    case 9: return !is_true(a);
    default: return compare(a, b) == 0;
  }
}

// Compares two numbers or texts and writes true or false into a variable.
class ComparatorEntity : public JobEntity {
  OBJECT(ComparatorEntity, "ent_comparator", JobEntity)
  SHARED_FIELDS(sorting, output, indices, one_shot, result)
  VARIABLE(Value, e_input_a, 0)
  VARIABLE(Value, e_input_b, 0)
  VARIABLE(int, e_compare_type, 0)  // a = b, <, >, <=, >=, not =; both true, either, only one; a is false

 protected:
  void entity_dojob() override {
    e_temp_output = result_of(e_compare_type, e_input_a, e_input_b);
    write_output(*this, e_temp_output);
  }
};

}  // namespace
