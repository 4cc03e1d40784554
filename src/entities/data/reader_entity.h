#pragma once

#include "entities/core/acting_entity.h"

// Writes a line of a text file into a variable, as a number or as it stands.
class ReaderEntity : public ActingEntity {
  OBJECT(ReaderEntity, "ent_reader", ActingEntity)
  SHARED_FIELDS(assets_folder, sorting, output, indices)
  VARIABLE(std::string, e_read_file, "")  // without extension and language
  VARIABLE(int, e_read_line, 0)           // from 0 on
  VARIABLE(bool, e_read_string, false)    // the text instead of its digits
  VARIABLE(bool, e_output_string, false)  // a number is written as a text

 protected:
  void on_activate() override;

 private:
  Value line() const;
};
