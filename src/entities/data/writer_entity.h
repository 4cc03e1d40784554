#pragma once

#include <algorithm>

#include "entities/assets/asset_path.h"
#include "entities/core/acting_entity.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/variables.h"

// Writes a value into a line of a text file, where a map finds it again in a later game.
class WriterEntity : public ActingEntity {
  OBJECT(WriterEntity, "ent_writer", ActingEntity)
  SHARED_FIELDS(assets_folder)
  VARIABLE(Value, e_write_input, "")
  VARIABLE(std::string, e_write_file, "")  // without extension
  VARIABLE(int, e_write_line, 0)           // from 0 on

 protected:
  void on_activate() override {
    if (e_write_file.empty()) return;
    const std::string path = get_file_dir_of_asset("text", e_assets_folder, e_write_file, "txt");
    if (e_write_line > variables::largest_index || files::resolve(path, files::Purpose::write).empty()) {
      // A map may try again in every frame; once is enough to tell.
      if (refused_ != path)
        debug::log("WARNING! An ent_writer can't write line " + std::to_string(e_write_line) + " of \"" + path + "\"");
      refused_ = path;
      return;
    }
    refused_.clear();

    const std::optional<std::string> before = files::read(path);
    if (!before && files::exists(path)) return;  // what can't be read isn't lost; the log says why it can't
    std::vector<std::string> lines = files::lines_of(before.value_or(""));
    lines.resize(std::max({lines.size(), std::size_t{1}, static_cast<std::size_t>(std::max(0, e_write_line)) + 1}));
    if (e_write_line >= 0) lines[static_cast<std::size_t>(e_write_line)] = e_write_input.text();
    std::string text;
    for (const std::string& line : lines) text += line + "\n";
    if (text != before && !files::write(path, text)) debug::log("WARNING! An ent_writer's line is lost");
  }

 private:
  std::string refused_;  // the path that it was last kept from
};
