#include "entities/screen/dialogue_page.h"

#include <algorithm>
#include <span>
#include <string_view>

#include "core/game_time.h"
#include "runtime/characters.h"
#include "runtime/draw.h"
#include "runtime/line_ends.h"
#include "runtime/numbers.h"

namespace {

constexpr double line_height = 12;

// Maps count this in sixtieths of a second.
double time_to_shake(const LetterMotion& motion) {
  return std::max(1, chance::whole(motion.shortest_shake, motion.longest_shake)) / 2.0;
}

}  // namespace

DialoguePage::DialoguePage(std::string text, double width, const LetterMotion& motion) : text_(std::move(text)) {
  double x = 0;
  for (std::size_t at = 0; at < text_.size();) {
    const std::size_t begins = at;
    const char32_t character = next_character(text_, at);
    letters_.push_back({.begins = static_cast<std::uint32_t>(begins),
                        .ends = static_cast<std::uint32_t>(at),
                        .character = character,
                        .x = x,
                        .y = 0,
                        .wave_phase = motion.wave_power * static_cast<double>(letters_.size()),
                        .shake_direction = chance::whole(0, 360),
                        .shake_countdown = time_to_shake(motion)});
    x += draw::text_width(std::string_view(text_).substr(begins, at - begins));
  }
  break_lines(width);
}

void DialoguePage::break_lines(double width) {
  std::vector<std::size_t> beginnings;
  for (std::size_t i = 0, line = 0, behind_blank = 0; i < letters_.size(); ++i) {
    if (letters_[i].character == ' ' && (i + 1 == letters_.size() || may_begin_line(letters_[i + 1].character)))
      behind_blank = i + 1;
    if (i > 0 && letters_[i - 1].character == '\n') {
      beginnings.push_back(line = i);
      continue;
    }
    if (i <= line || letters_[i].x - letters_[line].x <= width) continue;
    line = behind_blank > line ? behind_blank : i;
    beginnings.push_back(line);
  }

  double line_x = 0, y = 0;
  auto next_line = beginnings.begin();
  for (std::size_t i = 0; i < letters_.size(); ++i) {
    if (next_line != beginnings.end() && i == *next_line) {
      line_x = letters_[i].x;
      y += line_height;
      ++next_line;
    }
    letters_[i].x -= line_x;
    letters_[i].y = y;
  }
}

char32_t DialoguePage::character(int position) const {
  return position < 1 || position > length() ? 0 : letters_[static_cast<std::size_t>(position - 1)].character;
}

double DialoguePage::height() const { return (letters_.empty() ? 0 : letters_.back().y) + line_height; }

void DialoguePage::draw(double x, double y, int typed, const LetterMotion& motion) {
  for (Letter& letter : std::span(letters_).first(static_cast<std::size_t>(std::clamp(typed, 0, length())))) {
    double letter_x = x + letter.x, letter_y = y + letter.y;
    if (motion.wave) {
      letter.wave_phase += frame_units() * motion.wave_speed;
      letter_y -= offset_y(1, letter.wave_phase);
    }
    if (motion.shake) {
      if (run_out(letter.shake_countdown)) {
        letter.shake_countdown = time_to_shake(motion);
        letter.shake_direction = chance::whole(0, 360);
      }
      if (letter.shake_countdown <= motion.shake_length / 2.0) {
        letter_x += offset_x(motion.shake_power, letter.shake_direction);
        letter_y += offset_y(motion.shake_power, letter.shake_direction);
      }
    }
    draw::text(letter_x, letter_y, std::string_view(text_).substr(letter.begins, letter.ends - letter.begins));
  }
}

void DialoguePage::draw_shade(double x, double y) const {
  if (letters_.empty()) return;
  constexpr double widest_letter = 8, margin = 3;
  const double width = std::ranges::max(letters_, {}, &Letter::x).x + widest_letter;
  draw::pane(x - margin, y - 1, x + width, y + height(), color::black, 0.6);
}
