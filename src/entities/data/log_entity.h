#pragma once

#include "core/variable_notes.h"
#include "entities/entity_object.h"

// Shows a message of nine pieces: when it is set off, and whenever a piece that it listens to changes. It can fill
// pieces with a variable that it watches. For whoever builds a map.
class LogEntity : public EntityObject {
  OBJECT(LogEntity, "ent_log", EntityObject)
  SHARED_FIELDS(sorting, indices, reading)
  SAVES_MAY_LACK("e_array_1st_dim", "e_array_2nd_dim")

  std::array<std::string, 9> texts;
  static inline const VariableDeclaration texts_declared_{type(), "e_text", &Self::texts, {.first = 1}};

  // Some of the pieces, by the digits of a number.
  VARIABLE(Value, e_log_clear, 0)           // emptied after each message
  VARIABLE(Value, e_log_ignore_empty, 0)    // without these there is no message
  VARIABLE(Value, e_log_listen, 123456789)  // 0 or "": none

  VARIABLE(std::string, e_input_target, "")  // whose variable it watches
  VARIABLE(std::string, e_input_parm, "")
  VARIABLE(Value, e_output_id_text, "3")  // the pieces that tell whose,
  VARIABLE(Value, e_output_parm_text, "5")  // which
  VARIABLE(Value, e_output_value_text, "7")  // and what it holds
  VARIABLE(bool, e_output_prettify, true)  // as a sentence

  VARIABLE(bool, e_use_console, false)  // the debug log
  VARIABLE(bool, e_use_messagebox, true)
  VARIABLE(bool, e_messagebox_async, false)  // while the world goes on
  VARIABLE(bool, e_use_mini_text, false)     // floats up from its place
  VARIABLE(int, e_mini_text_color, 0xffff)
  VARIABLE(bool, e_destroy_self, false)  // after one message

  void step() override;

 protected:
  void on_activate() override;
  void started() override { look_up_pieces(); }

 private:
  using Pieces = std::array<bool, 9>;
  Pieces cleared{}, needed{}, listened{}, id_pieces{}, parm_pieces{}, value_pieces{};
  static inline const VariableDeclaration pieces_declared_[] = {
      {type(), "e_temp_log_clear_", &Self::cleared, {.first = 1}, false},
      {type(), "e_temp_log_ignore_empty_", &Self::needed, {.first = 1}, false},
      {type(), "e_temp_log_listen_", &Self::listened, {.first = 1}, false},
      {type(), "e_temp_output_id_text_", &Self::id_pieces, {.first = 1}, false},
      {type(), "e_temp_output_parm_text_", &Self::parm_pieces, {.first = 1}, false},
      {type(), "e_temp_output_value_text_", &Self::value_pieces, {.first = 1}, false},
  };

  void look_up_pieces();
  void watch();
  bool something_changed();
  void show(const std::string& message);

  std::array<std::string, 9> previous_texts_;
  bool e_term_log_init_ = true;  // it has yet to see what the pieces hold at first
  bool news_ = false;            // something changed while its last box was open
  int message_ = 0;              // that box
};
