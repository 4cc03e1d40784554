#include "entities/data/reader_entity.h"

#include "entities/core/digits.h"
#include "entities/core/programming.h"
#include "entities/core/text_files.h"

void ReaderEntity::on_activate() {
  if (!accept_call() || e_read_file.empty()) return;
  const Value read = line();
  write_output(*this, e_output_string ? read.text() : read);
}

// -1 where there is nothing to read.
Value ReaderEntity::line() const {
  const std::string path = entity_get_text_file(e_assets_folder, e_read_file, true);
  const Value text = path.empty() ? Value(-1) : entity_get_text_line(path, e_read_line);
  return e_read_string || !text.is_text() ? text : number_of_digits(text.as_text()).value_or(-1);
}
