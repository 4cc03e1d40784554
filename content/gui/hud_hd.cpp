// The HUD styles "HD" and "HD (Advanced)", drawn eight times as large as they show. Cells are grey,
// because the game tints them blue.
#include "hud.h"
#include "icons.h"

using namespace kit;

namespace {

void rounded(cairo_t* context, double x, double y, double width, double height, double radius) {
  constexpr double quarter = 1.5707963;
  cairo_new_sub_path(context);
  cairo_arc(context, x + width - radius, y + radius, radius, -quarter, 0);
  cairo_arc(context, x + width - radius, y + height - radius, radius, 0, quarter);
  cairo_arc(context, x + radius, y + height - radius, radius, quarter, 2 * quarter);
  cairo_arc(context, x + radius, y + radius, radius, 2 * quarter, 3 * quarter);
  cairo_close_path(context);
}

void glass(Canvas& canvas, double width, double height) {
  canvas.paint([&](cairo_t* context) {
    rounded(context, 3, 3, width - 6, height - 6, 10);
    cairo_pattern_t* depth = cairo_pattern_create_linear(0, 0, 0, height);
    cairo_pattern_add_color_stop_rgba(depth, 0, 0.75, 0.75, 0.75, 0.8);
    cairo_pattern_add_color_stop_rgba(depth, 0.5, 0.36, 0.36, 0.36, 0.75);
    cairo_pattern_add_color_stop_rgba(depth, 1, 0.55, 0.55, 0.55, 0.8);
    cairo_set_source(context, depth);
    cairo_fill_preserve(context);
    cairo_set_source_rgba(context, 1, 1, 1, 0.95);
    cairo_set_line_width(context, 4);
    cairo_stroke(context);
    cairo_pattern_destroy(depth);
  });
}

void shine(Canvas& canvas, Color color, double strength) {
  double middle = canvas.width() / 2.0;
  canvas.each([&](int x, int y, Color) {
    double away = std::hypot(x + 0.5 - middle, y + 0.5 - canvas.height() / 2.0) / middle;
    return with_alpha(color, strength * std::clamp(1.15 - away, 0.0, 1.0));
  });
}

// The small icon seven times as large, its steps rounded off, with a soft shadow
Canvas large(const Canvas& icon) {
  Canvas result(64, 64);
  constexpr double scale = 7;
  auto covered = [&](double x, double y) { return !icon.at(int(std::floor(x)), int(std::floor(y))).empty(); };
  result.each([&](int px, int py, Color) {
    double x = (px + 0.5 - 7.5) / scale, y = (py + 0.5 - 7.5) / scale;
    double weight = 0, r = 0, g = 0, b = 0, total = 0;
    for (int dy = -2; dy <= 2; ++dy)
      for (int dx = -2; dx <= 2; ++dx) {
        double sx = x + dx * 0.24, sy = y + dy * 0.24;
        total += 1;
        if (!covered(sx, sy)) continue;
        Color color = icon.at(int(std::floor(sx)), int(std::floor(sy)));
        weight += 1, r += color.r, g += color.g, b += color.b;
      }
    if (weight == 0) return clear;
    double share = std::clamp((weight / total - 0.42) * 9, 0.0, 1.0);
    return Color{std::uint8_t(r / weight), std::uint8_t(g / weight), std::uint8_t(b / weight),
                 std::uint8_t(share * 255)};
  });
  Canvas shadowed(64, 64);
  shadowed.each([&](int x, int y, Color) { return Color{6, 5, 12, std::uint8_t(result.at(x - 3, y - 3).a * 0.7)}; });
  shadowed.draw(result, 0, 0);
  return shadowed;
}

// Three frames for each modifier: without the weapon, with it, in hand
void hd_weapon(Album& album, const std::string& name, const SpellIcons& icons) {
  album.draw(name, [&](Canvas& canvas, int frame) {
    Canvas icon = large(pixels(icons.modifiers[std::size_t(frame / 3)]));
    if (frame % 3 == 0) icon = dimmed(icon, 0.3);
    if (frame % 3 == 2)
      icon.each([](int, int, Color color) {
        Color light = mix(color, palette::white, 0.3);
        light.a = color.a;
        return light;
      });
    canvas.draw(icon, 0, 0);
  });
}

}  // namespace

void draw_hd_hud(Album& album) {
  hd_weapon(album, "spr_hud_hd_inventory_melee", melee_icons);
  hd_weapon(album, "spr_hud_hd_inventory_fireball", fireball_icons);
  hd_weapon(album, "spr_hud_hd_inventory_plasma", plasma_icons);
  hd_weapon(album, "spr_hud_hd_inventory_shaft", shaft_icons);
  hd_weapon(album, "spr_hud_hd_inventory_teleport", teleport_icons);
  hd_weapon(album, "spr_hud_hd_inventory_sorcery", sorcery_icons);
  album.draw("spr_hud_hd_inventory_keys", [](Canvas& canvas, int frame) {
    // The last takes on a map's own colour and shines by itself on top, which would bleach a lighter one.
    const Color colors[] = {grey(90), metal::steel, metal::brass, metal::copper, grey(115)};
    canvas.draw(large(pixels(key_icon).tinted(colors[frame])), 0, 0);
  });

  album.draw("spr_hud_hd_cell_inventory", [](Canvas& canvas, int) { glass(canvas, 64, 64); });
  // Rises and falls after a pickup; frame 3, the brightest, stays on what is in hand.
  album.draw("spr_hud_hd_cell_inventory_glare", [](Canvas& canvas, int frame) {
    const double strength[] = {0.25, 0.5, 0.75, 0.9, 0.75, 0.55, 0.35, 0.15};
    shine(canvas, palette::frost[4], strength[frame]);
  });
  album.draw("spr_hud_hd_cell_portrait", [](Canvas& canvas, int frame) {
    if (frame == 0)
      glass(canvas, 128, 128);
    else
      shine(canvas, palette::brass[4], 0.8);
  });
  album.draw("spr_hud_hd_cell_healthbar", [](Canvas& canvas, int) { glass(canvas, 186, 62); });
  album.draw("spr_hud_hd_cell_condition", [](Canvas& canvas, int) { glass(canvas, 62, 62); });

  auto bar = [](Canvas& canvas, double x, double y, double full, double height, double share, const Ramp& ramp) {
    if (share <= 0) return;
    canvas.paint([&](cairo_t* context) {
      rounded(context, x, y, std::max(full * share, 8.0), height, 4);
      cairo_pattern_t* depth = cairo_pattern_create_linear(0, y, 0, y + height);
      const Color steps[] = {ramp[4], ramp[3], ramp[2], ramp[1]};
      for (int step = 0; step < 4; ++step)
        cairo_pattern_add_color_stop_rgb(depth, step / 3.0, steps[step].r / 255.0, steps[step].g / 255.0,
                                         steps[step].b / 255.0);
      cairo_set_source(context, depth);
      cairo_fill(context);
      cairo_pattern_destroy(depth);
    });
  };
  auto left = [](int frame) { return frame == 0 ? 1.0 : frame == 11 ? 0.0 : 1.0 - (frame - 0.5) / 10; };
  auto warning = [](int frame) -> const Ramp& {
    return frame < 5 ? palette::frost : frame < 8 ? palette::fire : palette::blood;
  };
  album.draw("spr_hud_hd_cell_healthbar_scale",
             [&](Canvas& canvas, int frame) { bar(canvas, 14, 16, 158, 30, left(frame), warning(frame)); });
  album.draw("spr_hud_hd_cell_healthbar_god",
             [&](Canvas& canvas, int) { bar(canvas, 14, 16, 158, 30, 1, palette::brass); });

  album.draw("spr_hud_monsterhp_hd_cell", [](Canvas& canvas, int) { glass(canvas, 192, 40); });
  album.draw("spr_hud_monsterhp_hd_scale",
             [&](Canvas& canvas, int frame) { bar(canvas, 40, 11, 140, 18, left(frame), palette::blood); });
  album.draw("spr_hud_monsterhp_hd_icon", [](Canvas& canvas, int frame) {
    Canvas icon = large(pixels(frame ? skull_icon : heart_icon));
    for (int y = 0; y < 32; ++y)
      for (int x = 0; x < 32; ++x) canvas.blend(x + 6, y + 4, icon.at(x * 2, y * 2));
  });
}
