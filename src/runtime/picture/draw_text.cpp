#include <algorithm>
#include <cmath>
#include <limits>
#include <memory>
#include <unordered_map>
#include <vector>

#include "runtime/characters.h"
#include "runtime/line_ends.h"
#include "runtime/picture/fonts.h"
#include "runtime/picture/quads.h"
#include "runtime/sprites.h"

using namespace picture;

namespace {

struct Glyph {
  int frame;
  float left, width;  // what of the frame is drawn
};

// Letters as frames of a sprite. In a proportional font a letter is as wide as its drawn pixels.
class SpriteFont {
 public:
  SpriteFont(Sprite sprite, std::string_view characters, bool proportional, double separation)
      : sprite_(sprite), separation_(separation) {
    StoredSprite* stored = sprite_store::find(sprite);
    if (!stored) return;
    height_ = stored->height;
    int frame = 0;
    for (std::size_t at = 0; at < characters.size() && frame < stored->frames; ++frame) {
      const char32_t character = next_character(characters, at);
      const Glyph glyph = proportional ? drawn_part(*stored, frame) : Glyph{frame, 0, float(stored->width)};
      glyphs_.emplace(character, glyph);
      if (character < 128) common_[character] = glyph;
    }
  }

  const Glyph* glyph(char32_t character) const {
    if (character < 128) return common_[character].frame >= 0 ? &common_[character] : nullptr;
    const auto found = glyphs_.find(character);
    return found == glyphs_.end() ? nullptr : &found->second;
  }
  // Measures no further than `enough`, however long the line is.
  double width(std::string_view line, double enough = std::numeric_limits<double>::infinity()) const {
    double width = 0;
    for (std::size_t at = 0; at < line.size() && width <= enough;)
      if (const Glyph* one = glyph(next_character(line, at))) width += one->width + separation_;
    return width;
  }
  Sprite sprite() const { return sprite_; }
  double height() const { return height_; }
  double separation() const { return separation_; }

 private:
  static Glyph drawn_part(StoredSprite& stored, int frame) {
    const Image& strip = stored.strip();
    const int start = frame * stored.width;
    int left = stored.width, right = 0;
    for (int x = 0; x < stored.width && !strip.empty(); ++x)
      for (int y = 0; y < stored.height; ++y)
        if (strip.at(start + x, y)[3]) {
          left = std::min(left, x);
          right = x + 1;
          break;
        }
    // An empty frame is a blank, which is narrower than a letter.
    if (left >= right) return {frame, 0, std::round(stored.width * 0.375f)};
    return {frame, float(left), float(right - left)};
  }

  Sprite sprite_;
  double separation_, height_ = 0;
  std::unordered_map<char32_t, Glyph> glyphs_;
  std::vector<Glyph> common_ = std::vector<Glyph>(128, Glyph{-1, 0, 0});
};

std::unordered_map<std::uint32_t, std::unique_ptr<SpriteFont>> made_fonts;

const SpriteFont* current() {
  const auto found = made_fonts.find(painter.brush().font.key());
  return found == made_fonts.end() ? nullptr : found->second.get();
}

// Cut at line breaks, and before words that would pass the width. A word that is wider stays whole.
void lines_of(const SpriteFont& font, std::string_view text, double wrap_width, std::vector<std::string_view>& lines) {
  const double widest = wrap_width + font.separation();  // what follows the last letter doesn't count
  lines.clear();
  while (true) {
    const std::size_t end = std::min(text.find('\n'), text.size());
    std::string_view line = text.substr(0, end);
    if (!line.empty() && line.back() == '\r') line.remove_suffix(1);
    while (wrap_width >= 0 && font.width(line, widest) > widest) {
      std::size_t cut = std::string_view::npos;
      for (std::size_t blank = next_line_end(line); blank != line.npos; blank = next_line_end(line, blank + 1)) {
        if (blank == 0) continue;
        if (cut != std::string_view::npos && font.width(line.substr(0, blank), widest) > widest) break;
        cut = blank;
      }
      if (cut == std::string_view::npos) break;
      lines.push_back(line.substr(0, cut));
      line.remove_prefix(cut + 1);
    }
    lines.push_back(line);
    if (end == text.size()) return;
    text.remove_prefix(end + 1);
  }
}

double line_distance(const SpriteFont& font, const draw::TextLook& look) {
  return look.line_distance >= 0 ? look.line_distance : font.height();
}

std::vector<std::string_view>& laid_out(const SpriteFont& font, std::string_view text, const draw::TextLook& look) {
  static std::vector<std::string_view> lines;  // kept, so that drawing text allocates nothing
  lines_of(font, text, look.wrap_width, lines);
  return lines;
}

}  // namespace

namespace draw {

void text(double x, double y, std::string_view text, const TextLook& look) {
  const SpriteFont* font = current();
  StoredSprite* stored = font ? sprite_store::find(font->sprite()) : nullptr;
  const Brush& brush = painter.brush();
  if (!stored || text.empty() || painter.invisible(brush.alpha)) return;
  const auto& lines = laid_out(*font, text, look);
  const double distance = line_distance(*font, look);
  const double whole_height = distance * double(lines.size() - 1) + font->height();
  const double top = brush.vertical == Vertical::top      ? 0
                     : brush.vertical == Vertical::middle ? -std::floor(whole_height / 2)
                                                          : -whole_height;
  const std::uint32_t ink = painter.ink(brush.color, brush.alpha);
  const Layout layout{x, y, look.xscale, look.yscale, Turn(look.angle)};
  for (std::size_t i = 0; i < lines.size(); ++i) {
    // Centred lines begin on a whole pixel, so that letters stay crisp.
    double pen = 0;
    if (brush.horizontal != Horizontal::left) {
      const double width = font->width(lines[i]) - font->separation();
      pen = brush.horizontal == Horizontal::center ? -std::floor(width / 2) : -width;
    }
    const double line_top = top + double(i) * distance;
    for (std::size_t at = 0; at < lines[i].size();) {
      const char32_t character = next_character(lines[i], at);
      const Glyph* glyph = font->glyph(character);
      if (!glyph) continue;
      if (character != ' ') {
        const Place place = pictures.frame(font->sprite(), *stored, glyph->frame);
        put(place, layout, pen - glyph->left, line_top, pen - glyph->left + stored->width, line_top + stored->height,
            ink);
      }
      pen += glyph->width + font->separation();
    }
  }
}

double text_width(std::string_view text, const TextLook& look) {
  const SpriteFont* font = current();
  if (!font) return 0;
  double widest = 0;
  for (std::string_view line : laid_out(*font, text, look)) widest = std::max(widest, font->width(line));
  return widest * std::abs(look.xscale);
}

}  // namespace draw

void picture::forget_fonts() { made_fonts.clear(); }

namespace fonts {

Font from_sprite(Sprite sprite, std::string_view characters, bool proportional, double separation) {
  static std::uint32_t last_key = 0x80000000u;
  made_fonts.emplace(++last_key, std::make_unique<SpriteFont>(sprite, characters, proportional, separation));
  return Font::with_key(last_key);
}

void free(Font font) { made_fonts.erase(font.key()); }

}  // namespace fonts
