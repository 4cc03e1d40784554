#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

// A line under the player's hands: its characters and the caret among them.
class TypedLine {
 public:
  TypedLine(std::string_view text, int caret);

  std::string text() const;
  std::string before_caret() const;
  int caret() const { return static_cast<int>(caret_); }

  void insert(std::string_view text);
  void move_to_start() { caret_ = 0; }
  void move_to_end() { caret_ = characters_.size(); }

  // One character, or with `whole_word` on to the next blank.
  void erase_before(bool whole_word);
  void erase_behind(bool whole_word);
  void move_left(bool whole_word);
  void move_right(bool whole_word);

 private:
  bool word_before() const { return caret_ > 0 && characters_[caret_ - 1] != U' '; }
  bool word_behind() const { return caret_ < characters_.size() && characters_[caret_] != U' '; }

  std::u32string characters_;
  std::size_t caret_;
};

std::string only_printable(std::string_view typed);  // without what the game's fonts lack

// The line as it is shown. Every word takes the blank behind it along, also the last.
std::vector<std::string> wrapped(std::string_view line, double width,
                                 const std::function<double(std::string_view)>& width_of);
