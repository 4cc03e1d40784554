#pragma once

#include <cstdint>
#include <string>
#include <vector>

// How the letters of a page move.
struct LetterMotion {
  bool wave = false;
  double wave_speed = 0, wave_power = 0;  // degrees a unit, and from one letter to the next
  bool shake = false;
  int shortest_shake = 0, longest_shake = 0;  // frames from one shake to the next
  double shake_power = 0;                     // pixels
  int shake_length = 0;                       // frames
};

// A page of a dialogue: its text, cut into lines, each letter at its place.
class DialoguePage {
 public:
  // Measured in the current font. A line breaks where the text does, and behind its last blank before a letter begins
  // beyond the width; a word that is wider than the line is split.
  DialoguePage(std::string text, double width, const LetterMotion& motion);

  const std::string& text() const { return text_; }
  int length() const { return static_cast<int>(letters_.size()); }  // in characters
  char32_t character(int position) const;                           // from 1 on; 0 for none
  double height() const;

  // The first letters, as many as have been typed. They move on with every drawing.
  void draw(double x, double y, int typed, const LetterMotion& motion);
  void draw_shade(double x, double y) const;  // behind words that stand on the bare picture

 private:
  struct Letter {
    std::uint32_t begins, ends;  // in the text
    char32_t character;
    double x, y;  // from the first line's beginning
    double wave_phase;
    int shake_direction;
    double shake_countdown;
  };
  void break_lines(double width);

  std::string text_;
  std::vector<Letter> letters_;
};
