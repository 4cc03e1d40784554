#include "ui/rich_text.h"

#include <algorithm>
#include <string>
#include <vector>

#include "core/device_in_hand.h"
#include "runtime/draw.h"
#include "runtime/error.h"
#include "runtime/line_ends.h"
#include "runtime/sprites.h"

namespace {

const TextIcon* icon_of(std::string_view text, std::span<const TextIcon> icons) {
  if (device_in_hand() != Device::fingers) return nullptr;
  const auto occurs = [text](const TextIcon& icon) {
    return !icon.marker.empty() && text.find(icon.marker) != text.npos;
  };
  const auto found = std::ranges::find_if(icons, occurs);
  return found == icons.end() ? nullptr : &*found;
}

// Calls text(piece) and icon() in the order in which they stand in the line.
template <class OnText, class OnIcon>
void walk(std::string_view line, std::string_view marker, OnText&& text, OnIcon&& icon) {
  for (std::size_t end; (end = line.find(marker)) != line.npos; line.remove_prefix(end + marker.size())) {
    text(line.substr(0, end));
    icon();
  }
  text(line);
}

// Fills lines with words. A word that is too wide stands alone.
class Wrapping {
 public:
  explicit Wrapping(double width) : width_(width) {}

  void word(std::string_view text) {
    const std::string word = std::string(text) + " ";
    const double word_width = draw::text_width(word);
    if (!lines_.back().empty() && line_width_ + word_width > width_) end_line();
    lines_.back() += word;
    line_width_ += word_width;
  }
  void end_line() {
    lines_.emplace_back();
    line_width_ = 0;
  }
  const std::vector<std::string>& lines() const { return lines_; }

 private:
  double width_, line_width_ = 0;
  std::vector<std::string> lines_{1};
};

// A word as it was typed, perhaps with line breaks in it.
void add_part(Wrapping& lines, std::string part) {
  std::erase(part, '\r');
  if (part.find('\n') == part.npos) return lines.word(part);
  std::string_view rest = part;
  while (true) {
    const std::size_t end = std::min(rest.find('\n'), rest.size());
    if (end > 0) lines.word(rest.substr(0, end));
    if (end == rest.size()) return;
    lines.end_line();
    rest.remove_prefix(end + 1);
  }
}

}  // namespace

void draw_text_rich_sprite(double x, double y, std::string_view text, std::span<const TextIcon> icons,
                           const TextIconLook& look) {
  const TextIcon* icon = icon_of(text, icons);
  if (!icon) return draw::text(x, y, text);
  const draw::Horizontal alignment = draw::current_horizontal();
  if (alignment == draw::Horizontal::right) throw Error("fa_right case is unimplimented for draw_text_rich_sprite");

  const double slot = sprites::width(icon->sprite) * look.scale + look.spacing;
  double pen = x;
  if (alignment == draw::Horizontal::center) {
    double width = 0;
    walk(text, icon->marker, [&](std::string_view piece) { width += draw::text_width(piece); }, [&] { width += slot; });
    pen -= width / 2;
  }
  draw::set_align(draw::Horizontal::left, draw::current_vertical());
  walk(
      text, icon->marker,
      [&](std::string_view piece) {
        draw::text(pen, y, piece);
        pen += draw::text_width(piece);
      },
      [&] {
        draw::sprite(icon->sprite, icon->frame, pen + slot / 2 + look.x_offset, y + look.y_offset,
                     {.xscale = look.scale, .yscale = look.scale, .tint = look.tint, .alpha = look.alpha});
        pen += slot;
      });
  draw::set_align(alignment, draw::current_vertical());
}

void draw_text_rich_sprite_multiline(double x, double y, std::string_view text, std::span<const TextIcon> icons,
                                     const TextIconLook& look, const TextWrap& wrap) {
  Wrapping lines(wrap.width);
  while (!wrap.separator.empty()) {
    const std::size_t end = next_line_end(text, 0, wrap.separator);
    if (end == text.npos) break;
    add_part(lines, std::string(text.substr(0, end)));
    text.remove_prefix(end + wrap.separator.size());
  }
  add_part(lines, std::string(text));
  for (const std::string& line : lines.lines()) {
    if (!line.empty()) draw_text_rich_sprite(x, y, line, icons, look);
    y += wrap.line_height;
  }
}
