#include "runtime/picture/card.h"

#include <algorithm>
#include <cmath>
#include <string>
#include <utility>

#include "runtime/characters.h"
#include "runtime/gamepad.h"
#include "runtime/line_ends.h"
#include "runtime/machine.h"
#include "runtime/picture/frame.h"
#include "runtime/picture/painter.h"
#include "runtime/surface.h"
#include "runtime/window.h"

namespace picture {
namespace {

constexpr double comfortable = 304, margin = 8, padding = 8;
constexpr double letters = 12;  // as high as the fonts, in their own pixels

// As much of a line as fits, up to a blank; words that are wider alone, such as paths, are cut.
std::string_view take_line(std::string_view& rest, double width) {
  std::size_t end = 0, blank = 0;
  for (double reached = 0; end < rest.size();) {
    std::size_t next = end;
    next_character(rest, next);
    reached += draw::text_width(rest.substr(end, next - end));
    if (reached > width && end > 0) break;
    if (rest[end] == ' ' && (next == rest.size() || may_begin_line(rest[next]))) blank = end;
    end = next;
  }
  if (end < rest.size() && blank > 0) end = blank;
  const std::string_view line = rest.substr(0, end);
  rest.remove_prefix(end);
  if (rest.starts_with(' ')) rest.remove_prefix(1);
  return line;
}

std::vector<std::string_view> lines_within(std::string_view text, double width) {
  std::vector<std::string_view> lines;
  while (!text.empty()) {
    const std::size_t end = std::min(text.find('\n'), text.size());
    std::string_view line = text.substr(0, end);
    if (line.ends_with('\r')) line.remove_suffix(1);
    do lines.push_back(take_line(line, width));
    while (!line.empty());
    text.remove_prefix(std::min(end + 1, text.size()));
  }
  return lines;
}

struct Keys {
  std::string yes, no;
};
Keys keys_at_hand() {
  for (int slot = 0; slot < gamepad::slots; ++slot) {
    if (!gamepad::connected(slot)) continue;
    const std::string description = gamepad::description(slot);
    const auto [yes, no] = gamepad::is_generic(description)       ? std::pair("3", "2")
                           : gamepad::is_playstation(description) ? std::pair("Cross", "Circle")
                                                                  : std::pair("A", "B");
    return {std::string("Enter or pad ") + yes, std::string("Esc or pad ") + no};
  }
  return {"Enter", "Esc"};
}

}  // namespace

// Many texts end in empty lines, which kept the buttons of other boxes on the screen.
Card::Card(std::string_view text, Kind kind) : text_(text.substr(0, text.find_last_not_of(" \r\n") + 1)), kind_(kind) {}

// Wider lines come before smaller letters, and those before another page.
Card::Page Card::page(double scale) const {
  const double width = window::gui_right() - window::gui_left() - 2 * margin;
  const double height = window::gui_bottom() - window::gui_top() - 2 * margin - 2 * padding;
  const std::string_view rest = std::string_view(text_).substr(this_page_);
  Page page;
  for (double fine = std::max(1.0, std::floor(scale / 2)); fine >= 1; --fine)
    for (const double wide : {std::min(comfortable, width), width}) {
      page = {lines_within(rest, (wide - 2 * padding) / fine * scale), fine / scale};
      const auto most = std::size_t(std::max(3.0, height / page.pixel / letters)) - 2;  // and the answers below
      if (page.lines.size() <= most) return page;
      page.next = std::size_t(page.lines[most].data() - text_.data());
      page.lines.resize(most);
    }
  return page;
}

void Card::paint(double scale) {
  const draw::Keep keep;
  const Font font = draw::current_font();
  painter.change_brush() = Brush();
  draw::set_font(font);
  machine::picture::begin_gui();
  if (!std::exchange(is_dimmed_, true))
    draw::pane(window::gui_left(), window::gui_top(), window::gui_right(), window::gui_bottom(), color::black, 0.6);

  const Page page = this->page(scale);
  next_page_ = page.next;
  const Keys keys = keys_at_hand();
  const std::string yes = keys.yes + (asks_here() ? " - yes" : " - go on"), no = keys.no + " - no";
  const draw::TextLook look{.xscale = page.pixel, .yscale = page.pixel, .line_distance = letters};
  double width = (asks_here() ? 2 : 1) * std::max(draw::text_width(yes), draw::text_width(no));
  for (const std::string_view line : page.lines) width = std::max(width, draw::text_width(line));
  const double line = letters * page.pixel;
  const auto cover = [](double before, double now, double visible) {
    return std::clamp(before, now, std::max(now, visible / 2 - margin));
  };
  half_width_ = cover(half_width_, width * page.pixel / 2 + padding, window::gui_right() - window::gui_left());
  half_height_ = cover(half_height_, (double(page.lines.size()) + 2) * line / 2 + padding,
                       window::gui_bottom() - window::gui_top());
  middle_ = (window::gui_left() + window::gui_right()) / 2;
  const double center = (window::gui_top() + window::gui_bottom()) / 2;
  const double left = middle_ - half_width_, top = center - half_height_;
  draw::pane(left, top, middle_ + half_width_, center + half_height_, color::gray);
  draw::pane(left + 1, top + 1, middle_ + half_width_ - 1, center + half_height_ - 1, color::black);

  double y = top + padding;
  for (const std::string_view text : page.lines) draw::text(left + padding, std::exchange(y, y + line), text, look);
  answers_ = y + line / 2;
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::center);
  draw::text(asks_here() ? middle_ - half_width_ / 2 : middle_, y + line, yes, look);
  if (asks_here()) draw::text(middle_ + half_width_ / 2, y + line, no, look);
  machine::picture::end_gui();
  frame::finish();
}

std::optional<bool> Card::answer_at(double x, double y) const {
  if (!asks_here()) return true;
  return y < answers_ ? std::nullopt : std::optional(x < middle_);
}

bool Card::turn_page() {
  this_page_ = next_page_;
  return this_page_ != 0;
}

}  // namespace picture
