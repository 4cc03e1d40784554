#pragma once

#include <vector>

#include "runtime/object_type.h"
#include "runtime/value.h"

inline bool reads_as_written(FieldKind kind, const void* field, const Value& value) {
  const Value became = read_field(kind, field);
  return became.kind() == value.kind() && became == value;
}

// Remembers values as they were written into fields of another kind: a text "007" in a number's place reads as 7
// in the rules, but a save finds the text again. Once a rule changes the field, what was written is forgotten.
class WrittenValues {
 public:
  Value read(FieldKind kind, const void* field) const {
    for (const Written& written : written_)
      if (written.field == field && written.became == read_field(kind, field)) return written.value;
    return read_field(kind, field);
  }

  void write(FieldKind kind, void* field, const Value& value) {
    std::erase_if(written_, [&](const Written& written) { return written.field == field; });
    write_field(kind, field, value);
    if (!reads_as_written(kind, field, value)) written_.push_back({field, value, read_field(kind, field)});
  }

  void clear() { written_.clear(); }

 private:
  struct Written {
    const void* field;
    Value value, became;
  };
  std::vector<Written> written_;
};
