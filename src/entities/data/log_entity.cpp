#include <numeric>

#include "core/message_box.h"
#include "core/variable_notes.h"
#include "entities/core/programming.h"
#include "entities/core/slot_flags.h"
#include "entities/entity_object.h"
#include "level/score_number_object.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"

namespace {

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

  // Also while the game is frozen: what a box has stopped may be just what it tells of.
  void step() override {
    look_up_pieces();
    if (!e_input_target.empty()) watch();
    const bool listens = e_log_listen.is_text() ? !e_log_listen.as_text().empty() : e_log_listen.number() > 0;
    if (listens && something_changed()) entity_activate();
    obey_request();
  }

 protected:
  void on_activate() override {
    bool complete = true;
    for (std::size_t i = 0; i < texts.size(); ++i) complete = complete && !(needed[i] && texts[i].empty());
    if (complete) show(std::accumulate(texts.begin(), texts.end(), std::string()));
    for (std::size_t i = 0; i < texts.size(); ++i)
      if (cleared[i]) texts[i] = previous_texts_[i] = "";
    if (e_destroy_self) destroy();
  }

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

  void look_up_pieces() {
    entity_update_cache_of_desired_slots(*this, e_log_clear, "e_term_log_clear", "e_temp_log_clear_");
    entity_update_cache_of_desired_slots(*this, e_log_ignore_empty, "e_term_log_ignore_empty",
                                         "e_temp_log_ignore_empty_");
    entity_update_cache_of_desired_slots(*this, e_log_listen, "e_term_log_listen", "e_temp_log_listen_");
    entity_update_cache_of_desired_slots(*this, e_output_id_text, "e_term_output_id_text", "e_temp_output_id_text_");
    entity_update_cache_of_desired_slots(*this, e_output_parm_text, "e_term_output_parm_text",
                                         "e_temp_output_parm_text_");
    entity_update_cache_of_desired_slots(*this, e_output_value_text, "e_term_output_value_text",
                                         "e_temp_output_value_text_");
  }

  void watch() {
    entity_target_grab(*this, e_input_target, e_input_parm);
    std::string who = e_temp_who_grabbed.text();
    if (const std::size_t at = who.find("ref "); at != std::string::npos)
      who.replace(at, 4, e_output_prettify ? "with ID = " : "");
    const std::string value = e_temp_output.text();
    const auto fill = [&](const Pieces& wanted, const std::string& text) {
      for (std::size_t i = 0; i < texts.size(); ++i)
        if (wanted[i]) texts[i] = text;
    };
    fill(id_pieces, e_output_prettify ? "Object " + who : who);
    fill(parm_pieces, e_output_prettify ? " have property \"" + e_input_parm + "\"" : e_input_parm);
    fill(value_pieces, e_output_prettify ? " = " + value : value);
  }

  // After the first piece that has changed all others count as seen.
  bool something_changed() {
    if (e_term_log_init_) previous_texts_ = texts;
    e_term_log_init_ = false;
    bool changed = false;
    for (std::size_t i = 0; i < texts.size(); ++i) {
      if (!listened[i]) continue;
      changed = changed || (texts[i] != previous_texts_[i] && !(needed[i] && texts[i].empty()));
      if (changed) previous_texts_[i] = cleared[i] ? "" : texts[i];
    }
    return changed;
  }

  void show(const std::string& message) {
    if (e_use_console) debug::log(message);
    if (MessageQueue* messages = the<MessageQueue>(); messages && e_use_messagebox)
      e_messagebox_async ? messages->show_beside(message) : show_message_smart(message);
    if (!e_use_mini_text) return;
    auto& label = create<ScoreNumberObject>(x + draw::text_width(message) / 4, y, 0);
    label.col = e_mini_text_color;
    label.text = message;
  }

  std::array<std::string, 9> previous_texts_;
  bool e_term_log_init_ = true;  // it has yet to see what the pieces hold at first
};

}  // namespace
