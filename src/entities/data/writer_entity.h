#pragma once

#include "entities/core/acting_entity.h"

// Writes a value into a line of a text file, where a map finds it again in a later game.
class WriterEntity : public ActingEntity {
  OBJECT(WriterEntity, "ent_writer", ActingEntity)
  SHARED_FIELDS(assets_folder)
  VARIABLE(Value, e_write_input, "")
  VARIABLE(std::string, e_write_file, "")  // without extension
  VARIABLE(int, e_write_line, 0)           // from 0 on

 protected:
  void on_activate() override;

 private:
  std::string refused_;  // the path that it was last kept from
};
