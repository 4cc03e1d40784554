#include "level/spawn_score.h"

#include <algorithm>
#include <cmath>

#include "core/preferences.h"
#include "level/globals_gamemode.h"
#include "level/globals_stats.h"
#include "level/score_number_object.h"

namespace {

bool has_digit(const std::string& text) {
  return std::ranges::any_of(text, [](char c) { return c >= '0' && c <= '9'; });
}

// "35+10-25". Names may hold a digit, too: "Wounds cured x2".
bool is_amount(const std::string& text) {
  return has_digit(text) && text.find_first_not_of("0123456789+-.") == std::string::npos;
}

void show_amount(double x, double y, double amount) {
  // What one event after another earns in the same place becomes one sum.
  ScoreNumberObject* shown = nearest<ScoreNumberObject>(x, y);
  if (shown && shown->xstart == x && shown->ystart == y && has_digit(shown->text)) {
    shown->text += (amount < 0 ? "" : "+") + text_of(amount);
    return;
  }
  auto& number = create<ScoreNumberObject>(x, y, 0);
  number.text = text_of(amount);
  if (amount > 0) number.col = color::lime;
}

// Names of things found side by side stand one above the other. What counts twice is named in one place.
double free_line(double x, double y, std::string_view name) {
  constexpr double width = 96, height = 16;
  constexpr int lines_on_screen = 15;
  const auto is_taken = [&] {
    for (const ScoreNumberObject& shown : all<ScoreNumberObject>()) {
      const bool is_the_same = shown.text == name && shown.xstart == x && shown.ystart == y;
      if (!is_amount(shown.text) && !is_the_same && std::abs(shown.x - x) < width && std::abs(shown.y - y) < height)
        return true;
    }
    return false;
  };
  for (int line = 1; line < lines_on_screen && is_taken(); ++line) y -= height;
  return y;
}

}  // namespace

void spawn_score(const Instance& where, double amount, std::string_view name) {
  using namespace global;
  const bool shows_amount = gamemode_arcade && config_score, shows_name = !name.empty() && config_hints;
  const double gap = shows_amount && !name.empty() ? 4 : 0;  // to either side of the place
  const double y = shows_name ? free_line(where.x, where.y + gap, name) - gap : where.y;
  if (gamemode_arcade) arcade_score += amount;
  if (shows_amount) show_amount(where.x, y - gap, amount);
  if (!shows_name) return;
  auto& label = create<ScoreNumberObject>(where.x, y + gap, 0);
  label.text = name;
  label.col = color::aqua;
}
