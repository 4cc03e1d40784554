#pragma once

#include <array>
#include <string>
#include <string_view>

#include "runtime/sound.h"
#include "text/text_table.h"

// The end credits, rolling over red stars for as long as their two pieces of music play.
class Credits {
 public:
  double depth = 0;  // of the stars
  bool enabled = false;

  void enable();  // from the beginning
  void skip();
  void update();
  void draw_gui();

  // Until the last line is in view. The roll ends with its music, which must last that long.
  static double seconds_until_thanks(std::string_view roll);

 private:
  enum class Stage { silence, first_piece, second_piece, end };

  void send_star();
  void follow_music();
  void fade_out();
  void flicker();

  Stage stage_ = Stage::silence;
  PlayingSound music_;
  std::array<std::string, language::count> texts_;
  double text_y_ = 0, text_timer_ = 0;
  double star_timer_ = 0;
  double zoz_timer_ = 0, zoz_alpha_ = 0;  // of the picture that flickers late in the roll
  double fade_alpha_ = 0, end_timer_ = 0;
};
