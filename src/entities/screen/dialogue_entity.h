#pragma once

#include <optional>

#include "core/position.h"
#include "core/variable_notes.h"
#include "entities/entity_object.h"
#include "entities/screen/dialogue_page.h"
#include "entities/screen/dialogue_picture.h"

// Someone speaks, page after page, letter by letter; on the last page the player may choose an answer. Closing it fires
// the dialogue's target and then that of the answer.
class DialogueEntity : public EntityObject {
  OBJECT(DialogueEntity, "ent_dialogue", EntityObject)
  SHARED_FIELDS(activation, sorting, timers)  // e_sound is the sound of typing
  VARIABLE(double, e_draw_priority, 0)
  VARIABLE(bool, e_progress, false)  // the box is open

  // What is said. The texts stand here, or where the source says; see dialogue_texts.h.
  VARIABLE(std::string, e_text_file, "")
  struct Page {
    int line = -1;  // of the source; below 0: none
    std::string text;
  };
  std::array<Page, 17> pages;
  static inline const VariableDeclaration pages_declared_[] = {
      {type(), "e_text_line#", &Self::pages, &Page::line},
      {type(), "e_text_page#", &Self::pages, &Page::text},
  };
  VARIABLE(std::string, e_option_file, "")
  struct Option {
    int line = -1;
    std::string text, target;
  };
  std::array<Option, 9> options;
  static inline const VariableDeclaration options_declared_[] = {
      {type(), "e_option_line#", &Self::options, &Option::line},
      {type(), "e_option_#", &Self::options, &Option::text},
      {type(), "e_option_#_target", &Self::options, &Option::target},
  };

  // How it is typed. Times are in thirtieths of a second.
  VARIABLE(double, e_text_spd, 1)  // letters a unit
  VARIABLE(double, e_text_pause_period, 4)
  VARIABLE(double, e_text_pause_comma, 2)
  VARIABLE(double, e_text_pause_question, 4)
  VARIABLE(double, e_text_pause_excl, 4)
  VARIABLE(bool, e_sound_poly, true)  // a letter may sound while the one before is still heard
  VARIABLE(std::string, e_sound_begin, "")
  VARIABLE(std::string, e_sound_end, "")
  VARIABLE(double, e_sound_pause, 2.25)  // at least, from one letter's sound to the next
  VARIABLE(bool, e_diag_skip, true)    // keys turn the pages
  VARIABLE(double, e_diag_dur, -1)     // a page that is typed turns by itself after this time; below 0: never
  VARIABLE(bool, e_diag_player, true)  // the player falls silent

  // How it looks. Places are in GUI units.
  VARIABLE(double, e_diag_X, 0)
  VARIABLE(double, e_diag_Y, 160)
  VARIABLE(double, e_text_border_L, 8)
  VARIABLE(double, e_text_border_T, 8)
  VARIABLE(double, e_text_width, 304)
  VARIABLE(int, e_text_col, 0xffffff)
  VARIABLE(bool, e_text_wave, false)
  VARIABLE(double, e_text_wave_spd, -6)
  VARIABLE(double, e_text_wave_power, 20)
  VARIABLE(bool, e_text_shake, false)
  VARIABLE(int, e_text_shake_spdMin, 4)
  VARIABLE(int, e_text_shake_spdMax, 8)
  VARIABLE(double, e_text_shake_power, 1)
  VARIABLE(int, e_text_shake_delay, 2)
  VARIABLE(double, e_option_border_L, 40)
  VARIABLE(double, e_option_border_T, 4)
  VARIABLE(double, e_option_space, 16)  // height of a row
  VARIABLE(int, e_option_col, 0xffffff)
  DialoguePicture e_background{*this, "spr_dev_dialogue_frame"}, e_portrait{*this, ""};
  DialoguePicture e_option_spr{*this, "spr_dev_dialogue_option", 32}, e_answer_spr{*this, "spr_dev_dialogue_selection"};
  static inline const DialoguePicture::Declared pictures_declared_[] = {
      {type(), "e_background", &Self::e_background},
      {type(), "e_portrait", &Self::e_portrait},
      {type(), "e_option_spr", &Self::e_option_spr},
      {type(), "e_answer_spr", &Self::e_answer_spr},
  };

  VARIABLE(double, e_timer_diag, 0)   // since the page was typed; below 0: a thought that waits, and how long it has
  VARIABLE(double, e_timer_pause, 0)  // left of the pause behind a full stop
  VARIABLE(std::string, e_temp_option_target, "")  // of the answer that was given, until it is fired
  SAVES_MAY_LACK("e_text_line0", "e_text_page0", "e_option_line0", "e_option_0", "e_option_0_target",
                 "e_temp_option_target")
  MAPS_LEAVE_OUT("e_temp_option_target")

  VARIABLE_NOT_SAVED(int, page, 0)
  VARIABLE_NOT_SAVED(int, page_number, 0)  // pages in all
  VARIABLE_NOT_SAVED(double, draw_char, 0)  // letters of the page that are typed by now
  VARIABLE_NOT_SAVED(int, option_number, 0)
  VARIABLE_NOT_SAVED(int, option_pos, 0)  // the one that is highlighted

  DialogueEntity();

  bool textbox_flip();         // the whole page, then the next; false when it was asked too often in this frame
  void option_flip(int step);  // highlights another answer
  bool turns_by_itself() const { return e_diag_dur > -1; }
  Box frame_on_screen() const { return e_progress ? e_background.place_at(e_diag_X, e_diag_Y) : Box(); }
  bool offers_options() const { return option_number > 0 && page == page_number - 1 && page_is_typed(); }

  void initialize() override;
  void step() override;
  ScreenPlaces screen_places() const override;
  void draw_on_screen() override;
  void clean_up() override;

 protected:
  void on_activate() override;
  void fire() override;

 private:
  struct Answer {
    std::string text, target;
  };

  std::size_t place_of_page() const;  // whatever a map has written into `page` since the last step
  const DialoguePage& shown_page() const { return texts_[place_of_page()]; }
  bool page_is_typed() const { return !texts_.empty() && draw_char == shown_page().length(); }
  LetterMotion letter_motion() const;
  bool is_said_in_passing() const;
  bool is_covered() const;

  // One thought after the other; see thoughts.cpp.
  bool is_thought() const;
  bool waits_its_turn() const { return e_timer_diag < 0 && is_thought(); }
  bool somebody_comes_before() const;
  void take_turn();
  double time_to_read() const;  // a page that is typed

  void text_reset();
  void text_setup();
  void read_pages();
  void read_options();
  void talk();
  void type_on();
  void type_letters();
  double pause_behind(char32_t mark) const;
  void wait_for_reader();
  void close();
  void draw_options();
  bool would_lie_under_buttons() const;

  bool between_buttons_ = false;  // of those for fingers
  std::optional<Position> thought_of_at_;  // where she was then, or as the game was loaded
  std::vector<DialoguePage> texts_;
  std::vector<Answer> answers_;
  std::string highlighted_target_;  // as it was last drawn
  int language_ = 0, font_ = 0;     // in which it was opened
  double timer_sound_ = 0;          // until a letter may sound again
  bool page_begins_ = true, end_sound_is_due_ = false;
  ExternalAssetAudio external_audio_begin_{*this}, external_audio_end_{*this};
};
