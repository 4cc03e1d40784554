// A sheet with a line of every language in each of the three text fonts: letter_sheet ASSETS OUT.png
#include "gui/glyph_order.h"
#include "kit/manifest.h"
#include "kit/png_file.h"

#include <iostream>

namespace {

const char* const lines[] = {
    "The quick brown fox jumps over the lazy dog. 0123456789 \"Who's there?\" (#1) 50% + 7 = [57] & more!",
    "Съешь же ещё этих мягких французских булок, да выпей чаю. ЭЙ, ЖЮРИ! ЦАПЛЯ ЩЁЛКНУЛА ЪЫЬ",
    "Dès Noël où un zéphyr haï me vêt de glaçons würmiens, je dîne d'exquis rôtis à l'aÿ. ÀÉÈÊÇÔÛÙÎÂ",
    "Я жорстка заб'ю проста ў сэрца гэты расквяцелы сад. У ЎСІМ ЁСЦЬ",
    "Zażółć gęślą jaźń. ZAŻÓŁĆ GĘŚLĄ JAŹŃ",
    "Жебракують філософи при ґанку церкви в Гадячі, ще й шатро їхнє п'яне знаємо. ЇЖАК, ҐАНОК, ЄДНІСТЬ",
    "Zwölf Boxkämpfer jagen Viktor quer über den großen Sylter Deich. ÄÖÜß",
    "Árvíztűrő tükörfúrógép. ÁRVÍZTŰRŐ TÜKÖRFÚRÓGÉP",
    "Příliš žluťoučký kůň úpěl ďábelské ódy. PŘÍLIŠ ŽLUŤOUČKÝ KŮŇ ÚPĚL ĎÁBELSKÉ ÓDY",
    "El pingüino Wenceslao hizo kilómetros bajo exhaustiva lluvia: ¿Quién? ¡Ñandú! Mañana.",
    "Vår sære Zulu fra badeøya spilte jo whist og quickstep i min taxi. ÆØÅ æøå",
    "ҺһӨөӘәҮүҖҗҢң λ №5 <a@b> {x|y} ~^_ `*$ şŞ ıI lI1 O0 Б6 З3 ,.:;!?",
};

struct Font {
  const char* sprite;
  int gap;
};
const Font fonts[] = {{"spr_fontNoctheraNew", 2}, {"spr_fontNoctheraLT", 2}, {"spr_fontMiniBig", 1}};

}  // namespace

int main(int argc, char** argv) try {
  if (argc != 3) throw std::runtime_error("usage: letter_sheet ASSETS OUT.png");
  kit::SpriteRows rows = kit::read_sprite_rows(kit::manifest_folder() / "sprites.tsv");
  kit::Canvas sheet(640, 12 * int(std::size(lines) * std::size(fonts)) + 24, kit::rgb(0x14121c));
  int y = 2;
  for (const Font& font : fonts) {
    kit::Canvas letters = kit::read_png(std::string(argv[1]) + "/sprites/" + font.sprite + ".png");
    const kit::SpriteRow& row = rows.at(font.sprite);
    for (const char* line : lines) {
      int x = 4;
      for (char32_t letter : decoded(line)) {
        std::size_t frame = glyph_order.find(letter);
        if (frame == std::u32string::npos) continue;
        int width = 0;
        for (int column = 0; column < row.width; ++column)
          for (int line_row = 0; line_row < row.height; ++line_row)
            if (!letters.at(int(frame) * row.width + column, line_row).empty()) width = column + 1;
        sheet.draw(letters.part(int(frame) * row.width, 0, row.width, row.height), x, y);
        x += (width ? width : 3) + font.gap;
      }
      y += 12;
    }
    y += 8;
  }
  kit::write_png(argv[2], sheet.scaled(2));
} catch (const std::exception& fault) {
  std::cerr << fault.what() << '\n';
  return 1;
}
