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

 private:
  // The text in lines that fit, and how large a pixel of its letters is.
  struct Page {
    std::vector<std::string> lines;
    double pixel;
  };
  Page page(double scale) const;

  std::string text_;
  Kind kind_;
  bool is_dimmed_ = false;          // what lies behind
  double middle_ = 0, answers_ = 0;  // where the answers part, and their upper edge
};

}  // namespace picture
