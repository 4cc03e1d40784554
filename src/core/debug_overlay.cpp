#include "core/debug_overlay.h"

#include <cmath>

#include "core/fonts.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/instances.h"

static std::string_view end_of_log(int lines) {
  const std::string_view log = debug::text();
  std::size_t start = log.size();
  while (lines-- >= 0 && start != std::string_view::npos && start > 0) start = log.rfind('\n', start - 1);
  return log.substr(start == std::string_view::npos ? 0 : start + 1);
}

void draw_debug_overlay() {
  if (!global::debug_overlay) return;
  const draw::Keep keep;
  const draw::Counts counts = draw::last_frame_counts();
  std::string text = std::to_string(std::lround(1 / clock_time::frame_seconds())) + " frames a second, " +
                     std::to_string(count<Instance>()) + " instances, " + std::to_string(counts.draw_calls) +
                     " draw calls, " + std::to_string(counts.triangles) + " triangles\n";
  if (global::debug_overlay > 1) text += end_of_log(20);
  draw::set_font(global::font_classic);
  draw::set_align(draw::Horizontal::left);
  draw::set_color(color::lime);
  draw::set_alpha(1);
  draw::text(2, 2, text, {.xscale = 0.5, .yscale = 0.5});
}
