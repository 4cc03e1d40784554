#include "ui/control_keys.h"

#include <algorithm>
#include <cmath>

#include "core/preferences.h"
#include "runtime/draw.h"

const ControlKeys& control_keys() {
  static constexpr ControlKeys schemes[] = {
      {"Classic", text::help::keys_classic, "<E>", "<Enter>", "<T>", "<Y>", "<S>"},
      {"RPG", text::help::keys_rpg, "<E> || <LMButton>", "<Space> || <Enter>", "<T>", "<Y>", "<S>"},
      {"Shooter", text::help::keys_shooter, "<LMButton>", "<Space>", "<RMButton>", "<T>", "<R>"},
  };
  const int scheme = global::config_controls;
  return schemes[scheme >= 0 && scheme < 3 ? scheme : control_scheme::classic];
}

namespace {

// What is printed on the keys of each country.
std::string_view printed_on(std::string_view key) {
  using namespace language;
  static constexpr struct {
    int language;
    std::string_view key, printed;
  } names[] = {{french, "Shift", "Maj"},       {french, "Enter", "Entrée"}, {french, "Space", "Espace"},
               {german, "Ctrl", "Strg"},       {german, "Space", "Leer"},   {polish, "Space", "Spacja"},
               {czech, "Space", "Mezerník"}};
  for (const auto& name : names)
    if (name.language == global::config_language && name.key == key) return name.printed;
  return key == "TAB" ? "Tab" : key;
}

// The cap's middle stretches to the width of its name.
void draw_cap(std::string_view name, double x, double y, bool pressed) {
  constexpr double size = 16, edge = 4, middle = size - 2 * edge, down = 2;
  constexpr Sprite cap = "spr_hint_key";
  const double width = std::max(size, std::ceil(draw::text_width(name)) + 2 * edge);
  const double left = std::round(x - width / 2), top = std::round(y - size / 2);
  draw::sprite_part(cap, pressed, {0, 0, edge, size}, left, top);
  draw::sprite_part(cap, pressed, {edge, 0, middle, size}, left + edge, top, {.xscale = (width - 2 * edge) / middle});
  draw::sprite_part(cap, pressed, {size - edge, 0, edge, size}, left + width - edge, top);
  const draw::Keep keep;
  draw::set_color(color::white);
  draw::set_align(draw::Horizontal::center);
  draw::text(left + width / 2, top - 1 + (pressed ? down : 0), name);
}

}  // namespace

void draw_key(std::string_view keys, double x, double y, bool pressed) {
  const bool left = keys.find("<LMButton>") != keys.npos, right = keys.find("<RMButton>") != keys.npos;
  if (left || right) {
    draw::sprite("spr_hint_mouse", (right ? 2 : 0) + (pressed ? 1 : 0), x, y);
  } else {
    const std::size_t begin = keys.find('<') + 1;
    draw_cap(printed_on(keys.substr(begin, keys.find('>') - begin)), x, y, pressed);
  }
}
