#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace picture {

// A card over the last picture of the game, which stands still meanwhile.
class Card {
 public:
  enum class Kind { tells, asks };
  Card(std::string_view text, Kind kind);

  void paint(double scale);  // the window's pixels in a GUI unit
  // What a click says, in GUI units; nothing beside the answers of a question.
  std::optional<bool> answer_at(double x, double y) const;
  bool turn_page();  // false after the last one

 private:
  // As many lines of the text as fit, and how large a pixel of its letters is.
  struct Page {
    std::vector<std::string_view> lines;
    double pixel;
    std::size_t next = 0;  // where in the text another page begins
  };
  Page page(double scale) const;
  bool asks_here() const { return kind_ == Kind::asks && next_page_ == 0; }

  std::string text_;
  Kind kind_;
  std::size_t this_page_ = 0, next_page_ = 0;  // where they begin; 0: there is none
  bool is_dimmed_ = false;                     // what lies behind
  double half_width_ = 0, half_height_ = 0;    // a page covers the one before
  double middle_ = 0, answers_ = 0;            // where the answers part, and their upper edge
};

}  // namespace picture
