#pragma once

#include "entities/core/acting_entity.h"
#include "entities/core/digits.h"
#include "entities/core/programming.h"
#include "entities/core/text_files.h"

// Writes a line of a text file into a variable, as a number or as it stands.
class ReaderEntity : public ActingEntity {
  OBJECT(ReaderEntity, "ent_reader", ActingEntity)
  SHARED_FIELDS(assets_folder, sorting, output, indices)
  VARIABLE(std::string, e_read_file, "")  // without extension and language
  VARIABLE(int, e_read_line, 0)           // from 0 on
  VARIABLE(bool, e_read_string, false)    // the text instead of its digits
  VARIABLE(bool, e_output_string, false)  // a number is written as a text

 protected:
  void on_activate() override {
    if (!accept_call() || e_read_file.empty()) return;
    const Value read = line();
    write_output(*this, e_output_string ? read.text() : read);
  }

 private:
  // -1 where there is nothing to read.
  Value line() const {
    const std::string path = entity_get_text_file(e_assets_folder, e_read_file, true);
    const Value text = path.empty() ? Value(-1) : entity_get_text_line(path, e_read_line);
    return e_read_string || !text.is_text() ? text : number_of_digits(text.as_text()).value_or(-1);
  }
};
