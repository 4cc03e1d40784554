/*
 * Draws the game's fonts into the album and writes single lines of text onto canvases of their
 * own. Two text faces come from drawn shapes: read_letters parses them, and draw_letter adds
 * accents from the marks table or borrows a Latin shape for a Cyrillic letter. The fixed faces
 * come from hexadecimal bitmaps through read_fixed and take no marks. Letters are stamped in
 * white, and lettering tints the finished line.
 */
#include "fonts.h"
#include "glyph_order.h"
#include "glyphs.h"

#include <map>
#include <sstream>
#include <stdexcept>

#include "../../src/text/general_symbols.h"

namespace {

using Rows = std::vector<std::string>;
using Letters = std::map<char32_t, Rows>;

// Cyrillic letters that look like Latin ones, in pairs
const std::u32string same_shape = U"АAВBЕEКKМMНHОOРPСCТTХXІIаaеeоoрpсcуyхxіiһh";

// The pairs are read two at a time, so their number of characters must be even.
struct Mark {
  Rows rows;
  bool below;            // hangs from the letter's foot
  bool beside;           // stands at the letter's upper right
  std::u32string pairs;  // a marked letter, then the one it is made from
};

// The first entry that lists a letter wins. The second letter of a pair needs a shape of its own
// or a Latin twin, because marks are not applied to it again; accented i is built on the dotless ı
// so that no dot meets the accent.
const std::vector<Mark> marks = {
    {{".#", "#."}, false, false, U"éeáaÁAÉEóoÓOĆCćcŃNńnŚSśsŹZźzÚUúuÍIíıÝYýy"},
    {{"#.", ".#"}, false, false, U"ÀAÈEÙUàaèeùu"},
    {{".#.", "#.#"}, false, false, U"ÛUÔOÊEÎIÂAûuôoêeîıâa"},
    {{"", "#.#"}, false, false, U"ÖOöoËEëeÄAäaÜUüuЁEёeЇIїı"},
    {{"#..#", ".##."}, false, false, U"ЙИйиЎУўy"},
    {{"#.#", ".#."}, false, false, U"ČCĚEŇNŘRŠSŽZčcěeňnřršsžzĎDŤT"},
    {{"##", "##"}, false, false, U"ŮUůuÅAåa"},
    {{"#.#", "#.#"}, false, false, U"ŐOőoŰUűu"},
    {{"", "#"}, false, false, U"ŻZżz"},
    {{".#.#", "#.#."}, false, false, U"ÑNñn"},
    {{"#", "#"}, false, true, U"ďdťt"},
    {{"#.", ".#"}, true, true, U"ĄAąaĘEęe"},
    {{".#", "#."}, true, false, U"ÇCçcŞSşs"},
};

// The cell of a text font: two rows of marks and an empty one stand over the capitals.
struct Shape {
  std::string_view letters;
  int capital_height, small_height, gap;
};
// Face values index this array, so its order must match that enum.
const Shape shapes[] = {{nocthera_letters, 7, 5, 2}, {mini_letters, 5, 4, 1}};

// With capitals 7 high the foot ends at row 10, which leaves rows 10 and 11 of a 12-row cell for
// marks below.
constexpr int rows_above = 3;

// Each line holds a letter and then its rows, parted by blanks. A row without pixels is written as
// "-", since reading by words cannot yield an empty one.
Letters read_letters(std::string_view text) {
  Letters letters;
  std::istringstream lines{std::string(text)};
  for (std::string line; std::getline(lines, line);) {
    if (line.empty()) continue;
    std::istringstream cells(line);
    std::string letter;
    cells >> letter;
    Rows rows;
    for (std::string row; cells >> row;) rows.push_back(row == "-" ? "" : row);
    letters[decoded(letter).front()] = rows;
  }
  return letters;
}

int width_of(const Rows& rows) {
  std::size_t width = 0;
  for (const std::string& row : rows) width = std::max(width, row.size());
  return int(width);
}

// Only '#' is drawn, so a mark stamped over a letter does not erase it.
void stamp(kit::Canvas& canvas, const Rows& rows, int x, int y) {
  for (std::size_t row = 0; row < rows.size(); ++row)
    for (std::size_t column = 0; column < rows[row].size(); ++column)
      if (rows[row][column] == '#') canvas.put(x + int(column), y + int(row), kit::rgb(0xffffff));
}

// A letter's own shape goes before its Latin twin's. An unknown letter throws instead of leaving a
// hole in the text. The result refers into letters, which must outlive it.
const Rows& shape_of(const Letters& letters, char32_t letter) {
  auto found = letters.find(letter);
  for (std::size_t i = 0; found == letters.end() && i < same_shape.size(); i += 2)
    if (same_shape[i] == letter) found = letters.find(same_shape[i + 1]);
  if (found == letters.end()) throw std::runtime_error("no shape for letter " + std::to_string(std::uint32_t(letter)));
  return found->second;
}

void draw_letter(kit::Canvas& canvas, const Shape& face, const Letters& letters, char32_t letter) {
  if (letter == U' ') return;
  for (const Mark& mark : marks) {
    for (std::size_t i = 0; i < mark.pairs.size(); i += 2) {
      if (mark.pairs[i] != letter) continue;
      const Rows& base = shape_of(letters, mark.pairs[i + 1]);
      // Small letters are told by an empty first row, so shapes in the data must keep it.
      bool small = base.front().empty();
      int width = width_of(base), mark_width = width_of(mark.rows);
      // A mark wider than its letter pushes the letter right. For a letter 1 wide and a mark 3
      // wide the shift is 1, and the mark then starts at column 0.
      int shift = mark.below || mark.beside ? 0 : std::max(0, (mark_width - width + 1) / 2);
      stamp(canvas, base, shift, rows_above);
      int x = mark.beside ? (mark.below ? width - 2 : width + 1) : shift + (width - mark_width) / 2;
      // Over a small letter in the larger face this gives 3 + 7 - 5 - 3 = 2: the mark fills rows 2
      // and 3, row 4 stays empty and the letter begins at row 5.
      int y = mark.below    ? rows_above + face.capital_height
              : mark.beside ? rows_above
              : small       ? rows_above + face.capital_height - face.small_height - 3
                            : 0;
      stamp(canvas, mark.rows, std::max(0, x), y);
      return;
    }
  }
  stamp(canvas, shape_of(letters, letter), 0, rows_above);
}

void draw_face(kit::Album& album, const std::string& name, const Shape& face) {
  Letters letters = read_letters(face.letters);
  // The frame number is the letter's place in glyph_order; at throws if the album has more frames
  // than letters.
  album.draw(name, [&](kit::Canvas& canvas, int frame) {
    draw_letter(canvas, face, letters, glyph_order.at(std::size_t(frame)));
  });
}

// A word is four hexadecimal digits for the character, then two for each row of eight pixels,
// highest bit at the left. A row of 18 becomes "...##...".
Letters read_fixed() {
  Letters letters;
  std::istringstream words{std::string(fixed_letters)};
  for (std::string word; words >> word;) {
    Rows rows;
    for (std::size_t i = 4; i < word.size(); i += 2) {
      unsigned bits = unsigned(std::stoul(word.substr(i, 2), nullptr, 16));
      std::string row;
      for (unsigned bit = 0x80; bit; bit >>= 1) row += bits & bit ? '#' : '.';
      rows.push_back(row);
    }
    letters[char32_t(std::stoul(word.substr(0, 4), nullptr, 16))] = rows;
  }
  return letters;
}

// The terminal face is made for even columns; here each letter starts at its own left edge.
void draw_fixed(kit::Album& album, const std::string& name, const std::u32string& order) {
  Letters letters = read_fixed();
  // Frames are matched to characters by position alone, so a differing count stops the build of
  // the font.
  if (order.size() != std::size_t(album.row(name).frames))
    throw std::runtime_error(name + " has " + std::to_string(order.size()) + " letters");
  album.draw(name, [&](kit::Canvas& canvas, int frame) {
    auto found = letters.find(order[std::size_t(frame)]);
    if (found == letters.end()) return;  // space and control characters
    std::size_t left = 8;
    // A blank row finds nothing and returns a huge number, which min ignores. If all rows are
    // blank, left stays 8 and nothing is shifted.
    for (const std::string& row : found->second) left = std::min(left, row.find('#'));
    stamp(canvas, found->second, left < 8 ? -int(left) : 0, 0);
  });
}

}  // namespace

void draw_fonts(kit::Album& album) {
  draw_face(album, "spr_fontNoctheraNew", shapes[0]);
  draw_face(album, "spr_fontMiniBig", shapes[1]);
  draw_fixed(album, "spr_fontNoctheraLT", glyph_order);
  draw_fixed(album, "spr_font_general", text::general_symbols());
}

// Each letter is drawn in a cell of its own to measure its inked width, so the spacing follows the
// shapes.
kit::Canvas lettering(std::string_view text, kit::Color color, Face face) {
  const Shape& shape = shapes[std::size_t(face)];
  // Both faces are parsed once, on the first call, and kept.
  static const Letters letters[] = {read_letters(shapes[0].letters), read_letters(shapes[1].letters)};
  std::u32string line = decoded(text);
  // Ten columns hold the widest cell of 8 and the largest gap of 2; the extra one keeps the canvas
  // from having no width when the text is empty.
  kit::Canvas written(int(line.size()) * 10 + 1, 12);
  int x = 0;
  for (char32_t letter : line) {
    kit::Canvas cell(8, 12);
    draw_letter(cell, shape, letters[std::size_t(face)], letter);
    // A space has no ink to measure, so it gets a fixed 3 columns.
    int width = letter == U' ' ? 3 : 0;
    for (int i = 0; i < 8 * 12; ++i)
      if (!cell.at(i % 8, i / 8).empty()) width = std::max(width, i % 8 + 1);
    written.draw(cell, x, 0);
    x += width + shape.gap;
  }
  // Cuts off the gap after the last letter. Empty text still yields a canvas one pixel wide.
  return written.part(0, 0, std::max(1, x - shape.gap), 12).tinted(color);
}
